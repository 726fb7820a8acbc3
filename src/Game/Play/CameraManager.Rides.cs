using System.Numerics;

namespace WildFive;

// Rides to a place, whatever the hero does; the callers lock or pause the camera meanwhile. They happen in its steps, as following does, or the
// picture would skip from one to the other.
public sealed partial class CameraManager
{
    private Way? _ride;
    private float _rideTime; // s

    private Vector2 Place => new(Node.Position.X, Node.Position.Y);

    /// <param name="speed">Units per second; one that is not above 0 arrives with the next step.</param>
    public void ManualMove(Vector2 pos, float speed, Callback? onComplete) =>
        ManualMove(pos, speed > 0 ? Vector2.Distance(pos, Place) / speed : 0, 0, onComplete);

    public void ManualMove(Vector2 destination, float duration, float delay, Callback? onComplete)
    {
        EndRide();
        _tween = Node.After(delay, () => (_ride, _rideTime) = (new(Place, destination, duration, onComplete), 0));
    }

    private void EndRide()
    {
        _tween.SafeKill();
        _ride = null;
    }

    private void Ride()
    {
        if (_ride is not { } way) return;
        _rideTime += Clock.Delta;
        var place = _rideTime < way.Seconds ? Vector2.Lerp(way.Start, way.End, _rideTime / way.Seconds) : way.End;
        Node.SetPositionXY(place.X, place.Y);
        if (_rideTime >= way.Seconds)
        {
            _ride = null;
            way.Arrived?.Invoke();
        }
        if (_isLock) UpdateParallaxes(); // else they follow at the end of the step
    }

    private sealed record Way(Vector2 Start, Vector2 End, float Seconds, Callback? Arrived);
}
