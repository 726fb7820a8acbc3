/*
 * Builds the shop page and scrolls to its parts, and provides a base for tabbed lists.
 * ShopManager2 adds a title and a grid for each group in order, so group g owns children 2g and 2g
 * + 1 of shopRoot; the focus methods rely on that layout and work only after ConstructShop. At
 * most one focus tween is remembered, and a new focus, a drag by the player or the end of the page
 * kills it.
 */
namespace WildFive;

/// <summary>A section of the shop: a title and a grid of goods.</summary>
public abstract class ShopGroup : Component
{
    public virtual string GroupTitle => "Not set";

    public virtual void Construct(Node root) { }
}

/// <summary>The shop page: its sections below each other. It can be led to one of them.</summary>
public sealed class ShopManager2(ShopGroup[] shopGroups, Widget shopRoot, ScrollViewMultiTouchFix scrollRect) : Component
{
    /// <summary>
    /// Places in shopGroups, so they must match the order in which the groups are handed over.
    /// </summary>
    public const int Gems = 1, Coins = 2, Stars = 3, Misc = 4; // after the boosters

    private const float _scrollFocusDelta = -900, _scrollSpeed = 2.5f; // units, shares of the whole way a second
    private const int ButtonsInRow = 4;

    private Tween? _focusGroupTween;

    public SalesPause SalesPause => shopRoot.Get<SalesPause>()!;

    public void ConstructShop()
    {
        foreach (var group in shopGroups)
        {
            Templates.ShopTitle.Copy(shopRoot).Below<Label>()!.Text = group.GroupTitle;
            group.Construct(Templates.ShopGrid.Copy(shopRoot));
        }
        scrollRect.OnBeginDragCallback += OnScrollBeginDrag;
    }

    public Tween FocusGroup(int groupIndex) => Focus(groupIndex, () =>
    {
        // The grid comes right after its title: group 3 has its title at child 6 and its grid at
        // child 7.
        var grid = shopRoot.Children[2 * groupIndex + 1];
        for (var i = 0; i < grid.Children.Count; i++) PopIn(grid.Children[i], i);
    });

    public Tween MoveToGroup(int groupIndex) =>
        ScrollViewHelper.ScrollY(scrollRect, shopRoot.Children[2 * groupIndex].LocalPosition.Y + _scrollFocusDelta, _scrollSpeed);

    /// <summary>
    /// Buys only on arrival. The group at Misc has to be a ShopPermanent, and itemIndex must be
    /// valid both there and in the grid.
    /// </summary>
    public Tween FocusAndBuyPermanent(int itemIndex) => Focus(Misc, () =>
    {
        ((ShopPermanent)shopGroups[Misc]).BuyItem(itemIndex);
        PopIn(shopRoot.Children[2 * Misc + 1].Children[itemIndex], 0);
    });

    /// <summary>
    /// The player's hand wins over an automatic scroll.
    /// </summary>
    public void OnScrollBeginDrag(Pointer pointer) => _focusGroupTween.SafeKill();

    protected override void Started() => ConstructShop();
    protected override void Destroyed() => _focusGroupTween.SafeKill();

    private static void PopIn(Node cell, int index)
    {
        // Cells without a ButtonAppear simply stay as they are.
        if (cell.Get<ButtonAppear>() is not { } appear) return;
        appear.SetShowDelay(index, ButtonsInRow);
        appear.PlayAppear();
    }

    private Tween Focus(int groupIndex, Action arrived)
    {
        _focusGroupTween.SafeKill();
        return _focusGroupTween = MoveToGroup(groupIndex).OnDone(arrived);
    }
}

/// <summary>A list with a tab of its own.</summary>
public class ShopTab(Node root) : Component
{
    public ScrollView ScrollRect { get; private set; } = null!; // found when created

    public virtual void Init() => SetEnabled(false);
    public virtual void Focus() => SetEnabled(true);
    public virtual void Unfocus() => SetEnabled(false);

    public virtual void SetEnabled(bool enabled)
    {
        root.Active = enabled;
        // Stops what is left of an earlier fling, so the list does not drift when it is shown
        // again.
        if (enabled) ScrollRect.Velocity = 0;
    }

    public virtual Tween ScrollTo(float posY)
    {
        const float duration = 0.4f; // s
        var (seen, all) = (ScrollRect.Widget.Size.Y, ScrollRect.Content.Size.Y);
        // Turns a content height into a share from 0 to 1, where posY 0 gives 1. With all 1000,
        // seen 400 and posY -300 it is (1000 - 300 - 400) / 600 = 0.5. A list that fits entirely
        // gets 0, which also avoids dividing by zero.
        var target = all > seen ? Math.Clamp((all + posY - seen) / (all - seen), 0, 1) : 0;
        return Tween.Value(ScrollRect.Position, target, duration, position => ScrollRect.Position = position);
    }

    /// <summary>
    /// Showing the tab or scrolling needs this, so both have to wait for Created; hiding it does
    /// not.
    /// </summary>
    protected override void Created() => ScrollRect = root.Get<ScrollView>()!;
}
