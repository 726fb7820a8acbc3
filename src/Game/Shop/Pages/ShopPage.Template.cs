/*
 * Lays out the shop page and the cells on it. Each cell template first makes the images, labels
 * and other parts that its script must reach, then hands the same objects to the script's
 * constructor and to the widget tree, so both must be kept in step. Cells that are paid for get an
 * empty root from Price, which is filled when the good is set up. ShopPage.Build joins the groups,
 * the scrolling list and the manager, and returns the page together with its manager.
 */
using System.Numerics;

namespace WildFive;

public static partial class Templates
{
    /// <summary>
    /// Size of one cell. Four of them and three gaps of 12 make 4 * 290 + 36 = 1196, exactly the
    /// width of ShopGrid and of the list, so a wider cell would break the row of four.
    /// </summary>
    private static readonly Vector2 Good = new(290, 318);

    public static readonly Template ShopTitle = new(static () => new Widget("ShopTitle", size: new(1196, 80))
    {
        new Widget("Text", 6, 14, 1190, 66) { new Label("", 70, Colour.Of("#FFF3DC"), Kit.Ink) { Align = Anchor.Left, Raised = true } },
    });
    public static readonly Template ShopGrid =
        new(static () => new Widget("Grid", size: new(1196, 330)) { new Grid(Good, new(12, 12)) { Align = Anchor.TopLeft } });
    /// <summary>
    /// The image lets clicks through to the cell's own Button, whose handler in ShopMiscButton
    /// finds this ButtonShake and shakes the lock.
    /// </summary>
    public static readonly Template ShopLockObj =
        new(static () => new Widget("Lock", Anchor.Bottom, new(0, 66), new(92, 92)) { new Image(Art.IconLock) { TakesHits = false }, new ButtonShake() });
    /// <summary>
    /// The label starts empty; ShopMiscButton and ShopNonComsumableButton look it up with Below and
    /// write their text, so a second label here could be taken for it.
    /// </summary>
    public static readonly Template ShopActionFinishedButton = new(static () => new Widget("Finished", Anchor.Fill)
    {
        new Image(Art.ButtonLocked, Fill.Sliced) { TakesHits = false },
        Kit.Words(Kit.Light("", 32), y: 6),
    });

    /// <summary>Its first child is what a tooltip points at.</summary>
    public static readonly Template ShopTooltipButton = new(static () => new Widget("_btnTooltip", 226, 4, 60, 60)
    {
        new Image { Tint = Colour.Clear },
        new Button(),
        new ButtonSound(),
        new Widget("Icon", Anchor.Centre, size: new(43, 43)) { new Image(Art.IconInfo) { TakesHits = false } },
    });

    public static readonly Template ShopBoosterButton = new(static () =>
    {
        var (icon, count, pay) = (new Image { TakesHits = false }, Kit.Light("", 34), Price());
        // Copy(null) makes the tooltip button without a parent; it gets one when listed among the
        // cell's children. The picture is made ahead as well, because BoosterBar needs its widget
        // both as icon and as target.
        var (tooltip, picture) = (ShopTooltipButton.Copy(null), new Widget("_icon", 74, 33, 146, 146) { icon });
        return new Widget("ShopBoosterButton", size: Good)
        {
            new Image(Art.Cell, Fill.Sliced),
            new Button(),
            new ButtonAppear(),
            new BoosterBar { TxtResource = count, IconTransform = picture, AddTarget = picture },
            new ShopBoosterButton(icon, count, tooltip.Get<Button>()!, pay),
            picture,
            new Widget("Amount", 188, 150, 84, 50) { new Image(Art.PanelDark, Fill.Sliced) { TakesHits = false }, Kit.Words(count) },
            pay,
            tooltip,
        };
    });

