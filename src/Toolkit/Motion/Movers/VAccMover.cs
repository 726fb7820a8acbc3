/*
 * Adds the acceleration before each step, so the gain goes by the number of updates: speed 2 and
 * acc 0.5 begin at 2.5.
 */
namespace WildFive;

/// <summary>Rises or falls, faster with every step.</summary>
public sealed class VAccMover : BaseMover
{
    private float _speed, _acc;
    private bool _isDown;

    public void Move(float speed, float acc, bool down)
    {
        Construct(HDirection.None);
        (_speed, _acc, _isDown) = (speed, acc, down);
    }

    protected override void OnUpdate(float deltaTime)
    {
        _speed += _acc;
        DeltaY = (_isDown ? -_speed : _speed) * deltaTime;
    }
}
