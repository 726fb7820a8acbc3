using System.Numerics;

namespace WildFive;

/// <summary>
/// Lives as long as the game: credits what is won, opens messages, saves when the player goes, and does the work of each frame that belongs to no scene.
/// </summary>
public sealed partial class Manager : Singleton<Manager>
{
    private const float VideoCheckTime = 1, InterstitialCheckTime = 1; // s

    private bool _isStarted, _isPaused, _isInited;
    private float _videoCheckTime, _interstitialCheckTime; // s

    public bool VideoLoaded { get; private set; }
    public bool InterstitialLoaded { get; private set; }

    /// <summary>Only in stages: whether there are advertisements is looked up again and again.</summary>
    public bool TrackAdsEnabled { get; set; }

    /// <summary>Once the saved game is there.</summary>
    public void Init()
    {
        if (_isInited) return;
        GamePrefs.Init();
        StageInfo.LoadAll();
        FreeGemSpawner.Init();
        StageDataManager.Init();
        MissionManager.Init();
        AdsManager.Init();
        PCInfo.Init();
        (VideoLoaded, InterstitialLoaded) = (AdsManager.IsVideoLoaded, AdsManager.IsInterstitialLoaded);
        (_videoCheckTime, _interstitialCheckTime) = (VideoCheckTime, InterstitialCheckTime);
        _isInited = true;
        Scenes.Unloaded += OnSceneUnloaded;
    }

    /// <summary>Where coins and gems are sold, when the player is in the menu.</summary>
    public static void ShowBuyCoinPopup(int amount) => MainMenu.Instance?.MainMenuNavigator.FocusShopCoin();
    public static void ShowBuyGemPopup(int amount) => MainMenu.Instance?.MainMenuNavigator.FocusShopGem();

    /// <summary>Nothing is shown. A payment larger than the purse leaves 0; a purse that is full stays full.</summary>
    public static void CreditCoin(int coin) => GamePrefs.Coin = Sum(GamePrefs.Coin, coin);
    public static void CreditGem(int gem) => GamePrefs.Gem = Sum(GamePrefs.Gem, gem);

    public static void AddCoinDirect(int coin)
    {
        CreditCoin(coin);
        Messenger.Broadcast(EventID.AddCoinDirect, coin);
    }

    /// <summary>They fly from there.</summary>
    public static void AddCoinPos(int coin, Vector3 position)
    {
        CreditCoin(coin);
        Messenger.Broadcast(EventID.AddCoinPos, coin, position);
    }

    public static void AddGemDirect(int gem)
    {
        CreditGem(gem);
        Messenger.Broadcast(EventID.AddGemDirect, gem);
    }

    public static void AddGemPos(int gem, Vector3 position)
    {
        CreditGem(gem);
        Messenger.Broadcast(EventID.AddGemPos, gem, position);
    }

    public static void AddBoosterDirect(int count, Booster type)
    {
        GamePrefs.AddTotalBooster(type, count);
        Messenger.Broadcast(EventID.AddBoosterDirect, count, type);
    }

    public static void AddBoosterPos(int count, Booster type, Vector3 position)
    {
        GamePrefs.AddTotalBooster(type, count);
        Messenger.Broadcast(EventID.AddBoosterPos, count, type, position);
    }

    public static void ShowMessage(string message, Callback? callback) => MessagePopup.CreateMessage(message, callback);
    public static void ShowMessage(string message, bool enableBGClick, Callback? callback) =>
        MessagePopup.CreateMessage(message, callback).BackgroundClickEnabled = enableBGClick;

    public static void ShowMessage(string title, string message, string buttonText, Callback? callback, bool canCancel) =>
        MessagePopup.CreateMessageWithTitle(title, message, buttonText, callback, canCancel);

    public static void ShowConfirm(string message, Callback<bool>? callback, bool pays = false) =>
        MessagePopup.CreateConfirm(message, callback, isPriorityOK: true, pays);

    /// <summary>What is pressed now shall not go on, for something else covers the screen. A mouse is told only in the frame of its press.</summary>
    public static void CancelTouches()
    {
        var anyTouch = false;
        foreach (var pointer in Input.Pointers)
        {
            if (pointer.Id == Input.Mouse || !pointer.IsDown) continue;
            anyTouch = true;
            pointer.Cancel();
        }
        if (anyTouch) return;
        foreach (var pointer in Input.Pointers)
            if (pointer is { Id: Input.Mouse, WentDown: true }) pointer.Cancel();
    }

    protected override void Frame()
    {
        if (!_isInited) return;
        KeyManager.Update();
        FreeGemSpawner.Update();
        if (!TrackAdsEnabled) return;
        if (IsDue(ref _videoCheckTime, VideoCheckTime) && AdsManager.IsVideoLoaded != VideoLoaded)
        {
            VideoLoaded = !VideoLoaded;
            Messenger.Broadcast(EventID.VideoStatusChanged, VideoLoaded);
        }
        if (IsDue(ref _interstitialCheckTime, InterstitialCheckTime) && AdsManager.IsInterstitialLoaded != InterstitialLoaded)
        {
            InterstitialLoaded = !InterstitialLoaded;
            Messenger.Broadcast(EventID.InterstitialStatusChanged, InterstitialLoaded);
        }
    }

    protected override void AppPaused(bool paused)
    {
        if (AdsManager.IsShowingAds) return;
        if (paused) Pause();
        else if (_isPaused) Resume();
        else if (!_isStarted) UserTracker.OnApplicationStart();
        _isStarted |= !paused;
        _isPaused = paused;
    }

    protected override void AppQuitting()
    {
        UserTracker.OnApplicationQuit();
        GameDataManager.SaveLocal();
    }

    private static void Pause()
    {
        GameDataManager.OnApplicationPause();
        UserTracker.OnApplicationPause();
    }

    private static void Resume()
    {
        SocialHelper.ActivateApp();
        GameDataManager.OnApplicationResume();
        UserTracker.OnApplicationResume();
    }

    private static int Sum(int balance, int credit) => (int)Math.Clamp((long)balance + credit, 0, int.MaxValue);

    private static bool IsDue(ref float time, float period)
    {
        time -= Clock.Delta;
        if (time > 0) return false;
        time = period;
        return true;
    }

    private static void OnSceneUnloaded(string name)
    {
        GameDataManager.SaveLocal(); // behind the closed screen it costs nobody a frame
        PCInfo.UpdateBase();
        PCInfo.UpdateBonus();
        Messenger.Clear();
    }
}
