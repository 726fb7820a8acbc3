/*
 * Builds the templates for menus, shop and pickups that fly across the screen, mostly through
 * Fx.ScreenEffect and Fx.ScreenTrail. Trails join falling drops to a moving head, and Trail and
 * Drops hold what they have in common. Some fields reuse others, so the order of declarations
 * counts.
 */
namespace WildFive;

// Of menus and shop. They move while the game stands still.
public static partial class EffectFactory
{
    /// <summary>
    /// Also the length given to the clip of UnlockZone, so code that waits by this constant stays
    /// in step with the picture.
    /// </summary>
    public const float UnlockZoneLength = 1.2f; // s

    /// <summary>
    /// Has to stand above FXStarTrail, whose initialiser reads it; further down it would still be
    /// unset at that moment.
    /// </summary>
    private static readonly FxPart StarHead = new(static () => new Node("Head") { new SpriteView(Art.IconStar) { Size = new(0.6f) } }, 0);

    /// <summary>
    /// UnlockUse is the very same template as ShopUnlockNew, so a change to one shows in both, and
    /// it must come after it.
    /// </summary>
    public static readonly Template FinishProgress = Fx.ScreenEffect(Fx.Clip(Art.FxStarBurst, "Burst", 0.6f, scale: 0.8f, realTime: true)),
        FxOpenChest = Fx.ScreenEffect(Fx.Glow.Of(Art.FxRays).Of(1.2f, 4.5f, "#FFE68A") with { Spin = 100 },
            Fx.Confetti.Of(30, (4, 7), 1.2f, (0.2f, 0.28f)) with { Colour = Fx.Paper }, Fx.Stars.Of(Art.FxGlint).Of(10, (2, 4), 0.8f, (0.4f, 0.7f), Fx.Gold)),
        HeroUnlocked = Fx.ScreenEffect(Fx.Confetti.Of(60, (6, 13), 2.6f, (0.18f, 0.26f)) with { Colour = Fx.Paper }),
        ShopUnlockNew = Fx.ScreenEffect(Fx.Flash.Of(0.3f, 1.6f, Fx.Gold), Fx.Ring.Of(0.4f, 1.4f, Fx.Gold),
            Fx.Stars.Of(Art.FxGlint).Of(8, (1.5f, 2.6f), 0.6f, (0.3f, 0.5f), Fx.Gold)),
        FXBuyHP = Fx.ScreenEffect(Fx.Ring.Of(0.4f, 1.2f, "#FF9D8C"), Fx.Rise.Of(9, (1.6f, 3), 0.7f, (0.24f, 0.4f)).Over(1, 0.4f)),
        FXBuyMana = Fx.ScreenEffect(Fx.Ring.Of(0.4f, 1.2f, "#A5D8FF"), Fx.Rise.Of(Art.FxDrop).Of(10, (1.6f, 3), 0.7f, (0.18f, 0.28f), "#5DB2FF").Over(1, 0.4f)),
        UnlockZone = Fx.ScreenEffect(Fx.Clip(Art.FxUnlock, "Unlock", UnlockZoneLength, scale: 1.4f, realTime: true).At(0, -2.08f)),
        UnlockUse = ShopUnlockNew, SelectedItem = Fx.ScreenEffect(Fx.Ring.Of(0.35f, 1, Fx.Gold)),
        BreakLock = Fx.ScreenEffect(Fx.Debris.Of(Art.FxChip).Of(8, (2, 4), 0.6f, (0.16f, 0.3f), "#9AA3BE"), Fx.Flash.Of(0.2f, 1.2f));

    public static readonly Template FXStarTrail = Fx.ScreenTrail(Drops(Art.FxStar, 30, 0.5f, (0.14f, 0.28f), Fx.Gold), StarHead),
        HPTrail = Trail(Drops(Art.FxHeart, 16, 0.4f, (0.14f, 0.24f)), "#FF8A80", "#FFB0A0", "#F0554A"),
        ManaTrail = Trail(Drops(Art.FxDrop, 16, 0.4f, (0.12f, 0.2f), "#5DB2FF"), "#8CCBFF", "#BFE2FF", "#3E9BEF");

    /// <summary>
    /// A plain widget without any Fx parts. Its image takes no hits, so the glow does not catch
    /// touches meant for the button.
    /// </summary>
    public static readonly Template FXUnlockButton =
        new(() => new Widget("Glow", Anchor.Centre, size: new(240, 240)) { new Image(Art.FxGlow) { TakesHits = false } });
    /// <summary>
    /// A second name for the same object; above FXUnlockButton it would be null.
    /// </summary>
    public static readonly Template Button = FXUnlockButton;

    /// <summary>
    /// The head is made inside the lambda, so every trail played gets a node of its own, tinted
    /// with the captured colour.
    /// </summary>
    private static Template Trail(Spray drops, string head, string from, string to) => Fx.ScreenTrail(
        Fx.Tail(50, 0.35f, 0.6f, from, to), drops, new(() => new Node("Head") { new SpriteView(Art.FxComet) { Tint = Colour.Of(head) } }, 0));

    /// <summary>
    /// Left out, the colour is white, as for hearts, which bring their own picture and need no
    /// tint.
    /// </summary>
    private static Spray Drops(Sprite picture, float rate, float speed, Spread size, string colour = "#FFFFFF") =>
        Fx.Comet.Of(picture).Stream(rate, speed, 0.4f, size, colour) with { ShapeRotation = Fx.Towards(180), Fan = 60 };
}
