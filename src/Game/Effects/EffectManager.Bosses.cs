/*
 * Plays effects of bosses next to a node and mirrors them by the side it faces. PlayBeside puts
 * them into the stage at a place worked out from the node, while PlayAt creates them under the
 * given parent. Both multiply the horizontal offset by the direction's value, so offsets are
 * written for a boss whose value is 1. The shop's methods just create a fixed template at the
 * position they are given.
 */
using System.Numerics;

namespace WildFive;

// Blows of bosses and buttons of the shop: beside a node, to the side that it faces.
public static partial class EffectManager
{
    public static void PlayBossHitPlatform(Node node, HDirection direction) =>
        PlayBeside(EffectFactory.EnemyHitPlatform, node, new(2, 0), direction).Scale = new(direction.ToValue(), 1);
    public static Node PlayBossStun(Node node, HDirection direction) => PlayBeside(EffectFactory.EnemyStun, node, new(0.64f, 2.23f), direction);

    public static Node PlayBossSlide(Node node, HDirection direction)
    {
        // Placed first by the boss's position, then attached to him so that it goes along with the
        // slide.
        var slide = PlayBeside(EffectFactory.EnemySlide, node, new(1.3f, -0.3f), direction);
        slide.Attach(node);
        // Negated, unlike in PlayBossHitPlatform: facing 1 gives a scale of -1.
        slide.Scale = new(-direction.ToValue(), 1);
        return slide;
    }

    public static Node PlayBossDie(Template effect, Node parent, HDirection direction) => PlayAt(effect, parent, BossDieOffset, direction.ToValue());
    /// <summary>
    /// The offset is the position stored in the template's prototype, so moving the prototype moves
    /// the attack.
    /// </summary>
    public static Node PlayBossAttack(Template effect, Node parent, HDirection direction) =>
        PlayAt(effect, parent, effect.Prototype.LocalPosition, direction.ToValue());
    public static Node PlayBossAttackUp(Template effect, Node parent, HDirection direction) => PlayBossAttack(effect, parent, direction);
    /// <summary>
    /// The side is negated, so the offset is mirrored the opposite way from the other attacks.
    /// </summary>
    public static Node PlayBossPreCrawlAttack(Template effect, Node parent, HDirection direction) =>
        PlayAt(effect, parent, BossPreCrawlOffset, -direction.ToValue());
    public static Node PlayAirAttack(Template template, Node parent) => template.CreateLocal(parent);

    public static Node UpgradeEffect(Node parent, Vector3 position) => EffectFactory.UnlockUse.Create(parent, position);
    public static Node UnLockBuyEffect(Node parent, Vector3 position) => EffectFactory.BreakLock.Create(parent, position);
    public static Node SelectedItemShop(Node parent, Vector3 position) => EffectFactory.SelectedItem.Create(parent, position);

    private static Node PlayBeside(Template template, Node node, Vector2 offset, HDirection direction) =>
        InStage(template, node.Position + new Vector3(offset.X * direction.ToValue(), offset.Y, 0));

    /// <summary>
    /// "with" binds tighter than "+", so only the offset is mirrored. With the parent at x = 10, an
    /// offset of 1.3 and side -1, the effect lands at 8.7; brackets around the sum would lose the
    /// parent's x.
    /// </summary>
    private static Node PlayAt(Template template, Node parent, Vector3 offset, float side) =>
        template.Create(parent, parent.Position + offset with { X = offset.X * side });
}
