/*
 * Chooses one way to get at the hero on entry: attack in reach, else a jump, else a dash, else a
 * walk up to him. The flags IsAttacking, _isJumping and _isDashing tell OnUpdate which one is
 * under way. A jump ends in OnLanding and a dash in EndDash, both with a reset, while a walk ends
 * in BeginAttack. _dashRate and _jumpRate hold the pauses before the next dash or jump.
 */
namespace WildFive.SoldierStates;

/// <summary>Goes up to the hero, dashes through him, or pounces on him.</summary>
public sealed class WalkAttack : ReachingAttack
{
    /// <summary>
    /// Below 0, so that OnUpdate's test for a running preparation fails.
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
        // The order matters: a jump is tried before a dash, and a failed roll or a blocked way
        // falls through to the next choice. Walking needs no check.
        if (IsPlayerInReach()) BeginAttack();
        else if (Data.JumpChance.Random() && CanJump()) PrepareJump();
        else if (Data.DashChance.Random() && CanDash()) Dash();
        else WalkIntoReach();
    }

    public override void OnUpdate()
    {
        // One hit per jump: once Strike has succeeded, _isJumpAttacked keeps it from being called
        // again.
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
        // Landings outside a jump are ignored, so they can't break off a walk or an attack.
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
        // Without a platform under him there is nothing to measure the landing against.
        if (_jumpRate > 0 || Owner.Platform is not { } platform) return false;
        // At x = 4, facing right with a jump of 3, he would land at 7: refused on a platform from
        // 0 to 6, allowed on one from 0 to 8.
        var landing = Owner.Node.Position.X + Owner.Direction.Sign() * Data.JumpParabola.Distance;
        return landing >= platform.Left() && landing <= platform.Right();
    }

    private void PrepareJump()
    {
        // A drawn time of 0 or less skips the preparation and jumps at once.
        var time = Data.JumpPrepareTime.Random;
        if (time > 0) (AnimationTrigger, _jumpPrepareTime) = (TriggerHelper.PrepareJump, time);
        else Jump();
    }

    private void Jump()
    {
        (_jumpRate, _isJumping, _isJumpAttacked) = (Data.JumpRate.Random, true, false);
        AnimationTrigger = TriggerHelper.JumpAttack;
        Owner.CreateChild(Data.JumpBulletEffect);
        Owner.JumpUp(Data.JumpParabola);
    }

    /// <summary>
    /// Unlike a roll, a dash is never shortened: the full distance must fit on the platform and be
    /// free.
    /// </summary>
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
        // He has dashed through the hero and may now have him at his back.
        Owner.SetDirectionToPlayer();
        Owner.OnReset();
    }

    private void WalkIntoReach()
    {
        AnimationTrigger = TriggerHelper.WalkAttack;
        SoundManager.PlaySound(Data.SoundID);
        var own = Owner.Collider.Edges();
        // The gap between the two bodies less the reach: facing right, with his right edge at 6,
        // the hero's left edge at 10 and a reach of 1.5, he walks 2.5. If the hero comes into
        // reach sooner, OnUpdate begins the attack before that.
        HMoveBy(Owner.Direction.IsLeft() ? own.Left - Reach - Player.ColliderRight : Player.ColliderLeft - own.Right - Reach, Data.Speed, _beginAttack);
    }
}
