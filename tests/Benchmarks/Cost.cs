using System.Diagnostics;
using System.Runtime.InteropServices;

namespace WildFive.Benchmarks;

/// <summary>What one call takes as a rule, once the compiler has made it fast. The bytes are those of the worst call.</summary>
internal readonly partial record struct Cost(double Milliseconds, long Bytes)
{
    private const int TimeOfThread = 3; // as the system numbers its clocks
    private const int Turns = 100;
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(1), Measured = TimeSpan.FromSeconds(2);

    /// <summary>The time that this thread has worked: neither other programs nor those who paint the picture count.</summary>
    private static double Worked
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
            _ = ReadClock(TimeOfThread, out var time);
            return time.Seconds * 1000.0 + time.Nanoseconds / 1e6;
        }
    }

    public static Cost Of(Action call)
    {
        Repeat(call, WarmUp);
        return Repeat(call, Measured);
    }

    /// <summary>Two calls by turns: what other programs take from one, they take from the other as well.</summary>
    public static (Cost Ours, Cost Theirs) OfBoth(Action ours, Action theirs)
    {
        Repeat(ours, WarmUp);
        Repeat(theirs, WarmUp);
        var turns = Enumerable.Range(0, Turns).Select(_ => (Ours: Repeat(ours, Measured / Turns), Theirs: Repeat(theirs, Measured / Turns))).ToList();
        return (AsARule(turns.Select(static turn => turn.Ours)), AsARule(turns.Select(static turn => turn.Theirs)));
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

    private static Cost AsARule(IEnumerable<Cost> turns) => new(turns.Average(static turn => turn.Milliseconds), turns.Max(static turn => turn.Bytes));

    private static Cost Repeat(Action call, TimeSpan atLeast)
    {
        var (calls, worst) = (0, 0L);
        var (begin, worked) = (Stopwatch.GetTimestamp(), Worked);
        do
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            call();
            worst = Math.Max(worst, GC.GetAllocatedBytesForCurrentThread() - before);
            calls++;
        }
        while (Stopwatch.GetElapsedTime(begin) < atLeast);
        return new((Worked - worked) / calls, worst);
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int ReadClock(int clock, out Time time);

    private readonly record struct Time(nint Seconds, nint Nanoseconds);
}
