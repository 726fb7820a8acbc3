namespace WildFive;

/// <summary>Tells of quick swipes to a side.</summary>
public sealed class NavigationPanel : Component, IDrag
{
    private const float MinDragSpeed = 110; // pixels of a phone a second

    private float _beginDragPos;
    private double _beginDragTime; // s
    private bool _enabled = true;

    public event Callback? OnNavigateLeft, OnNavigateRight;

    /// <summary>Switched off, it does not stand in anybody's way either.</summary>
    public void SetEnabled(bool enabled)
    {
        _enabled = enabled;
        Node.Get<Image>()?.Enabled = enabled;
    }

    public void DragBegun(Pointer pointer) => (_beginDragPos, _beginDragTime) = (pointer.Position.X, Clock.Now);

    public void Dragged(Pointer pointer) { }

    public void DragEnded(Pointer pointer)
    {
        var way = pointer.Position.X - _beginDragPos;
        if (!_enabled || Helper.GetValueByDpi(Math.Abs(way)) <= MinDragSpeed * (Clock.Now - _beginDragTime)) return;
        (way > 0 ? OnNavigateRight : OnNavigateLeft)?.Invoke();
    }
}
