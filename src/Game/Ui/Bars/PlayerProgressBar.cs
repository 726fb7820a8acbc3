namespace WildFive;

/// <summary>A bar of a fight. What is lost stays behind for a moment; what is won glows before the bar has caught up. In real time.</summary>
public sealed class PlayerProgressBar : Component
{
    public const float kSnapDuration = 0.3f, FollowSnapDuration = 0.3f, FollowSnapDelay = 0.3f, TintDuration = 0.3f; // s

    private static readonly Colour _decreaseColor = new(1, 0.84f, 0.8f), _increaseColor = new(0.75f, 1, 0.6f);

    private float _currentProgress, _barWidth;
    private Tween? _snapTween, _followSnapTween, _fadeTween, _tintTween, _cursorTween;

    public required Image Bar { get; init; }
    public required Image VirtualBar { get; init; }

    /// <summary>Flashes when something is won.</summary>
    public Image? TintBar { get; init; }

    /// <summary>Runs to the new end.</summary>
    public Widget? Cursor { get; init; }

    public void Construct(float progress)
    {
        _currentProgress = Bar.Amount = VirtualBar.Amount = progress;
        _barWidth = ((Widget)Bar.Node).Size.X;
    }

    /// <param name="onComplete">When the slower one of the two has arrived, or was sent somewhere else.</param>
    public void SetProgress(float progress, Callback? onComplete = null, float snapDuration = kSnapDuration)
    {
        var from = _currentProgress;
        _currentProgress = progress;
        if (progress == from) return;
        var isGain = progress > from;
        VirtualBar.Tint = isGain ? _increaseColor : _decreaseColor;
        var (first, last) = isGain ? (VirtualBar, Bar) : (Bar, VirtualBar);
        Start(ref _snapTween, Fill(first, progress, snapDuration));
        // The lower one goes at its end: its edge would shine through.
        Start(ref _followSnapTween, Fill(last, progress, FollowSnapDuration).Delayed(FollowSnapDelay).OnDone(() => VirtualBar.Tint = Colour.Clear).OnEnded(() =>
        {
            if (this.Exists()) onComplete?.Invoke();
        }));
        if (isGain) ShowGain(from, progress);
    }

    protected override void Destroyed()
    {
        Tween?[] all = [_snapTween, _followSnapTween, _fadeTween, _tintTween, _cursorTween];
        foreach (var tween in all) tween.SafeKill();
    }

    private static Tween Fill(Image bar, float progress, float seconds) => Tween.Value(bar.Amount, progress, seconds, share => bar.Amount = share);

    private static void Start(ref Tween? field, Tween tween)
    {
        field.SafeKill();
        field = tween.Eased(Eases.Linear).InRealTime();
    }

    private void ShowGain(float from, float progress)
    {
        VirtualBar.Tint = VirtualBar.Tint with { A = 0 };
        Start(ref _fadeTween, VirtualBar.FadeTo(1, FollowSnapDuration));
        if (TintBar != null)
        {
            TintBar.Node.Active = true;
            (TintBar.Amount, TintBar.Tint) = (progress, TintBar.Tint with { A = 0 });
            Start(ref _tintTween, TintBar.FadeTo(1, TintDuration / 2).Looped(2, Loop.BackAndForth).Delayed(FollowSnapDelay + FollowSnapDuration)
                .OnDone(() => TintBar.SetShow(false)));
        }
        if (Cursor == null) return;
        Cursor.Active = true;
        Cursor.SetAnchoredPositionX(_barWidth * from);
        Start(ref _cursorTween, Cursor.PlaceXTo(_barWidth * progress, FollowSnapDuration).Delayed(FollowSnapDelay).OnDone(() => Cursor.SetShow(false)));
    }
}
