/*
 * Fires one shot on entry and then holds the pose until a timer, a button or the loss of the
 * ground leads on. Entry reads from the animator whether he stands, and from the held button
 * whether he wants to go on. Both decide the pose, its length and the state that follows. A
 * further shot enters the state again, which restarts the timer.
 */
namespace WildFive.HeroStates;

/// <summary>Fires a shot, standing or on the way, and goes on with what he did when the pose is over.</summary>
public sealed class PlayerGroundShooting : PlayerAgent
{
    private const float EmptyTime = 0.1f; // s after the last shot

    /// <summary>
    /// Shared by all objects of this class: the lengths measured first stay in use.
    /// </summary>
    private static float _standTime, _walkTime; // s of the poses, known with the first shot

    private Tween? _restoreStateTween;

    public override PlayerState State => PlayerState.GroundShooting;
    public override bool Shootable => true;

    public override void OnEnter()
    {
        base.OnEnter();
        // Without an animator the comparison gives true, so he counts as standing.
        var standing = Player.Animator?.Get(TriggerHelper.Standing) != 0;
        // Comes before the timer is stopped, so a refused shot leaves the pose of the last one to
        // run out.
        if (!Player.ReadyToShoot)
        {
            if (standing) Player.OnStand();
            return;
        }
        _restoreStateTween.SafeKill();
        var gun = Player.GunController.GunData!;
        var muzzle = standing ? gun.StandPos : gun.WalkPos;
        // Mirrored by the direction: an X of 0.5 with a sign of -1 becomes -0.5.
        Player.Shoot(muzzle.Offset with { X = muzzle.Offset.X * Player.Direction.Sign() }, muzzle.HideDistance);
        Player.AnimationTrigger = standing ? TriggerHelper.Shoot : TriggerHelper.ShootWalk;
        if (_standTime <= 0) _standTime = Player.Animator.GetLength("GunStandAttack");
        if (_walkTime <= 0) _walkTime = Player.Animator.GetLength("GunWalkAttack");

        var holds = !Player.HoldingNavigationButtonType.IsNone();
        if (standing || !holds)
        {
            Player.StopMove();
            var poseTime = holds ? _walkTime : _standTime; // who wants to go on does not stay in the longer one
            // Ammo is read after the shot. The short time applies only when none is left and the
            // gun has an effect for it.
            Restore(Player.Ammo == 0 && gun.OutOfAmmoEffect != null ? EmptyTime : poseTime, Player.OnStand);
        }
        else if (Player.Ammo == 0 || Player.PrevState is PlayerState.Hold or PlayerState.Throw) Player.OnWalk();
        else
            Restore(_walkTime, () =>
            {
                // Asked when the time is up, not when the shot was fired.
                if (Player.HoldingNavigationButtonType.IsNone()) Player.OnStand();
                else Player.OnWalk();
            });
    }

    public override void OnUpdate() => Player.UpdateGun();

    public override void OnExit()
    {
        // Otherwise the timer would make him stand or walk out of a later state.
        _restoreStateTween.SafeKill();
        base.OnExit();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type) => Player.OnWalk();
    public override void OnNavigationButtonReleased(ControlButtonType type) => Player.OnStand();
    public override bool OnActionButtonPressed(ControlButtonType type) => Player.ExecActionButton(type);
    public override void OnOutOfPlatform() => Player.OnJumpDown();

    public override void OnLostPlatform()
    {
        if (Player.HoldingNavigationButtonType.IsNone()) Player.OnFall();
        else Player.OnJumpDown();
    }

    private void Restore(float delay, Action callback) => _restoreStateTween = Player.Node.DelayCall(delay, callback);
}
