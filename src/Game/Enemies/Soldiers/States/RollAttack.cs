/*
 * Attacks at once when the hero is in reach, and otherwise rolls along the platform, with or
 * without a preparation first. OnEnter picks the opening; OnUpdate then steps the attack, the roll
 * or the preparation, in that order of precedence. A finished roll ends in EndRoll, which turns
 * him to the hero and resets him. _rollRate holds the pause before the next roll.
 */
namespace WildFive.SoldierStates;

/// <summary>Rolls over the hero.</summary>
public sealed class RollAttack : ReachingAttack
{
    private Emitter? _rollParticleSystem;
    private Callback _endRoll = null!; // made at the start
    private float _rollRate, _time; // s
    private bool _isRolling, _isRollAttacked;

    public override bool CanBeOverlaped => _isRolling;
    public override bool CanBeGrabbed => base.CanBeGrabbed && !_isRolling;
    /// <summary>
    /// In reach the attack itself must be ready; out of reach it is the roll that must be possible.
    /// </summary>
    public override bool IsReady => IsPlayerInReach() ? Attack.IsReady : CanRoll();
    protected override float Reach => Data.AttackDistance;

    private RollAttackData Data => Config.RollAttackData;
    /// <summary>
    /// Cut short at the border: with a set distance of 5 and 3 left on the platform he rolls 3.
    /// </summary>
    private float RollDistance => Math.Min(Data.RollDistance, Owner.DistanceToPlatformBorder);

    public override void OnEnter()
    {
        base.OnEnter();
        (_isRolling, _time) = (false, 0);
        if (IsPlayerInReach()) BeginAttack();
        else if (Data.PrepareTime.Random is > 0 and var time)
        {
            (AnimationTrigger, _time) = (TriggerHelper.PrepareRoll, time);
            PlayRollEffect();
        }
        else if (CanRoll()) Roll(isPrepared: false);
        else Owner.OnReset();
    }

    public override void OnUpdate()
    {
        // _isRollAttacked keeps the first successful strike, so that one roll hits once at most.
        if (IsAttacking) Attack.OnUpdate();
        else if (_isRolling) _isRollAttacked = _isRollAttacked || Strike(Data.RollBullet);
        else if (IsPlayerInReach()) BeginAttack();
        else
        {
            _time -= Clock.Delta;
            if (_time > 0) return;
            if (CanRoll()) Roll(isPrepared: true);
            else Owner.OnReset();
        }
    }

    public override void OnOwnerUpdate()
    {
        base.OnOwnerUpdate();
        // CountDown stops at or just below 0, which is why CanRoll tests for <= 0.
        CountDown(ref _rollRate);
    }

    public override void OnExit()
    {
        StopRollEffect();
        base.OnExit();
    }

    protected override void OnStart()
    {
        base.OnStart();
        (_rollRate, _endRoll) = (Data.RollRate.Random, IfStill(EndRoll));
    }

    protected override void BeginAttack()
    {
        // The hero may come into reach during the preparation, while its effect is still playing.
        StopRollEffect();
        base.BeginAttack();
    }

    private bool CanRoll() => _rollRate <= 0 && RollDistance > 0 && Owner.CanRunToPosition(Owner.Node.Position.X + Owner.Direction.Sign() * RollDistance);

    /// <summary>
    /// A prepared roll already has its animation and effect from OnEnter; only an unprepared one
    /// must start them here.
    /// </summary>
    private void Roll(bool isPrepared)
    {
        if (!isPrepared)
        {
            AnimationTrigger = TriggerHelper.Rolling;
            PlayRollEffect();
        }
        (_rollRate, _isRolling, _isRollAttacked) = (Data.RollRate.Random, true, false);
        HMoveBy(RollDistance, Data.RollSpeed, _endRoll);
    }

    private void EndRoll()
    {
        StopRollEffect();
        Owner.SetDirectionToPlayer();
        Owner.OnReset();
    }

    private void PlayRollEffect()
    {
        // Made at the first use and kept for later rolls. While none could be made, each call
        // tries again.
        _rollParticleSystem ??= Owner.CreateChild(Data.RollBulletEffect)?.Below<Emitter>();
        _rollParticleSystem?.Play();
    }

    private void StopRollEffect()
    {
        _rollParticleSystem?.Stop();
        _rollParticleSystem?.Clear();
    }
}
