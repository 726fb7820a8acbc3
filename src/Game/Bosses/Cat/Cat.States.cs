/*
 * Holds her states and the flights between attacks. InitStates ties each state to its callbacks
 * for enter, update and exit. Her entrance and each phase change lead to the return state, which
 * brings her to a side and asks for the next action. The attacks build their timelines from
 * Flight, FlyX and FlyY, and some end with AddSideChange. All of them share _isRight, the side she
 * belongs to, from which place, direction of flight and facing follow.
 */
using System.Numerics;

namespace WildFive;

// What she does between her attacks: comes, takes her place, grows wild, and falls.
public sealed partial class Cat
{
    public const float FlyHeight = 6, ReturnHeight = 15, ReturnDuration = 1, ReturnMoveSpeed = 5;
    public const float AppearPosY = 4.32f, AppearDelay = 1.5f, PhaseTransitionIdleDuration = 2;
    public static readonly Vector3 AppearCameraPos = new(1, 3, -10), AppearPlayerStandPos = new(-2.7f, 0, 0); // from the middle of the arena

    private const float FlashFadeIn = 0.8f, FlashFadeOut = 0.3f;

    private static readonly int _standTrigger = Names.Hash("Stand"), _appearTrigger = Names.Hash("Appear"), _beginTrigger = Names.Hash("Begin"),
        _dieTrigger = Names.Hash("Die"), _p1Stand = Names.Hash("P1_Stand");

    // set when she starts
    private BaseState _standState = null!, _appearState = null!, _phaseTransitionState = null!, _returnPositionState = null!, _dieState = null!,
        _summonState = null!, _shootRocketState = null!, _bombingState = null!, _autoGunState = null!, _smashDownState = null!;
    private Tween? _appearSequence, _returnTween;
    /// <summary>
    /// Her side of the arena, not her facing: at rest on the right she looks left.
    /// </summary>
    private bool _isRight = true;

    /// <summary>Which way the other side lies.</summary>
    public float MoveSign => _isRight ? -1 : 1;

    private Vector3 FlyPos => _isRight ? _rightFlyPos : _leftFlyPos;
    private Vector3 OtherFlyPos => _isRight ? _leftFlyPos : _rightFlyPos;

    /// <summary>
    /// Has to run before any ChangeState, since the states are null until then.
    /// </summary>
    private void InitStates()
    {
        _standState = new(OnEnterStand, Statics.DefaultCallback, Statics.DefaultCallback);
        _appearState = new(OnEnterAppear, Statics.DefaultCallback, OnExitAppear);
        _phaseTransitionState = new(OnEnterPhaseTransition, OnUpdatePhaseTransition, () => SetColliderEnabled(true));
        _returnPositionState = new(OnEnterReturnPosition, Statics.DefaultCallback, OnExitReturnPosition);
        _dieState = new(OnEnterDie, Statics.DefaultCallback, Statics.DefaultCallback);
        _summonState = new(OnEnterSummon, Statics.DefaultCallback, OnExitSummon);
        _shootRocketState = new(OnEnterShootRocket, OnUpdateShootRocket, OnExitShootRocket);
        _bombingState = new(OnEnterBombing, Statics.DefaultCallback, () => _bombingTween.SafeKill());
        _autoGunState = new(OnEnterAutoGun, Statics.DefaultCallback, OnExitAutoGun);
        _smashDownState = new(OnEnterSmashDown, OnUpdateSmashDown, OnExitSmashDown);
    }

    private void SwitchSide()
    {
        _isRight = !_isRight;
        LookToCenter();
    }

    private void LookToCenter() => SetDirection(right: !_isRight);

    // Steps of a longer flight. Each one leaves its own trail.
    private Timeline Flight() => new Timeline().OwnedBy(Node);
    /// <summary>
    /// The trail changes when the step begins, not when the flight is put together; otherwise the
    /// last step built would decide it for all.
    /// </summary>
    private Tween FlyX(float x, float seconds) => Node.MoveXTo(x, seconds).Eased(Eases.Linear).OnBegun(() => ShowTrail(FlyFXHorizontal));
    /// <summary>
    /// Heights count from the arena's middle, so FlyHeight means 6 above _centerPos.Y wherever the
    /// arena lies.
    /// </summary>
    private Tween FlyY(float height, float seconds) => Node.MoveYTo(_centerPos.Y + height, seconds).Eased(Eases.Linear).OnBegun(() => ShowTrail(FlyFXVertical));

    // Out of the picture, and down again on the other side.
    private void AddSideChange(Timeline flight, float delay) => flight.Call(() =>
    {
        // First the side, then the place: FlyPos already means the new side in the next line. She
        // waits there at height 15 and then comes down to 6 in 1 s.
        SwitchSide();
        Node.Position = FlyPos with { Y = _centerPos.Y + ReturnHeight };
    }).Rest(delay).Then(FlyY(FlyHeight, ReturnDuration)).Call(NextAction);

