/*
 * Fires a volley of rockets while she bobs up and down at her place. One timeline aims, waits and
 * fires for each rocket and ends with the next action; a second, endless tween does the bobbing.
 * In between, the update moves the current mark after the hero. The mark lives in _rocketAimObj
 * only from AimRocket to FireRocket, which hands it over and clears the field.
 */
namespace WildFive;

// Hovers and fires rockets at a mark that follows the hero.
public sealed partial class Cat
{
    // the last one: share of the time for a rocket until it goes off
    public const float RocketAimSpeed = 4, RocketFloatYRange = 0.4f, RocketFloatDuration = 1, RocketShootTimeLerp = 0.64f;

    private static readonly int _rocketTrigger = Names.Hash("Rocket"), _lockOn = Names.Hash("LockOn");

    private CatConfig.ShootRocketConfig? _shootRocketConfig;
    private BasePool _rocketPool = null!; // set when she starts
    private Tween? _rocketTween, _rocketFloatTween;
    private Node? _rocketAimObj;

    private void OnEnterShootRocket()
    {
        var config = _shootRocketConfig = ByPhase(Config.P1ShootRocket, Config.P2ShootRocket, _shootRocketConfig ?? Config.P2ShootRocket);
        // Fits one clip to one rocket: a clip of 1.2 s at a rate of 0.6 s plays at double speed.
        // The exit sets the speed back to 1.
        AnimationSpeed = _shootRocketAnimLength / config.ShootRate;
        var volley = Flight();
        // Every rocket takes one ShootRate in all. At 1 s it goes off after 0.64 s, and the next
        // mark appears 0.36 s later.
        for (var i = 0; i < config.NumRocket; i++)
            volley.Call(AimRocket).Rest(config.ShootRate * RocketShootTimeLerp).Call(FireRocket).Rest(config.ShootRate * (1 - RocketShootTimeLerp));
        _rocketTween = volley.Call(NextAction);

        Node.SetPositionY(_leftFlyPos.Y - RocketFloatYRange / 2);
        _rocketFloatTween = Node.MoveYTo(_leftFlyPos.Y + RocketFloatYRange / 2, RocketFloatDuration).Eased(Eases.InOutSine)
            .Looped(Tween.Endless, Loop.BackAndForth);
        // The loop runs from 0.2 below her place to 0.2 above; entered halfway, it begins in the
        // middle.
        _rocketFloatTween.JumpTo(RocketFloatDuration / 2);
    }

    private void OnUpdateShootRocket()
    {
        if (_rocketAimObj == null) return;
        var way = Player.CenterPosition - _rocketAimObj.Position;
        var step = RocketAimSpeed * Clock.Delta;
        // The last step is cut to the way that is left, so the mark doesn't swing around the hero.
        // This also covers a way of zero, which must not be divided by.
        _rocketAimObj.Position += way.Length() <= step ? way : way * (step / way.Length());
    }

    private void OnExitShootRocket()
    {
        _rocketTween.SafeKill();
        _rocketFloatTween.SafeKill();
        Node.SetPositionY(_leftFlyPos.Y);
        // Only a mark that has not been fired is still here; one that has a rocket must outlive
        // this state.
        _rocketAimObj?.Destroy();
        _rocketAimObj = null;
        AnimationSpeed = 1;
    }

    private void AimRocket()
    {
        SetAnimationTrigger(_rocketTrigger);
        _rocketAimObj = Config.RocketAimTemplate.Create(Player.CenterPosition);
    }

    // From now on the mark belongs to the rocket.
    private void FireRocket()
    {
        CreateHere(Config.RocketShootEffect);
        SoundManager.PlaySound(Sounds.BulletMissle);
        Take(_rocketPool).Get<CatRocket>()!.Construct(_rocketAimObj!);
        _rocketAimObj!.Below<ClipPlayer>()?.Play(_lockOn);
        _rocketAimObj = null;
    }

    private Node Take(BasePool pool)
    {
        var bullet = pool.GetObject();
        bullet.Position = PointOf(pool.Template);
        bullet.Scale = new(Direction.Sign(), 1);
        return bullet;
    }
}
