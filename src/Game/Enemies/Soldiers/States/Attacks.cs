/*
 * Contains the blow itself and the attacks that lead up to it. A leading attack owns a private
 * Attack and passes enter, update and exit on to it by hand once BeginAttack has set IsAttacking;
 * the inner attack then ends the whole state through Owner.OnReset. ReachingAttack adds the test
 * for a hero close in front, on which WalkAttack and RollAttack build. Pauses are counted in
 * OnOwnerUpdate, apart from the state's own OnUpdate, and overrides must call the base so that the
 * blow's pause runs too.
 */
namespace WildFive.SoldierStates;

/// <summary>One blow or shot.</summary>
public sealed class Attack : Agent
{
    private Node? _effect;
    private float _attackTime, _time, _attackRate; // s
    private bool _isFired;

    public override bool IsReady => _attackRate <= 0;
    public override bool FallWhenLostPlatform => false;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.Attack;
        SoundManager.PlaySound(Config.AttackSoundID);
        // Once the callback has cleared the field, OnExit has no effect left to destroy.
        _effect = Owner.PlayAttackEffect(Config.AttackBulletEffect, _ => _effect = null);
        (_attackTime, _time, _isFired) = (Config.AttackAttackTime.Random, 0, false);
    }

    public override void OnUpdate()
    {
        _time += Clock.Delta;
        if (!_isFired && _time >= Config.AttackBulletTime)
        {
            _isFired = true;
            Fire();
            // The pause is drawn at the shot, not at the end of the attack.
            _attackRate = Config.AttackRate.Random;
        }
        if (_time >= _attackTime) Owner.OnReset();
    }

    public override void OnOwnerUpdate()
    {
        // Kept out of OnUpdate because the pause outlasts the attack, and IsReady is needed before
        // the next one.
        if (_attackRate > 0) _attackRate -= Clock.Delta;
    }

    public override void OnExit()
    {
        EffectManager.DestroyEffect(ref _effect);
        base.OnExit();
    }

    private void Fire()
    {
        if (Config.AttackBullet is not { } bullet) return;
        // Only a preparing soldier with a bomb throws at PlayerAttackPos, which PrepareAttack
        // saved when the sign began. The hero can thus walk away from the spot during the sign.
        if (Config.AttackType == EnemyAttackType.Prepare && bullet.Prototype.Get<BombBullet>() != null) CreateThrowBullet(bullet, Owner.PlayerAttackPos);
        else CreateBullet(bullet);
    }
}

/// <summary>An attack that leads up to a blow.</summary>
public abstract class LeadingAttack : Agent
{
    protected Attack Attack { get; private set; } = null!; // made at the start
    /// <summary>
    /// True from BeginAttack until OnExit, that is, while the inner attack has been entered and not
    /// yet left.
    /// </summary>
    protected bool IsAttacking { get; set; }

    public override bool IsReady => Attack.IsReady;

    public override void OnOwnerUpdate() => Attack.OnOwnerUpdate();

    public override void OnExit()
    {
        // The inner attack is left only if it was entered; clearing the flag makes the next entry
        // start with the lead again.
        if (IsAttacking) Attack.OnExit();
        IsAttacking = false;
        base.OnExit();
    }

    /// <summary>
    /// Overrides must call this first, as IsReady and OnOwnerUpdate use Attack without a null
    /// check.
    /// </summary>
    protected override void OnStart() => Attack = Config.CreateNormalAttack(Owner);

    protected virtual void BeginAttack()
    {
        IsAttacking = true;
        Attack.OnEnter();
    }

    /// <summary>Hurts the hero, if he is in the box of the template.</summary>
    protected bool Strike(Template? template)
    {
        // The template serves as data and is not spawned. Without a template or a box the strike
        // counts as a miss.
        if (template?.Prototype is not { } model || model.Get<ContactBox>() is not { } box) return false;
        var area = BulletHelper.GetAABB(Owner.Node, model.LocalPosition, box);
        if (!Player.IsOverlap(area.Left, area.Bottom, area.Right, area.Top)) return false;
        // A template with a box must carry an EnemyBullet too, since damage and force come from
        // it.
        var bullet = model.Get<EnemyBullet>()!;
        // Taken before the damage, so the spark sits where the boxes met even if the blow moves
        // the hero.
        var shared = Player.Collider.Bounds.Shared(area).Centre;
        Player.OnDamaged(Owner, bullet.Damage, bullet.Force, Owner.Direction);
        EffectFactory.DamagedEffect.Create(new System.Numerics.Vector3(shared, 0));
        // Callers remember the hit and stop striking, so one jump or roll hurts him once at most.
        return true;
    }
}

