namespace WildFive;

/// <summary>Leads the player through the menu: to a page, and there to what he wants or has just won. A new way ends the one before.</summary>
public sealed class MainMenuNavigator : Component
{
    private const float _delayFocusShopGroup = 0.1f, _lookTime = 2; // s
    private const float _stirring = 20; // pixels, more than a hand does from click to click

    private Timeline? _navigateSequence;
    private float _quietTime, _way; // s and pixels since the last click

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
        way.Then(HeroCostumeManager.ScrollToCombo(comboIndex)).Call(() => HeroCostumeManager.BuyCombo(comboIndex, onFinishBuy));
    }

    public void FocusAndUnlockZone(int zoneIndex, Callback? onComplete) =>
        FocusPage(MainMenu.MapPage).Then(StageManager.UnlockZone(zoneIndex)).Call(() => onComplete?.Invoke());
    public void FocusAndUnlockPermanent(int itemIndex, Callback? onComplete) =>
        FocusPage(MainMenu.ShopPage).Then(ShopManager.FocusAndBuyPermanent(itemIndex)).Call(() => onComplete?.Invoke());

    public void FocusAndUnlockCharacter(int characterIndex, Callback? onComplete) => FocusPage(MainMenu.HeroPage).Call(() =>
    {
        HeroSelectHero.SelectCharacter(characterIndex);
        HeroManager.PlayUnlockCharacter(characterIndex, onComplete);
    });

    /// <summary>Further clicks on what led to the shop must buy nothing that passes there or has come to its place.</summary>
    public void SellNothingYet() => (ShopManager.Hears, _quietTime, _way) = (false, 0, 0);

    protected override void Frame()
    {
        if (ShopManager.Hears) return;
        if (Input.PrimaryPressed) (_quietTime, _way) = (0, 0);
        else _way += Input.Pointers.Sum(static pointer => pointer.Delta.Length());
        if (_navigateSequence is not { Alive: true }) ShopManager.Hears = (_quietTime += Clock.Delta) >= _lookTime || _way > _stirring;
    }

    private void FocusShop(int group)
    {
        FocusPage(MainMenu.ShopPage).Rest(_delayFocusShopGroup).Then(ShopManager.FocusGroup(group));
        SellNothingYet();
    }
}
