using System.Numerics;

namespace WildFive.Engine;

// What views draw with. Places lead from the view's own space to the world; y is up, but texture points count from the upper left.
public sealed partial class DrawList
{
    private static readonly Bounds UsualSight = Bounds.Around(default, new(2 * Engine.Camera.UsualHalfHeight * Engine.Camera.Aspect, 2 * Engine.Camera.UsualHalfHeight));

    private Bounds _sight;
    private Camera? _camera;
    private Matrix3x2? _lens;
    private Material? _material;
    private uint _materialTint, _materialFx;
    private Shade _pictureShade;

    /// <summary>A picture or a part of it: corners in the view's own space, texture points in pixels from the upper left.</summary>
    public void Quad(AtlasPart part, in Matrix3x2 place, Bounds corners, Bounds pixels, uint tint, uint fx)
    {
        if (part.Texture is not { } texture) return;
        float left = (part.X + pixels.Left) / texture.Width, right = (part.X + pixels.Right) / texture.Width;
        float top = (part.Y + pixels.Top) / texture.Height, bottom = (part.Y + pixels.Bottom) / texture.Height;
        Rectangle(texture, place, corners, new(left, bottom, right, top), tint, fx);
    }

    /// <summary>A whole picture over a rectangle. Its borders and tiles are measured in lengths of which a world unit has that many.</summary>
    public void Picture(Sprite sprite, in Matrix3x2 place, Bounds corners, Colour tint, Fill fill = Fill.Stretched, float share = 1, float unit = 1)
    {
        var part = sprite.Part;
        if (part.Page < 0 || corners.Width <= 0 || corners.Height <= 0) return;
        if (fill == Fill.Tiled) Tiles(part, place, corners, tint.Packed, unit / part.PixelsPerUnit);
        else if (fill == Fill.Stretched || part.Border == default) Cell(part, place, corners, new(0, part.Height, part.Width, 0), corners.Left + corners.Width * share, tint.Packed);
        else Slices(part, place, corners, corners.Left + corners.Width * share, tint.Packed, unit / part.PixelsPerUnit);
    }

    /// <summary>A rectangle of one colour.</summary>
    public void Plain(in Matrix3x2 place, Bounds corners, Colour colour) =>
        Rectangle(null, place, corners, new(2 * NoTexture, 0, 2 * NoTexture, 0), colour.Packed, 0);

    /// <summary>Any triangles. Texture points count from the lower left here, from 0 to 1; colours may be missing.</summary>
    public void Mesh(Texture? texture, in Matrix3x2 place, ReadOnlySpan<Vector2> points, ReadOnlySpan<Vector2> texturePoints, ReadOnlySpan<int> triangles, ReadOnlySpan<Colour> colours, Colour tint)
    {
        var first = Use(ShadeOf(texture), texture, points.Length, triangles.Length);
        var toWorld = Through(place);
        var plain = _run.Shade != Shade.Wipe && texture == null;
        for (var i = 0; i < points.Length; i++)
        {
            var at = Vector2.Transform(points[i], toWorld);
            var point = plain ? new Vector2(2 * NoTexture) : new Vector2(texturePoints[i].X, 1 - texturePoints[i].Y);
            Corner(at.X, at.Y, point.X, point.Y, (colours.IsEmpty ? tint : colours[i] * tint).Packed, 0);
        }
        foreach (var corner in triangles) _indices[_indexCount++] = (ushort)(first + corner);
    }

    /// <summary>How pictures that follow are drawn: seen, seen in masks only, or as a mask.</summary>
    internal void DrawAs(Shade shade) => _pictureShade = shade;

    /// <summary>What follows is coloured by this material, or drawn as it is.</summary>
    internal void Wear(Material? material)
    {
        _material = material;
        _materialTint = material?.Worn.Packed ?? 0;
        _materialFx = material?.Fx ?? 0;
    }

    // A second camera shows its views where the main one sees them.
    internal void LookThrough(Camera? camera)
    {
        if (camera == _camera) return;
        _camera = camera;
        var sight = camera?.Sight ?? UsualSight;
        _lens = sight == _sight ? null
            : Matrix3x2.CreateTranslation(-sight.Centre) * Matrix3x2.CreateScale(_sight.Height / sight.Height) * Matrix3x2.CreateTranslation(_sight.Centre);
    }

