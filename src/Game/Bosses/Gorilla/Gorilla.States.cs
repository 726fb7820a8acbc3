/*
 * Runs the boss as a set of states with enter, update and exit callbacks, built once in InitState.
 * Standing is the hub: OnUpdateStand first strikes a hero within reach, else takes the next action
 * from Phase1Action, and those actions lead back to standing, the stone call by way of the stun.
 * OnFixedUpdate adds to _stateTime before it updates the current state. ChangeState zeroes that
 * time, and some states zero it again between their own steps.
 */
using System.Numerics;

namespace WildFive;

// What he does on the ground.
public sealed partial class Gorilla
{
    private const float Percent = 100, SummonMoment = 0.8f; // share of the clip

    private static readonly int _standTrigger = Names.Hash("Stand"), _stand2Trigger = Names.Hash("Stand2"), _summonTrigger = Names.Hash("Summon"),
        _preAttackTrigger = Names.Hash("PreAttack"),
        _attackTrigger = Names.Hash("Attack"), _attackUpTrigger = Names.Hash("AttackUp"), _preBoomerangTrigger = Names.Hash("PreBoomerang"),
        _boomerangTrigger = Names.Hash("Boomerang"),
        _getBoomerangTrigger = Names.Hash("GetBoomerang"), _dieTrigger = Names.Hash("Die");

    private BaseState _currentState = null!, _standState = null!, _meleeAttackState = null!, _rangedAttackState = null!, _dieState = null!,
        _summonState = null!, _preAttackState = null!,
        _jokeState = null!, _callStoneState = null!, _stonedState = null!, _jumpState = null!; // all set when he starts
    private float _meleeAnimLength, _meleeUpAnimLength, _jokeAnimLength, _catchAnimLength, _summonAnimLength, _preJumpAnimLength, _jumpAnimLength; // s
    /// <summary>
    /// _stateTime counts up from the last change or step, while _meleeRateTime and _phaseCD count
    /// down. _totalStandTime is only ever added to, so StandTime holds back the first action and
    /// none after it.
    /// </summary>
    private float _stateTime, _totalStandTime, _meleeRateTime, _phaseCD, _jokeTime, _meleeLifeTime, _meleeBulletTime;                             // s
    private int _currentPhaseIndex;
    private bool _joked, _isMeleeAttackUp, _isMeleeAttacked, _summoned, _isReady, _isThrowedBoomerang, _isCatchedBoomerang;

    /// <summary>
    /// Must run before InitState, whose first Enter may go on to the joke and read its clip length.
    /// </summary>
    private void InitClipLength()
    {
        float LengthOf(string clip) => Animator.GetLength(clip);
        _meleeAnimLength = LengthOf("StandAttack");
        _meleeUpAnimLength = LengthOf("StandAttackUp");
        _jokeAnimLength = LengthOf("Stand2");
        _catchAnimLength = LengthOf("GetBoomerang");
        (_summonAnimLength, _preJumpAnimLength, _jumpAnimLength) = (LengthOf("Summon"), LengthOf("PreJump"), LengthOf("Jump"));
    }

    private void InitState()
    {
        Callback nothing = Statics.DefaultCallback;
        _standState = new(OnEnterStand, OnUpdateStand, nothing);
        _preAttackState = new(() => SetAnimationTrigger(_preAttackTrigger), () => ChangeAfter(config.MeleeDelayTime, _meleeAttackState), nothing);
        _meleeAttackState = new(OnEnterMelee, OnUpdateMelee, () => _meleeRateTime = config.MeleeRate);
        _jokeState = new(OnEnterJoke, () => ChangeAfter(_jokeTime, _standState), nothing);
        _summonState = new(OnEnterSummon, OnUpdateSummon, nothing);
        _rangedAttackState = new(OnEnterRanged, OnUpdateRanged, nothing);
        _callStoneState = new(OnEnterCallStone, OnUpdateCallStone, nothing);
        _stonedState = new(OnEnterStoned, OnUpdateStoned, () => _stunEffect.Active = false);
        _jumpState = new(OnEnterJump, OnUpdateJump, OnExitJump);
        _dieState = new(OnEnterDie, OnUpdateDie, nothing);
        // Set directly, since ChangeState would call Exit on a state that is still null.
        _currentState = _standState;
        _currentState.Enter();
    }

