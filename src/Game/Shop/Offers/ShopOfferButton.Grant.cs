/*
 * Hands over a paid offer in one of two ways. ApplyOfferCombo credits the parts, locks the menu
 * and plays a show for each in turn, every show starting the next through its callback.
 * ApplyOfferComboBackground marks the offer as bought and gives the parts without that chain. Both
 * rely on Credit, which leaves stars out, so stars are paid where they are shown or given.
 */
namespace WildFive;

// How the parts of a paid offer are handed over.
public sealed partial class ShopOfferButton
{
    private const float HandOverTime = 2; // s for each part that only flies

    /// <summary>Everything belongs to the player at once; then it is shown, one after the other, each with the menu's own show.</summary>
    public void ApplyOfferCombo()
    {
        // Sorted by the number of the type, so a zone, coins and stars come out as stars, coins,
        // zone. Parts of the same type keep their order.
        var offers = _offer.ShopOffers.Order().ToList();
        // Before the first show, so that a game closed halfway through has already credited these
        // parts.
        foreach (var offer in offers) Credit(offer);
        MainMenu.Instance?.EnableUI(false);
        ApplyOfferComboContinuous(0, offers);
    }

    public void ApplyOfferComboContinuous(int offerIndex, List<ShopOffer> offers)
    {
        // With three parts the indices 0 to 2 are shown and 3 gives the menu back. An empty list
        // gives it back at once. A part that never calls back would leave the menu locked.
        if (offerIndex >= offers.Count) MainMenu.Instance?.EnableUI(true);
        else ApplyOffer(offers[offerIndex], () => ApplyOfferComboContinuous(offerIndex + 1, offers));
    }

    /// <summary>Only the show, but for stars.</summary>
    public void ApplyOffer(ShopOffer offer, Callback onComplete)
    {
        var place = Node.Position;
        switch (offer.Type)
        {
            case ShopOfferType.Star:
                var (level, levelUp) = (PCInfo.Level, MainMenuLevelUp.Instance!);
                // Set before the stars are added, since the level may rise within that call.
                levelUp.OnCompleteLevelUp = () =>
                {
                    levelUp.OnCompleteLevelUp = null; // the next level is not of this offer
                    onComplete();
                };
                PCInfo.AddStar(offer.Value);
                // A new level has its own show, and the handler above goes on when it ends.
                // Otherwise the handler is taken off and the usual wait follows.
                if (PCInfo.Level != level) return;
                levelUp.OnCompleteLevelUp = null;
                break;
            case ShopOfferType.Coin: Messenger.Broadcast(EventID.AddCoinPos, offer.Value, place); break;
            case ShopOfferType.Gem: Messenger.Broadcast(EventID.AddGemPos, offer.Value, place); break;
            case ShopOfferType.DamageBooster or ShopOfferType.ManaBooster or ShopOfferType.ShieldBooster:
                Messenger.Broadcast(EventID.AddBoosterPos, offer.Value, Kind(offer.Type)!.Value, place);
                break;
            // This and the next three pass onComplete on and return; with a break the wait below
            // would call it a second time.
            case ShopOfferType.Permanent: MainMenuNavigator.FocusAndUnlockPermanent(offer.Value, onComplete); return;
            case ShopOfferType.CostumeCombo: MainMenuNavigator.FocusAndBuyCostume(offer.Value, onComplete); return;
            case ShopOfferType.Hero: MainMenuNavigator.FocusAndUnlockCharacter(offer.Value, onComplete); return;
            case ShopOfferType.Zone: MainMenuNavigator.FocusAndUnlockZone(offer.Value, onComplete); return;
            // An unknown part is reported but still waits and goes on, so the chain does not stop
            // at it.
            default: WarnUndefined(offer.Type); break;
        }
        Node.DelayCall(HandOverTime, onComplete.Invoke, isIndependentUpdate: true);
    }

    /// <summary>At once, without any show.</summary>
    public static void ApplyOfferComboBackground()
    {
        LogBuyOffer(true);
        GamePrefs.OfferState = Bought;
        // Taken in the order of the offer, as no chain of shows depends on sorting here.
        foreach (var offer in Current().ShopOffers) ApplyOfferBackground(offer);
    }

    public static void ApplyOfferBackground(ShopOffer offer)
    {
        switch (offer.Type)
        {
            case ShopOfferType.Star: PCInfo.AddStar(offer.Value); break;
            case ShopOfferType.Coin: Manager.AddCoinDirect(offer.Value); break;
            case ShopOfferType.Gem: Manager.AddGemDirect(offer.Value); break;
            case ShopOfferType.DamageBooster or ShopOfferType.ManaBooster or ShopOfferType.ShieldBooster:
                Manager.AddBoosterDirect(offer.Value, Kind(offer.Type)!.Value);
                break;
            case ShopOfferType.Permanent or ShopOfferType.CostumeCombo or ShopOfferType.Zone: Credit(offer); break;
            // A hero gets more than the credit: a popup presents him, and he becomes the chosen
            // player.
            case ShopOfferType.Hero:
                var hero = (PlayerType)offer.Value;
                Credit(offer);
                UnlockCharacterPopup.Create(hero);
                GamePrefs.PlayerType = hero;
                break;
            default: WarnUndefined(offer.Type); break;
        }
    }

    // Stars come first and pay themselves, for a new level shows itself.
    private static void Credit(ShopOffer offer)
    {
        // Types missing here, stars among them, pass silently; the callers deal with those.
        switch (offer.Type)
        {
            case ShopOfferType.Coin: Manager.CreditCoin(offer.Value); break;
            case ShopOfferType.Gem: Manager.CreditGem(offer.Value); break;
            case ShopOfferType.DamageBooster or ShopOfferType.ManaBooster or ShopOfferType.ShieldBooster:
                GamePrefs.AddTotalBooster(Kind(offer.Type)!.Value, offer.Value);
                break;
            case ShopOfferType.Permanent: NonConsumableItemHelper.SetPurchased((NonComsumableItem)offer.Value, true); break;
            case ShopOfferType.CostumeCombo:
                // One number names both the hat and the shirt of a costume.
                GamePrefs.PurchaseHat(offer.Value);
                GamePrefs.PurchaseShirt(offer.Value);
                break;
            case ShopOfferType.Hero: ((PlayerType)offer.Value).SetPurchased(true); break;
            case ShopOfferType.Zone: StageDataManager.UnlockToStage(offer.Value, 1); break;
        }
    }

    /// <summary>
    /// Null means that the type is no booster, which CreateOfferUI uses as its test. A new booster
    /// needs a line here and in each switch above.
    /// </summary>
    private static Booster? Kind(ShopOfferType type) => type switch
    {
        ShopOfferType.DamageBooster => Booster.Damage,
        ShopOfferType.ManaBooster => Booster.Mana,
        ShopOfferType.ShieldBooster => Booster.Shield,
        _ => null,
    };
}
