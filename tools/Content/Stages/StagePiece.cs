using System.Numerics;
using WildFive.Engine;

namespace WildFive.Content;

/// <summary>A piece as it lies in the whole stage, in tiles, with its way if it moves and the time for which it is there.</summary>
internal sealed class StagePiece
{
    private const float PoleWidth = 0.3f, TallHeight = 3; // of doors and pillars of water
    private const float StepsPerTile = 4;                 // of a way

    /// <param name="start">The left end of its area.</param>
    public StagePiece(StageLine line, float start, StageCalendar calendar)
    {
        Line = line;
        Box = BoxOf(start + line.Numbers[0], line.Numbers[1]);
        Way = line.Kind.ContainsKey("move") ? [.. WayOf()] : [Vector2.Zero];
        (Since, Until) = line.Kind.ContainsKey("on") ? calendar.TimeOf(line) : (0, StageCalendar.Always);
        IsStandable = (line.Kind.IsGround && !IsPicture) || Kind is "wall" or "door" or "waterpillar";
        IsSteady = Way.Count == 1 && Kind is not ("crumble" or "wood" or "door" or "waterpillar") && !ComesAndGoes;
        IsWall = Kind == "laser" || (IsSteady && IsSolid);
        Throws = Kind is "spikes" or "water" or "gears" or "blades" && Is("hurts") && !(Kind == "spikes" && line.Get<Direction>("points") == Direction.Down);
    }

    public StageLine Line { get; }
    public string Kind => Line.Kind.Name;

    /// <summary>Where it lies at first.</summary>
    public Bounds Box { get; }

    /// <summary>From there to each place of its way, from end to end.</summary>
    public IReadOnlyList<Vector2> Way { get; }

    // With all its way
    public float Left => Box.Left + Way.Min(static way => way.X);
    public float Right => Box.Right + Way.Max(static way => way.X);
    public float Low => Box.Top + Way.Min(static way => way.Y); // of its upper edge
    public float High => Box.Top + Way.Max(static way => way.Y);

    // Moments of the calendar
    public int Since { get; }
    public int Until { get; }

    public bool IsStandable { get; }

    /// <summary>Neither moves nor goes away under somebody's feet.</summary>
    public bool IsSteady { get; }

    /// <summary>Bars the way on all sides.</summary>
    public bool IsWall { get; }

    /// <summary>Solid, and moves up and down.</summary>
    public bool IsPress => IsSolid && High > Low;

    /// <summary>Throws up whoever touches it.</summary>
    public bool Throws { get; }

    /// <summary>Put there to be climbed: no wall, no house that grows from the floor, nothing that only holds other pieces or is part of a show.</summary>
    public bool IsForHeroes => Line.Kind.IsGround && IsStandable && !IsWall && Kind != "pole" && Box.Bottom > 0 && Line.Get<string>("on") == "";

    /// <summary>The middle of each prize.</summary>
    public IEnumerable<Vector2> Prizes => Kind switch
    {
        "coins" or "gems" => RowsOfPrizes(),
        "coin" or "gem" or "health" or "mana" or "ammo" or "star" or "key" or "chest" or "videochest" or "bag" or "videobag" => [Box.Centre],
        _ => [],
    };

    /// <summary>The middle of the hero, of a foe, of each prize.</summary>
    public IEnumerable<Vector2> Bodies => Line.Kind.IsEnemy || Kind == "hero" ? [Box.Centre] : Prizes;

    // Mere decoration before the characters
    private bool IsPicture => Kind == "scenery" && Is("over");
    private bool IsMassive => Kind == "wall" ? Line.Get<string>("sides") == "All" : Kind is "ground" or "block" or "scenery" or "tower" or "slab";
    private bool IsSolid => IsMassive && !IsPicture && !Is("oneway");
    private bool ComesAndGoes =>
        Line.Kind.ContainsKey("hidden") && (Is("blink") || Is("carried") || Line.Get<ActiveType>("hidden") != ActiveType.None || Line.Get<float>("away") > 0);

    public bool IsThere(int moment) => moment >= Since && moment < Until;

    private bool Is(string option) => Line.Kind.ContainsKey(option) && Line.Get<bool>(option);

    private float SizeAt(int index) => Line.Numbers.Count > index ? Line.Numbers[index] : 1;

    private Bounds BoxOf(float x, float y) => Kind switch
    {
        "pole" => new(x - PoleWidth / 2, y - SizeAt(3), x + PoleWidth / 2, y),
        "door" or "waterpillar" => new(x - 0.5f, y, x + 0.5f, y + TallHeight),
        _ => Line.Kind.Sized ? new(x, y - SizeAt(3), x + SizeAt(2), y) : new(x - 0.5f, y, x + 0.5f, y + 1),
    };

    private IEnumerable<Vector2> RowsOfPrizes()
    {
        var (angle, step) = (Line.Get<float>("angle"), Line.Get<float>("step"));
        for (var row = 0; row < SizeAt(3); row++)
            for (var column = 0; column < SizeAt(2); column++)
                yield return new Vector2(Box.Left + 0.5f, Box.Top - 0.5f - row * step) + Along(angle, column * step);
    }

    private IEnumerable<Vector2> WayOf()
    {
        var (back, ahead) = EndsOfWay();
        var steps = MathF.Ceiling((ahead - back).Length() * StepsPerTile);
        for (var i = 0; i <= steps; i++) yield return steps == 0 ? back : Vector2.Lerp(back, ahead, i / steps);
    }

    private (Vector2 Back, Vector2 Ahead) EndsOfWay()
    {
        if (Is("lift")) return (Vector2.Zero, Along(Line.Get<float>("lift.angle"), Line.Get<float>("lift.length")));
        var angle = Line.Get<MoveType>("move") switch
        {
            MoveType.None => float.NaN,
            MoveType.Horizontal => 0,
            MoveType.Vertical => 90,
            _ => Line.Get<float>("move.angle") % 180,
        };
        return float.IsNaN(angle) ? default : (Along(angle, -Line.Get<float>("move.back")), Along(angle, Line.Get<float>("move.ahead")));
    }

    private static Vector2 Along(float angle, float length)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new Vector2(cos, sin) * length;
    }
}