    public static readonly Template ShopConsumableButton = new(static () =>
    {
        var (icon, amount, pay, tooltip) = (new Image { TakesHits = false }, Kit.Dark("", 44), Price(), ShopTooltipButton.Copy(null));
        return new Widget("ShopConsumableButton", size: Good)
        {
            new Image(Art.Cell, Fill.Sliced),
            new ButtonAppear(),
            new ShopConsumableButton(icon, amount, tooltip.Get<Button>()!, pay),
            new Widget("_imgIcon", 60, 22, 170, 142) { icon },
            new Widget("_txtAmount", 20, 168, 250, 50) { amount },
            pay,
            tooltip,
        };
    });

    public static readonly Template ShopNonComsumableButton = new(static () =>
    {
        var (icon, pay, tooltip) = (new Image { TakesHits = false }, Price(), ShopTooltipButton.Copy(null));
        return new Widget("ShopNonComsumableButton", size: Good)
        {
            new Image(Art.Cell, Fill.Sliced),
            new ButtonAppear(),
            new ShopNonComsumableButton(icon, tooltip.Get<Button>()!, pay),
            new Widget("_imgIcon", 65, 34, 160, 160) { icon },
            pay,
            tooltip,
        };
    });

    /// <summary>
    /// Lists no tooltip button because ShopMiscButton copies one in Created; the Button on the cell
    /// itself serves the shaking of the lock.
    /// </summary>
    public static readonly Template ShopMiscButton = new(static () =>
    {
        var (icon, pay) = (new Image { TakesHits = false }, Price());
        return new Widget("ShopMiscButton", size: Good)
        {
            new Image(Art.Cell, Fill.Sliced),
            new Button(),
            new ShopMiscButton(icon, pay),
            new Widget("_icon", 65, 34, 160, 160) { icon },
            pay,
        };
    });

    public static readonly Template ShopDailyRewardButton = new(static () =>
    {
        var icon = new Image { TakesHits = false };
        var value = Kit.Dark("", 44);
        var time = Kit.Light("", 34, Anchor.Left);
        var tooltip = ShopTooltipButton.Copy(null);
        // Made ahead because UIClock needs the same hand that the Clock widget holds.
        var hand = new Widget("Hand", Anchor.Centre, size: new(50, 50)) { new Image(Art.IconClock) { TakesHits = false } };
        var collect = new Widget("_collectRoot", 22, 222, 246, 82)
        {
            Kit.Button("Collect", Art.ButtonGreen, 0, 0, 246, 82, new(), Kit.Words(Kit.Light("Free", 42))),
        };
        // Lies on exactly the same rectangle as collect, so the two cover each other if both are
        // active.
        var countDown = new Widget("_countDownRoot", 22, 222, 246, 82)
        {
            new Image(Art.PanelDark, Fill.Sliced) { TakesHits = false },
            new UIClock(hand) { HandRotateEnabled = false },
            new Widget("Clock", 14, 16, 50, 50) { hand },
            new Widget("Text", 76, 0, 160, 82) { time },
        };
        var free = Kit.Picture("_freeObj", Art.BadgeCount, 8, 8, 54, 54);
        free.Add(new ShopFreeObj());
        free.Add(Kit.Words(Kit.Light("!", 36)));
        return new Widget("ShopDailyRewardButton", size: Good)
        {
            new Image(Art.Cell, Fill.Sliced),
            new ButtonAppear(),
            new Widget("_icon", 70, 26, 150, 136) { icon },
            new Widget("_txtValue", 20, 168, 250, 50) { value },
            collect,
            countDown,
            tooltip,
            free,
            new ShopDailyRewardButton(icon, collect, countDown, value, tooltip.Get<Button>()!, free, time),
        };
    });

