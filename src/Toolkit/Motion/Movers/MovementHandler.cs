/*
 * Turns a wish to move into DeltaX and DeltaY, which the caller has to apply to the node. MoveTo
 * works them out anew in each call, while MoveParabolic and SlideHorizontal start a state that
 * OnUpdate carries on.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Works out displacements for a node that it never moves itself.</summary>
public sealed class MovementHandler(Node transform)
{
    private enum MovementState { Stop, Linear, Parabola, SlideHorizontal }

    private MovementState _movementState;
    private float _slidePosX, _slideSpeed;
    private HDirection _slideDirection;
    private Callback? _slideCompleteCB;

    public float DeltaX { get; private set; }
    public float DeltaY { get; private set; }

    public void Stop() => _movementState = MovementState.Stop;

    /// <returns>Whether the target is nearer than the least distance.</returns>
    public bool MoveTo(Vector3 targetPoint, float speed, float minDistance)
    {
        _movementState = MovementState.Linear;
        var way = targetPoint with { Z = 0 } - transform.Position;
        // A length of 0 gives no displacement, as dividing by it would yield NaN.
        var length = way.Length();
        (DeltaX, DeltaY) = length == 0 ? (0, 0) : (way.X / length * speed * Clock.Delta, way.Y / length * speed * Clock.Delta);
        // Measured before the step just worked out, so it tells where the node is now.
        return length < minDistance;
    }

    /// <param name="angle">Degrees from straight up.</param>
    public void MoveParabolic(float angle, float forceMagnitude, HDirection direction)
    {
        // Sine goes to X because the angle counts from straight up; left mirrors it. With 90
        // degrees and force 2, DeltaX is 2 to the right and -2 to the left.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(direction.IsLeft() ? -angle : angle));
        (DeltaX, DeltaY) = (sin * forceMagnitude, cos * forceMagnitude);
        _movementState = MovementState.Parabola;
    }

    public void SlideHorizontal(float slideDistance, float slideSpeed, HDirection direction, Callback? slideCompleteCB)
    {
        _movementState = MovementState.SlideHorizontal;
        _slidePosX = transform.Position.X + direction.Sign() * slideDistance;
        (_slideSpeed, _slideDirection, _slideCompleteCB) = (slideSpeed, direction, slideCompleteCB);
    }

    public void OnUpdate()
    {
        // A linear move needs nothing here, since MoveTo has already set its deltas.
        if (_movementState == MovementState.Parabola) UpdateParabolic();
        else if (_movementState == MovementState.SlideHorizontal && !_slideDirection.IsNone()) UpdateSlide();
    }

    public void UpdateParabolic() => DeltaY += Contacts.Gravity * Clock.Delta;

    private void UpdateSlide()
    {
        var side = _slideDirection.Sign();
        // The side makes one test serve both ways: going left to 7, a node at 6.5 gives -0.5 * -1
        // = 0.5 and is past it.
        if ((transform.Position.X - _slidePosX) * side > 0)
        {
            _slideCompleteCB?.Invoke();
            Stop();
        }
        DeltaX += side * _slideSpeed * Clock.Delta;
    }
}

/// <summary>A motion that its subclasses would give.</summary>
public class BaseMovement
{
    public virtual void UpdateMovement() { }
}
