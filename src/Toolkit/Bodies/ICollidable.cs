namespace WildFive;

/// <summary>Which sides of a thing block a body.</summary>
public interface ICollidable
{
    bool IsCollidableTop();
    bool IsCollidableBottom();
    bool IsCollidableRight();
    bool IsCollidableLeft();
}
