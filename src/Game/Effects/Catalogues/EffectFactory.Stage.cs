/*
 * Builds the templates for things that happen on the stage: landings, platforms, pickups, doors,
 * chests, burning birds and the numbers of damage. Nearly all are short effects put together from
 * a clip and a few sprays; MapOverlay and the damage texts are bare nodes instead. PlatformAppears
 * is indexed by width less one, so a platform of two tiles takes index 1, and whoever reads it
 * must hold wider ones to index 3. Scraps, Splinters and DamageText keep the shared numbers in one
 * place.
 */
namespace WildFive;

// Of the stage and its pieces.
public static partial class EffectFactory
{
    public static readonly Template Landing = Fx.Effect(Fx.Clip(Art.FxPuffs, "Land", 0.35f, Fx.Cream)),
        EnemyAppear = Fx.Effect(Fx.Clip(Art.FxPuffs, "Appear", 0.8f, "#D9C6F2", 1.45f));

    /// <summary>One, two, three, and four or more tiles wide.</summary>
    public static readonly Template[] PlatformAppears =
    [
        .. new[] { "Appear1", "Appear2", "Appear3", "Appear4" }.Select(clip => Fx.Effect(Fx.Clip(Art.FxSew, clip, 0.5f))),
    ];

    /// <summary>
    /// Debris and dust both start along a strip 1.5 wide, so the platform seems to crumble over its
    /// length and not from one point.
    /// </summary>
    public static readonly Template PlatformBreak =
        Fx.Effect(Fx.Debris.Of(8, (1, 3), 0.8f, (0.3f, 0.55f)).Over(1.5f, 0.15f), Fx.Puff.Of(6, (0.6f, 1.4f), 0.45f, (0.2f, 0.4f), Fx.Cream).Over(1.5f, 0.2f));

    /// <summary>
    /// The bag and the secret item throw the same 22 scraps; the ads chest further down has 18, as
    /// its splinters add to the heap.
    /// </summary>
    public static readonly Template FXStarCollect = Fx.Effect(Fx.Clip(Art.FxStarBurst, "Burst", 0.6f)),
        KeyCollected = Fx.Effect(Fx.Ring.Of(0.4f, 1.5f, "#6FB3E8"), Fx.Stars.Of(8, (2.4f, 3.6f), 0.6f, (0.26f, 0.4f), "#8CC8F5")),
        CollectAdsBag = Fx.EffectAbove(0.3f, Fx.Clip(Art.FxPuffs, "Poof", 0.4f, Fx.Cream, 1.3f), Scraps(22)),
        CollectSecretItem = Fx.Effect(Fx.Clip(Art.FxStarBurst, "Burst", 0.6f, scale: 1.2f), Scraps(22)),
        FXBoosterDamage = Fx.Effect(Fx.Flash.Of(0.35f, 2.4f, "#FFB0A0"), Fx.Ring.Of(0.5f, 2.4f, "#FF6A5E"),
            Fx.Flames.Of(14, (1.2f, 3), 0.8f, (0.24f, 0.44f)).Over(1.4f, 0.2f).At(0, -0.7f));

    public static readonly Template CheckpointAppear = Fx.Effect(Fx.Clip(Art.FxCheckpoint, "Appear", 1)),
        RoadSignAppear = Fx.Effect(Fx.Clip(Art.FxPuffs, "Poof", 0.4f, Fx.Cream, 1.5f),
            Fx.Confetti.Of(Art.FxLeaf).Of(7, (1.5f, 3), 0.5f, (0.2f, 0.32f), "#7CC65A")),
        WaterSplash = Fx.Effect(Fx.Clip(Art.FxSplash, "Splash", 0.6f), Fx.Splash.Of(7, (2.5f, 4.5f), 0.5f, (0.1f, 0.17f))),
        WaterBubble = Fx.Lasting(Fx.Rise.Of(Art.FxBubble).Stream(0.6f, (0.7f, 1.1f), 1.6f, (0.1f, 0.28f), "#DDF4FF")),
        LaserElectric = Fx.Effect(Fx.Clip(Art.FxShock, "Shock", 0.3f, "#6FC7FF"));

    /// <summary>
    /// BirdBurned is made by Burns, like the wolf and the bull, and is handed out by GetBurned;
    /// unlike ChickenDied it is a lasting effect.
    /// </summary>
    public static readonly Template ChickenDied =
        Fx.Effect(Fx.Clip(Art.FxPuffs, "Poof", 0.4f, Fx.Cream, 1.2f), Fx.Confetti.Of(Art.FxFeather).Of(12, (2, 3.6f), 0.8f, (0.26f, 0.42f))),
        BirdBurned = Burns(Art.FxBurnBird);

    /// <summary>
    /// These calls pass two arguments and so get the plain Splinters, not the icy one. The ads
    /// chest is the larger version: 12 splinters at speeds of 3 to 6 against 8 at 2.5 to 5.
    /// </summary>
    public static readonly Template ChestBreak = Fx.EffectAbove(0.3f, Fx.Clip(Art.FxPuffs, "Poof", 0.4f, Fx.Cream, 1.4f), Splinters(8, (2.5f, 5)),
            Fx.Stars.Of(5, (2, 3.4f), 0.6f, (0.22f, 0.36f), "#F7C844")),
        AdsChestBreak = Fx.EffectAbove(0.3f, Fx.Clip(Art.FxPuffs, "Poof", 0.4f, Fx.Cream, 2), Splinters(12, (3, 6)), Scraps(18)),
        DoorBreak = Fx.Effect(Fx.Puff.Of(8, (0.6f, 1.4f), 0.5f, (0.4f, 0.7f), Fx.Cream).Over(0.6f, 2), Splinters(12, (2, 5)).Over(0.5f, 1.8f)),
        WoodBreak = Fx.Effect(Splinters(8, (1, 3.5f)).Over(1.6f, 0.2f), Fx.Splash.Of(6, (2, 3.5f), 0.5f, (0.1f, 0.16f), "#8FD3F4").Over(1.6f, 0.1f));

    /// <summary>A plain colour over the whole picture.</summary>
    public static readonly Template MapOverlay = new(() => new Node("MapOverlay")
    {
        new SpriteView(Art.Pixel) { Tint = Colour.Of("#00000099"), SortLayer = SortLayers.Character, Order = SortingOrders.SpecialSkillOverlay },
    });

    /// <summary>
    /// The two differ in outline colour alone. DamageText keeps a lambda, so each number shown gets
    /// its own node and its own FloatTextEffect.
    /// </summary>
    public static readonly Template TextNormalDamage = DamageText("#A32B2E"), TextCriticalDamage = DamageText("#C2571C");

    /// <summary>
    /// No colour is passed to the confetti: Fx.Paper is set on the copy that "with" makes.
    /// </summary>
    private static Spray Scraps(int count) => Fx.Confetti.Of(count, (3, 5.5f), 0.8f, (0.14f, 0.2f)) with { Colour = Fx.Paper };
    /// <summary>
    /// Life and size are fixed here, so callers choose just the count and speed, and may still
    /// spread the result with Over, as DoorBreak does.
    /// </summary>
    private static Spray Splinters(int count, Spread speed) => Fx.Debris.Of(count, speed, 0.8f, (0.3f, 0.55f));

    // Above the head of whoever was hit. Its size is the scale that it is played with.
    private static Template DamageText(string outline) => new(() => new Node("DamageText", at: new(0, 0.9f, 0))
    {
        new TextView("", 6.5f, Colour.Of(outline)) { SortLayer = SortLayers.Character }, new FloatTextEffect(),
    });
}
