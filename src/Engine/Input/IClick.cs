namespace WildFive.Engine;

/// <summary>A pointer went down and up on the same widget, without dragging something else.</summary>
public interface IClick
{
    void Clicked(Pointer pointer);
}
