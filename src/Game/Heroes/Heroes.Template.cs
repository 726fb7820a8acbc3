/*
 * Builds the node trees of the five heroes, of what their skills and guns send out, and of the
 * previews on the hero page. Each Template holds a function that puts a tree together, and HeroOf
 * is the common recipe for the heroes. Whirlwind and Fire make pieces that a game template and its
 * preview share, so a change to them shows in both. Previews leave out the contact boxes and
 * bullet components, and those with world-sized pieces are scaled by Kit.WorldUnit.
 */
using System.Numerics;
using WildFive.HeroStates;

namespace WildFive;

public static partial class Templates
{
    /// <summary>
    /// Alex is a plain Player and the only one with an extra component; the others bring their own
    /// subclass. Flex alone asks for the trail.
    /// </summary>
    public static readonly Template Alex = HeroOf(Art.Alex, static () => new Player(), static () => new PlayerSkinComponent()),
        Clex = HeroOf(Art.Clex, static () => new Clex()),
        Dlex = HeroOf(Art.Dlex, static () => new Dlex()), Elex = HeroOf(Art.Elex, static () => new Elex()),
        Flex = HeroOf(Art.Flex, static () => new Flex(), trail: true);

    // What their skills and blows are made of
    public static readonly Template ClexLaser = new(static () => new Node("Laser")
    {
        new SpriteView(Art.FxBeam) { Tint = Colour.Of("#DFFFFA"), Size = new(20, 0.5f), SortLayer = SortLayers.Character, Order = 120 },
        new ClexLaserController(),
        new Node("Glow") { new SpriteView(Art.FxBeam) { Tint = Colour.Of("#3FE0CC99"), Size = new(21, 1.2f), SortLayer = SortLayers.Character, Order = 119 } },
    });

    /// <summary>
    /// FireBullet is the only one of these five with a ContactBox and the bullet layer in its tree.
    /// Its sprite has order 60, one above the 59 that Tail gives, so flames and glow stay behind
    /// it.
    /// </summary>
    public static readonly Template Yoyo = new(static () => new Node("Yoyo")
    {
        new Node("Rig") { new RigView(Art.Yoyo) { SortLayer = SortLayers.Character, Order = 4 }, new ClipPlayer(), new ElexYoyo() },
    }),
        RingYoyo = new(static () => new Node("RingYoyo") { new SpriteView(Art.FxYoyo) { SortLayer = SortLayers.Character, Order = 110 }, new Spin(720) }),
        Tornado = new(static () => new Node("Tornado") { Whirlwind() }),
        ManaDrops = new(static () => new Node("ManaDrops")
        {
            new Heading(), Tail(Fx.Tail(40, 0.3f, 0.6f, "#A5D8FF", "#3E9BEF")),
            new Node("Head") { Tail(new Spray(Art.FxComet) { Bursts = [new(1)], Life = 0.3f, Size = 0.9f, Follows = true, Colour = Colour.Of("#A5D8FF") }) },
            new Node("Drops") { Tail(Fx.Comet.Of(Art.FxDrop).Stream(12, 0.4f, 0.4f, 0.18f, "#5DB2FF")) },
            new RegenManaEffect
            {
                FinishEffect =
                    Fx.Effect(Fx.Ring.Of(0.3f, 1.6f, "#5DB2FF"), Fx.Rise.Of(Art.FxDrop).Of(4, (1, 1.8f), 0.4f, (0.12f, 0.18f), "#5DB2FF")).At(0, 0.7f),
            },
        }),
        FireBullet = new(static () => new Node("FireBullet", layer: Layers.PlayerBullet)
        {
            new ContactBox(0.4f, 0.4f), new FireBullet(), new Heading(),
            new SpriteView(Art.FxFireball) { SortLayer = SortLayers.Character, Order = 60 },
            new Node("Flames") { Tail(Fx.Flames.Stream(30, (0.2f, 0.6f), 0.35f, (0.16f, 0.3f))) },
            new Node("Glow") { Tail(Fx.Tail(30, 0.3f, 0.7f, "#FFB45A", "#F0554A") with { Glows = true }) },
        });

