/*
 * Describes the cat's particles in two forms. The templates are complete effects that are created
 * where something happens, some as single bursts and some lasting; the emitter methods build a new
 * emitter at each call, which the node trees place and the components switch on and off. Plume,
 * Embers, Boom and CatExplosion hold the shared look, so that effects differ only in numbers.
 * Directions are in degrees, with 90 up, 180 to the left and -90 down.
 */
namespace WildFive;

// What flies, smokes and bursts around the cat's machine.
public static partial class Templates
{
    /// <summary>
    /// CatSlam writes WildFive.Cat because plain Cat would mean the template field of this class.
    /// It is shifted by the landing height to lie on the ground.
    /// </summary>
    public static readonly Template CatHit =
        Fx.Effect(Fx.Clip(Art.FxHit, "Hit", 0.22f, Fx.Gold, 1.2f), Fx.Sparks.Of(6, (2.5f, 4), 0.35f, (0.25f, 0.45f), Fx.Gold)),
        CatSmoke = Fx.Lasting(Plume(7, (0.4f, 0.9f), 0.9f, (0.3f, 0.55f))),
        CatFire = Fx.Lasting(Plume(9, (0.5f, 1), 1, (0.35f, 0.65f)), Fx.Flames.Stream(14, (0.5f, 1.2f), 0.5f, (0.24f, 0.44f)).Over(0.6f, 0.2f)),
        CatBlast = Fx.Effect(Boom(1.3f), Embers(10, (3, 6))),
        CatBurst = Fx.Effect(Boom(1.5f), Embers(16, (4, 7))),
        CatRocketSmoke = Fx.Effect(Fx.Flash.Of(0.12f, 1.4f, "#FFF2B8"),
            Fx.Puff.Of(6, (1, 2.4f), 0.45f, (0.3f, 0.5f), Fx.Cream) with { Fan = 70 }).At(1.4f, -0.3f), // out of the fish's mouth
        CatGlow = Fx.Effect(Fx.Ring.Of(0.5f, 1.6f, Fx.Gold), Fx.Glow.Of(1, 1.6f, "#FFB45A")),
        CatWind = Fx.Lasting(Fx.Wind.Stream(30, (4, 7), 0.25f, (1, 1.8f)).Over(2, 0.4f) with { ShapeRotation = Fx.Towards(90) }),
        CatSlam = Fx.Effect(Fx.Clip(Art.FxSlash, "slam", 0.2f, "#F7C844", 1.7f), Fx.Clip(Art.FxPuffs, "Slam", 0.6f, Fx.Cream, 1.25f),
            Fx.Debris.Of(Art.FxChip).Of(14, (3, 6.5f), 0.7f, (0.16f, 0.3f), "#E08A4C")).At(0, -WildFive.Cat.SmashLandingY),
        CatStun = Fx.Effect(Fx.Clip(Art.StunStars, "stun-stars", CatConfig.StunDuration).At(0, 1.5f));

    /// <summary>Down to the ground, where the minion comes.</summary>
    public static readonly Template CatBeam = Fx.Effect(
        (Fx.Glow.Of(Art.FxBeam).Of(1, 0.01f, 1, 4, "#FFB45AB3") with
        {
            ShapeRotation = Fx.Towards(-90),
            Along = true,
            Flatness = 0.22f,
            SizeOverLife = null,
        }).At(0, -2.4f),
        Fx.Rise.Of(Art.FxGlint).Of(10, (1, 2), 0.6f, (0.3f, 0.5f), Fx.Gold).Over(0.8f, 0.2f).At(0, -3.8f));

    /// <summary>
    /// Twelve flashes a second of 0.08 s each leave about one to be seen at a time.
    /// </summary>
    private static Emitter MuzzleFlash() => new(Fx.Flash.Stream(12, 0, 0.08f, (0.8f, 1.2f), "#FFF2B8") with { Follows = true }) { Order = 3 };
    private static Emitter Shells() => new(Fx.Debris.Of(Art.FxShell).Stream(8, (1.5f, 2.5f), 0.6f, 0.28f)) { Order = 2 };

    /// <summary>
    /// Created switched off, like the bubbles, so nothing shows until the cat turns it on. The fan
    /// of 170 degrees around straight up spreads it almost flat to both sides.
    /// </summary>
    private static Emitter Dust() => new(Fx.Puff.Stream(12, (1, 2), 0.5f, (0.25f, 0.5f), Fx.Cream).Over(2, 0.1f) with
    {
        ShapeRotation = Fx.Towards(90),
        Fan = 170,
    }) { Emits = false, SortLayer = SortLayers.Character, Order = -1 };

    /// <summary>
    /// Streams backwards for a machine that faces right. With 0.5 s of life, a rate of 30 keeps
    /// about 15 bubbles in the air and 10 about 5.
    /// </summary>
    private static Emitter Bubbles(float rate) => new(Fx.Puff.Of(Art.FxBubble).Stream(rate, (1.5f, 2.5f), 0.5f, (0.15f, 0.35f), "#DDF4FF") with
    {
        ShapeRotation = Fx.Towards(180),
        Fan = 40,
    }) { Emits = false, Order = -1 };

    /// <summary>
    /// Not switched off here, because the bullet sets Emits itself each time it is thrown or ends.
    /// Order 4 is one less than that of the bullet's picture.
    /// </summary>
    private static Emitter Smoke() => new(Fx.Puff.Stream(24, (0.1f, 0.4f), 0.5f, (0.16f, 0.3f), "#CDCEDC") with
    {
        ShapeRotation = Fx.Towards(180),
        Fan = 40,
    }) { SortLayer = SortLayers.Character, Order = 4 };

    /// <summary>
    /// Leans 20 degrees back from straight up.
    /// </summary>
    private static Spray Plume(float rate, Spread speed, float life, Spread size) =>
        Fx.Puff.Stream(rate, speed, life, size, "#6A5676") with { ShapeRotation = Fx.Towards(110), Fan = 30 };

    private static Spray Embers(int count, Spread speed) => Fx.Debris.Of(Art.FxChip).Of(count, speed, 0.7f, (0.16f, 0.3f), "#FF9434");
    private static FxPart Boom(float scale) => Fx.Clip(Art.FxBoom, "Explode", 0.62f, scale: scale);
    /// <summary>
    /// A method and not a field, as each thrown thing wants its own size: 1 for the rocket, 1.1 for
    /// the bomb, 0.5 for the gun bullet.
    /// </summary>
    private static Template CatExplosion(float scale) => Fx.Effect(Boom(scale));
}
