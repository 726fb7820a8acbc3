using System.Diagnostics;
using Raylib_cs;

namespace WildFive.Desktop;

/// <summary>Sixty frames a second, also where no screen holds the loop back.</summary>
internal sealed class Pace
{
    private const double FrameTime = 1.0 / 60; // s

    private readonly Stopwatch _clock = Stopwatch.StartNew();
    private double _last;

    /// <summary>Waits for the next frame's turn and says how long the last one took, in seconds.</summary>
    public float Next()
    {
        var rest = FrameTime - (_clock.Elapsed.TotalSeconds - _last);
        if (rest > 0.001) Raylib.WaitTime(rest);
        var now = _clock.Elapsed.TotalSeconds;
        var took = now - _last;
        _last = now;
        return (float)took;
    }
}