    /// <summary>
    /// GunSpread names GunPellet inside its function, so the field is read when a spread is built
    /// and not while the fields are being filled; the "!" only quiets the compiler. The box of
    /// GunFlame is 1.6 wide with its middle at -0.3, so it runs from -1.1 to 0.5 around the node.
    /// </summary>
    public static readonly Template GunPellet = new(static () => new Node("Pellet", layer: Layers.PlayerBullet)
        {
            new ContactBox(0.3f, 0.2f), new LinearGunBullet(), new SpriteView(Art.FxBulletPellet) { SortLayer = SortLayers.Character, Order = 5 },
        }),
        GunSpread = new(static () => new Node("Spread") { new SpreadGunBullet(GunPellet!) { StartDistance = 0 } }),
        GunFlame = new(static () => new Node("Flame", layer: Layers.PlayerBullet)
        {
            new ContactBox(1.6f, 0.5f, -0.3f), new FireGunBullet(), Fire(), // back to the hero: a foe may stand nearer than its muzzle
        }),
        GunFlamePreview = new(static () => new Node("Flame", scale: new(Kit.WorldUnit)) { Fire() });

    // As the hero page shows them
    public static readonly Template ClexLaserPreview = new(static () => new Node("Laser")
    {
        new SpriteView(Art.FxBeam) { Tint = Colour.Of("#DFFFFA"), Size = new(12, 0.5f), SortLayer = SortLayers.Character, Order = 120 }, new ClexLaserPreview(),
        new Node("Glow")
        {
            new SpriteView(Art.FxBeam) { Tint = Colour.Of("#3FE0CC99"), Size = new(12.6f, 1.2f), SortLayer = SortLayers.Character, Order = 119 },
        },
    }),
        ElexRingPreview = new(static () => new Node("Ring", at: new(0, 90, 0)) { new ElexPreviewSpecialSkill(), new Node("Yoyos") }),
        FlexTornadoPreview = new(static () => new Node("Tornado", scale: new(Kit.WorldUnit))
        {
            new FlexPreviewSpecialSkill(moveSpeed: 600, delay: 0.7f), Whirlwind(),
        });

    // Behind what flies.
    private static Emitter Tail(Spray spray) => new(spray) { SortLayer = SortLayers.Character, Order = 59 };

    // Any faster, its bands would flicker too often to be safe for everybody.
    private static Node Whirlwind() => new("Rig")
    {
        new RigView(Art.FxTornado) { SortLayer = SortLayers.Character, Order = 110 }, new ClipPlayer { First = "Spin", Speed = 0.5f },
    };

    /// <summary>
    /// The inner braces change a copy of the spray, the outer ones set up the emitter that plays
    /// it. It has no box: GunFlame adds that itself, so the reach of the flame and its look have to
    /// be adjusted separately.
    /// </summary>
    private static Node Fire() => new("Fire")
    {
        new Emitter(Fx.Flames.Stream(40, (1, 3), 0.45f, (0.24f, 0.5f)) with
        {
            ShapeRotation = Fx.Towards(0),
            Fan = 30,
        }) { SortLayer = SortLayers.Character, Order = 60 },
    };

    /// <summary>
    /// Takes functions and not finished components, because each hero that is built needs a Player
    /// of its own. The outer function cannot be static, since it captures these parameters.
    /// </summary>
    private static Template HeroOf(Sprite drawing, Func<Player> make, Func<Component>? extra = null, bool trail = false) => new(() =>
    {
        // The node's origin is at the feet: a box 1.6 high with its middle at 0.8 runs from 0 to
        // 1.6. The drawing sits in a child node, apart from the box and the Player on the root.
        var hero = new Node(drawing.Name, Constants.Player, Layers.Player)
        {
            new ContactBox(0.7f, 1.6f, 0, 0.8f), make(), new SortGroup(SortLayers.Character, SortingOrders.Player), // fits through a passage of two tiles
            new Node("Rig") { new RigView(drawing) { SortLayer = SortLayers.Character }, new ClipPlayer(), new Footing() },
        };
        // Added when the box, the player and the rig are already in the tree.
        if (extra != null) hero.Add(extra());
        // Order -1 draws the trail behind the rig, which sets no order of its own. At 1.2 it
        // starts in the upper part of the 1.6 high body.
        if (trail)
            hero.Add(new Node("Trail", at: new(0, 1.2f, 0))
            {
                new Emitter(Fx.Comet.Stream(40, 0, 0.3f, 1.1f, "#D9B8FF") with { Glows = true }) { SortLayer = SortLayers.Character, Order = -1 },
            });
        return hero;
    });
}