/// <summary>Gives a sign, and then attacks; or thinks better of it when the hero is out of reach.</summary>
public sealed class PrepareAttack : LeadingAttack
{
    private float _prepareAnimLength, _prepareTime; // s

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.PreAttack;
        SoundManager.PlaySound(Config.PrepareAttackData.SoundID);
        (IsAttacking, _prepareTime, Owner.PlayerAttackPos) = (false, _prepareAnimLength, Player.Node.Position);
    }

    public override void OnUpdate()
    {
        if (IsAttacking)
        {
            Attack.OnUpdate();
            return;
        }
        _prepareTime -= Clock.Delta;
        if (_prepareTime > 0) return;
        // A hero in range is attacked whatever the roll says; the chance decides for one who has
        // got away. With 50, half of the signs given to a hero out of range still end in an
        // attack.
        if (Config.PrepareAttackData.AttackChance.Random() || Owner.IsPlayerInAttackRange(Config.AttackRange)) BeginAttack();
        else Owner.OnReset();
    }

    protected override void OnStart()
    {
        base.OnStart();
        _prepareAnimLength = LengthOf("prepare_attack");
    }
}

/// <summary>An attack that strikes whoever comes into reach before the body.</summary>
public abstract class ReachingAttack : LeadingAttack
{
    private float _y1, _y2; // of the body when the attack began

    protected abstract float Reach { get; }

    /// <summary>
    /// Subclasses call this first: IsPlayerInReach needs the direction and the two heights set
    /// here.
    /// </summary>
    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        Owner.SetDirectionToPlayer();
        (_y1, _y2) = (Owner.Collider.Bottom(), Owner.Collider.Top());
    }

    /// <summary>
    /// Covers the body plus Reach on the side he faces. A body from 2 to 3 with a reach of 1 tests
    /// 2 to 4 facing right, and 1 to 3 facing left. The heights stay those of the entry.
    /// </summary>
    protected bool IsPlayerInReach()
    {
        var own = Owner.Collider.Edges();
        return Owner.Direction.IsLeft() ? Player.IsOverlap(own.Left - Reach, _y1, own.Right, _y2) : Player.IsOverlap(own.Left, _y1, own.Right + Reach, _y2);
    }

    /// <summary>
    /// May end slightly below zero, so readiness is tested with &lt;= 0.
    /// </summary>
    protected static void CountDown(ref float time)
    {
        if (time > 0) time -= Clock.Delta;
    }
}

/// <summary>Goes up to the hero, dashes through him, or pounces on him.</summary>
public sealed class WalkAttack : ReachingAttack
{
    /// <summary>
    /// Marks that no jump is being prepared; OnUpdate counts down positive times only.
    /// </summary>
    private const float NoTime = -1;

    private float _dashRate, _jumpRate, _jumpPrepareTime; // s
    private bool _isDashing, _isJumping, _isJumpAttacked;
    private Callback _endDash = null!, _beginAttack = null!; // made at the start

    public override bool Damageable => !_isDashing;
    public override bool CanBeOverlaped => _isDashing || _isJumping;
    public override bool CanBeGrabbed => base.CanBeGrabbed && !_isDashing && !_isJumping;
    protected override float Reach => Data.Distance;

    private WalkAttackData Data => Config.WalkAttackData;

    public override void OnEnter()
    {
        base.OnEnter();
        (IsAttacking, _isDashing, _isJumping, _jumpPrepareTime) = (false, false, false, NoTime);
        // The order sets the odds. With a jump chance of 30 and a dash chance of 50, both
        // possible, he jumps in 30 of 100 cases, dashes in half of the other 70, and walks in the
        // remaining 35.
        if (IsPlayerInReach()) BeginAttack();
        else if (Data.JumpChance.Random() && CanJump()) PrepareJump();
        else if (Data.DashChance.Random() && CanDash()) Dash();
        else WalkIntoReach();
    }

    public override void OnUpdate()
    {
        // The order matters: a jump strikes until its first hit, a dash is left alone until
        // _endDash, and a hero who steps into reach during the walk or the crouch is hit at once,
        // which drops the prepared jump.
        if (IsAttacking) Attack.OnUpdate();
        else if (_isJumping) _isJumpAttacked = _isJumpAttacked || Strike(Data.JumpBullet);
        else if (_isDashing) return;
        else if (IsPlayerInReach()) BeginAttack();
        else if (_jumpPrepareTime > 0)
        {
            _jumpPrepareTime -= Clock.Delta;
            if (_jumpPrepareTime <= 0) Jump();
        }
    }

    public override void OnLanding()
    {
        // Landings that do not end his own jump must not reset him.
        if (!_isJumping) return;
        _isJumping = false;
        Owner.OnReset();
    }

    public override void OnOwnerUpdate()
    {
        base.OnOwnerUpdate();
        CountDown(ref _dashRate);
        CountDown(ref _jumpRate);
    }

    protected override void OnStart()
    {
        base.OnStart();
        (_endDash, _beginAttack) = (IfStill(EndDash), IfStill(BeginAttack));
    }

