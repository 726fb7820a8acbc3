/*
 * Shakes a node in angle and size, with a sound, when its locked button is pressed or when
 * ManualShake is called. The timeline is built when needed, restarted if asked for again while it
 * runs, and dropped at its end. Growth goes by the scale read in Started, so the node should be at
 * rest by then.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A locked button rattles when it is pressed.</summary>
public sealed class ButtonShake : Component, IPress
{
    public const float Duration = 0.1f, Angle = 15, ScaleFactor = 1.1f; // s, degrees

    /// <summary>
    /// Single passes from one side to the other. An odd number that starts at -15 degrees ends at
    /// +15, from where the last turn leads back to 0.
    /// </summary>
    private const int Swings = 5;

    private Vector2 _originalScale;
    private Timeline? _shakeSequence;

    /// <summary>What shakes, if not the button itself.</summary>
    public Node? Target { get; init; }

    private Node Shaken => Target ?? Node;

    /// <summary>Whether or not it is locked; not while it is hidden.</summary>
    public void ManualShake()
    {
        if (!Node.ActiveInTree) return;
        SoundManager.PlaySound(SoundID.ButtonLock);
        _shakeSequence ??= Shake();
        _shakeSequence.Restart();
    }

    void IPress.Pressed(Pointer pointer)
    {
        if (Node.Get<Button>() is { Interactable: false }) ManualShake();
    }

    protected override void Started() => _originalScale = Shaken.Scale;

    protected override void Destroyed() => _shakeSequence.SafeKill();

    private Timeline Shake()
    {
        // Rewinding returns to the angle found at the start, so it has to be straight here.
        Shaken.LocalAngle = 0;
        return new Timeline().Then(Shaken.TurnTo(-Angle, Duration))
            .Then(Tween.Value(0, 1, Duration, Swing).Looped(Swings, Loop.BackAndForth))
            .With(Shaken.ScaleTo(_originalScale * ScaleFactor, Swings * Duration / 2).Looped(2, Loop.BackAndForth))
            .Then(Shaken.TurnTo(0, Duration)).Kept().Paused().OnDone(EndShake);
    }

    private void Swing(float share) => Shaken.LocalAngle = float.Lerp(-Angle, Angle, share);

    private void EndShake()
    {
        // Rewound before it is killed, so that angle and scale are back where they began. Null
        // makes the next shake build a new timeline.
        _shakeSequence?.Rewind();
        _shakeSequence.SafeKill();
        _shakeSequence = null;
    }
}
