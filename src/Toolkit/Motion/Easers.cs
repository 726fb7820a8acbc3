/*
 * Supplies easing curves as functions of the share of time from 0 to 1. Many are derived from
 * another curve: Out turns it by half a turn, and InOut joins two at half size. The order of the
 * static fields matters, because a curve must be assigned before it is passed to Out or InOut.
 */
namespace WildFive;

/// <summary>Turns the share of the time that has passed into the share of the way that is done.</summary>
public delegate float Easer(float t);

public static class Easers
{
    /// <summary>
    /// The shift of a quarter period puts the sine at -1 for t = 0, so that ElasticOut starts at 0.
    /// </summary>
    private const float Overshoot = 1.70158f, ElasticPeriod = 0.3f, ElasticShift = ElasticPeriod / 4;

    public static readonly Easer Linear = t => t;
    public static readonly Easer QuadIn = t => t * t, QuadOut = Out(QuadIn), QuadInOut = InOut(QuadIn, QuadOut);
    public static readonly Easer CubeIn = t => t * t * t, CubeOut = Out(CubeIn), CubeInOut = InOut(CubeIn, CubeOut);
    /// <summary>
    /// Leaves the range 0 to 1: BackIn at 0.5 is about -0.088.
    /// </summary>
    public static readonly Easer BackIn = t => t * t * ((Overshoot + 1) * t - Overshoot), BackOut = Out(BackIn), BackInOut = InOut(BackIn, BackOut);
    /// <summary>
    /// ExpoIn starts at about 0.001 and ExpoOut stops at about 0.999; only BothExpo gives exact
    /// ends.
    /// </summary>
    public static readonly Easer ExpoIn = t => MathF.Pow(2, 10 * (t - 1)), ExpoOut = t => 1 - MathF.Pow(2, -10 * t), ExpoInOut = BothExpo;
    public static readonly Easer SineIn = t => 1 - MathF.Cos(t * MathF.PI / 2);
    public static readonly Easer SineOut = t => MathF.Sin(t * MathF.PI / 2);
    public static readonly Easer SineInOut = t => 0.5f - 0.5f * MathF.Cos(t * MathF.PI);
    public static readonly Easer ElasticOut = t => MathF.Pow(2, -10 * t) * MathF.Sin((t - ElasticShift) * 2 * MathF.PI / ElasticPeriod) + 1;
    public static readonly Easer ElasticIn = Out(ElasticOut), ElasticInOut = InOut(ElasticIn, ElasticOut);
    public static readonly Easer BounceOut = BounceTime, BounceIn = Out(BounceOut);
    public static readonly Easer BounceInOut = t => t < 0.5f ? (1 - BounceTime(1 - 2 * t)) * 0.5f : BounceTime(2 * t - 1) * 0.5f + 0.5f;

    /// <summary>Four arcs, each lower than the one before.</summary>
    public static float BounceTime(float t)
    {
        const float arc = 7.5625f, width = 2.75f;
        if (t < 1 / width) return arc * t * t;
        var (top, floor) = t < 2 / width ? (1.5f, 0.75f) : t < 2.5f / width ? (2.25f, 0.9375f) : (2.625f, 0.984375f);
        // Moves t to the middle of its arc: 0.5 becomes about -0.045, which gives 0.0156 + 0.75 =
        // 0.7656.
        t -= top / width;
        return arc * t * t + floor;
    }

    private static Easer Out(Easer other) => t => 1 - other(1 - t);

    /// <summary>
    /// QuadInOut at 0.25 is QuadIn(0.5) * 0.5 = 0.125.
    /// </summary>
    private static Easer InOut(Easer first, Easer second) => t => t <= 0.5f ? first(2 * t) * 0.5f : second(2 * t - 1) * 0.5f + 0.5f;

    private static float BothExpo(float t) => t switch
    {
        <= 0 or >= 1 => t,
        < 0.5f => 0.5f * MathF.Pow(2, 10 * (2 * t - 1)),
        _ => 1 - 0.5f * MathF.Pow(2, 10 * (1 - 2 * t)),
    };
}
