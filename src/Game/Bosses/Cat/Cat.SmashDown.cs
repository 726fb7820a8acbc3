/*
 * Hunts the hero from above, falls on him, lies stunned and flies back to a side. Two flags steer
 * the update: Chase runs until BeginSmash clears the first, and after a delay the second lets Fall
 * run until she lands. From Land on, tweens take over: the stun ends in Rise, whose flight asks
 * for the next action. All waits and flights share _smashDownTween, one after the other, so the
 * exit has just one to kill.
 */
namespace WildFive;

// Follows the hero, drops on him, and sits there for a while.
public sealed partial class Cat
{
    public const float SmashDownReturnSpeed = 4, SmashDownMoveUpDuration = 1, SmashLandingY = 1.7f;

    private const float ShakeRadius = 0.1f, ShakeSpeed = 5, ShakeDuration = 0.2f;

    private static readonly int _beginSmashDownTrigger = Names.Hash("BeginSmashDown"), _smashDownTrigger = Names.Hash("SmashDown");

    private CatConfig.SmashDownConfig _smashDownConfig = null!; // set when it begins
    private Tween? _smashDownTween;
    private Node? _smashDownFallEffect, _smashDownStunEffect;
    private bool _smashDownChasing = true, _smashDownFalling;
    private float _smashDownVelocity;

    /// <summary>Something of hers has hit the ground.</summary>
    internal static void ShakeCamera() => CameraManager.Instance?.Shake(ShakeRadius, ShakeSpeed, ShakeDuration);

    private void OnEnterSmashDown()
    {
        _smashDownConfig = Config.P3SmashDown;
        (_smashDownChasing, _smashDownFalling, _smashDownVelocity) = (true, false, 0);
        ShowTrail(FlyFXHorizontal);
        // She leaves her usual place for the whole attack; the exit switches the dust on again.
        EnableGroundFX(false);
    }

    private void OnUpdateSmashDown()
    {
        if (_smashDownChasing) Chase();
        if (_smashDownFalling) Fall();
    }

    private void OnExitSmashDown()
    {
        _smashDownTween.SafeKill();
        DestroyEffect(_smashDownFallEffect);
        DestroyEffect(_smashDownStunEffect); // a blow may end a phase before they fade
        EnableGroundFX(true);
    }

    // No farther than the arena; who stands beyond it draws her down at its end.
    private void Chase()
    {
        SetDirectionToPlayer();
        var (x, target) = (Node.Position.X, Player.Node.Position.X);
        // Clamped to the two flying places, which are the ends of her hunt.
        x = Math.Clamp(x + (target < x ? -1 : 1) * _smashDownConfig.ChaseSpeed * Clock.Delta, _leftFlyPos.X, _rightFlyPos.X);
        Node.SetPositionX(x);
        // The hero need not be in range once she is at an end and he is beyond it; otherwise she
        // would hover there for as long as he stayed.
        if (Player.IsOverlap(Node, Config.SmashDownDetectRange) || (x >= _rightFlyPos.X && target > x) || (x <= _leftFlyPos.X && target < x)) BeginSmash();
    }

    private void BeginSmash()
    {
        _smashDownChasing = false;
        ShowTrail(null);
        SetAnimationTrigger(_beginSmashDownTrigger);
        // Neither flag is set during this delay, so she hangs still before the fall.
        _smashDownTween = Node.DelayCall(_smashDownConfig.SmashDelay, () => _smashDownFalling = true);
        if (Config.SmashDownFallEffect is { } effect) _smashDownFallEffect = effect.Create(Node, PointOf(effect));
    }

    private void Fall()
    {
        // SmashSpeed works as an acceleration: at 40 she falls with 20 units a second after half a
        // second.
        _smashDownVelocity -= _smashDownConfig.SmashSpeed * Clock.Delta;
        Node.TranslateY(_smashDownVelocity * Clock.Delta);
        if (Height >= SmashLandingY) return;
        _smashDownFalling = false;
        // A long frame can carry her below the landing height, so she is put exactly on it before
        // anything is created at her position.
        Node.SetPositionY(_centerPos.Y + SmashLandingY);
        Land();
    }

    private void Land()
    {
        ShakeCamera();
        SoundManager.PlaySound(Sounds.FlexSlam);
        SetAnimationTrigger(_smashDownTrigger);
        BulletManager.CreateEnemyBullet(Config.SmashDownBullet, Node.Position, this, Direction);
        _smashDownStunEffect = Config.SmashDownStunEffect.CreateWithLocal(Node.Position, HDirection.Right);
        DestroyEffect(_smashDownFallEffect);
        CreateHere(Config.SmashDownEffect);
        // The delay that began the fall has run out by now, so its field is free for the stun.
        _smashDownTween = Node.DelayCall(_smashDownConfig.StunDuration, Rise);
    }

    private void Rise()
    {
        SetAnimationTrigger(_standTrigger);
        // The half she has landed in decides her new side. It must be set before the flight is
        // built, as FlyPos depends on it.
        _isRight = Node.Position.X > _centerPos.X;
        // Up first, then sideways with her face towards that side. The time comes from the
        // distance: 8 units at 4 a second take 2 s.
        _smashDownTween = Flight().Then(FlyY(FlyHeight, SmashDownMoveUpDuration).Eased(Eases.OutQuad)).Call(() => SetDirection(_isRight))
            .Then(FlyX(FlyPos.X, Math.Abs(FlyPos.X - Node.Position.X) / SmashDownReturnSpeed).Eased(Eases.OutQuad)).Call(() =>
            {
                LookToCenter();
                NextAction();
            });
    }
}
