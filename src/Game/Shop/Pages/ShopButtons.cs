/*
 * Holds the goods buttons of the shop, their common base and small decorations. The buttons get
 * their price from ShopBaseButton.Pay, which puts a buy button into a given root and reports the
 * outcome through a callback; they pass it on as an event or callback and leave the granting of
 * goods to the listener. When nothing is left to buy, a finished label takes the place of the
 * price. The fields that hold created nodes tell what is on show, so that repeated calls do not
 * stack them.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A booster with its price, and how many the player has. Mana is of no use before the special skill.</summary>
public sealed class ShopBoosterButton(Image icon, Label txtAmount, Button btnTooltip, Widget buttonRoot) : Component
{
    public const string TextCountFormat = "x{0}";

    private BoosterBar _boosterBar = null!; // found when created
    private Node? _buyButton, _lockObj;

    public event Callback<ShopBoosterButton, bool>? OnBuyBooster;
    public event Callback<ShopBoosterButton>? OnClickTooltip;

    public Booster BoosterType { get; private set; }
    public Node TooltipButtonTransform => btnTooltip.Node.Children[0];

    /// <summary>
    /// Can be called again to refresh the count and the lock, but only after Created, which finds
    /// the BoosterBar used at the end.
    /// </summary>
    public void Construct(Booster boosterType)
    {
        BoosterType = boosterType;
        icon.Sprite = SpriteFactory.IconBooster(boosterType);
        UpdateCountText(GamePrefs.GetTotalBooster(boosterType));
        // Mana stays locked only while the special skill is not usable and no hero is unlocked;
        // one of the two opens it.
        if (boosterType == Booster.Mana && !Configs.IsSkillUnlockUse(GamePrefs.SpecialSkillLevel) && !GamePrefs.AnyHeroUnlocked) ConstructLockedUI();
        else ConstructNormalUI();
        _boosterBar.Construct(boosterType);
    }

    public void UpdateCountText(int count) => txtAmount.Text = $"x{count}";

    public void ConstructLockedUI()
    {
        // Cleared as well as destroyed, because ConstructNormalUI builds a price button only when
        // the field is null.
        _buyButton?.Destroy();
        _buyButton = null;
        _lockObj ??= Templates.ShopLock.Copy(Node);
        icon.SetEnabled(false);
        txtAmount.Node.Parent!.Active = false;
    }

    public void ConstructNormalUI()
    {
        _lockObj?.Destroy();
        _lockObj = null;
        // The event is looked up when the purchase ends and not here, so a handler added after
        // Construct is still called.
        _buyButton ??= ShopBaseButton.Pay(buttonRoot, ShopHelper.Config.GetBoosterBuyData(BoosterType), success => OnBuyBooster?.Invoke(this, success));
        icon.Material = null;
        txtAmount.Node.Parent!.Active = true;
    }

    public void OnAddBoosterDirect(int count, Booster type)
    {
        // All booster buttons hear the message; only the one of the matching type acts on it.
        if (type == BoosterType) _boosterBar.AddDirect(count);
    }

    public void OnAddBoosterPos(int count, Booster type, Vector3 position)
    {
        if (type == BoosterType) _boosterBar.AddLinear(count, position);
    }

    protected override void Created()
    {
        _boosterBar = Node.Get<BoosterBar>()!;
        Node.Get<Button>()!.Clicked += () => _lockObj?.Get<ButtonShake>()?.ManualShake();
        btnTooltip.Clicked += () => OnClickTooltip?.Invoke(this);
        Messenger.AddListener<int, Booster>(EventID.AddBoosterDirect, OnAddBoosterDirect);
        Messenger.AddListener<int, Booster, Vector3>(EventID.AddBoosterPos, OnAddBoosterPos);
    }

    protected override void Destroyed()
    {
        // Listeners are matched by type arguments and handler, so these lines have to mirror those
        // in Created.
        Messenger.RemoveListener<int, Booster>(EventID.AddBoosterDirect, OnAddBoosterDirect);
        Messenger.RemoveListener<int, Booster, Vector3>(EventID.AddBoosterPos, OnAddBoosterPos);
    }
}

/// <summary>A pack that can be bought again and again.</summary>
public sealed class ShopConsumableButton(Image imgIcon, Label txtAmount, Button btnTooltip, Widget buttonRoot) : Component
{
    public event Callback<bool>? OnBuy;
    public event Callback<Node>? OnClickTooltip;

    public void Construct(Sprite icon, string strAmount, BuyData buyData)
    {
        (imgIcon.Sprite, txtAmount.Text) = (icon, strAmount);
        // Adds a buy button below buttonRoot. It stays after a purchase, so the pack can be bought
        // again, until ConstructMaxUI clears it.
        ShopBaseButton.Pay(buttonRoot, buyData, success => OnBuy?.Invoke(success));
    }

    /// <summary>Nothing to buy any more. What is not given stays as it is.</summary>
    public void ConstructMaxUI(Sprite? icon, string strAmount)
    {
        // Takes the price button away first, so that the finished label does not lie on top of it.
        buttonRoot.DestroyChildren();
        if (icon != null) imgIcon.Sprite = icon;
        // An empty text means keep the old one, as null does for the icon.
        if (strAmount != "") txtAmount.Text = strAmount;
        Templates.ShopFinished.Copy(buttonRoot).Below<Label>()!.Text = ExpBar.StrMaxLevel;
    }

    protected override void Created() => btnTooltip.Clicked += () => OnClickTooltip?.Invoke(btnTooltip.Node.Children[0]);
}

/// <summary>Something that is bought once.</summary>
public sealed class ShopNonComsumableButton(Image imgIcon, Button btnTooltip, Widget buttonRoot) : Component
{
    public const string PurchasedText = "Purchased";

    /// <summary>
    /// Remembers that the finished label is already up, so that UpdateItem does not build it twice.
    /// </summary>
    private bool _isPurchased;

    public event Callback<bool>? OnBuy;
    public event Callback<Node>? OnClickTooltip;

    public void Construct(Sprite icon, BuyData buyData, bool isPurchased)
    {
        (imgIcon.Sprite, _isPurchased) = (icon, isPurchased);
        if (isPurchased) ConstructPurchasedUI();
        else ShopBaseButton.Pay(buttonRoot, buyData, success => OnBuy?.Invoke(success));
    }

    public void ConstructPurchasedUI()
    {
        buttonRoot.DestroyChildren();
        Templates.ShopFinished.Copy(buttonRoot).Below<Label>()!.Text = PurchasedText;
    }

    /// <summary>
    /// Goes one way only: false is ignored, and so is a second true. A bought item cannot return to
    /// its price.
    /// </summary>
    public void UpdateItem(bool isPurchased)
    {
        if (!isPurchased || _isPurchased) return;
        _isPurchased = true;
        ConstructPurchasedUI();
    }

    protected override void Created() => btnTooltip.Clicked += () => OnClickTooltip?.Invoke(btnTooltip.Node.Children[0]);
}

/// <summary>Pops into its grid.</summary>
public abstract class ShopBaseButton : Component
{
    public const float ShowDelayBetweenColumn = 0.08f, ShowDelayBetweenRow = 0.05f, ShowDuration = 0.6f, ShowScaleSize = 0.7f; // s

    private const int Columns = 4;
    private const float TextShare = 0.48f, IconShare = 0.6f; // of a button's height

    private float _showDelay; // s

    /// <summary>A price that fills its place.</summary>
    public static Node Pay(Widget root, BuyData price, Callback<bool> callback)
    {
        var button = (Widget)Templates.ShopBuyButton.Copy(root);
        (button.Anchor, button.Place, button.SizeDelta) = (Anchor.Fill, default, default);
        var pay = button.Get<ShopBuyButton>()!;
        pay.Init(price, callback);
        // Follows the height of root: at a height of 100 the text gets size 48 and the icon 60.
        // The root must therefore have its size by now.
        pay.Text.Size = TextShare * root.Size.Y;
        ((Widget)pay.Icon.Node).Size = new(IconShare * root.Size.Y);
        return button;
    }

    /// <summary>
    /// Runs diagonally through the grid of four columns: index 6 is column 2 of row 1 and waits 2 *
    /// 0.08 + 0.05 = 0.21 s.
    /// </summary>
    public void SetShowDelay(int index) => _showDelay = ShowDelayBetweenColumn * (index % Columns) + ShowDelayBetweenRow * (index / Columns);

    public void PlayShow()
    {
        // A hidden button is left as it is and not shrunk to the starting scale.
        if (!Node.ActiveInTree) return;
        Node.KillTweens();
        Node.Scale = new(ShowScaleSize);
        Node.ScaleTo(1, ShowDuration).Delayed(_showDelay).Eased(Eases.OutBack);
    }
}

/// <summary>A general good: with a price, bought, or locked.</summary>
public sealed class ShopMiscButton(Image icon, Widget buttonRoot) : ShopBaseButton
{
    public const string StrPurchased = "Purchased";

    private Callback<bool>? _buyCallback;
    private Callback<Node>? _tooltipCallback;
    private bool _consumable = true;
    private Node? _buyButton, _lockObj, _tooltipIcon;

    /// <summary>
    /// Builds the price button in any case, even for something already owned; InitNonConsumable
    /// replaces it afterwards. Both callbacks may be null.
    /// </summary>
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
        // Takes the path of a real purchase to show an owned item as bought. The buy callback is
        // thus also called during setup, with startValue, be it true or false. Init has to come
        // first, as it sets the fields that this path reads.
        OnBuy(startValue);
    }

    public void LockItem()
    {
        // The price button is only hidden, so that UnlockItem can bring it back with its callback.
        // It is null once the item was bought.
        _buyButton?.Active = false;
        _lockObj ??= Templates.ShopLock.Copy(Node);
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
        // Consumables keep their price. The null check makes a second call harmless, as the button
        // is gone after the first.
        if (_consumable || _buyButton == null) return;
        _buyButton.Destroy();
        _buyButton = null;
        Templates.ShopFinished.Copy(buttonRoot).Below<Label>()!.Text = StrPurchased;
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
        // While the lock exists, a success does not change the look, but the callback still hears
        // of it.
        if (_lockObj == null && success) SetPurchasedUI();
        _buyCallback?.Invoke(success);
    }
}

/// <summary>A heap of boosters in an offer, with a glow behind it that is as wide as the heap.</summary>
public sealed class ShopBoosterIcon : Component
{
    public const string NumberFormat = "x{0}";

    private const float GlowEdge = 15; // units

    public void Construct(Sprite sprite, int count)
    {
        var (root, glow) = (Node.Child("IconRoot")!, (Widget)Node.Child("Glow")!);
        // Brings the positions up to date, as the width of the glow is worked out from them below.
        root.Get<Layout>()?.Settle();
        for (var i = 0; i < root.Children.Count; i++)
        {
            root.Children[i].Get<Image>()!.Sprite = sprite;
            // Hides from the front, so the last icon, which carries the label, stays as long as
            // count is at least 1. With 5 icons and a count of 3, the first two are hidden; a
            // count of 8 shows all 5, and only the label tells the real number.
            root.Children[i].Active = root.Children.Count - i <= count;
        }
        var (first, last) = ((Widget)root.Children[0], (Widget)root.Children[^1]);
        var text = last.Below<Label>(inactive: true)!;
        text.Text = $"x{count}";
        // From the left edge of the first icon to the right edge of the last, plus the margin.
        // Centres at -40 and 40 with widths of 20 give |-50 - 50| + 15 = 115.
        glow.Size = glow.Size with { X = Math.Abs(first.Place.X - first.Size.X / 2 - (last.Place.X + last.Size.X / 2)) + GlowEdge };
        root.Get<Layout>()?.Settle(); // without those that are hidden
        // Cancels the sideways offset of the last icon: if that sits at 30, the label goes to -30.
        // It must follow the second Settle, which can move the icon.
        text.Node.LocalPosition = text.Node.LocalPosition with { X = -last.LocalPosition.X };
    }
}

/// <summary>Beats like a heart.</summary>
public sealed class ShopFreeObj : Component
{
    public const float ScaleFactor = 1.1f, ScaleDuration = 0.3f; // s

    protected override void Started() => Node.ScaleTo(ScaleFactor, ScaleDuration).Eased(Eases.Linear).Looped(Tween.Endless, Loop.BackAndForth);
}

/// <summary>Bobs up and down.</summary>
public sealed class ShopUpgradableObj : Component
{
    public const float MoveHeight = 20, MoveDuration = 0.3f; // units; s

    /// <summary>
    /// The goal is reckoned from the height at the start: a node at 10 swings between 10 and 30.
    /// </summary>
    protected override void Started() =>
        Node.MoveLocalYTo(Node.LocalPosition.Y + MoveHeight, MoveDuration).Eased(Eases.Linear).Looped(Tween.Endless, Loop.BackAndForth);
}
