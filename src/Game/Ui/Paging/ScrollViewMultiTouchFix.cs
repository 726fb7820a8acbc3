namespace WildFive;

/// <summary>A list that follows only the finger that began to drag it.</summary>
public sealed class ScrollViewMultiTouchFix : ScrollView
{
    private const int Nobody = -100;

    private int pid = Nobody;

    public event Callback<Pointer>? OnBeginDragCallback, OnDragCallback, OnEndDragCallback;

    public override void DragBegun(Pointer pointer)
    {
        if (pid != Nobody) return;
        pid = pointer.Id;
        base.DragBegun(pointer);
        OnBeginDragCallback?.Invoke(pointer);
    }

    public override void Dragged(Pointer pointer)
    {
        if (pointer.Id != pid) return;
        base.Dragged(pointer);
        OnDragCallback?.Invoke(pointer);
    }

    public override void DragEnded(Pointer pointer)
    {
        pid = Nobody;
        base.DragEnded(pointer);
        OnEndDragCallback?.Invoke(pointer);
    }

    // Nobody tells a hidden list that its finger went up.
    protected override void SwitchedOff() => pid = Nobody;
}
