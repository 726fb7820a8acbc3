namespace WildFive;

/// <summary>Ground that only the upper edge of counts: a quarter of a tile.</summary>
public abstract class FlatPlatform : Platform
{
    protected const float FlatHeight = Configs.TileHeight / 4;

    public override bool IsOneway => true;

    protected override void UpdateCollider()
    {
        if (!CustomCollider) SetCollider(Configs.TileWidth * Column, FlatHeight);
    }
}
