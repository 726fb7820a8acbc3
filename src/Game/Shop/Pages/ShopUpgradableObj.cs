/*
 * Moves its node 20 units up from its starting height and back, 0.3 s each way, without end.
 */
namespace WildFive;

/// <summary>Bobs up and down.</summary>
public sealed class ShopUpgradableObj : Component
{
    public const float MoveHeight = 20, MoveDuration = 0.3f; // units; s

    protected override void Started() =>
        Node.MoveLocalYTo(Node.LocalPosition.Y + MoveHeight, MoveDuration).Eased(Eases.Linear).Looped(Tween.Endless, Loop.BackAndForth);
}
