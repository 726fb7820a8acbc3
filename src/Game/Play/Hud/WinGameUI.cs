/*
 * Leads through the win screen as a chain of states: arrive, fly the new stars, count the strength
 * bonus, idle, double the coins if that is due, and leave. ChangeState swaps the state and resets
 * _stateTime, and Frame updates the current one. Arrive and Leave end by time, the stars and the
 * bonus by their tweens or, for the bonus, by a click. The buttons work only once the bottom panel
 * has slid in; the way that is chosen waits in _leaveCallback until the Leave clip is over.
 */
using System.Numerics;

namespace WildFive;

/// <summary>
/// The stage is won: new stars fly to the level, what is left of the hero's strength turns into coins, and the way leads on. The coins are saved
/// already.
/// </summary>
public sealed partial class WinGameUI : Component, IKeyEventListener
{
    public const float StarAppearTime = 0.3f, StarCollectDuration = 0.8f, TimeBetweenStar = 0.3f, DelayBeforeLevelUp = 1, DelayBeforePlusBonus = 1.5f; // s

    private const float BonusCoinAdsDelay = 0.5f, BonusCoinAdsDuration = 1.5f, PlayerBonusDelay = 0.5f, PlayerBonusMinDuration = 0.5f,
        PlayerBonusMaxDuration = 1.5f; // s
    private const float SlideWay = 400, SlideTime = 0.4f, TrailBend = 3; // units; s; world units

    private readonly BaseState _arriveState, _plusStarState, _plusBonusState, _bonusAdsState, _idleState, _leaveState;
    private BaseState _currentState;
    private float _stateTime, _arriveAnimLength, _leaveAnimLength; // s
    private Tween _bottomTween = null!, _topTween = null!; // set when created
    private Timeline? _plusBonusSequence, _bonusAdsSequence;
    /// <summary>
    /// Set once a video has paid; OnBottomShown then offers no second doubling.
    /// </summary>
    private bool _doubleCoinRewarded;
    private Action? _leaveCallback;

    public WinGameUI()
    {
        // The lambda reads _animator only when the state ends, since the template sets the field
        // after this constructor has run.
        _arriveState = new(EnterArrive, UpdateArrive, () => _animator.Play(HashDictionary.AfterGetStars));
        _plusStarState = new(EnterPlusStar, Statics.DefaultCallback, Statics.DefaultCallback);
        _plusBonusState = new(EnterPlusBonus, UpdatePlusBonus, Statics.DefaultCallback);
        _idleState = new(EnterIdle, Statics.DefaultCallback, Statics.DefaultCallback);
        _bonusAdsState = new(EnterBonusAds, UpdateBonusAds, Statics.DefaultCallback);
        _leaveState = new(EnterLeave, UpdateLeave, Statics.DefaultCallback);
        _currentState = _arriveState;
    }

    public Button WayOn => _btnNextStage;

    private static MainGame? Game => MainGame.Instance;
    private static CurrencyBar? CoinBar => MainGameUI.Instance?.CoinBar;

    public void OnUpdateKey()
    {
        if (KeyManager.BackPressed) OnNext();
    }

    protected override void Created()
    {
        if (Game is not { } game) return;
        _starBar.SetUI(game.LastPCLevel, game.LastPCStar, game.LastPCNextLevelStar);
        // Y points up, so the top panel waits 400 above its place and the bottom one 400 below.
        _topTween = Slide(_topUI, SlideWay);
        // Locked when the slide begins and when it is rewound; only its end, in OnBottomShown,
        // unlocks the buttons.
        _bottomTween = Slide(_bottomUI, -SlideWay).OnBegun(() => _canvasGroup.Interactable = false).OnDone(OnBottomShown)
            .OnRewound(() => _canvasGroup.Interactable = false);
        (_arriveAnimLength, _leaveAnimLength) = (_animator.LengthOf("Arrive"), _animator.LengthOf("Leave"));
        InitUI();
        KeyManager.AddListener(this);
        _truckAdsButton.Enabled = false;
        // Entered directly, because ChangeState would first call Exit on this very state and so
        // play the next clip.
        _currentState.Enter();
    }

