/*
 * Works out each step from direction, speed and frame time alone, so a changed Speed counts from
 * the next update.
 */
namespace WildFive;

/// <summary>Walks on until it is stopped.</summary>
public sealed class HMover : BaseMover
{
    public override float Speed { get; set; }

    public void Move(float speed, HDirection direction)
    {
        Construct(direction);
        Speed = speed;
    }

    protected override void OnUpdate(float deltaTime) => DeltaX = DirX * Speed * deltaTime;
}
