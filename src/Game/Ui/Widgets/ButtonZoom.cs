/*
 * Grows its target on a press and shrinks it when the pointer leaves or lets go. One tween serves
 * both ways: PlayHold plays it forwards, PlayRelease backwards, and once it is back at the start
 * ForgetGrowth drops it. The press is remembered while the pointer is outside, so that coming back
 * grows the target again.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A button grows a little under the finger, and clicks. In real time.</summary>
public sealed class ButtonZoom : Component, IPress, IEnter, IClick, ICancel
{
    public const float Duration = 0.1f, ZoomFactor = 1.1f; // s

    /// <summary>
    /// The scale at creation, from which each new growth starts. A scale that other code sets later
    /// is overwritten at the next press.
    /// </summary>
    private Vector2 _originalSize;
    private bool _isDown, _isEnable = true;
    private Tween? _scaleTween;
    private Button? _button;

    /// <summary>What grows, if not the button itself.</summary>
    public Node? Target { get; init; }

    /// <summary>Less than 0 for the usual one.</summary>
    public float OwnZoomFactor { get; init; } = -1;

    /// <summary>
    /// Setting it, to true or false, ends a hold and lets the target shrink.
    /// </summary>
    public bool IsEnable
    {
        set
        {
            _isDown = false;
            _isEnable = value;
            PlayRelease();
        }
    }

    private Node Grown => Target ?? Node;
    /// <summary>
    /// A node without a Button never reacts, since null doesn't match the pattern.
    /// </summary>
    private bool Reacts => _isEnable && _button is { IsInteractable: true };

    public void PlayHold()
    {
        // A tween still on its way back is turned round where it is. Only when none is alive does
        // a new one start from the original scale.
        if (_scaleTween is not { Alive: true })
        {
            Grown.Scale = _originalSize;
            // A factor of 0 or more replaces the usual one, so 1 means no growth. With the usual
            // 1.1, a scale of 2 becomes 2.2.
            _scaleTween = Grown.ScaleTo(_originalSize * (OwnZoomFactor >= 0 ? OwnZoomFactor : ZoomFactor), Duration).InRealTime().Kept()
                .OnRewound(ForgetGrowth);
        }
        _scaleTween.Play();
    }

    public void PlayRelease() => _scaleTween?.PlayBack();

    void IPress.Pressed(Pointer pointer)
    {
        if (!Reacts) return;
        SoundManager.PlaySound(SoundID.ButtonClick);
        _isDown = true;
        PlayHold();
    }

    void IPress.Released(Pointer pointer) => Release();
    void ICancel.Canceled(Pointer pointer) => Release();

    void IEnter.Entered(Pointer pointer)
    {
        if (_isDown) PlayHold();
    }

    void IEnter.Exited(Pointer pointer)
    {
        if (_isDown) PlayRelease();
    }

    void IClick.Clicked(Pointer pointer) => Manager.CancelTouches();

    protected override void Created()
    {
        _button = Node.Get<Button>();
        _originalSize = Grown.Scale;
    }

    protected override void Destroyed() => _scaleTween.SafeKill();

    private void Release()
    {
        if (!Reacts) return;
        _isDown = false;
        PlayRelease();
    }

    private void ForgetGrowth()
    {
        // The tween was made to be kept, so it has to be killed by hand.
        _scaleTween.SafeKill();
        _scaleTween = null;
    }
}
