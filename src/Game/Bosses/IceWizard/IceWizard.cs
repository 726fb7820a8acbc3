/*
 * Steers the wizard's fight with a small state machine. Frame adds to _stateTime and updates the
 * current state; when a state is done it calls NextAction or NextPhase, and both lead through
 * ChangeState to the next one. _stateTime and _step are shared by the states and start from 0 in
 * each. Writing Hp can also move the phase on, in the middle of any fighting state. InitManager
 * must run before StartFight, because the first state already needs the hall.
 */
using System.Numerics;

namespace WildFive;

/// <summary>
/// The last boss. He hides until the hero has come into his hall; then he rises out of the water, drains it, and fights in three phases. A phase
/// is a list of actions that he goes through again and again, resting before and after each. Only behind his shield nothing hurts him.
/// What he does stands in the other files; the hall itself is an <see cref="IceWizardManager"/>.
/// </summary>
public sealed partial class IceWizard(IceWizardConfig config) : Boss
{
    private const float ShakeRadius = 0.1f, ShakeSpeed = 5;

    private MessengerListener? _onLoseGame;
    private IceWizardManager _manager = null!; // set by InitManager
    private Phase _currentPhase;
    /// <summary>
    /// Must hold at least one action while he fights, as NextAction indexes it without a check.
    /// </summary>
    private IceWizardActionConfig[] _phaseActions = [];
    private int _phaseActionIndex;
    private PhaseActionState _phaseActionState;
    private BaseState? _currentState;
    // set when created
    private BaseState _appearState = null!, _changePositionState = null!, _pillarAttackState = null!, _simpleAttackState = null!, _summonState = null!,
        _waterSpellState = null!, _phaseTransitionState = null!, _dieState = null!, _idleState = null!, _multiPillarAttackState = null!;
    private int _step;        // how many steps of the state are done
    private float _stateTime; // s since it began, or since its last step
    private float _idleDuration;

    public enum Phase { None, Appear, P1, P2, P3, Die }

    /// <summary>What comes next in the present action.</summary>
    public enum PhaseActionState { Before, Execute, After }

    public override EnemyType EnemyType => EnemyType.IceWizard;
    public override int ConfigHp => config.TotalHP;
    public override float GunDamageMultiple => config.GunDamageMultiple;
    public override bool SnapGround => false;
    public override bool HasShadow => true;
    public override Vector2 ShadowScale => new(1.6f);
    public override bool Damageable => _currentState != _dieState;

    public override int Hp
    {
        get => base.Hp;
        set
        {
            // The base value is set first, because OnHPChanged reads what is left and may change
            // phase or end the fight at once.
            base.Hp = value;
            OnHPChanged();
        }
    }

    private bool IsFighting => _currentPhase is Phase.P1 or Phase.P2 or Phase.P3;

    public override bool EnableToOverlap(Player player) => true;

    /// <summary>Waits out of sight from now on.</summary>
    public void InitManager(IceWizardManager manager)
    {
        _manager = manager;
        // Far below the point where he will rise; OnEnterAppear brings him to the real start.
        Node.Position = manager.Node.Position + config.AppearStartPosition - new Vector3(0, 1000, 0);
    }

    /// <summary>
    /// Leads from None to Appear. Call it once, since each call moves one phase on.
    /// </summary>
    public void StartFight() => NextPhase();

    public override bool OnDamaged(DamageData3 data)
    {
        if (_currentState == _changePositionState) config.ShieldHitEffect?.Create(data.GetIntersectionCenter(Collider));
        var damage = data.Damage;
        // Worked out before the base call and kept, because the blow itself may change his state.
        // A shielded blow of 10 goes to the base method as 0, so it can still count as a hit
        // without costing health, and is then set back to 10.
        var isShielded = !IsFighting || _currentState == _changePositionState;
        if (isShielded) data.SetDamage(0);
        var taken = base.OnDamaged(data);
        if (taken && isShielded) ShrugOff();
        data.SetDamage(damage); // the hero strikes with the same record again
        return taken;
    }

