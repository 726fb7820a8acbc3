/*
 * Flies a thrown soldier along the path in his ThrowData and damages the enemies he touches on the
 * way. The fall itself is left to the FallDownHelper, to which landings and platform events are
 * passed on; it reports the end through Finish, which leads to death or to standing up.
 * Owner.ThrowData must be set before the state is entered.
 */
namespace WildFive.SoldierStates;

/// <summary>A missile that hurts his own kind, each of them once.</summary>
public sealed class Throwed : Agent
{
    private const float ShakeLength = 0.3f, ShakeSpeed = 7;

    /// <summary>
    /// Whom this throw has already hurt; emptied on exit, so the next throw can hurt them again.
    /// </summary>
    private readonly List<Enemy> _damagedEnemies = [];
    private FallDownHelper _fallDownHelper = null!; // made at the start
    private ThrowDataAdapter _data = null!;         // of the present throw
    private HDirection _direction;
    private bool _isCollisionEnabled, _isShaked;

    public override bool Damageable => false;
    public override bool CanBeGrabbed => false;

    public override void OnEnter()
    {
        base.OnEnter();
        (_data, _direction, _isCollisionEnabled, _isShaked) = (Owner.ThrowData!, Owner.DamagedDirection, true, false);
        _data.DamageEffectTemplate?.CreateWithLocal(Owner.Node.Position, _direction);
        _fallDownHelper.Play(_data.Parabola, _data.Top, _data.FallSlideDistance, Config.FallDownParabola, Config.FallDownSlideDistance,
            Config.FallDownSlideSpeed, _data.RollCount, true, Finish);
    }

    public override void OnEnterEnemy(ContactBox collider)
    {
        // Ends early once collisions are off, for contacts that are no enemy, and for enemies
        // already hit.
        if (!_isCollisionEnabled || collider.Node.Get<Enemy>() is not { } enemy || _damagedEnemies.Contains(enemy)) return;
        _damagedEnemies.Add(enemy);
        // The victim is pushed along the throw's own direction, stored on entry, whatever way the
        // owner faces later.
        enemy.OnDamaged(Owner, _data.BulletDamage, _data.BulletForce, _direction, Owner.Collider, _data.BulletDamageEffectTemplate);
    }

    /// <summary>Whom the throw has killed comes to rest there like any other dead.</summary>
    public override void OnEnterObstacle(ContactBox collider)
    {
        if (Owner.Died && collider.Node.Get<ObstacleBehaviour>() is { } obstacle && obstacle.Holds(Owner)) Owner.OnHeldDead(collider);
    }

    public override void OnLanding()
    {
        // Puts him one step behind the hero in drawing order, and only while the helper still
        // counts him as falling.
        if (_fallDownHelper.IsFalling) Owner.SortingOrder = Player.SortingOrder - 1;
        if (!_isShaked)
        {
            // A throw can land more than once; only the first landing shakes the camera.
            _isShaked = true;
            CameraManager.Instance?.Shake(_direction, ShakeLength, ShakeSpeed);
        }
        _fallDownHelper.OnLanding();
    }

    public override void OnOutOfPlatform()
    {
        // Past the edge of the platform he no longer hurts anybody, though the fall goes on.
        _isCollisionEnabled = false;
        _fallDownHelper.OnOutOfPlatform();
    }

    public override void OnLostPlatform() => _fallDownHelper.OnLostPlatform();

    public override void OnExit()
    {
        _damagedEnemies.Clear();
        // The state may be left in mid-fall, and the helper must not go on moving him then.
        _fallDownHelper.Stop();
        base.OnExit();
    }

    protected override void OnStart() => _fallDownHelper = new(Owner);

    private void Finish()
    {
        _isCollisionEnabled = false;
        if (Owner.Died) Owner.OnDied(-1);
        else Owner.OnStandUp();
    }
}
