namespace WildFive.Engine;

/// <summary>Game time, which follows <see cref="Scale"/>, and real time, which does not. Counted in whole microseconds, so that no step slips.</summary>
public static class Clock
{
    /// <summary>Length of a step in game time. Fixed, because several accelerations are added per step.</summary>
    public const float StepLength = 0.02f; // s

    internal const long StepMicros = 20_000;

    private static long _gameMicros, _realMicros, _store;
    private static float _frameDelta, _frameRealDelta;

    /// <summary>Game time of this frame, or of the step that is running, in seconds.</summary>
    public static float Delta { get; private set; }

    /// <summary>The same in real time.</summary>
    public static float RealDelta { get; private set; }

    /// <summary>Seconds of game time since the world began.</summary>
    public static double Now => NowMicros / 1e6;

    /// <summary>Seconds of real time since the world began, without the time on hold.</summary>
    public static double RealNow => _realMicros / 1e6;

    internal static TimeSpan RealTime => TimeSpan.FromMicroseconds(_realMicros);

    /// <summary>0 stands still. A change counts from the next step or frame on.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>How far the time is between the last step and the next one, 0 to 1: what moves in steps is drawn there.</summary>
    internal static float BetweenSteps => Math.Clamp((float)_store / StepMicros, 0, 1);

    /// <summary>The moment of <see cref="Now"/> in whole microseconds.</summary>
    internal static long NowMicros { get; private set; }

    /// <summary>Frames and steps since the world began.</summary>
    internal static int FrameCount { get; private set; }
    internal static int StepCount { get; private set; }
    internal static bool InStep { get; private set; }

    internal static void Reset()
    {
        _gameMicros = _realMicros = _store = NowMicros = FrameCount = StepCount = 0;
        (Scale, Delta, RealDelta) = (1, 0, 0);
    }

    internal static long Micros(float seconds) => (long)Math.Round(seconds * 1e6);

    internal static void BeginFrame(float seconds)
    {
        FrameCount++;
        var real = Micros(seconds);
        var game = (long)Math.Round(real * (double)Scale);
        _realMicros += real;
        _gameMicros += game;
        _store += game;
        _frameDelta = game / 1e6f;
        _frameRealDelta = real / 1e6f;
    }

    internal static bool TryBeginStep()
    {
        if (_store < StepMicros || Scale <= 0) return false;
        _store -= StepMicros;
        StepCount++;
        InStep = true;
        NowMicros = _gameMicros - _store;
        Delta = StepLength;
        RealDelta = StepLength / Scale;
        return true;
    }

    internal static void EndSteps()
    {
        InStep = false;
        NowMicros = _gameMicros;
        Delta = _frameDelta;
        RealDelta = _frameRealDelta;
    }
}
