/*
 * Renders SVG text by letting Skia draw straight into a pinned array of premultiplied pixels,
 * unscaled. If every pixel stays 0, the result is a picture of 0 by 0.
 */
using SkiaSharp;
using Svg.Skia;

namespace WildFive.Content.Art;

internal static class Painter
{
    /// <summary>Of the size that the drawing has; nothing, when nothing is to be seen.</summary>
    public static Picture Draw(string svg, int width, int height)
    {
        using var drawing = SKSvg.CreateFromSvg(svg);
        var pixels = new uint[width * height];
        unsafe
        {
            fixed (uint* first = pixels)
            {
                var layout = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
                // It draws through the raw pointer, so it must be disposed before the array is
                // unpinned, as leaving this block does.
                using var surface = SKSurface.Create(layout, (nint)first, width * sizeof(uint));
                if (drawing.Picture != null) surface.Canvas.DrawPicture(drawing.Picture);
            }
        }
        return pixels.AsSpan().ContainsAnyExcept(0u) ? new(width, height, pixels) : new(0, 0, []);
    }
}
