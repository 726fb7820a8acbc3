/*
 * Repeats one second without end: half a second of rest, the tick, then half a second in which the
 * hand swings a quarter turn. The tick comes whether or not the hand may turn.
 */
namespace WildFive;

/// <summary>A little clock whose hand jumps on once a second. Timers go by its tick.</summary>
public sealed class UIClock(Node hand) : Component
{
    public const float Delay = 0.5f, Duration = 0.5f; // s

    private const float Turn = 90; // degrees

    private Timeline? _handTween;
    /// <summary>
    /// Where the hand last came to rest: 0, 90, 180 or 270, and then 0 again.
    /// </summary>
    private float _angle;

    public event Callback? OnTick;

    public bool HandRotateEnabled { private get; set; } = true;

    protected override void Started() =>
        _handTween = new Timeline().Rest(Delay).Call(() => OnTick?.Invoke())
            .Then(Tween.Value(0, Turn, Duration, TurnHand).Eased(Eases.OutBounce).OnDone(() => _angle = (_angle + Turn) % 360))
            .Looped(Tween.Endless);

    protected override void SwitchedOn() => _handTween.SafePlay();

    protected override void SwitchedOff()
    {
        _handTween.SafePause();
        // The second that was begun is dropped: when switched on again, the full rest comes before
        // the next tick.
        _handTween?.Rewind();
    }

    protected override void Destroyed() => _handTween.SafeKill();

    private void TurnHand(float angle)
    {
        // _angle goes on while the hand is held still, so once allowed again it jumps to where it
        // would have been.
        if (HandRotateEnabled) hand.LocalAngle = -(_angle + angle);
    }
}
