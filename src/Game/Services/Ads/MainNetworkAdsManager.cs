/*
 * Keeps one interstitial, one rewarded video and one banner loaded through Services.Ads and
 * reports to AdsManager how a showing ended. Each kind has its own request method, failure count
 * and pending retry: a load sets the count back to zero, a failure plans the next request through
 * Retry. Closing an interstitial or a video requests the next one first and then invokes the
 * callback, which AdsManager has to set before it calls a Show method.
 */
namespace WildFive;

/// <summary>
/// The usual network: each advertisement is loaded beforehand, and again after it was shown. What fails to load is tried again, less and less
/// often.
/// </summary>
public sealed class MainNetworkAdsManager : BaseAdsManager
{
    private readonly bool _interOn, _videoOn;

    private Advertisement? _interstitial, _rewardedVideo, _banner;
    private bool _isRewarded;
    /// <summary>
    /// Passed by reference to Retry, which raises them; a successful load sets them back to 0.
    /// </summary>
    private int _requestRewardedCount, _requestInterstitialCount, _requestBannerCount; // failures in a row
    private Tween? _nextRewarded, _nextInterstitial, _nextBanner;

    public MainNetworkAdsManager(bool videoOn, bool interOn, bool bannerOn)
    {
        (_videoOn, _interOn) = (videoOn, interOn);
        Services.Ads.Start(AdsID);
        if (videoOn)
        {
            // Must come before RequestRewarded, which loads into the object made here.
            InitRewardedAds();
            RequestRewarded();
        }
        if (interOn) RequestInterstitial();
        if (bannerOn) RequestBanner();
    }

    public static string AdsID => Configs.AdsID;
    public static string BannerID => Configs.BannerID;
    public static string InterstitialID => Configs.InterstitialID;
    public static string RewardedVideoID => Configs.RewardedVideoID;

    public override bool IsVideoLoaded => _rewardedVideo?.IsLoaded == true;
    public override bool IsInterstitialLoaded => _interstitial?.IsLoaded == true;

    public override void ShowBanner() => _banner?.Show();
    public override void HideBanner() => _banner?.Hide();
    public override void SetBannerPosition(AdPosition position) => _banner?.MoveTo(position);

    public override void RequestAdsManually()
    {
        // The pattern also fails on null, so a kind that was never requested stays off. One that
        // is still loading is requested again.
        if (_interOn && _interstitial is { IsLoaded: false }) RequestInterstitial();
        if (_videoOn && _rewardedVideo is { IsLoaded: false }) RequestRewarded();
    }

    public override void ShowInterstitial()
    {
        if (IsInterstitialLoaded) _interstitial!.Show();
        else InterstitialCallback?.Invoke(InterstitialAdsResult.NotReady);
    }

    public override void ShowRewarded()
    {
        if (!IsVideoLoaded)
        {
            VideoCallback?.Invoke(VideoAdsResult.NotReady);
            return;
        }
        // Forgets the reward of the previous video; otherwise one broken off now would still be
        // paid.
        _isRewarded = false;
        _rewardedVideo!.Show();
    }

    /// <summary>
    /// The wait grows by one interval per failure up to the maximum: with an interval of 10 and a
    /// maximum of 45 it would be 10, 20, 30, 40, 45, 45. The interval must not exceed the maximum,
    /// or Math.Clamp throws.
    /// </summary>
    private static Tween Retry(ref int failures, Action request)
    {
        failures++;
        var delay = Math.Clamp(Configs.AdsRequestInterval * failures, Configs.AdsRequestInterval, Configs.MaxAdsRequestInterval);
        return Tween.Wait(delay).InRealTime().Spared().OnDone(request);
    }

    /// <summary>
    /// The video object is made once and loaded again for every showing, while interstitials and
    /// banners are replaced by new objects.
    /// </summary>
    private void InitRewardedAds() =>
        _rewardedVideo = Listen(Services.Ads.Create(), OnVideoClosed, () => _requestRewardedCount = 0,
            () => _nextRewarded = Retry(ref _requestRewardedCount, RequestRewarded), () => _isRewarded = true);

    // A request that comes before the next try takes its place; tries would pile up with every scene.
    private void RequestRewarded()
    {
        _nextRewarded?.Kill();
        _rewardedVideo!.Load(RewardedVideoID);
    }

    private void RequestInterstitial()
    {
        _nextInterstitial?.Kill();
        // The old one is given up before its successor takes the field, so there is never more
        // than one in use.
        _interstitial?.Destroy();
        _interstitial = Listen(Services.Ads.Create(), OnInterstitialClosed, () => _requestInterstitialCount = 0,
            () => _nextInterstitial = Retry(ref _requestInterstitialCount, RequestInterstitial));
        _interstitial.Load(InterstitialID);
    }

    private void RequestBanner()
    {
        _nextBanner?.Kill();
        _banner?.Destroy();
        _banner = Listen(Services.Ads.CreateBanner(), null, () => _requestBannerCount = 0, () => _nextBanner = Retry(ref _requestBannerCount, RequestBanner));
        _banner.MoveTo(AdPosition.Top);
        _banner.Load(BannerID);
        // Stays out of sight until ShowBanner, because AdsManager decides for each stage whether
        // there is a banner.
        _banner.Hide();
    }

    private static Advertisement Listen(Advertisement ad, Action? closed, Action loaded, Action failed, Action? rewarded = null)
    {
        (ad.Closed, ad.Loaded, ad.Failed, ad.Rewarded) = (closed, loaded, failed, rewarded);
        return ad;
    }

    private void OnInterstitialClosed()
    {
        RequestInterstitial();
        InterstitialCallback?.Invoke(InterstitialAdsResult.Closed);
    }

    /// <summary>
    /// The reward has to be reported before the closing, since _isRewarded is read here. Loading
    /// the next video leaves that flag alone; ShowRewarded clears it.
    /// </summary>
    private void OnVideoClosed()
    {
        RequestRewarded();
        VideoCallback?.Invoke(_isRewarded ? VideoAdsResult.Rewarded : VideoAdsResult.Canceled);
    }
}
