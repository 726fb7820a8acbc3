/*
 * Holds ready-made recipes for effects of menus and shop, put together from the Fx building blocks
 * and the pictures in Art. They are static fields, filled once when the class is first used and in
 * the order in which they are written. The trails for health and mana share one private method and
 * differ only in drops and colours.
 */
namespace WildFive;

// Of menus and shop. They move while the game stands still.
public static partial class EffectFactory
{
    /// <summary>
    /// The direction of 180 and the fan of 60 are the same as for the drops in Trail; to keep the
    /// trails alike, change both.
    /// </summary>
    public static readonly Template FXStarTrail = Fx.Lasting(Fx.Comet.Of(Art.FxStar).Stream(30, 0.5f, 0.4f, (0.14f, 0.28f), Fx.Gold) with { ShapeRotation = Fx.Towards(180), Fan = 60 }),
        FinishProgress = Fx.Effect(Fx.Clip(Art.FxStarBurst, "Burst", 0.6f, scale: 0.8f)),
        FxOpenChest = Fx.Lasting(Fx.Glow.Of(Art.FxRays).Of(2, 4.5f, "#FFE68A") with { Spin = 100 }, Fx.Confetti.Of(30, (4, 7), 1.2f, (0.2f, 0.28f)) with { Colour = Fx.Paper }, Fx.Stars.Of(Art.FxGlint).Of(10, (2, 4), 0.8f, (0.4f, 0.7f), Fx.Gold)),
        ShopUnlockNew = Fx.Effect(Fx.Flash.Of(0.3f, 1.6f, Fx.Gold), Fx.Ring.Of(0.4f, 1.4f, Fx.Gold), Fx.Stars.Of(Art.FxGlint).Of(8, (1.5f, 2.6f), 0.6f, (0.3f, 0.5f), Fx.Gold)),
        FXBuyHP = Fx.Effect(Fx.Ring.Of(0.4f, 1.2f, "#FF9D8C"), Fx.Rise.Of(9, (1.6f, 3), 0.7f, (0.24f, 0.4f)).Over(1, 0.4f)),
        FXBuyMana = Fx.Effect(Fx.Ring.Of(0.4f, 1.2f, "#A5D8FF"), Fx.Rise.Of(Art.FxDrop).Of(10, (1.6f, 3), 0.7f, (0.18f, 0.28f), "#5DB2FF").Over(1, 0.4f));

    /// <summary>
    /// The clip of UnlockZone is given this length, so whoever waits for it can read the time here.
    /// </summary>
    public const float UnlockZoneLength = 1.2f; // s

    /// <summary>
    /// UnlockUse takes the value of ShopUnlockNew and must stay below it: further up, it would be
    /// copied before it is set.
    /// </summary>
    public static readonly Template HPTrail = Trail(Art.FxHeart, "#FF8A80", "#FFB0A0", "#F0554A"), ManaTrail = Trail(Art.FxDrop, "#8CCBFF", "#BFE2FF", "#3E9BEF"),
        FXUnlockButton = new(() => new Widget("Glow", Anchor.Centre, size: new(240, 240)) { new Image(Art.FxGlow) { TakesHits = false } }), UnlockZone = Fx.Effect(Fx.Clip(Art.FxUnlock, "Unlock", UnlockZoneLength)),
        UnlockUse = ShopUnlockNew, BreakLock = Fx.Effect(Fx.Debris.Of(Art.FxChip).Of(8, (2, 4), 0.6f, (0.16f, 0.3f), "#9AA3BE"), Fx.Flash.Of(0.2f, 1.2f)), SelectedItem = Fx.Effect(Fx.Ring.Of(0.35f, 1, Fx.Gold));

    /// <summary>
    /// Three parts: a tinted head, a dense stream that goes from one colour to the other while its
    /// opacity falls from 0.9 to 0, and a thinner stream of drops.
    /// </summary>
    private static Template Trail(Sprite drops, string head, string from, string to) => Fx.Lasting(
        new(() => new Node("Head") { new SpriteView(Art.FxComet) { Tint = Colour.Of(head) } }, 0),
        Fx.Comet.Stream(50, 0, 0.35f, 0.6f) with { ColourOverLife = new([new(0, Colour.Of(from)), new(1, Colour.Of(to))], new(0, 0.9f), new(1, 0)) },
        Fx.Comet.Of(drops).Stream(16, 0.4f, 0.4f, (0.12f, 0.24f)) with { ShapeRotation = Fx.Towards(180), Fan = 60 });
}
