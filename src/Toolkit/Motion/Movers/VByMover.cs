/*
 * Covers a fixed height at a set speed; going down makes the speed negative while the distance
 * stays positive.
 */
namespace WildFive;

/// <summary>Rises or sinks exactly so far.</summary>
public sealed class VByMover : BaseMover
{
    private float _distance, _speed, _length;

    public void MoveBy(float distance, float speed, bool down)
    {
        Construct(HDirection.None);
        // With nothing to cover it is finished at once.
        Finished = distance <= 0;
        if (!Finished) (_distance, _speed, _length) = (distance, down ? -speed : speed, 0);
    }

    protected override void OnUpdate(float deltaTime)
    {
        DeltaY = Cover(_speed * deltaTime, _distance, ref _length, out var finished);
        Finished = finished;
    }
}
