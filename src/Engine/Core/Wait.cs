namespace WildFive.Engine;

/// <summary>What a routine waits for. Holds no state, so one value may serve many routines.</summary>
public readonly record struct Wait
{
    internal enum Until : byte { Frame, Seconds, FrameEnd, Step }

    internal Until What { get; private init; }
    internal float Time { get; private init; }

    /// <summary>The next frame.</summary>
    public static Wait Frame => default;

    /// <summary>The end of this frame, after layout and before drawing.</summary>
    public static Wait FrameEnd => new() { What = Until.FrameEnd };

    /// <summary>The contacts of the next step; begun in a step before its contacts are over, of that same step.</summary>
    public static Wait Step => new() { What = Until.Step };

    public static Wait Seconds(float gameTime) => new() { What = Until.Seconds, Time = gameTime };
}
