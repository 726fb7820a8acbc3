using System.Numerics;

namespace WildFive;

/// <summary>Tells its listeners of drags, its own and those that a <see cref="PassDrag"/> hands over.</summary>
public sealed class DragDetectPanel : Component, IDrag
{
    private readonly List<IDragDetectListener> _listener = [];
    private bool _passingDrag;
    private PassDrag? _passDrag;
    private Vector2 _beginDragPos; // pixels
    private double _dragBeginTime; // s

    /// <summary>From where it began, in pixels of the window, y down.</summary>
    public Vector2 DragDelta => PointerEventData is { } pointer ? pointer.Position - _beginDragPos : Vector2.Zero;

    /// <summary>Of the last drag, all the way: inches a second.</summary>
    public float DragSpeed { get; private set; }
    public Pointer? PointerEventData { get; private set; }

    public void AddListener(IDragDetectListener listener) => _listener.Add(listener);

    public void DragBegun(Pointer pointer) => OnBeginPassDrag(pointer);

    public void Dragged(Pointer pointer)
    {
        if (_passingDrag) return;
        if (_passDrag is { PassingDrag: true })
        {
            _passingDrag = true; // others have it from here on
            OnEndPassDrag(pointer);
        }
        PointerEventData = pointer;
        foreach (var listener in _listener) listener.OnDrag(this);
    }

    public void DragEnded(Pointer pointer) => OnEndPassDrag(pointer);

    public void OnBeginPassDrag(Pointer pointer)
    {
        PointerEventData = pointer;
        _passingDrag = false;
        (_dragBeginTime, _beginDragPos) = (Clock.Now, pointer.Position);
        foreach (var listener in _listener) listener.OnBeginDrag(this);
    }

    public void OnPassDrag(Pointer pointer) => Dragged(pointer);

    public void OnEndPassDrag(Pointer pointer)
    {
        PointerEventData = pointer;
        var time = (float)(Clock.Now - _dragBeginTime);
        DragSpeed = time > 0 ? DragDelta.Length() / Screen.DotsPerInch / time : 0;
        foreach (var listener in _listener) listener.OnEndDrag(this);
    }

    protected override void Created() => _passDrag = Node.Get<PassDrag>();
}
