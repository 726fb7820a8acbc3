/*
 * Hands its row count to the sprite and, unless CustomCollider is set, centres a box of the
 * sprite's width on the node.
 */
namespace WildFive;

/// <summary>A pole to stand on.</summary>
public sealed class VPlatform(VTiledBorderSprite2? sprite = null) : Platform
{
    public override void OnSync()
    {
        if (sprite != null) (sprite.Count, sprite.Order) = (Row, TopSortingOrder);
        base.OnSync();
    }

    protected override void UpdateCollider()
    {
        if (!CustomCollider) SetHCollider(sprite?.Width ?? 0, 0.5f);
    }
}
