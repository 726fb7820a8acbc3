namespace WildFive.Engine;

/// <summary>What the pointer began here shall not go on, though its release still comes.</summary>
public interface ICancel
{
    void Canceled(Pointer pointer);
}
