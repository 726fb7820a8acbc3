using System.Diagnostics.CodeAnalysis;

namespace WildFive.Engine;

/// <summary>What can be destroyed while others still hold a reference to it.</summary>
public abstract class Thing
{
    /// <summary>Goes at the end of the frame.</summary>
    internal bool Doomed;
    internal bool Gone;

    internal abstract void Vanish();
}

public static class Things
{
    /// <summary>Whether a reference still leads somewhere. Ask this, never null alone: a destroyed thing counts as none.</summary>
    public static bool Exists<T>([NotNullWhen(true)] this T? thing) where T : class => thing is Thing t ? !t.Gone : thing != null;

    /// <summary>The thing, or null when it was destroyed; made for <c>?.</c></summary>
    public static T? OrNone<T>(this T? thing) where T : class => thing.Exists() ? thing : null;
}
