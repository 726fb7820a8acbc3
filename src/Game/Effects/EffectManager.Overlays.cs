namespace WildFive;

// Colours over the whole picture. They are made when they are first needed and used again.
public static partial class EffectManager
{
    private const float OverlayFadeDuration = 0.1f; // s
    private const int FlashOrder = 10000;

    private static Node? _mapOverlay, _mapOverlayFlash;
    private static Tween? _mapOverlayTweener, _mapOverlayFlashTween;

    /// <param name="duration">Seconds of real time; 0 until it is hidden.</param>
    public static void ShowMapOverlay(float duration)
    {
        if (!_mapOverlay.Exists())
        {
            _mapOverlay = CoverCamera();
            var view = _mapOverlay.Get<SpriteView>()!;
            var alpha = view.Tint.A;
            view.SetAlpha(0);
            _mapOverlayTweener = view.FadeTo(alpha, OverlayFadeDuration).InRealTime().Kept().OnRewound(() => _mapOverlay.SetShow(false));
        }
        _mapOverlay.Active = true;
        _mapOverlayTweener.SafePlay();
        if (duration > 0) _mapOverlay.After(duration, HideMapOverlay, realTime: true);
    }

    public static void HideMapOverlay()
    {
        if (_mapOverlay.Exists()) _mapOverlayTweener?.PlayBack();
    }

    /// <summary>White at once, for a while, and then away.</summary>
    public static void ShowMapOverlayFlash(float fadeInDuration, float fadeOutDuration)
    {
        if (!_mapOverlayFlash.Exists()) _mapOverlayFlash = CoverCamera();
        _mapOverlayFlash.Active = true;
        var view = _mapOverlayFlash.Get<SpriteView>()!;
        (view.Tint, view.Order) = (Colour.White, FlashOrder);
        _mapOverlayFlashTween.SafeKill();
        _mapOverlayFlashTween = view.FadeTo(0, fadeOutDuration).Delayed(fadeInDuration).OnDone(() => _mapOverlayFlash.SetShow(false));
    }

    /// <summary>The nodes go with the camera's scene.</summary>
    public static void Destroy()
    {
        _mapOverlayTweener.SafeKill();
        _mapOverlayFlashTween.SafeKill();
        (_mapOverlay, _mapOverlayFlash) = (null, null);
    }

    /// <summary>A plain colour over all that the camera sees.</summary>
    public static Node CoverCamera()
    {
        var overlay = EffectFactory.MapOverlay.Create(Camera.Main!);
        overlay.Add(new Cover(Camera.Main!));
        return overlay;
    }

    // As large as the view, also when that zooms.
    private sealed class Cover(Camera camera) : Component
    {
        protected override void Created() => AfterFrame();
        protected override void AfterFrame() => Node.Scale = SpriteHelper.GetScale(Art.Pixel, camera.GetWidth(), camera.GetHeight());
    }
}
