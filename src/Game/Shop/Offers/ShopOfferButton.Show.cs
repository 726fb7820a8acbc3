namespace WildFive;

// What an offer looks like, and how its parts are handed over.
public sealed partial class ShopOfferButton
{
    private const float HandOverTime = 2; // s for each part that only flies

    private static readonly Colour[] _backgrounds = [Colour.Of("#3E8BE0"), Colour.Of("#8B5FD6"), Colour.Of("#D6663A")];

    public void ConstructOfferCombo(ShopOfferCombo combo)
    {
        offerRoot.DestroyChildren();
        var lead = combo.ShopOffers.FirstOrDefault(static offer => offer.Type is ShopOfferType.Hero or ShopOfferType.Zone);
        _uiType = lead?.Type switch { ShopOfferType.Hero => OfferUIType.Hero, ShopOfferType.Zone => OfferUIType.Zone, _ => OfferUIType.Normal };
        background.Tint = _backgrounds[Math.Clamp(combo.MultipleValue, 1, _backgrounds.Length) - 1];
        multipleValue.Text = $"x{combo.MultipleValue}";
        multipleValue.Node.Parent!.Active = combo.MultipleValue > 1;
        foreach (var offer in combo.ShopOffers) CreateOfferUI(offer, offerRoot, isLarge: combo.ShopOffers.Length == 1 || offer == lead);
    }

    public static void CreateOfferUI(ShopOffer offer, Node container, bool isLarge)
    {
        if (Kind(offer.Type) is { } booster)
        {
            Templates.ShopBoosterIcon.Copy(container).Get<ShopBoosterIcon>()!.Construct(SpriteFactory.IconBooster(booster), offer.Value);
            return;
        }
        var entry = (Widget)Templates.OfferEntry.Copy(container);
        if (isLarge) entry.Size *= 1.5f;
        if (IconOf(offer) is { } icon) entry.Below<Image>()!.Sprite = icon;
        else entry.Below<Image>()!.Tint = Colour.Clear;
        if (offer.Type is ShopOfferType.Star or ShopOfferType.Coin or ShopOfferType.Gem) entry.Below<Label>()!.Text = offer.Value.ToPriceString();
    }

    /// <summary>One after the other, each with the menu's own show.</summary>
    public void ApplyOfferCombo()
    {
        var offers = _offer.ShopOffers.Order().ToList();
        MainMenu.Instance?.EnableUI(false);
        ApplyOfferComboContinuous(0, offers);
    }

    public void ApplyOfferComboContinuous(int offerIndex, List<ShopOffer> offers)
    {
        if (offerIndex >= offers.Count) MainMenu.Instance?.EnableUI(true);
        else ApplyOffer(offers[offerIndex], () => ApplyOfferComboContinuous(offerIndex + 1, offers));
    }

    public void ApplyOffer(ShopOffer offer, Callback onComplete)
    {
        var place = Node.Position;
        switch (offer.Type)
        {
            case ShopOfferType.Star:
                var level = PCInfo.Level;
                MainMenuLevelUp.Instance!.OnCompleteLevelUp = onComplete;
                PCInfo.AddStar(offer.Value);
                if (PCInfo.Level != level) return;
                MainMenuLevelUp.Instance.OnCompleteLevelUp = null;
                break;
            case ShopOfferType.Coin: Manager.AddCoinPos(offer.Value, place); break;
            case ShopOfferType.Gem: Manager.AddGemPos(offer.Value, place); break;
            case ShopOfferType.DamageBooster or ShopOfferType.ManaBooster or ShopOfferType.ShieldBooster: Manager.AddBoosterPos(offer.Value, Kind(offer.Type)!.Value, place); break;
            case ShopOfferType.Permanent:
                NonConsumableItemHelper.SetPurchased((NonComsumableItem)offer.Value, true);
                MainMenuNavigator.FocusAndUnlockPermanent(offer.Value, onComplete);
                return;
            case ShopOfferType.CostumeCombo: MainMenuNavigator.FocusAndBuyCostume(offer.Value, onComplete); return;
            case ShopOfferType.Hero: MainMenuNavigator.FocusAndUnlockCharacter(offer.Value, onComplete); return;
            case ShopOfferType.Zone: MainMenuNavigator.FocusAndUnlockZone(offer.Value, onComplete); return;
            default: WarnUndefined(offer.Type); break;
        }
        Node.DelayCall(HandOverTime, onComplete.Invoke, isIndependentUpdate: true);
    }

