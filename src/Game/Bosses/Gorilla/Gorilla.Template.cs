/*
 * Builds the nodes of the gorilla fight: the boss with his rig, his blows, the boomerang and the
 * stones. GorillaConfig.Values hands the blow, boomerang and stone templates to the boss, who uses
 * them from his states. FallingStone returns a node instead of a template; it carries the
 * EnemyFallBullet that BossStone looks for on each of its children.
 */
using System.Numerics;

namespace WildFive;

public static partial class Templates
{
    /// <summary>
    /// The lambda puts off reading GorillaConfig.Values until it is run. Static fields are set in
    /// the order they are written, so reading it right here would find GorillaBoomerang and
    /// GorillaStone still null.
    /// </summary>
    public static readonly Template Gorilla = new(static () => new Node("Gorilla", Constants.Enemy, Layers.Enemy)
    {
        new ContactBox(1.8f, 2.2f, 0, 1.1f), new Gorilla(GorillaConfig.Values), new SortGroup(SortLayers.Character),
        new Node("Rig")
        {
            new RigView(Art.Gorilla) { SortLayer = SortLayers.Character }, new ClipPlayer(),
            new ClipSounds((Sounds.GorillaRoar, ["roar"]), (Sounds.RhinoThud, ["pound", "blow", "land", "thud"]), (Sounds.RhinoCrash, ["stone"]),
                (Sounds.AlexDash, ["throw", "leap"]), (Sounds.GunHit, ["catch"])),
        },
    });

    internal static Template GorillaBlow(int damage) => Blows(new(1.7f, 0.8f), new(2.2f, 1.6f), Knock, damage)[0];
    internal static Template GorillaBlowUp(int damage) => Blows(new(0.4f, 2.8f), new(2.6f, 2), Knock, damage)[0];
    /// <summary>
    /// Damage 0 leaves it the knock alone; PushOut fires it.
    /// </summary>
    internal static Template GorillaPush => Blows(new(1, 1), new(2.4f, 2), Knock, 0)[0];

    public static readonly Template GorillaBoomerang = new(static () => new Node("Boomerang", layer: Layers.EnemyBullet)
    {
        new ContactBox(0.7f, 0.5f),
        new Boomerang(),
        new Spin(-1000),
        new SpriteView(new("Boomerang/boomerang")) { SortLayer = SortLayers.Character, Order = 5 },
    });

    /// <summary>
    /// Only a picture: it has no ContactBox, and OnEnterStoned moves it and hides it when it lands.
    /// </summary>
    public static readonly Template GorillaStone =
        new(static () => new Node("Stone") { new SpriteView(new("StoneBig/stone")) { SortLayer = SortLayers.Character, Order = 200 } });

    /// <summary>One of those that fall on the hero.</summary>
    public static Node FallingStone(Vector3 place, float delay) => new("FallingStone", layer: Layers.EnemyBullet, at: place)
    {
        new ContactBox(0.6f, 0.6f), new EnemyFallBullet(Stones, delay), new Node("Picture") { new SpriteView { SortLayer = SortLayers.Character, Order = 5 } },
        Streak(-0.28f, 0.9f), Streak(0, 1.15f), Streak(0.28f, 0.9f),
    };

    /// <summary>
    /// Order 4 against the picture's 5 keeps the streaks behind the stone.
    /// </summary>
    private static Node Streak(float x, float y) => new("Streak", at: new(x, y, 0), angle: 90)
    {
        new SpriteView(Art.FxStreak) { SortLayer = SortLayers.Character, Order = 4 },
    };

    private static FallBulletConfig Stones => new(new("Stone1/stone"), new("Stone2/stone"), new("Stone3/stone"))
    {
        Damage = GorillaConfig.Damage,
        Force = 2,
        FallSpeed = 5,
        AccelerateSpeed = 5,
        HitEffect = EffectFactory.RainStoneHit,
        FallSignalEffect = EffectFactory.RainStoneSignal,
    };
}
