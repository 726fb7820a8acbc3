using System.Security.Cryptography;
using System.Text;

namespace WildFive.Content.Art;

/// <summary>A texture in the making.</summary>
internal sealed class Page(string name, Drawn drawn, int width, int height, string[] traits)
{
    /// <summary>Trait of pages drawn finer than a window of 1080 lines shows: a second file has them at half the size.</summary>
    public const string Half = "half";

    private readonly Shelf _shelf = new(width, height);
    private readonly Dictionary<string, Spot> _spots = []; // cuts that look the same share one

    // Where the first pixel lies, without what is repeated around it.
    private readonly record struct Spot(Cut Cut, int X, int Y);

    public string File => $"{name}.qoi";

    public string? HalfFile => traits.Contains(Half) ? $"{name}.{Half}.qoi" : null;

    public string IndexLine => string.Join(' ', ["page", File, $"{width}", $"{Height}", .. traits]);

    private int Height => _shelf.Filled + _shelf.Filled % 2; // halves have whole rows

    /// <summary>Another one when anything on the page has changed or moved.</summary>
    public string Key => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(
        string.Join(' ', _spots.Values.Select(spot => $"{spot.Cut.Key} {spot.X} {spot.Y}").Prepend(IndexLine)))));

    /// <summary>Takes all of them, or none when there is no room.</summary>
    public bool Add(IReadOnlyList<Cut> cuts)
    {
        var missing = cuts.Where(cut => !_spots.ContainsKey(cut.Key)).DistinctBy(cut => cut.Key).ToList();
        if (_shelf.Place(missing.ConvertAll(Room)) is not { } places) return false;
        foreach (var (cut, (x, y)) in missing.Zip(places)) _spots.Add(cut.Key, new(cut, x + EdgeOf(cut), y + EdgeOf(cut)));
        return true;
    }

    public (int X, int Y) PlaceOf(Cut cut) => (_spots[cut.Key].X, _spots[cut.Key].Y);

    public Picture Draw()
    {
        var page = new Picture(width, Height, new uint[width * Height]);
        foreach (var (cut, x, y) in _spots.Values) page.Place(drawn.Read(cut), x, y, cut.Rim.Repeat);
        return page;
    }

    private (int Width, int Height) Room(Cut cut)
    {
        var size = drawn.Measure(cut);
        return (size.Width + 2 * EdgeOf(cut), size.Height + 2 * EdgeOf(cut));
    }

    private static int EdgeOf(Cut cut) => cut.Rim.Repeat + cut.Rim.Gap / 2;
}
