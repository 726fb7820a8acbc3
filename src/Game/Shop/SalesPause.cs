using System.Numerics;

namespace WildFive;

/// <summary>
/// Lets a list sell nothing after other goods have come to the pointer, until that has moved or rested: who goes on clicking there must not buy them.
/// </summary>
public sealed class SalesPause : Component
{
    private const float LookTime = 2; // s
    private const float Stirring = 20, Notch = 100; // pixels: farther than a hand stirs from click to click; what a notch of the wheel counts as

    private Tween? _way;
    private float _quietTime; // s since the last click at that place
    private Vector2 _stray;   // pixels from there; a hand that trembles goes far, but not away
    private bool _hasMoved;   // a finger does so as it goes down

    private Group List => Node.Get<Group>()!;

    /// <param name="way">What the list still waits for.</param>
    public void Begin(Tween? way = null) => (List.Interactable, _way, _quietTime, _stray, _hasMoved) = (false, way, 0, default, false);

    protected override void Frame()
    {
        if (List.Interactable) return;
        foreach (var pointer in Input.Pointers) _stray += pointer.Delta + new Vector2(0, Notch * pointer.Wheel);
        _hasMoved |= _stray.Length() > Stirring;
        if (Input.PrimaryPressed && !_hasMoved) (_quietTime, _stray) = (0, default);
        if (_way is not { Alive: true }) List.Interactable = (_quietTime += Clock.Delta) >= LookTime || _hasMoved;
    }
}
