namespace WildFive;

/// <summary>Leads one property of a node from where it is to an end; what it is, a subclass says.</summary>
public abstract class LerpNodeAction<T> : BaseAction
{
    private readonly LerpHelper<T> _helper = new();

    protected LerpNodeAction(T end, bool isRelative, float duration, Easer? easer, LerpDirection direction) =>
        _helper.Construct(end, isRelative, duration, easer, direction);

    protected Node Target { get; private set; } = null!; // set by Play

    protected abstract T Value { get; set; }

    public override void Play(Node target)
    {
        Target = target;
        _helper.Start = Value;
        _helper.Play();
    }

    public override bool Update(float deltaTime)
    {
        if (!_helper.IsFinished()) Value = _helper.Update(deltaTime);
        return _helper.IsFinished();
    }

    public override void Stop(bool forceEnd)
    {
        if (_helper.IsFinished()) return;
        _helper.Stop();
        if (forceEnd) Value = _helper.End;
    }

    public override void Reset()
    {
        if (Target != null) Value = _helper.Start;
    }

    public override bool IsFinished() => _helper.IsFinished();

    /// <summary>Ends without having changed anything: the target has no such property.</summary>
    protected void GiveUp() => _helper.Stop();
}
