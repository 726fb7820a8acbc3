/*
 * Shows the effects of stages in nine rows: landings and signs, items, collected things, platforms
 * and what breaks. Most effects are taken from EffectFactory directly; others are asked for by
 * item, enemy or the shape of a platform. For the last kind the sketch makes boxes that serve only
 * as a measure and are never added to the scene.
 */
namespace WildFive.Look;

/// <summary>What stages, items and their pieces show.</summary>
public sealed class StageEffectsSketch : EffectsSketch
{
    protected override float Scale => 0.5f;

    /// <summary>
    /// Makes a new box at each reading, so no two calls share one.
    /// </summary>
    private static ContactBox Wide => Platform(3, 1);
    private static ContactBox High => Platform(1, 3);

    public override void Build()
    {
        // Row comes before its effects; the Show calls up to the next Row belong together.
        Row(1.9f);
        Show(EffectFactory.Landing, 0.35f, 1.3f);
        Show(EffectFactory.EnemyAppear, 0.8f, 1.5f);
        Show(EffectFactory.CheckpointAppear, 1, 1.1f);
        Show(EffectFactory.RoadSignAppear, 0.5f, 1.6f);
        Show(EffectFactory.FXBoosterDamage, 0.8f, 1.2f, 0.9f);

        Row(1.3f);
        // The effect depends on the kind of item, so each kind shown is asked for by itself.
        Show(EffectFactory.GetItemEffect(ItemType.Hp), 0.45f, 1.4f, 0.6f);
        Show(EffectFactory.GetItemEffect(ItemType.Mana), 0.4f, 1.4f, 0.6f);
        Show(EffectFactory.GetItemEffect(ItemType.Coin), 0.45f, 1.4f, 0.6f);
        Show(EffectFactory.GetItemEffect(ItemType.Gun), 0.45f, 1.4f, 0.6f);
        Show(EffectFactory.GetItemEffect(ItemType.Gem), 0.45f, 1.1f, 0.6f);

        Row(1.8f);
        // Another method than in the row above, with the same kinds of items: it gives the child
        // effect.
        Show(EffectFactory.GetItemEffectChild(ItemType.Hp), 0.6f, 1.6f, 0.2f);
        Show(EffectFactory.GetItemEffectChild(ItemType.Mana), 0.6f, 1.6f, 0.2f);
        Show(EffectFactory.GetItemEffectChild(ItemType.Coin), 0.6f, 1.6f, 0.2f);
        Show(EffectFactory.LaserElectric, 0.3f, 1, 0.8f);

        Row(2);
        Show(EffectFactory.FXStarCollect, 0.6f, 2.2f, 1);
        Show(EffectFactory.KeyCollected, 0.6f, 2.2f, 1);
        Show(EffectFactory.CollectSecretItem, 0.8f, 2.4f, 1);

        Row(2);
        Show(EffectFactory.CollectAdsBag, 0.8f, 2.2f, 0.3f);
        Show(EffectFactory.WaterSplash, 0.6f, 1.6f, 0.3f);
        Show(EffectFactory.WaterBubble, 1.6f, 1, 0.3f);
        Show(EffectFactory.ChickenDied, 0.8f, 2, 0.3f);

        Row(1.7f);
        // Three entries of one list, so it must have at least three. The second number grows by
        // 0.9 with each: 1.2, 2.1 and 3.
        Show(EffectFactory.PlatformAppears[0], 0.5f, 1.2f, 0.8f);
        Show(EffectFactory.PlatformAppears[1], 0.5f, 2.1f, 0.8f);
        Show(EffectFactory.PlatformAppears[2], 0.5f, 3, 0.8f);

        Row(1.6f);
        // Chosen by the box and not by an index: here one of 3 by 1 tiles, for appearing and for
        // disappearing.
        Show(EffectFactory.GetPlatformAppear(Wide), 0.5f, 2.7f, 0.8f);
        Show(EffectFactory.GetPlatformDisappear(Wide), 0.45f, 2.7f, 0.8f);

        Row(2.4f);
        Show(EffectFactory.PlatformBreak, 0.8f, 2.2f, 1.6f);
        Show(EffectFactory.WoodBreak, 0.8f, 2.2f, 1.6f);
        Show(EffectFactory.ChestBreak, 0.8f, 2, 0.6f);
        // The same method as for the wide platform, now with a box of 1 by 3, to show the upright
        // case.
        Show(EffectFactory.GetPlatformAppear(High), 0.5f, 0.9f, 1.2f);

        Row(2.6f);
        Show(EffectFactory.AdsChestBreak, 0.8f, 2.4f, 0.8f);
        Show(EffectFactory.DoorBreak, 0.8f, 2, 1.2f);
        Show(EffectFactory.BirdBurned, 0.8f, 1.3f, 0.4f);
        // Asked for by the kind of enemy; the wolf stands as the one example.
        Show(EffectFactory.GetBurned(EnemyType.Wolf), 0.8f, 1.2f);
    }

    /// <summary>
    /// The box is put into a node of its own and fetched from it again, so that it comes back
    /// attached to a node.
    /// </summary>
    private static ContactBox Platform(float width, float height) => new Node { new ContactBox(width, height) }.Get<ContactBox>()!;
}
