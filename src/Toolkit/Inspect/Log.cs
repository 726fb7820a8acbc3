using System.Diagnostics;

namespace WildFive.Development;

/// <summary>Lines for developers. In a release no call of them is left; what a player's machine should tell goes to the engine's log.</summary>
public static class Log
{
    [Conditional(Assert.Debug), Conditional(Assert.Checks)] public static void Debug(string message) => Engine.Log.Writer(message);
    [Conditional(Assert.Debug), Conditional(Assert.Checks)] public static void Debug(string format, params object?[] args) =>
        Debug(string.Format(format, args));

    [Conditional(Assert.Debug), Conditional(Assert.Checks)] public static void Warning(string message) => Engine.Log.Warning(message);
    [Conditional(Assert.Debug), Conditional(Assert.Checks)] public static void Warning(string format, params object?[] args) =>
        Warning(string.Format(format, args));

    [Conditional(Assert.Debug), Conditional(Assert.Checks)] public static void Todo(string message) => Warning($"TODO: {message}");
    [Conditional(Assert.Debug), Conditional(Assert.Checks)] public static void Todo(string format, params object?[] args) => Todo(string.Format(format, args));
}
