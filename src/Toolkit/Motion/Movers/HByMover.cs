/*
 * Covers a fixed distance at a set speed, keeping the length gone between updates.
 */
namespace WildFive;

/// <summary>Walks exactly so far.</summary>
public sealed class HByMover : BaseMover
{
    private float _distance, _length;

    public override float Speed { get; set; }

    public void MoveBy(float distance, float speed, HDirection direction)
    {
        Construct(direction);
        // Zero or less is finished at once, and the earlier values stay.
        Finished = distance <= 0;
        if (!Finished) (_distance, Speed, _length) = (distance, speed, 0);
    }

    protected override void OnUpdate(float deltaTime)
    {
        DeltaX = Cover(DirX * Speed * deltaTime, _distance, ref _length, out var finished);
        Finished = finished;
    }
}
