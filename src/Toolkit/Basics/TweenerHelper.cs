namespace WildFive;

public static class TweenerHelper
{
    /// <summary>An angle that swings once to each side, first to the one from which the blow came.</summary>
    public static Tween GetShake(float angle, HDirection direction, float duration, Action<float> callback)
    {
        var side = direction.IsLeft() ? 1 : -1;
        return Tween.Value(0, 4 * angle, duration, v => callback(side * (v <= angle ? v : v < 3 * angle ? 2 * angle - v : v - 4 * angle)));
    }
}
