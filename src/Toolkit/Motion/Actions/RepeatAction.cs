/*
 * Plays an action, and replays it from Update whenever it finishes, until the runs are used up.
 */
namespace WildFive;

/// <summary>The same action again and again; a negative count never ends. The first run counts.</summary>
public sealed class RepeatAction(BaseAction action, int repeatCount, bool isReset) : BaseAction
{
    private Node _target = null!; // set by Play
    private int _remaining;
    private bool _isFinished;

    public static RepeatAction Create(BaseAction action, int count, bool reset) => new(action, count, reset);
    public static RepeatAction RepeatForever(BaseAction action, bool reset) => new(action, -1, reset);

    public override void Play(Node target)
    {
        (_target, _remaining, _isFinished) = (target, repeatCount, false);
        action.Play(target);
        // An action that finishes at once uses up its runs here: a count of 3 leaves 2 replays. A
        // negative count must return instead, or the loop's place would be taken by endless
        // replays; it gets one per Update.
        if (repeatCount < 1 || !action.IsFinished()) return;
        while (--_remaining > 0) action.Replay(target, isReset);
        _isFinished = true;
    }

    public override bool Update(float deltaTime)
    {
        if (_isFinished || !action.Update(deltaTime)) return _isFinished;
        // The run that has just ended is counted off first, so a count of 1 gives no replay.
        if (repeatCount >= 0 && --_remaining < 1) _isFinished = true;
        else action.Replay(_target, isReset);
        return _isFinished;
    }

    public override void Stop(bool forceEnd)
    {
        if (_isFinished) return;
        action.Stop(forceEnd);
        _isFinished = true;
        _remaining = 0;
    }

    public override void Reset() => action.Reset();

    public override bool IsFinished() => _isFinished;
}
