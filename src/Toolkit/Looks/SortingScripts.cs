namespace WildFive;

/// <summary>Knows the sorting layer that its tree had at first, by its place in the list.</summary>
public sealed class ChangeSortingLayer : Component
{
    public int SortingLayerIndex { get; private set; }

    protected override void Created() => SortingLayerIndex = Node.GetSortingLayerIndex();
}

/// <summary>Knows the lowest order that its tree had at first.</summary>
public sealed class ChangeSortingOrder : Component
{
    public int SortingOrder { get; private set; }

    protected override void Created() => SortingOrder = Node.GetMinSortingOrder();
}

public sealed class SortingOrderScript(params SpriteView[] renderers) : Component
{
    public void SetSortingOrder(int sortingOrder)
    {
        foreach (var renderer in renderers) renderer.Order = sortingOrder;
    }
}

/// <summary>Switches a character's sprites between groups of orders, as its clips ask.</summary>
public sealed class AnimatorUtils(params (SpriteView Sprite, int Order)[][] renderOrderGroups) : Component, IClipListener
{
    public void SetOrder(int orderGroupIndex)
    {
        foreach (var (sprite, order) in renderOrderGroups.HardGet(orderGroupIndex) ?? []) sprite.Order = order;
    }

    void IClipListener.ClipReached(string moment, int value)
    {
        if (moment == nameof(SetOrder)) SetOrder(value);
    }
}
