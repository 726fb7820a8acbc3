using WildFive.Engine;

namespace WildFive.Content;

// What the hero reaches while the stage takes its course.
public sealed partial class StagePlan
{
    private const float HalfPrize = 0.5f, Beside = HalfPrize + 0.38f, Under = HalfPrize + 1.75f; // from its middle to his feet when he touches it

    private readonly HashSet<Place> _traps = []; // that a fault has named

    private void CheckWays()
    {
        if (_pieces.FirstOrDefault(static piece => piece.Kind == "hero") is not { } hero) return;
        var stage = new Bounds(0, 0, _stage.Areas.Sum(static area => area.Numbers[0]), Height);
        var seen = Terrain.PlacesIn(stage);
        IReadOnlyCollection<Place> here = [Place.At(hero.Box.Centre.X, hero.Box.Bottom)];
        var (before, start) = (0f, 0f);
        foreach (var area in _stage.Areas)
        {
            // Behind him the last area stays open until he has come into this one.
            var ends = stage with { Left = start, Right = start + area.Numbers[0] };
            var coming = new HeroWays(new(_pieces, ends with { Left = before }, _calendar[MapTriggerType.AreaStarted, area] - 1), here, seen);
            here = CheckWaves(area, ends, [.. coming.Places.Where(place => place.X >= ends.Left)], seen);
            (before, start) = (start, ends.Right);
        }
        CheckReach(seen, new(_pieces, stage, StageCalendar.Always - 1));
    }

    // The ends are closed now. Gives all places to which he can come in this area.
    private IReadOnlyCollection<Place> CheckWaves(StageLine area, Bounds ends, IReadOnlyCollection<Place> here, PlaceSet seen)
    {
        var (last, ways) = (0, (HeroWays?)null);
        foreach (var wave in area.Inside.Where(static piece => piece.Kind.Name == "wave"))
        {
            var moment = _calendar[MapTriggerType.WaveStarted, wave];
            if (ways == null || _pieces.Any(piece => piece.IsThere(moment) != piece.IsThere(last)))
                ways = new(new(_pieces, ends, moment), ways?.Places ?? here, seen);
            foreach (var foe in wave.Inside.Where(static piece => piece.Kind.IsSoldier)) CheckWayBack(foe, ends.Left, ways);
            last = moment;
        }
        return ways?.Places ?? here;
    }

    // Birds and bosses come by themselves, and animals need not be felled.
    private void CheckWayBack(StageLine foe, float start, HeroWays ways)
    {
        var (x, y) = (foe.Numbers[0], foe.Numbers[1]);
        var place = Place.At(start + x, y);
        var beside = Enumerable.Range(place.Column - Place.Columns, 2 * Place.Columns + 1).Select(column => place with { Column = column });
        if (ways.FindTrap(beside) is { } trap && _traps.Add(trap))
            Fault(foe, FormattableString.Invariant($"no way leads back to '{foe.Kind.Name}' at {x} {y} from the ground at {trap.X - start} {trap.Y}"));
    }

    private void CheckReach(PlaceSet seen, Terrain terrain)
    {
        foreach (var piece in _pieces)
        {
            var isReached = piece.Prizes.All(prize => seen.Meets(new(prize.X - Beside, prize.Y - Under, prize.X + Beside, prize.Y + HalfPrize)))
                && (!piece.IsForHeroes || !terrain.HasRoom(piece) || seen.Meets(new(piece.Left, piece.Low, piece.Right, piece.High)));
            if (!isReached) Fault(piece.Line, $"'{piece.Kind}' is out of reach of any jump");
        }
    }
}
