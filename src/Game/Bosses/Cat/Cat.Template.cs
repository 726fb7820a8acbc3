using System.Numerics;

namespace WildFive;

public static partial class Templates
{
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
        Emitter ahead = Bubbles(30), up = Bubbles(30), idle = Bubbles(10),
            dust = new(Fx.Puff.Stream(12, (1, 2), 0.5f, (0.25f, 0.5f), Fx.Cream).Over(2, 0.1f) with
            {
                ShapeRotation = Fx.Towards(90),
                Fan = 170,
            }) { Emits = false, SortLayer = SortLayers.Character, Order = -1 };
        var shadow = new SpriteView(Art.Shadow) { Order = UnderFeet, Size = Art.Shadow.Size * 2.2f };
        var gun = new Node("AutoGunFX", at: new(1.2f, -0.6f, 0), active: false)
        {
            new Emitter(Fx.Flash.Stream(12, 0, 0.08f, (0.8f, 1.2f), "#FFF2B8") with { Follows = true }) { Order = 3 },
            new Node("Shells") { new Emitter(Fx.Debris.Of(Art.FxShell).Stream(8, (1.5f, 2.5f), 0.6f, 0.28f)) { Order = 2 } },
        };
        return new Node("Cat", Constants.Enemy, Layers.Enemy)
        {
            new ContactBox(2.8f, 2.1f, 0, 0.25f),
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
        return new Node("Rocket", layer: Layers.EnemyBullet, at: new(1.1f, -0.3f, 0))
        {
            new ContactBox(0.5f, 0.5f), new CatRocket { FxTemplate = CatExplosion(1), Trail = smoke, Picture = picture, Destroyable = true },
            new Node("Picture") { picture, new ClipPlayer { First = "cat-rocket" } }, new Node("Trail") { smoke },
        };
    });

    public static readonly Template CatBomb = new(static () =>
    {
        var (smoke, picture) = (Smoke(), new RigView(Art.CatBomb) { SortLayer = SortLayers.Character, Order = 5 });
        return new Node("Bomb", layer: Layers.EnemyBullet, at: new(0, -0.8f, 0))
        {
            new ContactBox(0.5f, 0.5f), new CatBomb { FxTemplate = CatExplosion(1.1f), Trail = smoke, Picture = picture, Destroyable = true },
            new Node("Picture") { picture, new ClipPlayer { First = "cat-bomb" } }, new Node("Trail") { smoke },
        };
    });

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

    public static readonly Template CatAim =
        new(static () => new Node("Aim") { new RigView(Art.CatAim) { SortLayer = SortLayers.Character, Order = 90 }, new ClipPlayer { First = "Aim" } }),
        CatRuin = new(static () => new Node("Ruin") { new RigView(Art.CatRuin) { SortLayer = SortLayers.Character }, new ClipPlayer { First = "Stand" } });

    public static readonly Template CatHit =
        Fx.Effect(Fx.Clip(Art.FxHit, "Hit", 0.22f, Fx.Gold, 1.2f), Fx.Sparks.Of(6, (2.5f, 4), 0.35f, (0.25f, 0.45f), Fx.Gold)),
        CatSmoke = Fx.Lasting(Plume(7, (0.4f, 0.9f), 0.9f, (0.3f, 0.55f))),
        CatFire = Fx.Lasting(Plume(9, (0.5f, 1), 1, (0.35f, 0.65f)), Fx.Flames.Stream(14, (0.5f, 1.2f), 0.5f, (0.24f, 0.44f)).Over(0.6f, 0.2f)),
        CatBlast = Fx.Effect(Boom(1.3f), Embers(10, (3, 6))),
        CatBurst = Fx.Effect(Boom(1.5f), Embers(16, (4, 7))),
        CatRocketSmoke = Fx.Effect(Fx.Flash.Of(0.12f, 1.4f, "#FFF2B8"),
            Fx.Puff.Of(6, (1, 2.4f), 0.45f, (0.3f, 0.5f), Fx.Cream) with { ShapeRotation = Fx.Towards(180), Fan = 70 }),
        CatGlow = Fx.Effect(Fx.Ring.Of(0.5f, 1.6f, Fx.Gold), Fx.Glow.Of(1, 1.6f, "#FFB45A")),
        CatWind = Fx.Lasting(Fx.Wind.Stream(30, (4, 7), 0.25f, (1, 1.8f)).Over(2, 0.4f) with { ShapeRotation = Fx.Towards(90) }),
        CatSlam = Fx.Effect(Fx.Clip(Art.FxSlash, "slam", 0.2f, "#F7C844", 1.7f), Fx.Clip(Art.FxPuffs, "Slam", 0.6f, Fx.Cream, 1.25f),
            Fx.Debris.Of(Art.FxChip).Of(14, (3, 6.5f), 0.7f, (0.16f, 0.3f), "#E08A4C")),
        CatStun = Fx.Effect(Fx.Clip(Art.StunStars, "stun-stars", CatConfig.StunDuration).At(0, 1.5f));

    /// <summary>Down to the ground, where the minion comes.</summary>
    public static readonly Template CatBeam = Fx.Effect(
        ((FxPart)(Fx.Glow.Of(Art.FxBeam).Of(1, 0.01f, 1, 4, "#FFB45AB3") with
        {
            ShapeRotation = Fx.Towards(-90),
            Along = true,
            Flatness = 0.22f,
            SizeOverLife = null,
        })).At(0, -2.4f),
        ((FxPart)Fx.Rise.Of(Art.FxGlint).Of(10, (1, 2), 0.6f, (0.3f, 0.5f), Fx.Gold).Over(0.8f, 0.2f)).At(0, -3.8f));

    private static readonly Vector3 Propeller = new(-1.4f, -0.1f, 0);

    private static Emitter Bubbles(float rate) => new(Fx.Puff.Of(Art.FxBubble).Stream(rate, (1.5f, 2.5f), 0.5f, (0.15f, 0.35f), "#DDF4FF") with
    {
        ShapeRotation = Fx.Towards(180),
        Fan = 40,
    }) { Emits = false, Order = -1 };
    private static Emitter Smoke() => new(Fx.Puff.Stream(24, (0.1f, 0.4f), 0.5f, (0.16f, 0.3f), "#CDCEDC") with
    {
        ShapeRotation = Fx.Towards(180),
        Fan = 40,
    }) { SortLayer = SortLayers.Character, Order = 4 };
    private static Spray Plume(float rate, Spread speed, float life, Spread size) =>
        Fx.Puff.Stream(rate, speed, life, size, "#6A5676") with { ShapeRotation = Fx.Towards(110), Fan = 30 };
    private static Spray Embers(int count, Spread speed) => Fx.Debris.Of(Art.FxChip).Of(count, speed, 0.7f, (0.16f, 0.3f), "#FF9434");
    private static FxPart Boom(float scale) => Fx.Clip(Art.FxBoom, "Explode", 0.62f, scale: scale);
    private static Template CatExplosion(float scale) => Fx.Effect(Boom(scale));
}