    protected override void Frame()
    {
        _stateTime += Clock.Delta;
        _currentState.Update();
    }

    protected override void Destroyed()
    {
        KeyManager.RemoveListener(this);
        // The bonus timelines are null if their states were never entered.
        Tween?[] running = [_topTween, _bottomTween, _plusBonusSequence, _bonusAdsSequence];
        foreach (var tween in running) tween.SafeKill();
    }

    private static string BonusText(int coins) => coins > 0 ? $"+{coins}" : $"{coins}";

    /// <summary>
    /// Takes the panel's present place as the goal, moves it away and returns a tween that is kept
    /// and paused, so that the same one can play forward on entry and back on leaving. The panel is
    /// switched on when the slide begins and off when it is rewound.
    /// </summary>
    private static Tween Slide(Widget panel, float from)
    {
        var y = panel.LocalPosition.Y;
        panel.LocalPosition += new Vector3(0, from, 0);
        return panel.MoveLocalYTo(y, SlideTime).Eased(Eases.OutBack).Kept().Paused().OnBegun(() => panel.Active = true).OnRewound(() => panel.Active = false);
    }

    private void InitUI()
    {
        // Either condition is enough to hide both restart and shop: a shop step below 2, or zone 1
        // and stage 1 as the newly unlocked pair.
        var isFirst = GamePrefs.UnlockShop < 2 || (GamePrefs.NewUnlockZone, GamePrefs.NewUnlockStage) == (1, 1);
        _btnRestart.Node.Active = _shopButtonRoot.Active = !isFirst;
        if (!isFirst) Templates.ShopButton.Copy(_shopButtonRoot).Get<ShopButton>()!.Construct(OnShop);
        _truckAdsButton.Button!.Clicked += OnDoubleCoin;
        _btnRestart.Clicked += OnRestart;
        _btnNextStage.Clicked += OnNext;
        // Stays off until EnterIdle starts the slide, which switches it on.
        _bottomUI.Active = false;
        if (MainGame.MainPlayer is { } hero)
        {
            _hpBar.InitInfoBar(hero.Hp, hero.TotalHp, Configs.HPPerSeed, -1);
            _manaBar.Node.Active = hero.TotalMana > 0;
            if (hero.TotalMana > 0) _manaBar.InitInfoBar(hero.Mana, hero.TotalMana, Configs.ManaPerSeed, -1);
        }
        _txtBonusCoin.Text = BonusText(0);
        var had = Star.BeginStarFlag.Count();
        for (var i = 0; i < _starAppears.Length; i++)
        {
            // With one star from before, the first stands at full size and the others at 0, from
            // where FlyStar lets them grow.
            _starAppears[i].Scale = new Vector2(i < had ? 1 : 0);
            _starAppearParticles[i].Active = false;
        }
    }

    private void ChangeState(BaseState state)
    {
        _stateTime = 0;
        _currentState.Exit();
        // Set before Enter, because Enter may change the state again: EnterPlusStar goes straight
        // on to the bonus when no star is new.
        _currentState = state;
        state.Enter();
    }

    private void EnterArrive()
    {
        _topTween.Play();
        _animator.Play(HashDictionary.Arrive);
    }

    private void UpdateArrive()
    {
        if (_stateTime > _arriveAnimLength) ChangeState(_plusStarState);
    }

    private void EnterPlusStar()
    {
        var (had, has) = (Star.BeginStarFlag.Count(), Star.CollectedStarFlag.Count());
        if (had == has)
        {
            ChangeState(_plusBonusState);
            return;
        }
        var stars = new Timeline().OwnedBy(Node);
        var start = 0f;
        for (var i = had; i < has; i++)
        {
            // The gaps grow, because the step itself is added up: three new stars start at 0, 0.3
            // and 0.9 s.
            start += (i - had) * TimeBetweenStar;
            stars.At(start, FlyStar(_starAppears[i], _starAppearParticles[i]));
        }
        stars.OnDone(() => Node.DelayCall(DelayBeforeLevelUp, OnStarsLanded));
    }

