/*
 * Adds up the movement of a drag until it passes 50 pixels along a wanted axis, then keeps to that
 * axis and reports to its events and to the XY events. DragBegun clears the state, Dragged picks
 * the axis, and DragEnded reports an end only where a begin was reported.
 */
using System.Numerics;

namespace WildFive;

/// <summary>As <see cref="PassDrag"/>, with callbacks, and for both ways. A drag may still turn into the wanted way later.</summary>
public class PassDragUI : Component, IDrag
{
    public enum Mode { OnlyHorizontal, OnlyVertical, Both }

    public const float MinDragThreshold = 50; // pixels

    private bool _passingDragX, _passingDragY;
    private Vector2 _dragDelta;

    public event Callback<Pointer>? OnPassDragBeginX, OnPassDragX, OnPassDragEndX, OnPassDragBeginY, OnPassDragY, OnPassDragEndY, OnPassDragBeginXY,
        OnPassDragXY, OnPassDragEndXY;

    public Mode PassMode { private get; set; } = Mode.Both;
    public bool PassingDrag => _passingDragX || _passingDragY;

    public virtual void DragBegun(Pointer pointer)
    {
        _passingDragX = _passingDragY = false;
        _dragDelta = Vector2.Zero;
    }

    public virtual void Dragged(Pointer pointer)
    {
        // The move that crosses the threshold raises only the begin event; OnPassDrag follows from
        // the next move on.
        if (PassingDrag)
        {
            Tell(OnPassDragX, OnPassDragY, OnPassDragXY, pointer);
            return;
        }
        _dragDelta += pointer.Delta;
        _passingDragX = PassMode != Mode.OnlyVertical && Math.Abs(_dragDelta.X) > MinDragThreshold;
        // X is tested first, so a sum of (60, 80) in Both goes as X. At most one flag is set,
        // which Tell relies on.
        _passingDragY = !_passingDragX && PassMode != Mode.OnlyHorizontal && Math.Abs(_dragDelta.Y) > MinDragThreshold;
        if (PassingDrag) Tell(OnPassDragBeginX, OnPassDragBeginY, OnPassDragBeginXY, pointer);
    }

    public virtual void DragEnded(Pointer pointer)
    {
        // Tell reads the flags, so they are cleared after it.
        if (PassingDrag) Tell(OnPassDragEndX, OnPassDragEndY, OnPassDragEndXY, pointer);
        _passingDragX = _passingDragY = false;
    }

    private void Tell(Callback<Pointer>? x, Callback<Pointer>? y, Callback<Pointer>? both, Pointer pointer)
    {
        (_passingDragX ? x : y)?.Invoke(pointer);
        both?.Invoke(pointer);
    }
}
