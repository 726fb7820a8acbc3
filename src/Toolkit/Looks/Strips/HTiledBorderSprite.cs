using System.Numerics;

namespace WildFive;

/// <summary>A row of one sprite with a cap at each end; the right cap is the left one mirrored.</summary>
public abstract class HBorderStrip : MeshBehaviour2
{
    public int Count { get; set => Set(ref field, value); } = 1; // tiles
    public Sprite? Body { get; set => Set(ref field, value); }
    public Sprite? Border { get; set => Set(ref field, value); }
    public bool Is2x { get; set => Set(ref field, value); }  // one copy of the body covers two tiles
    public bool BorderLeft { get; set => Set(ref field, value); } = true;
    public bool BorderRight { get; set => Set(ref field, value); } = true;

    protected bool BeginsOdd { get; set => Set(ref field, value); } // in the middle of a copy
    protected override Sprite? MainSprite => Body ?? Border;

    protected override int QuadCount => Count <= 0 ? 0
        : (Body == null ? 0 : GetQuadCount(Count, Is2x, BeginsOdd)) + (Border == null ? 0 : (BorderLeft ? 1 : 0) + (BorderRight ? 1 : 0));

    protected Vector2 Tile => Body == null ? new(Measures.TileWidth, Measures.TileHeight) : new(Body.Size.X / (Is2x ? 2 : 1), Body.Size.Y);

    protected void AddBody(float left, float top)
    {
        if (Body == null) return;
        SetUVs(Body);
        AddHTiled(left, top, Tile.X, Tile.Y, Count, Is2x, BeginsOdd);
    }

    /// <summary>Their pivots lie at both ends of the row, moved outwards by an offset.</summary>
    protected void AddCaps(float left, float middle, Vector2 offset)
    {
        if (Border == null) return;
        SetUVs(Border);
        var (inset, width, right) = (offset.X - SpriteHelper.GetLeftExtent(Border), Border.Size.X, left + Tile.X * Count);
        var top = middle + offset.Y + SpriteHelper.GetTopExtent(Border);
        if (BorderLeft) AddQuad(left + inset, top, left + inset + width, top - Border.Size.Y);
        if (BorderRight) AddQuad(right - inset, top, right - inset - width, top - Border.Size.Y);
    }
}

/// <summary>The body's own pivot lies on the height of the node.</summary>
public sealed class HTiledBorderSprite2 : HBorderStrip
{
    [ShowAttribute2(nameof(Body), nameof(Is2x))] public bool IsOdd { get => BeginsOdd; set => BeginsOdd = value; }
    public float BottomExtent => Body == null ? 0 : SpriteHelper.GetBottomExtent(Body);

    protected override void Validate() => Pivot = PivotHelper.ToHorizontal(Pivot);

    protected override void OnRender()
    {
        var left = PivotHelper.GetLeft(Pivot, Tile.X * Count);
        var top = Body == null ? 0 : SpriteHelper.GetTopExtent(Body);
        AddBody(left, top);
        AddCaps(left, Body == null ? 0 : top - Body.Size.Y / 2, Vector2.Zero);
    }
}

/// <summary>The pivot places the whole box, and body and caps can be moved.</summary>
public sealed class HTiledBorderSprite : HBorderStrip
{
    [ShowAttribute2(nameof(Body), nameof(Is2x))] public bool Odd { get => BeginsOdd; set => BeginsOdd = value; }
    public Vector2 BodyOffset { get; set => Set(ref field, value); }
    public Vector2 BorderOffset { get; set => Set(ref field, value); }

    /// <summary>A width from the platform's data, which becomes the count.</summary>
    public int Column { get; set; }

    protected override void Validate()
    {
        if (Column > 0) (Count, Column) = (Column, 0);
    }

    protected override void OnRender()
    {
        PivotHelper.GetTopLeft(Pivot, Tile.X * Count, Tile.Y, out var left, out var top);
        if (Body != null) (left, top) = (left + BodyOffset.X, top + BodyOffset.Y);
        AddBody(left, top);
        AddCaps(left, top - Tile.Y / 2, BorderOffset);
    }
}
