using System.Diagnostics;

namespace WildFive.Benchmarks;

/// <summary>What one call takes once the compiler has made it fast.</summary>
internal readonly record struct Cost(double Milliseconds, long Bytes)
{
    private const int Rounds = 10;
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(1), Round = TimeSpan.FromSeconds(0.1);

    /// <summary>The time is that of the best round: other programs can only make it longer. The bytes are those of the worst call.</summary>
    public static Cost Of(Action call)
    {
        Repeat(call, WarmUp);
        var best = new Cost(double.MaxValue, 0);
        for (var i = 0; i < Rounds; i++)
        {
            var (milliseconds, bytes) = Repeat(call, Round);
            best = new(Math.Min(best.Milliseconds, milliseconds), Math.Max(best.Bytes, bytes));
        }
        return best;
    }

    /// <summary>Percent of a minute's frames in which anything is allocated.</summary>
    public static float ShareThatAllocates(Action frame)
    {
        const int frames = 3600;
        var found = 0;
        for (var i = 0; i < frames; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            frame();
            if (GC.GetAllocatedBytesForCurrentThread() > before) found++;
        }
        return 100f * found / frames;
    }

    private static Cost Repeat(Action call, TimeSpan atLeast)
    {
        var calls = 0;
        var worst = 0L;
        var begin = Stopwatch.GetTimestamp();
        do
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            call();
            worst = Math.Max(worst, GC.GetAllocatedBytesForCurrentThread() - before);
            calls++;
        }
        while (Stopwatch.GetElapsedTime(begin) < atLeast);
        return new(Stopwatch.GetElapsedTime(begin).TotalMilliseconds / calls, worst);
    }
}
