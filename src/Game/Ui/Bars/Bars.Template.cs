/*
 * Builds the widget trees of bars and counters and of the small pictures that fly to them. A
 * Template keeps a function that builds a new tree, while InfoBar and FightBar build at once and
 * hand their component out as well. The labels, images and nodes are made first, because the same
 * objects go both to the component, which changes them, and into the tree, which shows them.
 * Counter, Inside, Plate, Flash and Fragment hold what several of these share.
 */
using System.Numerics;

namespace WildFive;

// Bars and counters, and what flies to them.
public static partial class Templates
{
    /// <summary>
    /// PlateHeight is shared by plate, glow and text of a counter, which keeps them level. Icon is
    /// both the size of the picture and the place where the text begins.
    /// </summary>
    private const float PlateHeight = 62, Icon = 76;

    private static readonly Vector2 FragmentSize = new(48, 48);

    /// <summary>
    /// CurrencyBar is abstract and its required members must be set as it is made, so Counter
    /// builds the parts and leaves the making of the bar to this function. The icon is passed as
    /// the target, so that is where fragments fly.
    /// </summary>
    public static readonly Template CoinBar = new(static () => Counter("CoinBar", Art.IconCoin, 240, static (text, glow, plus, target) =>
            new CoinBar { TxtResource = text, ImgBarBG = glow, PlusIcon = plus, AddResourceTarget = target })),
        GemBar = new(static () => Counter("GemBar", Art.IconGem, 190, static (text, glow, plus, target) =>
            new GemBar { TxtResource = text, ImgBarBG = glow, PlusIcon = plus, AddResourceTarget = target }));

    public static readonly Template ExpBar = new(static () =>
    {
        var (level, text, glow) = (Kit.Light("", 38), Kit.Light("", 28), Flash());
        // The badge is the target of the flying stars.
        var (plus, target) = (Kit.Picture("Plus", Art.IconPlus, 216, 14, 54, 54), Kit.Picture("Badge", Art.BadgeLevel, 0, -14, 99, 99));
        var progress = Kit.Shown(Art.BarProgress, Fill.Horizontal);
        // The number of the level is a child of the badge, not of the bar.
        target.Add(Kit.Words(level, y: -8));
        return new Widget("ExpBar", size: new(280, 72))
        {
            new Image { Tint = Colour.Clear }, new Button(), new ButtonSound(),
            new ExpBar { TxtResource = text, TxtLevel = level, ImgProgress = progress, ImgBarBG = glow, PlusIcon = plus, AddResourceTarget = target },
            Plate(30, 248), new Widget("Glow", 30, 4, 248, PlateHeight) { glow },
            Kit.Picture("Bar", Art.Bar, 62, 16, 206, 40, Fill.Sliced),
            new Widget("Progress", 68, 22, 194, 28) { progress },
            new Widget("Text", 62, 16, 206, 40) { text },
            target,
            plus,
        };
    });

    /// <summary>
    /// ExpPlusObj starts inactive. BoosterPlusObj has no picture yet; BoosterBar sets it for each
    /// one that is spawned. PlusResourceObj is added only to the coin and gem fragments.
    /// </summary>
    public static readonly Template CoinPlusObj = Fragment("CoinPlusObj", Art.IconCoin), GemPlusObj = Fragment("GemPlusObj", Art.IconGem),
        ExpPlusObj = new(static () => new Widget("ExpPlusObj", size: new(56, 56), active: false) { Kit.Shown(Art.IconStar) }),
        BoosterPlusObj = new(static () => new Widget("BoosterPlusObj", size: new(64, 64)) { Kit.Shown() }),
        KeyPlusObj = new(static () => new Widget("KeyPlusObj", size: new(64, 64)) { Kit.Shown(Art.IconKey) });

