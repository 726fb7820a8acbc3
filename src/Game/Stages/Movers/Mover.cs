using System.Numerics;

namespace WildFive;

/// <summary>Moves a node to and fro between two ends.</summary>
public sealed class Mover
{
    private readonly Node _transform;
    private readonly Vector3 _first, _last; // left or down, right or up
    private readonly float _speed;
    private readonly bool _isSnap;
    private int _remainCount;
    private bool _isBack;

    /// <param name="angle">Degrees; above 180 the same line from its other end.</param>
    /// <param name="isBack">Begins towards the left or down, unless that end is where it stands.</param>
    /// <param name="isSnap">Stops exactly at an end; otherwise what is left of the step is the beginning of the way back.</param>
    /// <param name="count">Ends to reach; a negative number never ends.</param>
    public Mover(Node transform, float speed, float angle, float backDistance, float aheadDistance, bool isBack, bool isSnap, int count)
    {
        (_transform, _speed, _isSnap, _remainCount) = (transform, speed, isSnap, count);
        var way = VectorHelper.DegreeToVector3(angle > 180 ? angle - 180 : angle);
        (_first, _last) = (transform.Position - way * backDistance, transform.Position + way * aheadDistance);
        _isBack = isBack ? backDistance > 0 : aheadDistance == 0;
    }

    public float DeltaX { get; private set; }
    public float DeltaY { get; private set; }

    /// <summary>Shows developers the whole way.</summary>
    public void Draw(Colour colour) => GizmosHelper.DrawDashLine(_first, _last, color: colour);

    /// <returns>Whether it is at its last end.</returns>
    public bool Update(float deltaTime)
    {
        (DeltaX, DeltaY) = (0, 0);
        if (_remainCount == 0) return true;
        var (place, goal) = (_transform.Position, _isBack ? _first : _last);
        var (step, distance) = (_speed * deltaTime, Vector3.Distance(place, goal));
        var next = goal;
        if (step < distance) next = place + (goal - place) / distance * step;
        else
        {
            _isBack = !_isBack;
            if (_remainCount > 0) _remainCount--;
            var length = Vector3.Distance(_first, _last);
            if (!_isSnap && length > 0) next = goal + ((_isBack ? _first : _last) - goal) / length * (step - distance);
        }
        (DeltaX, DeltaY) = (next.X - place.X, next.Y - place.Y);
        _transform.Position = next;
        return _remainCount == 0;
    }
}
