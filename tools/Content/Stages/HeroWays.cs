using System.Numerics;

namespace WildFive.Content;

/// <summary>
/// Everywhere the hero gets by walking, jumping and falling, riding and being thrown, and how the places hang together.
/// He flies as in the game, without a skill that is bought. A step of a flight takes as long as a column does when walking.
/// </summary>
internal sealed class HeroWays
{
    private const int Jump = 31, Throw = 55;   // rows that he rises; a spring throws as high as what hurts
    private const float FallInOneStep = 0.44f; // rows
    private const ulong Here = 1ul << PlaceSet.Middle;

    private readonly Terrain _terrain;
    private readonly PlaceSet _seen;
    private readonly Dictionary<Place, List<Place>> _from = []; // each place with those from which he gets there
    private readonly Queue<Place> _next = [];
    private Place _here;

    /// <param name="seen">Gets every place through which he comes, in the air, too.</param>
    public HeroWays(Terrain terrain, IEnumerable<Place> starts, PlaceSet seen)
    {
        (_terrain, _seen) = (terrain, seen);
        foreach (var start in starts)
            if (!terrain.Walls.Contains(start) && _from.TryAdd(start, [])) _next.Enqueue(start);
        while (_next.TryDequeue(out _here)) GoOn();
    }

    public IReadOnlyCollection<Place> Places => _from.Keys;

    /// <summary>A place on firm ground from which he gets to none of the goals.</summary>
    public Place? FindTrap(IEnumerable<Place> goals)
    {
        var free = goals.Where(_from.ContainsKey).ToHashSet();
        for (var next = new Queue<Place>(free); next.TryDequeue(out var to);)
            foreach (var from in _from[to])
                if (free.Add(from)) next.Enqueue(from);
        foreach (var place in _from.Keys)
            if (!free.Contains(place) && _terrain.Steady.Contains(place)) return place;
        return null;
    }

    private void GoOn()
    {
        _seen.Add(_here, Here);
        if (_terrain.ThrownFrom(_here) is { } row) Rise(row + Throw);
        if (!_terrain.Steady.Contains(_here)) Fall(Here, _here);
        if (!_terrain.CanStand(_here)) return;
        Reach(_here with { Column = _here.Column - 1 });
        Reach(_here with { Column = _here.Column + 1 });
        Rise(_here.Row + Jump);
        if (_terrain.IsSpring(_here)) Rise(_here.Row + Throw);
        foreach (var place in _terrain.Rides(_here)) Reach(place);
    }

    // Up to the highest point, or to what is in the way; from there he falls.
    private void Rise(int top)
    {
        top = Math.Min(top, _seen.Top - 1);
        var (fan, place) = (Here, _here);
        for (var step = (int)MathF.Sqrt((top - _here.Row) / FallInOneStep); step >= 0 && fan != 0; step--)
        {
            fan = Spread(fan) & ~_terrain.Walls.Around(place);
            while (place.Row < top - FallenIn(step)) RiseOneRow(ref fan, ref place);
        }
        Fall(fan, place);
    }

    private void RiseOneRow(ref ulong fan, ref Place place)
    {
        var over = place with { Row = place.Row + 1 };
        var stopped = fan & _terrain.Walls.Around(over);
        if (stopped != 0) Fall(stopped, place);
        (fan, place) = (fan & ~stopped, over);
        _seen.Add(place, fan);
    }

    private void Fall(ulong fan, Place place)
    {
        var (start, isThrown) = (place.Row, _terrain.Throwing.Contains(_here));
        for (var step = 1; fan != 0; step++)
        {
            fan = Spread(fan) & ~_terrain.Walls.Around(place);
            while (place.Row > start - FallenIn(step) && fan != 0)
            {
                if (place.Row == 0) return;
                FallOneRow(ref fan, ref place, isThrown);
            }
        }
    }

    private void FallOneRow(ref ulong fan, ref Place place, bool isThrown)
    {
        place = place with { Row = place.Row - 1 };
        fan &= ~_terrain.Walls.Around(place);
        _seen.Add(place, fan);
        var hurt = isThrown ? 0 : fan & _terrain.Throwing.Around(place);
        var steady = fan & _terrain.Steady.Around(place);
        var standing = steady | (fan & _terrain.Passing.Around(place));
        Reach(place, hurt | (standing & ~(standing << 1))); // from one end he walks to the other
        fan &= ~(hurt | steady);
    }

    private static int FallenIn(int steps) => (int)MathF.Round(FallInOneStep * steps * steps);

    private static ulong Spread(ulong fan) => fan | fan << 1 | fan >> 1;

    private void Reach(Place middle, ulong fan)
    {
        for (; fan != 0; fan &= fan - 1) Reach(middle with { Column = middle.Column + BitOperations.TrailingZeroCount(fan) - PlaceSet.Middle });
    }

    private void Reach(Place place)
    {
        if (place.Row < 0 || place.Row >= _seen.Top || _terrain.Walls.Contains(place)) return;
        if (!_from.TryGetValue(place, out var from))
        {
            _from[place] = from = [];
            _next.Enqueue(place);
        }
        if (from.Count == 0 || from[^1] != _here) from.Add(_here);
    }
}
