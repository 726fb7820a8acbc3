/*
 * Draws a house of Column by Row tiles whose roof alone bears. OnSync fills in the sprites that
 * exist, and FlatPlatform supplies a one-way collider a quarter of a tile high, so the body below
 * the roof doesn't block. Construct takes over the settings of another House.
 */
namespace WildFive;

/// <summary>A house with a roof to stand on.</summary>
public sealed class House(TiledSprite2? body = null, IITiledBorder2? border = null, HTiledBorderSprite? bottom = null, HTiledBorderSprite? top = null)
    : FlatPlatform
{
    public int BorderRow1 { get; set; } = -1;
    public int BorderRow2 { get; set; } = -1;
    public bool BottomLeft { get; set; }
    public bool BottomRight { get; set; }
    public bool HasBottom { get; set; }

    public override void Construct(TiledBehaviour other)
    {
        base.Construct(other);
        // Throws for anything but a House; base.Construct has run by then.
        var like = (House)other;
        (BorderRow1, BorderRow2, BottomLeft, BottomRight, HasBottom) = (like.BorderRow1, like.BorderRow2, like.BottomLeft, like.BottomRight, like.HasBottom);
    }

    public override void OnSync()
    {
        if (body != null) (body.Row, body.Column, body.Order, body.Pivot) = (Row, Column, OrderOf(SortingOrders.Platform), Pivot.TopLeft);
        if (border != null)
            (border.Row, border.Column, border.Row1, border.Row2, border.Order) = (Row, Column, BorderRow1, BorderRow2, OrderOf(SortingOrders.PlatformBorder));
        // The underside is off by default and then counts 0 tiles; its position still follows Row.
        if (bottom != null)
        {
            (bottom.Count, bottom.BorderLeft, bottom.BorderRight) = (HasBottom ? Column : 0, BottomLeft, BottomRight);
            (bottom.Order, bottom.Node.LocalPosition) = (OrderOf(SortingOrders.PlatformBottom), new(0, -Configs.TileHeight * Row, 0));
        }
        // The roof spans the full width and has no switch of its own.
        if (top != null) (top.Count, top.Order) = (Column, OrderOf(SortingOrders.PlatformTop));
        base.OnSync();
    }
}

/// <summary>One whose walls can have gaps.</summary>
public sealed class House2(TiledSprite2? body = null, VTiledSegmentSprite? leftBorder = null, VTiledSegmentSprite? rightBorder = null,
    HTiledBorderSprite2? bottom = null, HTiledBorderSprite2? top = null) : BlockPlatform(body, leftBorder, rightBorder, bottom, top);
