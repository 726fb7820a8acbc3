namespace WildFive;

/// <summary>How a rewarded video ended.</summary>
public enum VideoAdsResult { NotReady, Canceled, Rewarded }

public enum InterstitialAdsResult { NotReady, Closed }

/// <summary>An advertising network as the game sees it. This one has nothing to show.</summary>
public class BaseAdsManager
{
    public Callback<VideoAdsResult>? VideoCallback { get; set; }
    public Callback<InterstitialAdsResult>? InterstitialCallback { get; set; }

    public virtual bool IsVideoLoaded => false;
    public virtual bool IsInterstitialLoaded => false;

    public virtual void RequestAdsManually() { }
    public virtual void ShowBanner() { }
    public virtual void HideBanner() { }
    public virtual void SetBannerPosition(AdPosition position) { }
    public virtual void ShowInterstitial() { }
    public virtual void ShowRewarded() { }
}

public static partial class ExtensionMethods
{
    public static bool IsRewarded(this VideoAdsResult result) => result == VideoAdsResult.Rewarded;
}
