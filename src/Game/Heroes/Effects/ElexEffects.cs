/*
 * Holds ready templates for Elex's combo, held attack and ring of yoyos.
 */
namespace WildFive;

/// <summary>How Elex's blows look: yoyos and drops of mana.</summary>
internal static class ElexEffects
{
    private const string Colour = "#FF7FA6", ManaColour = "#5DB2FF", YoyoColour = "#5FE3DA", GlintColour = "#C9FBF6";

    /// <summary>
    /// All five clips are hers alone, but they run for the shared times of PlayerEffectConfig.
    /// </summary>
    public static readonly PlayerEffectConfig Blows =
        PlayerEffectConfig.Of(Colour, "elex_attack1", "elex_attack2", "elex_attack3", "elex_attack4", "elex_attack5");

    /// <summary>
    /// Borrows the clip of the double jump attack at 0.7 of its size, so a change to that drawing
    /// shows here too.
    /// </summary>
    public static readonly Template HoldBlow = Fx.Lasting(Fx.Clip(Art.FxSlash, "double_jump_attack", 0, Colour, 0.7f)),
        HoldHit = Fx.Effect(Fx.Clip(Art.FxHit, "Hit", 0.22f, Colour),
            Fx.Splash.Of(5, (2, 3), 0.4f, (0.13f, 0.2f), ManaColour) with { Fan = 360, Pull = 5 });

    public static readonly Template SkillRing = Fx.Effect((Fx.Ring.Of(0.6f, 1.8f, Colour) with { Glows = true }).At(0, 0.9f),
            (Fx.Stars.Of(Art.FxGlint).Of(14, (0.8f, 1.6f), 0.9f, (0.3f, 0.5f), GlintColour) with { Start = 0.9f }).At(0, 0.9f)),
        SkillHit = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, YoyoColour));
}
