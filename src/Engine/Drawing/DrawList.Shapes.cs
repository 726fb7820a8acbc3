using System.Numerics;

namespace WildFive.Engine;

// What views draw with. Places lead from the view's own space to the world; y is up, but texture points count from the upper left.
public sealed partial class DrawList
{
    private static readonly Bounds UsualSight =
        Bounds.Around(default, new(2 * Engine.Camera.UsualHalfHeight * Engine.Camera.Aspect, 2 * Engine.Camera.UsualHalfHeight));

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

    /// <summary>A rectangle of one colour.</summary>
    public void Plain(in Matrix3x2 place, Bounds corners, Colour colour) =>
        Rectangle(null, place, corners, new(2 * NoTexture, 0, 2 * NoTexture, 0), colour.Packed, 0);

    /// <summary>Any triangles. Texture points count from the lower left here, from 0 to 1; colours may be missing.</summary>
    public void Mesh(Texture? texture, in Matrix3x2 place, ReadOnlySpan<Vector2> points, ReadOnlySpan<Vector2> texturePoints,
        ReadOnlySpan<int> triangles, ReadOnlySpan<Colour> colours, Colour tint)
    {
        var first = Use(ShadeOf(texture), texture, points.Length, triangles.Length);
        var toWorld = Through(place);
        var plain = _run.Shade != Shade.Wipe && texture == null;
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        for (var i = 0; i < points.Length; i++)
        {
            var at = Vector2.Transform(points[i], toWorld);
            var point = plain ? new Vector2(2 * NoTexture) : new Vector2(texturePoints[i].X, 1 - texturePoints[i].Y);
            Corner(at.X, at.Y, point.X, point.Y, (colours.IsEmpty ? tint : colours[i] * tint).Packed, 0);
            (low, high) = (Vector2.Min(low, at), Vector2.Max(high, at));
        }
        if (high.X < _sight.Left || low.X > _sight.Right || high.Y < _sight.Bottom || low.Y > _sight.Top)
        {
            _vertexCount -= points.Length;
            return;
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
}
