namespace WildFive;

/// <summary>Which sides of a thing block a body.</summary>
public interface ICollidable
{
    CollisionSide CollisionSide { get; }

    bool IsCollidableTop() => CollisionSide.HasFlag(CollisionSide.Top);
    bool IsCollidableBottom() => CollisionSide.HasFlag(CollisionSide.Bottom);
    bool IsCollidableRight() => CollisionSide.HasFlag(CollisionSide.Right);
    bool IsCollidableLeft() => CollisionSide.HasFlag(CollisionSide.Left);
}
