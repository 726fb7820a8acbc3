using System.Runtime.InteropServices;
using WildFive.Engine;

namespace WildFive.Content.Art;

/// <summary>Pixels from the upper left, a byte each for red, green, blue and alpha, colours multiplied by alpha.
/// Left and top say where it was cut out of its drawing.</summary>
internal sealed record Picture(int Width, int Height, uint[] Pixels, int Left = 0, int Top = 0)
{
    public Span<uint> Row(int y) => Pixels.AsSpan(y * Width, Width);

    /// <summary>Without its empty edges, but for a clear rim; nothing is left of an empty picture.</summary>
    public Picture Trimmed(int rim)
    {
        int left = Width, right = -1, top = Height, bottom = -1;
        for (var y = 0; y < Height; y++)
        {
            var first = Row(y).IndexOfAnyExcept(0u);
            if (first < 0) continue;
            left = Math.Min(left, first);
            right = Math.Max(right, Row(y).LastIndexOfAnyExcept(0u));
            top = Math.Min(top, y);
            bottom = y;
        }
        if (right < 0) return new(0, 0, []);

        int width = right - left + 1 + 2 * rim, height = bottom - top + 1 + 2 * rim;
        var trimmed = new Picture(width, height, new uint[width * height], left - rim, top - rim);
        for (var y = top; y <= bottom; y++)
            Row(y)[left..(right + 1)].CopyTo(trimmed.Row(y - top + rim)[rim..]);
        return trimmed;
    }

    public Picture Halved()
    {
        var (width, height) = Halving.Of(Width, Height);
        var half = new Picture(width, height, new uint[width * height]);
        Halving.Write(MemoryMarshal.AsBytes(Pixels.AsSpan()), Width, Height, sizeof(uint), MemoryMarshal.AsBytes(half.Pixels.AsSpan()));
        return half;
    }

    /// <summary>Puts another picture here, its edge pixels repeated around it: else its neighbours shine through when it is drawn small.</summary>
    public void Place(Picture picture, int x, int y, int repeat)
    {
        for (var row = -repeat; row < picture.Height + repeat; row++)
        {
            var from = picture.Row(Math.Clamp(row, 0, picture.Height - 1));
            var to = Row(y + row).Slice(x - repeat, picture.Width + 2 * repeat);
            to[..repeat].Fill(from[0]);
            from.CopyTo(to[repeat..]);
            to[^repeat..].Fill(from[^1]);
        }
    }
}
