using WildFive.Engine;

namespace WildFive.Content;

/// <summary>Where the hero's feet are: in four columns and ten rows to a tile.</summary>
internal readonly record struct Place(int Column, int Row)
{
    public const int Columns = 4, Rows = 10;

    public float X => (float)Column / Columns;
    public float Y => (float)Row / Rows;

    public static Place At(float x, float y) => new((int)MathF.Round(x * Columns), (int)MathF.Round(y * Rows));
}

/// <summary>Such places, a bit each, so that a whole fan of flights is looked up at once.</summary>
internal sealed class PlaceSet
{
    public const int Fan = 64, Middle = Fan / 2; // columns that are looked up together, and the bit of the one that was named
    private const float Edge = 0.01f;            // of a column or row: what only touches a box lies outside

    private readonly int _first, _words;
    private readonly ulong[] _bits;

    /// <param name="stage">In tiles, from the ground up.</param>
    public PlaceSet(Bounds stage)
    {
        _first = Place.At(stage.Left, 0).Column - 2 * Fan;
        _words = (Place.At(stage.Right, 0).Column - _first) / Fan + 4;
        Top = Place.At(0, stage.Top).Row;
        _bits = new ulong[_words * (Top + 1)];
    }

    /// <summary>The highest row.</summary>
    public int Top { get; }

    public bool Contains(Place place) => (Around(place) >> Middle & 1) != 0;

    public ulong Around(Place place)
    {
        var (word, shift) = Find(place);
        return shift == 0 ? _bits[word] : _bits[word] >> shift | _bits[word + 1] << Fan - shift;
    }

    public void Add(Place middle, ulong fan)
    {
        var (word, shift) = Find(middle);
        _bits[word] |= fan << shift;
        if (shift != 0) _bits[word + 1] |= fan >> Fan - shift;
    }

    /// <summary>All places inside a box.</summary>
    public void Fill(Bounds box)
    {
        var (left, right) = (Math.Max(After(box.Left * Place.Columns), _first), Math.Min(Before(box.Right * Place.Columns), _first + (_words - 1) * Fan - 1));
        var (low, high) = (Math.Max(After(box.Bottom * Place.Rows), 0), Math.Min(Before(box.Top * Place.Rows), Top));
        for (var row = low; row <= high; row++)
            for (var column = left - _first; column <= right - _first; column++) _bits[row * _words + column / Fan] |= 1ul << column % Fan;
    }

    /// <summary>Whether one of them lies in a box or at its edge.</summary>
    public bool Meets(Bounds box)
    {
        var (first, last) = (Place.At(box.Left, Math.Max(box.Bottom, 0)), Place.At(box.Right, box.Top));
        for (var row = first.Row; row <= Math.Min(last.Row, Top); row++)
            for (var column = first.Column; column <= last.Column; column++)
                if (Contains(new(column, row))) return true;
        return false;
    }

    private static int After(float edge) => (int)MathF.Floor(edge + Edge) + 1;
    private static int Before(float edge) => (int)MathF.Ceiling(edge - Edge) - 1;

    private (int Word, int Shift) Find(Place place)
    {
        var at = place.Column - Middle - _first;
        return (place.Row * _words + at / Fan, at % Fan);
    }
}
