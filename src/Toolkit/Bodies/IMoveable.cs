namespace WildFive;

/// <summary>A platform that moves, and how far it did in this step.</summary>
public interface IMoveable
{
    float DeltaX { get; }
    float DeltaY { get; }
}
