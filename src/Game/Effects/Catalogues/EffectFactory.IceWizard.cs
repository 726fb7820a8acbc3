/*
 * Builds the templates for the wizard's fight once, as static fields of the shared EffectFactory
 * class. Parts made with Fx go into Fx.Effect, or into Fx.Lasting for what goes on through a
 * warning or a charge. Before moves a part to the muzzle, while Splinters, InwardSparks and Drips
 * are recipes for sprays that several fields would otherwise spell out. Field initialisers run
 * from top to bottom, which matters where one field is built from another.
 */
using System.Numerics;

namespace WildFive;

// Of the last boss: water, frost and splinters of ice.
public static partial class EffectFactory
{
    private const string Frost = "#BFEFFF", Ice = "#9FE3FF", Water = "#9FD8F6", Snow = "#EAF6FF";
    /// <summary>
    /// Shaking and the water warning spread over this width. The warning's glow is made this large
    /// and flattened by 1.2 / 18, about 0.067, so that the product stays 1.2 if the width changes.
    /// </summary>
    private const float HallWidth = 18;

    public static readonly Template WizardAppearWater =
        Fx.Effect(Fx.Clip(Art.FxSplash, "Splash", 0.6f, "#7FC6EE", 1.8f), Fx.Splash.Of(18, (3.5f, 7), 0.9f, (0.16f, 0.3f), Water)),
        WizardAppear = Fx.Effect(Drips(1.5f).At(0, 1.6f)),
        WizardShake = Fx.Effect(Fx.Puff.Of(14, (0.3f, 0.9f), 0.7f, (0.3f, 0.6f), Snow).Over(HallWidth, 0.2f),
            Fx.Debris.Of(Art.FxChip).Of(10, (1, 2.5f), 0.7f, (0.14f, 0.26f), "#A8D6F2").Over(HallWidth, 0.1f)),
        WizardDie = Fx.Effect(Fx.Ring.Of(0.6f, 4, Frost), Fx.Stars.Of(Art.FxChip).Of(18, (3, 6), 0.9f, (0.3f, 0.55f), Ice),
            Fx.Clip(Art.FxHit, "HitBig", 0.22f, Frost, 1.5f)),
        WizardShieldHit = Fx.Effect(Fx.Clip(Art.FxHit, "Hit", 0.22f, Frost, 1.1f), Splinters(5, (2, 3.5f), 0.5f, (0.16f, 0.28f))),
        WizardPhaseTransition = Fx.Effect(Fx.Ring.Of(0.7f, 6, "#C9B6F5").At(0, 1.3f),
            Fx.Stars.Of(Art.FxGlint).Of(16, (3, 5), 0.8f, (0.4f, 0.7f), "#E4D8FF").At(0, 1.3f));

    /// <summary>Where his bullets begin.</summary>
    public static readonly Vector3 WizardMuzzle = new(1.3f, 1.6f, 0);

    /// <summary>
    /// Before reads WizardMuzzle while these fields are initialised. Moved above that field, they
    /// would find it still (0, 0, 0), and the flash and sparks would silently lose their offset.
    /// </summary>
    public static readonly Template WizardAttack =
        Fx.Effect(Before(Fx.Flash.Of(0.12f, 1.2f, Frost)), Before(Fx.Sparks.Of(6, (2.5f, 4), 0.35f, (0.25f, 0.45f), Frost) with { Fan = 60 })),
        WizardBulletHit = Fx.Effect(Fx.Clip(Art.FxHit, "Hit", 0.22f, Frost), Splinters(6, (2, 4), 0.5f, (0.16f, 0.3f))),
        WizardCast = Fx.Effect(Fx.Ring.Of(0.6f, 3, Water).At(0, 1.3f),
            Fx.Rise.Of(Art.FxDrop).Of(12, (2, 3.5f), 0.8f, (0.16f, 0.26f), Water).Over(1.6f, 0.3f)),
        WizardWaterWarning = Fx.Lasting(Fx.Rise.Of(Art.FxBubble).Stream(30, (0.6f, 1.4f), 0.8f, (0.2f, 0.45f), "#DDF4FF").Over(HallWidth, 0.2f),
            Fx.Glow.Of(2, HallWidth, "#7FC6EE80") with { Flatness = 1.2f / HallWidth });

    /// <summary>Ice gathers: before him for a shot, and at the tip of his staff until the flood is over.</summary>
    public static readonly Template WizardChargeAttack =
        Fx.Effect(Before(Fx.Clip(Art.IceCharge, "Appear", 0.5f)), Before(InwardSparks with { Duration = 0.3f })),
        WizardCharge = Fx.Lasting(new FxPart(static () => new Node
        {
            new RigView(Art.IceCharge),
            new ClipPlayer(controller: new(new("Appear") { Next = "Stand" }, new("Stand"), new("End"))),
        }, 0), InwardSparks);

    /// <summary>Where a pillar is about to come, and when it does.</summary>
    public static readonly Template PillarBegin =
        Fx.Lasting(Fx.Debris.Of(Art.FxChip).Stream(26, (1.5f, 3.2f), 0.5f, (0.16f, 0.3f), Ice), Fx.Glow.Of(1.2f, 1.8f, "#3F9ADB") with { Flatness = 0.35f }),
        PillarAppear = Fx.Effect(Fx.Clip(Art.FxPuffs, "Land", 0.35f, Snow, 1.2f), Splinters(8, (3, 5.5f), 0.6f, (0.18f, 0.34f)));

    private static FxPart Before(FxPart part) => part.At(WizardMuzzle.X, WizardMuzzle.Y);

    /// <summary>
    /// A property, so each reader builds its own spray: WizardChargeAttack limits its copy to 0.3
    /// s, WizardCharge takes it as it is.
    /// </summary>
    private static Spray InwardSparks => Fx.Sparks.Stream(20, 0.9f, 0.5f, (0.2f, 0.36f), Frost) with { Start = -0.8f, Pull = 0, Brake = 0 };

    /// <summary>
    /// The overload with four arguments gives chips of ice; the one with two, in the same class,
    /// gives plain debris of fixed life and size.
    /// </summary>
    private static Spray Splinters(int count, Spread speed, float life, Spread size) => Fx.Debris.Of(Art.FxChip).Of(count, speed, life, size, Ice);

    // For so many seconds.
    private static FxPart Drips(float duration)
    {
        var drips = Fx.Splash.Stream(30, (1, 2), 0.6f, (0.14f, 0.24f), Water).Over(1.2f, 1.6f) with
        {
            ShapeRotation = Fx.Towards(-90),
            Fan = 60,
            Duration = duration,
        };
        // The cast reaches the Life of the part, a single number, where the spray's own Life is a
        // range. Adding its upper end lets the last drops finish: 1.5 s of dripping and 0.6 s of
        // life make 2.1 s.
        return ((FxPart)drips) with { Life = duration + drips.Life.To };
    }
}