    private bool CanJump()
    {
        if (_jumpRate > 0 || Owner.Platform is not { } platform) return false;
        // Where the jump comes down at equal height: from 10, facing left, with a distance of 3,
        // that is 7. It has to lie on the platform he stands on.
        var landing = Owner.Node.Position.X + Owner.Direction.Sign() * Data.JumpParabola.Distance;
        return landing >= platform.Left() && landing <= platform.Right();
    }

    private void PrepareJump()
    {
        var time = Data.JumpPrepareTime.Random;
        if (time > 0) (AnimationTrigger, _jumpPrepareTime) = (TriggerHelper.PrepareJump, time);
        else Jump();
    }

    /// <summary>
    /// The flag is set before the take-off, because OnLanding ignores a landing without it.
    /// </summary>
    private void Jump()
    {
        (_jumpRate, _isJumping, _isJumpAttacked) = (Data.JumpRate.Random, true, false);
        AnimationTrigger = TriggerHelper.JumpAttack;
        Owner.CreateChild(Data.JumpBulletEffect);
        Owner.JumpUp(Data.JumpParabola);
    }

    private bool CanDash() => _dashRate <= 0 && Owner.DistanceToPlatformBorder >= Data.DashDistance
        && Owner.CanRunToPosition(Owner.Node.Position.X + Owner.Direction.Sign() * Data.DashDistance);

    private void Dash()
    {
        (_dashRate, _isDashing) = (Data.DashRate.Random, true);
        AnimationTrigger = TriggerHelper.DashAttack;
        HMoveBy(Data.DashDistance, Data.DashSpeed, _endDash);
    }

    private void EndDash()
    {
        _isDashing = false;
        // The dash may have carried him past the hero, so he turns before the next decision.
        Owner.SetDirectionToPlayer();
        Owner.OnReset();
    }

    private void WalkIntoReach()
    {
        AnimationTrigger = TriggerHelper.WalkAttack;
        SoundManager.PlaySound(Data.SoundID);
        var own = Owner.Collider.Edges();
        // The way until the hero is just at the end of the reach. Facing right with his right edge
        // at 3, a reach of 1 and the hero's left edge at 7, he walks 3. It aims at where the hero
        // was on entry; OnUpdate attacks sooner if he comes closer.
        HMoveBy(Owner.Direction.IsLeft() ? own.Left - Reach - Player.ColliderRight : Player.ColliderLeft - own.Right - Reach, Data.Speed, _beginAttack);
    }
}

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
    /// Close to the hero only the blow's pause counts; farther off, a roll must be possible.
    /// </summary>
    public override bool IsReady => IsPlayerInReach() ? Attack.IsReady : CanRoll();
    protected override float Reach => Data.AttackDistance;

    private RollAttackData Data => Config.RollAttackData;
    /// <summary>
    /// Measured anew at each read and cut short at the border, where a dash would be refused.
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
        if (IsAttacking) Attack.OnUpdate();
        else if (_isRolling) _isRollAttacked = _isRollAttacked || Strike(Data.RollBullet);
        else if (IsPlayerInReach()) BeginAttack();
        else
        {
            // The wait is over once this reaches zero. CanRoll is asked again then, as the way may
            // have changed during the preparation.
            _time -= Clock.Delta;
            if (_time > 0) return;
            if (CanRoll()) Roll(isPrepared: true);
            else Owner.OnReset();
        }
    }

    public override void OnOwnerUpdate()
    {
        base.OnOwnerUpdate();
        CountDown(ref _rollRate);
    }

    public override void OnExit()
    {
        StopRollEffect();
        base.OnExit();
    }

    /// <summary>
    /// Draws a pause before the first roll, whereas the dash and jump pauses of WalkAttack start at
    /// zero.
    /// </summary>
    protected override void OnStart()
    {
        base.OnStart();
        (_rollRate, _endRoll) = (Data.RollRate.Random, IfStill(EndRoll));
    }

    protected override void BeginAttack()
    {
        // The effect may already be running from the preparation, and must not go on under the
        // blow.
        StopRollEffect();
        base.BeginAttack();
    }

    /// <summary>
    /// At the very border the distance is zero, and there is no roll.
    /// </summary>
    private bool CanRoll() => _rollRate <= 0 && RollDistance > 0 && Owner.CanRunToPosition(Owner.Node.Position.X + Owner.Direction.Sign() * RollDistance);

    private void Roll(bool isPrepared)
    {
        // After a preparation, OnEnter has already set the trigger and started the effect.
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
        // Made at the first need and kept for later rolls. Without an effect template it stays
        // null, and playing and stopping do nothing.
        _rollParticleSystem ??= Owner.CreateChild(Data.RollBulletEffect)?.Below<Emitter>();
        _rollParticleSystem?.Play();
    }

    private void StopRollEffect()
    {
        _rollParticleSystem?.Stop();
        _rollParticleSystem?.Clear();
    }
}
