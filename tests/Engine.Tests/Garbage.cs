namespace WildFive.Engine.Tests;

internal static class Garbage
{
    private const int Rounds = 5, Calls = 100;

    /// <summary>Bytes that so many calls leave behind, in the best of a few rounds: on a busy machine the runtime itself allocates in between.</summary>
    public static long Of(Action call)
    {
        var least = long.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < Calls; i++) call();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