    /// <summary>A bar that is as long as its value can get, with a picture before it.</summary>
    public static Widget InfoBar(float x, float y, Sprite picture, Sprite filling, out InfoBar bar)
    {
        const float height = 52;
        var main = Kit.Shown(filling, Fill.Horizontal);
        // The same filling at 45 percent opacity, so what sticks out beyond the main bar looks
        // paler.
        var slow = new Image(filling, Fill.Horizontal) { Tint = new(1, 1, 1, 0.45f), TakesHits = false };
        var text = Kit.Light("", 32);
        // The marks need a widget of their own, since BarLineUI destroys all children of the one
        // it draws on.
        var lines = Inside("lineRoot");
        // The width of 300 holds only until InitInfoBar sets one from the maximum value.
        var root = new Widget("barRoot", Anchor.TopLeft, new(74, -12), new(300, height), new(0, 1))
        {
            Kit.Shown(Art.Bar, Fill.Sliced),
            Inside("virtualBar", slow),
            Inside("bar", main),
            lines,
            new Widget("txtValue", Anchor.Fill) { text },
        };
        // The bar gets the very images that stand in the tree. Its width will stay between 290 and
        // 318, narrower limits than the component's own defaults.
        bar = new() { MinBarWidth = 290, MaxBarWidth = 318, BarRoot = root, LineRoot = lines, Bar = main, VirtualBar = slow, TxtValue = text };
        return new("InfoBar", x, y, 400, 70) { bar, root, Kit.Picture("Icon", picture, 0, 0, 60, 68) };
    }

    /// <summary>A bar of a fight.</summary>
    /// <param name="marked">Gets its marks by <see cref="PlayerProgressBarDash"/>.</param>
    public static Widget FightBar(string name, float x, float y, float width, float height, Sprite filling, out PlayerProgressBar bar, bool marked = true)
    {
        var main = Kit.Shown(filling, Fill.Horizontal);
        // Starts fully clear, so nothing of it shows until its tint is changed.
        var slow = new Image(Art.BarProgress, Fill.Horizontal) { TakesHits = false, Tint = Colour.Clear };
        // Has the same filling as the main bar but the flash material, to lie over it when
        // switched on.
        var tint = new Image(filling, Fill.Horizontal) { Material = MaterialFactory.Flash, TakesHits = false };
        bar = new() { Bar = main, VirtualBar = slow, TintBar = tint };
        var widget = new Widget(name, x, y, width, height)
        {
            Kit.Shown(Art.Bar, Fill.Sliced),
            bar,
            Inside("_virtualBar", slow),
            Inside("_progressBar", main),
            Inside("_tintBar", tint),
        };
        // Off from the start. It is looked up by the name given just above, so the two must change
        // together.
        widget.Child("_tintBar")!.Active = false;
        if (!marked) return widget;
        var dashes = Inside("Dashes");
        dashes.Add(new PlayerProgressBarDash());
        widget.Add(dashes);
        return widget;
    }

    // The filling lies inside the frame.
    private static Widget Inside(string name, Image? filling = null)
    {
        // The negative size makes it 14 smaller each way than its parent: 286 by 38 in a bar of
        // 300 by 52.
        var widget = new Widget(name, Anchor.Fill, size: new(-14, -14));
        if (filling != null) widget.Add(filling);
        return widget;
    }

    private static Widget Counter(string name, Sprite picture, float width, Func<Label, Image, Node, Node, CurrencyBar> make)
    {
        var (text, glow) = (Kit.Light("", 37.5f, Anchor.Right), Flash());
        // The plus reaches beyond the right edge: on the coin bar, 240 wide, it runs from 234 to
        // 289. The text there runs from 76 to 214 and so stays clear of it.
        var (icon, plus) = (Kit.Picture("Icon", picture, 0, -2, Icon, Icon), Kit.Picture("Plus", Art.IconPlus, width - 6, 9, 55, 55));
        return new(name, size: new(width, 72))
        {
            new Image { Tint = Colour.Clear }, new Button(), new ButtonSound(), make(text, glow, plus, icon),
            Plate(28, width - 28),
            new Widget("Glow", 28, 4, width - 28, PlateHeight) { glow },
            icon,
            new Widget("Text", Icon, 4, width - Icon - 26, PlateHeight) { text },
            plus,
        };
    }

    private static Widget Plate(float x, float width) => Kit.Picture("Plate", Art.PanelDark, x, 4, width, PlateHeight, Fill.Sliced);
    /// <summary>
    /// Gold at an alpha of 0 shows nothing by itself; the bars hand this image to Pulse as
    /// ImgBarBG.
    /// </summary>
    private static Image Flash() => new(Art.Cell, Fill.Sliced) { Tint = Kit.Gold with { A = 0 }, TakesHits = false };

    private static Template Fragment(string name, Sprite picture) =>
        new(() => new Widget(name, size: FragmentSize) { Kit.Shown(picture), new PlusResourceObj() });
}