    protected override void Created()
    {
        base.Created();
        IsResetTrigger = true;
        MessengerListener.Add(ref _onLoseGame, EventID.LoseGame, OnLoseGame);
        Callback nothing = Statics.DefaultCallback;
        _appearState = new(OnEnterAppear, OnUpdateAppear, OnExitAppear);
        _changePositionState = new(OnEnterChangePosition, OnUpdateChangePosition, OnExitChangePosition);
        _pillarAttackState = new(OnEnterPillarAttack, OnUpdatePillarAttack, nothing);
        _simpleAttackState = new(OnEnterSimpleAttack, OnUpdateSimpleAttack, OnExitSimpleAttack);
        _summonState = new(OnEnterSummon, OnUpdateSummon, nothing);
        _waterSpellState = new(OnEnterWaterSpell, OnUpdateWaterSpell, OnExitWaterSpell);
        // Dress is also the exit handler, so he gets the new robe even if the transition is cut
        // short before its first step.
        _phaseTransitionState = new(OnEnterPhaseTransition, OnUpdatePhaseTransition, Dress);
        _dieState = new(OnEnterDie, OnUpdateDie, nothing);
        _idleState = new(OnEnterIdle, OnUpdateIdle, nothing);
        _multiPillarAttackState = new(OnEnterMultiPillarAttack, OnUpdateMultiPillarAttack, nothing);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (MainGameUI.Instance is { } screen) screen.DelayWinUI = config.DieTotalDuration;
        // The speed of the attack clip is worked out from this length in all phases.
        _attackClipLength = Animator.GetLength("Phase1Attack");
        _shield = CreateChild(config.ShieldEffect);
        _shield.SetShow(false);
    }

    protected override void Destroyed()
    {
        MessengerListener.Remove(ref _onLoseGame);
        base.Destroyed();
    }

    /// <summary>
    /// Time is added before the update, so a state's first update already sees one frame's time.
    /// Before StartFight there is no state and nothing else happens.
    /// </summary>
    protected override void Frame()
    {
        _stateTime += Clock.Delta;
        _currentState?.Update();
    }

    private void ChangeState(BaseState state)
    {
        // The old state's exit runs before _step is cleared, as OnExitWaterSpell depends on it,
        // and its time is already 0 by then. This is often called from within an update, so code
        // after such a call must not touch _step or _stateTime: they belong to the new state.
        _stateTime = 0;
        _currentState?.Exit();
        (_currentState, _step) = (state, 0);
        state.Enter();
    }

    // Whether the next step of the state is due, so long after the last one.
    private bool IsOver(float delay)
    {
        // Time beyond the delay is dropped: with a delay of 1 s reached at 1.02 s, the next step
        // starts from 0. A success changes the step, so use this as the guard of a case for one
        // step, where it runs only when that step is current.
        if (_stateTime < delay) return false;
        _stateTime = 0;
        _step++;
        return true;
    }

    // The same, counted since the state began.
    private bool IsReached(float time)
    {
        // _stateTime runs on, so limits of 1 and 3 s fall due 1 and 3 s after the start, where
        // IsOver would give 1 and 4 s.
        if (_stateTime < time) return false;
        _step++;
        return true;
    }

    private void NextPhase()
    {
        if (_currentPhase == Phase.Die) return;
        // Drops what was left of the old phase's action, so that the new list starts with the rest
        // before its first action.
        _phaseActionState = PhaseActionState.Before;
        switch (++_currentPhase)
        {
            case Phase.Appear:
                ChangeState(_appearState);
                break;
            case Phase.P1:
                BeginPhase(1, config.Phase1Actions);
                NextAction();
                break;
            case Phase.P2:
                // The phase number must be set before the state changes, because Dress picks the
                // robe by it.
                BeginPhase(2, config.Phase2Actions);
                ChangeState(_phaseTransitionState);
                break;
            case Phase.P3:
                BeginPhase(3, config.Phase3Actions);
                ChangeState(_phaseTransitionState);
                break;
            default:
                ChangeState(_dieState);
                break;
        }
    }

