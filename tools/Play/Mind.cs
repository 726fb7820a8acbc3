using System.Numerics;

namespace WildFive.Play;

/// <summary>What he decides, eight times a second: the first thing that is to be done counts.</summary>
public sealed partial class Mind(Eyes eyes, Hands hands, Person person)
{
    private const float HighUp = 3.5f;               // units
    private const float Patience = 4, MostBored = 5; // s without anything new; s that a known place is worth less then
    private const float Resolve = 3, Near = 2;       // s that a way may be worse than a new one; units
    private const int StillLooks = 5;                // after which he leaps over what he can't walk through

    private readonly Ways _ways = new();
    private readonly Dictionary<(int, int), float> _been = [];
    private Leg _leg;
    private double _newsTime, _leftGround;
    private Vector2 _last;
    private float _farthest, _rise; // units; units/s
    private int _still;             // looks at which he meant to walk and didn't move

    /// <summary>To be read beside a picture when he is stuck.</summary>
    public string Thought { get; private set; } = "";

    /// <summary>What he saw meanwhile, in letters.</summary>
    public string Sight => Seen.Draw(Place, _leg.To);

    private static Player Hero => MainGame.MainPlayer!;
    private static Vector2 Place => new(Hero.Node.Position.X, Hero.Node.Position.Y);
    private Picture Seen => eyes.Seen;

    public void Decide()
    {
        Remember();
        if (!Hero.IsGround) Steer();
        else if (!Hammers && Dodge()) Thought = "dodges";
        else if (!WatchBoss() && !Strike()) Travel();
    }

    // Where nothing happens, he soon prefers places where he has not been.
    private void Remember()
    {
        _still = _leg is { Jumps: false, Stays: false } && Math.Abs(Place.X - _last.X) < 0.05f ? _still + 1 : 0;
        (_rise, _last) = ((Place.Y - _last.Y) * 8 - 39 / 16f, Place); // it falls on since the middle of that time
        var cell = ((int)(Place.X / 2), (int)(Place.Y / 2));
        _been[cell] = Math.Min(4, _been.GetValueOrDefault(cell) + 0.125f);
        if (Place.X < _farthest + 1) return;
        _farthest = Place.X;
        HearNews();
    }

    private void HearNews()
    {
        _newsTime = Clock.Now;
        _been.Clear();
    }

    private void Steer()
    {
        var way = _ways.Land(Seen, Place, _rise, _leg.To.X) - Place.X;
        hands.Go(Clock.Now - _leftGround < _leg.Aside || Math.Abs(way) < 0.15f ? 0 : Math.Sign(way));
        foreach (var foe in Seen.Foes)
            if (!foe.Kind.IsAnimal() && !IsLeftAlone(foe) && IsInDive(PlaceOf(foe) - Place - new Vector2(0, 0.9f))) hands.Tap(KeyCode.J);
        foreach (var ground in Seen.Grounds)
            if (ground.IsSpring && Hero.MovingDown && Place.Y - ground.Box.Top is > 0 and < 1.8f && ground.Box.Left < Place.X + 0.3f
                && ground.Box.Right > Place.X - 0.3f)
                hands.Tap(KeyCode.Space);
    }

