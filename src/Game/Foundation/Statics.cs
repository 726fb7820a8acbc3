namespace WildFive;

/// <summary>Shared defaults.</summary>
public static class Statics
{
    public static Wait FixedStepWait => Wait.Step;

    /// <summary>Stands in where a callback is absent.</summary>
    public static void DefaultCallback() { }

    internal static void Ignore(int index) { }
}
