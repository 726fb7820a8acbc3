/*
 * Passes the game's requests on to Services.Ads by place name and turns the service's answers into
 * the results that AdsManager waits for. AdsManager sets a callback and then calls
 * ShowInterstitial or ShowRewarded; the end comes back through OnAdsDidFinish, which picks the
 * callback by place name. No loading state is kept here, since readiness is asked of the service
 * at every call.
 */
namespace WildFive;

/// <summary>The second network: it serves places in the game by their names and loads by itself.</summary>
public sealed class FallbackNetworkAdsManager : BaseAdsManager, IAdListener
{
#pragma warning disable IDE0060 // both networks are made with the same choices; this one decides on videos and interstitials itself
    public FallbackNetworkAdsManager(bool videoOn, bool interOn, bool bannerOn)
#pragma warning restore IDE0060
    {
        // Registers this object as the listener; without it no finished advertisement would reach
        // the callbacks.
        Services.Ads.Start(Configs.FallbackGameID, this);
        // SetBannerPosition is not overridden here, so the position given now stays.
        if (bannerOn) Services.Ads.LoadBanner(Configs.FallbackBannerID, AdPosition.Bottom);
    }

    public override bool IsVideoLoaded => Services.Ads.IsReady(Configs.FallbackRewardedVideoID);
    public override bool IsInterstitialLoaded => Services.Ads.IsReady(Configs.FallbackInterstitialID);

    public override void ShowBanner() => Services.Ads.ShowBanner(true);
    public override void HideBanner() => Services.Ads.ShowBanner(false);

    public override void ShowInterstitial()
    {
        // Not being ready must be answered too, because AdsManager holds IsShowingAds until an
        // answer comes.
        if (IsInterstitialLoaded) Services.Ads.Show(Configs.FallbackInterstitialID);
        else InterstitialCallback?.Invoke(InterstitialAdsResult.NotReady);
    }

    public override void ShowRewarded()
    {
        if (IsVideoLoaded) Services.Ads.Show(Configs.FallbackRewardedVideoID);
        else VideoCallback?.Invoke(VideoAdsResult.NotReady);
    }

    public void OnAdsReady(string placement) { }
    public void OnAdsDidError(string message) { }
    public void OnAdsDidStart(string placement) { }

    public void OnAdsDidFinish(string placement, AdShowResult result)
    {
        if (placement.IsEquals(Configs.FallbackInterstitialID)) HandleInterstitialShowResult(result);
        else if (placement.IsEquals(Configs.FallbackRewardedVideoID)) HandleVideoShowResult(result);
    }

    /// <summary>
    /// Skipped counts as Closed like Finished, so AdsManager starts its cool-down anew; Failed
    /// leaves it running.
    /// </summary>
    private void HandleInterstitialShowResult(AdShowResult result) =>
        InterstitialCallback?.Invoke(result == AdShowResult.Failed ? InterstitialAdsResult.NotReady : InterstitialAdsResult.Closed);

    private void HandleVideoShowResult(AdShowResult result) => VideoCallback?.Invoke(result switch
    {
        AdShowResult.Finished => VideoAdsResult.Rewarded,
        AdShowResult.Skipped => VideoAdsResult.Canceled,
        _ => VideoAdsResult.NotReady,
    });
}