    private Timeline FlyStar(Widget icon, Node burst)
    {
        // The trail is made now, with the whole timeline, but stays off until its star has grown.
        // A star takes 0.3 s to appear and 0.8 s to fly, so it is counted 1.1 s after its start.
        var trail = EffectFactory.FXStarTrail.Copy(Node);
        trail.Position = icon.Position;
        trail.Active = false;
        var (from, to) = (trail.Position, _starBar.Node.Position);
        // A random control point near the start gives each trail its own bend.
        var control = from + new Vector3(Chance.InCircle() * TrailBend, 0);
        return new Timeline().Call(() =>
            {
                burst.Active = true;
                SoundManager.PlaySound(SoundID.PopStar);
            })
            .Then(icon.ScaleTo(1, StarAppearTime).Eased(Eases.OutBack)).Call(() => trail.Active = true)
            .Then(trail.QuadBezierTo(to, control, StarCollectDuration)).Call(() =>
            {
                trail.Destroy();
                _starBar.PlusAStar();
            });
    }

    private void OnStarsLanded()
    {
        // With no level gained the bonus follows after a pause; otherwise it waits until the
        // level-up popup is closed.
        if (Game is not { } game || game.LastPCLevel >= GamePrefs.PlayerLevel)
        {
            Node.DelayCall(DelayBeforePlusBonus, () => ChangeState(_plusBonusState));
            return;
        }
        _starBar.PlayBarLevelUp(() =>
        {
            // The popup may close when this screen is already gone. If it is still there, the bar
            // has to be switched on again, since PlayBarLevelUp left it hidden.
            if (!this.Exists()) return;
            _starBar.UpdateUI();
            _starBar.Node.Active = true;
            CoinBar?.AddSpread(MainGame.PlayerLevelUpBonusCoin, Node.Position);
            Node.DelayCall(DelayBeforePlusBonus, () => ChangeState(_plusBonusState));
        });
    }

    // His bars run empty while the coins fly out of them.
    private void EnterPlusBonus()
    {
        if (Game is not { } game || MainGame.MainPlayer is not { } hero) return;
        // More strength left means a longer count: shares of 0.8 and 0.4 average 0.6, which gives
        // 1.1 s between the limits of 0.5 and 1.5.
        var share = Math.Clamp((hero.RemainingHpPercentage + hero.RemainingManaPercentage) * 0.5f, 0, 1);
        var duration = float.Lerp(PlayerBonusMinDuration, PlayerBonusMaxDuration, share);
        _plusBonusSequence = new Timeline()
            .At(0, CoinBar?.AddFollow(game.PlayerHPBonusCoin, _hpBonusStartTarget, PlayerBonusDelay, duration))
            .At(0, CoinBar?.AddFollow(game.PlayerManaBonusCoin, _manaBonusStartTarget, PlayerBonusDelay, duration))
            .At(0, Tween.Value(1, 0, duration, left => ShowBars(game.LastPCHP * left, game.LastPCMana * left)).Eased(Eases.Linear).OnDone(EndPlusBonus));
    }

    private void ShowBars(float hp, float mana)
    {
        _hpBar.ChangeValue(hp);
        // Without mana at the win the bar was not needed, so it is left alone.
        if (Game?.LastPCMana > 0) _manaBar.ChangeValue(mana);
    }

    // A click or Return ends the count.
    private void UpdatePlusBonus()
    {
        if (!Input.PrimaryPressed && !KeyManager.EnterPressed) return;
        _plusBonusSequence?.Complete();
        CoinBar?.ForceStopUpdateResource();
        EndPlusBonus();
    }

    private void EndPlusBonus()
    {
        ShowBars(0, 0);
        // Both the end of the count and a click come here, and completing the timeline may bring
        // both at once. The check lets only the first move on.
        if (_currentState == _plusBonusState) ChangeState(_idleState);
    }

