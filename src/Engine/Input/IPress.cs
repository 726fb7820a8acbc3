namespace WildFive.Engine;

/// <summary>A pointer goes down on a widget, and up again wherever it is by then.</summary>
public interface IPress
{
    void Pressed(Pointer pointer);
    void Released(Pointer pointer) { }
}
