/*
 * Sells the goods that are owned once, one cell for each item, and records their purchase. The
 * loop number links everything: the item's enum value, its entry in Config.Permanents and the
 * cell's position under _root. Paid and free purchases meet in OnBuyPermanentItem, which saves
 * ownership before it updates the cell.
 */
namespace WildFive;

/// <summary>What is bought once and stays.</summary>
public sealed class ShopPermanent : ShopGroup
{
    private Node _root = null!; // set when constructed

    public override string GroupTitle => "MISC";

    public override void Construct(Node root)
    {
        _root = root;
        for (var i = 0; i < NonConsumableItemHelper.NumItem; i++)
        {
            var (index, item, product) = (i, (NonComsumableItem)i, ShopHelper.Config.Permanents[i]);
            var button = Templates.ShopNonComsumableButton.Copy(root).Get<ShopNonComsumableButton>()!;
            button.Construct(product.Icon, product.BuyData, NonConsumableItemHelper.IsPurchased(item));
            button.OnBuy += success => OnBuyPermanentItem(success, index);
            button.OnClickTooltip += target => TooltipPanel.ShowTooltip(NonConsumableItemHelper.GetTitle(item),
                NonConsumableItemHelper.GetContent(item), target);
        }
    }

    /// <summary>Without payment.</summary>
    public void BuyItem(int itemIndex) => OnBuyPermanentItem(true, itemIndex);

    public void OnBuyPermanentItem(bool success, int itemIndex)
    {
        var item = (NonComsumableItem)itemIndex;
        Manager.LogEventBuyMisc(NonConsumableItemHelper.GetTitle(item), success);
        if (!success) return;
        NonConsumableItemHelper.SetPurchased(item, true);
        ButtonAt(itemIndex).UpdateItem(true);
    }

    /// <summary>
    /// Catches up with ownership changed elsewhere. UpdateItem ignores goods not owned or already
    /// shown as owned, so this can be called repeatedly.
    /// </summary>
    public void Refresh()
    {
        for (var i = 0; i < NonConsumableItemHelper.NumItem; i++) ButtonAt(i).UpdateItem(NonConsumableItemHelper.IsPurchased((NonComsumableItem)i));
    }

    /// <summary>
    /// Holds only after Construct has run, and while the cells are the first children of _root, in
    /// item order.
    /// </summary>
    private ShopNonComsumableButton ButtonAt(int index) => _root.Children[index].Get<ShopNonComsumableButton>()!;
}
