/*
 * Defines the areas that a hero's blows cover, together with the feelers, dust and lights around
 * him. Hit.Box turns a middle, a size and a bullet type into a template with a ContactBox and a
 * PlayerStaticBullet, and the hero configs pick some of these by name. The feelers and the blocker
 * are written out because they need other components or a layer.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Areas that blows hit, measured from the feet of a hero who looks to the right.</summary>
public static class Hit
{
    /// <param name="x">The middle, as y.</param>
    public static Template Box(float x, float y, float width, float height, PlayerBulletType type = PlayerBulletType.None) =>
        new(() => new Node("Hit", at: new(x, y, 0)) { new ContactBox(width, height), new PlayerStaticBullet(type) });
}

public static partial class Templates
{
    /// <summary>
    /// The first two numbers are the middle, not a corner: Blow1 covers 0 to 1.8 ahead and 0.1 to
    /// 1.5 up. When you widen a blow, move its middle by half as much, or it also grows backwards.
    /// Areas with x = 0 reach equally far to both sides. SkillBlast has the size of ReviveBlast but
    /// its middle on the origin, so half of it lies below.
    /// </summary>
    public static readonly Template Blow1 = Hit.Box(0.9f, 0.8f, 1.8f, 1.4f), LastBlow = Hit.Box(1.05f, 0.9f, 2.1f, 1.8f),
        YoyoBlow = Hit.Box(1.15f, 0.8f, 1.9f, 1.4f), LastYoyoBlow = Hit.Box(1.15f, 0.9f, 2.1f, 1.8f), Dive = Hit.Box(0.5f, 0.4f, 1.8f, 1.8f),
        Whirl = Hit.Box(0, 0.8f, 2.2f, 2.2f), ReviveBlast = Hit.Box(0, 0.9f, 5.4f, 3.6f), SkillBlast = Hit.Box(0, 0, 5.4f, 3.6f, PlayerBulletType.SpecialSkill),
        ScreenBlast = Hit.Box(0, 0, 40, 24, PlayerBulletType.SpecialSkill),
        ThrowBlow = Hit.Box(1, 0.8f, 1.6f, 1.6f), SmashFeeler = Hit.Box(0.9f, 0.8f, 1.4f, 1.4f), SmashWave = Hit.Box(1.1f, 0.4f, 3.6f, 1.2f),
        RamBlow = Hit.Box(0.45f, 0.6f, 1.6f, 1.6f), RamWave = Hit.Box(0, 0.5f, 5.4f, 1.4f);

    /// <summary>Goes before a dashing hero.</summary>
    public static readonly Template DashFeeler = new(() => new Node("Dash", layer: Layers.PlayerBullet) { new ContactBox(1.1f, 1.4f, 0.5f, 0.8f) });

    /// <summary>Flies before a diving hero.</summary>
    public static readonly Template DiveFeeler =
        new(() => new Node("Dive", layer: Layers.PlayerBullet) { new ContactBox(0.9f, 1.2f, 0.4f, 0.5f), new HeroStates.AirAttackCollider() });

    /// <summary>
    /// RunWind is raised by 0.8; the two dusts leave the position out and start at the origin.
    /// </summary>
    public static readonly Template RunDust =
        Trail(Fx.Puff.Of(1, (0.4f, 0.9f), 0.4f, (0.16f, 0.3f), Fx.Cream) with { Bursts = [new(1, 2)], ShapeRotation = Fx.Towards(150), Fan = 40 }),
        GunDust = Trail(Fx.Puff.Of(1, (0.3f, 0.6f), 0.3f, (0.12f, 0.22f), Fx.Cream) with { ShapeRotation = Fx.Towards(150), Fan = 40 }),
        RunWind = Trail(Fx.Wind.Of(1, (0.5f, 1.2f), 0.25f, (0.5f, 0.9f)).Over(0.2f, 1.3f), new(0, 0.8f));

    /// <summary>Nobody sees it.</summary>
    public static readonly Template PlayerBlocker =
        new(() => new Node("Blocker") { new ContactBox(0.2f, 2 * Configs.TileHeight, 0, Configs.TileHeight), new PlayerBlocker() });

    /// <summary>
    /// Only the burst is raised by 0.8; the Appear clip stays at the origin.
    /// </summary>
    public static readonly Template ReviveLight = Fx.Effect(Fx.Clip(Art.FxCheckpoint, "Appear", 1), Fx.Clip(Art.FxStarBurst, "Burst", 0.6f).At(0, 0.8f));

    /// <summary>
    /// The spray is made once by the caller and captured, so each trail built from one template
    /// starts from the same settings.
    /// </summary>
    private static Template Trail(Spray spray, Vector2 at = default) => new(() => new Node("Trail", at: new(at, 0))
    {
        new Emitter(spray) { SortLayer = SortLayers.Character, Order = -1 }, new ParticleSystemController(),
    });
}
