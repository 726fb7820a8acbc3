using System.Diagnostics;
using System.Numerics;

namespace WildFive.Development;

/// <summary>Checks of a build for developers: one that fails stops with its message. In a release no call of them is left.</summary>
public static class Assert
{
    /// <summary>
    /// With two Conditional attributes on a method, either symbol is enough to keep its calls.
    /// </summary>
    internal const string Debug = "DEBUG", Checks = "DEBUG_CHECKS";

    [Conditional(Debug), Conditional(Checks)] public static void Fail(string message) => throw new InvalidOperationException(message);
    [Conditional(Debug), Conditional(Checks)] public static void Todo(string message) => Fail($"TODO: {message}");
    [Conditional(Debug), Conditional(Checks)] public static void NotSupported(string message) => Fail($"NOT SUPPORTED: {message}");
    [Conditional(Debug), Conditional(Checks)] public static void Bug(string message) => Fail($"BUG: {message}");

    /// <summary>
    /// The call to Fail is itself conditional, so a symbol has to be set where this class is
    /// compiled, not just at the caller. An interpolated message is formatted even when the
    /// condition holds.
    /// </summary>
    [Conditional(Debug), Conditional(Checks)]
    public static void IsTrue(bool condition, string message)
    {
        if (!condition) Fail(message);
    }

    [Conditional(Debug), Conditional(Checks)] public static void IsFalse(bool condition, string message) => IsTrue(!condition, message);
    [Conditional(Debug), Conditional(Checks)] public static void IsNull(object? value, string message) => IsTrue(value == null, message);
    /// <summary>
    /// A value type is boxed, so a plain int passes whatever its value.
    /// </summary>
    [Conditional(Debug), Conditional(Checks)] public static void IsNotNull(object? value, string message) => IsTrue(value != null, message);

    [Conditional(Debug), Conditional(Checks)] public static void IsZero<T>(T value, string message) where T : INumber<T> => IsTrue(T.IsZero(value), message);
    [Conditional(Debug), Conditional(Checks)] public static void IsNotZero<T>(T value, string message) where T : INumber<T> =>
        IsTrue(!T.IsZero(value), message);
    /// <summary>
    /// NaN fails this and IsNotPositive alike, since &gt; and &lt;= are both false for it.
    /// </summary>
    [Conditional(Debug), Conditional(Checks)] public static void IsPositive<T>(T value, string message) where T : INumber<T> => IsTrue(value > T.Zero, message);
    [Conditional(Debug), Conditional(Checks)] public static void IsNotPositive<T>(T value, string message) where T : INumber<T> =>
        IsTrue(value <= T.Zero, message);
    [Conditional(Debug), Conditional(Checks)] public static void IsNegative<T>(T value, string message) where T : INumber<T> => IsTrue(value < T.Zero, message);
    [Conditional(Debug), Conditional(Checks)] public static void IsNotNegative<T>(T value, string message) where T : INumber<T> =>
        IsTrue(value >= T.Zero, message);

    // Both ends belong to the range.
    [Conditional(Debug), Conditional(Checks)] public static void IsInRange<T>(T value, T min, T max, string message) where T : INumber<T> =>
        IsTrue(value >= min && value <= max, message);
    /// <summary>
    /// The ends fail too: for 1 to 5, the values 1 and 5 fail while 0 and 6 pass. With min 5 and
    /// max 1, even 3 passes, being below min.
    /// </summary>
    [Conditional(Debug), Conditional(Checks)] public static void IsNotInRange<T>(T value, T min, T max, string message) where T : INumber<T> =>
        IsTrue(value < min || value > max, message);

    /// <summary>
    /// Membership goes by the default equality of T, so two separate objects of a class without its
    /// own Equals do not match.
    /// </summary>
    [Conditional(Debug), Conditional(Checks)] public static void IsInArray<T>(T value, T[] array, string message) => IsTrue(array.Contains(value), message);
    [Conditional(Debug), Conditional(Checks)] public static void IsNotInArray<T>(T value, T[] array, string message) => IsTrue(!array.Contains(value), message);
    [Conditional(Debug), Conditional(Checks)] public static void IsEmptyArray<T>(T[] array, string message) => IsTrue(array.Length == 0, message);
    [Conditional(Debug), Conditional(Checks)] public static void IsInList<T>(T value, IReadOnlyList<T> list, string message) =>
        IsTrue(list.Contains(value), message);
    [Conditional(Debug), Conditional(Checks)] public static void IsNotInList<T>(T value, IReadOnlyList<T> list, string message) =>
        IsTrue(!list.Contains(value), message);

    [Conditional(Debug), Conditional(Checks)] public static void IsEmpty(string text, string message) => IsTrue(text == "", message);
    [Conditional(Debug), Conditional(Checks)] public static void IsNotEmpty(string text, string message) => IsTrue(text != "", message);
    /// <summary>
    /// Ordinal comparison minds case and ignores culture: "Abc" does not contain "abc".
    /// </summary>
    [Conditional(Debug), Conditional(Checks)] public static void Contains(string text, string part, string message) =>
        IsTrue(text.Contains(part, StringComparison.Ordinal), message);
    [Conditional(Debug), Conditional(Checks)] public static void NotContains(string text, string part, string message) =>
        IsTrue(!text.Contains(part, StringComparison.Ordinal), message);
}
