namespace WildFive;

/// <summary>A block that can't always be stood on. In front of characters it is mere decoration.</summary>
public sealed class Platform2(TiledSprite2? body = null, VTiledSegmentSprite? leftBorder = null, VTiledSegmentSprite? rightBorder = null,
    HTiledBorderSprite2? bottom = null, HTiledBorderSprite2? top = null) : BlockPlatform(body, leftBorder, rightBorder, bottom, top)
{
    public bool HasFloor { get; set; } = true;

    public override CollisionSide CollisionSide => HasFloor ? base.CollisionSide : base.CollisionSide & ~CollisionSide.Top;

    protected override void Started()
    {
        if (!OverCharacter || IsOneway) return;
        (Node.Tag, Node.Layer, HasFloor) = ("", LayerMasks.LayerIgnoreAll, false);
        Node.Add(new Curtain());
    }
}
