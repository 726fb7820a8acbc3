using System.Numerics;

namespace WildFive;

/// <summary>The left and the right wall of a block, the right one mirrored. Each can be shorter than the block.</summary>
public abstract class TwinStrip : MeshBehaviour
{
    public int Row { get; set => Set(ref field, value); } = 1;
    public int Column { get; set => Set(ref field, value); } = 1; // from wall to wall
    public int Row1 { get; set => Set(ref field, value); } = -1;  // of the left wall; -1 for all
    public int Row2 { get; set => Set(ref field, value); } = -1;  // of the right wall
    public bool Is2x { get; set => Set(ref field, value); }
    [ShowAttribute2(nameof(Sprite), nameof(Is2x))] public bool Odd { get; set => Set(ref field, value); }

    protected override int QuadCount => Sprite == null || Row <= 0 || Column <= 0 ? 0 : QuadsOf(Rows(Row1)) + QuadsOf(Rows(Row2));

    protected void AddWalls(float left, float right, float top, float tileHeight)
    {
        SetUVs(Sprite!);
        AddVTiled(left, top, Sprite!.Size.X, tileHeight, Rows(Row1), Is2x, Odd);
        AddVTiled(right, top, -Sprite.Size.X, tileHeight, Rows(Row2), Is2x, Odd);
    }

    private int Rows(int own) => own < 0 || own > Row ? Row : own;
    private int QuadsOf(int rows) => rows <= 0 ? 0 : GetQuadCount(rows, Is2x, Odd);
}

/// <summary>Hangs from the upper left corner of its platform.</summary>
public sealed class IITiledBorder2 : TwinStrip
{
    public Vector2 BorderOffset { get; set => Set(ref field, value); }

    protected override void Validate() => (Row, Column) = (Math.Max(Row, 1), Math.Max(Column, 1));

    protected override void OnRender()
    {
        var inset = BorderOffset.X - SpriteHelper.GetLeftExtent(Sprite!);
        AddWalls(inset, Measures.TileWidth * Column - inset, BorderOffset.Y, Measures.TileHeight);
    }
}

/// <summary>Placed by its pivot, with tiles as high as the sprite.</summary>
public sealed class IITiledSprite : TwinStrip
{
    protected override void OnRender()
    {
        var (extent, tileHeight) = (SpriteHelper.GetLeftExtent(Sprite!), Sprite!.Size.Y / (Is2x ? 2 : 1));
        PivotHelper.GetTopLeft(Pivot, Measures.TileWidth * Column, tileHeight * Row, out var left, out var top);
        AddWalls(left - extent, left + Measures.TileWidth * Column + extent, top + SpriteHelper.GetTopExtent(Sprite), tileHeight);
    }
}