    private void OnEnterStand()
    {
        SetAnimationTrigger(_standTrigger);
        ShowTrail(FlyFXIdle);
    }

    private void OnEnterAppear()
    {
        // She can't be touched during her entrance; the exit turns the collider on again.
        SetColliderEnabled(false);
        ShowTrail(FlyFXVertical);
        var camera = CameraManager.Instance!;
        camera.Paused = camera.Lock();
        var place = _centerPos + AppearCameraPos;
        camera.ManualMove(new(place.X, place.Y), AppearDelay, 0, () => camera.UnLock());
        // Waits out the 1.5 s of the camera's move, then as long as the clip lasts, before she
        // goes to her place.
        _appearSequence = Flight().Rest(AppearDelay).Call(() => SetAnimationTrigger(_appearTrigger)).Rest(_appearAnimLength)
            .Call(() => ChangeState(_returnPositionState));
        Player.RunTo(_centerPos.X + AppearPlayerStandPos.X, null);
    }

    private void OnExitAppear()
    {
        _appearSequence.SafeKill();
        SetColliderEnabled(true);
        Animator!.Play(_p1Stand);
        _figure.Drawing = Art.Cat; // anew, or it would glide back from where the last clip has lifted it
        // Sets the node itself to this height, from which the flight of the return state is
        // measured.
        Node.SetPositionY(_centerPos.Y + AppearPosY);
        // Only now does the health bar come up, once the entrance is over.
        MainGameUI.Instance!.ConstructBossHPBar(this, SpriteFactory.IconBoss(Zone));
        Player.Resume();
    }

    private void OnEnterPhaseTransition()
    {
        SetColliderEnabled(false);
        CreateHere(PhaseBeginEffect); // and once more below: twice the splinters
        PlayPhaseFX();
        SetAnimationTrigger(_beginTrigger);
    }

    private void OnUpdatePhaseTransition()
    {
        // This phase has no timeline of its own; the time in the state ends it after 2 s.
        if (_stateTime > PhaseTransitionIdleDuration) ChangeState(_returnPositionState);
    }

    private void OnEnterReturnPosition()
    {
        SetColliderEnabled(false);
        SetAnimationTrigger(_standTrigger);
        CameraManager.Instance!.Paused = false; // from her entrance on
        var flight = Flight();
        var (x, y) = (Node.Position.X, Node.Position.Y - _centerPos.Y);
        // Already at her side or beyond it, she only corrects her height: from 4.32 to 6 at speed
        // 5 takes about 0.34 s.
        if (_isRight ? x >= _rightFlyPos.X : x <= _leftFlyPos.X) flight.Then(FlyY(FlyHeight, Math.Abs(FlyHeight - y) / ReturnMoveSpeed));
        else
        {
            // From anywhere else she leaves at the top, and the configured side counts. From 4.32
            // up to 15 takes about 2.1 s, the way down to 6 another 1.8 s. The jump in X happens
            // at the top, between the two.
            _isRight = !Config.StartLeft;
            flight.Then(FlyY(ReturnHeight, (ReturnHeight - y) / ReturnMoveSpeed)).Call(() => Node.SetPositionX(FlyPos.X))
                .Then(FlyY(FlyHeight, (ReturnHeight - FlyHeight) / ReturnMoveSpeed).OnBegun(() => ShowTrail(FlyFXHorizontal)));
        }
        _returnTween = flight.Call(() =>
        {
            ShowTrail(FlyFXIdle);
            LookToCenter();
            NextAction();
        });
    }

    private void OnExitReturnPosition()
    {
        SetColliderEnabled(true);
        // The flight ends by asking for the next action; broken off, it must not do so from within
        // another state.
        _returnTween.SafeKill();
    }

    private void OnEnterDie()
    {
        ShowTrail(null);
        CreateHere(Config.DieEffect);
        // Her minions go with her, and their spawners are stopped too.
        BossSummon.Instance?.KillAll();
        SetAnimationTrigger(_dieTrigger);
        // Both delays count from the moment she dies, so their two settings decide whether flash
        // or ruin comes first.
        Node.DelayCall(Config.DieFlashDelay, () => EffectManager.ShowMapOverlayFlash(FlashFadeIn, FlashFadeOut));
        Node.DelayCall(Config.DieRuinSpawnDelay, () =>
        {
            // The ruin lies at the height of the arena's middle, however high she was when she
            // fell.
            Config.DieTemplate.CreateWithLocal(Node.Position with { Y = _centerPos.Y }, Direction);
            // The first dust no longer hangs on her node, so hiding the node would leave it
            // behind.
            EnableGroundFX(false);
            Node.Active = false;
        });
    }
}
