/*
 * Holds ready templates for Clex's combo, throw and skill, most of them in his one colour.
 */
namespace WildFive;

/// <summary>How Clex's blows look: light and lightning.</summary>
internal static class ClexEffects
{
    private const string Colour = "#3FE0CC";

    /// <summary>
    /// The clips take their times by position, so clex_attack4 runs 0.26 s and clex_attack5 0.35 s.
    /// </summary>
    public static readonly PlayerEffectConfig Blows = PlayerEffectConfig.Of(Colour, "attack1", "attack2", "attack3", "clex_attack4", "clex_attack5");

    public static readonly Template ThrowHit = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Colour), Fx.Clip(Art.FxShock, "Shock", 0.3f, Colour));

    /// <summary>
    /// The charge and the last hit are timed effects, while SkillHit is a lasting one with no time
    /// given.
    /// </summary>
    public static readonly Template SkillCharge = Fx.Effect((Fx.Sparks.Of(24, 1.2f, 1.9f, (0.3f, 0.5f), Colour) with
        {
            Start = -1.6f,
            Pull = 0,
            Brake = 0,
            Glows = true,
        }).At(0, 0.8f), (Fx.Glow.Of(2, 1.4f, Colour) with { Glows = true }).At(0, 0.8f)),
        SkillHit = Fx.Lasting(Fx.Clip(Art.FxShock, "Shocked", 0, Colour).At(0, 0.8f)),
        SkillLastHit = Fx.Effect(Fx.Clip(Art.FxBoom, "Explode", 0.62f, scale: 0.7f), Fx.Clip(Art.FxHit, "HitBig", 0.22f, Colour, 1.3f));
}
