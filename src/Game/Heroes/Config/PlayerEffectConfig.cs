/*
 * Builds the sets of effect templates that a hero's blows use, tinted for the most part from one
 * colour string. Of makes a whole set, taking its slashes from Slash and LastingSlash and its hits
 * from GroundHit and AirHit. Sets holds three ready ones, which PlayerLevelConfig hands out by
 * level, while the effects of Clex, Dlex, Elex and Flex call Of with clips of their own.
 */
namespace WildFive;

/// <summary>How the first hero's blows look; they change their colour twice on his way up.</summary>
public sealed record PlayerEffectConfig
{
    private const int AirLevels = 3;

    private static readonly string[] UsualClips = ["attack1", "attack2", "attack3", "attack4", "attack5"];
    /// <summary>
    /// Paired by position with the clips of the combo, so the third blow runs 0.31 s and the fifth
    /// 0.35 s whichever hero's clip it is. Zip stops at the shorter list: a sixth clip would be
    /// dropped without a sixth time here.
    /// </summary>
    private static readonly float[] SlashTimes = [0.26f, 0.26f, 0.31f, 0.26f, 0.35f]; // s

    /// <summary>Of a ball of fire that meets the one it was sent to.</summary>
    public static readonly Template FireHit = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, "#FF9434"));

    /// <summary>
    /// Must stay below UsualClips and SlashTimes: static fields are set in the order they are
    /// written, and Of reads both while this array is being filled.
    /// </summary>
    public static readonly PlayerEffectConfig[] Sets = [Of("#F7B733"), Of("#FF8A3D"), Of("#59C2FF")];

    public required Template[] GroundAttacks { get; init; }
    public required Template AirAttack { get; init; }
    public required Template DoubleJumpAttack { get; init; }
    /// <summary>
    /// One clip at scales 1, 1.1 and 1.25, so each further throw looks bigger.
    /// </summary>
    public required Template[] ThrowAttacks { get; init; }
    /// <summary>
    /// The plain slash first, then the same slash with a stream of flames.
    /// </summary>
    public required Template[] RunAttacks { get; init; }
    /// <summary>
    /// Five blasts whose rays grow through 3, 3.4, 3.8, 4.2 and 5; the glow and the sparks are the
    /// same in each.
    /// </summary>
    public required Template[] SpecialSkillAttacks { get; init; }
    public required DoubleSceneObject GroundAttackDamage { get; init; }

    /// <summary>For each level of the air attack.</summary>
    public required DoubleSceneObject[] AirAttackDamages { get; init; }

    /// <summary>How far a blast of his skill throws; the last level's fills the picture.</summary>
    public required Template SpecialSkillReach { get; init; }
    public required Template SpecialSkillDamage { get; init; }
    /// <summary>
    /// Takes nothing from the hero's colour, so it looks alike in each set that Of makes.
    /// </summary>
    public required Template FireBulletEffectTemplate { get; init; }

    /// <summary>Slashes of a hero in his colour. A clip waits for the blow, so it begins with it.</summary>
    public static Template Slash(string clip, float life, string colour, float scale = 1) => Fx.Effect(Fx.Clip(Art.FxSlash, clip, life, colour, scale));
    public static Template LastingSlash(string clip, string colour) => Fx.Lasting(Fx.Clip(Art.FxSlash, clip, 0, colour));

    /// <param name="clips">Of the combo, where a hero has his own.</param>
    public static PlayerEffectConfig Of(string colour, params string[] clips) => new()
    {
        GroundAttacks = [.. (clips.Length > 0 ? clips : UsualClips).Zip(SlashTimes, (clip, time) => Slash(clip, time, colour))],
        AirAttack = LastingSlash("air_attack", colour), DoubleJumpAttack = LastingSlash("double_jump_attack", colour),
        ThrowAttacks = [Slash("throw", 0.22f, colour), Slash("throw", 0.22f, colour, 1.1f), Slash("throw", 0.22f, colour, 1.25f)],
        RunAttacks =
        [
            LastingSlash("run_attack", colour),
            Fx.Lasting(Fx.Clip(Art.FxSlash, "run_attack", 0, colour), Fx.Flames.Stream(30, (0.5f, 1.2f), 0.35f, (0.2f, 0.36f)).Over(0.4f, 0.8f)),
        ],
        SpecialSkillAttacks =
        [
            .. new[] { 3, 3.4f, 3.8f, 4.2f, 5 }.Select(size => Fx.Effect(
                Glowing(Fx.Glow.Of(Art.FxRays).Of(1, size, colour) with { Spin = 60 }),
                Glowing(Fx.Glow.Of(1, 2.6f, colour)),
                Glowing(Fx.Sparks.Of(16, 2.2f, 0.5f, (0.3f, 0.5f), colour) with { Start = -1.5f, Pull = 0 }))),
        ],
        SpecialSkillReach = Fx.Effect(Fx.Ring.Of(0.25f, 6.3f, colour) with { Flatness = 0.7f, SizeOverLife = Curve.Straight((0, 0.7f), (0.25f, 1)) }),
        GroundAttackDamage = new(GroundHit("Hit", 5, colour), GroundHit("HitBig", 9, colour)),
        AirAttackDamages =
        [
            .. Enumerable.Range(0, AirLevels).Select(i => new DoubleSceneObject(AirHit("Hit", 2 + i, colour), AirHit("HitBig", 3 + i, colour))),
        ],
        SpecialSkillDamage = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, colour, 1.2f), Fx.Ring.Of(0.3f, 2, colour) with { Glows = true }),
        FireBulletEffectTemplate = Fx.Effect(Fx.Clip(Art.FxBoom, "Explode", 0.62f, scale: 0.8f), Fx.Flames.Of(8, (1, 2.4f), 0.6f, (0.24f, 0.4f)).Over(1, 0.2f)),
    };

    private static FxPart Glowing(Spray spray) => (spray with { Glows = true }).At(0, 0.8f);
    public static Template GroundHit(string clip, int sparks, string colour) =>
        Fx.Effect(Fx.Sparks.Of(sparks, (2.5f, 4), 0.35f, (0.25f, 0.45f), colour), Fx.Clip(Art.FxHit, clip, 0.22f, colour));
    /// <summary>
    /// The colour tints only the clip; the stars are gold for everyone. For its three levels Of
    /// asks for 2, 3 and 4 stars on the small hit and 3, 4 and 5 on the big one.
    /// </summary>
    public static Template AirHit(string clip, int stars, string colour) =>
        Fx.Effect(Fx.Clip(Art.FxHit, clip, 0.22f, colour), Fx.Stars.Of(stars, (2, 3.4f), 0.45f, (0.22f, 0.36f), Fx.Gold));
}
