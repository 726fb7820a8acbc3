/*
 * Walks between points that a ShakeController supplies and reports each step as the change since
 * the previous one. Create takes an instance from the pool or makes one, and Play resets it and
 * begins the first leg. Update then follows the leg, asks for another point on arrival, and turns
 * to the centre when time or points run out. Finished becomes true there, after which the owner
 * can return it to the pool.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A shake: straight legs at one speed from point to point, and at last back to the centre.</summary>
public sealed class Shaker
{
    private const float NoLimit = -1;

    private static readonly Queue<Shaker> Pool = new();

    private ShakeController _controller = ShakeController.Null;
    private Vector2 _start, _end, _last, _current, _way;
    private float _speed, _duration, _time, _distance, _delta;
    private bool _isMovingToCenter;

    public bool Finished { get; private set; } = true;

    /// <param name="duration">Seconds; only -1 shakes without an end.</param>
    public static Shaker Create(float radius, float speed, float duration) =>
        FromPool().Play(new CircularShakeController(radius), speed, duration == NoLimit ? NoLimit : Math.Max(0, duration), false);

    /// <summary>Without a direction nothing shakes.</summary>
    public static Shaker Create(Vector3 dir, float length, float elasticLength, float speed)
    {
        var way = new Vector2(dir.X, dir.Y);
        // Normalizing a zero vector would give NaN. The Null controller offers no point, so Play
        // finds itself at the centre and finishes at once.
        var controller = way == Vector2.Zero ? ShakeController.Null : new ElasticShakeController(Vector2.Normalize(way), length, elasticLength);
        return FromPool().Play(controller, speed, NoLimit, true);
    }

    public static void ClearPool() => Pool.Clear();

    public void ReturnToPool() => Pool.Enqueue(this);

    /// <param name="atOnce">Whether the first leg is a jump.</param>
    public Shaker Play(ShakeController controller, float speed, float duration, bool atOnce)
    {
        (_controller, _speed, _duration, _time) = (controller, speed, duration, 0);
        (_start, _end, _last, _current) = (default, default, default, default);
        (_isMovingToCenter, Finished) = (false, false);
        if (duration == 0) Finished = true;
        else NextLeg();
        // Must follow NextLeg, which sets the delta to 0. With the whole distance covered, the
        // first Update lands on the target, however low the speed.
        if (atOnce) _delta = _distance;
        return this;
    }

    /// <summary>Straight back to the centre.</summary>
    public void Stop()
    {
        if (!Finished && !_isMovingToCenter) GoToCenter();
    }

    public void Update(float dt, out float dx, out float dy)
    {
        dx = dy = 0;
        if (Finished) return;
        _delta += _speed * dt;
        var arrived = _distance <= _delta;
        _current = arrived ? _end : _start + _delta * _way;
        (dx, dy) = (_current.X - _last.X, _current.Y - _last.Y);
        _last = _current;
        // On the way back neither time nor controller counts any more. Before that, the end of the
        // duration cuts a leg short, even on the step that arrives.
        if (_isMovingToCenter) Finished = arrived;
        else if (IsOver(dt)) GoToCenter();
        else if (arrived) NextLeg();
    }

    private static Shaker FromPool() => Pool.TryDequeue(out var shaker) ? shaker : new();

    private bool IsOver(float dt)
    {
        if (_duration == NoLimit) return false;
        _time += dt;
        return _duration <= _time;
    }

    private void NextLeg()
    {
        // A target where it stands already is skipped, but not for ever.
        for (var tries = 0; tries < 3; tries++)
        {
            if (!_controller.GetNextPosition(out var x, out var y)) break;
            // An elastic shake of length 0 has its first target at the centre, so the second try
            // takes the push back instead.
            if (Begin(new(x, y))) return;
        }
        GoToCenter();
    }

    private void GoToCenter()
    {
        _isMovingToCenter = true;
        // At the centre already there is no leg to walk, so it finishes here.
        Finished = !Begin(Vector2.Zero);
    }

    private bool Begin(Vector2 end)
    {
        (_start, _end, _delta, _distance) = (_current, end, 0, Vector2.Distance(_current, end));
        // A leg without length keeps the old direction, which avoids dividing by zero, and the
        // false result tells the caller to choose something else.
        if (_distance > 0) _way = (end - _current) / _distance;
        return _distance > 0;
    }
}
