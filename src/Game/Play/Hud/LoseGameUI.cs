/*
 * Runs the screen of a lost stage as a small state machine: arrive, count down, then either revive
 * or lose, and from lose to leave. Frame adds to the time in the state and calls its Update, which
 * moves on when a clip or the count has run out; buttons, keys and taps cause the other changes.
 * Created settles the checkpoint and the price, Started wires the controls and enters the first
 * state. ChangeState is the one way between states, so that Exit, the time and Enter keep in step.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The hero has fallen: ten seconds to bring him back, for a video or for gems; then the way out.</summary>
public sealed partial class LoseGameUI : Component, IKeyEventListener
{
    public const float CountDownStateDelay = 0.5f, DoubleTapRate = 0.3f; // s

    private const int CountFrom = 10;
    private const float SlideWay = 400, SlideTime = 0.4f, PopScale = 1.2f, PopTime = 0.5f; // units; s

    private readonly BaseState _countDownState, _arriveState, _loseState, _leaveState, _reviveState;
    private BaseState _currentState;
    /// <summary>
    /// _timeCountDown is the exact time left, _timeTick below the whole number last shown; the text
    /// changes only when the first falls under the second.
    /// </summary>
    private float _stateTime, _timeCountDown = CountFrom, _doubleTapTime; // s
    private int _revivePrice, _timeTick = CountFrom;
    private Vector2 _countDownTextOriginalScale;
    private Tween _bottomTween = null!; // set when started
    private Action? onLeftCallback;
    private bool _isTicking, _showedBottomUI;

    public LoseGameUI()
    {
        // The animator is read inside the lambda, at Enter, because the template sets the field
        // only after this constructor has run.
        _arriveState = new(() => _animator.Play(HashDictionary.Arrive), UpdateArrive, Statics.DefaultCallback);
        _countDownState = new(EnterCountDown, UpdateCountDown, ExitCountDown);
        _loseState = new(EnterLose, UpdateLose, Statics.DefaultCallback);
        _reviveState = new(EnterRevive, UpdateRevive, Statics.DefaultCallback);
        _leaveState = new(EnterLeave, UpdateLeave, Statics.DefaultCallback);
        _currentState = _arriveState;
    }

    public Button WayOn => _btnReplay.Node.Active ? _btnReplay : _btnStageSelection;

    public void OnUpdateKey()
    {
        // Back and Enter act as a tap on the count. Afterwards Back means the map, but only once
        // the lower buttons are out and the map button can be clicked.
        if (_currentState == _countDownState && (KeyManager.BackPressed || KeyManager.EnterPressed)) OnTapCountDown();
        else if (KeyManager.BackPressed && _currentState == _loseState && _showedBottomUI && _btnStageSelection.IsClickable) OnMap();
    }

    protected override void Created()
    {
        KeyManager.AddListener(this);
        _bottomUI.Active = false;
        EnableReviveButtons(false);
        if (StageDataManager.GetCurrentCheckpoint() is { } checkpoint)
        {
            // The fall is counted and saved as the screen opens; EnterRevive takes it off again,
            // so only a fall without a revival stays in the checkpoint.
            checkpoint.DieTime++;
            checkpoint.Purchased = false;
            StageDataManager.SaveCheckpoint();
            _btnReplay.Node.Active = GamePrefs.UnlockShop == 0; // somebody must lead out of here
        }
        // A revival by video does not raise the price: with 3 deaths and the video used, the cost
        // is that of 2.
        _revivePrice = EconomicConfig.Instance.GetReviveCost(MainGame.DieCount - (MainGame.ReviveAds ? 1 : 0));
    }

    protected override void Started()
    {
        _btnWatchAds.Button!.Clicked += OnWatchAds;
        _btnPurchaseRevive.Node.Get<ShopBuyButton>()!.Init(new(BuyType.Gem, _revivePrice), OnRevivePaid);
        _btnReplay.Clicked += OnReplay;
        _btnStageSelection.Clicked += OnMap;
        (_btnStageSelection.Node.Active, _shopButtonRoot.Active) = (GamePrefs.UnlockShop != 0, GamePrefs.UnlockShop > 1);
        // WayOn depends on which buttons are active, so this must follow the lines that switch
        // them.
        WayOn.Node.Get<Image>()!.Sprite = Art.ButtonGreen;
        if (_shopButtonRoot.Active) Templates.ShopButton.Copy(_shopButtonRoot).Get<ShopButton>()!.Construct(OnShop);

        _txtCountDown.Text = $"{_timeTick}";
        _countDownTextOriginalScale = _txtCountDown.Node.Scale;
        var y = _bottomUI.LocalPosition.Y;
        _bottomUI.LocalPosition -= new Vector3(0, SlideWay, 0);
        // The goal y was read before the shift of 400 units, so the panel slides back to its drawn
        // place. Kept and paused, the tween serves both ways: UpdateLose plays it, EnterLeave
        // plays it back. Clicks are off until the slide is done.
        _bottomTween = _bottomUI.MoveLocalYTo(y, SlideTime).Eased(Eases.OutBack).Kept().Paused().OnBegun(() =>
        {
            _bottomUI.Active = true;
            _bottomCanvasGroup.Interactable = false;
        }).OnDone(() => _bottomCanvasGroup.Interactable = true).OnRewound(() => _bottomUI.Active = false);
        _currentState.Enter();
    }

    protected override void Frame()
    {
        if (World.IsPaused) return; // the count waits for him
        _stateTime += Clock.Delta;
        _currentState.Update();
    }

    // It would tick without end.
    protected override void AppPaused(bool paused)
    {
        if (_currentState == _countDownState) Tick(!paused);
    }

    protected override void Destroyed()
    {
        // Started may not have run yet, and then there is no tween.
        _bottomTween?.Kill();
        SoundManager.StopSound(SoundID.ReviveCountDown);
        KeyManager.RemoveListener(this);
    }

    private void ChangeState(BaseState state)
    {
        // Each Update compares this time with its own clip, so it must start from 0 in each state.
        _stateTime = 0;
        _currentState.Exit();
        _currentState = state;
        state.Enter();
    }

    private void EnableReviveButtons(bool enable)
    {
        _btnWatchAds.Enabled = enable && !MainGame.ReviveAds;
        _btnPurchaseRevive.Enabled = enable;
    }

    private void UpdateArrive()
    {
        if (_stateTime > _animator.LengthOf("Arrive") + CountDownStateDelay) ChangeState(_countDownState);
    }

    private void EnterCountDown()
    {
        EnableReviveButtons(true);
        Tick(true);
        _countDownTouchPanel.OnClick += OnTapCountDown;
        // The count opens as if a tap had just been made, so a tap within the first 0.3 s ends it.
        _doubleTapTime = DoubleTapRate;
        _goOn.Active = true;
    }

    private void ExitCountDown()
    {
        _goOn.Active = false;
        _countDownTouchPanel.OnClick -= OnTapCountDown;
        Tick(false);
    }

    private void Tick(bool on)
    {
        _isTicking = on;
        if (on) SoundManager.PlaySound(SoundID.ReviveCountDown, SoundType.Loop);
        else SoundManager.StopSound(SoundID.ReviveCountDown);
    }

    private void UpdateCountDown()
    {
        // An open popup, such as a shop, stops both the count and its sound; the sound is switched
        // only when that changes.
        var isRunning = PopupBehaviour.PopupCount == 0;
        if (_isTicking != isRunning) Tick(isRunning);
        if (!isRunning) return;
        _doubleTapTime -= Clock.Delta;
        _timeCountDown -= Clock.Delta;
        // At 9.98 s left the floor is 9, so the 10 gives way in the first frame of the count and
        // the 0 stands for the last second. Below 0 the floor is -1, which the clamp shows as 0.
        var seconds = (int)MathF.Floor(_timeCountDown);
        if (seconds < _timeTick)
        {
            _timeTick = Math.Clamp(seconds, 0, CountFrom);
            _txtCountDown.Text = $"{_timeTick}";
            // The last pop is killed and the scale set from the original, so quick taps do not
            // make the number grow step by step.
            _txtCountDown.Node.KillTweens();
            _txtCountDown.Node.Scale = _countDownTextOriginalScale * PopScale;
            _txtCountDown.Node.ScaleTo(_countDownTextOriginalScale, PopTime);
        }
        if (_timeCountDown < 0) ChangeState(_loseState);
    }

    // One tap ends the second, two end the count.
    private void OnTapCountDown()
    {
        // A single tap at 7.4 cuts to 7, and the next frame shows 6. A second within 0.3 s sets 0,
        // and the next update goes on to the lost state.
        _timeCountDown = _doubleTapTime > 0 ? 0 : MathF.Floor(_timeCountDown);
        _doubleTapTime = DoubleTapRate;
    }

    private void EnterLose()
    {
        SoundManager.PlaySound(SoundID.LoseGame);
        EnableReviveButtons(false);
        _animator.Play(HashDictionary.EndTime);
    }

    private void UpdateLose()
    {
        // Waits for the heart and the trucks to go; the flag lets the buttons and the music start
        // once.
        if (_showedBottomUI || _stateTime <= _animator.LengthOf("Endtime")) return;
        _bottomTween.Play();
        _showedBottomUI = true;
        SoundManager.PlayMusic(Songs.Map); // as long as he thinks about it
    }

    private void EnterRevive()
    {
        EnableReviveButtons(false);
        _animator.Play(HashDictionary.ComeBack);
        if (StageDataManager.GetCurrentCheckpoint() is not { } checkpoint) return;
        checkpoint.Purchased = true;
        checkpoint.DieTime--;
        StageDataManager.SaveCheckpoint();
    }

    private void UpdateRevive()
    {
        if (_stateTime <= _animator.LengthOf("ComeBack")) return;
        // The game is told only when the clip has run to its end, and then the screen goes at
        // once.
        MainGame.Instance?.OnRevive();
        Node.DestroyNow();
    }

    private void EnterLeave()
    {
        _bottomCanvasGroup.Interactable = false;
        _bottomTween.PlayBack();
        _animator.Play(HashDictionary.Leave);
    }

    private void UpdateLeave()
    {
        if (_stateTime <= _animator.LengthOf("Leave") || onLeftCallback == null) return;
        onLeftCallback();
        Node.Active = false;
    }

    private void OnWatchAds()
    {
        MainGame.ReviveAds = true;
        AdsManager.ShowRewardedVideo(result =>
        {
            // The result comes later, when the screen may already be gone.
            if (result.IsRewarded() && this.Exists()) ChangeState(_reviveState);
        }, lazyCheck: true);
    }

    private void OnRevivePaid(bool success)
    {
        if (success && this.Exists()) ChangeState(_reviveState);
    }

    private void OnReplay() => LeaveTo(TransitionManager.ReloadScene);
    private void OnMap() => AdsManager.ShowInterstitial(() => LeaveTo(TransitionManager.LoadStageSelection));
    private void OnShop() => AdsManager.ShowInterstitial(() => LeaveTo(MainMenu.LoadShop));

    private void LeaveTo(Action action)
    {
        // Once leaving has begun, a second choice is ignored and the first action stays;
        // UpdateLeave runs it after the clip.
        if (_currentState == _leaveState) return;
        onLeftCallback = action;
        ChangeState(_leaveState);
    }
}