    private void Rectangle(Texture? texture, in Matrix3x2 place, Bounds corners, Bounds points, uint tint, uint fx)
    {
        var m = Through(place);
        float x0 = corners.Left * m.M11 + m.M31, x1 = corners.Right * m.M11 + m.M31, x2 = corners.Bottom * m.M21, x3 = corners.Top * m.M21;
        float y0 = corners.Left * m.M12 + m.M32, y1 = corners.Right * m.M12 + m.M32, y2 = corners.Bottom * m.M22, y3 = corners.Top * m.M22;
        if (Math.Max(x0, x1) + Math.Max(x2, x3) < _sight.Left || Math.Min(x0, x1) + Math.Min(x2, x3) > _sight.Right
            || Math.Max(y0, y1) + Math.Max(y2, y3) < _sight.Bottom || Math.Min(y0, y1) + Math.Min(y2, y3) > _sight.Top) return;

        var first = Use(ShadeOf(texture), texture, vertices: 4, indices: 6);
        Corner(x0 + x2, y0 + y2, points.Left, points.Bottom, tint, fx);
        Corner(x1 + x2, y1 + y2, points.Right, points.Bottom, tint, fx);
        Corner(x1 + x3, y1 + y3, points.Right, points.Top, tint, fx);
        Corner(x0 + x3, y0 + y3, points.Left, points.Top, tint, fx);
        TwoTriangles(first);
    }

    private void Corner(float x, float y, float u, float v, uint tint, uint fx)
    {
        if (_material != null) Dress(ref u, ref v, ref tint, ref fx);
        if (fx != 0) _run.Effects = true;
        _vertices[_vertexCount++] = new(x, y, u, v, tint, fx);
    }

    private void Dress(ref float u, ref float v, ref uint tint, ref uint fx)
    {
        tint = Multiply(tint, _materialTint);
        if (_run.Shade is Shade.Picture or Shade.Masked) fx |= _materialFx;
        u += _material!.Shift(_run.Texture);
        if (_run.Shade == Shade.Wipe) (u, v) = FromMiddle(u, v, _material.Radius);
    }

    // The rim of the circle lies at distance 1; once it has closed, everything lies outside.
    private static (float, float) FromMiddle(float u, float v, float radius) =>
        radius <= 0 ? (9, 9) : ((2 * u - 1) * Engine.Camera.Aspect / radius, (2 * v - 1) / radius);

    private static uint Multiply(uint a, uint b)
    {
        if (b == uint.MaxValue) return a;
        uint product = 0;
        for (var shift = 0; shift < 32; shift += 8)
            product |= ((a >> shift & 255) * (b >> shift & 255) + 127) / 255 << shift;
        return product;
    }

    private void TwoTriangles(ushort first)
    {
        var indices = _indices.AsSpan(_indexCount, 6);
        _indexCount += 6;
        indices[0] = indices[3] = first;
        indices[1] = (ushort)(first + 1);
        indices[2] = indices[4] = (ushort)(first + 2);
        indices[5] = (ushort)(first + 3);
    }

    private Matrix3x2 Through(in Matrix3x2 place) => _lens is { } lens ? place * lens : place;

    private Shade ShadeOf(Texture? texture)
    {
        if (_material?.Look == Look.Wipe) return Shade.Wipe;
        return texture is { Shade: not Shade.Picture } ? texture.Shade : _pictureShade;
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
            for (var column = 0; column < 3; column++)
            {
                var times = column == 1 && part.Mark("tile") == "x" ? Math.Max(1, MathF.Round((x[2] - x[1]) / ((u[2] - u[1]) * unit))) : 1;
                var width = (x[column + 1] - x[column]) / times;
                for (var left = x[column]; times > 0 && width > 0; times--, left += width)
                    Cell(part, place, new(left, y[row + 1], left + width, y[row]), new(u[column], v[row + 1], u[column + 1], v[row]), end, tint);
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
