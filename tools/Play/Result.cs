using System.Text.Json;

namespace WildFive.Play;

/// <summary>How one run through a stage went.</summary>
/// <param name="Health">The share that he has left.</param>
/// <param name="Wounds">Health lost, by what hurt him and at which tile.</param>
/// <param name="LatePages">Picture pages for which he had to wait while he played.</param>
/// <param name="Thought">His last one, with what he saw.</param>
public sealed record Result(string Stage, bool Won, int Deaths, float Seconds, float Health, int Coins, Dictionary<string, int> Wounds,
    SortedSet<string> LatePages, string Thought)
{
    private const int WorstWounds = 4;

    public string ToLine() => JsonSerializer.Serialize(this);
    public static Result Of(string line) => JsonSerializer.Deserialize<Result>(line)!;

    /// <summary>Means of several runs through one stage; how a lost one ended stands below.</summary>
    public static string Row(IReadOnlyList<Result> runs)
    {
        var wounds = runs.SelectMany(static run => run.Wounds).GroupBy(static wound => wound.Key, static wound => wound.Value)
            .Select(static group => (Where: group.Key, Health: group.Sum())).OrderByDescending(static wound => wound.Health).Take(WorstWounds);
        var row = $"{runs[0].Stage[5..].Replace('_', '-'),-6} {runs.Count(static run => run.Won),2}/{runs.Count,-2} "
            + $"{runs.Average(static run => run.Deaths),5:0.0}  {runs.Max(static run => run.Deaths),4} "
            + $"{runs.Average(static run => run.Seconds),8:0} {runs.Average(static run => run.Health),7:P0} {runs.Average(static run => run.Coins),6:0}  "
            + string.Join(", ", wounds.Select(wound => $"{wound.Where} {wound.Health / runs.Count}"));
        return runs.FirstOrDefault(static run => !run.Won) is { } lost ? $"{row}\n{lost.Thought}" : row;
    }
}
