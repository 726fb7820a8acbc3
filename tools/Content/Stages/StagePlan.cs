/*
 * Lays all pieces of a stage out in common coordinates and collects faults about them, each with
 * its line. FaultsOf is the only way in: it builds a plan, checks areas and counts, then every
 * piece by itself, and at last the ways of the hero through the whole stage. The checks share the
 * list of pieces, which stays as it was built, and the list of faults, to which they add through
 * Fault. Checks of single pieces look at all others whatever the moment; only the ways follow the
 * calendar.
 */
using WildFive.Engine;

namespace WildFive.Content;

/// <summary>
/// Finds what nobody could play: pieces in the air, in the earth or beside their area, what no jump reaches, and from where no way leads back to a foe.
/// </summary>
public sealed partial class StagePlan
{
    /// <summary>
    /// Near is the slack for comparing edges, so that rounding or a tiny gap makes no fault.
    /// </summary>
    private const float ViewWidth = 21.3f, Near = 0.05f; // tiles
    private const float Slim = 0.3f; // half a body or more
    private const int Stars = 3;
    private const float Room = 2; // under ground that comes down on him

    private readonly StageFile _stage;
    private readonly StageCalendar _calendar;
    private readonly List<StagePiece> _pieces;
    private readonly List<(int Line, string Text)> _faults = [];

    private StagePlan(StageFile stage)
    {
        (_stage, _calendar) = (stage, new(stage));
        // The calendar must be there before the pieces, as each of them looks up its times in it.
        _pieces = [.. PiecesOf(stage, _calendar)];
    }

    private int Height => _stage.Stage.Get<int>("height");

    public static IReadOnlyList<(int Line, string Text)> FaultsOf(StageFile stage)
    {
        var plan = new StagePlan(stage);
        plan.CheckAreas();
        plan.CountPieces();
        foreach (var piece in plan._pieces)
        {
            plan.CheckWords(piece.Line);
            // IsBuried reports the fault itself, so a buried piece isn't also told that it stands
            // on nothing.
            if (!plan.IsBuried(piece) && piece.Line.Kind.Stands) plan.CheckFeet(piece);
            if (piece.IsPress) plan.CheckRoom(piece);
        }
        plan.CheckWays();
        return plan._faults;
    }

    private static IEnumerable<StagePiece> PiecesOf(StageFile stage, StageCalendar calendar)
    {
        var start = 0f;
        foreach (var area in stage.Areas)
        {
            foreach (var piece in area.Inside.Concat(area.Inside.SelectMany(static wave => wave.Inside)))
                if (piece.Numbers.Count >= 2) yield return new(piece, start, calendar);
            // Areas lie side by side: a piece at 5 in the second area, after a first one of 30,
            // lies at 35 in the stage.
            start += area.Numbers[0];
        }
    }

    private void CheckAreas()
    {
        foreach (var area in _stage.Areas)
        {
            if (area.Numbers[0] < ViewWidth) Fault(area, $"the area is narrower than the view of {ViewWidth} tiles");
            // These are the lines as written, so their numbers count from the left end of their
            // own area, not of the stage.
            foreach (var piece in area.Inside.Concat(area.Inside.SelectMany(static wave => wave.Inside)).Where(static p => p.Numbers.Count >= 2))
                if (piece.Numbers[0] < 0 || piece.Numbers[0] > area.Numbers[0] || piece.Numbers[1] < 0 || piece.Numbers[1] > Height)
                    Fault(piece, $"'{piece.Kind.Name}' lies outside its area of {area.Numbers[0]} x {Height}");
        }
    }

    private void CountPieces()
    {
        var heroes = _pieces.Count(static piece => piece.Kind == "hero");
        if (heroes != 1) Fault(_stage.Stage, $"the stage has {heroes} heroes instead of one");
        var stars = _pieces.Where(static piece => piece.Kind == "star").Select(static piece => piece.Line.Get<int>("index")).Order().ToArray();
        // Sorted and compared as a whole, so that a missing, a doubled and an unknown star are all
        // found: 0, 1, 1 fails as 0, 1 does.
        if (!stars.SequenceEqual(Enumerable.Range(0, Stars))) Fault(_stage.Stage, $"the stage has the stars {string.Join(", ", stars)} instead of 0, 1, 2");
        // This holds for an area with nothing inside, too. There must be at least one area.
        if (_stage.Areas[^1].Inside.All(static piece => piece.Kind.Name != "wave"))
            Fault(_stage.Areas[^1], "the last area has no wave, so the stage would end at once");
    }

    private void CheckFeet(StagePiece piece)
    {
        var (x, y) = (piece.Box.Centre.X, piece.Box.Bottom);
        // Ground that moves counts with all its way: if its top goes from 2 to 5, feet at 3.5 are
        // accepted anywhere along it. What throws counts as ground here as well.
        var below = _pieces.Where(ground => (ground.IsStandable || ground.Throws) && x >= ground.Left - Near && x <= ground.Right + Near).ToList();
        if (below.Any(ground => y >= ground.Low - Near && y <= ground.High + Near)) return;
        var tops = string.Join(", ", below.Select(static ground => ground.Low).Distinct().Order());
        Fault(piece.Line, $"'{piece.Kind}' stands on nothing: the ground at {piece.Line.Numbers[0]} is {(tops == "" ? "missing" : $"at {tops}")}");
    }

    private void CheckRoom(StagePiece press)
    {
        var height = press.Box.Height;
        // Only ground that lies under the press at its highest counts. The press can't find
        // itself, since what moves is not steady.
        var below = _pieces.Where(ground => ground.IsSteady && ground.IsStandable && ground.High <= press.High - height + Near
            && ground.Right > press.Left + Near && ground.Left < press.Right - Near).ToList();
        if (below.Count == 0) return;
        // With a height of 2 and a top that comes down to 5, its underside reaches 3; over ground
        // at 1.5 that leaves 1.5, too little for the hero.
        var room = press.Low - height - below.Max(static ground => ground.High);
        if (room < Room - Near)
            Fault(press.Line, FormattableString.Invariant($"'{press.Kind}' comes down to {room:0.##} tiles over the ground; the hero needs {Room}"));
    }

    // Half in the earth is buried, too.
    private bool IsBuried(StagePiece piece)
    {
        // The body is a flat line through the middle, 0.6 wide, so ground that only reaches the
        // feet doesn't bury it. Lasers are left out because they count as walls without being
        // earth. A piece without bodies is never buried.
        var earth = piece.Bodies.Select(middle => new Bounds(middle.X - Slim, middle.Y, middle.X + Slim, middle.Y))
            .Select(body => _pieces.Find(ground => ground.IsWall && ground.Kind != "laser" && ground.Box.Touches(body)))
            .FirstOrDefault(static ground => ground != null);
        if (earth != null) Fault(piece.Line, FormattableString.Invariant($"'{piece.Kind}' is buried: there is ground up to {earth.Box.Top}"));
        return earth != null;
    }

    private void Fault(StageLine line, string text) => _faults.Add((line.Number, text));
}
