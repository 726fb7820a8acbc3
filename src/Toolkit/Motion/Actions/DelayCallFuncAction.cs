/*
 * Adds up the step times in Update and calls back in the step that reaches the delay, or on a
 * forced Stop before that.
 */
namespace WildFive;

/// <summary>Waits and then calls back, once per run.</summary>
public sealed class DelayCallFuncAction(float delay, Callback? callback) : BaseAction
{
    private float _time; // s

    public static DelayCallFuncAction Create(float delay, Callback? callback) => new(delay, callback);

    public override void Play(Node target)
    {
        _time = 0;
        // Without a delay IsFinished is already true, so Update would return before its own call.
        if (delay <= 0) callback?.Invoke();
    }

    public override bool Update(float deltaTime)
    {
        if (IsFinished()) return true;
        _time += deltaTime;
        if (IsFinished()) callback?.Invoke();
        return IsFinished();
    }

    public override void Stop(bool forceEnd)
    {
        if (IsFinished()) return;
        _time = delay;
        if (forceEnd) callback?.Invoke();
    }

    public override bool IsFinished() => _time >= delay;
}
