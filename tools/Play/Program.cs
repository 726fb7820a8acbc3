/*
 * Works in two modes. With --seed it plays the one stage in args[0] within this process and prints
 * a JSON line, which Table reads from the child processes that it starts. Without it, the stage
 * names are checked, Table plays them, and each stage gets a row.
 */
using WildFive.Play;

const string Usage = """
    dotnet run --project tools/Play -- 1-3 2-8 [--runs 6] [--as steady|casual|newcomer|hammer]

    Plays these stages, or all when none is named, once for each seed, and tells how it went.
    """;

var who = Option("--as") ?? "steady";
if (Option("--seed") is { } seed)
{
    Console.Write(new Run(args[0], Person.Of(who), int.Parse(seed)).Play().ToLine());
    return 0;
}
var stages = args.TakeWhile(static word => !word.StartsWith("--")).ToArray();
if (stages.Any(static name => name is not [>= '1' and <= '5', '-', >= '1' and <= '8']))
{
    Console.Error.WriteLine(Usage);
    return 2;
}
IReadOnlyList<string> names = stages.Length == 0 ? WildFive.Stages.All
    : [.. stages.Select(static name => WildFive.Stages.NameOf(name[0] - '0', name[2] - '0'))];
Console.WriteLine("stage   won  deaths  most  seconds  health  coins  what hurt him, and where");
foreach (var runs in Table.Play(names, who, int.Parse(Option("--runs") ?? "1"))) Console.WriteLine(Result.Row(runs));
return 0;

// Null when the name is missing or is the last word, so callers fall back on their defaults.
string? Option(string name) => Array.IndexOf(args, name) is >= 0 and var i && i + 1 < args.Length ? args[i + 1] : null;