    private void BeginPhase(int number, IceWizardActionConfig[] actions)
    {
        (_phaseActions, _phaseActionIndex) = (actions, 0);
        Animator?.Set(HashDictionary.Phase, number);
    }

    private void OnHPChanged()
    {
        var left = HPComponent.RemainingPercentage;
        // The test for a fight keeps later writes of Hp from starting his death twice.
        if (IsFighting && left <= 0)
        {
            _currentPhase = Phase.P3; // one great blow may end the phases before it as well
            NextPhase();
        }
        else if ((_currentPhase == Phase.P1 && left < config.Phase2HealthTrigger) || (_currentPhase == Phase.P2 && left < config.Phase3HealthTrigger))
            NextPhase();
    }

    private void NextAction()
    {
        // Read before the index moves on, so the rest after an action uses that action's own
        // delay. For actions A and B the order is: rest before A, A, rest after A, rest before B,
        // B, rest after B, and again from A. _phaseActionState is set ahead of each change, so an
        // interrupted part is not repeated.
        var action = _phaseActions[_phaseActionIndex];
        switch (_phaseActionState)
        {
            case PhaseActionState.Before:
                _phaseActionState = PhaseActionState.Execute;
                Rest(action.DelayBeforeAction);
                break;
            case PhaseActionState.Execute:
                _phaseActionState = PhaseActionState.After;
                ExecuteAction(action);
                break;
            default:
                _phaseActionState = PhaseActionState.Before;
                _phaseActionIndex = (_phaseActionIndex + 1) % _phaseActions.Length;
                Rest(action.DelayAfterAction);
                break;
        }
    }

    /// <summary>
    /// The casts rely on each record's ActionType matching its class; the base record answers
    /// Summon, so a plain one would throw here. The config is stored before ChangeState because the
    /// enter handlers read it at once.
    /// </summary>
    private void ExecuteAction(IceWizardActionConfig action)
    {
        switch (action.ActionType)
        {
            case IceWizardActionType.Summon:
                _summonConfig = (IceWizardActionSummon)action;
                ChangeState(_summonState);
                break;
            case IceWizardActionType.SimpleAttack:
                _simpleAttackConfig = (IceWizardActionSimpleAttack)action;
                ChangeState(_simpleAttackState);
                break;
            case IceWizardActionType.WaterSpell:
                _waterSpellConfig = (IceWizardActionWaterSpell)action;
                ChangeState(_waterSpellState);
                break;
            case IceWizardActionType.PillarAttack:
                _pillarAttackConfig = (IceWizardActionPillarAttack)action;
                ChangeState(_pillarAttackState);
                break;
            case IceWizardActionType.ChangePosition:
                _changePositionConfig = (IceWizardActionChangePosition)action;
                ChangeState(_changePositionState);
                break;
            case IceWizardActionType.MultiPillarAttack:
                _multiPillarAttackConfig = (IceWizardActionMultiPillarAttack)action;
                ChangeState(_multiPillarAttackState);
                break;
        }
    }

    private void Rest(float duration)
    {
        // Even a duration of 0 rests until the next frame, as the idle state is first checked
        // there.
        _idleDuration = duration;
        ChangeState(_idleState);
    }

    private void OnEnterIdle()
    {
        AnimationTrigger = HashDictionary.Idle;
        SetDirectionToPlayer();
    }

    private void OnUpdateIdle()
    {
        // The time runs on while the hero is dead, so a rest that is over by then ends as soon as
        // he lives again.
        if (!Player.Died && _stateTime >= _idleDuration) NextAction();
    }

    // What he was doing is given up; when the hero lives again he goes on with the next step.
    private void OnLoseGame()
    {
        // Changing state runs the exit handler, which clears up the interrupted action. The rise
        // and his death are no fighting phases and play on.
        if (IsFighting) ChangeState(_idleState);
    }
}
