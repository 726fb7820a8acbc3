/*
 * Runs a value of any type from start to end and hands it to a callback instead of a node. The
 * generic class leaves time and interpolation to a LerpHelper: Play tells the start, each Update
 * the next value, and a forced Stop the end. The static class of the same name only offers shorter
 * ways to construct it, with T inferred from the arguments.
 */
namespace WildFive;

/// <summary>Tells a callback every value between a start and an end.</summary>
public sealed class LerpAction<T> : BaseAction
{
    private readonly LerpHelper<T> _helper = new();
    private readonly Callback<T> _callback;

    public LerpAction(T start, T end, bool isRelative, float duration, Easer? easer, LerpDirection direction, Callback<T> callback)
    {
        _helper.Construct(end, isRelative, duration, easer, direction);
        // Known from the constructor on, whereas LerpNodeAction reads its start from the node at
        // each Play.
        _helper.Start = start;
        _callback = callback;
    }

    public override void Play(Node target)
    {
        _helper.Play();
        // The start is told at once, before any time has passed; the target plays no part.
        _callback(_helper.Start);
    }

    public override bool Update(float deltaTime)
    {
        // A finished helper is not asked again, so later Updates make no more calls.
        if (!_helper.IsFinished()) _callback(_helper.Update(deltaTime));
        return _helper.IsFinished();
    }

    public override void Stop(bool forceEnd)
    {
        // Keeps a Stop after the end from telling the callback the end a second time.
        if (_helper.IsFinished()) return;
        _helper.Stop();
        if (forceEnd) _callback(_helper.End);
    }

    public override bool IsFinished() => _helper.IsFinished();
}

public static class LerpAction
{
    /// <summary>
    /// Like the other short forms, this fills in what is left out: absolute end, no easer, forward.
    /// </summary>
    public static LerpAction<T> Create<T>(T start, T end, float duration, Callback<T> callback) =>
        Create(start, end, false, duration, null, LerpDirection.Forward, callback);
    public static LerpAction<T> Create<T>(T start, T end, float duration, Easer? easer, Callback<T> callback) =>
        Create(start, end, false, duration, easer, LerpDirection.Forward, callback);
    public static LerpAction<T> Create<T>(T start, T end, float duration, LerpDirection direction, Callback<T> callback) =>
        Create(start, end, false, duration, null, direction, callback);
    public static LerpAction<T> Create<T>(T start, T end, float duration, Easer? easer, LerpDirection direction, Callback<T> callback) =>
        Create(start, end, false, duration, easer, direction, callback);
    public static LerpAction<T> Create<T>(T start, T end, bool isRelative, float duration, Callback<T> callback) =>
        Create(start, end, isRelative, duration, null, LerpDirection.Forward, callback);
    public static LerpAction<T> Create<T>(T start, T end, bool isRelative, float duration, Easer? easer, Callback<T> callback) =>
        Create(start, end, isRelative, duration, easer, LerpDirection.Forward, callback);
    public static LerpAction<T> Create<T>(T start, T end, bool isRelative, float duration, LerpDirection direction, Callback<T> callback) =>
        Create(start, end, isRelative, duration, null, direction, callback);
    /// <summary>
    /// The other overloads lead here, so a new default or parameter has to fit this one.
    /// </summary>
    public static LerpAction<T> Create<T>(T start, T end, bool isRelative, float duration, Easer? easer, LerpDirection direction, Callback<T> callback) =>
        new(start, end, isRelative, duration, easer, direction, callback);
}