    private void EnterIdle()
    {
        _bottomTween.Restart();
        _txtBonusCoin.Text = BonusText(Game?.PlayerTotalBonusCoin ?? 0);
    }

    private void OnBottomShown()
    {
        // From here on the buttons work. Whoever owns DoubleCoin goes straight to the doubled
        // count; everyone else gets the truck button.
        _canvasGroup.Interactable = true;
        if (_doubleCoinRewarded) return;
        _truckAdsButton.Enabled = !GamePrefs.DoubleCoin;
        if (GamePrefs.DoubleCoin) ChangeState(_bonusAdsState);
        else if (_truckAdsButton.WasPressed) OnDoubleCoin(); // as it came
    }

    /// <summary>
    /// NotReady leaves the button on for another try. Any other result takes it away, but only a
    /// rewarded one doubles the coins.
    /// </summary>
    private void OnDoubleCoin() => AdsManager.ShowRewardedVideo(result =>
    {
        if (result == VideoAdsResult.NotReady) return;
        _truckAdsButton.Enabled = false;
        if (!result.IsRewarded()) return;
        _doubleCoinRewarded = true;
        ChangeState(_bonusAdsState);
    }, lazyCheck: true);

    private void EnterBonusAds()
    {
        // Read before DoubleCoins, so that the count shows the bonus as it stood. The save comes
        // before the coins fly, so it does not depend on the animation running to its end.
        var bonus = Game?.PlayerTotalBonusCoin ?? 0;
        Game?.DoubleCoins(); // for a video; whoever has bought it was paid when he won
        GameDataManager.SaveLocal();
        _bonusAdsSequence = new Timeline().At(0, CoinBar?.AddFollow(bonus, _coinAdsStartTarget, BonusCoinAdsDelay, BonusCoinAdsDuration))
            .At(0, Tween.Count(bonus, 0, BonusCoinAdsDuration, left => _txtBonusCoin.Text = BonusText(left)).Eased(Eases.Linear));
    }

    private void UpdateBonusAds()
    {
        // A click only jumps to the end of the count; the state stays until a button leads away.
        // Once the timeline is no longer alive, clicks do nothing here.
        if (!Input.PrimaryPressed || _bonusAdsSequence is not { Alive: true }) return;
        _bonusAdsSequence.Kill(complete: true);
        CoinBar?.ForceStopUpdateResource();
    }

    private void EnterLeave()
    {
        // Both slides run backwards, and each panel is switched off when its slide is fully
        // rewound.
        _topTween.PlayBack();
        _bottomTween.PlayBack();
        _canvasGroup.Interactable = false;
        _truckAdsButton.Enabled = false;
        _animator.Play(HashDictionary.Leave);
    }

    private void UpdateLeave()
    {
        // The chosen scene is loaded only after the Leave clip has run its 0.5 s.
        if (_stateTime <= _leaveAnimLength) return;
        _leaveCallback?.Invoke();
        Node.Active = false;
    }

    private void OnNext() => LeaveBy(_btnNextStage, TransitionManager.LoadStageSelection);
    private void OnRestart() => LeaveBy(_btnRestart, TransitionManager.ReloadScene);
    /// <summary>
    /// Looked up at the click, because InitUI copies the shop button in later. OnShop is wired only
    /// together with that copy, so the button is there to be found.
    /// </summary>
    private void OnShop() => LeaveBy(_shopButtonRoot.Below<Button>()!, MainMenu.LoadShop);

    // Once, and not before a video has paid: whoever is on his way is not called back.
    private void LeaveBy(Button button, Action action)
    {
        // The back key comes through here too, by way of OnNext, so it can't leave before the Next
        // button is clickable.
        if (!button.IsClickable || _currentState == _leaveState || AdsManager.IsShowingAds) return;
        // The state changes only when the interstitial calls back; the action itself is kept for
        // UpdateLeave.
        AdsManager.ShowInterstitial(() =>
        {
            _leaveCallback = action;
            ChangeState(_leaveState);
        });
    }
}
