/*
 * Finds by reflection which callbacks a component type overrides and caches the flags per type;
 * the Component constructor reads them into Hears.
 */
using System.Reflection;

namespace WildFive.Engine;

[Flags]
internal enum Callbacks
{
    /// <summary>
    /// Except for None, each name must match a virtual method of Component, for Overrides looks it
    /// up by that text.
    /// </summary>
    None = 0, Step = 1, Frame = 2, Animate = 4, Scatter = 8, AfterFrame = 16, AppPaused = 32, AppQuitting = 64, Touched = 128, Touching = 256,
    Parted = 512, ShowPanel = 1024, ShowShapes = 2048,
}

/// <summary>Which callbacks a type of component overrides, so that a phase calls nobody in vain.</summary>
internal static class CallbackTable
{
    private static readonly Dictionary<Type, Callbacks> Known = [];

    public static Callbacks Of(Type type)
    {
        if (Known.TryGetValue(type, out var callbacks)) return callbacks;
        // A failed lookup left callbacks at None, so overriding Step and Touched gives 1 + 128 =
        // 129.
        foreach (var callback in Enum.GetValues<Callbacks>())
            if (callback != Callbacks.None && Overrides(type, callback.ToString())) callbacks |= callback;
        return Known[type] = callbacks;
    }

    private static bool Overrides(Type type, string name)
    {
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        // The base definition excludes unrelated methods of the same name, the declaring type
        // Component's own empty body.
        foreach (var method in type.GetMember(name, MemberTypes.Method, any).Cast<MethodInfo>())
            if (method.GetBaseDefinition().DeclaringType == typeof(Component) && method.DeclaringType != typeof(Component)) return true;
        return false;
    }
}
