namespace WildFive;

/// <summary>Shows a price, takes it, and says whether it was paid. Everything that is sold goes through one of these.</summary>
public class ShopBuyButton(Image icon, Label text) : Component
{
    public const string WatchAdsString = "Watch";
    public static readonly Colour CantBuyColor = Colour.Of("#FE4F01");

    private MessengerListener? _purse;

    public Callback<bool>? BuyCallback { private get; set; }
    public BuyData? BuyData { get; private set; }

    /// <summary>Whether coins that are missing can be had for gems.</summary>
    public bool TakesGemsForCoins { private get; set; } = true;
    public Label Text => text;
    public Image Icon => icon;

    /// <param name="buyCallback">Without one, a click does what it did before.</param>
    public void Init(BuyData buyData, Callback<bool>? buyCallback)
    {
        MessengerListener.Remove(ref _purse);
        (BuyData, BuyCallback) = (buyData, buyCallback);
        switch (buyData.Type)
        {
            case BuyType.Coin:
                Show(SpriteFactory.IconCoinPrice, buyData.Coin.ToPriceString());
                MessengerListener.Add<int>(ref _purse, EventID.CoinChanged, OnCoinChanged);
                Tint();
                break;
            case BuyType.Gem:
                Show(SpriteFactory.IconGem, buyData.Gem.ToPriceString());
                MessengerListener.Add<int>(ref _purse, EventID.GemChanged, OnGemChanged);
                Tint();
                break;
            case BuyType.Video: Show(SpriteFactory.IconWatchAds, WatchAdsString); break;
        }
        if (buyCallback == null) return;
        var button = Node.Get<Button>()!;
        button.RemoveListeners();
        button.Clicked += Buy;
    }

    public void Buy()
    {
        if (BuyData is not { } price || AdsManager.IsShowingAds) return; // a video may be about to give the same
        if (price.Type == BuyType.Video)
        {
            AdsManager.ShowRewardedVideo(result => BuyCallback?.Invoke(result.IsRewarded()), lazyCheck: true);
            return;
        }
        if (!price.CanBuy)
        {
            SolveAffordable(affordable =>
            {
                if (affordable) Buy();
                else BuyCallback?.Invoke(false);
            });
            return;
        }
        if (price.Type == BuyType.Coin) Manager.AddCoinDirect(-price.Coin);
        if (price.Type == BuyType.Gem) Manager.AddGemDirect(-price.Gem);
        BuyCallback?.Invoke(true);
        GameDataManager.SaveLocal();
    }

    /// <summary>Offers what is missing, where it can be had. Pays nothing itself.</summary>
    /// <param name="onFinish">Whether the price can be paid now.</param>
    public void SolveAffordable(Callback<bool> onFinish)
    {
        if (BuyData is not { } price) return;
        if (price.CanBuy) onFinish(true);
        else if (price.Type == BuyType.Gem)
        {
            Manager.ShowBuyGemPopup(price.Gem - GamePrefs.Gem);
            onFinish(false);
        }
        else if (price.Type == BuyType.Coin && !TakesGemsForCoins)
        {
            Manager.ShowBuyCoinPopup(price.Coin - GamePrefs.Coin);
            onFinish(false);
        }
        else if (price.Type == BuyType.Coin)
            MessagePopup.CreateBuyMissingCoin(price.Coin - GamePrefs.Coin, GameManager.MainCanvas?.Node, () => onFinish(price.CanBuy));
    }

    public bool IsAffordable() => BuyData?.CanBuy ?? false;

    public void OnCoinChanged(int coin) => Tint();
    public void OnGemChanged(int gem) => Tint();

    protected override void Destroyed() => MessengerListener.Remove(ref _purse);

    private void Show(Sprite currency, string amount) => (icon.Sprite, icon.Node.Active, text.Text) = (currency, true, amount);

    private void Tint() => text.Tint = IsAffordable() ? Colour.White : CantBuyColor;
}