    // Nothing wakes the dead.
    private void ChangeState(BaseState state)
    {
        if (_currentState == _dieState) return;
        _stateTime = 0;
        // Exit runs while _currentState is still the old state, Enter after the switch. That lets
        // an Enter call ChangeState itself, as OnEnterStand does.
        _currentState.Exit();
        _currentState = state;
        state.Enter();
    }

    private void ChangeAfter(float time, BaseState state)
    {
        if (_stateTime > time) ChangeState(state);
    }

    private void OnEnterStand()
    {
        SetDirectionToPlayer();
        // Drawn at the first stand only, as _joked then stays set. A JokeChance of 0.3 compares 30
        // with the draw; 0 is above no draw from 0 up, so he does not joke.
        var jokes = !_joked && config.JokeChance * Percent > Chance.Whole(0, 101);
        _joked = true;
        if (jokes) ChangeState(_jokeState);
        else if (AnimationTrigger != _standTrigger) SetAnimationTrigger(_standTrigger);
    }

    private void OnUpdateStand()
    {
        if (!Enabled) return; // the hero has lost
        _totalStandTime += Clock.Delta;
        if (CheckAttack()) return;
        // Runs down only while he stands, so time spent in other states does not shorten the wait.
        if (_phaseCD >= 0) _phaseCD -= Clock.Delta;
        if (!_appearActing && _totalStandTime >= config.StandTime) PlayNextPhase();
    }

    private bool CheckAttack()
    {
        // Set to MeleeRate when a blow ends and run down by OnFixedUpdate, whatever state he is
        // in.
        if (_meleeRateTime > 0) return false;
        // Where the ranges overlap the near one wins; the upward blow needs the hero in
        // MeleeUpRange alone.
        var isNear = Player.IsOverlap(Node, config.MeleeRange);
        if (!isNear && !Player.IsOverlap(Node, config.MeleeUpRange)) return false;
        _isMeleeAttackUp = !isNear;
        ChangeState(_preAttackState);
        return true;
    }

    // The delay of an action is the time that he stands before it.
    private void PlayNextPhase()
    {
        if (_phaseCD > 0) return;
        if (StateOf(config.Phase1Action[_currentPhaseIndex].Action) is { } state) ChangeState(state);
        // Moves on even if the action has no state, so such an entry just uses up its turn. The
        // wait set next is that of the coming entry: after entry 0 it is entry 1's, 1 s; after
        // entry 6, (6 + 1) % 7 = 0 gives 1.5 s. An empty list would fail here.
        _currentPhaseIndex = (_currentPhaseIndex + 1) % config.Phase1Action.Length;
        _phaseCD = config.Phase1Action[_currentPhaseIndex].Delay;
    }

    private BaseState? StateOf(GorillaAction action) => action switch
    {
        GorillaAction.SummonMinion => _summonState,
        GorillaAction.ThrowBoomerang => _rangedAttackState,
        GorillaAction.SummonRock => _callStoneState,
        GorillaAction.ChangePosition => _jumpState,
        _ => null,
    };

    private void OnEnterMelee()
    {
        SetDirectionToPlayer();
        (_meleeLifeTime, _meleeBulletTime) = _isMeleeAttackUp ? (_meleeUpAnimLength, config.MeleeUpBulletTime) : (_meleeAnimLength, config.MeleeBulletTime);
        SetAnimationTrigger(_isMeleeAttackUp ? _attackUpTrigger : _attackTrigger);
        _isMeleeAttacked = false;
    }

