using System.Numerics;

namespace WildFive;

/// <summary>
/// Lets a drag that starts on a button move what lies around it, once it clearly goes that way. Until it ends the button must not be clicked.
/// </summary>
public sealed class PassDrag : Component, IDrag
{
    public enum Mode { Horizontal, Vertical }

    public const float MinPassDragThreshold = 50; // pixels

    private readonly List<DragDetectPanel> _listeners = [];
    private Mode _mode;
    private bool _ignorePassDrag;
    private Vector2 _dragDelta;

    public bool PassingDrag { get; private set; }

    public void Construct(Mode mode) => _mode = mode;
    public void AddListener(DragDetectPanel panel) => _listeners.Add(panel);

    public void DragBegun(Pointer pointer)
    {
        PassingDrag = _ignorePassDrag = false;
        _dragDelta = Vector2.Zero;
    }

    public void Dragged(Pointer pointer)
    {
        if (_ignorePassDrag) return;
        if (PassingDrag)
        {
            foreach (var panel in _listeners) panel.OnPassDrag(pointer);
            return;
        }
        _dragDelta += pointer.Delta;
        var isSideways = Math.Abs(_dragDelta.X) > MinPassDragThreshold;
        if (!isSideways && Math.Abs(_dragDelta.Y) <= MinPassDragThreshold) return;
        PassingDrag = isSideways == (_mode == Mode.Horizontal);
        _ignorePassDrag = !PassingDrag; // the other way, it is not meant for us
        if (!PassingDrag) return;
        foreach (var panel in _listeners) panel.OnBeginPassDrag(pointer);
    }

    public void DragEnded(Pointer pointer)
    {
        if (PassingDrag)
            foreach (var panel in _listeners) panel.OnEndPassDrag(pointer);
        PassingDrag = false;
        _dragDelta = Vector2.Zero;
    }
}
