using System.Numerics;

namespace WildFive;

/// <summary>Sells the hero what he has lost, and gives him something for a video. Each thing once.</summary>
public sealed class ShopInGamePopup(Widget productRoot, Node playerInfoPoint, Button btnClose) : PopupBehaviour
{
    public const string SoldOutString = "Sold Out";
    public const float TrailDuration = 0.9f; // s

    private const float TrailDelay = 0.2f, PulseDuration = 0.15f, PulseScale = 1.05f; // s

    private Tween? _trailTween;

    private static Player Hero => MainGame.MainPlayer!;

    public static ShopInGamePopup? Create(Node parent) => PopupHelper.Open<ShopInGamePopup>(Templates.ShopInGamePopup, parent);

    public override void Close()
    {
        if (_trailTween is not { Alive: true }) base.Close();
    }

    protected override void Created()
    {
        base.Created();
        btnClose.Clicked += Close;
        var (config, isHurt) = (ShopInGameConfig.Instance, Hero.LostHp > 0 || Hero.LostMana > 0);
        if (Hero.LostHp > 0) Sell(config.HPItem(Hero.LostHp), EffectFactory.FXBuyHP, EffectFactory.HPTrail, static value => Hero.Hp += value);
        if (Hero.LostMana > 0) Sell(config.ManaItem(Hero.LostMana), EffectFactory.FXBuyMana, EffectFactory.ManaTrail, static value => Hero.Mana += value);
        var gift = config.GetShopInGameStageData(GamePrefs.CurrentZone, GamePrefs.CurrentStage);
        var getsCoins = isHurt || StageDataManager.GetCheckpoint().WatchAdsGem;
        var amount = isHurt ? gift.AdsCoin : getsCoins ? 2 * gift.AdsCoin : gift.AdsGem;
        Add(getsCoins ? SpriteFactory.GetCoinPackIcon(amount) : SpriteFactory.GetGemPackIcon(amount), amount, new(BuyType.Video), product =>
        {
            if (getsCoins) Manager.AddCoinPos(amount, product.Position);
            else Manager.AddGemPos(amount, product.Position);
        });
    }

    protected override void Destroyed()
    {
        _trailTween.SafeKill();
        base.Destroyed();
    }

    protected override void OnClickPopupBackground() { }

    private void Sell(ShopInGameItem item, Template effect, Template trail, Action<int> refill) => Add(item.Icon, 0, new(BuyType.Coin, item.Price), product =>
    {
        SoundManager.PlaySound(SoundID.Purchase);
        effect.Create(Node, product.Position);
        var drops = trail.Create(Node, product.Position);
        _trailTween = drops.MoveTo(playerInfoPoint.Position, TrailDuration).Delayed(TrailDelay).InRealTime().OnDone(() =>
        {
            playerInfoPoint.ScaleTo(PulseScale, PulseDuration).Looped(2, Loop.BackAndForth).InRealTime();
            drops.Destroy();
            refill(item.Value);
            _trailTween = null;
        });
    });

    private void Add(Sprite icon, int value, BuyData price, Action<Node> bought)
    {
        var product = Templates.ShopInGameProduct.Copy(productRoot);
        var (picture, place) = (product.Children[0], (Widget)product.Children[1]);
        picture.Get<Image>()!.Sprite = icon;
        if (value > 0) picture.Add(Kit.Words(Kit.Light($"{value}", 50), y: -100));
        ShopBaseButton.Pay(place, price, success =>
        {
            if (!success) return;
            bought(picture);
            place.DestroyChildren();
            Templates.ShopFinished.Copy(place).Below<Label>()!.Text = SoldOutString;
        });
    }
}

public static partial class Templates
{
    public static readonly Template ShopInGameTruck = new(static () => new Node("ShopTruck")
    {
        new ContactBox(2, 3, -1.5f, 1.5f), new ShopInGameTruck(), new Node("Rig") { new RigView(Art.Truck) { Order = 13 }, new ClipPlayer { First = "Idle" } },
    });

    public static readonly Template ShopInGameProduct = new(static () => new Widget("Product", size: new(330, 460))
    {
        new Widget("_icon", 65, 40, 200, 200) { new Image { TakesHits = false } },
        new Widget("_price", 25, 330, 280, 100),
        new Image(Art.Cell, Fill.Sliced),
    });

    public static readonly Template ShopInGamePopup = new(static () =>
    {
        var products = new Widget("_productRoot", 60, 130, 1080, 460) { new Row(30) };
        var point = new Widget("_playerInfoPoint", -120, -60, 10, 10);
        var close = new Button();
        return new Widget("ShopInGamePopup", Anchor.Centre, new(0, -20), new(1200, 660))
        {
            new ShopInGamePopup(products, point, close),
            new Group(),
            new Image(Art.Panel, Fill.Sliced),
            Kit.Ribbon("Title", new("TRUCK SHOP", 62), 200, -50, 800),
            products,
            point,
            Kit.Button("_btnClose", Art.ButtonRed, 1120, -40, 112, 106, close, Kit.Icon(Art.IconClose, 64)),
        };
    });
}
