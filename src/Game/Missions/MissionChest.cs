/*
 * Runs the mission chest from locked, through filling with keys, to ready and opened. Its count,
 * keys and next unlock time live in GamePrefs, so Create can pick up the state from there. Credit
 * stores keys at once but holds them back from the bar until Land is called for each; a full bar
 * makes the chest ready. Open then pays through EffectOpenChest and moves on to the next chest, or
 * locks until the countdown ends. ChangeState decides on a state, SetState only shows it.
 */
using System.Numerics;

namespace WildFive;

public enum MissionChestState { Locked, Progressing, Ready }

/// <summary>Takes the keys of finished missions, and opens when it has enough. There is one a day.</summary>
public sealed class MissionChest(Image background, Node openText, Image chest, TimeCountdown timeCountdown, ProgressBar progressBar, Node keyTransform)
    : Component
{
    private static readonly Colour _lockedColor = new(0.5f, 0.5f, 0.5f);

    private static MissionChest? _instance;

    private MissionChestState _state;
    private int _requiredKey, _flying; // keys that are in, but have not landed for the eye
    private EffectOpenChest? _effectOpen;

    /// <summary>
    /// None before a chest is created and after it is destroyed.
    /// </summary>
    public static MissionChest? Instance => _instance.OrNone();
    public Vector3 KeyPosition => keyTransform.Position;

    private static MissionConfig Config => MissionConfig.Instance;
    private static DateTime NextTime => Helper.CurrentTime().AddSeconds(Config.ChestUnlockTime);

    // One that lies farther ahead was saved while the clock was wrong.
    private static DateTime? UnlockTime
    {
        get
        {
            // With the default of a day, a time three days ahead is pulled back to 24 hours from
            // now and stored. An unset time stays unset, as comparing with null is false.
            if (GamePrefs.MissionChestUnlockTime > NextTime) GamePrefs.MissionChestUnlockTime = NextTime;
            return GamePrefs.MissionChestUnlockTime;
        }
    }

    /// <summary>
    /// False when no time is set.
    /// </summary>
    private static bool IsTimeOver => UnlockTime is { } time && Helper.CurrentTime() >= time;

    public static MissionChest Create(Node parent)
    {
        var chest = Templates.MissionChest.Copy(parent).Get<MissionChest>()!;
        // Has to come before ChangeState, which compares the stored keys with it.
        chest._requiredKey = Config.ChestKey;
        chest.ChangeState(GamePrefs.MissionChestCount > 0 ? MissionChestState.Progressing : MissionChestState.Locked);
        return chest;
    }

    /// <summary>How many of them it takes now; what is too much is lost, unless the next chest is due.</summary>
    /// <returns>−1 while it is locked.</returns>
    public int GetMaxKey(int rewardedKey)
    {
        if (_state == MissionChestState.Locked) return -1;
        // With 5 required and 3 stored, the need is 2. A reward of 1 is taken whole; of 4, only 2
        // are taken, or all 4 if the time is over, the extra 2 going to the next chest.
        var need = _requiredKey - GamePrefs.MissionChestKey;
        return need >= rewardedKey ? rewardedKey : IsTimeOver ? need + Math.Min(rewardedKey - need, Config.ChestKey) : need;
    }

    /// <summary>Takes what it can; the bar waits until they land.</summary>
    /// <returns>How many are on their way.</returns>
    public int Credit(int rewardedKey)
    {
        // Locked gives -1, and a chest already overfull can give a negative need; both become 0.
        var keys = Math.Max(0, GetMaxKey(rewardedKey));
        // Raised before the keys are stored, so that an OnKeyChanged caused by the new total
        // already leaves them out.
        _flying += keys;
        GamePrefs.MissionChestKey += keys;
        return keys;
    }

    /// <summary>
    /// Call it once for each key that Credit returned. With 2 stored and 3 credited, the bar stays
    /// at 2, then goes to 3, 4 and 5.
    /// </summary>
    public void Land()
    {
        _flying--;
        OnKeyChanged(GamePrefs.MissionChestKey);
    }

    public void OnClick()
    {
        if (_state == MissionChestState.Ready) Open();
        else Node.Get<ButtonShake>()?.ManualShake();
    }

    protected override void Created()
    {
        _instance = this;
        Node.Get<Button>()!.Clicked += OnClick;
        progressBar.OnComplete = () =>
        {
            if (_state == MissionChestState.Progressing) ChangeState(MissionChestState.Ready);
        };
        timeCountdown.OnTimeOut = Unlock;
        Messenger.AddListener<int>(EventID.MissionChestKeyChanged, OnKeyChanged);
    }

    protected override void Destroyed()
    {
        Messenger.RemoveListener<int>(EventID.MissionChestKeyChanged, OnKeyChanged);
        _instance = null;
    }

    protected override void Frame()
    {
        if (_state == MissionChestState.Progressing) progressBar.OnUpdate();
    }

    private void OnKeyChanged(int keys)
    {
        if (_state == MissionChestState.Progressing) progressBar.NextCount = keys - _flying;
    }

    private void SetState(MissionChestState state)
    {
        _state = state;
        openText.Active = state == MissionChestState.Ready;
        timeCountdown.Node.Active = state == MissionChestState.Locked;
        progressBar.Node.Active = state == MissionChestState.Progressing;
        background.Tint = chest.Tint = state == MissionChestState.Locked ? _lockedColor : Colour.White;
    }

    private void ChangeState(MissionChestState state)
    {
        if (state == MissionChestState.Progressing)
        {
            // The wait for the next chest starts while the last one is still filling, and a time
            // already running is kept.
            if (GamePrefs.MissionChestCount == 1) GamePrefs.MissionChestUnlockTime ??= NextTime;
            // Keys carried over or loaded may already be enough, and then the bar is skipped.
            if (GamePrefs.MissionChestKey >= _requiredKey) state = MissionChestState.Ready;
            else progressBar.Construct(_requiredKey, GamePrefs.MissionChestKey, showCompleted: false);
        }
        else if (state == MissionChestState.Locked)
        {
            var remaining = (float)((UnlockTime ?? (GamePrefs.MissionChestUnlockTime = NextTime).Value) - Helper.CurrentTime()).TotalSeconds;
            if (remaining <= 0)
            {
                // Unlock calls ChangeState again, so return here, or SetState below would show the
                // chest as locked.
                Unlock();
                return;
            }
            timeCountdown.Construct(remaining);
        }
        SetState(state);
    }

    /// <summary>
    /// Clears the time, so that ChangeState, finding a count of 1, starts the next wait from now.
    /// </summary>
    private void Unlock()
    {
        (GamePrefs.MissionChestCount, GamePrefs.MissionChestUnlockTime) = (1, null);
        ChangeState(MissionChestState.Progressing);
    }

    private void Open()
    {
        // Another click while the effect exists must not open a second chest.
        if (_effectOpen.Exists()) return;
        GamePrefs.MissionChestId++;
        // The old requirement is kept, because the next line replaces it and the keys left over
        // are worked out from it: 7 stored and 5 needed leave 2.
        var (before, left) = (_requiredKey, Math.Max(GamePrefs.MissionChestCount - 1, 0));
        _requiredKey = Config.ChestKey;
        if (left == 0)
        {
            // Read before the time is renewed below. If it has passed, the next chest is there at
            // once and a new wait begins; if not, the chest locks for the rest of it.
            left = IsTimeOver ? 1 : 0;
            if (IsTimeOver || GamePrefs.MissionChestUnlockTime == null) GamePrefs.MissionChestUnlockTime = NextTime;
        }
        (GamePrefs.MissionChestCount, GamePrefs.MissionChestKey) = (left, Math.Clamp(GamePrefs.MissionChestKey - before, 0, _requiredKey));
        ChangeState(left > 0 ? MissionChestState.Progressing : MissionChestState.Locked);
        var scale = Node.Scale;
        // Hidden while the effect plays; its callback brings the old scale back.
        Node.Scale = Vector2.Zero;
        Manager.LogEventOpenMissionChest();
        var canvas = GameManager.MainCanvas!.Node;
        var overlay = Templates.OverlayUI.Copy(canvas).Get<OverlayUI>()!;
        _effectOpen = Templates.EffectOpenChest.Copy(canvas).Get<EffectOpenChest>()!;
        _effectOpen.Construct(Node.Position, overlay, () => Node.Scale = scale);
    }
}
