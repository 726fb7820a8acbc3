/*
 * Assembles the node trees for the cat, for what she throws and for the pictures that mark her aim
 * and her remains. Each template wraps a factory, and emitters or views that a component has to
 * control are made first, then given both to the component and to the child node that holds them.
 * The clip table is tied to the code by its trigger names, and the numbers of the fight come
 * mostly from CatConfig.Values.
 */
using System.Numerics;

namespace WildFive;

public static partial class Templates
{
    /// <summary>
    /// Trigger names must match those that the cat hashes, such as "Summon". Three clips share
    /// "Stand": two of them ask for a value of Phase, and the one without a condition comes after
    /// them. Clips without a trigger cannot be reached by one.
    /// </summary>
    private static readonly Controller CatClips = new(
        new("P0_Stand"), new("P0_Appear") { Trigger = "Appear" }, new("P2_Stand")
        {
            Trigger = "Stand",
            Needs = [("Phase", 2)],
        }, new("P3_Stand") { Trigger = "Stand", Needs = [("Phase", 3)] },
        new("P1_Stand") { Trigger = "Stand" }, new("P1_Summon") { Trigger = "Summon" }, new("P1_Rocket") { Trigger = "Rocket" },
        new("DropBomb"), new("Autogun"), new("BeginSmashDown"), new("SmashDown"), new("Begin"), new("Die"));

    public static readonly Template Cat = new(static () =>
    {
        // Three separate emitters, since each sits in its own node and is switched by itself. The
        // idle one gives a third of the bubbles.
        Emitter ahead = Bubbles(30), up = Bubbles(30), idle = Bubbles(10),
            dust = Dust();
        var shadow = new SpriteView(Art.Shadow) { Order = UnderFeet, Size = Art.Shadow.Size * 2.2f };
        // Starts inactive as a whole, because flash and shells are not created switched off as the
        // bubbles and the dust are. Its place equals that of CatBullet, so the flash appears where
        // the bullets start.
        var gun = new Node("AutoGunFX", at: new(1.2f, -0.6f, 0), active: false)
        {
            MuzzleFlash(), new Node("Shells") { Shells() },
        };
        return new Node("Cat", Constants.Enemy, Layers.Enemy)
        {
            new ContactBox(2.8f, 2.5f, 0, 0.05f),
            new Cat { Config = CatConfig.Values, FlyFXHorizontal = ahead, FlyFXVertical = up, FlyFXIdle = idle, AutoGunFX = gun, GroundFX = [dust],
                ShadowRenderer = shadow },
            new SortGroup(SortLayers.Character),
            new Node("Rig") { new RigView(Art.Cat) { SortLayer = SortLayers.Character }, new ClipPlayer(controller: CatClips), new CatBlasts() },
            new Node("Ahead", at: Propeller) { ahead }, new Node("Up", at: Propeller) { up }, new Node("Idle", at: Propeller) { idle },
            gun, new Node("Dust") { dust }, new Node("Shadow") { shadow },
        };
    });

    public static readonly Template CatRocket = new(static () =>
    {
        var (smoke, picture) = (Smoke(), new RigView(Art.CatRocket) { SortLayer = SortLayers.Character, Order = 5 });
        // The contact box must be on the root, where IsShown looks for it. Picture and smoke have
        // nodes of their own, so the rocket can turn or hide its picture while the smoke goes on
        // fading.
        return new Node("Rocket", layer: Layers.EnemyBullet, at: new(1.1f, -0.3f, 0))
        {
            new ContactBox(0.5f, 0.5f), new CatRocket { FxTemplate = CatExplosion(1), Trail = smoke, Picture = picture, Destroyable = true },
            new Node("Picture") { picture, new ClipPlayer { First = "cat-rocket" } }, new Node("Trail") { smoke },
        };
    });

    public static readonly Template CatBomb = new(static () =>
    {
        var (smoke, picture) = (Smoke(), new RigView(Art.CatBomb) { SortLayer = SortLayers.Character, Order = 5 });
        // Starts below her, not ahead of her. Its blast is drawn a tenth larger than the rocket's,
        // but the radius that hurts comes from CatConfig.
        return new Node("Bomb", layer: Layers.EnemyBullet, at: new(0, -0.8f, 0))
        {
            new ContactBox(0.5f, 0.5f), new CatBomb { FxTemplate = CatExplosion(1.1f), Trail = smoke, Picture = picture, Destroyable = true },
            new Node("Picture") { picture, new ClipPlayer { First = "cat-bomb" } }, new Node("Trail") { smoke },
        };
    });

    /// <summary>
    /// The angle is also the course: CatAutoBullet flies along Node.Angle, so -35 means ahead and
    /// down unless the bullet is turned when fired.
    /// </summary>
    public static readonly Template CatBullet = new(static () => new Node("Bullet", layer: Layers.EnemyBullet, at: new(1.2f, -0.6f, 0), angle: -35)
    {
        new ContactBox(0.3f, 0.3f), new CatAutoBullet { FxTemplate = CatExplosion(0.5f), Destroyable = true },
        new Node("Picture") { new RigView(Art.CatBullet) { SortLayer = SortLayers.Character, Order = 5 }, new ClipPlayer { First = "cat-bullet" } },
    });

    /// <summary>Thrown after a minion.</summary>
    public static readonly Template CatCan = new(static () => new Node("Can", layer: Layers.EnemyBullet, at: new(0.4f, -0.6f, 0))
    {
        new ContactBox(0.4f, 0.4f),
        new EnemyParabolaBullet
        {
            Damage = 8,
            Height = 0.8f,
            SpeedX = 2.5f,
            SpeedY = 1.6f,
            Destroyable = true,
            CollisionEffect = EffectFactory.DamagedEffect,
            HitObstacleEffect = EnemyEffects.HitObstacle,
        },
        new Node("Picture") { new RigView(Art.CatCan) { SortLayer = SortLayers.Character, Order = 5 }, new ClipPlayer { First = "cat-can" } },
    });

    /// <summary>Whom she drops on. She is above the ground when she strikes.</summary>
    public static readonly Template CatSmash = new(static () => new Node("Smash", at: new(0, -1, 0))
    {
        new ContactBox(2.6f, 1.4f), new EnemyStaticBullet { Damage = 8, Force = Knock, CollisionEffect = EffectFactory.DamagedEffect },
    });

    /// <summary>
    /// Both have only a picture and a clip, with no contact box, so they touch nobody.
    /// </summary>
    public static readonly Template CatAim =
        new(static () => new Node("Aim") { new RigView(Art.CatAim) { SortLayer = SortLayers.Character, Order = 90 }, new ClipPlayer { First = "Aim" } }),
        CatRuin = new(static () => new Node("Ruin") { new RigView(Art.CatRuin) { SortLayer = SortLayers.Character }, new ClipPlayer { First = "Stand" } });

    /// <summary>
    /// Initialised after the templates above, which works because they read it inside their
    /// factories. An initialiser above that used it directly would see (0, 0, 0).
    /// </summary>
    private static readonly Vector3 Propeller = new(-1.4f, -0.1f, 0);
}
