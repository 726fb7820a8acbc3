/*
 * Drives one shop cell that carries a pay button, a lock or a finished plate. Init, directly or
 * through its two variants, stores the callbacks and puts a pay button under buttonRoot; the
 * result comes back through OnBuy, which changes the look first and then tells the caller.
 * _buyButton and _lockObj hold the state: each is null while that part is not on the cell.
 */
namespace WildFive;

/// <summary>A general good: with a price, bought, or locked.</summary>
public sealed class ShopMiscButton(Image icon, Widget buttonRoot) : ShopBaseButton
{
    public const string StrPurchased = "Purchased";

    private Callback<bool>? _buyCallback;
    private Callback<Node>? _tooltipCallback;
    private bool _consumable = true;
    private Node? _buyButton, _lockObj, _tooltipIcon;

    public void Init(BuyData buyData, Callback<bool>? buyCallback, Callback<Node>? tooltipCallback, Sprite sprite, bool consumable)
    {
        (icon.Sprite, _buyCallback, _tooltipCallback, _consumable) = (sprite, buyCallback, tooltipCallback, consumable);
        _buyButton = Pay(buttonRoot, buyData, OnBuy);
    }

    public void InitConsumable(BuyData buyData, Callback<bool>? buyCallback, Callback<Node>? tooltipCallback, Sprite sprite, int value)
    {
        Init(buyData, buyCallback, tooltipCallback, sprite, consumable: true);
        icon.Node.Add(Kit.Words(Kit.Light(value.ToPriceString(), 44), y: -60));
    }

    public void InitNonConsumable(BuyData buyData, Callback<bool>? buyCallback, Callback<Node>? tooltipCallback, Sprite sprite, bool startValue)
    {
        Init(buyData, buyCallback, tooltipCallback, sprite, consumable: false);
        // Replays the saved result through OnBuy, so an owned good gets its plate by the same path
        // as a new purchase. The callback therefore runs once here too, with false if the good is
        // not owned.
        OnBuy(startValue);
    }

    public void LockItem()
    {
        _buyButton?.Active = false;
        _lockObj ??= Templates.ShopLockObj.Copy(Node);
        icon.SetEnabled(false);
    }

    public void UnlockItem()
    {
        _buyButton?.Active = true;
        _lockObj?.Destroy();
        _lockObj = null;
        icon.Material = null;
    }

    public void SetPurchasedUI()
    {
        // A null _buyButton means not set up yet or already finished, so a second call adds no
        // second plate.
        if (_consumable || _buyButton == null) return;
        _buyButton.Destroy();
        _buyButton = null;
        Templates.ShopActionFinishedButton.Copy(buttonRoot).Below<Label>()!.Text = StrPurchased;
    }

    protected override void Created()
    {
        Node.Get<Button>()?.Clicked += () => _lockObj?.Get<ButtonShake>()?.ManualShake();
        var tooltip = Templates.ShopTooltipButton.Copy(Node);
        _tooltipIcon = tooltip.Children[0];
        tooltip.Get<Button>()!.Clicked += () => _tooltipCallback?.Invoke(_tooltipIcon);
    }

    private void OnBuy(bool success)
    {
        if (_lockObj == null && success) SetPurchasedUI();
        _buyCallback?.Invoke(success);
    }
}
