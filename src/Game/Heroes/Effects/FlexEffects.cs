/*
 * Holds ready templates for Flex's combo, smash, ram and whirlwind, which FlexConfig hands to the
 * moves.
 */
namespace WildFive;

/// <summary>How Flex's blows look: dust, broken ground and wind.</summary>
internal static class FlexEffects
{
    private const string Colour = "#B57BEA", StoneColour = "#A79C88";

    /// <summary>
    /// Five clips of his own, each timed by its position in the list.
    /// </summary>
    public static readonly PlayerEffectConfig Blows =
        PlayerEffectConfig.Of(Colour, "flex_attack1", "flex_attack2", "flex_attack3", "flex_attack4", "flex_attack5");

    public static readonly Template SmashGrab = Fx.Effect(Fx.Clip(Art.FxPuffs, "Poof", 0.4f, Fx.Cream)),
        Smash = Fx.Effect(Fx.Clip(Art.FxSlash, "slam", 0.2f, Colour), Fx.Clip(Art.FxPuffs, "Slam", 0.6f, Fx.Cream, 0.7f)),
        SmashHit = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Colour, 1.2f));

    /// <summary>
    /// Uses the same two clips as Smash but larger, 1.2 against 1 for the slash and 1.4 against 0.7
    /// for the dust, and adds chips of stone.
    /// </summary>
    public static readonly Template Ram = Fx.Effect(Fx.Clip(Art.FxSlash, "slam", 0.2f, Colour, 1.2f), Fx.Clip(Art.FxPuffs, "Slam", 0.6f, Fx.Cream, 1.4f),
            Fx.Debris.Of(Art.FxChip).Of(12, (3, 6), 0.7f, (0.16f, 0.3f), StoneColour)),
        RamHit = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Colour));

    /// <summary>
    /// Each part is given as a function, so its node and emitter are made when it is called. The
    /// parts' times of 1.4 and 1.5 outlast the emitters' Duration of 1, which leaves the last
    /// particles time to fade.
    /// </summary>
    public static readonly Template Whirlwind = Fx.Effect(new FxPart(static () => new Node(at: new(0, 0.9f, 0))
        {
            new Emitter(Fx.Wind.Stream(26, (1.5f, 3), 0.35f, (0.8f, 1.4f)).Over(1.6f, 1.6f) with { Duration = 1 }),
        }, 1.4f),
            new FxPart(static () => new Node
            {
                new Emitter(Fx.Puff.Stream(12, (0.6f, 1.4f), 0.45f, (0.2f, 0.4f), Fx.Cream).Over(1.4f, 0.1f) with { Duration = 1 }),
            }, 1.5f)),
        WhirlwindHit = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Colour), Fx.Wind.Of(6, (2, 3.5f), 0.3f, (0.5f, 0.8f)) with { Fan = 360 }),
        Dizzy = Fx.Lasting(Fx.Clip(Art.FxDizzy, "Dizzy", 0));
}
