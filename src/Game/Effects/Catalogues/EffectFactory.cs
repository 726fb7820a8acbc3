/*
 * Holds the effects for pickups, platforms and burning enemies, and the lookups through which
 * other code picks one by item, collider, enemy or skill level. The private fields are built once
 * by the small recipes at the end, and the lookups return those shared templates. Lookups by item
 * give null for kinds without an effect, so callers have to allow for it. PlayerSkill starts with
 * null in every place; its lookup caps the level at the maximum and subtracts one, so level 1
 * reads index 0.
 */
namespace WildFive;

/// <summary>All effects of stages and characters. Those of heroes, enemies and bosses stand in files of their own.</summary>
public static partial class EffectFactory
{
    /// <summary>
    /// Spin is set to 0 for hearts and paws so that these pictures stay upright as they fly.
    /// </summary>
    private static readonly Template FXHPCollect =
        Collected("#FF7A70", Fx.Stars.Of(Art.FxHeart).Of(4, (1.6f, 2.4f), 0.45f, (0.24f, 0.34f)) with { Spin = 0 }),
        FXManaCollect = Collected("#5DB2FF", Fx.Splash.Of(6, (2, 3), 0.4f, (0.13f, 0.2f), "#5DB2FF") with { Fan = 360, Pull = 5 }),
        FXCoinCollect = Collected("#F7C844", Fx.Stars.Of(Art.FxPaw).Of(4, (1.4f, 2.2f), 0.45f, (0.26f, 0.36f), "#F7C844") with { Spin = 0 }),
        FXAmmoCollect = Collected("#FFFFFF", Fx.Debris.Of(Art.FxShell).Of(5, (2, 3.2f), 0.45f, (0.24f, 0.3f))),
        FXGemCollect = Collected("#FF7FBF", Fx.Stars.Of(Art.FxGlint).Of(6, (1.6f, 2.8f), 0.45f, (0.22f, 0.36f), "#FF9CCB"));

    /// <summary>
    /// Just three kinds have a gain on the hero; for Gun and Gem GetItemEffectChild returns null,
    /// though both have an effect at the place of pickup.
    /// </summary>
    private static readonly Template FXHPCollectChild = Gain(Fx.Rise.Of(7, (1.6f, 2.8f), 0.6f, (0.2f, 0.32f)), "#FF8A8099"),
        FXManaCollectChild = Gain(Fx.Rise.Of(Art.FxDrop).Of(8, (1.6f, 2.8f), 0.6f, (0.14f, 0.22f), "#5DB2FF"), "#7CC4FF99"),
        FXCoinCollectChild = Gain(Fx.Rise.Of(Art.FxGlint).Of(7, (1.6f, 2.8f), 0.6f, (0.24f, 0.4f), Fx.Gold), "#FFE08A99");

    /// <summary>
    /// Sizes are fixed and do not follow the collider. The upright one vanishes over 1.4 by 2.8, a
    /// far larger area than 2.4 by 0.3, and so gets 22 puffs in place of 10.
    /// </summary>
    private static readonly Template PlatformHAppear = Appears(2.4f, 0.3f), PlatformVAppear = Appears(0.3f, 2.4f),
        PlatformHDisappear = Disappears(2.4f, 0.3f), PlatformVDisappear = Disappears(1.4f, 2.8f, 22);

    private static readonly Template WolfBurned = Burns(Art.FxBurnWolf), CrimsonBullBurned = Burns(Art.FxBurnBull);

    /// <summary>By the hero's skill level.</summary>
    public static readonly Template?[] PlayerSkill = new Template?[Configs.SpecialSkillMaxLevel];

    public static Template GetPlatformAppear(ContactBox collider) => IsFlat(collider) ? PlatformHAppear : PlatformVAppear;
    public static Template GetPlatformDisappear(ContactBox collider) => IsFlat(collider) ? PlatformHDisappear : PlatformVDisappear;

    /// <summary>Where an item was picked up.</summary>
    public static Template? GetItemEffect(ItemType type) => type switch
    {
        ItemType.Hp => FXHPCollect,
        ItemType.Mana => FXManaCollect,
        ItemType.Coin => FXCoinCollect,
        ItemType.Gun => FXAmmoCollect,
        ItemType.Gem => FXGemCollect,
        _ => null,
    };

    /// <summary>On the hero who did it.</summary>
    public static Template? GetItemEffectChild(ItemType type) => type switch
    {
        ItemType.Hp => FXHPCollectChild,
        ItemType.Mana => FXManaCollectChild,
        ItemType.Coin => FXCoinCollectChild,
        _ => null,
    };

    /// <summary>
    /// An enemy type without a case of its own burns as the wolf, so the result is never missing
    /// but may show the wrong animal for a new type.
    /// </summary>
    public static Template GetBurned(EnemyType type) => type switch
    {
        EnemyType.CrimsonBull => CrimsonBullBurned,
        EnemyType.Bird => BirdBurned,
        _ => WolfBurned,
    };

    /// <param name="level">From 1; 0 for the level that the player has.</param>
    public static Template? GetPlayerSkillEffect(int level) =>
        PlayerSkill[Math.Min(level == 0 ? GamePrefs.SpecialSkillLevel : level, Configs.SpecialSkillMaxLevel) - 1];

    /// <summary>
    /// A square counts as flat: 2 by 2 takes the horizontal effects, 1 by 3 the vertical ones.
    /// </summary>
    private static bool IsFlat(ContactBox collider) => collider.Bounds.Width >= collider.Bounds.Height;

    private static Template Collected(string ring, FxPart burst) => Fx.EffectAbove(0.25f, Fx.Ring.Of(0.35f, 0.9f, ring), burst);

    /// <summary>
    /// Follows is set on the glow alone, before At shifts it up by 0.8; the rising pieces do not
    /// get it.
    /// </summary>
    private static Template Gain(Spray rising, string glow) =>
        Fx.Effect(rising.Over(0.9f, 0.3f), (Fx.Glow.Of(0.6f, 1.8f, glow) with { Follows = true }).At(0, 0.8f));

    /// <summary>
    /// Glints reach 0.1 further than the dust in both directions: for 2.4 by 0.3 they cover 2.5 by
    /// 0.4.
    /// </summary>
    private static Template Appears(float width, float height) => Fx.Effect(Fx.Puff.Of(10, (0.3f, 0.8f), 0.5f, (0.4f, 0.65f), Fx.Cream).Over(width, height),
        Fx.Stars.Of(Art.FxGlint).Of(5, (0.6f, 1.2f), 0.45f, (0.25f, 0.4f)).Over(width + 0.1f, height + 0.1f));

    private static Template Disappears(float width, float height, int count = 10) =>
        Fx.Effect(Fx.Puff.Of(count, (0.9f, 1.8f), 0.45f, (0.4f, 0.65f), "#E6D3CF").Over(width, height));
    /// <summary>
    /// The sprite must have a clip named "Burn". Its length is given as 0, not in seconds, and the
    /// effect is a lasting one.
    /// </summary>
    private static Template Burns(Sprite enemy) => Fx.Lasting(Fx.Clip(enemy, "Burn", 0));
}
