/*
 * Holds the effect templates for enemies' attacks, collisions, trails and ends, built once when
 * the class is first used and then shared. Fx.Effect puts them together from clips and sprays,
 * with Slash and Dies for the shapes that recur. RollDust and the two chicken trails instead get a
 * factory that makes their nodes.
 */
namespace WildFive;

/// <summary>What enemies stir up. A slash begins with the attack; its clip waits for the blow.</summary>
public static class EnemyEffects
{
    private const string Red = "#FF9D8C", Blue = "#8FD3F4";

    /// <summary>
    /// The name picks a clip within FxSlash, and the number is the life handed to Fx.Clip: 0.36 for
    /// the fox, 0.65 for the bull. The throw has no slash, only wind.
    /// </summary>
    public static readonly Template WolfSlash = Slash("wolf", 0.41f, Red), PussSlash = Slash("puss", 0.36f, Blue), PussPounce = Slash("air_attack", 0.6f, Blue),
        FoxSlash = Slash("fox", 0.36f, "#FFB45A"), CrimsonBullSlash = Slash("crimson-bull", 0.65f, Red),
        MonkeyThrow = Fx.Effect(
            (Fx.Wind.Of(4, (1.5f, 2.5f), 0.2f, (0.4f, 0.7f)).Over(0.2f, 0.4f) with { Bursts = [new(4, 4, 0.3f)] }).At(0.6f, 0.9f));

    /// <summary>Under a rolling fox.</summary>
    public static readonly Template RollDust = new(static () => new Node("RollDust")
    {
        new Emitter(Fx.Puff.Stream(24, (0.6f, 1.4f), 0.4f, (0.2f, 0.4f), Fx.Cream).Over(0.4f, 0.1f) with
        {
            ShapeRotation = Fx.Towards(150),
            Fan = 50,
        }) { SortLayer = SortLayers.Character, Order = -1 },
    });

    /// <summary>
    /// Collision and Collide play the same Hit clip for 0.22, but only Collision throws sparks.
    /// </summary>
    public static readonly Template Collision = Fx.Effect(Fx.Sparks.Of(4, (2.5f, 4), 0.35f, (0.25f, 0.45f), Red), Fx.Clip(Art.FxHit, "Hit", 0.22f, Red)),
        HitObstacle = Fx.Effect(Fx.Clip(Art.FxPuffs, "Poof", 0.4f, Fx.Cream, 0.7f), Fx.Debris.Of(Art.FxChip).Of(3, (3, 5.5f), 0.45f, (0.12f, 0.2f), "#A79C88")),
        Disappear = Fx.Effect(Fx.Clip(Art.FxPuffs, "Poof", 0.4f, Fx.Cream, 0.6f)), Collide = Fx.Effect(Fx.Clip(Art.FxHit, "Hit", 0.22f, Fx.Gold, 0.8f)),
        Explosion = Fx.Effect(Fx.Clip(Art.FxBoom, "Explode", 0.62f));

    /// <summary>By level, in the colour of its feathers.</summary>
    public static readonly Template[] BirdAttack = [.. new[] { "#C99BF0", "#8CEBCB", "#8A87B8" }.Select(static colour => Fx.Effect(
        Fx.Debris.Of(Art.FxFeather).Of(3, (1, 2), 0.6f, (0.24f, 0.36f), colour) with { Pull = 3 },
        Fx.Wind.Of(3, (1.5f, 2.5f), 0.2f, (0.4f, 0.6f)).Over(0.2f, 0.3f)))];

    /// <summary>
    /// The direction is set on a copy made by with, so Fx.Wind stays as the other effects use it.
    /// </summary>
    public static readonly Template BirdDrop = Fx.Effect(Fx.Wind.Of(4, (1, 2), 0.25f, (0.4f, 0.6f)).Over(0.5f, 0.1f) with { ShapeRotation = Fx.Towards(90) });

    public static readonly Template SpiderBite = Fx.Effect(Fx.Clip(Art.FxHit, "Hit", 0.22f, "#D6F25C")),
        SpiderDie = Dies("#B9B4E0", Fx.Stars.Of(Art.FxGlint).Of(6, (1.5f, 2.6f), 0.5f, (0.26f, 0.4f))),
        ChickenPeck = Fx.Effect(Fx.Clip(Art.FxHit, "Hit", 0.22f), Fx.Confetti.Of(Art.FxFeather).Of(4, (1.5f, 2.5f), 0.6f, (0.24f, 0.36f))),
        ChameleonLick = Fx.Effect(Fx.Clip(Art.FxHit, "Hit", 0.22f, "#FF9CCB"), Fx.Splash.Of(4, (1.5f, 2.5f), 0.4f, (0.12f, 0.18f), "#FF9CCB")),
        ChameleonDie = Dies("#A9E8CF", Fx.Confetti.Of(Art.FxLeaf).Of(6, (1.5f, 2.6f), 0.6f, (0.2f, 0.32f), "#4FC7A6"));

    public static readonly Template ChickenSmoke =
        Trail(Fx.Puff.Of(1, (0.3f, 0.7f), 0.45f, (0.2f, 0.36f), "#E9EDF5") with { ShapeRotation = Fx.Towards(120), Fan = 60 }),
        ChickenDust = Trail(Fx.Puff.Of(2, (0.8f, 1.6f), 0.4f, (0.2f, 0.36f), Fx.Cream) with { ShapeRotation = Fx.Towards(150), Fan = 50 });

    private static Template Slash(string clip, float life, string colour) => Fx.Effect(Fx.Clip(Art.FxSlash, clip, life, colour));
    /// <summary>
    /// The puff is the same for each death but for its tint; the caller builds the remains whole.
    /// </summary>
    private static Template Dies(string smoke, Spray remains) => Fx.Effect(Fx.Clip(Art.FxPuffs, "Poof", 0.4f, smoke, 1.3f), remains);
    /// <summary>
    /// The spray is made once and captured; each run of the factory makes a new node and emitter
    /// around it.
    /// </summary>
    private static Template Trail(Spray spray) =>
        new(() => new Node("Trail") { new Emitter(spray) { SortLayer = SortLayers.Character, Order = -1 }, new ParticleSystemController() });
}