    /// <summary>At once, without any show.</summary>
    public static void ApplyOfferComboBackground()
    {
        LogBuyOffer(true);
        GamePrefs.OfferState = Bought;
        foreach (var offer in Current().ShopOffers) ApplyOfferBackground(offer);
    }

    public static void ApplyOfferBackground(ShopOffer offer)
    {
        switch (offer.Type)
        {
            case ShopOfferType.Star: PCInfo.AddStar(offer.Value); break;
            case ShopOfferType.Coin: Manager.AddCoinDirect(offer.Value); break;
            case ShopOfferType.Gem: Manager.AddGemDirect(offer.Value); break;
            case ShopOfferType.DamageBooster or ShopOfferType.ManaBooster or ShopOfferType.ShieldBooster: Manager.AddBoosterDirect(offer.Value, Kind(offer.Type)!.Value); break;
            case ShopOfferType.Permanent: NonConsumableItemHelper.SetPurchased((NonComsumableItem)offer.Value, true); break;
            case ShopOfferType.CostumeCombo:
                GamePrefs.PurchaseHat(offer.Value);
                GamePrefs.PurchaseShirt(offer.Value);
                break;
            case ShopOfferType.Hero:
                var hero = (PlayerType)offer.Value;
                hero.SetPurchased(true);
                UnlockCharacterPopup.Create(hero);
                GamePrefs.PlayerType = hero;
                break;
            case ShopOfferType.Zone: StageDataManager.UnlockToStage(offer.Value, 1); break;
            default: WarnUndefined(offer.Type); break;
        }
    }

    private static Booster? Kind(ShopOfferType type) => type switch
    {
        ShopOfferType.DamageBooster => Booster.Damage,
        ShopOfferType.ManaBooster => Booster.Mana,
        ShopOfferType.ShieldBooster => Booster.Shield,
        _ => null,
    };

    private static Sprite? IconOf(ShopOffer offer) => offer.Type switch
    {
        ShopOfferType.Star => SpriteFactory.GetStarPackIcon(offer.Value),
        ShopOfferType.Coin => SpriteFactory.GetCoinPackIcon(offer.Value),
        ShopOfferType.Gem => SpriteFactory.GetGemPackIcon(offer.Value),
        ShopOfferType.Permanent => SpriteFactory.GetPermanentIcon(offer.Value),
        ShopOfferType.CostumeCombo => ShopConfig.Instance.CostumeConfig.GetCombo(offer.Value).ComboIcon,
        ShopOfferType.Hero => SpriteFactory.GetCharacterAvatar((PlayerType)offer.Value),
        ShopOfferType.Zone => SpriteFactory.ZoneIcon(offer.Value),
        _ => null,
    };
}

/// <summary>Shows the offer once more before it is paid.</summary>
public sealed class ConfirmPurchaseOfferPopup(ShopBuyButton shopBuyButton, Node specialOfferRoot) : PopupBehaviour
{
    private Callback<bool>? _buyCallback;
    private bool _buySuccess;

    public static void Create(ShopOfferCombo offer, BuyData buyData, Callback<bool> buyCallback) =>
        PopupHelper.Open<ConfirmPurchaseOfferPopup>(Templates.ConfirmPurchaseOfferPopup)!.Construct(offer, buyData, buyCallback);

    public void Construct(ShopOfferCombo offer, BuyData buyData, Callback<bool> buyCallback)
    {
        _buyCallback = buyCallback;
        foreach (var part in offer.ShopOffers) ShopOfferButton.CreateOfferUI(part, specialOfferRoot, isLarge: false);
        shopBuyButton.Init(buyData, success =>
        {
            _buySuccess = success;
            Close();
        });
    }

