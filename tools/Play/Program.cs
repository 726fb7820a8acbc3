using System.Diagnostics;
using WildFive.Play;

const string Usage = """
    dotnet run --project tools/Play -- 1-3 2-8 [--runs 6] [--as steady|casual|newcomer|hammer]

    Plays these stages, or all when none is named, once for each seed, and tells how it went.
    """;
const int AtOnce = 4;

var who = Option("--as") ?? "steady";
if (Option("--seed") is { } seed)
{
    Console.Write(new Run($"Stage{args[0].Replace('-', '_')}", Person.Of(who), int.Parse(seed)).Play().ToLine());
    return 0;
}
var stages = args.TakeWhile(static word => !word.StartsWith("--")).ToArray();
if (stages.Any(static name => name is not [>= '1' and <= '5', '-', >= '1' and <= '8']))
{
    Console.Error.WriteLine(Usage);
    return 2;
}
if (stages.Length == 0) stages = [.. from zone in Enumerable.Range(1, 5) from stage in Enumerable.Range(1, 8) select $"{zone}-{stage}"];
var runs = int.Parse(Option("--runs") ?? "1");
Console.WriteLine("stage   won  deaths  most  seconds  health  coins  what hurt him, and where");
var tables = new Result[stages.Length, runs];

// The game's managers are static: whoever plays at the same time needs a process of his own.
Parallel.For(0, stages.Length * runs, new() { MaxDegreeOfParallelism = AtOnce }, i => tables[i / runs, i % runs] = PlayApart(stages[i / runs], i % runs + 1));
for (var stage = 0; stage < stages.Length; stage++) Console.WriteLine(Result.Row([.. Enumerable.Range(0, runs).Select(run => tables[stage, run])]));
return 0;

string? Option(string name) => Array.IndexOf(args, name) is >= 0 and var i && i + 1 < args.Length ? args[i + 1] : null;

Result PlayApart(string stage, int seed)
{
    using var player = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [stage, "--as", who, "--seed", $"{seed}"]) { RedirectStandardOutput = true })!;
    return Result.Of(player.StandardOutput.ReadToEnd());
}
