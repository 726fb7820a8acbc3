/*
 * Finds a way by trying out walks, jumps and falls against the grounds and harms of a picture.
 * Find takes spots from a queue, cheapest first, and grows new ones from each through Walk, Leap
 * and FallThrough; Fly simulates the flights, and Add queues what they reach. The best spot is
 * then traced back to its first leg. Land uses the same flight simulation for a hero already in
 * the air. Both refill the shared lists through Begin, so one instance can't serve two searches at
 * once.
 */
using System.Numerics;

namespace WildFive.Play;

/// <summary>The next thing to do on a way.</summary>
/// <param name="To">Where it ends.</param>
/// <param name="Aside">s that he flies straight up before he steers; none for who walks.</param>
public readonly record struct Leg(Vector2 To, bool Jumps, float Aside, bool Stays);

/// <summary>How he gets somewhere: a search over the ground that he sees, with the hero's own way of running and jumping.</summary>
public sealed class Ways
{
    /// <summary>
    /// A jump rises 14.8² / (2 × 39.1) = 2.8 units and is back at its own height after 0.76 s,
    /// which carries him 3.8 units sideways; a spring lifts him 5.1.
    /// </summary>
    private const float WalkSpeed = 5, Gravity = 39.1f, JumpSpeed = 14.8f, SpringSpeed = 20; // units, s
    private const float HalfWidth = 0.35f, Height = 1.6f;                                      // of the hero
    private const float Grid = 0.45f, Tick = 0.04f, Hurt = 1.5f;                               // units; s; s that a wound is worth
    private const float Unknown = 6; // s that it costs to jump down where he sees no ground
    private const int MaxSpots = 260, MaxFarSpots = 2500;
    private const float FlightWidth = 8; // units that he gets to either side in the air
    private const float CrumbleTime = 1; // s until a rotten plank gives way

    /// <summary>
    /// Seconds into the flight between which he steers; 9 stands for the whole rest of it. (0.3,
    /// 0.5) goes straight up, steers for 0.2 s, then falls straight.
    /// </summary>
    private static readonly (float Aside, float Until)[] Jumps = [(0, 9), (0, 0.5f), (0, 0.3f), (0.2f, 9), (0.34f, 9), (0.3f, 0.5f)];
    private static readonly float[] Steers = [0, 0.1f, 0.2f, 0.3f, 0.45f, 9];
    private static readonly (float Aside, float Until)[] Drops = [(0, 9), (0, 0.2f)];

    private readonly List<Spot> _spots = [];
    private readonly PriorityQueue<int, float> _open = new();
    private readonly HashSet<(int, int)> _known = [];
    private readonly List<Ground> _all = [], _near = []; // _near is what matters where he is
    private Picture _picture = new();
    private float _bottom; // below it he sees nothing

    /// <summary>Where the last way that was found ends.</summary>
    public Vector2 End { get; private set; }

    /// <summary>
    /// From is an index into _spots, -1 for the start. Time is a cost in seconds since the picture
    /// was taken, with penalties for wounds and unseen ground included.
    /// </summary>
    private readonly record struct Spot(Vector2 Place, Ground On, float Time, int From, Leg Leg, bool IsUnknown = false);

    /// <summary>The first leg of the way to the best place within reach.</summary>
    /// <param name="worth">What it is worth to stand there, in seconds.</param>
    /// <param name="most">The best that any place can be worth.</param>
    /// <param name="far">Also over ground that he only remembers.</param>
    public Leg Find(Picture picture, Vector2 start, Func<Vector2, float> worth, float most, out float best, bool far = false)
    {
        Begin(picture, far);
        _spots.Clear();
        _open.Clear();
        _known.Clear();
        best = float.MinValue;
        // The picture is already this old, so moving grounds and harms are carried forward by it
        // from the start.
        var late = (float)(Clock.Now - picture.Time);
        // Without ground under him there is no search: best stays at float.MinValue and End keeps
        // its former value.
        if (StandsOn(start, late) is not { } ground) return new(start, false, 0, true);
        Add(new(start with { Y = TopOf(ground, late) }, ground, late, -1, default));
        var chosen = 0;
        while (_open.TryDequeue(out var at, out _) && _known.Count < (far ? MaxFarSpots : MaxSpots))
        {
            // Times only rise from here, so no later spot can be worth more than most less this
            // time. With most 10 and best 7 the search ends at 3 s. This holds only if worth never
            // exceeds most.
            if (best >= most - _spots[at].Time) break;
            // A cell can be queued by several ways before it is reached; the first one out is the
            // cheapest, and the rest are dropped.
            if (!_known.Add(CellOf(_spots[at].Place))) continue;
            if (far) KeepNear(_spots[at].Place);
            var value = worth(_spots[at].Place) - _spots[at].Time;
            if (value > best + 0.01f) (best, chosen) = (value, at);
            // It may be chosen as the goal, but nothing is known from which to go on.
            if (_spots[at].IsUnknown) continue;
            Walk(at, -1);
            Walk(at, 1);
            Leap(at);
            if (_spots[at].On.Crumbles) FallThrough(at);
        }
        End = _spots[chosen].Place;
        return FirstLeg(chosen, start);
    }

