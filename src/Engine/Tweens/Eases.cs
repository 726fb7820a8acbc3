namespace WildFive.Engine;

/// <summary>Turns the share of the time that has passed into the share of the way that is done. <see cref="Curve.At"/> is one as well.</summary>
public delegate float Ease(float share);

public static class Eases
{
    private const float Overshoot = 1.70158f;

    public static readonly Ease Linear = static t => t;
    public static readonly Ease InQuad = static t => t * t, OutQuad = Out(InQuad);
    public static readonly Ease InCubic = static t => t * t * t, OutCubic = Out(InCubic);
    public static readonly Ease InSine = static t => 1 - MathF.Cos(t * MathF.PI / 2), OutSine = static t => MathF.Sin(t * MathF.PI / 2);
    public static readonly Ease InOutSine = static t => 0.5f - 0.5f * MathF.Cos(t * MathF.PI);

    /// <summary>Draws back before it leaves, or shoots past its aim and comes back.</summary>
    public static readonly Ease InBack = static t => t * t * (t + Overshoot * (t - 1)), OutBack = Out(InBack);

    public static readonly Ease OutBounce = Bounce;

    /// <summary>Jumps between start and end and stays at the end.</summary>
    public static readonly Ease Flash = static t => t < 1 && (int)(t * 6) % 2 == 0 ? 0 : 1;

    private static Ease Out(Ease other) => t => 1 - other(1 - t);

    // Four arcs, each lower than the one before.
    private static float Bounce(float t)
    {
        const float arc = 7.5625f, width = 2.75f;
        if (t >= 1) return 1;
        var (middle, floor) = (t * width) switch
        {
            < 1 => (0f, 0f),
            < 2 => (1.5f, 0.75f),
            < 2.5f => (2.25f, 0.9375f),
            _ => (2.625f, 0.984375f),
        };
        t -= middle / width;
        return arc * t * t + floor;
    }
}
