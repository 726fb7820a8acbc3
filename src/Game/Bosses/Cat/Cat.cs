/*
 * Runs the fight as phases, each a list of actions that repeats, with a state for each action.
 * StartBoss begins the first phase; NextAction then lets her stand for a delay and enters the next
 * action's state, which calls NextAction again when it is done, as the summoning does. Setting Hp
 * can cut in at any moment through OnHPChanged and begin another phase. OnStart has to run before
 * StartBoss, since it makes the states and the pools.
 */
using System.Numerics;

namespace WildFive;

/// <summary>
/// Flies over her arena in a machine. In each phase she does what her <see cref="CatConfig"/> lists, one thing after the other, each from the side where
/// the last one has left her; when her health runs low the next phase begins.
/// </summary>
public sealed partial class Cat : Boss
{
    /// <summary>
    /// The order counts: NextPhase adds one, and IsFighting compares with None and Die.
    /// </summary>
    public enum Phase { None, Appear, P1, P2, P3, Die }

    private const int Zone = 3, Rockets = 2, Bombs = 4, AutoBullets = 5; // ready from the beginning

    /// <summary>
    /// Bullets reach their settings and their attacker through this, so a cat must have been
    /// created before one is used.
    /// </summary>
    private static Cat? _instance;

    private Vector3 _centerPos, _rightFlyPos, _leftFlyPos;
    private Phase _phase;
    private int _phaseActionIndex;
    private Tween? _phaseDelayTween;
    private BaseState? _currentState;
    private float _stateTime; // s

    /// <summary>The one that was created last.</summary>
    public static Cat Instance => _instance!;

    public required CatConfig Config { get; init; }

    public override EnemyType EnemyType => EnemyType.Cat;
    public override int ConfigHp => Config.TotalHP;
    public override bool SnapGround => false;

    public override int Hp
    {
        get => base.Hp;
        set
        {
            // Stored first, because OnHPChanged reads the new share from HPComponent.
            base.Hp = value;
            OnHPChanged();
        }
    }

    private bool IsFighting => _phase is > Phase.None and < Phase.Die;

    /// <summary>He runs through below her.</summary>
    public override bool EnableToOverlap(Player player) => true;

    /// <summary>The hero has come in.</summary>
    public void StartBoss()
    {
        if (!Died) InitPhase();
    }

    public override bool OnDamaged(DamageData3 data)
    {
        // She takes no damage while she enters, changes phase or returns to her place, so a blow
        // cannot push her into a further phase in the middle of a transition.
        if (IsCurrent(_phaseTransitionState, _returnPositionState, _appearState))
        {
            ShrugOff();
            return false;
        }
        if (!base.OnDamaged(data)) return false;
        PlayHitEffect();
        if (Config.HitEffect is { } effect) PlayEffect(effect, data.GetIntersectionCenter(Collider));
        return true;
    }

    public override void OnPlayerRevived()
    {
        // Undoes OnLoseGame. The action that was cut off is not resumed, and _phaseActionIndex
        // stays as it was.
        Enabled = true;
        if (IsFighting) ChangeState(_returnPositionState);
        base.OnPlayerRevived();
    }

    // She flashes in her own way.
    protected override void PlayDamagedEffect() { }

    protected override void Created()
    {
        base.Created();
        _instance = this;
        Messenger.AddListener(EventID.LoseGame, OnLoseGame);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Where she was placed is taken as the middle of the arena at ground level. With the
        // default width of 15 her two hovering places lie 7.5 to either side.
        _centerPos = Node.Position;
        _leftFlyPos = _centerPos + new Vector3(-Config.ArenaWidth / 2, FlyHeight, 0);
        _rightFlyPos = _centerPos + new Vector3(Config.ArenaWidth / 2, FlyHeight, 0);
        InitLook();
        InitStates();
        _rocketPool = new(Config.RocketTemplate, Rockets);
        _bombPool = new(Config.BombTemplate, Bombs);
        _autoBulletPool = new(Config.AutoBulletTemplate, AutoBullets);
        if (MainGameUI.Instance is { } ui) ui.DelayWinUI = Config.DieTotalDuration;
        _isRight = !Config.StartLeft;
        Node.Position = FlyPos with { Y = _centerPos.Y };
        LookToCenter();
    }

