/*
 * Brings in a banner with a progress bar when a mission reports progress, and takes it away again
 * once the bar has finished and the time is up. Init reuses or copies the banner, and Created
 * parks it out of place and subscribes it. OnMissionProgressChanged gives the bar its new goal and
 * calls Show; the tween ends in OnDidShow, which sets the timers that Frame runs down before it
 * calls Hide. News that comes under a popup is held back until the popup closes.
 */
namespace WildFive;

/// <summary>Slides down from the upper edge when the mission gets on.</summary>
public sealed class MissionNotification(Image icon, ProgressBar progressBar) : Component, IPress
{
    public const float DeltaY = 120, TransitionDuration = 0.1f, ShowDuration = 5, ProgressDelay = 0.2f, ProgressFinishDuration = 1; // units; s

    private static MissionNotification? _instance;

    /// <summary>
    /// _mission is the one that icon and bar were last built for; only a different one makes them
    /// be built anew.
    /// </summary>
    private Mission? _mission, _news; // _news: got on under a popup
    private Tween? _showHideTweener;
    /// <summary>
    /// Showing turns at the start of a movement, _isTransitioning only at its end; a banner on its
    /// way out has Showing false and this true.
    /// </summary>
    private bool _isTransitioning, _isCovered;
    private float _remainingShowTime, _remainingProgressDelayTime; // s

    public event Callback? OnShow, OnHidden;

    public static MissionNotification? Instance => _instance.OrNone();
    public bool Showing { get; private set; }

    private Widget Banner => (Widget)Node;

    public static void Init()
    {
        if (MissionManager.CurrentMission is not { } mission) return;
        var banner = Instance ?? Templates.MissionNotification.Copy(GameManager.MainCanvas?.Node).Get<MissionNotification>()!;
        banner.Construct(mission);
    }

    public void Show()
    {
        if (MissionPanel.Instance is { Showing: true } || Showing) return;
        Showing = true;
        // Called while the banner is leaving, this finds the node still active, and only the tween
        // has to turn round.
        if (!_isTransitioning) _isTransitioning = Node.Active = true;
        // One kept tween serves both ways: forward it ends in OnDidShow, played back in OnDidHide.
        _showHideTweener ??= Banner.PlaceYTo(0, TransitionDuration).InRealTime().Kept().Paused().OnDone(OnDidShow).OnRewound(OnDidHide);
        _showHideTweener.Play();
        OnShow?.Invoke();
    }

    public void Hide()
    {
        if (!Showing) return;
        (Showing, _isTransitioning) = (false, true);
        _showHideTweener!.PlayBack();
    }

    /// <summary>What gets on under a popup is shown when that has gone.</summary>
    public void WaitFor(PopupBehaviour popup)
    {
        _isCovered = true;
        popup.OnClosed += () =>
        {
            (_isCovered, var news, _news) = (false, _news, null);
            // Only the latest news is kept, so several reports under one popup lead to one
            // showing. The popup can outlive the banner, hence the test for existence.
            if (news != null && this.Exists()) OnMissionProgressChanged(news);
        };
    }

    void IPress.Pressed(Pointer pointer)
    {
        if (!_isTransitioning && MainGame.Instance is not { Paused: true }) Hide();
    }

    protected override void Created()
    {
        _instance = this;
        Banner.Place = Banner.Place with { Y = DeltaY };
        (progressBar.ChangeSoundId, progressBar.FinishSoundId) = (SoundID.MissionChange, SoundID.MissionFinish);
        Node.Active = false;
        Messenger.AddListener<Mission>(EventID.MissionProgressChanged, OnMissionProgressChanged);
    }

    protected override void Destroyed()
    {
        Messenger.RemoveListener<Mission>(EventID.MissionProgressChanged, OnMissionProgressChanged);
        _showHideTweener.SafeKill();
        _instance = null;
    }

    // Not before the bar has stopped.
    protected override void Frame()
    {
        if (!Showing || _isTransitioning) return;
        if (_remainingProgressDelayTime > 0) _remainingProgressDelayTime -= Clock.Delta;
        var isFinished = false;
        if (_remainingProgressDelayTime <= 0)
        {
            progressBar.OnUpdate();
            isFinished = progressBar.IsFinished;
            // The time left is cut, never lengthened. If the bar finishes 1 s after the banner
            // arrived, 4 of the 5 s are left; they become 1, and the banner leaves at about 2 s.
            if (isFinished) _remainingShowTime = Math.Min(_remainingShowTime, ProgressFinishDuration);
        }
        if (_remainingShowTime > 0) _remainingShowTime -= Clock.Delta;
        // Both are needed: a bar that is still running keeps the banner in place even when its 5 s
        // are over.
        if (isFinished && _remainingShowTime <= 0) Hide();
    }

    private void Construct(Mission mission)
    {
        _mission = mission;
        icon.Sprite = MissionSpriteFactory.GetIcon(mission.Action, mission.TargetId);
        progressBar.Construct(mission.Total, mission.Count, showCompleted: true);
    }

    private void OnMissionProgressChanged(Mission mission)
    {
        if (_isCovered)
        {
            _news = mission;
            return;
        }
        if (mission != _mission) Construct(mission);
        // Set even if Show then declines because the map's panel is open. A banner that is already
        // in place gets its full time again; one still arriving gets it from OnDidShow.
        progressBar.NextCount = mission.Count;
        if (!Showing) Show();
        else if (!_isTransitioning) _remainingShowTime = ShowDuration;
    }

    private void OnDidShow() => (_isTransitioning, _remainingShowTime, _remainingProgressDelayTime) = (false, ShowDuration, ProgressDelay);

    private void OnDidHide()
    {
        _isTransitioning = Node.Active = false;
        OnHidden?.Invoke();
    }
}
