/*
 * Animates the picture of a control button in two ways that share its scale and alpha. A push is
 * one kept timeline that Play starts over each time, while Hold and Release build a fresh one for
 * each change. Restart brings the button back to rest from either.
 */
namespace WildFive;

/// <summary>Shows which button the player would press, and pulses at the moment to press it.</summary>
public sealed class PreviewButton : Component
{
    public const float StartAlpha = 0.7f, MaxScaleFactor = 1.2f, Duration = 0.2f; // s
    /// <summary>
    /// The growth takes 0.1 s and the fade 0.02 s, so a push, which goes there and back, lasts the
    /// full 0.2 s.
    /// </summary>
    private const float ScaleDuration = Duration / 2, FadeDuration = Duration / 10;

    private Timeline? _pushSequence, _holdSequence;
    private Image _image = null!; // found when created

    public void Show(ControlButtonType type) => _image.Sprite = SpriteFactory.GetControlButton(type);

    public void InitTween()
    {
        _image = Node.Get<Image>()!;
        _image.SetAlpha(StartAlpha);
        // The peak is worked out once, from the scale at this moment: a scale of 1 gives 1.2.
        _pushSequence = Change(Node.Scale.X * MaxScaleFactor, 1).Looped(2, Loop.BackAndForth).Kept().Paused();
    }

    public void Restart()
    {
        _holdSequence.SafeKill();
        _pushSequence?.Rewind();
        Node.Scale = System.Numerics.Vector2.One;
        _image.SetAlpha(StartAlpha);
    }

    public void Play()
    {
        if (_pushSequence == null) InitTween();
        _pushSequence!.Restart();
    }

    /// <summary>Stays pressed until <see cref="Release"/>.</summary>
    public void Hold()
    {
        // A push still running would pull at the same scale and alpha as the hold.
        _pushSequence?.Pause();
        Follow(Change(Node.Scale.X * MaxScaleFactor, 1));
    }

    public void Release() => Follow(Change(1, StartAlpha));

    protected override void Created() => InitTween();

    protected override void Destroyed()
    {
        _pushSequence.SafeKill();
        _holdSequence.SafeKill();
    }

    private Timeline Change(float scale, float alpha) =>
        new Timeline().Then(Node.ScaleTo(scale, ScaleDuration).Eased(Eases.Linear)).With(_image.FadeTo(alpha, FadeDuration).Eased(Eases.Linear));

    private void Follow(Timeline change)
    {
        // One hold or release runs at a time; the new one takes over from wherever the old one
        // left the button.
        _holdSequence.SafeKill();
        _holdSequence = change;
    }
}
