/*
 * Builds the stage's platforms out of tile counts and optional sprites. OnSync pushes rows,
 * columns, parity, caps and sorting order into the sprites and ends with the base call, while
 * UpdateCollider derives the box from the same counts unless CustomCollider keeps the given one.
 * FlatPlatform and BlockPlatform hold what their subclasses share: a thin one-way box, and a block
 * with segmented walls. Heights grow downwards from the top left corner, hence the negative y of
 * the undersides. OverlapCharacter stands apart and only changes drawing order while a skill runs.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Earth: a body with walls, an underside, and a surface that can leave out stretches.</summary>
public sealed class HardPlatform(TiledSprite2? platform = null, IITiledBorder2? border = null, HTiledBorderSprite? bottom = null, PlaneSprite? top = null)
    : Platform
{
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

    /// <summary>
    /// Takes over settings, not sprites. A property added to this class has to be copied here too,
    /// or the new platform keeps its default.
    /// </summary>
    public override void Construct(TiledBehaviour other)
    {
        base.Construct(other);
        // The cast throws unless the other one is a HardPlatform as well.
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
        // Row is the full height, while Row1 and Row2 can shorten either wall; -1 is passed on as
        // it is, for the sprite to read.
        if (border != null)
        {
            (border.Row, border.Column, border.IsOdd, border.Row1, border.Row2) = (Row, Column, IsRowOdd, BorderRow1, BorderRow2);
            border.Order = OrderOf(SortingOrders.PlatformBorder);
        }
        // HasBottom is off by default, which gives a count of 0. With Row 3 the strip sits at y =
        // -3 tile heights, the lower edge of the body.
        if (bottom != null)
        {
            (bottom.Count, bottom.IsOdd, bottom.BorderLeft, bottom.BorderRight) = (HasBottom ? Column : 0, IsColumnOdd, BottomLeft, BottomRight);
            (bottom.Order, bottom.Node.LocalPosition) = (OrderOf(SortingOrders.PlatformBottom), new(0, -Configs.TileHeight * Row, 0));
        }
        // The surface gets the full Column along with the plane type and two column counts, so the
        // sprite itself works out which stretches to leave out.
        if (top != null)
        {
            (top.Column, top.IsOdd, top.PlaneType, top.Column1, top.Column2) = (Column, IsColumnOdd, TopPlaneType, TopColumn1, TopColumn2);
            (top.BorderLeft, top.BorderRight, top.Order) = (TopLeft, TopRight, OrderOf(SortingOrders.PlatformTop));
        }
        base.OnSync();
    }
}

/// <summary>Ground that only the upper edge of counts: a quarter of a tile.</summary>
public abstract class FlatPlatform : Platform
{
    protected const float FlatHeight = Configs.TileHeight / 4;

    /// <summary>
    /// Overrides the init property with a fixed answer, so subclasses bear from the top alone.
    /// </summary>
    public override bool IsOneway => true;

    protected override void UpdateCollider()
    {
        // Row plays no part: a plank or house of 5 rows has the same thin box as one of 1 row.
        if (!CustomCollider) SetCollider(Configs.TileWidth * Column, FlatHeight);
    }
}

/// <summary>A plank.</summary>
public sealed class OnewayPlatform(TiledSprite2? platform = null, IITiledBorder2? border = null, HTiledBorderSprite? top = null) : FlatPlatform
{
    /// <summary>
    /// Any sprite may be missing, and the rest are still laid out. Row only affects the picture
    /// here.
    /// </summary>
    public override void OnSync()
    {
        if (platform != null) (platform.Row, platform.Column, platform.Order, platform.Pivot) = (Row, Column, OrderOf(SortingOrders.Platform), Pivot.TopLeft);
        if (border != null) (border.Row, border.Column, border.Order) = (Row, Column, OrderOf(SortingOrders.PlatformBorder));
        if (top != null) (top.Count, top.Order) = (Column, OrderOf(SortingOrders.PlatformTop));
        base.OnSync();
    }
}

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
        // Needs another House, and throws otherwise. The caps and HasBottom are off by default, so
        // leaving one out would lose it in the copy.
        var like = (House)other;
        (BorderRow1, BorderRow2, BottomLeft, BottomRight, HasBottom) = (like.BorderRow1, like.BorderRow2, like.BottomLeft, like.BottomRight, like.HasBottom);
    }

    public override void OnSync()
    {
        if (body != null) (body.Row, body.Column, body.Order, body.Pivot) = (Row, Column, OrderOf(SortingOrders.Platform), Pivot.TopLeft);
        if (border != null)
            (border.Row, border.Column, border.Row1, border.Row2, border.Order) = (Row, Column, BorderRow1, BorderRow2, OrderOf(SortingOrders.PlatformBorder));
        // Count 0 hides the underside without touching the node, so HasBottom can be turned on
        // again by a later sync.
        if (bottom != null)
        {
            (bottom.Count, bottom.BorderLeft, bottom.BorderRight) = (HasBottom ? Column : 0, BottomLeft, BottomRight);
            (bottom.Order, bottom.Node.LocalPosition) = (OrderOf(SortingOrders.PlatformBottom), new(0, -Configs.TileHeight * Row, 0));
        }
        // The roof always spans the width that the collider has, so what is drawn as roof can be
        // stood on from end to end.
        if (top != null) (top.Count, top.Order) = (Column, OrderOf(SortingOrders.PlatformTop));
        base.OnSync();
    }
}

/// <summary>A block whose walls can have gaps.</summary>
public class BlockPlatform(TiledSprite2? body = null, VTiledSegmentSprite? leftBorder = null, VTiledSegmentSprite? rightBorder = null,
    HTiledBorderSprite2? bottom = null, HTiledBorderSprite2? top = null) : Platform
{
    public bool Is2x { get; set; }
    public bool IsRowOdd { get; set; }
    public bool IsColumnOdd { get; set; }
    /// <summary>
    /// Starts with a single default segment rather than an empty list.
    /// </summary>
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
        // Only the right wall is moved: the left one belongs at the origin, while this one has to
        // follow Column, 4 columns putting it 4 tile widths away.
        if (rightBorder != null) rightBorder.Node.LocalPosition = new(Configs.TileWidth * Column, 0, 0);
        SyncRow(bottom, HasBottom, BottomLeft, BottomRight, SortingOrders.PlatformBottom);
        // Done here and not in SyncRow, because the top row shares that method and stays at the
        // origin.
        if (bottom != null) bottom.Node.LocalPosition = new(0, -Configs.TileHeight * Row, 0);
        SyncRow(top, HasTop, TopLeft, TopRight, SortingOrders.PlatformTop);
        base.OnSync();
    }

    protected override void UpdateCollider()
    {
        // A solid block of 4 by 3 tiles gets a box of 4 tile widths by 3 tile heights; a one-way
        // block of that size gets the same width but only a quarter of a tile in height.
        if (!CustomCollider) SetCollider(Configs.TileWidth * Column, IsOneway ? Configs.TileHeight / 4 : Configs.TileHeight * Row);
    }

    /// <summary>
    /// Serves both walls, which differ only in their segments. Parity comes from the rows, as a
    /// wall runs along them.
    /// </summary>
    private void SyncWall(VTiledSegmentSprite? wall, TiledSegment[] segments)
    {
        if (wall != null) (wall.Row, wall.Segments, wall.Is2x, wall.IsOdd, wall.Order) = (Row, segments, Is2x, IsRowOdd, OrderOf(SortingOrders.PlatformBorder));
    }

    /// <summary>
    /// Serves top and bottom. Parity comes from the columns here, and the order is a part's base
    /// order that OrderOf shifts by layer.
    /// </summary>
    private void SyncRow(HTiledBorderSprite2? row, bool has, bool capLeft, bool capRight, int order)
    {
        if (row == null) return;
        (row.Count, row.BorderLeft, row.BorderRight) = (has ? Column : 0, capLeft, capRight);
        (row.Is2x, row.IsOdd, row.Order) = (Is2x, IsColumnOdd, OrderOf(order));
    }
}

/// <summary>A block that can't always be stood on. In front of characters it is mere decoration.</summary>
public sealed class Platform2(TiledSprite2? body = null, VTiledSegmentSprite? leftBorder = null, VTiledSegmentSprite? rightBorder = null,
    HTiledBorderSprite2? bottom = null, HTiledBorderSprite2? top = null) : BlockPlatform(body, leftBorder, rightBorder, bottom, top)
{
    /// <summary>
    /// Started clears this for decoration, so a value set earlier holds only for blocks that stay
    /// ground.
    /// </summary>
    public bool HasFloor { get; set; } = true;

    public override bool IsCollidableTop() => HasFloor;

    protected override void Started()
    {
        // Only a solid block in front of characters becomes decoration; a one-way block there can
        // still be stood on. Tag, layer and floor change together, so that nothing goes on
        // treating it as ground.
        if (!OverCharacter || IsOneway) return;
        (Node.Tag, Node.Layer, HasFloor) = ("", LayerMasks.LayerIgnoreAll, false);
    }
}

/// <summary>
/// Adds nothing to BlockPlatform but a type of its own. Unlike House it is solid over its full
/// height unless IsOneway is set.
/// </summary>
public sealed class House2(TiledSprite2? body = null, VTiledSegmentSprite? leftBorder = null, VTiledSegmentSprite? rightBorder = null,
    HTiledBorderSprite2? bottom = null, HTiledBorderSprite2? top = null) : BlockPlatform(body, leftBorder, rightBorder, bottom, top);

/// <summary>A beam: one strip, as long as it has to be.</summary>
public sealed class HPlatform(HTiledBorderSprite2? sprite = null) : Platform
{
    /// <summary>Otherwise it keeps the order that its strip was given.</summary>
    public bool LayerEnabled { get; init; } = true;

    public override void OnSync()
    {
        if (sprite != null)
        {
            sprite.Count = Column;
            // Uses the order for things on top of the layer instead of OrderOf, which places the
            // parts of a block.
            if (LayerEnabled) sprite.Order = TopSortingOrder;
        }
        base.OnSync();
    }

    protected override void UpdateCollider()
    {
        // Only the width comes from the tile count; Row has no effect on a beam.
        if (!CustomCollider) SetHCollider(Configs.TileWidth * Column, 0);
    }
}

/// <summary>A pole to stand on.</summary>
public sealed class VPlatform(VTiledBorderSprite2? sprite = null) : Platform
{
    public override void OnSync()
    {
        // A pole grows with Row where a beam grows with Column.
        if (sprite != null) (sprite.Count, sprite.Order) = (Row, TopSortingOrder);
        base.OnSync();
    }

    protected override void UpdateCollider()
    {
        // The width comes from the sprite, as Column has no say in a pole. Without a sprite it
        // falls back to 0.
        if (!CustomCollider) SetHCollider(sprite?.Width ?? 0, 0.5f);
    }
}

/// <summary>Decoration in front of characters that goes under the dark of a special skill.</summary>
public sealed class OverlapCharacter : Component, IPlayerSkillListener
{
    /// <summary>
    /// Null unless a skill has the order changed at the moment.
    /// </summary>
    private RendererAdapterReserver? _rendererAdapterReserver;

    public void OnPlayerSkillStart()
    {
        // Puts back a change still in force, since the field overwritten next is the only hold on
        // it. Two starts in a row therefore need just one finish.
        OnPlayerSkillFinished();
        _rendererAdapterReserver = new(Node);
        // One below the overlay, so the overlay is drawn over it.
        _rendererAdapterReserver.SetSortingOrder(SortingOrders.SpecialSkillOverlay - 1);
    }

    public void OnPlayerSkillFinished()
    {
        // Does nothing when no skill has started, which lets OnPlayerSkillStart call it at any
        // time.
        _rendererAdapterReserver?.ResetSortingOrder();
        _rendererAdapterReserver = null;
    }
}
