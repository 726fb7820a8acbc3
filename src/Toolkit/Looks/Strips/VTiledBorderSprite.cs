/*
 * Builds two kinds of upright column from a repeated body and a piece at either end. The first
 * takes separate sprites for head and foot and sets them by their own pivots, with the column
 * placed by Pivot. The second starts from BodyOffset without using Pivot, and makes both caps from
 * one border sprite. In both, QuadCount leaves out each missing piece just as OnRender skips it,
 * and a Count of zero or less removes the end pieces too.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A pole with a head and a foot of their own.</summary>
public sealed class VTiledBorderSprite2 : MeshBehaviour2
{
    public int Count { get; set => Set(ref field, value); } = 1;
    public Sprite? Body { get; set => Set(ref field, value); }
    public Sprite? Top { get; set => Set(ref field, value); }
    public Sprite? Bottom { get; set => Set(ref field, value); }

    public float Width => Body?.Size.X ?? 0;

    protected override Sprite? MainSprite => Body ?? Top ?? Bottom;
    protected override int QuadCount => Count <= 0 ? 0 : (Body == null ? 0 : Count) + (Top == null ? 0 : 1) + (Bottom == null ? 0 : 1);

    protected override void Validate() => Pivot = PivotHelper.ToVertical(Pivot);

    protected override void OnRender()
    {
        // Without a body, the head and the foot still stand Count standard tiles apart, centred on
        // x = 0.
        var tile = Body?.Size ?? new(Measures.TileWidth, Measures.TileHeight);
        var top = PivotHelper.GetTop(Pivot, tile.Y * Count);
        var middle = 0f;
        if (Body != null)
        {
            var left = -SpriteHelper.GetLeftExtent(Body);
            middle = left + tile.X / 2;
            SetUVs(Body);
            AddVTiled(left, top, tile.X, tile.Y, Count);
        }
        // AddSprite sets the UVs itself, so it can follow the body without another SetUVs.
        if (Top != null) AddSprite(Top, middle, top);
        if (Bottom != null) AddSprite(Bottom, middle, top - tile.Y * Count);
    }
}

/// <summary>A column whose lower cap is the upper one mirrored.</summary>
public sealed class VTiledBorderSprite : MeshBehaviour2
{
    public int Count { get; set => Set(ref field, value); } = 1;
    public Sprite? Body { get; set => Set(ref field, value); }
    public Vector2 BodyOffset { get; set => Set(ref field, value); }
    public bool Is2x { get; set => Set(ref field, value); }
    public bool Odd { get; set => Set(ref field, value); }
    public Sprite? Border { get; set => Set(ref field, value); }
    public Vector2 BorderOffset { get; set => Set(ref field, value); }
    public bool BorderTop { get; set => Set(ref field, value); } = true;
    public bool BorderBottom { get; set => Set(ref field, value); } = true;

    protected override Sprite? MainSprite => Body ?? Border;

    protected override int QuadCount => Count <= 0 ? 0
        : (Body == null ? 0 : GetQuadCount(Count, Is2x, Odd)) + (Border == null ? 0 : (BorderTop ? 1 : 0) + (BorderBottom ? 1 : 0));

    protected override void OnRender()
    {
        float tileHeight = 0, top = BodyOffset.Y;
        if (Body != null)
        {
            // With Is2x a copy spans two rows, so one row is half the sprite high.
            tileHeight = Body.Size.Y / (Is2x ? 2 : 1);
            SetUVs(Body);
            AddVTiled(BodyOffset.X, top + SpriteHelper.GetTopExtent(Body), Body.Size.X, tileHeight, Count, Is2x, Odd);
        }
        if (Border == null) return;
        SetUVs(Border);
        var (left, width, height) = (BodyOffset.X + BorderOffset.X - SpriteHelper.GetLeftExtent(Border), Border.Size.X, Border.Size.Y);
        var capTop = top + BorderOffset.Y + SpriteHelper.GetTopExtent(Border);
        if (BorderTop) AddQuad(left, capTop, left + width, capTop - height);
        // Mirrors capTop about the middle of the column, as upper edge + lower edge - capTop. With
        // the body from 10 down to 4 and capTop at 11, foot is 10 + 4 - 11 = 3: one below the
        // body, as the cap is one above it. Without a body the height is 0 and the mirror line is
        // BodyOffset.Y.
        var foot = 2 * top + (Body == null ? 0 : 2 * SpriteHelper.GetTopExtent(Body)) - tileHeight * Count - capTop;
        // Top and bottom are exchanged: the picture's upper edge lies at foot and the rest rises
        // from there, upside down.
        if (BorderBottom) AddQuad(left, foot, left + width, foot + height);
    }
}
