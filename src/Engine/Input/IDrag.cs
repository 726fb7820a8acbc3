namespace WildFive.Engine;

/// <summary>A pointer that went down here has moved further than <see cref="Pointer.DragThreshold"/>.</summary>
public interface IDrag
{
    /// <summary>A pointer goes down here. True: it has caught something that rushed by, and means nothing that lies on it.</summary>
    bool Caught(Pointer pointer) => false;

    void DragBegun(Pointer pointer) { }
    void Dragged(Pointer pointer);
    void DragEnded(Pointer pointer) { }
}
