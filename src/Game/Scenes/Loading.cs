namespace WildFive;

/// <summary>
/// The first scene. A bar fills at the pace of earlier starts while everything is read, one thing a frame; then the services start,
/// and the player gets on with his game.
/// </summary>
public sealed class Loading(Image bar, Label loading) : Component
{
    public const string KeyLoadCount = "LoadCount", KeyLoadTime = "LoadTime";
    public const float BarScrollSpeed = -30, DotTime = 0.5f, FirstLoadTime = 8, AverageLoadTime = 6.5f; // s

    private const float Patience = 0.9f, AskAgain = 0.1f, Glide = 5; // of the expected time; s; shares a second

    private Action[] _loadResources = [];
    private int _currentResource, _loadedCount, _loadCount, _dotCount;
    private float _barWidth, _barCurrentWidth, _barNextWidth, _loadTime, _elapsedTime, _dotTime; // s
    private double _startTime; // s
    private bool _isSyncing;
    private Task<string?>? _damagedFile;
    private Routine? _waiting;

    private Widget Bar => (Widget)bar.Node;
    private bool AllLoaded => _loadedCount == _loadResources.Length;

    protected override void Created()
    {
        _loadResources =
        [
            Load<BoosterConfig>, SeekDamage, Load<PlayerBulletConfig>, Load<EconomicConfig>, Load<EffectConfig>, Load<PlayerConfig>,
            Load<PlayerLevelConfig>, Load<ShopInGameConfig>, Load<ItemConfig>, Load<ObstacleConfig>, Load<MissionConfig>, Load<UITransitionConfig>,
            Load<ShopConfig>, Load<ZoneConfig>, TellDamage,
        ];
        bar.Material = new(Look.Scrolling);
        bar.Material!.Set(Material.Speed, BarScrollSpeed);
        _barWidth = Bar.Size.X;
        Bar.SetWidth(0);
        _startTime = Clock.Now;
        _loadCount = Preferences.Get(KeyLoadCount, 0) + 1;
        Preferences.Set(KeyLoadCount, _loadCount);
        _loadTime = _loadCount switch { 1 => FirstLoadTime, 2 => AverageLoadTime, _ => Preferences.Get(KeyLoadTime, AverageLoadTime) };
        _waiting = Run(WaitForLoadResources());
    }

    protected override void Started()
    {
        if (Device.RunsTwice) Leave(Configs.TextRunsTwice); // two games would write over each other's progress
    }

    protected override void Frame()
    {
        if (_currentResource < _loadResources.Length) _loadResources[_currentResource++]();
        if (_barWidth > _barNextWidth)
        {
            _elapsedTime += Clock.Delta;
            _barNextWidth = _barWidth * Math.Min(1, _elapsedTime / _loadTime);
        }
        if (_barNextWidth > _barCurrentWidth) MoveBar();
        _dotTime += Clock.Delta;
        if (_dotTime >= DotTime) ShowDots();
    }

    private void Leave(string reason)
    {
        const float readingTime = 5; // s
        (Enabled, Bar.Parent!.Active) = (false, false);
        Log.Warning(reason);
        Manager.ShowMessage(reason, enableBGClick: false, Helper.QuitApp);
        Node.After(readingTime, Helper.QuitApp);
    }

    // Another thread reads all files, and not before the first picture stands.
    private void SeekDamage()
    {
        _damagedFile = Task.Run(static () => Folder.Content.FindDamage());
        OnResourceLoaded();
    }

    private void TellDamage()
    {
        if (_damagedFile!.Result is { } file)
        {
            Leave(string.Format(Configs.TextDamaged, file));
            return;
        }
        SoundManager.PlayMusic(Songs.Map); // the map goes on with it; a damaged song would have ended the game
        OnResourceLoaded();
    }

    private void Load<T>() where T : SingletonAsset<T>, IPackaged<T> => SingletonAsset<T>.Preload(T.Folder, OnResourceLoaded);

    private void OnResourceLoaded()
    {
        _loadedCount++;
        if (!AllLoaded) return;
        var time = (float)(Clock.Now - _startTime);
        if (_loadCount > 2) time = (time + _loadTime * (_loadCount - 2)) / (_loadCount - 1);
        if (_loadCount > 1) Preferences.Set(KeyLoadTime, time);
        _barNextWidth = _barWidth;
    }

    private void MoveBar()
    {
        if (_barNextWidth - _barCurrentWidth > 1) _barCurrentWidth += (_barNextWidth - _barCurrentWidth) * Math.Min(1, Clock.Delta * Glide);
        else
        {
            _barCurrentWidth = _barNextWidth;
            if (AllLoaded && _barCurrentWidth >= _barWidth)
            {
                _waiting?.Stop();
                Init();
            }
        }
        Bar.SetWidth(_barCurrentWidth);
    }

    private void ShowDots()
    {
        _dotTime = 0;
        _dotCount = _dotCount % 3 + 1;
        loading.Text = (_isSyncing ? "Syncing" : "Loading") + new string('.', _dotCount);
    }

    private IEnumerable<Wait> WaitForLoadResources()
    {
        yield return Wait.Seconds(Patience * _loadTime);
        while (!AllLoaded) yield return Wait.Seconds(AskAgain);
        if (_barWidth <= _barCurrentWidth) Init();
    }

    private void Init()
    {
        if (_isSyncing) return;
        (_isSyncing, _dotCount) = (true, 0);
        SocialHelper.Init();
        RemoteConfig.Init(_ => CheckVersion());
    }

    // Versions that are too old may not run: the others would not understand what they save.
    private void CheckVersion()
    {
        if (Configs.CurrentVersion >= RemoteConfig.RequiredVersion)
        {
            CloudHelper.Init();
            if (CloudHelper.Authenticated()) LoadGame();
            else CloudHelper.Authenticate(static _ => LoadGame()); // who does not sign in plays on his own
            return;
        }
        Bar.Parent!.Active = false;
        Manager.ShowMessage(Configs.TextUpdateVersion, enableBGClick: false, static () =>
        {
            Helper.OpenAppStore();
            Helper.QuitApp();
        });
    }

    private static void LoadGame() => GameDataManager.Init(OnStart);

    private static void OnStart(SyncResult result)
    {
        Manager.Instance.Init();
        SoundManager.Instance.Init();
        GameDataManager.SaveLocal(); // shows whether the disk will take what is won
        if (result == SyncResult.UnknownVersion)
            Manager.ShowMessage(Configs.TextCloudUnknownVersionTitle, Configs.TextCloudUnknownVersionMessage, "Ok", OnLoaded, canCancel: false);
        else GameDataManager.TellComplaint(OnLoaded);
    }

    // The story is told once; before the first win there is no map to go to.
    private static void OnLoaded()
    {
        if (GamePrefs.FirstTime)
        {
            TransitionManager.LoadStory();
            GamePrefs.FirstTime = false;
        }
        else if (GamePrefs.UnlockShop <= 0) StageMenu.PlayStage(1, 1);
        else TransitionManager.LoadStageSelection();
    }
}
