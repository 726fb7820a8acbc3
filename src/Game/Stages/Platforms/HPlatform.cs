namespace WildFive;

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
            if (LayerEnabled) sprite.Order = TopSortingOrder;
        }
        base.OnSync();
    }

    protected override void UpdateCollider()
    {
        if (!CustomCollider) SetHCollider(Configs.TileWidth * Column, 0);
    }
}
