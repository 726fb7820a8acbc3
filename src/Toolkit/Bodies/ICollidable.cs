/*
 * Answers for each side by masking CollisionSide, so an implementer supplies just that property
 * and callers ask through the interface type.
 */
namespace WildFive;

/// <summary>Which sides of a thing block a body.</summary>
public interface ICollidable
{
    CollisionSide CollisionSide { get; }

    bool IsCollidableTop() => (CollisionSide & CollisionSide.Top) != 0;
    bool IsCollidableBottom() => (CollisionSide & CollisionSide.Bottom) != 0;
    bool IsCollidableRight() => (CollisionSide & CollisionSide.Right) != 0;
    bool IsCollidableLeft() => (CollisionSide & CollisionSide.Left) != 0;
}
