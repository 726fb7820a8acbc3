namespace WildFive.Engine;

/// <summary>The wheel turns while the mouse points here.</summary>
public interface IWheel
{
    void Turned(Pointer pointer);
}
