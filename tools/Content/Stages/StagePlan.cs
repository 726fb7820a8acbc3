namespace WildFive.Content;

/// <summary>
/// Finds what nobody could play: pieces in the air, in the earth or beside their area, and what no jump reaches. Lengths in tiles.
/// Walls and ceilings in the way are not seen: a fault is sure, silence is not.
/// </summary>
public sealed class StagePlan
{
    private const float ViewWidth = 21.3f, Near = 0.05f;
    private const float Body = 1.7f; // how high he touches things over his feet
    private const int Stars = 3;

    private readonly StageFile _stage;
    private readonly List<Ledge> _ledges;
    private readonly List<(int Line, string Text)> _faults = [];

    private StagePlan(StageFile stage)
    {
        _stage = stage;
        _ledges = [.. Placed.Where(static p => p.Piece.Kind.IsGround || p.Piece.Kind.Name is "wall" or "spikes" or "water" or "door" or "waterpillar").Select(static p => new Ledge(p.Piece, p.Start))];
    }

    // Every piece with the left end of its area.
    private IEnumerable<(StageLine Piece, float Start)> Placed
    {
        get
        {
            var start = 0f;
            foreach (var area in _stage.Areas)
            {
                foreach (var piece in area.Inside.Concat(area.Inside.SelectMany(static wave => wave.Inside)))
                    if (piece.Numbers.Count >= 2) yield return (piece, start);
                start += area.Numbers[0];
            }
        }
    }

    public static IReadOnlyList<(int Line, string Text)> FaultsOf(StageFile stage)
    {
        var plan = new StagePlan(stage);
        plan.CheckAreas();
        plan.CountPieces();
        foreach (var (piece, start) in plan.Placed.Where(static p => p.Piece.Kind.Stands)) plan.CheckFeet(piece, start + piece.Numbers[0]);
        plan.CheckReach();
        return plan._faults;
    }

    private void CheckAreas()
    {
        var height = _stage.Stage.Get<int>("height");
        foreach (var area in _stage.Areas)
        {
            if (area.Numbers[0] < ViewWidth) Fault(area, $"the area is narrower than the view of {ViewWidth} tiles");
            foreach (var piece in area.Inside.Concat(area.Inside.SelectMany(static wave => wave.Inside)).Where(static p => p.Numbers.Count >= 2))
                if (piece.Numbers[0] < 0 || piece.Numbers[0] > area.Numbers[0] || piece.Numbers[1] < 0 || piece.Numbers[1] > height)
                    Fault(piece, $"'{piece.Kind.Name}' lies outside its area of {area.Numbers[0]} x {height}");
        }
    }

    private void CountPieces()
    {
        var heroes = Placed.Count(static p => p.Piece.Kind.Name == "hero");
        if (heroes != 1) Fault(_stage.Stage, $"the stage has {heroes} heroes instead of one");
        var stars = Placed.Where(static p => p.Piece.Kind.Name == "star").Select(static p => p.Piece.Get<int>("index")).Order().ToArray();
        if (!stars.SequenceEqual(Enumerable.Range(0, Stars))) Fault(_stage.Stage, $"the stage has the stars {string.Join(", ", stars)} instead of 0, 1, 2");
        if (_stage.Areas[^1].Inside.All(static piece => piece.Kind.Name != "wave")) Fault(_stage.Areas[^1], "the last area has no wave, so the stage would end at once");
    }

    private void CheckFeet(StageLine piece, float x)
    {
        var y = piece.Numbers[1];
        var below = _ledges.Where(ledge => ledge.IsAt(x)).ToList();
        if (below.Any(ledge => y >= ledge.Low - Near && y <= ledge.High + Near)) return;
        var tops = string.Join(", ", below.Select(static ledge => ledge.Low).Distinct().Order());
        var where = below.Any(ledge => ledge.IsSolid && y < ledge.Low && y >= ledge.Bottom) ? "is buried" : "stands on nothing";
        Fault(piece, $"'{piece.Kind.Name}' {where}: the ground at {piece.Numbers[0]} is {(tops == "" ? "missing" : $"at {tops}")}");
    }

