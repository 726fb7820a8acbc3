using System.Numerics;

namespace WildFive;

/// <summary>Decorations of an offer, which end with it.</summary>
public sealed class ShopOfferEffects(params Node[] effects) : Component
{
    public void DestroyAllEffect()
    {
        Node.Get<ClipPlayer>()?.Remove();
        foreach (var effect in effects)
            if (effect.Exists()) effect.Destroy();
    }
}

/// <summary>Flashes up now and then.</summary>
/// <param name="delay">Seconds until the first time.</param>
public sealed class Twinkle(float delay) : Component
{
    private const float Duration = 0.7f; // s

    protected override void Started()
    {
        Node.Scale = Vector2.Zero;
        Node.ScaleTo(1, Duration).Delayed(delay).Looped(Tween.Endless, Loop.BackAndForth);
    }
}
