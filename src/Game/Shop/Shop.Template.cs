/*
 * Builds the price buttons, the button that leads to the shop and the notification badges. Images
 * and labels are made first and handed to the scripts as well as to the widgets that show them.
 * The motions of ShopButton are functions from the share of a clip that has passed to the size and
 * angle of its icon; ShopClip wraps each in a Clip.
 */
namespace WildFive;

public static partial class Templates
{
    /// <summary>A price on a blue button.</summary>
    public static readonly Template ShopBuyButton = new(static () => BuyButton("ShopBuyButton", 0, 0, 370, 126, 54));

    public static readonly Template ShopBuyCharacterButton = new(static () =>
    {
        var (icon, text, hero) = (new Image(Art.IconGem) { TakesHits = false }, Kit.Light("", 54), new Image(Art.HeroAlex) { TakesHits = false });
        var shown = new Widget("Price", Anchor.Fill)
        {
            new Row(12),
            new Widget("_heroIcon", size: new(90, 90)) { hero },
            new Widget("Icon", size: new(70, 70)) { icon },
            new Widget("Text") { text },
        };
        var button = Kit.Button("ShopBuyCharacterButton", Art.ButtonBlue, 0, 0, 420, 126, new(), shown);
        button.Add(new ShopBuyCharacterButton(icon, text, hero));
        return button;
    });

    /// <summary>Fills its place at the end of a stage.</summary>
    public static readonly Template ShopButton = new(static () =>
    {
        var (count, badge) = (new Label("", 36), new Image(Art.BadgeCount) { TakesHits = false });
        // Special tilts only in its first half: share * 8 pi reaches 4 pi at 0.5, two full swings
        // of up to 14 that end at zero, so the icon settles without a jump. ShopButton asks for
        // the length of Unlock by that name.
        var animator = new ClipPlayer(new(ShopClip("Idle", 1, static _ => (1, 0)), ShopClip("Normal", 1, static share => (1 + 0.06f * Wave(share), 0)),
            ShopClip("Special", 1.2f, static share => (1 + 0.1f * Wave(share), share < 0.5f ? 14 * MathF.Sin(share * 8 * MathF.PI) : 0)),
            ShopClip("Unlock", 0.7f, static share => (Eases.OutBack(share), 0), loops: false)),
            new(new ClipState("Idle"), new("Normal"), new("Special"), new("Unlock"))) { InRealTime = true };
        return new Widget("ShopButton", Anchor.Fill)
        {
            new Image(Art.ButtonBlue, Fill.Sliced), new Button(), new ButtonZoom(), animator, Kit.Icon(Art.IconShop, 96, y: 6),
            new Widget("_imgNotification", Anchor.TopRight, new(-12, -12), new(60, 60)) { badge, Kit.Words(count) }, new ShopButton(count, badge),
        };
    });

    public static readonly Template ShopNotifyCostume = ShopNotify(ShopNotifyIcon.NotifyIconType.Costume);
    public static readonly Template ShopNotifyMisc = ShopNotify(ShopNotifyIcon.NotifyIconType.Misc);

    private static Template ShopNotify(ShopNotifyIcon.NotifyIconType type) => new(() =>
    {
        var count = new Label("", 32);
        return new Widget("ShopNotifyIcon", size: new(54, 54))
        {
            new Image(Art.BadgeCount) { TakesHits = false },
            Kit.Words(count),
            new ShopNotifyIcon(type, count),
        };
    });

    /// <summary>
    /// One full sine per clip, zero at both ends, so that loops join smoothly.
    /// </summary>
    private static float Wave(float share) => MathF.Sin(share * 2 * MathF.PI);

    /// <summary>
    /// Expects a child called Icon under the button and moves only that. With loops false,
    /// LoopsFrom is null and the clip plays once.
    /// </summary>
    private static Clip ShopClip(string name, float length, Func<float, (float Size, float Angle)> at, bool loops = true) => new(name, length)
    {
        LoopsFrom = loops ? 0 : null,
        Moves = (button, share) =>
        {
            var icon = button.Child("Icon")!;
            (var size, icon.LocalAngle) = at(share);
            icon.Scale = new(size);
        },
    };

    internal static Widget BuyButton(string name, float x, float y, float width, float height, float size)
    {
        // The text starts as Free and the Icon widget inactive, so the button reads as free until
        // ShopBuyButton, which gets both, changes them. At size 54 the icon measures 1.3 * 54 =
        // 70.2.
        var (icon, text) = (new Image { TakesHits = false }, Kit.Light("Free", size));
        var price = new Widget("Price", Anchor.Fill)
        {
            new Row(6),
            new Widget("Icon", size: new(1.3f * size, 1.3f * size), active: false) { icon },
            new Widget("Text") { text },
        };
        var button = Kit.Button(name, Art.ButtonBlue, x, y, width, height, new(), price);
        button.Add(new ShopBuyButton(icon, text));
        return button;
    }
}
