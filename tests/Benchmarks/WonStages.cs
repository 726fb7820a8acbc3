using System.Diagnostics;
using WildFive.Engine;

namespace WildFive.Benchmarks;

/// <summary>The first two stages, won by a script without a window: from the truck back to the map.</summary>
internal static class WonStages
{
    private const float TimesRealSpeed = 50;
    private const int Rounds = 3; // in the first one the compiler is still at work

    public static void Run()
    {
        Atlas.Load(Folder.Content.PathOf("Art/index.txt"));
        SoundIndex.Load(Folder.Content.PathOf("Sounds/index.txt"));
        Win("1-1", Scripts.Win);
        Win("1-2", Scripts.WinSecond);
    }

    private static void Win(string stage, Action<World> script)
    {
        var best = double.MaxValue;
        for (var round = 0; round < Rounds; round++) best = Math.Min(best, ShareOfPlayedTime(script));
        Report.Line($"Winning {stage}, of the time it takes a player", 100 * best, "%", 100 / TimesRealSpeed);
    }

    private static double ShareOfPlayedTime(Action<World> script)
    {
        using var world = new World();
        AllScenes.Define();
        var frames = 0;
        world.Framed += () => frames++;
        var begin = Stopwatch.GetTimestamp();
        script(world);
        return Stopwatch.GetElapsedTime(begin).TotalSeconds / (frames / 60.0);
    }
}