    public static readonly Template ShopVideoButton = new(static () =>
    {
        var (icon, value, count, pay, tooltip) = (new Image { TakesHits = false }, Kit.Dark("", 44), Kit.Light("", 34), Price(), ShopTooltipButton.Copy(null));
        // The count's place in the tree matters: ShopVideoButton pulses the parent of the label's
        // node.
        return new Widget("ShopVideoButton", size: Good)
        {
            new Image(Art.Cell, Fill.Sliced),
            new ButtonAppear(),
            new Widget("_icon", 70, 26, 150, 136) { icon },
            new Widget("_txtValue", 20, 168, 250, 50) { value },
            pay,
            tooltip,
            new Widget("Count", 8, 8, 54, 54) { new Image(Art.BadgeCount) { TakesHits = false }, Kit.Words(count) },
            new ShopVideoButton(count, value, icon, tooltip.Get<Button>()!, pay),
        };
    });

    /// <summary>On dark plates, and on the paper of tooltips.</summary>
    public static readonly Template ShopInspectorStats = new(static () => StatsRow("#C9CEE4", Kit.Light("", 32), "#7CF05A"));
    public static readonly Template ShopTooltipStats = new(static () => StatsRow("#22213A", Kit.Dark("", 32), "#39A800"));

    /// <summary>
    /// The title takes 50 to 220 and Numbers 110 to 292, so they share 110 units; left and right
    /// alignment keep them apart as long as both are short.
    /// </summary>
    private static Widget StatsRow(string words, Label number, string gain)
    {
        var title = new Label("", 24, Colour.Of(words)) { Align = Anchor.Left };
        var plus = new Label("", 27, Colour.Of(gain)) { Align = Anchor.Left };
        var icon = new Widget("_iconContainer", 0, 5, 44, 44);
        return new("ShopInspectorStats", size: new(310, 54))
        {
            new ShopInspectorStats(title, number, plus, icon),
            icon,
            new Widget("_txtTitle", 50, 0, 170, 54) { title },
            new Widget("Numbers", 110, 0, 182, 54) { new Row(10) { Align = Anchor.Right }, new Widget("_txtBase") { number }, new Widget("_txtPlus") { plus } },
        };
    }

    /// <summary>
    /// Leaves 22 units on either side of a cell 290 wide and 14 below, as 222 + 82 = 304 of 318. A
    /// finished plate fills this same root, so price and plate have one size.
    /// </summary>
    private static Widget Price() => new("_buttonRoot", 22, 222, 246, 82);
}

/// <summary>The menu's page with everything that is sold.</summary>
public static class ShopPage
{
    public static (Widget Page, ShopManager2 Manager) Build(Widget offer)
    {
        ShopGroup[] groups = [new ShopBooster(), new ShopGem(), new ShopCoin(), new ShopStar(), new ShopPermanent()];
        // SalesPause looks for its Group on its own node, so the two must stay on the same widget;
        // through that Group it stops sales in the whole list.
        var content = new Widget("_shopRoot", Anchor.Top, default, new(1196, 100), new(0.5f, 1))
        {
            new Column(10) { Fits = true, Align = Anchor.TopLeft }, new Group(), new SalesPause(),
        };
        foreach (var group in groups) content.Add(group);
        var scroll = new ScrollViewMultiTouchFix();
        var manager = new ShopManager2(groups, content, scroll);
        // Later children are drawn over earlier ones, so the offer covers the goods but not the
        // eaves. The list starts at 140 and the eaves reach down to 142, so goods scrolled upward
        // vanish without a gap.
        var page = new Widget("ShopPage", size: Canvas.PictureSize)
        {
            new Image(Art.Quilt, Fill.Tiled) { TakesHits = false },
            new Widget("Floor", 176, 0, 1260, 1080) { new Image(Art.Pixel) { Tint = Kit.Shade with { A = 0.25f }, TakesHits = false } },
            new Widget("List", 210, 140, 1196, 940) { scroll, new Image { Tint = Colour.Clear }, content },
            offer,
            new Widget("Eaves", 0, 0, 1920, 142) { new Image(Art.Pixel) { Tint = Colour.Of("#2C5079"), TakesHits = false } }, // goods go behind them
            Kit.Picture("Awning", Art.ShopAwning, 0, -8, 1920, 150, Fill.Tiled),
            manager,
        };
        return (page, manager);
    }
}