    private void OnUpdateMelee()
    {
        // The flag keeps it to one bullet per blow. _stateTime is not zeroed, so the hold below is
        // counted from the start of the state: clip length plus 0.3 s.
        if (!_isMeleeAttacked && _stateTime > _meleeBulletTime)
        {
            _isMeleeAttacked = true;
            PlayEffect(_isMeleeAttackUp ? EffectFactory.StandAttackUp : EffectFactory.StandAttack, Direction);
            BulletManager.CreateEnemyBullet(_isMeleeAttackUp ? config.MeleeUpBullet : config.MeleeBullet, Node.Position, this, Direction);
        }
        ChangeAfter(_meleeLifeTime + config.MeleeHoldTime, _standState);
    }

    private void OnEnterJoke()
    {
        // During the entrance this state is his roar, played with the summon clip. AppearBoss
        // times the health bar and StartFight by that clip's length.
        SetAnimationTrigger(_appearActing ? _summonTrigger : _stand2Trigger);
        _jokeTime = _appearActing ? _summonAnimLength : _jokeAnimLength;
    }

    private void OnEnterSummon()
    {
        SetAnimationTrigger(_summonTrigger);
        _summoned = false;
    }

    private void OnUpdateSummon()
    {
        // Tested before the exit below, so the minions still come if one long update jumps past
        // the end of the clip.
        if (!_summoned && _stateTime >= SummonMoment * _summonAnimLength)
        {
            _summoned = true;
            BossSummon.Instance?.Summon(forceSummon: false);
        }
        if (_stateTime >= _summonAnimLength) ChangeState(_standState);
    }

    private void OnEnterRanged()
    {
        _isReady = _isThrowedBoomerang = _isCatchedBoomerang = false;
        SetAnimationTrigger(_preBoomerangTrigger);
    }

    private void OnUpdateRanged()
    {
        if (!_isThrowedBoomerang) PrepareThrow();
        // OverallProgress is 0 on the way out, so this waits for the turn and then for more than
        // 0.9 of the way back. The boomerang drops its tween at the end, so the next throw starts
        // from 0 again.
        if (_isThrowedBoomerang && !_isCatchedBoomerang && _boomerang.OverallProgress > config.BoomerangCatchMoment)
        {
            (_stateTime, _isCatchedBoomerang) = (0, true);
            SetAnimationTrigger(_getBoomerangTrigger);
            PushOut(reverse: false);
        }
        if (_isCatchedBoomerang && _stateTime >= _catchAnimLength) ChangeState(_standState);
    }

    private void PrepareThrow()
    {
        // Two waits, each from zero: 0.6 s to get ready, then 0.18 s into the throwing clip, so it
        // leaves his hand about 0.78 s after he began.
        if (!_isReady && _stateTime >= config.RangedReadyTime)
        {
            (_stateTime, _isReady) = (0, true);
            SetAnimationTrigger(_boomerangTrigger);
        }
        if (!_isReady || _stateTime < config.RangedBulletTime) return;
        (_stateTime, _isThrowedBoomerang) = (0, true);
        // The sign mirrors X alone: at -1 the offset (1.6, 0.9) becomes (-1.6, 0.9).
        _boomerang.Throw(Node.Position + config.BoomerangOffset * new Vector3(Direction.Sign(), 1, 1), Direction);
        PushOut(reverse: false);
    }

    private void OnEnterDie()
    {
        // Stones, boomerang and minions run on without his states, so they are ended here.
        BossStone.Instance?.ClearStone();
        _boomerang.Disappear();
        BossSummon.Instance?.KillAll();
        SetAnimationTrigger(_dieTrigger);
        SetDirectionToPlayer();
    }

    private void OnUpdateDie()
    {
        // Counted from his death, as ChangeState zeroed the time and lets no other state follow.
        if (_stateTime > DieDisappearTime) Node.Destroy();
    }
}
