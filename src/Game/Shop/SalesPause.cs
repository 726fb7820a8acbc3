using System.Numerics;

namespace WildFive;

/// <summary>
/// Lets a list sell nothing after other goods have come to the pointer, until that has moved or rested: who goes on clicking there must not buy them.
/// </summary>
public sealed class SalesPause(Group list) : Component
{
    private const float _lookTime = 2; // s
    private const float _stirring = 20, _notch = 100; // pixels: farther than a hand stirs from click to click; what a notch of the wheel counts as

    private Tween? _way;
    private float _quietTime; // s since the last click at that place
    private Vector2 _stray;   // pixels from there; a hand that trembles goes far, but not away
    private bool _hasMoved;   // a finger does so as it goes down

    /// <param name="way">What the list still waits for.</param>
    public void Begin(Tween? way = null) => (list.Interactable, _way, _quietTime, _stray, _hasMoved) = (false, way, 0, default, false);

    protected override void Frame()
    {
        if (list.Interactable) return;
        foreach (var pointer in Input.Pointers) _stray += pointer.Delta + new Vector2(0, _notch * pointer.Wheel);
        _hasMoved |= _stray.Length() > _stirring;
        if (Input.PrimaryPressed && !_hasMoved) (_quietTime, _stray) = (0, default);
        if (_way is not { Alive: true }) list.Interactable = (_quietTime += Clock.Delta) >= _lookTime || _hasMoved;
    }
}
