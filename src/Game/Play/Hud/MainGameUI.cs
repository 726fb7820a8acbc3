using System.Numerics;

namespace WildFive;

/// <summary>
/// What lies over a running stage: the buttons that steer the hero, all that the player wants to know at a glance, and the screens that end a
/// stage.
/// </summary>
public sealed partial class MainGameUI : SimpleSingleton<MainGameUI>, IKeyEventListener
{
    public const float ResourceBarEndGameDeltaX = 120;

    private const float CoverAlpha = 0.93f;

    private PlayerController _playerController = null!; // set when created
    private bool _showMissionNotification, _hideBossHpBar; // by a pause
    private float _originalCoinBarPosX, _originalGemBarPosX;
    private Node? _bg;
    private bool _isPaused, _showsButtonsAfterPause;

    /// <summary>Seconds between the win and its screen; a boss may need some.</summary>
    public float DelayWinUI { get; set; }

    public CurrencyBar? CoinBar { get; private set; }

    /// <summary>Hidden, the control buttons take the keys away as well.</summary>
    public bool ShowingControlButtons => _playerController.Showing;

    /// <summary>During a pause it counts for afterwards.</summary>
    public void SetShowControlButtons(bool show)
    {
        if (_isPaused) _showsButtonsAfterPause = show;
        else _playerController.SetShow(show);
    }

    /// <summary>In a pause it is shown as asked; while the game runs, only where it covers nothing.</summary>
    public void EnableBannerAds(bool enabled)
    {
        var paused = _isPaused || MainGame.Instance is { Paused: true }; // the stage stops only after this was told
        if (!enabled) AdsManager.HideBanner();
        else if (paused || (BossHPBar.Instance == null && _gemBarState == GemBarState.Hidden && MissionNotification.Instance is not { Showing: true }))
            AdsManager.ShowBanner();
    }

    public void ConstructBossHPBar(Entity bossEntity, Sprite icon)
    {
        var bar = Templates.BossHPBar.Copy(GameManager.MainCanvas!.Node).Get<BossHPBar>()!;
        if (MissionNotification.Instance is { } mission) bar.Node.SetPrevious(mission.Node); // which lies over it
        bar.InitBar(bossEntity, icon);
        MainGame.BossHpBar = bar;
        EnableBannerAds(false);
    }

    public void OnUpdateKey()
    {
        if (KeyManager.BackPressed) OnClickPause();
    }

    protected override void Created()
    {
        base.Created();
        Build();
        GameManager.MainCanvas = Node.Get<Canvas>();
        _playerController = new PlayerController();
        _playerController.Construct(_leftButton, _rightButton, _attackButton, _jumpButton, _skillButton);
        KeyManager.AddListener(this);
        Messenger.AddListener(EventID.PlayerDied, OnPlayerDied);
        Messenger.AddListener(EventID.StageFinished, OnStageFinished);
        Messenger.AddListener(EventID.PlayerRevived, OnPlayerRevived);
        Messenger.AddListener<Area>(EventID.AreaFinished, OnAreaFinished);
        Messenger.AddListener(EventID.WinGame, OnWinGame);
        Messenger.AddListener(EventID.LoseGame, OnLoseGame);
        Messenger.AddListener<bool>(EventID.PlayerShootable, SetAttackIcon);
        Messenger.AddListener<ItemObject>(EventID.ItemCollected, OnItemCollected);
        Messenger.AddListener<bool>(EventID.PauseGame, OnPauseGame);
    }

    protected override void Started() => BuildCounters();

    protected override void Frame()
    {
        if (World.IsPaused && !TransitionManager.IsRunning) AppPaused(true); // he left before the stage was there, or while it could not be paused
        UpdateGemBar();
        _playerController.OnUpdate();
    }

    // Both ways: back again, the popup is still open, and nothing more happens.
    protected override void AppPaused(bool paused)
    {
        if (!AdsManager.IsShowingAds && PopupBehaviour.PopupCount <= 0) OnClickPause();
    }

    protected override void Destroyed()
    {
        GameManager.MainCanvas = null;
        Messenger.RemoveListener(EventID.PlayerDied, OnPlayerDied);
        Messenger.RemoveListener(EventID.StageFinished, OnStageFinished);
        Messenger.RemoveListener(EventID.PlayerRevived, OnPlayerRevived);
        Messenger.RemoveListener<Area>(EventID.AreaFinished, OnAreaFinished);
        Messenger.RemoveListener(EventID.WinGame, OnWinGame);
        Messenger.RemoveListener(EventID.LoseGame, OnLoseGame);
        Messenger.RemoveListener<bool>(EventID.PlayerShootable, SetAttackIcon);
        Messenger.RemoveListener<ItemObject>(EventID.ItemCollected, OnItemCollected);
        Messenger.RemoveListener<bool>(EventID.PauseGame, OnPauseGame);
        KeyManager.RemoveListener(this);
        AdsManager.HideBanner();
        base.Destroyed();
    }

