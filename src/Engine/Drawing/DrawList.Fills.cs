using System.Numerics;

namespace WildFive.Engine;

// Pictures over rectangles of any size.
public sealed partial class DrawList
{
    /// <summary>A whole picture over a rectangle. Its borders and tiles are measured in lengths of which a world unit has that many.</summary>
    public void Picture(Sprite sprite, in Matrix3x2 place, Bounds corners, Colour tint, Fill fill = Fill.Stretched, float share = 1, float unit = 1)
    {
        var part = sprite.Part;
        if (part.Page < 0 || corners.Width <= 0 || corners.Height <= 0) return;
        if (fill == Fill.Tiled) Tiles(part, place, corners, tint.Packed, unit / part.PixelsPerUnit);
        else if (fill == Fill.Stretched || part.Border == default)
            Cell(part, place, corners, new(0, part.Height, part.Width, 0), corners.Left + corners.Width * share, tint.Packed);
        else Slices(part, place, corners, corners.Left + corners.Width * share, tint.Packed, unit / part.PixelsPerUnit);
    }

    // Cut off at the right where a bar ends.
    private void Cell(AtlasPart part, in Matrix3x2 place, Bounds corners, Bounds pixels, float end, uint tint)
    {
        if (end <= corners.Left) return;
        if (end < corners.Right)
        {
            var seen = (end - corners.Left) / corners.Width;
            corners = corners with { Right = end };
            pixels = pixels with { Right = pixels.Left + pixels.Width * seen };
        }
        Quad(part, place, corners, pixels, tint, 0);
    }

    // Borders keep their shape: where they have no room, all of it is drawn smaller, and what has none above and below grows with its height.
    private void Slices(AtlasPart part, in Matrix3x2 place, Bounds corners, float end, uint tint, float unit)
    {
        var border = part.Border;
        var upright = border.Bottom + border.Top;
        if (upright == 0) unit = corners.Height / part.Height;
        else unit = Math.Min(unit, corners.Height / upright);
        unit = Math.Min(unit, corners.Width / (border.Left + border.Right + float.Epsilon));

        Span<float> x = [corners.Left, corners.Left + border.Left * unit, corners.Right - border.Right * unit, corners.Right];
        Span<float> y = [corners.Top, corners.Top - border.Top * unit, corners.Bottom + border.Bottom * unit, corners.Bottom];
        Span<float> u = [0, border.Left, part.Width - border.Right, part.Width], v = [0, border.Top, part.Height - border.Bottom, part.Height];
        for (var row = 0; row < 3; row++)
        {
            if (y[row] <= y[row + 1]) continue;
            var unseen = row == 1 ? Math.Max(0, v[2] - v[1] - (y[1] - y[2]) / unit) / 2 : 0; // squeezed, it would blur into a notch
            for (var column = 0; column < 3; column++)
            {
                var times = column == 1 && part.Mark("tile") == "x" ? Math.Max(1, MathF.Round((x[2] - x[1]) / ((u[2] - u[1]) * unit))) : 1;
                var width = (x[column + 1] - x[column]) / times;
                for (var left = x[column]; times > 0 && width > 0; times--, left += width)
                    Cell(part, place, new(left, y[row + 1], left + width, y[row]),
                        new(u[column], v[row + 1] - unseen, u[column + 1], v[row] + unseen), end, tint);
            }
        }
    }

    private void Tiles(AtlasPart part, in Matrix3x2 place, Bounds corners, uint tint, float unit)
    {
        const float sliver = 0.001f; // of a tile; less than that is left over only by rounding
        float width = part.Width * unit, height = part.Height * unit;
        for (var top = corners.Top; top > corners.Bottom + sliver * height; top -= height)
            for (var left = corners.Left; left < corners.Right - sliver * width; left += width)
            {
                float right = Math.Min(left + width, corners.Right), bottom = Math.Max(top - height, corners.Bottom);
                Quad(part, place, new(left, bottom, right, top), new(0, (top - bottom) / unit, (right - left) / unit, 0), tint, 0);
            }
    }
}
