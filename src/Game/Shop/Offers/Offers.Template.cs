/*
 * Describes the widget trees of the shop's offers: the button in the shop, the containers and
 * entries that fill it, and the popup that asks before paying. ShopOfferButton copies a container
 * into its _offerRoot and then copies one entry or booster icon into it for each part of the
 * offer. That code finds widgets by name and by position among the children, so names and order
 * here are part of the contract.
 */
using System.Numerics;

namespace WildFive;

public static partial class Templates
{
    private static readonly Vector2 OfferRoom = new(396, 520);

    /// <summary>
    /// Arguments are the size of the entry, the size of its icon and the size of its text.
    /// </summary>
    public static readonly Template ShopOfferNormal = OfferEntry(new(180, 190), new(174, 145), 52);
    public static readonly Template ShopOfferCostume = OfferEntry(new(180, 190), new(180, 180));
    public static readonly Template ShopOfferLead = OfferEntry(new(300, 270), new(250, 250));

    /// <summary>One large thing above up to two others.</summary>
    public static readonly Template ShopOfferNormalContainer = new(static () => OfferContainer(0,
        new Widget("Upper", size: OfferRoom with { Y = 310 }, active: false) { new Row() }, new Widget("Lower", size: OfferRoom with { Y = 200 },
            active: false) { new Grid(new(190, 190)) }));

    /// <summary>A hero or a zone above what comes with it.</summary>
    public static readonly Template ShopOfferLeadContainer = new(static () => OfferContainer(16));

    public static readonly Template ShopBoosterIcon = new(static () =>
    {
        // The negative spacing lets the icons overlap: each 116 wide and 36 after the one before,
        // three take 116 + 2 * 36 = 188 of the 190.
        var icons = new Widget("IconRoot", Anchor.Centre, new(0, 22), new(190, 116)) { new Row(-80) };
        for (var i = 0; i < 3; i++) icons.Add(new Widget("Icon", size: new(116, 116)) { new Image { TakesHits = false } });
        icons.Children[^1].Add(new Widget("Text", Anchor.Bottom, new(0, -26), new(100, 52)) { Kit.Light("", 52) });
        return new Widget("ShopBoosterIcon", size: new(190, 190))
        {
            new ShopBoosterIcon(),
            new Widget("Glow", Anchor.Centre, new(0, 22), new(190, 190)) { new Image(Art.FxGlow) { TakesHits = false, Tint = new(1, 1, 1, 0.5f) } },
            icons,
        };
    });

    /// <summary>The offer as in the shop, its price below.</summary>
    public static readonly Template ConfirmPurchaseOfferPopup = new(static () =>
    {
        // Made ahead of the tree because the popup's component needs both. The root has the size
        // of the shop's offer button, 424 by 704, to take its picture. The pay button covers the
        // gap where the picture lost its own: that one would begin at 112 + 558 = 670, this one
        // begins at 662 and is larger.
        var (root, pay) = (new Widget("_specialOfferRoot", 98, 112, 424, 704), BuyButton("_shopBuyButton", 120, 662, 380, 124, 64));
        return new Widget("ConfirmPurchaseOfferPopup", Anchor.Centre, new(0, -20), new(620, 910))
        {
            new ConfirmPurchaseOfferPopup(pay.Get<ShopBuyButton>()!, root),
            new Group(),
            new Image(Art.Panel, Fill.Sliced),
            root,
            pay,
            Kit.Ribbon("Title", new("SPECIAL OFFER", 60), -80, -50, 780),
        };
    });

    /// <summary>Stands at the right of the shop.</summary>
    public static readonly Template ShopOfferButton = new(static () =>
    {
        // As large as OfferRoom, from which the rows of the normal container are cut; change both
        // together.
        var root = new Widget("_offerRoot", 14, 24, 396, 520);
        var back = new Image { TakesHits = false };
        var multiple = new Image { TakesHits = false };
        var clockBack = new Image(fill: Fill.Sliced) { TakesHits = false };
        var time = Kit.Light("", 44);
        var countDown = new Widget("CountDown", 56, 728, 300, 76)
        {
            new Widget("_clockBG", Anchor.Fill) { clockBack },
            new Widget("_countDownRoot", Anchor.Fill) { Kit.Picture("Clock", Art.IconClock, -16, -2, 80, 80), new Widget("Text", 72, 0, 216, 76) { time } },
        };
        // The full name is needed, for in this class ShopOfferButton alone means the template.
        var pay = BuyButton("_buyButton", 48, 558, 328, 108, WildFive.ShopOfferButton.PriceSize);
        pay.Get<Button>()!.Remove(); // the whole offer is the button
        pay.Get<ButtonZoom>()!.Remove();
        // Hits have to go past the price to the image of the outer widget, which carries the
        // Button.
        pay.Get<Image>()!.TakesHits = false;
        return new Widget("ShopOfferButton", 1466, 206, 424, 704)
        {
            new Image(Art.CellChosen, Fill.Sliced),
            new Button(),
            new ButtonZoom(),
            new UIClock(time.Node) { HandRotateEnabled = false },
            new Widget("_background", 14, 14, 396, 678) { back },
            root,
            pay,
            countDown,
            new Widget("_multipleValue", 270, -46, 160, 160) { multiple },
            new ShopOfferButton(root, back, multiple, clockBack, time, pay.Get<ShopBuyButton>()!),
        };
    });

    /// <summary>
    /// A text size of 0 suits costumes, heroes and zones, whose label is never filled; amounts are
    /// written for stars, coins and gems, which use the normal entry.
    /// </summary>
    private static Template OfferEntry(Vector2 size, Vector2 icon, float text = 0) => new(() => new Widget("Entry", size: size)
    {
        new Widget("Icon", Anchor.Top, new(0, -icon.Y / 2), icon) { new Image { TakesHits = false } },
        new Widget("Text", Anchor.Bottom, new(0, 26), new(size.X, 52)) { Kit.Light("", text) },
    });

    private static Widget OfferContainer(float spacing, params ReadOnlySpan<Widget> rows)
    {
        var container = new Widget("Container", Anchor.Fill) { new Column(spacing) };
        // The rows go in before the glints, because ShopOfferButton takes the first child for the
        // upper row and the second for the lower. Both start inactive and are switched on by their
        // first entry.
        foreach (var row in rows) container.Add(row);
        Vector2[] places = [new(-150, 190), new(120, 120), new(-110, -60), new(150, -150)];
        var glints = new Node("Glints"); // no widget, so that they take no room in the column
        for (var i = 0; i < places.Length; i++)
            glints.Add(new Widget("Glint", Anchor.Centre, places[i], new(56, 56)) { new Image(Art.FxGlint) { TakesHits = false }, new Twinkle(0.45f * i) });
        container.Add(glints);
        container.Add(new ShopOfferEffects(glints));
        return container;
    }
}
