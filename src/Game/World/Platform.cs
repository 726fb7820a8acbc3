namespace WildFive;

/// <summary>Ground to stand on. A one-way platform lets bodies pass from below and from the sides.</summary>
public class Platform : Component, ICollidable
{
    public virtual bool IsOneway { get; init; }

    public bool IsCollidableTop() => true;
    public bool IsCollidableBottom() => !IsOneway;
    public bool IsCollidableRight() => !IsOneway;
    public bool IsCollidableLeft() => !IsOneway;
}
