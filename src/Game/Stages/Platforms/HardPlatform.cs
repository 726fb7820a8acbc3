/*
 * Turns the settings of a piece of earth into sprite state. OnSync hands size, parity, caps and
 * sorting order to whichever of the four sprites exist, then lets the base finish. Construct takes
 * the settings over from another HardPlatform. The collider is left to Platform.
 */
namespace WildFive;

/// <summary>Earth: a body with walls, an underside, and a surface that can leave out stretches.</summary>
public sealed class HardPlatform(TiledSprite2? platform = null, IITiledBorder2? border = null, HTiledBorderSprite? bottom = null, PlaneSprite? top = null)
    : Platform
{
    /// <summary>
    /// Reaches the border sprite as Row1, next to the full Row.
    /// </summary>
    public int BorderRow1 { get; set; } = -1; // rows of the left wall; -1 for all
    public int BorderRow2 { get; set; } = -1; // of the right one
    public PlaneType TopPlaneType { get; set; } = PlaneType.All;
    public int TopColumn1 { get; set; }
    public int TopColumn2 { get; set; }
    public bool TopLeft { get; set; } = true;
    public bool TopRight { get; set; } = true;
    public bool BottomLeft { get; set; } = true;
    public bool BottomRight { get; set; } = true;
    public bool HasBottom { get; set; }
    public bool IsRowOdd { get; set; }
    public bool IsColumnOdd { get; set; }

    public override void Construct(TiledBehaviour other)
    {
        base.Construct(other);
        // Needs another HardPlatform; a different kind of platform throws here. The sprites are
        // not taken over, only the settings, so a property added to this class has to be added
        // below as well.
        var like = (HardPlatform)other;
        BorderRow1 = like.BorderRow1;
        BorderRow2 = like.BorderRow2;
        TopPlaneType = like.TopPlaneType;
        TopColumn1 = like.TopColumn1;
        TopColumn2 = like.TopColumn2;
        (TopLeft, TopRight, BottomLeft, BottomRight, HasBottom, IsRowOdd, IsColumnOdd) =
            (like.TopLeft, like.TopRight, like.BottomLeft, like.BottomRight, like.HasBottom, like.IsRowOdd, like.IsColumnOdd);
    }

    public override void OnSync()
    {
        if (platform != null)
        {
            (platform.Row, platform.Column, platform.IsRowOdd, platform.IsColumnOdd) = (Row, Column, IsRowOdd, IsColumnOdd);
            (platform.Order, platform.Pivot) = (OrderOf(SortingOrders.Platform), Pivot.TopLeft);
        }
        // Walls run down the side and take the row parity; the bottom and top strips run across
        // and take the column parity.
        if (border != null)
        {
            (border.Row, border.Column, border.Odd, border.Row1, border.Row2) = (Row, Column, IsRowOdd, BorderRow1, BorderRow2);
            border.Order = OrderOf(SortingOrders.PlatformBorder);
        }
        // Without HasBottom the count is 0. The strip is still moved to the lower edge, so with
        // Row 3 it lies 3 tile heights below the origin.
        if (bottom != null)
        {
            (bottom.Count, bottom.Odd, bottom.BorderLeft, bottom.BorderRight) = (HasBottom ? Column : 0, IsColumnOdd, BottomLeft, BottomRight);
            (bottom.Order, bottom.Node.LocalPosition) = (OrderOf(SortingOrders.PlatformBottom), new(0, -Configs.TileHeight * Row, 0));
        }
        if (top != null)
        {
            (top.Column, top.Odd, top.PlaneType, top.Column1, top.Column2) = (Column, IsColumnOdd, TopPlaneType, TopColumn1, TopColumn2);
            (top.BorderLeft, top.BorderRight, top.Order) = (TopLeft, TopRight, OrderOf(SortingOrders.PlatformTop));
        }
        base.OnSync();
    }
}
