/*
 * Answers for advertising while there is none to show: the queries say false and the requests do
 * nothing. The methods that take a callback still invoke it, before they return, so a caller that
 * waits for the end of an advertisement goes on.
 */
namespace WildFive;

/// <summary>How a rewarded video ended.</summary>
public enum VideoAdsResult { NotReady, Canceled, Rewarded }

/// <summary>Shows advertisements, when somebody has any.</summary>
public static partial class AdsManager
{
    public static bool IsShowingAds => false;
    public static bool IsVideoLoaded => false;
    public static bool IsInterstitialLoaded => false;
    public static bool IsInterstitialReady => false;

    public static void Init() { }
    public static void ManualRequest() { }
    public static void ResumeCoolDown() { }
    public static void StartShowBanner() { }
    public static void ShowBanner() { }
    public static void HideBanner() { }

    public static void ShowInterstitial(Callback? closeCallback) => closeCallback?.Invoke();
    /// <summary>
    /// The reward is granted exactly when the player has NoVideoAdsChest, though no video was
    /// played.
    /// </summary>
    public static void ShowRewardedInterstitial(Callback<bool>? callback) => callback?.Invoke(GamePrefs.NoVideoAdsChest);

    /// <param name="lazyCheck">Says so, when there is nothing to show.</param>
    public static void ShowRewardedVideo(Callback<VideoAdsResult>? videoCallback, bool lazyCheck)
    {
        // The message is created before the callback runs; without lazyCheck the caller learns of
        // it through NotReady alone.
        if (lazyCheck) MessagePopup.CreateMessage(Helper.IsOnline() ? Configs.TextAdsNotReady : Configs.TextInternetError, null);
        videoCallback?.Invoke(VideoAdsResult.NotReady);
    }
}

public static partial class ExtensionMethods
{
    public static bool IsRewarded(this VideoAdsResult result) => result == VideoAdsResult.Rewarded;
}
