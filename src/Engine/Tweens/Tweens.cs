namespace WildFive.Engine;

/// <summary>All tweens and delayed calls that run.</summary>
internal static class Tweens
{
    public static void Advance() { }
    public static void Reset() { }
}
