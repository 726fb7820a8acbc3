using System.Numerics;

namespace WildFive;

/// <summary>Moves a node. This one has nowhere to go.</summary>
public class Mover
{
    // The way of the last update
    public float DeltaX { get; protected set; }
    public float DeltaY { get; protected set; }

    /// <returns>Whether it is at its last end.</returns>
    public virtual bool Update(float deltaTime) => true;

    /// <summary>Shows developers the whole way.</summary>
    public virtual void Draw(Colour colour) { }
}

/// <summary>To and fro between two ends of a slanted line.</summary>
public class DLoopMover : Mover
{
    private readonly Node _transform;
    private readonly Vector3 _downPos, _upPos;
    private readonly float _speed;
    private readonly bool _isSnap;
    private int _remainCount;
    private bool _isDown;

    /// <param name="angle">Degrees; above 180 the same line from its other end.</param>
    /// <param name="isDown">Begins towards the left or down, unless that end is where it stands.</param>
    /// <param name="isSnap">Stops exactly at an end; otherwise what is left of the step is the beginning of the way back.</param>
    /// <param name="count">Ends to reach; a negative number never ends.</param>
    public DLoopMover(Node transform, float speed, float angle, float downDistance, float upDistance, bool isDown, bool isSnap, int count)
    {
        (_transform, _speed, _isSnap, _remainCount) = (transform, speed, isSnap, count);
        var way = VectorHelper.DegreeToVector3(angle > 180 ? angle - 180 : angle);
        (_downPos, _upPos) = (transform.Position - way * downDistance, transform.Position + way * upDistance);
        _isDown = isDown ? downDistance > 0 : upDistance == 0;
    }

    public override void Draw(Colour colour) => GizmosHelper.DrawDashLine(_downPos, _upPos, color: colour);

    public override bool Update(float deltaTime)
    {
        (DeltaX, DeltaY) = (0, 0);
        if (_remainCount == 0) return true;
        var (place, goal) = (_transform.Position, _isDown ? _downPos : _upPos);
        var (step, distance) = (_speed * deltaTime, Vector3.Distance(place, goal));
        var next = goal;
        if (step < distance) next = place + (goal - place) / distance * step;
        else
        {
            _isDown = !_isDown;
            if (_remainCount > 0) _remainCount--;
            var length = Vector3.Distance(_downPos, _upPos);
            if (!_isSnap && length > 0) next = goal + ((_isDown ? _downPos : _upPos) - goal) / length * (step - distance);
        }
        (DeltaX, DeltaY) = (next.X - place.X, next.Y - place.Y);
        _transform.Position = next;
        return _remainCount == 0;
    }
}

public sealed class HLoopMover(Node transform, float speed, float leftDistance, float rightDistance, bool isLeft, bool isSnap, int count)
    : DLoopMover(transform, speed, 0, leftDistance, rightDistance, isLeft, isSnap, count);

public sealed class VLoopMover(Node transform, float speed, float downDistance, float upDistance, bool isDown, bool isSnap, int count)
    : DLoopMover(transform, speed, 90, downDistance, upDistance, isDown, isSnap, count);