    /// <summary>In the air: where he can still come down, as near as possible to where he wants to.</summary>
    public float Land(Picture picture, Vector2 start, float rise, float wantedX)
    {
        Begin(picture, far: false);
        var (best, least, late) = (wantedX, float.MaxValue, (float)(Clock.Now - picture.Time));
        // Tries each steering time to both sides, from the present rise. Flights that end in a
        // harm or below the view don't count; if none is left, wantedX comes back unchanged.
        foreach (var until in Steers)
            for (var side = -1; side <= 1; side += 2)
            {
                _spots.Clear();
                _known.Clear();
                _spots.Add(new(start, default, late, -1, default));
                Fly(0, start, side, rise, 0, until);
                if (_spots.Count < 2 || _spots[1].IsUnknown) continue;
                var x = _spots[1].Place.X;
                if (Math.Abs(x - wantedX) < least) (best, least) = (x, Math.Abs(x - wantedX));
            }
        return best;
    }

    private void Begin(Picture picture, bool far)
    {
        _picture = picture;
        _near.Clear();
        _near.AddRange(picture.Grounds);
        _bottom = picture.Window.Bottom - 1;
        if (!far) return;
        _all.Clear();
        _all.AddRange(picture.Grounds);
        _all.AddRange(picture.Remembered);
        foreach (var ground in _all) _bottom = Math.Min(_bottom, ground.Box.Bottom);
    }

    /// <summary>
    /// Keeps the many ground checks of a far search short. It must run before a spot is grown,
    /// since those checks look at _near alone.
    /// </summary>
    private void KeepNear(Vector2 place)
    {
        _near.Clear();
        foreach (var ground in _all)
            if (ground.Box.Left < place.X + FlightWidth && ground.Box.Right > place.X - FlightWidth) _near.Add(ground);
    }

    /// <summary>
    /// Follows From back until just after the start: for 7 from 4 from 0 it gives the leg of spot
    /// 4.
    /// </summary>
    private Leg FirstLeg(int spot, Vector2 start)
    {
        if (spot == 0) return new(start, false, 0, true);
        while (_spots[spot].From != 0) spot = _spots[spot].From;
        return _spots[spot].Leg;
    }

    private static (int, int) CellOf(Vector2 place) => ((int)MathF.Round(place.X / Grid), (int)MathF.Round(place.Y / Grid));

    private void Add(Spot spot)
    {
        if (_known.Contains(CellOf(spot.Place))) return;
        _spots.Add(spot);
        _open.Enqueue(_spots.Count - 1, spot.Time);
    }

    /// <summary>
    /// One step of 0.45 units takes 0.09 s. Where the ground ends he falls from there instead; from
    /// a spring he can only leap.
    /// </summary>
    private void Walk(int at, int side)
    {
        var spot = _spots[at];
        if (spot.On.IsSpring) return;
        var place = spot.Place + new Vector2(side * Grid, 0);
        if (IsWalled(place, spot.Time)) return;
        var time = spot.Time + Grid / WalkSpeed;
        if (GroundUnder(place, time) is { } ground) Add(new(place, ground, time + WoundAt(place, time), at, new(place, false, 0, false)));
        else foreach (var (aside, until) in Drops) Fly(at, place, side, 0, aside, until);
    }

    /// <summary>
    /// The spot under the plank goes into _spots but not into the queue: it only links the way, so
    /// that its leg tells him to stand still until the plank gives way. His head starts 0.1 below
    /// the plank, clear of it.
    /// </summary>
    private void FallThrough(int at)
    {
        var spot = _spots[at];
        var below = spot with { Place = spot.Place with { Y = spot.On.Box.Bottom - Height - 0.1f }, Time = spot.Time + CrumbleTime };
        _spots.Add(below with { From = at, Leg = new(spot.Place, false, 0, true), IsUnknown = true });
        Fly(_spots.Count - 1, below.Place, 0, 0, 0, 0);
    }

    private void Leap(int at)
    {
        var spot = _spots[at];
        var speed = spot.On.IsSpring ? SpringSpeed : JumpSpeed;
        foreach (var (aside, until) in Jumps)
        {
            Fly(at, spot.Place, -1, speed, aside, until);
            Fly(at, spot.Place, 1, speed, aside, until);
        }
    }

