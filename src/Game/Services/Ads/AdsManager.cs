namespace WildFive;

/// <summary>
/// Shows advertisements: between screens, not too often, and less seldom the more stages are open; for a reward; and as a banner. Its times
/// belong to the game, no scene ends them.
/// </summary>
public static class AdsManager
{
    public const float AdsCloseDelay = 0.02f; // s of real time between the network's answer and the game's

    private const int FirstLevelWithoutMain = 26, LastLevelWithoutMain = 27; // of the operating system

    private static float _maxCoolDown, _currentCoolDown; // s
    private static Tween? _updateTween;
    private static BaseAdsManager? _adsManager;
    private static bool _isBannerAllowed;

    static AdsManager() =>
        World.Cleared += static () => (_maxCoolDown, _currentCoolDown, _updateTween, _adsManager, _isBannerAllowed, IsShowingAds) = (0, 0, null,
            null, false, false);

    /// <summary>From the request until the game has its answer.</summary>
    public static bool IsShowingAds { get; private set; }

    public static float CurrentCoolDown => _currentCoolDown;
    public static float MaxCoolDown => _maxCoolDown;
    public static bool IsVideoLoaded => _adsManager?.IsVideoLoaded == true;
    public static bool IsInterstitialLoaded => _adsManager?.IsInterstitialLoaded == true;
    public static bool IsInterstitialReady => IsInterstitialLoaded && ReadyShowInterstitial();

    public static string AdsNetwork =>
        RemoteConfig.AdsNetwork == RemoteConfig.DefaultAdsNetwork
            && Helper.GetAndroidSDKLevel() is >= FirstLevelWithoutMain and <= LastLevelWithoutMain ? "" : RemoteConfig.AdsNetwork;

    public static void Init()
    {
        _adsManager = new();
        ResumeCoolDown();
        InitAdsNetwork();
    }

    public static void InitAdsNetwork()
    {
        var bannerOn = RemoteConfig.AdsBannerChance > 0;
        _adsManager = AdsNetwork == RemoteConfig.DefaultAdsNetwork ? new MainNetworkAdsManager(videoOn: true, interOn: true, bannerOn)
            : new FallbackNetworkAdsManager(videoOn: false, interOn: false, bannerOn);
    }

    public static bool ReadyShowInterstitial() => Services.Ads.Interrupts && _maxCoolDown <= _currentCoolDown;

    public static void ManualRequest() => _adsManager?.RequestAdsManually();

    public static void ResumeCoolDown()
    {
        var start = RemoteConfig.StartCoolDown;
        var coolDown = start - RemoteConfig.StageUnlockMinus * (StageDataManager.TotalStageUnlocked() - 1);
        _maxCoolDown = Math.Min(Math.Max(coolDown, RemoteConfig.MinCoolDown), start); // the remote limits may be the wrong way round
        UpdateCoolDown();
    }

    public static void ResetCoolDown()
    {
        _currentCoolDown = 0;
        UpdateCoolDown();
    }

    public static void UpdateCoolDown()
    {
        _updateTween?.Kill();
        _updateTween = _currentCoolDown > _maxCoolDown ? null
            : Tween.Value(_currentCoolDown, _maxCoolDown, _maxCoolDown - _currentCoolDown, UpdateCoolDown).Eased(Eases.Linear).InRealTime().Spared();
    }

    public static void UpdateCoolDown(float t) => _currentCoolDown = t;

    public static void SetBannerPosition(AdPosition position) => _adsManager?.SetBannerPosition(position);

    /// <summary>Each stage draws anew whether it has a banner.</summary>
    public static void StartShowBanner()
    {
        SetBannerPosition(AdPosition.Top);
        if (GamePrefs.NoEnforcedAds) return;
        const float percent = 0.01f;
        _isBannerAllowed = RemoteConfig.AdsBannerChance > 0 && (RemoteConfig.AdsBannerChance >= 100 || Chance.Share() < RemoteConfig.AdsBannerChance * percent);
        ShowBanner();
    }

    public static void ShowBanner()
    {
        if (!GamePrefs.NoEnforcedAds && _isBannerAllowed) _adsManager?.ShowBanner();
    }

    public static void HideBanner() => _adsManager?.HideBanner();

    /// <summary>Between two screens, when it is time for one.</summary>
    public static void ShowInterstitial(Callback? closeCallback)
    {
        if (GamePrefs.NoEnforcedAds || !ReadyShowInterstitial())
        {
            closeCallback?.Invoke();
            return;
        }
        ShowInterstitial(result =>
        {
            if (result == InterstitialAdsResult.Closed) ResetCoolDown();
            AnswerSoon(() => closeCallback?.Invoke());
        });
    }

    /// <summary>For a reward, also for those who have paid never to see one.</summary>
    public static void ShowRewardedInterstitial(Callback<bool>? callback)
    {
        if (GamePrefs.NoVideoAdsChest || !IsInterstitialLoaded) callback?.Invoke(GamePrefs.NoVideoAdsChest);
        else ShowInterstitial(result => AnswerSoon(() => callback?.Invoke(result == InterstitialAdsResult.Closed)));
    }

    /// <param name="lazyCheck">For a button: says so, when there is nothing to show, and does nothing until the last one has paid.</param>
    public static void ShowRewardedVideo(Callback<VideoAdsResult>? videoCallback, bool lazyCheck)
    {
        if (lazyCheck && IsShowingAds) return;
        IsShowingAds = true;
        if (lazyCheck && (!Helper.IsOnline() || !IsVideoLoaded))
        {
            MessagePopup.CreateMessage(Helper.IsOnline() ? Configs.TextAdsNotReady : Configs.TextInternetError, null);
            videoCallback?.Invoke(VideoAdsResult.NotReady);
            IsShowingAds = false;
            return;
        }
        Manager.LogEventRewardedVideoStart();
        _adsManager!.VideoCallback = result => AnswerSoon(() =>
        {
            videoCallback?.Invoke(result);
            if (result.IsRewarded())
            {
                Manager.LogEventRewardedVideoComplete();
                ResetCoolDown();
            }
            else Manager.LogEventRewardedVideoSkip();
        });
        _adsManager.ShowRewarded();
    }

    public static void ShowRewardedVideo(Callback? successCallback, bool lazyCheck) => ShowRewardedVideo(result =>
    {
        if (result.IsRewarded()) successCallback?.Invoke();
    }, lazyCheck);

    private static void ShowInterstitial(Callback<InterstitialAdsResult> callback)
    {
        IsShowingAds = true;
        Manager.LogEventInterstitialStart();
        _adsManager!.InterstitialCallback = callback;
        _adsManager.ShowInterstitial();
    }

    private static void AnswerSoon(Action answer) => Tween.Wait(AdsCloseDelay).InRealTime().Spared().OnDone(() =>
    {
        try
        {
            answer();
        }
        finally
        {
            IsShowingAds = false; // else nothing would be saved any more when the player leaves
        }
    });
}
