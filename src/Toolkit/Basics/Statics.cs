namespace WildFive;

/// <summary>Shared defaults.</summary>
public static class Statics
{
    public static Wait FixedStepWait => Wait.Step;

    /// <summary>Straight from (0, 0) to (1, 1).</summary>
    public static Curve DefaultAnimationCurve { get; } = new(new CurveKey(0, 0, 1, 1), new CurveKey(1, 1, 1, 1));

    /// <summary>Stands in where a callback is absent.</summary>
    public static void DefaultCallback() { }

    internal static void Ignore(int index) { }
}
