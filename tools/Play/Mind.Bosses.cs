using System.Numerics;

namespace WildFive.Play;

// What he has learned about the bosses: when each can be hurt, and how far away he is safe.
public sealed partial class Mind
{
    private const float ChargeTime = 0.35f; // s before it comes that he jumps over a charge
    private const float SecondJump = 0.35f; // s after the first one
    private const float PillarsWidth = 4;   // units to either side of where he stood when the floor began to tremble

    private float _warned; // where that was

    // Whoever doesn't watch a boss has one key for him.
    private bool Hammers => !person.Watches && Seen.Foes.Exists(static foe => foe.Kind.IsBoss());

    private static bool IsOpen(Foe boss, Vector2 place) => boss.Kind switch
    {
        EnemyType.Rhino or EnemyType.RhinoKnight => boss.Clip == "Stun",
        EnemyType.Gorilla => boss.Clip is "Hit" or "Summon",
        EnemyType.Cat => boss.Box.Bottom < place.Y + 1.2f,
        _ => true, // his shield wears off sooner than one has fled
    };

    private static float SafeDistance(Foe boss) => boss.Kind switch
    {
        EnemyType.Rhino or EnemyType.RhinoKnight => 7,
        EnemyType.Gorilla => 4.5f,
        _ => 2.5f,
    };

    private bool IsLeftAlone(Foe foe) => person.Watches && foe.Kind.IsBoss() && !IsOpen(foe, Place);

    // False when there is nothing to wait for.
    private bool WatchBoss()
    {
        foreach (var foe in Seen.Foes)
        {
            if (!IsLeftAlone(foe)) continue;
            if (!EvadeBoss(foe) && !Strike())
                GoWhere(place => Math.Min(SafeDistance(foe), Math.Abs(place.X - foe.Box.Centre.X)) - DangerAt(place), SafeDistance(foe));
            Thought = $"watches {foe.Kind} {foe.Clip}";
            return true;
        }
        return false;
    }

    private bool EvadeBoss(Foe boss)
    {
        switch (boss.Clip)
        {
            case "CrawlAttack" when WillMeet(boss.Box, boss.Speed, ChargeTime):
                Jump(new(Place - new Vector2(3 * Math.Sign(boss.Speed.X), 0), true, 0, false));
                return true;
            case "PreBoomerang" or "Boomerang":
                Jump(new(Place, true, 0, false));
                hands.Tap(KeyCode.Space, SecondJump);
                return true;
            case "PreJump" or "Jump" or "Fall": // he comes down at one end or the other
                GoWhere(place => -Math.Abs(place.X - Seen.Window.Centre.X), 0);
                return true;
            default: return false;
        }
    }

    // His shot flies to where one stands: he leaps over him. Pillars come where the floor trembles.
    private bool EvadeWizard(Foe wizard)
    {
        if (wizard.Clip != "PreSummon") _warned = Place.X;
        if (wizard.Clip != "PreSummon") return wizard.Clip == "Phase1Attack" && Math.Abs(Place.X - PlaceOf(wizard).X) < 2.5f && LeapOver(wizard);
        GoWhere(place => Math.Min(PillarsWidth, Math.Abs(place.X - _warned)), PillarsWidth);
        return true;
    }
}
