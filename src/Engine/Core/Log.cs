namespace WildFive.Engine;

public static class Log
{
    /// <summary>Where lines go: the terminal, or a test's own list.</summary>
    public static Action<string> Writer { get; set; } = ToTerminal;

    /// <summary>An exception in a component ends the run, so that a test fails. Where a player plays, it is logged instead.</summary>
    public static bool FaultsAreFatal { get; set; } = true;

    private static Action<string> ToTerminal => Console.Error.WriteLine;

    public static void Warning(string text) => Writer(text);

    /// <summary>One broken component must not end the game: it is named and the next one goes on.</summary>
    internal static void Fault(object? where, Exception fault)
    {
        if (FaultsAreFatal) throw new InvalidOperationException($"{where} failed: {fault.Message}", fault);
        Writer($"{where}: {fault}");
    }

    internal static void Reset() => (Writer, FaultsAreFatal) = (ToTerminal, true);
}
