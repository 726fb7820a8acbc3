using System.Numerics;
using System.Runtime.InteropServices;

namespace WildFive.Engine;

/// <summary>Triangles made by code: strips of ground, water. Texture and main colour come from the material.</summary>
public class MeshView : View
{
    private List<Vector2> _points = [], _texturePoints = [];
    private List<int> _triangles = [];
    private List<Colour> _colours = [];

    public MeshView() => Material = new Material();

    /// <summary>Shows these triangles instead of the ones before; the arrays may be used again. Points lie in the node's space,
    /// texture points count from the lower left, from 0 to 1. Without colours of their own all points are white.</summary>
    public void Show(ReadOnlySpan<Vector2> points, ReadOnlySpan<Vector2> texturePoints, ReadOnlySpan<int> triangles, ReadOnlySpan<Colour> colours = default)
    {
        Clear();
        _points.AddRange(points);
        _texturePoints.AddRange(texturePoints);
        _triangles.AddRange(triangles);
        _colours.AddRange(colours);
    }

    public void Clear()
    {
        _points.Clear();
        _texturePoints.Clear();
        _triangles.Clear();
        _colours.Clear();
    }

    public override void Draw(DrawList list)
    {
        if (_triangles.Count == 0) return;
        list.Mesh(Material?.Texture, Node.Matrix, CollectionsMarshal.AsSpan(_points), CollectionsMarshal.AsSpan(_texturePoints),
            CollectionsMarshal.AsSpan(_triangles), CollectionsMarshal.AsSpan(_colours), Tint);
    }

    internal override View Still()
    {
        var still = (MeshView)base.Still();
        (still._points, still._texturePoints, still._triangles, still._colours) = ([.. _points], [.. _texturePoints], [.. _triangles], [.. _colours]);
        return still;
    }
}
