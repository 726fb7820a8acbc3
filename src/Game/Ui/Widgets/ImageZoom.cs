/*
 * Grows its target under a press and shrinks it again, following the pointer out and in while the
 * press lasts. Unlike ButtonZoom it asks no button, only IsEnable, and it keeps one tween from
 * creation to destruction.
 */
namespace WildFive;

/// <summary>As <see cref="ButtonZoom"/>, for what is no button, and without a sound.</summary>
public sealed class ImageZoom : Component, IPress, IEnter
{
    public const float Duration = 0.1f, MaxSizeRatio = 1.1f; // s

    private bool _isDown, _isEnable = true;
    private Tween? _scaleTween;

    /// <summary>What grows, if not the node itself.</summary>
    public Node? Target { get; init; }

    public bool IsEnable
    {
        set
        {
            // Cleared here because Released does nothing once this is switched off.
            _isDown = false;
            _isEnable = value;
            _scaleTween?.PlayBack();
        }
    }

    void IPress.Pressed(Pointer pointer)
    {
        if (!_isEnable) return;
        _isDown = true;
        _scaleTween.SafePlay();
    }

    void IPress.Released(Pointer pointer)
    {
        if (!_isEnable) return;
        _isDown = false;
        _scaleTween?.PlayBack();
    }

    void IEnter.Entered(Pointer pointer)
    {
        // No need to ask _isEnable: a press counts only while it is on, and switching it clears
        // _isDown.
        if (_isDown) _scaleTween.SafePlay();
    }

    void IEnter.Exited(Pointer pointer)
    {
        if (_isDown) _scaleTween?.PlayBack();
    }

    protected override void Created()
    {
        var target = Target ?? Node;
        // The goal is fixed now, at 1.1 times the present scale, so the target must already have
        // its resting scale. Paused until the first press.
        _scaleTween = target.ScaleTo(target.Scale * MaxSizeRatio, Duration).InRealTime().Kept().Paused();
    }

    protected override void Destroyed() => _scaleTween.SafeKill();
}
