namespace WildFive.Engine;

/// <summary>Pictures at half their size: each pixel is the mean of four.</summary>
public static class Halving
{
    /// <summary>What is one pixel wide or high stays so.</summary>
    public static (int Width, int Height) Of(int width, int height) => (Math.Max(1, width / 2), Math.Max(1, height / 2));

    /// <param name="picture">Row by row, each pixel of so many bytes.</param>
    /// <param name="half">Where it shall lie, in the size that <see cref="Of"/> tells.</param>
    public static void Write(ReadOnlySpan<byte> picture, int width, int height, int pixel, Span<byte> half)
    {
        var (columns, rows) = Of(width, height);
        var (right, below) = (width > 1 ? pixel : 0, height > 1 ? width * pixel : 0);
        for (int y = 0, at = 0; y < rows; y++)
            for (int x = 0, from = 2 * y * width * pixel; x < columns; x++, from += pixel)
                for (var part = 0; part < pixel; part++, from++)
                    half[at++] = (byte)(picture[from] + picture[from + right] + picture[from + below] + picture[from + below + right] + 2 >> 2);
    }
}