    // Over a screen that covers the stage the counters move aside.
    private void FixBarPos(bool havePopup)
    {
        foreach (var bar in new[] { _coinBarRoot, _gemBarRoot }) bar.Index = havePopup ? Node.Children.Count : _btnPause.Node.Index;
        var shift = havePopup ? ResourceBarEndGameDeltaX : 0;
        _coinBarRoot.SetLocalPositionX(_originalCoinBarPosX + shift);
        _gemBarRoot.SetLocalPositionX(_originalGemBarPosX + shift);
    }

    /// <summary>The truck's shop. The buttons stay in sight but do nothing.</summary>
    public void OpenShopInGamePopup(Callback? onClosed)
    {
        if (ShopInGamePopup.Create(_shopInGameRoot) is not { } popup) return;
        FixBarPos(true);
        _playerInfoRoot.Index = Node.Children.Count; // he sees what a potion does
        EnablePauseButton(false);
        ShowGemBar(locked: true);
        PlayerController.Instance.SetActive(false);
        EnableBannerAds(false);
        popup.OnClosed += () =>
        {
            if (!this.Exists()) return;
            HideGemBar();
            FixBarPos(false);
            _playerInfoRoot.Index = _coinBarRoot.Index;
            EnablePauseButton(true);
            PlayerController.Instance.SetActive(true);
            onClosed?.Invoke();
            EnableBannerAds(true);
        };
    }

    private void OnClickPause()
    {
        if (_btnPause.Node.ActiveInTree && _btnPause.Interactable) PausePopup.Create(_popupRoot);
    }

    private void EnablePauseButton(bool enable) => _btnPause.Node.Active = _btnPause.Interactable = enable;

    private void OnPlayerDied()
    {
        SetShowControlButtons(false);
        EnablePauseButton(false);
    }

    private void OnStageFinished()
    {
        EnablePauseButton(false);
        _playerController.SetShowButton(_skillButton, false);
    }

    private void OnAreaFinished(Area area) => _gogoUI.Play(area.NextDirection);

    private void OnWinGame()
    {
        SetShowControlButtons(false);
        Node.DelayCall(DelayWinUI, () =>
        {
            ShowEnd();
            Templates.WinTruckUI.Copy(_popupRoot);
        });
    }

    private void OnLoseGame()
    {
        SetShowControlButtons(false);
        ShowEnd();
        Templates.LoseTruckUI.Copy(_popupRoot);
    }

    private void ShowEnd()
    {
        EnableBannerAds(false);
        MainGame.BossHpBar.OrNone().SetShow(false);
        EnablePauseButton(false);
        ShowGemBar(locked: true);
        FixBarPos(havePopup: true);
        _bg = Templates.CoverBG.Copy(_popupRoot);
        _bg.Get<Image>()!.FadeTo(CoverAlpha, PopupTransition.BGFadeInDuration);
    }

    private void OnPlayerRevived()
    {
        MainGame.BossHpBar.OrNone().SetShow(true);
        EnablePauseButton(true);
        SetShowControlButtons(true);
        FixBarPos(havePopup: false);
        _bg?.Get<Image>()!.FadeTo(0, PopupTransition.BGFadeInDuration).OnDone(_bg.Destroy);
        _bg = null;
        HideGemBar();
        EnableBannerAds(true);
    }

    private void OnPauseGame(bool isPaused)
    {
        EnablePauseButton(!isPaused);
        if (isPaused)
        {
            _showsButtonsAfterPause = ShowingControlButtons;
            SetShowControlButtons(false);
            _isPaused = true;
            ShowGemBar(locked: true);
            ShowMission();
            EnableBannerAds(true);
            AdsManager.SetBannerPosition(AdPosition.Bottom);
            return;
        }
        _isPaused = false;
        if (_showsButtonsAfterPause) SetShowControlButtons(true);
        HideGemBar();
        if (_showMissionNotification) MissionNotification.Instance?.Hide();
        if (_hideBossHpBar) BossHPBar.Instance?.Show();
        _showMissionNotification = _hideBossHpBar = false;
        EnableBannerAds(false);
        AdsManager.SetBannerPosition(AdPosition.Top);
    }

    // A pause is a moment to look how far the mission is; the boss makes room for it.
    private void ShowMission()
    {
        if (MissionNotification.Instance is not { } mission) return;
        _showMissionNotification = !mission.Showing;
        if (_showMissionNotification) mission.Show();
        _hideBossHpBar = BossHPBar.Instance != null;
        if (_hideBossHpBar) BossHPBar.Instance!.Hide();
    }
}
