namespace WildFive.Engine;

/// <summary>A pointer that is down comes onto a widget or leaves it. A hovering mouse is not told: a finger cannot hover.</summary>
public interface IEnter
{
    void Entered(Pointer pointer);
    void Exited(Pointer pointer) { }
}
