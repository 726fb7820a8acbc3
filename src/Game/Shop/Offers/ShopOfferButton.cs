/*
 * Keeps one shop offer on show and sells it. UpdateOffer is the hub: it reads the indexes, state
 * and start time saved in GamePrefs, moves on when the time has run out, and redraws the button.
 * It runs at the start, from the clock tick once the time is up, after a purchase, and when a hero
 * unlock spoils the offer. As long as HardOfferIndex lies inside the hard list, that list supplies
 * the offer; afterwards OfferIndex picks from the general one. OnClick leads through the
 * confirmation popup to OnBuy.
 */
namespace WildFive;

/// <summary>
/// One offer at a time, for as long as a daily gift takes: first those that everybody sees in turn, then others at random. What makes no sense
/// for the player is left out.
/// </summary>
public sealed partial class ShopOfferButton(Widget offerRoot, Image background, Image multipleValue, Image clockBG, Label txtCountDown, ShopBuyButton buyButton)
    : ShopBaseButton
{
    public const float PriceSize = 56;

    private const int Open = -1, Bought = 1;
    private const float BoughtSize = 38;

    private float _remainTime; // s
    private ShopOfferCombo _offer = null!; // chosen when started

    public MainMenuNavigator MainMenuNavigator { private get; set; } = null!; // set by the scene

    private static ShopOfferCombo[] HardOffers => ShopHelper.Config.HardOfferCombos;
    private static ShopOfferCombo[] Offers => ShopHelper.Config.OfferCombos;
    /// <summary>
    /// Open (-1) and 0 both count as not bought; only a positive state does.
    /// </summary>
    private static bool IsBought => GamePrefs.OfferState > 0;

    /// <summary>
    /// A combo passes only if all its offers do. An empty one passes too, as All is true for an
    /// empty sequence.
    /// </summary>
    public static bool IsOfferComboOK(ShopOfferCombo combo) => combo.ShopOffers.All(IsOfferOK);

    /// <summary>
    /// A zone is offered only as the next step: for Value 3, stage 1 of zone 2 must be unlocked and
    /// stage 1 of zone 3 must not. An undefined type is logged and refused.
    /// </summary>
    public static bool IsOfferOK(ShopOffer offer) => offer.Type switch
    {
        ShopOfferType.Star => !PCInfo.IsMaxLevel,
        ShopOfferType.Coin or ShopOfferType.Gem or ShopOfferType.DamageBooster or ShopOfferType.ShieldBooster => true,
        ShopOfferType.ManaBooster => Configs.IsSkillUnlockUse(GamePrefs.SpecialSkillLevel) || GamePrefs.AnyHeroUnlocked,
        ShopOfferType.Permanent => !NonConsumableItemHelper.IsPurchased((NonComsumableItem)offer.Value),
        ShopOfferType.CostumeCombo => !GamePrefs.IsComboOwned(offer.Value),
        ShopOfferType.Hero => !((PlayerType)offer.Value).IsPurchased(),
        ShopOfferType.Zone => !StageDataManager.GetStageData(offer.Value, 1).IsUnlocked && StageDataManager.GetStageData(offer.Value - 1, 1).IsUnlocked,
        _ => WarnUndefined(offer.Type),
    };

    /// <summary>
    /// Steps on at least once, then past combos that do not suit the player, saving the index as it
    /// goes. With 3 hard offers, index 0 and only the last suitable, it returns 2. A result of
    /// HardOffers.Length means that the list is used up, and further calls stay there.
    /// </summary>
    public static int NextHardOfferComboIndex()
    {
        do GamePrefs.HardOfferIndex = Math.Min(GamePrefs.HardOfferIndex + 1, HardOffers.Length);
        while (GamePrefs.HardOfferIndex < HardOffers.Length && !IsOfferComboOK(HardOffers[GamePrefs.HardOfferIndex]));
        return GamePrefs.HardOfferIndex;
    }

    public int GetRandomOfferComboIndex()
    {
        var indexes = Enumerable.Range(0, Offers.Length).ToList();
        indexes.Shuffle();
        // FindIndex gives a place in the shuffled list, not an offer index, hence the second
        // lookup. If no combo suits, the first of the shuffled ones is taken, and OnClick then
        // refuses to sell it.
        return indexes.FindIndex(static i => IsOfferComboOK(Offers[i])) is >= 0 and var found ? indexes[found] : indexes[0];
    }

    /// <summary>
    /// Checks only the range of the saved index, not whether the combo still suits. The caller has
    /// to store the result.
    /// </summary>
    public int FixOfferComboIndex() => GamePrefs.OfferIndex >= 0 && GamePrefs.OfferIndex < Offers.Length ? GamePrefs.OfferIndex : GetRandomOfferComboIndex();

    /// <summary>One that was bought stays until its time is over.</summary>
    public int FixHardOfferComboIndex()
    {
        // The upper bound is Length and not Length - 1, because Length is the valid mark for a
        // finished list.
        GamePrefs.HardOfferIndex = Math.Clamp(GamePrefs.HardOfferIndex, 0, HardOffers.Length);
        if (GamePrefs.HardOfferIndex < HardOffers.Length && !IsBought && !IsOfferComboOK(HardOffers[GamePrefs.HardOfferIndex])) NextHardOfferComboIndex();
        return GamePrefs.HardOfferIndex;
    }

    public void UpdateOffer()
    {
        _remainTime = RemainingTime();
        GamePrefs.OfferIndex = FixOfferComboIndex();
        FixHardOfferComboIndex();
        // Time is up: the clock restarts from now, the state opens again, and both indexes move
        // on, whichever list was in use.
        if (_remainTime <= 0)
        {
            (GamePrefs.OfferTime, GamePrefs.OfferState, _remainTime) = (Helper.CurrentTime(), Open, ShopMiscConfig.DailyRewardSec);
            NextHardOfferComboIndex();
            GamePrefs.OfferIndex = GetRandomOfferComboIndex();
        }
        // Must come after the indexes are settled, since Current reads them.
        _offer = Current();
        ConstructOfferCombo(_offer);
        buyButton.Init(_offer.BuyData, null);
        buyButton.Text.Size = IsBought ? BoughtSize : PriceSize;
        // Comes before ShowBought, so that the sprite and material set there are the last ones
        // written.
        foreach (var image in Node.AllBelow<Image>(inactive: true)) image.SetEnabled(!IsBought);
        if (IsBought) ShowBought();
        else UpdateTimeText();
    }

    public void UpdateTimeText()
    {
        clockBG.Node.Parent!.Active = true;
        txtCountDown.Text = _remainTime.ToShortTimeString();
    }

    public void ResetTimeText() => clockBG.Node.Parent!.Active = false;

    public void OnTick()
    {
        _remainTime = RemainingTime();
        // The clock does not swap the offer beneath an open popup, such as the purchase
        // confirmation. The first tick after it closes catches up.
        if (PopupBehaviour.PopupCount > 0) return;
        if (_remainTime <= 0) UpdateOffer();
        else if (!IsBought) UpdateTimeText();
    }

    public void OnClick()
    {
        if (IsBought || !IsOfferComboOK(_offer)) UINotificationText.Create(Configs.TextNewOfferComingSoon); // nobody pays for what he has by now
        else if (buyButton.IsAffordable()) ConfirmPurchase();
        else buyButton.SolveAffordable(affordable =>
        {
            if (affordable) ConfirmPurchase();
        });
    }

    public void ConfirmPurchase() => ConfirmPurchaseOfferPopup.Create(this, _offer.BuyData, OnBuy);

    public void OnBuy(bool success)
    {
        LogBuyOffer(success);
        if (!success) return;
        // Set before the offer is applied and redrawn: from here on FixHardOfferComboIndex and
        // RerollAnotherOffer leave the offer alone, though the player now owns its content.
        GamePrefs.OfferState = Bought;
        ApplyOfferCombo();
        UpdateOffer();
    }

    /// <summary>
    /// Tells the lists apart by the saved index, so it has to run before UpdateOffer can move that
    /// index.
    /// </summary>
    public static void LogBuyOffer(bool success)
    {
        if (GamePrefs.HardOfferIndex < HardOffers.Length) Manager.LogEventBuyHardOffer(success);
        else Manager.LogEventBuyOffer(success);
    }

    public void OnHeroUnlocked(PlayerType hero) => RerollAnotherOffer();

    /// <summary>
    /// Replaces a hard offer that has become pointless. The start time is not touched, so the next
    /// one gets only the time that is left.
    /// </summary>
    public void RerollAnotherOffer()
    {
        if (IsBought || IsOfferComboOK(_offer)) return;
        var before = GamePrefs.HardOfferIndex;
        if (NextHardOfferComboIndex() != before) GamePrefs.OfferState = Open;
        UpdateOffer();
    }

    protected override void Created()
    {
        Node.Get<UIClock>()!.OnTick += OnTick;
        Node.Get<Button>()!.Clicked += OnClick;
        Messenger.AddListener<PlayerType>(EventID.ShopHeroUnlocked, OnHeroUnlocked);
    }

    protected override void Started() => UpdateOffer();
    protected override void Destroyed() => Messenger.RemoveListener<PlayerType>(EventID.ShopHeroUnlocked, OnHeroUnlocked);

    private static float RemainingTime()
    {
        // Without a saved start the time begins now and is stored. Rounding to whole seconds means
        // that 0.4 s left already counts as over.
        var start = GamePrefs.OfferTime ??= Helper.CurrentTime();
        return (float)Math.Round(ShopMiscConfig.DailyRewardSec - (Helper.CurrentTime() - start).TotalSeconds);
    }

    /// <summary>
    /// With 5 hard offers, index 4 gives the last of them and index 5 falls through to the general
    /// list.
    /// </summary>
    private static ShopOfferCombo Current() =>
        GamePrefs.HardOfferIndex >= 0 && GamePrefs.HardOfferIndex < HardOffers.Length ? HardOffers[GamePrefs.HardOfferIndex]
            : Offers[Math.Max(0, GamePrefs.OfferIndex)];

    private static bool WarnUndefined(ShopOfferType type)
    {
        Log.Warning($"Undefined {nameof(ShopOfferType)}:{type}");
        return false;
    }

    private void ShowBought()
    {
        ResetTimeText();
        foreach (var effects in Node.AllBelow<ShopOfferEffects>()) effects.DestroyAllEffect();
        buyButton.Init(new(BuyType.Free), null); // its price concerns nobody any more
        (buyButton.Text.Text, buyButton.Text.Tint) = ("Purchased", Colour.White);
        (buyButton.Icon.Sprite, buyButton.Icon.Material) = (SpriteFactory.IconTick, null);
    }
}
