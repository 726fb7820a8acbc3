/*
 * Holds the states in which the soldier no longer acts for himself: held, thrown, burning and
 * dying. Throwed and Die give the flight to a FallDownHelper, pass landings and lost platforms on
 * to it, and get control back through the callback given to Play. Burned and Die also count down
 * times in OnUpdate. Owner carries what led here, such as ThrowData, DamageData and
 * DamagedDirection, and it has to be set before the state is entered.
 */
namespace WildFive.SoldierStates;

/// <summary>In the hero's hands.</summary>
public sealed class Grabbed : Agent
{
    public override bool CanBeOverlaped => true;
    public override bool FallWhenLostPlatform => false;
    public override bool CheckForwardPlatform => false;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.Grabbed;
    }
}

/// <summary>A missile that hurts his own kind, each of them once.</summary>
public sealed class Throwed : Agent
{
    private const float ShakeLength = 0.3f, ShakeSpeed = 7;

    /// <summary>
    /// Grows with each comrade hit and is emptied in OnExit, so the next throw can hurt the same
    /// ones again.
    /// </summary>
    private readonly List<Enemy> _damagedEnemies = [];
    private FallDownHelper _fallDownHelper = null!; // made at the start
    private ThrowDataAdapter _data = null!;         // of the present throw
    private HDirection _direction;
    /// <summary>
    /// Collisions count from the entry until he goes over an edge or lies still; the shake is spent
    /// on the first landing.
    /// </summary>
    private bool _isCollisionEnabled, _isShaked;

    public override bool Damageable => false;
    public override bool CanBeGrabbed => false;

    public override void OnEnter()
    {
        base.OnEnter();
        (_data, _direction, _isCollisionEnabled, _isShaked) = (Owner.ThrowData!, Owner.DamagedDirection, true, false);
        _data.DamageEffectTemplate?.CreateWithLocal(Owner.Node.Position, _direction);
        // The true asks for a drop at once, but counts only when Top is not above 0; otherwise he
        // rises by Top first. The roll goes at the mean of both speeds: 6 in the throw and 2 in
        // the slide give 4.
        _fallDownHelper.Play(_data.Parabola, _data.Top, _data.FallSlideDistance, Config.FallDownParabola, Config.FallDownSlideDistance,
            Config.FallDownSlideSpeed, _data.RollCount, true, Finish);
    }

    public override void OnEnterEnemy(ContactBox collider)
    {
        if (!_isCollisionEnabled || collider.Node.Get<Enemy>() is not { } enemy || _damagedEnemies.Contains(enemy)) return;
        // Listed before he is hurt, so a contact told again during OnDamaged already finds him
        // here.
        _damagedEnemies.Add(enemy);
        enemy.OnDamaged(Owner, _data.BulletDamage, _data.BulletForce, _direction, Owner.Collider, _data.BulletDamageEffectTemplate);
    }

    public override void OnLanding()
    {
        // Must come before the helper's OnLanding, which leaves the Fall state. Thus it holds for
        // the first landing and not for one after a fall from an edge.
        if (_fallDownHelper.IsFalling) Owner.SortingOrder = Player.SortingOrder - 1;
        if (!_isShaked)
        {
            _isShaked = true;
            CameraManager.Instance?.Shake(_direction, ShakeLength, ShakeSpeed);
        }
        _fallDownHelper.OnLanding();
    }

    public override void OnOutOfPlatform()
    {
        _isCollisionEnabled = false;
        _fallDownHelper.OnOutOfPlatform();
    }

    public override void OnLostPlatform() => _fallDownHelper.OnLostPlatform();

    public override void OnExit()
    {
        _damagedEnemies.Clear();
        base.OnExit();
    }

    protected override void OnStart() => _fallDownHelper = new(Owner);

    private void Finish()
    {
        _isCollisionEnabled = false;
        // A dead one is finished off in any case. A living one gets up only while this state is
        // still his, since the end of a slide may be told after the exit.
        if (Owner.Died) Owner.OnDied(-1);
        else if (!IsExited) Owner.OnStandUp();
    }
}

/// <summary>On fire: an effect stands in for him.</summary>
public sealed class Burned : Agent
{
    /// <summary>
    /// MinTime keeps the countdown above 0 at the start: with a BurnTime of -1 or 0, OnUpdate would
    /// return at once each time and he would burn on without end.
    /// </summary>
    private const float MinTime = 0.01f, DieTime = 1, DieEffectTime = 4 / 3f; // s

    private Node? _effect;
    private float _remainTime; // s

    /// <summary>
    /// Read only in OnEnter, so it has to be set before; a later change waits for the next entry.
    /// </summary>
    public float BurnTime { private get; set; } = -1;

