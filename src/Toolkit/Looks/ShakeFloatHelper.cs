/*
 * Moves Current at constant speed from one target to the next, each picked from the range of its
 * side. Play stores the ranges and chooses the first target; the caller then runs Update with each
 * time step until it returns true. On arrival the swing turns to the other side or, when the count
 * is used up, to the end value.
 */
namespace WildFive;

/// <summary>A number that swings from side to side some times, or for ever, and then comes to rest.</summary>
public sealed class ShakeFloatHelper
{
    private enum Target { Left, Right, End }

    private float _minLeft, _maxLeft, _minRight, _maxRight, _end, _speed;
    private float _from, _to, _delta; // of the present swing
    private int _remainingCount;
    private Target _target;

    public Callback<float>? Callback { get; set; }
    public float Current { get; private set; }
    public bool Finished { get; private set; } = true;

    public void Play(float left, float right, float start, float end, float speed, bool toLeft, int count) =>
        Play(left, left, right, right, start, end, speed, toLeft, count);
    /// <summary>
    /// Left is the positive side here: an angle of 5 swings between 5 and -5, starting and ending
    /// at 0.
    /// </summary>
    public void Play(float deltaAngle, float speed, bool toLeft, int count) => Play(deltaAngle, -deltaAngle, 0, 0, speed, toLeft, count);

    /// <param name="count">Swings; a negative number never ends.</param>
    public void Play(float minLeft, float maxLeft, float minRight, float maxRight, float start, float end, float speed, bool toLeft, int count)
    {
        (_minLeft, _maxLeft, _minRight, _maxRight, _end, _speed, _remainingCount) = (minLeft, maxLeft, minRight, maxRight, end, speed, count);
        (Current, Finished) = (start, false);
        if (count == 0) HeadForEnd();
        else HeadFor(toLeft ? Target.Left : Target.Right);
    }

    /// <returns>Whether it has come to rest.</returns>
    public bool Update(float dt)
    {
        if (Finished) return true;
        _delta += _speed * dt;
        var length = Math.Abs(_to - _from);
        var arrived = _delta >= length;
        // From 2 to 10 with a delta of 2 gives 2 + 8 * 2 / 8 = 4. What goes beyond the target is
        // dropped, as the next swing begins with a delta of 0.
        Current = arrived ? _to : _from + (_to - _from) * _delta / length;
        Callback?.Invoke(Current);
        if (arrived) Arrive();
        return Finished;
    }

    public void Stop(bool toEnd)
    {
        if (Finished) return;
        if (toEnd) HeadForEnd();
        else Finished = true;
    }

    private void Arrive()
    {
        // A count of 2 that begins left goes left, right, end: the first arrival leaves 1, the
        // second 0. A negative count skips the countdown.
        if (_target == Target.End) Finished = true;
        else if (_remainingCount > 0 && --_remainingCount == 0) HeadForEnd();
        else HeadFor(_target == Target.Left ? Target.Right : Target.Left);
    }

    private void HeadForEnd()
    {
        // Already there, so it finishes without another swing or callback.
        if (Current == _end) Finished = true;
        else HeadFor(Target.End);
    }

    private void HeadFor(Target target)
    {
        (_target, _from, _delta) = (target, Current, 0);
        _to = target switch
        {
            Target.Left => _minLeft.RandomTo(_maxLeft),
            Target.Right => _minRight.RandomTo(_maxRight),
            _ => _end,
        };
    }
}
