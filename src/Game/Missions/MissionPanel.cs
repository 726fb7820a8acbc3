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
        _miniPanel.DefaultHideCallback = () => _fullPanel.Show();
        _fullPanel.DefaultHideCallback = () => _miniPanel.Show();
        if (!CheckComplete(null)) _miniPanel.Show();
    }

    public bool CheckComplete(Callback? doneCallback)
    {
        if (!_mission.IsCompleted) return false;
        if (_isCompleting) // the map asks when it opens and when its page is reached
        {
            _whenCompleted += doneCallback;
            return true;
        }
        _isCompleting = true;
        _miniPanel.QuickHide();
        _fullPanel.Show(() => OnComplete(() =>
        {
            _fullPanel.TouchEnabled = false;
            Node.DelayCall(CloseDelay, () =>
            {
                _fullPanel.TouchEnabled = true;
                _fullPanel.Hide(() =>
                {
                    _miniPanel.Show();
                    doneCallback?.Invoke();
                });
            });
        }));
        return true;
    }

    /// <summary>The next mission is safe before the show begins.</summary>
    public void OnComplete(Callback? callback)
    {
        OnStartComplete?.Invoke();
        _isCompleting = true;
        _fullPanel.TouchEnabled = false;
        var (done, hasNext) = (_mission, MissionManager.ReplaceMission());
        Node.DelayCall(RewardDelay, () => Reward(done, () =>
        {
            _fullPanel.TouchEnabled = true;
            _fullPanel.Hide(() =>
            {
                if (!hasNext)
                {
                    End();
                    return;
                }
                SyncMission();
                Node.DelayCall(NewMissionDelay, () => _fullPanel.Show(End));
            });
        }));

        void End()
        {
            (_isCompleting, var waiting, _whenCompleted) = (false, _whenCompleted, null);
            OnDidComplete?.Invoke();
            callback?.Invoke();
            waiting?.Invoke();
        }
    }

    public void ForceMinimize()
    {
        if (_fullPanel is { Showing: true, Transitioning: false }) _fullPanel.Hide();
    }

    /// <summary>Each key counts when it lands.</summary>
    public void PlayAddKey(int key, Vector3 startPosition, Vector3 endPosition, float duration, Callback onFinishPlusKey)
    {
        var start = Chance.Whole(0, FullTurn);
        for (var i = 0; i < key; i++)
        {
            var angle = start + (float)FullTurn / key * i;
            Node.DelayCall(i * KeyInterval + float.Epsilon,
                () => PlusEffectUI.DoEffectSpread(new(startPosition.X, startPosition.Y), new(endPosition.X, endPosition.Y), angle,
                    Chance.Between(MinSpread, MaxSpread), Templates.KeyPlusObj, duration, static () => GamePrefs.MissionChestKey++));
        }
        Node.DelayCall(duration, onFinishPlusKey.Invoke, isIndependentUpdate: true);
    }

    protected override void Created() => _instance = this;
    protected override void Destroyed() => _instance = null;

    private bool Replace()
    {
        if (!MissionManager.ReplaceMission()) return false;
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

    private void Reward(Mission done, Callback finished)
    {
        SoundManager.PlaySound(SoundID.MissionCollect);
        var reward = MissionConfig.Instance.GetReward(done.Level)!;
        Manager.AddCoinPos(reward.Coin, _fullPanel.SpawnCoinPosition);
        var keys = MissionChest.Instance?.GetMaxKey(reward.Key) ?? -1;
        Node.DelayCall(KeyDelay, () =>
        {
            if (keys <= 0) finished();
            else PlayAddKey(keys, _fullPanel.SpawnKeyPosition, MissionChest.Instance!.KeyPosition, KeyFlight, finished);
        });
    }
}