    private void Travel()
    {
        var bored = Math.Clamp(((float)(Clock.Now - _newsTime) - Patience) * 0.5f, 0, MostBored);
        var goal = Goal();
        var (isLost, chosen) = (bored > 1, _ways.End); // then he stays with one way round, or he would turn with each step of the foe
        float Value(Vector2 place) => Worth(place, goal) + (isLost && Vector2.Distance(place, chosen) < Near ? Resolve : 0) - DangerAt(place)
            - bored * _been.GetValueOrDefault(((int)(place.X / 2), (int)(place.Y / 2)));
        var leg = _ways.Find(Seen, Place, Value, goal == null ? Seen.Window.Right : 0, out var best, isLost);
        Thought = $"{(goal is { } there ? $"wants to {there:0.0}" : "travels")}, next {leg.To:0.0} {(leg.Jumps ? "jumping"
            : leg.Stays ? "staying" : "walking")}, bored {bored:0.0}, worth {best:0.0}";
        if (BreaksDoor()) return;
        if (leg.Stays && bored >= MostBored) Jump(new(Place + new Vector2(Clock.Now % 4 < 2 ? 2 : -2, 0), true, 0, false)); // anything but stand
        else if (leg.Stays && goal is { } above && above.Y > Place.Y + 1 && Math.Abs(above.X - Place.X) < 2)
            Jump(new(Place with { X = above.X }, true, 0, false));
        else Follow(leg);
    }

    private void GoWhere(Func<Vector2, float> worth, float most) => Follow(_ways.Find(Seen, Place, worth, most, out _));

    private void Follow(Leg leg)
    {
        _leg = leg;
        if (_leg.Stays) hands.Go(0);
        else if (_leg.Jumps) Jump(_leg);
        else if (_still < StillLooks) hands.Go(Math.Sign(_leg.To.X - Place.X));
        else
        {
            hands.Go(0); // a key that came up during a pause is pressed anew
            Jump(new(Place + new Vector2(3 * Math.Sign(_leg.To.X - Place.X), 0), true, 0, false));
        }
    }

    private void Jump(Leg leg)
    {
        (_leg, _leftGround) = (leg, Clock.Now + 0.05);
        hands.Go(leg.Aside > 0 || Math.Abs(leg.To.X - Place.X) < 0.15f ? 0 : Math.Sign(leg.To.X - Place.X));
        hands.Tap(KeyCode.Space);
    }

    // What heals, if he needs it, and rather after a fight; the nearest foe that counts; or where the arrow points.
    private Vector2? Goal()
    {
        if (Hero.Hp < (Seen.Foes.Count > 0 ? 0.35f : 0.8f) * Hero.TotalHp && Clock.Now - _newsTime < Patience)
            foreach (var potion in Seen.Potions)
                if (Math.Abs(potion.Y - Place.Y) < 3) return potion + new Vector2(Math.Sign(potion.X - Place.X), 0);
        Vector2? nearest = Seen.Arrow;
        var least = float.MaxValue;
        foreach (var foe in Seen.Foes)
        {
            if (foe.Kind.IsAnimal() || IsLeftAlone(foe)) continue;
            var at = new Vector2(foe.Box.Centre.X, foe.Box.Bottom);
            if (foe.Kind == EnemyType.Bird && at.Y > Place.Y + HighUp && Clock.Now - _newsTime < Patience) continue; // it comes by itself, mostly
            var distance = Math.Abs(at.X - Place.X) + 2 * Math.Abs(at.Y - Place.Y);
            if (distance < least) (nearest, least) = (at, distance);
        }
        return nearest;
    }

    private static float Worth(Vector2 place, Vector2? goal) =>
        goal is { } there ? -Math.Max(0, Math.Abs(there.X - place.X) - 1) - 1.5f * Math.Abs(there.Y - place.Y) : place.X;

    // Water that rises will soon be there.
    private float DangerAt(Vector2 place)
    {
        foreach (var harm in Seen.Harms)
            if (!harm.IsShot && harm.Box.Width > 6 && place.Y < harm.Box.Top + (harm.Speed.Y > 0.2f ? 2.5f : 0)) return 8 + 2 * (harm.Box.Top - place.Y);
        return 0;
    }

    private bool BreaksDoor()
    {
        foreach (var ground in Seen.Grounds)
        {
            var way = ground.Box.Centre.X - Place.X;
            if (!ground.IsDoor || Math.Abs(way) > Reach + 0.4f || ground.Box.Bottom > Place.Y + 1 || ground.Box.Top < Place.Y + 0.5f) continue;
            var side = Math.Sign(way);
            hands.Go(side == (Hero.Direction.IsRight() ? 1 : -1) && Math.Abs(way) < Reach ? 0 : side);
            hands.Tap(KeyCode.J, 0.02f);
            return true;
        }
        return false;
    }
}
