namespace WildFive.Engine;

/// <summary>A pointer that went down here has moved further than <see cref="Pointer.DragThreshold"/>.</summary>
public interface IDrag
{
    void DragBegun(Pointer pointer) { }
    void Dragged(Pointer pointer);
    void DragEnded(Pointer pointer) { }
}