    protected override void OnPopupClosed()
    {
        _buyCallback?.Invoke(_buySuccess);
        base.OnPopupClosed();
    }
}

public static partial class Templates
{
    public static readonly Template OfferEntry = new(static () => new Widget("Entry", size: new(150, 150)) { new Widget("Icon", Anchor.Centre, new(0, 14), new(120, 120)) { new Image { TakesHits = false } }, new Widget("Text", Anchor.Bottom, new(0, 16), new(150, 40)) { Kit.Light("", 40) } });

    public static readonly Template ShopBoosterIcon = new(static () =>
    {
        var icons = new Widget("IconRoot", Anchor.Fill);
        for (var i = 0; i < 3; i++) icons.Add(new Widget("Icon", Anchor.Centre, new(40 - 34 * i, 14), new(100, 100)) { new Image { TakesHits = false } });
        icons.Children[^1].Add(new Widget("Text", Anchor.Bottom, new(0, -14), new(100, 40)) { Kit.Light("", 40) });
        return new Widget("ShopBoosterIcon", size: new(190, 150)) { new ShopBoosterIcon(), new Widget("Glow", Anchor.Centre, size: new(190, 150)) { new Image(Art.FxGlow) { TakesHits = false, Tint = new(1, 1, 1, 0.5f) } }, icons };
    });

    public static readonly Template ConfirmPurchaseOfferPopup = new(static () =>
    {
        var root = new Widget("_specialOfferRoot", 60, 150, 840, 220) { new Row(20) };
        var pay = BuyButton("ShopBuyButton", 270, 420, 420, 130, 58);
        return new Widget("ConfirmPurchaseOfferPopup", Anchor.Centre, new(0, 10), new(960, 600))
        {
            new ConfirmPurchaseOfferPopup(pay.Get<ShopBuyButton>()!, root), new Group(), new Image(Art.Panel, Fill.Sliced), Kit.Ribbon("Title", new("SPECIAL OFFER", 60), 90, -40, 780),
            new Widget("Back", 60, 140, 840, 240) { new Image(Art.PanelDark, Fill.Sliced) { TakesHits = false } }, root, pay,
        };
    });

    /// <summary>Stands at the right of the shop.</summary>
    public static readonly Template ShopOfferButton = new(static () =>
    {
        var (root, back, multiple, time) = (new Widget("_offerRoot", 20, 70, 380, 440) { new Grid(new(190, 190), new(0, 20)) }, new Image(Art.Pixel) { TakesHits = false }, Kit.Light("", 56), Kit.Light("", 48));
        var hand = new Widget("Hand", Anchor.Centre, size: new(64, 64)) { new Image(Art.IconClock) { TakesHits = false } };
        var countDown = new Widget("_countDownRoot", 56, 728, 300, 76) { new Image(Art.PanelDark, Fill.Sliced) { TakesHits = false }, new UIClock(hand) { HandRotateEnabled = false }, new Widget("Clock", 4, 6, 64, 64) { hand }, new Widget("Text", 76, 0, 210, 76) { time } };
        var pay = BuyButton("ShopBuyButton", 50, 562, 320, 100, 54);
        pay.Get<Button>()!.Remove();
        pay.Get<ButtonZoom>()!.Remove();
        pay.Get<Image>()!.TakesHits = false;
        return new Widget("ShopOfferButton", 1468, 206, 420, 704)
        {
            new Image(Art.CellChosen, Fill.Sliced), new Button(), new ButtonZoom(), new Widget("_background", Anchor.Fill, size: new(-28, -28)) { back, new Widget("Rays", Anchor.Fill) { new Image(Art.FxRays) { TakesHits = false, Tint = new(1, 1, 1, 0.2f) } } }, root, pay, countDown,
            new Widget("_multipleValue", 290, -40, 140, 140) { new Image(Art.BadgeCount) { TakesHits = false }, Kit.Words(multiple) }, new ShopOfferButton(root, back, multiple, countDown, time, pay.Get<ShopBuyButton>()!),
        };
    });
}
