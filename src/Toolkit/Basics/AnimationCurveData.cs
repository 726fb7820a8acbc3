namespace WildFive;

/// <summary>A way over time: the curve says which share of it is done.</summary>
public sealed record AnimationCurveData(float Target = 0, float Duration = 1) // Duration in s
{
    /// <summary>From (0, 0) to (1, 1).</summary>
    public Curve Curve { get; init; } = Statics.DefaultAnimationCurve;

    public float Speed => Target / Duration;

    public float Get(float time) => Curve.At(time / Duration) * Target;

    public bool IsFinished(float time) => time >= Duration;
}
