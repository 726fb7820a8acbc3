/*
 * Drives one coordinate by speed instead of by duration, so the time it takes follows from the
 * distance. Play takes the start and works out the target, Update raises the speed and advances
 * until the target is reached or passed, and Write puts the result on the node. The two sealed
 * classes only choose the axis, X or Y.
 */
namespace WildFive;

/// <summary>Runs one coordinate towards a target, faster with every step. A speed below 0 runs away from it and only ends when stopped.</summary>
public abstract class MoveAccAction(ComponentType componentType, float speed, float acc, float end, bool isRelative, bool isLocal) : BaseAction
{
    private Node? _node;
    private float _curSpeed, _start, _target, _current;
    /// <summary>
    /// True until Play, so that Update and Stop do nothing without a node.
    /// </summary>
    private bool _isFinished = true;

    public override void Play(Node target)
    {
        _node = target;
        _curSpeed = speed;
        _start = _current = target.GetPlace(isLocal).Get(componentType);
        _target = isRelative ? _start + end : end;
        // Already there means nothing to do: a relative end of 0 finishes in Play.
        _isFinished = _target == _start;
    }

    public override bool Update(float deltaTime)
    {
        if (_isFinished) return true;
        // Added once per Update and not scaled by time: speed 10 and acc 2 move the first step at
        // 12.
        _curSpeed += acc;
        // Taken from the start, not from the current value, so the direction holds for the whole
        // run.
        var ahead = _start < _target ? 1 : -1;
        _current += ahead * _curSpeed * deltaTime;
        // The sign makes one test serve both ways: from 10 down to 0, a current value of -1 gives
        // (-1 - 0) * -1 = 1, which is past the target.
        if ((_current - _target) * ahead >= 0)
        {
            // Takes back the overshoot of the last step.
            _current = _target;
            _isFinished = true;
        }
        Write(_current);
        return _isFinished;
    }

    public override void Stop(bool forceEnd)
    {
        if (_isFinished) return;
        _isFinished = true;
        if (forceEnd) Write(_target);
    }

    public override void Reset() => Write(_start);

    public override bool IsFinished() => _isFinished;

    /// <summary>
    /// Replaces this coordinate with the action's own count but rereads the others, so their
    /// movement is kept.
    /// </summary>
    private void Write(float value) => _node?.SetPlace(isLocal, _node.GetPlace(isLocal).With(componentType, value));
}

public sealed class HMoveAccAction(float speed, float acc, float end, bool isRelative, bool isLocal)
    : MoveAccAction(ComponentType.X, speed, acc, end, isRelative, isLocal)
{
    public static HMoveAccAction Create(float speed, float acc, float end, bool isRelative, bool isLocal) => new(speed, acc, end, isRelative, isLocal);
    /// <summary>
    /// Takes the end first, while the constructor takes it after speed and acc; all are floats, so
    /// the compiler does not catch a mix-up.
    /// </summary>
    public static HMoveAccAction MoveTo(float end, float speed, float acc) => new(speed, acc, end, false, false);
    public static HMoveAccAction MoveBy(float delta, float speed, float acc) => new(speed, acc, delta, true, false);
    public static HMoveAccAction LocalMoveTo(float end, float speed, float acc) => new(speed, acc, end, false, true);
    public static HMoveAccAction LocalMoveBy(float delta, float speed, float acc) => new(speed, acc, delta, true, true);
}

public sealed class VMoveAccAction(float speed, float acc, float end, bool isRelative, bool isLocal)
    : MoveAccAction(ComponentType.Y, speed, acc, end, isRelative, isLocal)
{
    public static VMoveAccAction Create(float speed, float acc, float end, bool isRelative, bool isLocal) => new(speed, acc, end, isRelative, isLocal);
    public static VMoveAccAction MoveTo(float end, float speed, float acc) => new(speed, acc, end, false, false);
    public static VMoveAccAction MoveBy(float delta, float speed, float acc) => new(speed, acc, delta, true, false);
    public static VMoveAccAction LocalMoveTo(float end, float speed, float acc) => new(speed, acc, end, false, true);
    public static VMoveAccAction LocalMoveBy(float delta, float speed, float acc) => new(speed, acc, delta, true, true);
}
