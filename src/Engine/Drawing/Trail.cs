/*
 * Records where the node has been and draws a tapering strip of triangles through those places.
 * Scatter keeps the record, dropping points that are too old and adding the current place once it
 * is far enough from the last. Draw does not touch the record; it has Weave rebuild the point,
 * colour and triangle lists from it and hands them over as one mesh.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace WildFive.Engine;

/// <summary>A ribbon that stays for a moment where its node has been, and runs out to a point.</summary>
public sealed class Trail(float seconds, float width, Sprite? picture = null) : View
{
    private const float ShortestPiece = 0.05f; // world units

    /// <summary>
    /// Oldest first, which lets Scatter stop at the first point that is still young enough.
    /// </summary>
    private readonly List<(Vector2 At, double Time)> _way = [];
    private readonly List<Vector2> _points = [], _texturePoints = [];
    private readonly List<int> _triangles = [];
    private readonly List<Colour> _colours = [];

    /// <summary>From the node to the end of the ribbon.</summary>
    public Gradient Colours { get; init; } = new(Colour.White, Colour.Clear);

    public void Clear() => _way.Clear();

    public override void Draw(DrawList list)
    {
        if (_way.Count == 0) return;
        Weave();
        // The points are already in world units, hence the identity matrix. The spans look
        // straight into the lists, so nothing may be added to these before the call returns.
        list.Mesh(picture?.Texture, Matrix3x2.Identity, CollectionsMarshal.AsSpan(_points), CollectionsMarshal.AsSpan(_texturePoints),
            CollectionsMarshal.AsSpan(_triangles), CollectionsMarshal.AsSpan(_colours), Tint);
    }

    internal override void Scatter()
    {
        var gone = 0;
        while (gone < _way.Count && _way[gone].Time + seconds <= Clock.Now) gone++;
        _way.RemoveRange(0, gone);
        if (_way.Count == 0 || Vector2.Distance(_way[^1].At, Place) >= ShortestPiece) _way.Add((Place, Clock.Now));
    }

    /// <summary>
    /// Without clearing, a trail switched on again elsewhere would stretch from its old place to
    /// the new one.
    /// </summary>
    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        Clear();
    }

    private Vector2 Place => new(Node.Position.X, Node.Position.Y);

    private void Weave()
    {
        _points.Clear();
        _texturePoints.Clear();
        _triangles.Clear();
        _colours.Clear();
        // One step more than there are recorded points: the last is the node's present place with
        // age 0, so the ribbon reaches the node between two records.
        for (var i = 0; i <= _way.Count; i++)
        {
            var (at, time) = i < _way.Count ? _way[i] : (Place, Clock.Now);
            var before = _way[Math.Max(0, i - 1)].At;
            var after = i + 1 < _way.Count ? _way[i + 1].At : Place;
            AddPair(at, after - before, (float)((Clock.Now - time) / seconds));
        }
        // Three pairs make 6 corners and so 4 triangles, each sharing an edge with the one before.
        for (var i = 0; i < _points.Count - 2; i++) // each corner with the next two
        {
            _triangles.Add(i);
            _triangles.Add(i + 1);
            _triangles.Add(i + 2);
        }
    }

    private void AddPair(Vector2 at, Vector2 way, float age)
    {
        // Half the width at right angles to the way, shrinking with age: width 1 at age 0.5 gives
        // 0.25 to each side. Where the neighbours coincide there is no direction, and the pair
        // collapses to a point instead of dividing by zero.
        var across = way == default ? default : new Vector2(-way.Y, way.X) * (width / 2 * (1 - age) / way.Length());
        _points.Add(at + across);
        _points.Add(at - across);
        _colours.Add(Colours.At(age));
        _colours.Add(Colours.At(age));
        var corners = picture?.Rectangle ?? default;
        var size = picture?.Texture is { } texture ? new Vector2(texture.Width, texture.Height) : Vector2.One;
        // The picture's right edge lies at the node and its left edge at the old end. Without a
        // picture the corners are zero and the size is one, so both coordinates become zero.
        _texturePoints.Add(new Vector2(float.Lerp(corners.Right, corners.Left, age), corners.Top) / size);
        _texturePoints.Add(new Vector2(float.Lerp(corners.Right, corners.Left, age), corners.Bottom) / size);
    }
}
