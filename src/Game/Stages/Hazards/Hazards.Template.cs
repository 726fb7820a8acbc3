/*
 * Holds the templates from which spikes, gears, blades, pools and lasers are built. Each field
 * wraps a function that builds a node tree, and the helpers below share one such function among
 * the three looks of a kind. The trees leave size and place open: WaterController and
 * LaserController get theirs through Construct, and ObstacleSpawner lays out spikes and blades.
 */
namespace WildFive;

public static partial class Templates
{
    public static readonly Template Spikes1 = Spikes(Art.Spikes1, Art.Spikes1Cap);
    public static readonly Template Spikes2 = Spikes(Art.Spikes2, Art.Spikes2Cap);
    public static readonly Template Spikes3 = Spikes(Art.Spikes3, Art.Spikes3Cap);

    /// <summary>
    /// The blade's hub sits beside the turning node, not in it, so Spin leaves it still.
    /// </summary>
    public static readonly Template Gear = new(() => new Node("Gear") { new SpriteView(Art.Gear) }),
        Blade = new(() => new Node("Blade")
        {
            new Node("Blade") { new SpriteView(Art.Blade), new Spin() },
            new Node("Hub") { new SpriteView(Art.BladeHub) { Order = 1 } },
        });

    public static readonly Template Water1 = Water(Art.Water1Body, Art.Water1Back, Art.Water1Front, "#7FC6EE", "#2470B8"),
        Water2 = Water(Art.Water2Body, Art.Water2Back, Art.Water2Front, "#B6E05A", "#4E7D2A"),
        Water3 = Water(Art.Water3Body, Art.Water3Back, Art.Water3Front, "#FF9A5A", "#C2331F");

    public static readonly Template Laser1 =
        Laser(Art.Laser1Diode, [Art.Laser1Glow1, Art.Laser1Glow2, Art.Laser1Glow3], [Art.Laser1Ray1, Art.Laser1Ray2, Art.Laser1Ray3]),
        Laser2 = Laser(Art.Laser2Diode, [Art.Laser2Glow1, Art.Laser2Glow2, Art.Laser2Glow3], [Art.Laser2Ray1, Art.Laser2Ray2, Art.Laser2Ray3]),
        Laser3 = Laser(Art.Laser3Diode, [Art.Laser3Glow1, Art.Laser3Glow2, Art.Laser3Glow3], [Art.Laser3Ray1, Art.Laser3Ray2, Art.Laser3Ray3]);

    /// <summary>
    /// ObstacleSpawner takes only Body and Border from a spike prototype and builds its own row,
    /// with its own Count, Order and Color.
    /// </summary>
    private static Template Spikes(Sprite body, Sprite cap) =>
        new(() => new Node("Spikes") { new HTiledBorderSprite2 { Body = body, Border = cap, Pivot = Pivot.Left } });

    private static Template Water(Sprite body, Sprite back, Sprite front, string splash, string deep) =>
        new(() => Pool(body, back, front, splash, deep));

    // The surfaces lie on the upper tile, the body below them.
    private static Node Pool(Sprite body, Sprite back, Sprite front, string splash, string deep, int backOrder = 0, int order = SortingOrders.Water)
    {
        // The three orders count only relative to each other: WaterController.Construct adds the
        // same sorting order to each, which keeps the gaps.
        var behind = new HAnimatedSprite { Sprite = back, Pivot = Pivot.TopLeft, Order = backOrder };
        var before = new HAnimatedSprite { Sprite = front, Pivot = Pivot.TopLeft, Order = order + 1 };
        var water = new SpriteView(body) { Order = order };
        return new("Water")
        {
            new Node("Body", at: new(0, -Configs.TileHeight, 0)) { water }, new Node("Back") { behind }, new Node("Front") { before },
            new WaterController(water, behind, before) { SplashColor = Colour.Of(splash), DeepColor = Colour.Of(deep), SplashOffsetY = -0.1f },
        };
    }

    private static Template Laser(Sprite diode, Sprite[] glows, Sprite[] rays) => new(() =>
    {
        // The same view goes into the tree and into LaserRay, which then swaps its pictures. There
        // must be at least one, for rays[0].
        var view = new SpriteView(rays[0]);
        var ray = new LaserRay(view, rays);
        var (one, first) = Diode(diode, glows, 1);
        var (two, second) = Diode(diode, glows, -1);
        return new("Laser") { new Node("Ray") { view, ray }, one, two, new LaserController(ray, first, second) };
    });

    /// <summary>
    /// Returns the component along with its node, since LaserController steers the diode itself.
    /// </summary>
    private static (Node, LaserDiode) Diode(Sprite body, Sprite[] glows, int side)
    {
        var (view, glow) = (new SpriteView(body), new SpriteView(glows[0]));
        var diode = new LaserDiode(view, glow, glows);
        return (new("Diode", scale: new(side, 1)) { view, diode, new Node("Glow") { glow } }, diode);
    }
}
