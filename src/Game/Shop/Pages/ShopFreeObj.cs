/*
 * Swings the scale of its node up to 1.1 and back without end, starting by itself.
 */
namespace WildFive;

/// <summary>Beats like a heart.</summary>
public sealed class ShopFreeObj : Component
{
    public const float ScaleFactor = 1.1f, ScaleDuration = 0.3f; // s

    protected override void Started() => Node.ScaleTo(ScaleFactor, ScaleDuration).Eased(Eases.Linear).Looped(Tween.Endless, Loop.BackAndForth);
}
