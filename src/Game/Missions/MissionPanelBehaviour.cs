/*
 * Gives the mission cards their rolling movement and defines the small and the full card on top of
 * it. Show and Hide set the goal and start one shared tween; its two ends, OnDidShow and
 * OnDidHide, settle the state and call whoever waits. The cards fill their widgets in Construct,
 * which has to run before they are shown, and refresh them when their own mission reports
 * progress. SetInteractable is the hook by which a card gives up touch during a movement and gets
 * it back when open. The full card adds the ways to replace or finish a mission for coins, a video
 * or gems.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A card that unrolls and rolls up.</summary>
public abstract class MissionPanelBehaviour : Component
{
    public const float ShowHideDuration = 0.1f; // s

    /// <summary>
    /// Each entry is called once, when the movement it waits for ends. If a Show is turned round by
    /// a Hide, its callback stays here until the card is next fully open.
    /// </summary>
    private readonly List<Callback> _showCallback = [], _hideCallback = [];
    private Tween? _showHideTweener;

    protected Mission Mission { get; private set; } = null!; // set by Construct

    /// <summary>For those who give none.</summary>
    public Callback? DefaultHideCallback { private get; set; }
    /// <summary>
    /// The goal and not the position: it is true from the first moment of unrolling and false from
    /// the first moment of rolling up. Only together with Transitioning does it tell that a card is
    /// at rest.
    /// </summary>
    public bool Showing { get; private set; }
    public bool Transitioning { get; private set; }

    /// <summary>
    /// False takes touch away at once. True only permits it: the buttons come back with the next
    /// OnDidShow, so setting it on an open card does not revive them by itself.
    /// </summary>
    public bool TouchEnabled
    {
        get;
        set
        {
            field = value;
            if (!value) SetInteractable(false);
        }
    } = true;

    public virtual void Construct(Mission mission) => Mission = mission;

    public void Show(Callback? callback = null)
    {
        if (callback != null) _showCallback.Add(callback);
        if (Showing)
        {
            // On a card that is already open the callback is called now, since no tween will end
            // to do it. On one still unrolling it waits for the end.
            if (!Transitioning) OnDidShow();
            return;
        }
        SetInteractable(false);
        (Showing, Transitioning, Node.Active) = (true, true, true);
        Tweener().Play();
    }

    public void Hide(Callback? callback = null)
    {
        if (callback != null) _hideCallback.Add(callback);
        if (!Showing)
        {
            // The same rule for a card that is already shut: the callback runs at once, or the
            // default one if none was given.
            if (!Transitioning) OnDidHide();
            return;
        }
        SetInteractable(false);
        (Showing, Transitioning) = (false, true);
        Tweener().PlayBack();
    }

    /// <summary>Without a word to anybody.</summary>
    public void QuickHide()
    {
        Tweener().Rewind();
        // Scale and flags are written by hand after the rewind, so a card caught in mid-movement
        // also ends flat, inactive and at rest.
        Node.Scale = Node.Scale with { Y = 0 };
        (Showing, Transitioning, Node.Active) = (false, false, false);
    }

    public void Minimize()
    {
        // The player's way to close a card, refused during a movement or with touch off. Hide
        // itself obeys neither, so that code can close a card at any time.
        if (!Transitioning && TouchEnabled) Hide();
    }

    protected virtual void SetInteractable(bool interactable) { }
    protected virtual void OnMissionProgressChanged(Mission mission) { }

    /// <summary>
    /// An override has to call this one, as FullMissionPanel does, or the card would hear of no
    /// progress.
    /// </summary>
    protected override void Created() => Messenger.AddListener<Mission>(EventID.MissionProgressChanged, OnMissionProgressChanged);

    protected override void Destroyed()
    {
        Messenger.RemoveListener<Mission>(EventID.MissionProgressChanged, OnMissionProgressChanged);
        _showHideTweener.SafeKill();
    }

    /// <summary>
    /// Made on first use and kept, because the same tween runs both ways: forward to height 1 and
    /// OnDidShow, back to height 0 and OnDidHide.
    /// </summary>
    private Tween Tweener() =>
        _showHideTweener ??= Tween.Value(0, 1, ShowHideDuration, share => Node.Scale = Node.Scale with { Y = share }).Kept().Paused()
            .OnDone(OnDidShow).OnRewound(OnDidHide);

    private static void Tell(List<Callback> listeners)
    {
        // Copied and cleared before the calls, since a callback may itself call Show or Hide and
        // add to this list. Changing the list inside the loop would throw, and clearing it
        // afterwards would lose the new entry.
        var all = listeners.ToArray();
        listeners.Clear();
        foreach (var callback in all) callback();
    }

    private void OnDidShow()
    {
        Transitioning = false;
        if (TouchEnabled) SetInteractable(true);
        Tell(_showCallback);
    }

    private void OnDidHide()
    {
        (Transitioning, Node.Active) = (false, false);
        // Waiting callbacks replace the default one and do not add to it, which lets a caller
        // decide what follows the hiding.
        if (_hideCallback.Count > 0) Tell(_hideCallback);
        else DefaultHideCallback?.Invoke();
    }
}

/// <summary>Small: what, how much, and how many keys.</summary>
public sealed class MiniMissionPanel(Image icon, Label progress, Label rewardKey) : MissionPanelBehaviour, IPress
{
    /// <summary>
    /// The size before any shrinking. Each refresh starts from it; otherwise a text made small once
    /// would stay small and shrink further.
    /// </summary>
    private readonly float _progressSize = progress.Size;

    public override void Construct(Mission mission)
    {
        base.Construct(mission);
        icon.Sprite = MissionSpriteFactory.GetMiniIcon(mission.Action, mission.TargetId);
        rewardKey.Text = $"{MissionConfig.Instance.GetReward(mission.Level)!.Key}";
        // A freshly set mission has sent no event yet, so the text is filled in by a direct call.
        OnMissionProgressChanged(mission);
    }

    void IPress.Pressed(Pointer pointer)
    {
        SoundManager.PlaySound(SoundID.ButtonClick);
        Minimize();
    }

    // A long one, "150/800", is written smaller: it would run out of the card.
    protected override void OnMissionProgressChanged(Mission mission)
    {
        if (mission != Mission) return;
        (progress.Text, progress.Size) = ($"{mission.Count}/{mission.Total}", _progressSize);
        // Measured after the text is set at full size. On a field 100 wide, a text 125 wide gets
        // 100/125 = 0.8 of its size; one 50 wide would get 2, which the limit of 1 holds at full
        // size.
        progress.Size *= Math.Min(1, ((Widget)progress.Node).Size.X / progress.Extent.X);
    }
}

/// <summary>Large: with its reward, and ways to get rid of it.</summary>
public sealed class FullMissionPanel(Image icon, Label desc, ProgressBar progressBar, Label rewardCoin, Node spawnCoin, Label rewardKey,
    Node spawnKey, Label replaceCoin, Button replaceByCoin, Button replaceByVideo, Label finishGem, Button finish)
    : MissionPanelBehaviour, IKeyEventListener
{
    /// <summary>
    /// Prices taken in Construct, so that what is charged is what the labels show.
    /// </summary>
    private int _coinToReplace, _gemToFinish;

    /// <summary>Whether there was another mission.</summary>
    public Func<bool> ReplaceDelegate { private get; set; } = static () => false;
    public Vector3 SpawnCoinPosition => spawnCoin.Position;
    public Vector3 SpawnKeyPosition => spawnKey.Position;

    public override void Construct(Mission mission)
    {
        base.Construct(mission);
        var (config, reward) = (MissionConfig.Instance, MissionConfig.Instance.GetReward(mission.Level)!);
        (_coinToReplace, _gemToFinish) = (config.ReplaceCoin, reward.GemToFinish);
        icon.Sprite = MissionSpriteFactory.GetIcon(mission.Action, mission.TargetId);
        desc.Text = mission.GetDescription();
        progressBar.Construct(mission.Total, mission.Count, showCompleted: true);
        (rewardCoin.Text, rewardKey.Text, replaceCoin.Text, finishGem.Text) = ($"{reward.Coin}", $"{reward.Key}", $"{_coinToReplace}", $"{_gemToFinish}");
    }

    public void ReplaceByCoin()
    {
        Manager.CancelTouches();
        if (GamePrefs.Coin >= _coinToReplace)
        {
            Manager.ShowConfirm(Configs.ConfirmReplaceMission, yes =>
            {
                if (yes) Replace();
            }, pays: true);
            return;
        }
        // With a price of 50 and 30 coins in the purse, the popup is asked for the missing 20. The
        // purse is tested again afterwards, as the popup may have been closed without buying
        // enough.
        MessagePopup.CreateBuyMissingCoin(_coinToReplace - GamePrefs.Coin, GameManager.MainCanvas?.Node, () =>
        {
            if (GamePrefs.Coin >= _coinToReplace) Replace();
            else Manager.LogEventReplaceMissionByCoin(false);
        });

        void Replace()
        {
            // The swap comes before the charge: if there is no other mission, nothing is taken and
            // nothing is logged.
            if (!ReplaceDelegate()) return;
            Manager.LogEventReplaceMissionByCoin(true);
            Manager.AddCoinDirect(-_coinToReplace);
        }
    }

    public void ReplaceByVideo()
    {
        Manager.CancelTouches();
        if (!Helper.IsOnline())
        {
            Manager.ShowMessage(Configs.TextInternetError, null);
            return;
        }
        Manager.ShowConfirm(Configs.ConfirmReplaceMission, yes =>
        {
            if (yes) AdsManager.ShowRewardedVideo(result =>
            {
                Manager.LogEventReplaceMissionByVideo(result.IsRewarded());
                // Only a video that earned its reward replaces the mission. A video that was not
                // ready is explained to the player; any other outcome is just logged.
                if (result.IsRewarded()) ReplaceDelegate();
                else if (result == VideoAdsResult.NotReady) Manager.ShowMessage(Configs.TextAdsNotReady, null);
            }, lazyCheck: false);
        }, pays: true);
    }

    /// <summary>Without the gems for it, the shop shows where there are some.</summary>
    public void FinishMission()
    {
        Manager.CancelTouches();
        // With a price of 5 and 2 gems, the popup is asked for 3 and the mission stays as it is;
        // the player has to press again after buying.
        if (GamePrefs.Gem < _gemToFinish)
        {
            Manager.LogEventForceFinishMission(false);
            Manager.ShowBuyGemPopup(_gemToFinish - GamePrefs.Gem);
            return;
        }
        Manager.ShowConfirm(Configs.ConfirmFinishMission, yes =>
        {
            if (!yes) return;
            Manager.LogEventForceFinishMission(true);
            Manager.AddGemDirect(-_gemToFinish);
            // Mission and bar are completed before the panel is told, because OnComplete starts
            // the pay-out without asking whether the mission is done.
            Mission.ForceComplete();
            progressBar.ForceComplete();
            Node.Above<MissionPanel>()?.OnComplete(null);
        }, pays: true);
    }

    public void OnUpdateKey()
    {
        if (KeyManager.BackPressed) Minimize();
    }

    protected override void SetInteractable(bool interactable)
    {
        OfferWays(interactable);
        // Taken off before it is added, because Show on an open card comes here again with true,
        // and the card should be on the list of listeners once.
        KeyManager.RemoveListener(this);
        if (interactable) KeyManager.AddListener(this);
    }

    protected override void OnMissionProgressChanged(Mission mission)
    {
        if (mission != Mission) return;
        // Sets only the goal; the bar moves towards it in Frame, while the card is open and at
        // rest.
        progressBar.NextCount = mission.Count;
        if (mission.IsCompleted) OfferWays(false);
    }

    protected override void Created()
    {
        base.Created();
        replaceByCoin.Clicked += ReplaceByCoin;
        replaceByVideo.Clicked += ReplaceByVideo;
        finish.Clicked += FinishMission;
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        KeyManager.RemoveListener(this);
    }

    // A press on the map behind it closes it.
    protected override void Frame()
    {
        if (!Showing || Transitioning) return;
        progressBar.OnUpdate();
        // Stands below the bar's update, so the bar keeps running during the pay-out scene while
        // presses are ignored.
        if (!TouchEnabled) return;
        foreach (var pointer in Input.Pointers)
        {
            if (!pointer.WentDown) continue;
            // A press over nothing, or over something outside a TouchPanel, a popup and this card,
            // counts as a press on the map. The first pointer that went down decides, and the
            // others are not looked at in this frame.
            if (pointer.Over is not { } hit
                || (hit.Above<TouchPanel>() == null && hit.Above<PopupBehaviour>() == null && hit.Above<FullMissionPanel>() != this)) Hide();
            return;
        }
    }

    // Nobody pays to get rid of what is done.
    private void OfferWays(bool offer) =>
        replaceByCoin.Interactable = replaceByVideo.Interactable = finish.Interactable = offer && !Mission.IsCompleted;
}
