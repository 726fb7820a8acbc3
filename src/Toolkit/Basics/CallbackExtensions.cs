/*
 * Lets callers invoke a callback that may be null, with up to three arguments for Callback and up
 * to one for Action. With null, nothing happens.
 */
namespace WildFive;

/// <summary>Calls a callback only when there is one.</summary>
public static class CallbackExtensions
{
    /// <summary>
    /// An extension method can be called on null, so the check can sit here.
    /// </summary>
    public static void SafeInvoke(this Callback? callback) => callback?.Invoke();
    public static void SafeInvoke<T>(this Callback<T>? callback, T value) => callback?.Invoke(value);
    public static void SafeInvoke<T1, T2>(this Callback<T1, T2>? callback, T1 first, T2 second) => callback?.Invoke(first, second);
    public static void SafeInvoke<T1, T2, T3>(this Callback<T1, T2, T3>? callback, T1 first, T2 second, T3 third) => callback?.Invoke(first, second, third);
}

public static partial class ExtensionMethods
{
    // The same for the callables of .NET
    public static void SafeInvoke(this Action? action) => action?.Invoke();
    public static void SafeInvoke<T>(this Action<T>? action, T value) => action?.Invoke(value);
}
