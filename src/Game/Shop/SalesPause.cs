namespace WildFive;

/// <summary>
/// Lets a list sell nothing after other goods have come to the pointer, until that has moved or rested: who goes on clicking there must not buy them.
/// </summary>
public sealed class SalesPause(Group list) : Component
{
    private const float _lookTime = 2; // s
    private const float _stirring = 20, _notch = 100; // pixels: farther than a hand stirs from click to click; what a notch of the wheel counts as

    private Tween? _way;
    private float _quietTime, _distance; // s and pixels since the last click at that place

    /// <param name="way">What the list still waits for.</param>
    public void Begin(Tween? way = null) => (list.Interactable, _way, _quietTime, _distance) = (false, way, 0, 0);

    protected override void Frame()
    {
        if (list.Interactable) return;
        _distance += Input.Pointers.Sum(static pointer => pointer.Delta.Length() + _notch * Math.Abs(pointer.Wheel));
        var hasMoved = _distance > _stirring; // a finger does so as it goes down
        if (Input.PrimaryPressed && !hasMoved) (_quietTime, _distance) = (0, 0);
        if (_way is not { Alive: true }) list.Interactable = (_quietTime += Clock.Delta) >= _lookTime || hasMoved;
    }
}
