namespace WildFive.Engine;

public static class Log
{
    /// <summary>Where lines go: the terminal, or a test's own list.</summary>
    public static Action<string> Writer { get; set; } = Console.Error.WriteLine;

    /// <summary>Set by tests: an exception in a component then ends the run instead of being logged.</summary>
    public static bool FaultsAreFatal { get; set; }

    public static void Warning(string text) => Writer(text);

    /// <summary>One broken component must not end the game: it is named and the next one goes on.</summary>
    internal static void Fault(Component where, Exception fault)
    {
        if (FaultsAreFatal) throw new InvalidOperationException($"{where} failed: {fault.Message}", fault);
        Writer($"{where}: {fault}");
    }
}
