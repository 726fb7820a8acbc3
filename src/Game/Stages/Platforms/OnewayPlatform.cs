/*
 * Draws a plank of Column by Row tiles from the sprites that exist; the inherited collider stays a
 * quarter of a tile high, however many rows are drawn.
 */
namespace WildFive;

/// <summary>A plank.</summary>
public sealed class OnewayPlatform(TiledSprite2? platform = null, IITiledBorder2? border = null, HTiledBorderSprite? top = null) : FlatPlatform
{
    public override void OnSync()
    {
        if (platform != null) (platform.Row, platform.Column, platform.Order, platform.Pivot) = (Row, Column, OrderOf(SortingOrders.Platform), Pivot.TopLeft);
        if (border != null) (border.Row, border.Column, border.Order) = (Row, Column, OrderOf(SortingOrders.PlatformBorder));
        if (top != null) (top.Count, top.Order) = (Column, OrderOf(SortingOrders.PlatformTop));
        base.OnSync();
    }
}
