namespace WildFive.Engine;

/// <summary>Keys and pointers of this frame, filled by the window or by a script.</summary>
public static class Input
{
    internal static void BeginFrame() { }
    internal static void Reset() { }
}
