/*
 * Decides on the ground whether he gets out of the way or strikes. Decide asks Dodge first, unless
 * he hammers at a boss, and then Strike, directly or through WatchBoss; true means that this look
 * is used up. Since the picture is old, WillMeet and PlaceOf carry boxes forward by their speed.
 * The answer goes out as a Leg through Jump or GoWhere, or as keys through hands.
 */
using System.Numerics;

namespace WildFive.Play;

// How he strikes, and what he gets out of the way of.
public sealed partial class Mind
{
    private const float Reach = 1.3f;       // units from side to side
    private const float StrikeTime = 0.15f; // s from the thought to the blow

    // His blow in the air is a dive, forwards and down.
    private static bool IsInDive(Vector2 way) =>
        way.X * (Hero.Direction.IsRight() ? 1 : -1) is var ahead and > 0.2f and < 3 && Math.Abs(way.Y + 0.84f * ahead) < 0.8f;

    private bool Dodge() => DodgeShot() || Seen.Foes.Exists(DodgeFoe);

    // One that will be here within half a second.
    private bool DodgeShot()
    {
        foreach (var harm in Seen.Harms)
        {
            if (!harm.IsShot || !WillMeet(harm.Box, harm.Speed, 0.5f)) continue;
            // He jumps on the spot over a low, flat shot; from others he walks up to 1.5 units
            // away from where they will be 0.3 s after the picture.
            var isLow = harm.Box.Centre.Y < Place.Y + 1 && Math.Abs(harm.Speed.X) > Math.Abs(harm.Speed.Y);
            if (isLow) Jump(new(Place, true, 0, false));
            else GoWhere(place => Math.Min(1.5f, Math.Abs(place.X - harm.Box.Centre.X - harm.Speed.X * 0.3f)), 1.5f);
            return true;
        }
        return false;
    }

    // A fox that rolls, and a bull who comes near: no blow stops him.
    private bool DodgeFoe(Foe foe)
    {
        var way = Place.X - PlaceOf(foe).X;
        switch (foe.Kind)
        {
            case EnemyType.Fox when foe.Clip == "rolling" && WillMeet(foe.Box, foe.Speed, 0.3f):
                Jump(new(Place + new Vector2(2 * Math.Sign(way), 0), true, 0, false));
                return true;
            // True when the bull faces him: way is positive if he stands to its right.
            case EnemyType.CrimsonBull when foe.LooksRight == way > 0 && Math.Abs(foe.Box.Bottom - Place.Y) < 1:
                if (Math.Abs(way) < (foe.Clip == "attack" ? 2.2f : 1)) return LeapOver(foe);
                return false;
            default:
                // EvadeWizard also notes where he stood before the floor trembled, so the call
                // matters even when it returns false.
                return foe.Kind == EnemyType.IceWizard && EvadeWizard(foe);
        }
    }

    private bool LeapOver(Foe foe)
    {
        // Lands 2.2 units beyond: from 9, a foe at 10 gives 12.2.
        var at = PlaceOf(foe);
        Jump(new(at - new Vector2(2.2f * Math.Sign(Place.X - at.X), 0), true, 0, false));
        return true;
    }

    private bool WillMeet(Bounds box, Vector2 speed, float within)
    {
        // Starts at the picture's age, which is the present. A box 1 wide, 5 units off and coming
        // at 10 units/s, meets him just after 0.4 s.
        var late = (float)(Clock.Now - Seen.Time);
        for (var time = late; time < late + within; time += 0.05f)
        {
            var at = box.Centre + speed * time;
            if (Math.Abs(at.X - Place.X) < 0.5f + box.Width / 2 && at.Y > Place.Y - 0.2f && at.Y < Place.Y + 1.8f) return true;
        }
        return false;
    }

    // A snail in its house strikes back: he jumps over it.
    private bool Strike()
    {
        foreach (var foe in Seen.Foes)
            if (foe.Kind != EnemyType.Snail && !IsLeftAlone(foe) && IsInReach(foe))
            {
                if (IsWorthTheSkill(foe)) hands.Tap(KeyCode.Return);
                else Hit(foe);
                // Ends boredom, which would draw him elsewhere in Travel.
                HearNews();
                Thought = $"strikes {foe.Kind}";
                return true;
            }
        return false;
    }

    /// <summary>
    /// The count includes the foe itself, so more than 1 means another is in reach too.
    /// </summary>
    private bool IsWorthTheSkill(Foe foe) => !Hammers && Hero.CanDoSpecialSkill && Hero.Mana >= Hero.ConfigSkillMana
        && (foe.Kind.IsBoss() || foe.Kind == EnemyType.CrimsonBull || Seen.Foes.Count(other => IsInReach(other)) > 1 || Hero.Hp < Hero.TotalHp / 3);

    /// <summary>
    /// Carried on for 0.25 s at most, as a foe may have turned since.
    /// </summary>
    private Vector2 PlaceOf(Foe foe) => foe.Box.Centre + foe.Speed * Math.Min(0.25f, (float)(Clock.Now - Seen.Time));

    private bool IsInReach(Foe foe)
    {
        var at = PlaceOf(foe);
        // Only speed towards him counts: a foe 1 wide coming at 4 units/s is in reach below 2.3
        // units, a standing one below 1.7.
        var comes = Math.Max(0, foe.Speed.X * Math.Sign(Place.X - at.X)) * StrikeTime;
        return Math.Abs(at.X - Place.X) < Reach + comes + foe.Box.Width / 2 - 0.1f && foe.Box.Bottom < Place.Y + 1.3f && foe.Box.Top > Place.Y + 0.3f;
    }

    private void Hit(Foe foe)
    {
        var side = Math.Sign(PlaceOf(foe).X - Place.X);
        if (side != 0 && side != (Hero.Direction.IsRight() ? 1 : -1)) hands.Go(side);
        else hands.Go(0);
        // A little later than the direction key, so that he tends to turn before the blow.
        hands.Tap(KeyCode.J, 0.02f);
    }
}
