/*
 * Fills a popup with up to three products: health and mana for coins while the hero lacks them,
 * and a gift of coins or gems for a video. Created picks the goods, Sell and Add turn each into a
 * copied template with a price, and the callback given to ShopBaseButton.Pay hands the thing over
 * and writes Sold Out where the price was. A drink counts only when its trail reaches the player
 * info, so _trailTween ties Drink, Close and Destroyed together.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Sells the hero what he has lost, and gives him something for a video. Each thing once.</summary>
public sealed class ShopInGamePopup(Widget productRoot, Button btnClose) : PopupBehaviour
{
    public const string SoldOutString = "Sold Out";
    public const float TrailDuration = 0.9f; // s

    private const float TrailDelay = 0.2f, PulseDuration = 0.15f, PulseScale = 1.05f; // s

    private Tween? _trailTween; // of the last thing bought, which arrives last

    private static Player Hero => MainGame.MainPlayer!;
    private static Widget PlayerInfo => MainGameUI.Instance!.PlayerInfoRoot;

    public static ShopInGamePopup? Create(Node parent) => PopupHelper.Open<ShopInGamePopup>(Templates.ShopInGamePopup, parent);

    public override void Close()
    {
        // The refill is made when the trail arrives, and Destroyed kills the tween. Closing is
        // therefore refused while it is alive, and has to be asked for again afterwards.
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
        // With AdsCoin at 50, a hurt hero is offered 50 coins. An unhurt one is offered 100 where
        // the checkpoint's WatchAdsGem is set, and AdsGem gems where it is not. Hurt is judged
        // once, on opening.
        var amount = isHurt ? gift.AdsCoin : getsCoins ? 2 * gift.AdsCoin : gift.AdsGem;
        Add(getsCoins ? SpriteFactory.GetCoinPackIcon(amount) : SpriteFactory.GetGemPackIcon(amount), $"{amount}", new(BuyType.Video), product =>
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

    private void Sell(ShopInGameItem item, Template effect, Template trail, Action<int> refill) =>
        Add(item.Icon, $"+{item.Value}", new(BuyType.Coin, item.Price), product => Drink(item, effect, trail, refill, product));

    private void Drink(ShopInGameItem item, Template effect, Template trail, Action<int> refill, Node product)
    {
        SoundManager.PlaySound(SoundID.Purchase);
        effect.Create(Node, product.Position);
        var drops = trail.Create(Node, product.Position);
        // Health or mana rises 0.2 + 0.9 = 1.1 seconds after the payment, not with it: the refill
        // stands in OnDone, beside the pulse of the player info.
        _trailTween = drops.MoveTo(PlayerInfo.Position, TrailDuration).Delayed(TrailDelay).InRealTime().OnDone(() =>
        {
            PlayerInfo.ScaleTo(PulseScale, PulseDuration).Looped(2, Loop.BackAndForth).InRealTime();
            drops.Destroy();
            refill(item.Value);
        });
    }

    private void Add(Sprite icon, string value, BuyData price, Action<Node> bought)
    {
        var product = Templates.ShopInGameProduct.Copy(productRoot);
        var (picture, place) = ((Widget)product.Child("_icon")!, (Widget)product.Child("_price")!);
        picture.Get<Image>()!.ShowWhole(icon);
        product.Child("_value")!.Get<Label>()!.Text = value;
        ShopBaseButton.Pay(place, price, success =>
        {
            // A failed payment leaves the price standing, so it can be tried again. After a
            // success all that hangs under it is destroyed, which is what sells each thing only
            // once.
            if (!success) return;
            bought(picture);
            place.DestroyChildren();
            place.Add(Kit.Words(new(SoldOutString, 48, Kit.Quiet)));
        });
    }
}

public static partial class Templates
{
    /// <summary>
    /// The box is 2 wide and 3 high about (-1.5, 1.5), so it reaches from -2.5 to -0.5 across and
    /// stands on the height of the node.
    /// </summary>
    public static readonly Template ShopInGameTruck = new(static () => new Node("ShopTruck")
    {
        new ContactBox(2, 3, -1.5f, 1.5f), new ShopInGameTruck(), new Node("Rig") { new RigView(Art.Truck) { Order = 13 }, new ClipPlayer { First = "Idle" } },
    });

    public static readonly Template ShopInGameProduct = new(static () => new Widget("Product", size: new(332, 428))
    {
        new Image(Art.Cell, Fill.Sliced),
        Glow.Shine("Shine", new(0, 90), 300, Kit.Gold with { A = 0.5f }),
        new Widget("_icon", 76, 30, 180, 180) { Kit.Shown() },
        new Widget("_value", 0, 232, 332, 66) { Kit.Dark("", 60) },
        new Widget("_price", 20, 312, 292, 98),
    });

    // The truck itself: its side is open, and the goods lie in it.
    public static readonly Template ShopInGamePopup = new(static () =>
    {
        // Room for exactly three products of 332 with two gaps of 14: 996 + 28 = 1024. A wider
        // product or a fourth one needs a new width here.
        var products = new Widget("_productRoot", 58, 234, 1024, 428) { new Row(14) };
        var close = new Button();
        return new Widget("ShopInGamePopup", Anchor.Centre, new(42, -75), new(1540, 850))
        {
            new ShopInGamePopup(products, close),
            new Group(),
            Kit.Picture("Shadow", Art.Shadow, 0, 800, 1540, 100),
            Kit.Picture("Truck", Art.ShopTruck, 72, -43, 1492, 888),
            Kit.Picture("Side", Art.Panel, 22, 144, 1096, 552, Fill.Sliced),
            Awning(),
            products,
            Kit.Button("_btnClose", Art.ButtonRed, 1080, 36, 112, 106, close, Kit.Icon(Art.IconClose, 64)),
        };
    });

    // Whole stripes only: it is a little narrower than drawn. Its picture goes on for ever, so the hem is sewn on here.
    private static Widget Awning()
    {
        // Six copies of 240 make 1440, squeezed by 1140 / 1440 so that each stripe is 190 wide.
        // The shift of -150 puts the middle of the cloth at 570, the middle of the awning.
        const float width = 1140, drawn = 6 * 240, hem = 8;
        var cloth = Kit.Picture("Cloth", Art.ShopAwning, (width - drawn) / 2, 0, drawn, 150, Fill.Tiled);
        cloth.Scale = new(width / drawn, 1);
        return new("Awning", 0, 70, width, 150) { cloth, Hem(0, 0, width, hem), Hem(0, 0, hem, 112), Hem(width - hem, 0, hem, 112) };
    }

    private static Widget Hem(float x, float y, float width, float height) =>
        new("Hem", x, y, width, height) { new Image { Tint = Kit.Ink, TakesHits = false } };
}
