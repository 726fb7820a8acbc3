/*
 * Keeps a small and a full card for the same mission and runs the pay-out when that mission is
 * done. Construct must come first: it copies both cards and links them so that hiding one shows
 * the other. CheckComplete, for the map, and OnComplete, for a mission finished with gems, both
 * start Complete, which credits the reward and draws the next mission before it plays the scene on
 * the full card. _whenCompleted gathers those who wait for the end and also releases the waits
 * inside Complete.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The mission on the map: small, or large when it is touched. A mission that is done pays here, and the next one comes.</summary>
public sealed class MissionPanel : Component
{
    public const float NewMissionDelay = 0.5f; // s

    private const float RewardDelay = 0.5f, KeyDelay = 1.5f, KeyFlight = 1.5f, KeyInterval = 0.2f, MinSpread = 0.5f, MaxSpread = 2, CloseDelay = 1; // s
    private const int FullTurn = 360;

    private static MissionPanel? _instance;

    private Mission _mission = null!; // set by Construct
    private MiniMissionPanel _miniPanel = null!;
    private FullMissionPanel _fullPanel = null!;
    private bool _isCompleting;
    /// <summary>
    /// More than a list of listeners: while it is null, a run started by CheckComplete holds back
    /// its scene.
    /// </summary>
    private Callback? _whenCompleted;

    public static MissionPanel? Instance => _instance.OrNone();

    public PageNavigatior? PageNavigator { private get; set; }
    public Callback? OnStartComplete { private get; set; }
    public Callback? OnDidComplete { private get; set; }
    public bool Showing => PageNavigator?.IsShowingStageSelection == true;

    public static MissionPanel Create(Node parent)
    {
        var panel = new MissionPanel();
        parent.Add(new Widget("MissionPanel", Anchor.Fill, pivot: new(0.5f, 1)) { panel });
        return panel;
    }

    public void Construct(Mission mission)
    {
        _miniPanel = Templates.MiniMissionPanel.Copy(Node).Get<MiniMissionPanel>()!;
        _fullPanel = Templates.FullMissionPanel.Copy(Node).Get<FullMissionPanel>()!;
        ShowMission(mission);
        _miniPanel.QuickHide();
        _fullPanel.QuickHide();
        _fullPanel.ReplaceDelegate = Replace;
        // These run only when Hide is given no callback of its own. Code that wants a card gone
        // without the other one coming up passes a callback.
        _miniPanel.DefaultHideCallback = () => _fullPanel.Show();
        _fullPanel.DefaultHideCallback = () => _miniPanel.Show();
        _miniPanel.Show();
        CheckComplete(null);
    }

    public bool CheckComplete(Callback? doneCallback)
    {
        if (!_mission.IsCompleted) return false;
        // Adding null leaves the field null, so the call from Construct starts the run but does
        // not release the scene; a later call with a real callback does. True tells the caller
        // that its callback will come at the end of the run.
        _whenCompleted += doneCallback;
        if (!_isCompleting) Run(Complete(closes: true)); // the map asks when it opens and when its page is reached
        return true;
    }

    public void OnComplete(Callback? callback)
    {
        _whenCompleted += callback;
        Run(Complete(closes: false));
    }

    public void ForceMinimize()
    {
        if (_fullPanel is { Showing: true, Transitioning: false }) _fullPanel.Hide();
    }

    /// <summary>Keys that are in the chest already, for the eye.</summary>
    public void PlayAddKey(int key, Vector3 startPosition, Vector3 endPosition, float duration, Callback onFinishPlusKey)
    {
        var start = Chance.Whole(0, FullTurn);
        for (var i = 0; i < key; i++)
        {
            // Spreads the keys evenly from a random start: 3 keys from 40 degrees leave at 40, 160
            // and 280, with 0.2 s between them.
            var angle = start + (float)FullTurn / key * i;
            Node.DelayCall(i * KeyInterval + float.Epsilon,
                () => PlusEffectUI.DoEffectSpread(new(startPosition.X, startPosition.Y), new(endPosition.X, endPosition.Y), angle,
                    Chance.Between(MinSpread, MaxSpread), Templates.KeyPlusObj, duration, static () => MissionChest.Instance?.Land()));
        }
        // Timed from this call and not from the last key. With no keys the loop is skipped and the
        // callback still comes.
        Node.DelayCall(duration, onFinishPlusKey.Invoke, isIndependentUpdate: true);
    }

    protected override void Created() => _instance = this;
    protected override void Destroyed() => _instance = null;

    private bool Replace()
    {
        // False leaves card and mission as they were, and the full card then charges no coins.
        if (!MissionManager.ReplaceMission()) return false;
        // The new mission is filled in while the card is rolled up, so the player does not see the
        // text change.
        _fullPanel.Hide(() =>
        {
            SyncMission();
            Node.DelayCall(NewMissionDelay, () => _fullPanel.Show());
        });
        return true;
    }

    private void SyncMission() => ShowMission(MissionManager.CurrentMission!);

    private void ShowMission(Mission mission)
    {
        _mission = mission;
        _miniPanel.Construct(mission);
        _fullPanel.Construct(mission);
    }

    // Reward and next mission are the player's before the show begins.
    private IEnumerable<Wait> Complete(bool closes)
    {
        _isCompleting = true;
        while (closes && !Showing && _whenCompleted == null) yield return Wait.Frame; // the shop's counters must not lag behind the purse
        var reward = MissionConfig.Instance.GetReward(_mission.Level)!;
        // Credit answers with the number of keys to show in flight; without a chest it is 0 and
        // that part of the scene is skipped.
        var keys = MissionChest.Instance?.Credit(reward.Key) ?? 0;
        Manager.CreditCoin(reward.Coin);
        // From here the manager holds the next mission, while _mission and both cards keep the
        // finished one until SyncMission.
        var hasNext = MissionManager.ReplaceMission();
        while (closes && _whenCompleted == null) yield return Wait.Frame; // until the map is in sight and has shown what it opens

        OnStartComplete?.Invoke();
        // Keeps the player from closing the card during the scene: with touch off, OnDidShow
        // leaves the buttons dead, and Frame and Minimize ignore presses.
        _fullPanel.TouchEnabled = false;
        _miniPanel.QuickHide();
        _fullPanel.Show();
        while (_fullPanel.Transitioning) yield return Wait.Frame;
        yield return Wait.Seconds(RewardDelay);
        SoundManager.PlaySound(SoundID.MissionCollect);
        Messenger.Broadcast(EventID.AddCoinPos, reward.Coin, _fullPanel.SpawnCoinPosition);
        yield return Wait.Seconds(KeyDelay);
        if (keys > 0)
        {
            var landed = false;
            PlayAddKey(keys, _fullPanel.SpawnKeyPosition, MissionChest.Instance!.KeyPosition, KeyFlight, () => landed = true);
            while (!landed) yield return Wait.Frame;
        }

        _fullPanel.TouchEnabled = true;
        if (hasNext)
        {
            // Any callback will do here: it takes the place of the default one, which would bring
            // up the small card between the two missions.
            _fullPanel.Hide(Statics.DefaultCallback);
            while (_fullPanel.Transitioning) yield return Wait.Frame;
            SyncMission();
            yield return Wait.Seconds(NewMissionDelay);
            _fullPanel.Show();
            while (_fullPanel.Transitioning) yield return Wait.Frame;
        }
        OnDidComplete?.Invoke();

        if (closes)
        {
            _fullPanel.TouchEnabled = false;
            yield return Wait.Seconds(CloseDelay);
            _fullPanel.TouchEnabled = true;
        }
        // After a paid finish with another mission to come, the full card stays open on the new
        // one. In the other cases it rolls up, and its default callback shows the small card.
        if (closes || !hasNext) _fullPanel.Hide(); // the small one takes its place
        while (_fullPanel.Transitioning) yield return Wait.Frame;
        (_isCompleting, var waiting, _whenCompleted) = (false, _whenCompleted, null);
        // Called after the flag and the list are reset, so a callback may ask CheckComplete again
        // and start a new run.
        waiting?.Invoke();
    }
}
