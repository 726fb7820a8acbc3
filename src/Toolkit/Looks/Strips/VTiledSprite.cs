/*
 * Builds columns of body copies, either whole with a sprite at each end or only in chosen rows.
 * The whole column hangs all its pieces on the corner that Pivot gives. The cut one sends
 * QuadCount and OnRender through TraverseSegments, which brings each segment within the rows, so
 * both see the same offsets and lengths.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A column with a sprite on its top and one at its bottom.</summary>
public sealed class VTiledSprite : MeshBehaviour2
{
    public int Count { get; set => Set(ref field, value); } = 1;
    public Sprite? Body { get; init; }
    public Vector2 BodyOffset { get; init; }
    public Sprite? Top { get; init; }
    public Vector2 TopOffset { get; init; }
    public Sprite? Bottom { get; init; }
    public Vector2 BottomOffset { get; init; }

    protected override Sprite? MainSprite => Body;
    protected override int QuadCount => Body == null || Count <= 0 ? 0 : Count + (Top == null ? 0 : 1) + (Bottom == null ? 0 : 1);

    /// <summary>
    /// Runs only at creation; a Count set to 0 later makes QuadCount 0 and clears the mesh.
    /// </summary>
    protected override void Validate() => Count = Math.Max(Count, 1);

    protected override void OnRender()
    {
        var size = Body!.Size;
        PivotHelper.GetTopLeft(Pivot, size.X, size.Y * Count, out var left, out var top);
        SetUVs(Body);
        AddVTiled(left + BodyOffset.X, top + BodyOffset.Y, size.X, size.Y, Count);
        // Measured from the middle of the column's upper edge before BodyOffset, so shifting the
        // body leaves both end sprites in place.
        if (Top != null) AddSprite(Top, left + size.X / 2 + TopOffset.X, top + TopOffset.Y);
        if (Bottom != null) AddSprite(Bottom, left + size.X / 2 + BottomOffset.X, top - size.Y * Count + BottomOffset.Y);
    }
}

/// <summary>A stretch of rows.</summary>
/// <param name="Offset">From the top.</param>
/// <param name="Length">-1 for all that follow.</param>
public sealed record TiledSegment(int Offset = 0, int Length = -1);

/// <summary>A column that is drawn in some rows only, as if cut out of the whole one.</summary>
public sealed class VTiledSegmentSprite : MeshBehaviour
{
    public int Row { get; set => Set(ref field, value); } = 1;

    /// <summary>A new list shows when something else changes.</summary>
    public TiledSegment[] Segments { get; set; } = [new()];
    public bool Is2x { get; set => Set(ref field, value); }
    [ShowAttribute2(nameof(Sprite), nameof(Is2x))] public bool IsOdd { get; set => Set(ref field, value); }
    public bool Flip { get; set => Set(ref field, value); }

    protected override int QuadCount
    {
        get
        {
            var count = 0;
            if (Sprite != null && Row > 0) TraverseSegments((offset, length) => count += GetQuadCount(length, Is2x, GetOdd(offset)));
            return count;
        }
    }

    /// <summary>
    /// Says whether a segment begins in the middle of a two-row copy. With IsOdd false, offset 3
    /// does: rows 3 and 4 are then the lower half of one copy and the upper half of the next, two
    /// quads.
    /// </summary>
    public bool GetOdd(int offset) => offset % 2 != 0 != IsOdd;

    public void TraverseSegments(Callback<int, int> callback)
    {
        foreach (var segment in Segments)
        {
            // A negative offset becomes 0 without shortening the length. Of 10 rows, (7, 5) is cut
            // to 3 rows, and a segment from row 10 on is skipped, so the callback gets a length of
            // at least 1. Overlapping segments are not merged.
            var offset = Math.Max(segment.Offset, 0);
            if (offset >= Row || segment.Length == 0) continue;
            callback(offset, segment.Length < 0 ? Row - offset : Math.Min(Row - offset, segment.Length));
        }
    }

    protected override void OnRender()
    {
        var (tileHeight, side) = (Sprite!.Size.Y / (Is2x ? 2 : 1), Flip ? -1 : 1);
        // Taken from all rows, drawn or not, so that a segment stays at its place in the whole
        // column.
        var top = PivotHelper.GetTop(Pivot, tileHeight * Row) + SpriteHelper.GetTopExtent(Sprite);
        SetUVs(Sprite);
        // With Flip both the left edge and the width change sign, which mirrors the column about x
        // = 0.
        TraverseSegments((offset, length) =>
            AddVTiled(-side * SpriteHelper.GetLeftExtent(Sprite), top - tileHeight * offset, side * Sprite.Size.X, tileHeight, length, Is2x, GetOdd(offset)));
    }
}
