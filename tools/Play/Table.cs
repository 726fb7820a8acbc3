using System.Diagnostics;

namespace WildFive.Play;

/// <summary>Several stages, each played once for each seed.</summary>
public static class Table
{
    // The game's managers are static: whoever plays at the same time needs a process of his own.
    private static readonly ParallelOptions AtOnce = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };

    public static Result[][] Play(IReadOnlyList<string> stages, string who = "steady", int runs = 1)
    {
        Result[][] results = [.. stages.Select(_ => new Result[runs])];
        Parallel.For(0, stages.Count * runs, AtOnce, i => results[i / runs][i % runs] = PlayApart(stages[i / runs], who, i % runs + 1));
        return results;
    }

    private static Result PlayApart(string stage, string who, int seed)
    {
        string[] words = [typeof(Table).Assembly.Location, stage, "--as", who, "--seed", $"{seed}"];
        using var player = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;
        return Result.Of(player.StandardOutput.ReadToEnd());
    }
}
