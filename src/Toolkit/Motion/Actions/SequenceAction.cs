namespace WildFive;

/// <summary>One after another. The next one starts in the step in which the last one finished, and gets its first time in the following step.</summary>
public sealed class SequenceAction(BaseAction[] actions) : BaseAction
{
    private Node _target = null!; // set by Play
    private int _currentIdx;
    private bool _isFinished;

    public static SequenceAction Create(params BaseAction[] actions) => new(actions);

    public override void Play(Node target)
    {
        (_currentIdx, _target, _isFinished) = (0, target, false);
        PlayOn();
    }

    public override bool Update(float deltaTime)
    {
        if (_isFinished || !actions[_currentIdx].Update(deltaTime)) return _isFinished;
        _currentIdx++;
        PlayOn();
        return _isFinished;
    }

    public override void Stop(bool forceEnd)
    {
        if (_isFinished) return;
        actions[_currentIdx].Stop(forceEnd);
        if (forceEnd)
            while (++_currentIdx < actions.Length) actions[_currentIdx].Stop(true);
        _isFinished = true;
    }

    /// <summary>The last one first, so that what was moved ends at the first start.</summary>
    public override void Reset()
    {
        for (var i = Math.Min(_currentIdx, actions.Length - 1); i >= 0; i--) actions[i].Reset();
    }

    public override bool IsFinished() => _isFinished;

    // What finishes at once does not hold up the rest.
    private void PlayOn()
    {
        for (; _currentIdx < actions.Length; _currentIdx++)
        {
            actions[_currentIdx].Play(_target);
            if (!actions[_currentIdx].IsFinished()) return;
        }
        _isFinished = true;
    }
}