    public override bool Damageable => !Owner.Died;
    public override bool CanBeOverlaped => Owner.Died;
    public override bool CanBeGrabbed => !Owner.Died;

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(SoundID.EnemyBurned);
        Owner.StopMove();
        var effect = EffectFactory.GetBurned(Owner.EnemyType).CreateSibling(Owner.Node, null, flip: Owner.Node.LeftDir());
        if (Owner.Died)
        {
            Owner.SetShow(false);
            effect.Below<ClipPlayer>()!.Play(Names.Hash("BurnDie"));
            // The effect is a sibling and not a child, so it outlasts his node: he goes after 1 s,
            // the effect after about 1.33 s.
            effect.DelayCall(DieEffectTime, effect.Destroy);
            Owner.Node.DelayCall(DieTime, Owner.Node.Destroy);
            // Keeps OnUpdate out of it; from here the delayed calls bring the end.
            _remainTime = -1;
            return;
        }
        AnimationTrigger = TriggerHelper.Hide;
        (_effect, _remainTime) = (effect, Math.Max(BurnTime, MinTime));
    }

    public override void OnUpdate()
    {
        if (_remainTime <= 0) return;
        _remainTime -= Clock.Delta;
        if (_remainTime > 0) return;
        // OnExit calls this again, but _effect is null by then, so the same effect is not handed
        // over for destruction twice.
        EndEffect();
        if (!Owner.Died) Owner.OnReset();
    }

    public override void OnExit()
    {
        EndEffect();
        base.OnExit();
    }

    private void EndEffect()
    {
        Owner.DestroyEffect(_effect);
        _effect = null;
    }
}

/// <summary>Dies where he is, flies off first, lies flat, or sinks.</summary>
public sealed class Die : Agent
{
    private const float SmashedTime = 1; // s

    private FallDownHelper? _fallDownHelper;
    private FallHelper? _fallHelper;
    private float _downTime; // s
    /// <summary>
    /// Set by Sink and DieInPlace, whichever comes first; it also makes a second OnEnter and later
    /// obstacles do nothing.
    /// </summary>
    private bool _died;

    public override bool Damageable => false;
    public override bool CanBeOverlaped => true;
    public override bool CanBeGrabbed => false;
    public override bool FallWhenLostPlatform => false;

    public override void OnEnter()
    {
        base.OnEnter();
        if (_died) return;
        SoundManager.PlaySound(SoundID.SwordsmanDie);
        if (Owner.DamagedDirection.IsNone())
        {
            // Water counts only while the sender still exists; a sender that is gone, or is no
            // water, leaves him dead on the spot.
            if (Owner.DamageSender is ObstacleBehaviour obstacle && obstacle.Exists() && obstacle.ObstacleType.IsWater()) Sink(obstacle.Bottom);
            else DieInPlace();
        }
        else if (Owner.DamageData is { IsSmashDown: true })
        {
            Owner.StopMove();
            (AnimationTrigger, _downTime) = (TriggerHelper.Down, SmashedTime);
        }
        else
        {
            _fallDownHelper = new(Owner);
            _fallDownHelper.Play(Config.FallDownParabola, Config.FallDownSlideDistance, Config.FallDownSlideSpeed, false, DieInPlace);
        }
    }

    public override void OnUpdate()
    {
        if (_fallHelper != null)
        {
            // A true result ends the sinking, and without the helper no further update reaches it.
            if (_fallHelper.Update(Clock.Delta)) _fallHelper = null;
        }
        else if (_downTime > 0)
        {
            _downTime -= Clock.Delta;
            if (_downTime <= 0) DieInPlace();
        }
    }

    /// <summary>
    /// The helper is there only after a blow that sent him flying; for one who is smashed, sinks or
    /// dies in place these events go nowhere.
    /// </summary>
    public override void OnLanding() => _fallDownHelper?.OnLanding();
    public override void OnOutOfPlatform() => _fallDownHelper?.OnOutOfPlatform();
    public override void OnLostPlatform() => _fallDownHelper?.OnLostPlatform();

    /// <summary>On his way he can fall into water or onto spikes.</summary>
    public override void OnEnterObstacle(ContactBox collider)
    {
        if (_died || !Owner.Collider.IsHInside(collider) || collider.Node.Get<ObstacleBehaviour>() is not { } obstacle) return;
        Owner.StopMove();
        if (Owner.MovingDown && obstacle.ObstacleType.IsWater())
        {
            Sink(obstacle.Bottom);
            return;
        }
        // Coming down, he is set on the upper edge, or he would lie as deep in the obstacle as
        // this step took him.
        if (Owner.MovingDown) Owner.Node.SetPositionY(collider.Top());
        DieInPlace();
    }

    private void Sink(float bottom)
    {
        // One who can't fall would never get to the bottom, so he dies where he is.
        if (!Owner.Fallable)
        {
            DieInPlace();
            return;
        }
        if (_died) return;
        _died = true;
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.Down;
        _fallHelper = new(Owner.Node, bottom, Owner.Node.Destroy);
    }

    private void DieInPlace()
    {
        if (_died) return;
        _died = true;
        Owner.StopMove();
        Owner.OnDied(-1);
    }
}
