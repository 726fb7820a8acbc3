/*
 * Puts a pause around rewarded videos and interstitials while a stage exists, and shows them
 * directly when there is none. The public methods hand Wrap a lambda that starts the advertisement
 * and passes the caller's callback to a resume delegate. In a stage that delegate builds a
 * countdown first, and Resume, at its end, restores the state and calls back.
 */
namespace WildFive;

// Advertisements in a stage: it stands still for them, and goes on after a short count.
public sealed partial class MainGame
{
    private const int CountFrom = 3;

    private bool _staysPaused; // when the count is over
    private Countdown? _countdown;

    public static bool IsVideoLoaded => AdsManager.IsVideoLoaded;

    public static void ShowRewardedVideo(Callback<VideoAdsResult> callback)
    {
        if (AdsManager.IsVideoLoaded) ShowRewardedVideo2(callback);
        else callback(VideoAdsResult.NotReady);
    }

    /// <summary>For those who have looked whether there is one.</summary>
    public static void ShowRewardedVideo2(Callback<VideoAdsResult> callback) =>
        Wrap(resume => AdsManager.ShowRewardedVideo(result => resume(() => callback(result)), lazyCheck: false));

    /// <param name="callback">Whether it was seen.</param>
    public static void ShowRewardedInterstitial(Callback<bool> callback) =>
        Wrap(resume => AdsManager.ShowRewardedInterstitial(seen => resume(() => callback(seen))));

    /// <summary>
    /// With none ready the callback runs at once, without pause or countdown.
    /// </summary>
    public static void ShowInterstitial(Callback callback)
    {
        if (AdsManager.IsInterstitialReady) Wrap(resume => AdsManager.ShowInterstitial(() => resume(callback)));
        else callback();
    }

    private static void Wrap(Action<Action<Callback>> show)
    {
        if (Instance is { } game) game.PauseFor(show);
        else show(static callback => callback());
    }

    private void PauseFor(Action<Action<Callback>> show)
    {
        Manager.CancelTouches();
        MainGameUI.Instance?.EnableBannerAds(false);
        PlayerController.Instance.SetActive(false);
        // Read before SetPaused(true) overwrites it; otherwise a stage that was running would stay
        // paused after the count.
        _staysPaused = Paused;
        SetPaused(true);
        show(callback =>
        {
            if (!this.Exists() || GameManager.MainCanvas is not { } canvas) return;
            _countdown = Templates.Countdown.Copy(canvas.Node).Get<Countdown>()!;
            _countdown.Node.Index = 0;
            _countdown.Construct(CountFrom, Configs.ResumeCountdownDuration, () => Resume(callback));
        });
    }

    private void Resume(Callback callback)
    {
        _countdown = null;
        SetPaused(_staysPaused);
        MainGameUI.Instance?.EnableBannerAds(true);
        // The controls come back only if the interface exists and shows its buttons; a missing one
        // compares as false.
        PlayerController.Instance.SetActive(MainGameUI.Instance?.ShowingControlButtons == true);
        callback();
    }
}
