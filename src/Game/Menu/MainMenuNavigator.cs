/*
 * Strings menu animations into one timeline, the way. FocusPage ends the old way and starts a new
 * one with the move to a page; the other methods append scrolling, choosing, buying or unlocking
 * to it. Steps that need the page in place belong in a Call, which runs when the timeline gets
 * there.
 */
namespace WildFive;

/// <summary>Leads the player through the menu: to a page, and there to what he wants or has just won. A new way ends the one before.</summary>
public sealed class MainMenuNavigator : Component
{
    private const float _delayFocusShopGroup = 0.1f; // s

    private Timeline? _navigateSequence;

    // All set by the scene
    public MainMenuSelectPage MenuSelectPage { get; set; } = null!;
    public ShopManager2 ShopManager { get; set; } = null!;
    public StageSelectionManager StageManager { get; set; } = null!;
    public HeroSelectionSelectHero HeroSelectHero { get; set; } = null!;
    public HeroSelectionHeroManager HeroManager { get; set; } = null!;
    public HeroSelectionSelectTab HeroSelectTab { get; set; } = null!;
    public HeroSelectionCostumeManager HeroCostumeManager { get; set; } = null!;

    public Timeline FocusPage(int pageIndex)
    {
        _navigateSequence.SafeKill();
        // SelectPage runs right here, so the tab is marked as chosen at once, and only the
        // movement is part of the way.
        return _navigateSequence = new Timeline().Then(MenuSelectPage.SelectPage(pageIndex));
    }

    public void FocusShopCoin() => FocusShop(ShopManager2.Coins);
    public void FocusShopGem() => FocusShop(ShopManager2.Gems);
    public void FocusShopStar() => FocusShop(ShopManager2.Stars);

    public void FocusAndBuyCostume(int comboIndex, Callback? onFinishBuy)
    {
        var way = FocusPage(MainMenu.HeroPage).Call(() =>
        {
            HeroSelectHero.SelectCharacter((int)PlayerType.Alex);
            HeroSelectTab.SelectTab(HeroSelectionSelectTab.Tab.Costume);
        });
        // ScrollToCombo is called while the way is being built; the choice of hero and tab above
        // runs only on arrival.
        way.Then(HeroCostumeManager.ScrollToCombo(comboIndex)).Call(() => HeroCostumeManager.BuyCombo(comboIndex, onFinishBuy));
    }

    public void FocusAndUnlockZone(int zoneIndex, Callback? onComplete) =>
        FocusPage(MainMenu.MapPage).Then(StageManager.UnlockZone(zoneIndex)).Call(() => onComplete?.Invoke());
    public void FocusAndUnlockPermanent(int itemIndex, Callback? onComplete) =>
        FocusPage(MainMenu.ShopPage).Then(ShopManager.FocusAndBuyPermanent(itemIndex)).Call(() => onComplete?.Invoke());

    /// <summary>
    /// The callback is handed on to the unlocking, since the way itself ends as soon as that has
    /// begun.
    /// </summary>
    public void FocusAndUnlockCharacter(int characterIndex, Callback? onComplete) => FocusPage(MainMenu.HeroPage).Call(() =>
    {
        HeroSelectHero.SelectCharacter(characterIndex);
        HeroManager.PlayUnlockCharacter(characterIndex, onComplete);
    });

    /// <summary>
    /// The sales pause receives the entire way: the move, a rest of 0.1 s and the scroll to the
    /// group.
    /// </summary>
    private void FocusShop(int group) =>
        ShopManager.SalesPause.Begin(FocusPage(MainMenu.ShopPage).Rest(_delayFocusShopGroup).Then(ShopManager.FocusGroup(group)));
}
