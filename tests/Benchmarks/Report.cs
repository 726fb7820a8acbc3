namespace WildFive.Benchmarks;

/// <summary>The printed table: what was measured, beside what it is held against.</summary>
internal static class Report
{
    public static void Line(string what, double measured, string unit, double? atMost = null) =>
        Print(what, $"{measured:0.###} {unit}", atMost == null ? "" : $"at most {atMost:0.###}", !(measured > atMost));

    /// <summary>Two times in milliseconds; the first may be at most that many times the second.</summary>
    public static void Compare(string what, double ours, string other, double theirs, double atMost) =>
        Print(what, $"{ours:0.###} ms, {other} {theirs:0.###} ms: {ours / theirs:0.##} times", $"at most {atMost:0.##}", ours <= atMost * theirs);

    private static void Print(string what, string measured, string goal, bool isMet) =>
        Console.WriteLine($"{(isMet ? "  " : "! ")}{what,-50} {measured,-60} {goal}");
}
