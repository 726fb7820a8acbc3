/*
 * Holds ready-made effect templates as static fields, each put together from clips and sprays of
 * particles. Slam, Blow and Chips at the end build the parts that recur, and Fx.Effect joins parts
 * into one template. Static fields are filled from top to bottom, so a template made out of
 * another, such as RhinoStun out of EnemyStun, has to stay below it.
 */
namespace WildFive;

// Of the bosses of the first two zones. Stones have the colour of the ground they are knocked out of.
public static partial class EffectFactory
{
    /// <summary>
    /// As constants these are ready before any template is built, wherever they stand; Fx.Cream has
    /// to stay a constant too for that.
    /// </summary>
    private const string Desert = "#CC7D54", Meadow = "#B5784B", Stone = "#9AA3BE", Dust = Fx.Cream;

    /// <summary>
    /// At on a part moves just that part: in StandAttack the chips start 2.1 to the side while the
    /// blow stays put. CallStone gives both parts the same 0.9, so they stay together.
    /// </summary>
    public static readonly Template StoneHitEffect = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Fx.Gold, 1.5f), Chips(14, (3, 6), (0.2f, 0.42f), Stone)),
        LandingEffect = Fx.Effect(Slam(1), Chips(10, (3, 5.5f), (0.16f, 0.3f), Desert)), JumpEffect = Fx.Effect(Slam(0.8f)),
        StandAttack = Fx.Effect(Blow("gorilla", 0.24f), Chips(8, (3, 5.5f), (0.16f, 0.3f), Desert).At(2.1f, 0)),
        StandAttackUp = Fx.Effect(Blow("gorilla_up", 0.2f)),
        CallStone = Fx.Effect(Blow("slam", 0.2f, 1.2f).At(0.9f, 0), Chips(8, (3, 5.5f), (0.16f, 0.3f), Desert).At(0.9f, 0)),
        RainStoneSignal = Fx.Effect(Fx.Debris.Of(Art.FxChip).Of(4, (0.1f, 0.6f), 0.6f, (0.1f, 0.16f), Stone) with
        {
            ShapeRotation = Fx.Towards(-90),
            Fan = 60,
        }, Fx.Puff.Of(2, (0.1f, 0.4f), 0.5f, (0.2f, 0.3f), Dust)),
        RainStoneHit = Fx.Effect(Chips(7, (2, 4), (0.16f, 0.3f), Stone), Fx.Puff.Of(5, (0.6f, 1.4f), 0.45f, (0.2f, 0.4f), Dust));

    /// <summary>
    /// EnemyHitPlatform and EnemyStun are also the base of RhinoCrawlAttackHit and RhinoStun, so a
    /// change here shows on the rhino as well.
    /// </summary>
    public static readonly Template EnemyHitPlatform = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Fx.Gold, 1.6f),
        Chips(14, (3, 6), (0.2f, 0.4f), Meadow), Fx.Puff.Of(8, (0.6f, 1.4f), 0.6f, (0.4f, 0.8f), Dust).Over(0.4f, 2)),
        EnemySlide = Fx.Effect(Fx.Puff.Of(8, (0.6f, 1.4f), 0.5f, (0.3f, 0.6f), Dust).Over(1, 0.1f)),
        EnemyStun = Fx.Lasting(Fx.Clip(Art.StunStars, "stun-stars", 0)),
        DamagedEffect = Fx.Effect(Fx.Clip(Art.FxHit, "Hit", 0.22f, Fx.Gold));

    /// <summary>He is there at once, so it hides him from the first moment on.</summary>
    public static readonly Template RhinoAppear = Fx.Effect(Fx.Puff.Of(50, (0.4f, 1.2f), 0.8f, (1.1f, 1.7f), "#D9C6F2").Over(2.5f, 2.9f) with
    {
        SizeOverLife = Curve.Straight((0, 0.9f), (0.2f, 1), (0.5f, 0.9f), (1, 0)),
    }).At(-0.3f, 1.5f);

    /// <summary>
    /// The place of the bracket matters: RhinoAttack moves only its slam by 2, while
    /// RhinoCrawlAttackPrepare moves the whole effect by 1.
    /// </summary>
    public static readonly Template RhinoAttack = Fx.Effect(Blow("rhino", 0.24f), Slam(0.7f).At(2, 0)), RhinoAttackUp = Fx.Effect(Blow("rhino_up", 0.2f)),
        RhinoCrawlAttackPrepare = Fx.Effect(Slam(1.25f), Chips(12, (3, 5.5f), (0.16f, 0.3f), Meadow)).At(1, 0),
        RhinoCrawlAttackHit = EnemyHitPlatform.At(1.4f, 1.3f), RhinoStandUp = Fx.Effect(Slam(0.8f)),
        RhinoDie = Fx.Effect(Slam(1.25f), Fx.Stars.Of(10, (3, 5), 0.9f, (0.3f, 0.5f), "#F7C844")), RhinoStun = EnemyStun.At(0.4f, 2.6f);

    /// <summary>Stays behind a sweeping laser. Much darker than that: as bright, it flashed too often to be safe for everybody.</summary>
    public static readonly Template ClexLaserGhost =
        new(() => new Node("LaserGhost") { new SpriteView(Art.FxBeam) { Tint = Colour.Of("#1F8A7C40"), SortLayer = SortLayers.Character } });

    private static FxPart Slam(float scale) => Fx.Clip(Art.FxPuffs, "Slam", 0.6f, Dust, scale);
    /// <summary>
    /// The clip name picks the drawing within the shared slash art, so it has to match a clip
    /// there.
    /// </summary>
    private static FxPart Blow(string clip, float life, float scale = 1) => Fx.Clip(Art.FxSlash, clip, life, "#F7C844", scale);
    /// <summary>
    /// Speed and size are ranges, lowest first: (3, 6) and (0.2, 0.42) for the stone hit.
    /// </summary>
    private static Spray Chips(int count, Spread speed, Spread size, string colour) => Fx.Debris.Of(Art.FxChip).Of(count, speed, 0.7f, size, colour);
}
