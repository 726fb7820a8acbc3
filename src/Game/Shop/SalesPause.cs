namespace WildFive;

/// <summary>
/// Lets a list sell nothing after other goods have come to the pointer, until that has moved or rested: who goes on clicking there must not buy them.
/// </summary>
public sealed class SalesPause(Group list) : Component
{
    private const float _lookTime = 2; // s
    private const float _stirring = 20, _notch = 100; // pixels: farther than a hand stirs from click to click; what a notch of the wheel counts as

    private Tween? _way;
    private float _quietTime, _distance; // s and pixels since the last click

    /// <param name="way">What the list still waits for.</param>
    public void Begin(Tween? way = null) => (list.Interactable, _way, _quietTime, _distance) = (false, way, 0, 0);

    protected override void Frame()
    {
        if (list.Interactable) return;
        if (Input.PrimaryPressed) (_quietTime, _distance) = (0, 0);
        else _distance += Input.Pointers.Sum(static pointer => pointer.Delta.Length() + _notch * Math.Abs(pointer.Wheel));
        if (_way is not { Alive: true }) list.Interactable = (_quietTime += Clock.Delta) >= _lookTime || _distance > _stirring;
    }
}
