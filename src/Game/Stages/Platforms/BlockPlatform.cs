/*
 * Lays out a block of Column by Row tiles from sprites that may be missing. OnSync pushes size,
 * parity and sorting order into the pieces that exist and then calls the base, while
 * UpdateCollider derives the box from the same counts. Positions are measured from the top left
 * corner.
 */
namespace WildFive;

/// <summary>A block whose walls can have gaps.</summary>
public class BlockPlatform(TiledSprite2? body = null, VTiledSegmentSprite? leftBorder = null, VTiledSegmentSprite? rightBorder = null,
    HTiledBorderSprite2? bottom = null, HTiledBorderSprite2? top = null) : Platform
{
    public bool Is2x { get; set; }
    public bool IsRowOdd { get; set; }
    public bool IsColumnOdd { get; set; }
    public TiledSegment[] LeftSegments { get; set; } = [new()];
    public TiledSegment[] RightSegments { get; set; } = [new()];
    public bool HasBottom { get; set; } = true;
    public bool BottomLeft { get; set; } = true;
    public bool BottomRight { get; set; } = true;
    public bool HasTop { get; set; } = true;
    public bool TopLeft { get; set; } = true;
    public bool TopRight { get; set; } = true;

    public override void OnSync()
    {
        if (body != null)
        {
            (body.Row, body.Column, body.Is2x, body.IsRowOdd, body.IsColumnOdd) = (Row, Column, Is2x, IsRowOdd, IsColumnOdd);
            body.Order = OrderOf(SortingOrders.Platform);
        }
        SyncWall(leftBorder, LeftSegments);
        SyncWall(rightBorder, RightSegments);
        // The wall has to follow the width: with 4 columns it stands 4 tile widths to the right.
        if (rightBorder != null) rightBorder.Node.LocalPosition = new(Configs.TileWidth * Column, 0, 0);
        SyncRow(bottom, HasBottom, BottomLeft, BottomRight, SortingOrders.PlatformBottom);
        if (bottom != null) bottom.Node.LocalPosition = new(0, -Configs.TileHeight * Row, 0);
        SyncRow(top, HasTop, TopLeft, TopRight, SortingOrders.PlatformTop);
        base.OnSync();
    }

    protected override void UpdateCollider()
    {
        // A one-way block keeps its full width but is only a quarter of a tile high, however many
        // rows are drawn.
        if (!CustomCollider) SetCollider(Configs.TileWidth * Column, IsOneway ? Configs.TileHeight / 4 : Configs.TileHeight * Row);
    }

    private void SyncWall(VTiledSegmentSprite? wall, TiledSegment[] segments)
    {
        if (wall != null) (wall.Row, wall.Segments, wall.Is2x, wall.IsOdd, wall.Order) = (Row, segments, Is2x, IsRowOdd, OrderOf(SortingOrders.PlatformBorder));
    }

    /// <summary>
    /// A row that is switched off gets a count of 0 and keeps its other settings, so a later sync
    /// can bring it back.
    /// </summary>
    private void SyncRow(HTiledBorderSprite2? row, bool has, bool capLeft, bool capRight, int order)
    {
        if (row == null) return;
        (row.Count, row.BorderLeft, row.BorderRight) = (has ? Column : 0, capLeft, capRight);
        (row.Is2x, row.IsOdd, row.Order) = (Is2x, IsColumnOdd, OrderOf(order));
    }
}
