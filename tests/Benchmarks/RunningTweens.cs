/*
 * Times a world's frame while 5000 tweens of one second loop to and fro, each adding its value to
 * a sum that all their callbacks share.
 */
using WildFive.Engine;

namespace WildFive.Benchmarks;

internal static class RunningTweens
{
    private const int Count = 5000;

    public static void Run()
    {
        using var world = new World();
        var sum = 0f;
        for (var i = 0; i < Count; i++) Tween.Value(0, 1, 1, value => sum += value).Looped(-1, Loop.BackAndForth);
        var cost = Cost.Of(() => world.Frame());
        Report.Line($"A frame with {Count} tweens", cost.Milliseconds, "ms");
        Report.Line("The same, allocated", cost.Bytes, "bytes", 0);
    }
}
