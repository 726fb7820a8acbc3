/*
 * Plays a pulsing arrow with words towards one side. The timeline is built once, paused, and Play
 * restarts it; at its end the node switches itself off.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Points the way when an area is done.</summary>
public sealed class GoGoUI(View imgGoGo, View imgArrow) : Component
{
    public const float TotalDuration = 3, FadeDuration = 1; // s
    public const int LoopCount = 10;
    public static readonly Vector2 MaxScale = new(0.65f);

    private Timeline _tween = null!; // set when created

    public void Play(HDirection direction)
    {
        if (direction.IsNone()) return;
        Node.Active = true;
        var side = direction.ToValue();
        Node.Scale = new(side, 1);
        // The parent's -1 times this -1 gives 1 again.
        imgGoGo.Node.Scale = imgGoGo.Node.Scale with { X = side }; // words are never mirrored
        // The last run ended at alpha 0.
        SetAlpha(1);
        SoundManager.PlaySound(SoundID.GoGo);
        _tween.Restart();
    }

    protected override void Created()
    {
        // Each of the 10 passes takes 3 / 10 = 0.3 s, so the pulse fills the 3 s; the fade covers
        // the last one, from 2 to 3.
        _tween = new Timeline().Then(imgArrow.Node.ScaleTo(MaxScale, TotalDuration / LoopCount).Looped(LoopCount, Loop.BackAndForth))
            .At(TotalDuration - FadeDuration, Tween.Value(1, 0, FadeDuration, SetAlpha)).Kept().Paused().OnDone(() => Node.Active = false);
        Node.Active = false;
    }

    protected override void Destroyed() => _tween.Kill();

    private void SetAlpha(float alpha) => imgArrow.Tint = imgGoGo.Tint = imgArrow.Tint with { A = alpha };
}
