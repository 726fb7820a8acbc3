/*
 * Builds the screen of a lost stage and the clips that move it. Build makes the component with its
 * controls, then the tree around them, while VideoTruck and GemTruck fill in the two revive
 * buttons as they build their trucks. The clips find the scenery, the heart and the trucks by node
 * name, so these names must match in both places. The component's other half plays the clips by
 * their names and waits for their lengths.
 */
using System.Numerics;

namespace WildFive;

public sealed partial class LoseGameUI
{
    private ClipPlayer _animator = null!; // all set by the template
    private Label _txtCountDown = null!;
    private Button _btnReplay = null!, _btnStageSelection = null!;
    private TruckButton _btnWatchAds = null!, _btnPurchaseRevive = null!;
    private Widget _bottomUI = null!, _shopButtonRoot = null!;
    private Group _bottomCanvasGroup = null!;
    private TouchPanel _countDownTouchPanel = null!;
    private readonly Widget _goOn = Kit.GoOn(0, -76, "Double-click to give up");

    /// <summary>
    /// Fills all the fields the component needs before the tree is returned, so its later Created
    /// and Started can use them without a check for null.
    /// </summary>
    internal static Node Build()
    {
        // Each clip gives three values for its share of time from 0 to 1: the heart's scale, how
        // far the trucks are away, and the scenery's alpha. Arrive has the scenery full after a
        // quarter, as 4 * 0.25 = 1; ComeBack holds it until three quarters and Leave until half,
        // then both fade it to 0.
        var screen = new LoseGameUI
        {
            _txtCountDown = Kit.Light("", 240),
            _btnReplay = new(),
            _btnStageSelection = new(),
            _countDownTouchPanel = new(),
            _bottomCanvasGroup = new(),
            _shopButtonRoot = new("_shopButtonRoot", size: new(140, 140)),
            _animator = new(new(
                Moves("Arrive", 0.8f, static share => (Eases.OutBack(share), 1 - Eases.OutQuad(share), 4 * share)),
                Moves("Endtime", 0.5f, static share => (1 - Eases.InBack(share), Eases.InQuad(share), 1)),
                Moves("ComeBack", 0.9f,
                    static share => (1 + 0.3f * MathF.Sin(share * MathF.PI * 3) * (1 - share) - share * share, Eases.InQuad(share), 4 - 4 * share)),
                Moves("Leave", 0.5f, static share => (0, 1, 2 - 2 * share))),
                new(new ClipState("Arrive"), new("Endtime"), new("ComeBack"), new("Leave"))),
        };
        // Built after the component, not in its initializer, because it hangs the component's own
        // buttons and group into the tree.
        screen._bottomUI = new("_bottomUI", 560, 400, 800, 170) // where the heart was
        {
            screen._bottomCanvasGroup,
            new Widget("Row", Anchor.Fill)
            {
                new Row(40),
                Kit.Button("_btnReplay", Art.ButtonGreen, 0, 0, 370, 140, screen._btnReplay, Kit.Icon(Art.IconRestart, 70, x: -110),
                    Kit.Words(Kit.Light("Replay", 58), x: 40)),
                Kit.Button("_btnStageSelection", Art.ButtonBlue, 0, 0, 370, 140, screen._btnStageSelection, Kit.Icon(Art.IconMap, 70, x: -64),
                    Kit.Words(Kit.Light("Map", 58), x: 40)),
                screen._shopButtonRoot,
            },
        };
        // The clear image gives the touch panel an area as large as the screen. The heart's
        // picture takes no hits, so it does not catch the taps meant for the count.
        return new Widget("LoseTruckUI", Anchor.Fill)
        {
            screen, screen._animator, new Widget("_countDownTouchPanel", Anchor.Fill) { new Image { Tint = Colour.Clear }, screen._countDownTouchPanel },
            new Widget("Scenery", Anchor.Fill)
            {
                new Group(),
                Glow.Of("Glow", new(0, 110), 2400, Glow.Revive, speed: -5),
                Templates.EndFloor(),
                Kit.Picture("Shadow", Art.Shadow, 780, 976, 360, 50),
                Kit.Figure("Hero", PlayerSkinConfig.Figure(GamePrefs.PlayerType), "down", 0, -448, 2.4f),
                Kit.Figure("Stars", new RigView(Art.FxDizzy), "Dizzy", -190, -190, 1.6f),
            },
            new Widget("Heart", 729, 159, 462, 400)
            {
                new Image(Art.ReviveHeart) { TakesHits = false },
                new Widget("_txtCountDown", Anchor.Centre, new(0, 12)) { screen._txtCountDown },
            },
            screen._goOn, screen.VideoTruck(), screen.GemTruck(), screen._bottomUI,
        };
    }

    // The heart beats in the middle, the trucks come from both sides.
    private static Clip Moves(string name, float length, Func<float, (float Heart, float Away, float Scenery)> at) => new(name, length)
    {
        Moves = (screen, share) =>
        {
            // Away 0 puts the trucks at 342 and 1578, their places when built; away 1 puts them at
            // -358 and 2278. Half a truck is 820 * 0.76 / 2, about 312, so both are then off a
            // floor 1920 wide. An alpha above 1 is cut to 1, which lets a clip hold the scenery
            // full for a while.
            var (heart, away, scenery) = at(share);
            screen.Child("Scenery")!.Get<Group>()!.Alpha = Math.Min(1, scenery);
            screen.Child("Heart")!.Scale = new Vector2(Math.Max(0, heart));
            ((Widget)screen.Child("_btnWatchAds")!).SetAnchoredPositionX(342 - 700 * away);
            ((Widget)screen.Child("_btnPurchaseRevive")!).SetAnchoredPositionX(1578 + 700 * away);
        },
    };

    private Widget VideoTruck()
    {
        var (icon, button) = (new Image(Art.IconVideo) { TakesHits = false }, new Button());
        // Sets the field as it builds, so Build must call this before anything reads _btnWatchAds.
        _btnWatchAds = new(icon) { Button = button };
        return Templates.Truck("_btnWatchAds", 342, 0.76f, button, _btnWatchAds, Kit.Picture("Heart", Art.ReviveHeart, 80, 128, 127, 110),
            new Widget("Video", 232, 134, 100, 100) { icon });
    }

    private Widget GemTruck()
    {
        var (icon, price, button) = (new Image(Art.IconGem) { TakesHits = false }, Kit.Light("", 76), new Button());
        _btnPurchaseRevive = new(icon) { Button = button };
        // The negative size mirrors only the truck's figure. The offer is added to the widget,
        // which is not mirrored, so the price stays readable.
        var truck = Templates.Truck("_btnPurchaseRevive", 1578, -0.76f, button, _btnPurchaseRevive);
        truck.Add(Kit.Picture("Heart", Art.ReviveHeart, 250, 128, 127, 110));
        truck.Add(new Widget("Gem", 380, 142, 84, 84) { icon });
        truck.Add(new Widget("_txtPrice", 456, 132, 96, 104) { price });
        // Has to sit on the same node as the TruckButton: Started gets it from there to set the
        // price and the answer to a purchase.
        truck.Add(new ShopBuyButton(icon, price));
        return truck;
    }
}

public static partial class Templates
{
    public static readonly Template LoseTruckUI = new(LoseGameUI.Build);
}
