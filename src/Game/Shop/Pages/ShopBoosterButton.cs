/*
 * Shows one booster with its stock and either a price or a lock. Construct picks between the two
 * and may be called again when the player's progress changes; _buyButton and _lockObj remember
 * what exists, so a repeat neither doubles nor leaves behind the other look. Purchases and tooltip
 * clicks go out as events, while messages about added boosters are passed to the BoosterBar.
 * Created must have run before Construct, since it finds that bar.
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

    public void Construct(Booster boosterType)
    {
        BoosterType = boosterType;
        icon.Sprite = SpriteFactory.IconBooster(boosterType);
        UpdateCountText(GamePrefs.GetTotalBooster(boosterType));
        // Either the special skill or any unlocked hero is enough to open mana; other boosters are
        // not locked here.
        if (boosterType == Booster.Mana && !Configs.IsSkillUnlockUse(GamePrefs.SpecialSkillLevel) && !GamePrefs.AnyHeroUnlocked) ConstructLockedUI();
        else ConstructNormalUI();
        _boosterBar.Construct(boosterType);
    }

    public void UpdateCountText(int count) => txtAmount.Text = string.Format(null, TextCountFormat, count);

    public void ConstructLockedUI()
    {
        // The price button is destroyed and its field cleared, so that ConstructNormalUI builds a
        // new one later.
        _buyButton?.Destroy();
        _buyButton = null;
        _lockObj ??= Templates.ShopLockObj.Copy(Node);
        icon.SetEnabled(false);
        txtAmount.Node.Parent!.Active = false;
    }

    public void ConstructNormalUI()
    {
        _lockObj?.Destroy();
        _lockObj = null;
        // An existing price button is kept on a repeated call. The lambda reads OnBuyBooster when
        // the purchase ends, so handlers may be added after Construct.
        _buyButton ??= ShopBaseButton.Pay(buttonRoot, ShopHelper.Config.GetBoosterBuyData(BoosterType), success => OnBuyBooster?.Invoke(this, success));
        icon.Material = null;
        txtAmount.Node.Parent!.Active = true;
    }

    public void OnAddBoosterDirect(int count, Booster type)
    {
        // The message reaches the button of every booster, so each has to filter for its own type.
        if (type == BoosterType) _boosterBar.AddDirect(count);
    }

    public void OnAddBoosterPos(int count, Booster type, Vector3 position)
    {
        if (type == BoosterType) _boosterBar.AddLinear(count, position);
    }

    protected override void Created()
    {
        _boosterBar = Node.Get<BoosterBar>()!;
        // Shakes only while a lock exists; otherwise a click on the button itself does nothing
        // here.
        Node.Get<Button>()!.Clicked += () => _lockObj?.Get<ButtonShake>()?.ManualShake();
        btnTooltip.Clicked += () => OnClickTooltip?.Invoke(this);
        Messenger.AddListener<int, Booster>(EventID.AddBoosterDirect, OnAddBoosterDirect);
        Messenger.AddListener<int, Booster, Vector3>(EventID.AddBoosterPos, OnAddBoosterPos);
    }

    protected override void Destroyed()
    {
        // The same method groups as in Created, which is what lets the messenger find the
        // listeners to remove.
        Messenger.RemoveListener<int, Booster>(EventID.AddBoosterDirect, OnAddBoosterDirect);
        Messenger.RemoveListener<int, Booster, Vector3>(EventID.AddBoosterPos, OnAddBoosterPos);
    }
}
