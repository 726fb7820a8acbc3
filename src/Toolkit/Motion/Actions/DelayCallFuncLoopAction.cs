namespace WildFive;

/// <summary>Calls back with 0, 1, 2 …, the first time at once; each gap is the last one times <paramref name="smooth"/>. One call a step at most.</summary>
public sealed class DelayCallFuncLoopAction(float step, float smooth, int repeat, Callback<int>? callback) : BaseAction
{
    private float _currentStep, _currentDelay, _time; // s
    private int _count;

    public static DelayCallFuncLoopAction Create(float step, float smooth, int repeat, Callback<int>? callback) => new(step, smooth, repeat, callback);

    public override void Play(Node target)
    {
        _currentStep = _currentDelay = step;
        _time = _count = 0;
        CallNext();
    }

    public override bool Update(float deltaTime)
    {
        if (IsFinished()) return true;
        _time += deltaTime;
        if (_time < _currentDelay) return false;
        CallNext();
        _currentStep *= smooth;
        _currentDelay += _currentStep;
        return IsFinished();
    }

    public override void Stop(bool forceEnd)
    {
        var next = _count;
        _count = Math.Max(_count, repeat);
        if (!forceEnd) return;
        for (; next < repeat; next++) callback?.Invoke(next);
    }

    public override bool IsFinished() => _count >= repeat;

    private void CallNext()
    {
        callback?.Invoke(_count);
        _count++; // apart from the call: it counts without a callback, too
    }
}
