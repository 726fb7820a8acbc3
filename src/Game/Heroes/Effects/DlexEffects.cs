/*
 * Holds ready templates for Dlex's combo, shield and stone skill.
 */
namespace WildFive;

/// <summary>How Dlex's blows look: a shield and stones.</summary>
internal static class DlexEffects
{
    private const string Colour = "#8FD06A", StoneColour = "#A79C88";

    /// <summary>
    /// Only the fourth clip is his own, yet all five are named: a given list replaces the usual one
    /// whole, and a shorter one would shorten the combo.
    /// </summary>
    public static readonly PlayerEffectConfig Blows = PlayerEffectConfig.Of(Colour, "attack1", "attack2", "attack3", "dlex_attack4", "attack5");

    /// <summary>
    /// The guard is a lasting effect; each block is a separate one of 0.22 s.
    /// </summary>
    public static readonly Template Shield = Fx.Lasting(Fx.Clip(Art.FxGuard, "Guard", 0, Colour)),
        ShieldHit = Fx.Effect(Fx.Clip(Art.FxGuard, "Block", 0.22f, Colour),
            (Fx.Sparks.Of(6, (2.5f, 4), 0.35f, (0.25f, 0.45f), Fx.Gold) with { ShapeRotation = Fx.Towards(0), Fan = 150 }).At(0.6f, 0.9f));

    public static readonly Template SkillStamp = Fx.Effect(Fx.Clip(Art.FxPuffs, "Slam", 0.6f, Fx.Cream, 0.5f),
            Fx.Debris.Of(Art.FxChip).Of(8, (3, 5.5f), 0.7f, (0.16f, 0.3f), StoneColour)),
        StonesRise = Fx.Effect(Fx.Clip(Art.FxStones, "Rise", 1.02f)),
        StoneFalls = Fx.Effect(Fx.Clip(Art.FxStones, "Drop", 0.62f)),
        SkillHit = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Fx.Gold));
}