    private void CheckReach()
    {
        if (Placed.FirstOrDefault(static p => p.Piece.Kind.Name == "hero") is not { Piece: { } hero, Start: var begin }) return;
        var reached = _ledges.Where(ledge => ledge.IsAt(begin + hero.Numbers[0]) && ledge.Low <= hero.Numbers[1] + Near).ToHashSet();
        for (var next = new Queue<Ledge>(reached); next.TryDequeue(out var from);)
            foreach (var to in _ledges)
                if (!reached.Contains(to) && from.Reaches(to.Left, to.Right, to.Low) && reached.Add(to)) next.Enqueue(to);
        foreach (var ledge in _ledges.Where(ledge => ledge.IsForHeroes && !reached.Contains(ledge))) Fault(ledge.Piece, $"'{ledge.Piece.Kind.Name}' is out of reach of any jump");
        foreach (var (piece, start) in Placed.Where(static p => p.Piece.Kind.Name is "star" or "key" or "chest"))
        {
            var x = start + piece.Numbers[0];
            if (!reached.Any(ledge => ledge.Reaches(x, x, piece.Numbers[1] - Body))) Fault(piece, $"'{piece.Kind.Name}' is out of reach of any jump");
        }
    }

    private void Fault(StageLine line, string text) => _faults.Add((line.Number, text));

    /// <summary>What a hero can stand on or is thrown up by, with all places to which it moves.</summary>
    private sealed class Ledge
    {
        private const float Rise = 3.2f, Across = 4.7f;             // a jump that nobody has to buy
        private const float ThrownRise = 5.7f, ThrownAcross = 7.5f; // off a spring, or off what hurts

        public Ledge(StageLine piece, float start)
        {
            Piece = piece;
            var (x, y, width, height) = (start + piece.Numbers[0], piece.Numbers[1], SizeOf(2), SizeOf(3));
            if (!piece.Kind.Sized) (x, y, width) = (x - 0.5f, y + 3, 1); // a door or a pillar of water
            var (back, ahead) = WayOf();
            (Left, Right) = (x + Math.Min(0, Math.Min(back.X, ahead.X)), x + width + Math.Max(0, Math.Max(back.X, ahead.X)));
            (Low, High, Bottom) = (y + Math.Min(0, Math.Min(back.Y, ahead.Y)), y + Math.Max(0, Math.Max(back.Y, ahead.Y)), y - height);
        }

        public StageLine Piece { get; }
        public float Left { get; }
        public float Right { get; }
        public float Low { get; }
        public float High { get; }
        public float Bottom { get; }
        public bool IsSolid => Piece.Kind.Name is "ground" or "block" or "slab";

        /// <summary>Not a wall that grows from the floor, nor part of a show.</summary>
        public bool IsForHeroes => Piece.Kind.IsGround && Bottom > Near && Piece.Get<string>("on") == "";

        private bool Throws => Piece.Kind.Name is "trampoline" or "spikes" or "water";

        public bool IsAt(float x) => x >= Left - Near && x <= Right + Near;

        public bool Reaches(float left, float right, float top)
        {
            var (gap, up) = (Math.Max(0, Math.Max(left - Right, Left - right)), top - High);
            var (rise, across) = Throws ? (ThrownRise, ThrownAcross) : (Rise, Across);
            return up <= rise && gap <= across - Math.Min(up, 0); // a deep fall leads farther
        }

        private float SizeOf(int index) => Piece.Numbers.Count > index ? Piece.Numbers[index] : 1;

        private ((float X, float Y) Back, (float X, float Y) Ahead) WayOf()
        {
            if (Piece.Get<bool>("lift")) return ((0, 0), Way(Piece.Get<float>("lift.angle"), Piece.Get<float>("lift.length")));
            var angle = Piece.Get<MoveType>("move") switch
            {
                MoveType.None => float.NaN,
                MoveType.Horizontal => 0,
                MoveType.Vertical => 90,
                _ => Piece.Get<float>("move.angle") % 180,
            };
            return float.IsNaN(angle) ? default : (Way(angle, -Piece.Get<float>("move.back")), Way(angle, Piece.Get<float>("move.ahead")));
        }

        private static (float X, float Y) Way(float angle, float length) => (MathF.Cos(angle * MathF.PI / 180) * length, MathF.Sin(angle * MathF.PI / 180) * length);
    }
}