    private void Fly(int at, Vector2 place, int side, float rise, float aside, float until)
    {
        var spot = _spots[at];
        var (jumps, time, wound) = (rise > 0, 0f, 0f);
        if (jumps) place += spot.On.Speed * 0.05f;
        while (place.Y > _bottom)
        {
            time += Tick;
            var next = place + new Vector2(time >= aside && time < until ? side * WalkSpeed * Tick : 0, 0);
            // A wall stops only the sideways move, so he can rise along it and get over its top.
            if (!IsWalled(next, spot.Time + time)) place = next;
            var y = place.Y + rise * Tick - Gravity * Tick * Tick / 2;
            rise -= Gravity * Tick;
            // Landing is tested only while he falls, which lets him jump up through planks.
            if (rise > 0 && IsWalled(place with { Y = y }, spot.Time + time)) rise = 0;
            else if (rise <= 0 && LandsOn(place, y, spot.Time + time) is { } ground)
            {
                place.Y = TopOf(ground, spot.Time + time);
                // Coming down where he took off is no progress. The start is exempt, because Land
                // needs the straight fall as well.
                if (spot.From < 0 || (place - spot.Place).Length() > Grid / 2)
                    Add(new(place, ground, spot.Time + time + wound + 0.15f, at, new(place, jumps, aside, false)));
                return;
            }
            else place.Y = y;
            wound = Math.Max(wound, WoundAt(place, spot.Time + time));
            // WoundAt gives 0 or Hurt, so a flight that touches a harm is given up, while a walk
            // through it just costs 1.5 s more.
            if (wound >= Hurt) return;
        }
        // He fell out of view without landing: possible, but dear.
        Add(new(place, default, spot.Time + time + Unknown, at, new(place, jumps, aside, false), IsUnknown: true));
    }

    // What carries him may have turned since he saw it.
    private Ground? StandsOn(Vector2 place, float time)
    {
        var (nearest, least) = ((Ground?)null, 0.6f);
        foreach (var ground in _near)
            if (Math.Abs(TopOf(ground, time) - place.Y) is var way && way < least && IsOver(place.X, ground, time, HalfWidth + 0.05f))
                (nearest, least) = (ground, way);
        return nearest;
    }

    private Ground? GroundUnder(Vector2 place, float time)
    {
        foreach (var ground in _near)
            if (Math.Abs(TopOf(ground, time) - place.Y) < 0.12f && IsOver(place.X, ground, time)) return ground;
        return null;
    }

    /// <summary>
    /// The top must lie between his feet before and after the tick, or a fast fall would skip it:
    /// from 3.1 to 2.7 he lands on 3.0, not on 3.3.
    /// </summary>
    private Ground? LandsOn(Vector2 place, float y, float time)
    {
        foreach (var ground in _near)
            if (TopOf(ground, time) is var top && top <= place.Y + 0.05f && top >= y && IsOver(place.X, ground, time)) return ground;
        return null;
    }

    private bool IsWalled(Vector2 place, float time)
    {
        foreach (var ground in _near)
        {
            if (ground.IsPlank || ground.IsDoor) continue; // he breaks doors
            var (box, way) = (ground.Box, ground.Speed * time);
            // The small margins let him touch a wall with his side and keep the ground under his
            // feet from counting as one.
            if (box.Left + way.X < place.X + HalfWidth - 0.02f && box.Right + way.X > place.X - HalfWidth + 0.02f
                && box.Bottom + way.Y < place.Y + Height && box.Top + way.Y > place.Y + 0.05f) return true;
        }
        return false;
    }

    /// <summary>
    /// Tests a body 0.1 wider on each side than the hero, to keep some distance. Several harms at
    /// once cost no more than one.
    /// </summary>
    private float WoundAt(Vector2 place, float time)
    {
        foreach (var harm in _picture.Harms)
        {
            if (harm.IsShot) continue;
            var (box, way) = (harm.Box, harm.Speed * time);
            if (box.Left + way.X < place.X + HalfWidth + 0.1f && box.Right + way.X > place.X - HalfWidth - 0.1f
                && box.Bottom + way.Y < place.Y + Height && box.Top + way.Y > place.Y - 0.05f) return Hurt;
        }
        return 0;
    }

    private static float TopOf(Ground ground, float time) => ground.Box.Top + ground.Speed.Y * time;

    /// <summary>
    /// By default his middle may be up to 0.3 units past an edge and he still stands.
    /// </summary>
    private static bool IsOver(float x, Ground ground, float time, float reach = HalfWidth - 0.05f) =>
        ground.Box.Left + ground.Speed.X * time < x + reach && ground.Box.Right + ground.Speed.X * time > x - reach;
}