    protected override void Frame()
    {
        // Counted before the update, so a state's first Update sees one frame's time and not zero.
        _stateTime += Clock.Delta;
        _currentState?.Update();
    }

    // Her arena, and where the hero must be for her to drop
    protected override void ShowShapes()
    {
        GizmosHelper.DrawHLine(_centerPos.Y, _centerPos.X - Config.ArenaWidth / 2, _centerPos.X + Config.ArenaWidth / 2, Colour.White);
        GizmosHelper.DrawAttackRange(Node, Config.SmashDownDetectRange, MyColor.Detect);
    }

    private void ChangeState(BaseState state)
    {
        _stateTime = 0;
        _currentState?.Exit();
        _currentState = state;
        // Must stay last: Enter may change the state again, as a refused summoning does, and
        // anything after it would then act on the wrong state.
        state.Enter();
    }

    private bool IsCurrent(params ReadOnlySpan<BaseState> states) => _currentState != null && states.Contains(_currentState);

    private void InitPhase()
    {
        // StartPhase is the phase before the first, so None leads to Appear and Appear straight to
        // P1.
        _phase = Config.StartPhase;
        NextPhase();
    }

    private void NextPhase()
    {
        if (_phase != Phase.Die) BeginPhase(_phase + 1);
    }

    private void BeginPhase(Phase phase)
    {
        _phase = phase;
        _phaseActionIndex = 0;
        // Otherwise an action still waiting from the old phase would break into the new one.
        _phaseDelayTween.SafeKill();
        if (phase is Phase.P1 or Phase.P2 or Phase.P3) DressFor(phase);
        if (phase == Phase.P1) NextAction();
        else ChangeState(phase == Phase.Appear ? _appearState : phase == Phase.Die ? _dieState : _phaseTransitionState);
    }

    // One blow may be enough for all that she has left, whatever phase it is.
    private void OnHPChanged()
    {
        if (_phase == Phase.Die) return;
        // Of 1500 health, 66 percent is 990, so 989 ends P1. A blow from P1 down to 20 percent
        // still leads only to P2; the next change of health then leads to P3.
        var share = HPComponent.NormalizedCount * 100;
        if (HPComponent.IsEmpty) BeginPhase(Phase.Die);
        else if ((_phase == Phase.P1 && share < Config.Phase2HealthTrigger) || (_phase == Phase.P2 && share < Config.Phase3HealthTrigger)) NextPhase();
    }

    private void NextAction()
    {
        if (_phase == Phase.Appear) NextPhase();
        else if (IsFighting) ExecutePhaseAction(ByPhase(Config.Phase1Actions, Config.Phase2Actions, Config.Phase3Actions));
    }

    private T ByPhase<T>(T p1, T p2, T p3) => _phase == Phase.P1 ? p1 : _phase == Phase.P2 ? p2 : p3;

    private void ExecutePhaseAction(CatConfig.PhaseAction[] actions)
    {
        ChangeState(_standState);
        // The index is read when the delay ends and moves on only after the action has been
        // entered. An action that gives up at once is therefore skipped, not repeated. With six
        // actions, index 5 goes back to 0; an empty list would fail here.
        _phaseDelayTween = Node.DelayCall(actions[_phaseActionIndex].Delay, () =>
        {
            ExecuteAction(actions[_phaseActionIndex].Action);
            _phaseActionIndex = (_phaseActionIndex + 1) % actions.Length;
        });
    }

    private void ExecuteAction(CatConfig.CatAction action) => ChangeState(action switch
    {
        CatConfig.CatAction.Summon => _summonState,
        CatConfig.CatAction.ShootRocket => _shootRocketState,
        CatConfig.CatAction.Bombing => _bombingState,
        CatConfig.CatAction.AutoGun => _autoGunState,
        _ => _smashDownState,
    });

    // She waits in the air until he lives again.
    private void OnLoseGame()
    {
        if (!IsFighting) return;
        // The delay belongs to no state, so ChangeState would not stop it and she would attack
        // again.
        _phaseDelayTween.SafeKill();
        ChangeState(_standState);
        Enabled = false;
    }
}
