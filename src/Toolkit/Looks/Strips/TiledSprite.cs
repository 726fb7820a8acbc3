namespace WildFive;

/// <summary>Copies at fixed distances; the pivot places the grid of their own pivots.</summary>
public sealed class TiledSprite : MeshBehaviour
{
    public int Row { get; set => Set(ref field, value); } = 1;
    public int Column { get; set => Set(ref field, value); } = 1;
    public float TileWidth { get; init; } = Measures.TileWidth;
    public float TileHeight { get; init; } = Measures.TileHeight;

    protected override int QuadCount => Sprite == null || Row <= 0 || Column <= 0 ? 0 : Row * Column;

    protected override void OnRender()
    {
        PivotHelper.GetTopLeft(Pivot, TileWidth * (Column - 1), TileHeight * (Row - 1), out var left, out var top);
        for (var row = 0; row < Row; row++)
            for (var column = 0; column < Column; column++) AddSprite(Sprite!, left + column * TileWidth, top - row * TileHeight);
    }
}

/// <summary>Copies without gaps.</summary>
public sealed class TiledSprite2 : MeshBehaviour
{
    public int Row { get; set => Set(ref field, value); } = 1;
    public int Column { get; set => Set(ref field, value); } = 1;
    public bool Is2x { get; set => Set(ref field, value); } // a copy covers two rows and two columns
    [ShowAttribute2(nameof(Sprite), nameof(Is2x), "Row Odd")] public bool IsRowOdd { get; set => Set(ref field, value); }
    [ShowAttribute2(nameof(Sprite), nameof(Is2x), "Column Odd")] public bool IsColumnOdd { get; set => Set(ref field, value); }

    /// <summary>Copies of two tiles keep their middle: no window is cut where the wall ends.</summary>
    public bool IsCentred { get; set => Set(ref field, value); }

    protected override int QuadCount => Sprite == null || Row <= 0 || Column <= 0 ? 0
        : GetQuadCount(Row, Is2x, IsRowOdd, IsCentred) * GetQuadCount(Column, Is2x, IsColumnOdd, IsCentred);

    protected override void OnRender()
    {
        var tile = Sprite!.Size / (Is2x ? 2 : 1);
        PivotHelper.GetTopLeft(Pivot, tile.X * Column, tile.Y * Row, out var left, out var top);
        SetUVs(Sprite);
        AddTiled(left, top, tile.X, tile.Y, Row, Column, Is2x, IsRowOdd, IsColumnOdd, IsCentred);
    }
}
