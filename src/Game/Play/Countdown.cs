/*
 * Counts a number down over a dimmed picture in real time, then runs a callback once. Construct
 * starts a zoom that loops once for each number and ends each round in Tick; the last Tick starts
 * the fading and calls Finish. Cancel calls Finish early and destroys the node, which kills the
 * tweens.
 */
using System.Numerics;

namespace WildFive;

/// <summary>3, 2, 1 before the game goes on. In real time.</summary>
public sealed class Countdown(Image overlay, Label text) : Component
{
    private const float OverlayTime = 0.1f, FadeOutTime = 0.5f; // s

    private int _remaining;
    private Callback? _callback;
    private Tween? _overlayTween, _zoomTween, _fadeOutTween;

    public void Construct(int count, float totalDuration, Callback callback)
    {
        (_remaining, _callback, text.Text) = (count, callback, $"{count}");
        var alpha = overlay.Tint.A;
        overlay.Tint = overlay.Tint with { A = 0 };
        _overlayTween = overlay.FadeTo(alpha, OverlayTime).InRealTime().Kept();
        text.Node.Scale = new Vector2(Configs.ResumeCountdownMaxScale);
        // For 3 numbers in 3 s each has 1 s: 0.5 s to shrink and 0.5 s to grow again.
        var half = totalDuration / count / 2;
        _zoomTween = new Timeline().Then(text.Node.ScaleTo(1, half)).Then(text.Node.ScaleTo(Configs.ResumeCountdownMaxScale, half)).Call(Tick)
            .Looped(count).InRealTime();
    }

    /// <summary>Not a number more: the game goes on now.</summary>
    public void Cancel()
    {
        Finish();
        Node.Destroy();
    }

    protected override void Destroyed()
    {
        _overlayTween.SafeKill();
        _zoomTween.SafeKill();
        _fadeOutTween.SafeKill();
    }

    private void Tick()
    {
        if (--_remaining > 0)
        {
            text.Text = $"{_remaining}";
            return;
        }
        _overlayTween?.PlayBack();
        _fadeOutTween = text.FadeTo(0, FadeOutTime).InRealTime().OnDone(Node.Destroy);
        Finish();
    }

    private void Finish()
    {
        // Emptied before the call, so a Cancel during the fade-out, or from within the callback,
        // does not run it again.
        var callback = _callback;
        _callback = null;
        callback?.Invoke();
    }
}
