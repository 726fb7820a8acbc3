namespace WildFive;

/// <summary>A wall at the edge of a platform that stops only who comes from inside.</summary>
public sealed class PlayerBlocker : Component, ICollidable
{
    private const float HalfColliderWidth = 0.1f;

    public HDirection Direction { get; private set; } = HDirection.None;

    public CollisionSide CollisionSide => Direction switch
    {
        HDirection.Left => CollisionSide.Left,
        HDirection.Right => CollisionSide.Right,
        _ => CollisionSide.None,
    };

    /// <param name="direction">The side of the wall that blocks: the left one stands at the right edge.</param>
    public void Construct(ContactBox platform, HDirection direction)
    {
        Direction = direction;
        Node.SetPositionXY(direction.IsLeft() ? platform.Right() + HalfColliderWidth : platform.Left() - HalfColliderWidth, platform.Top());
    }
}
