using System.Numerics;
using WildFive.Engine;

namespace WildFive.Content;

/// <summary>What carries, stops and throws the hero, between two ends of the stage and at one moment. Lengths in tiles.</summary>
internal sealed class Terrain
{
    private const float HalfBody = 0.38f, Body = 1.75f;
    private const float Sunk = 0.25f;                 // how far points and water lie below their tile's edge
    private const float Headroom = 8, Beside = 32;    // over the stage and beside its ends: no flight leads farther

    private readonly List<StagePiece> _moving = [], _throwing = [], _springs = [];
    private readonly PlaceSet _hurting; // where something throws him, at least now and then

    /// <param name="ends">Closed by stops on both sides.</param>
    public Terrain(IEnumerable<StagePiece> pieces, Bounds ends, int moment)
    {
        (Walls, Steady, Passing, Throwing, _hurting) = (PlacesIn(ends), PlacesIn(ends), PlacesIn(ends), PlacesIn(ends), PlacesIn(ends));
        Walls.Fill(new(ends.Left - Beside, 0, ends.Left + HalfBody, ends.Top + Headroom));
        Walls.Fill(new(ends.Right - HalfBody, 0, ends.Right + Beside, ends.Top + Headroom));
        foreach (var piece in pieces)
            if (piece.IsThere(moment) && piece.Right > ends.Left && piece.Left < ends.Right) Add(piece);
    }

    /// <summary>Where he has no room.</summary>
    public PlaceSet Walls { get; }

    /// <summary>Where he stands.</summary>
    public PlaceSet Steady { get; }

    /// <summary>Where he can stand, but what carries him moves, breaks, or comes and goes.</summary>
    public PlaceSet Passing { get; }

    /// <summary>Past which he can't fall without being thrown up.</summary>
    public PlaceSet Throwing { get; }

    public static PlaceSet PlacesIn(Bounds stage) => new(stage with { Top = stage.Top + Headroom });

    public bool CanStand(Place place) => Steady.Contains(place) || Passing.Contains(place);

    /// <summary>Whether he fits onto it anywhere.</summary>
    public bool HasRoom(StagePiece piece)
    {
        var (first, last) = (Place.At(piece.Left, piece.High), Place.At(piece.Right, piece.High));
        for (var place = first; place.Column <= last.Column; place = place with { Column = place.Column + 1 })
            if (!Walls.Contains(place)) return true;
        return false;
    }

    public bool IsSpring(Place place)
    {
        foreach (var spring in _springs)
            if (IsOn(spring, Vector2.Zero, place)) return true;
        return false;
    }

    /// <summary>The row from which he is thrown up: the highest that water or a saw reaches.</summary>
    public int? ThrownFrom(Place place) =>
        _hurting.Contains(place) ? _throwing.Where(piece => Around(piece).Holds(new(place.X, place.Y))).Max(static piece => Place.At(0, piece.High).Row) : null;

    /// <summary>Where he is next when what he stands on moves.</summary>
    public IEnumerable<Place> Rides(Place place)
    {
        foreach (var piece in _moving)
            for (var i = 0; i < piece.Way.Count; i++)
                if (IsOn(piece, piece.Way[i], place))
                {
                    if (i > 0) yield return Moved(place, piece.Way[i], piece.Way[i - 1]);
                    if (i < piece.Way.Count - 1) yield return Moved(place, piece.Way[i], piece.Way[i + 1]);
                }
    }

    private static Place Moved(Place place, Vector2 from, Vector2 to)
    {
        var (one, other) = (Place.At(from.X, from.Y), Place.At(to.X, to.Y));
        return new(place.Column + other.Column - one.Column, place.Row + other.Row - one.Row);
    }

    private static int TopOf(StagePiece piece, Vector2 way) => Place.At(0, piece.Box.Top).Row + Place.At(0, way.Y).Row;

    private static bool IsOn(StagePiece piece, Vector2 way, Place place) =>
        place.Row == TopOf(piece, way) && place.X > piece.Box.Left + way.X - HalfBody && place.X < piece.Box.Right + way.X + HalfBody;

    // Feet of whoever touches it. Water rises to him from where it rests; all else comes by.
    private static Bounds Around(StagePiece piece)
    {
        var (bottom, top) = piece.Kind == "water" ? (piece.Box.Bottom, piece.Box.Top) : (piece.Low - piece.Box.Height, piece.High);
        return new(piece.Left - HalfBody, bottom - Body, piece.Right + HalfBody, top - Sunk);
    }

    private void Add(StagePiece piece)
    {
        var box = piece.Box;
        if (piece.IsWall) Walls.Fill(new(box.Left - HalfBody, box.Bottom - Body, box.Right + HalfBody, box.Top));
        if (piece.IsStandable) AddFooting(piece);
        if (piece.Way.Count > 1) _moving.Add(piece);
        if (piece.Kind == "trampoline") _springs.Add(piece);
        if (!piece.Throws) return;
        _throwing.Add(piece);
        _hurting.Fill(Around(piece));
        if (piece.Way.Count == 1 || piece.Kind == "water") Throwing.Fill(Around(piece));
    }

    private void AddFooting(StagePiece piece)
    {
        foreach (var way in piece.Way)
        {
            var row = (float)TopOf(piece, way);
            (piece.IsSteady ? Steady : Passing).Fill(new(
                piece.Box.Left + way.X - HalfBody, (row - 0.5f) / Place.Rows, piece.Box.Right + way.X + HalfBody, (row + 0.5f) / Place.Rows));
        }
    }
}
