/*
 * Chooses a way to die on entry and ends it once. Without a direction of the blow he sinks in
 * water or dies on the spot; a smash leaves him flat for SmashedTime; another blow gives the
 * flight to a FallDownHelper, which gets the platform events and calls DieInPlace when he lies
 * still. OnUpdate drives the sinking and the timer. Sink and DieInPlace share _died, so the first
 * of them to get through shuts out the other.
 */
namespace WildFive.SoldierStates;

/// <summary>Dies where he is, flies off first, lies flat, or sinks.</summary>
public sealed class Die : Agent
{
    private const float SmashedTime = 1; // s

    private FallDownHelper? _fallDownHelper;
    private FallHelper? _fallHelper;
    private float _downTime; // s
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
            var obstacle = (Owner.DamageSender as ObstacleBehaviour).OrNone();
            if (obstacle?.ObstacleType.IsWater() == true) Sink(obstacle.Bottom);
            else
            {
                obstacle?.Carry(Owner);
                DieInPlace();
            }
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
            if (_fallHelper.Update(Clock.Delta)) _fallHelper = null;
        }
        else if (_downTime > 0)
        {
            _downTime -= Clock.Delta;
            if (_downTime <= 0) DieInPlace();
        }
    }

    public override void OnLanding()
    {
        if (_fallHelper == null)
        {
            _fallDownHelper?.OnLanding();
            return;
        }
        // Dropping the helper keeps its callback from destroying the node later. Sink has already
        // set _died, so DieInPlace would return at once, and OnDied must be called directly.
        _fallHelper = null; // the water is shallow here
        Owner.OnDied(-1);
    }

    public override void OnOutOfPlatform() => _fallDownHelper?.OnOutOfPlatform();
    public override void OnLostPlatform() => _fallDownHelper?.OnLostPlatform();

    /// <summary>On his way he can fall into water or onto spikes.</summary>
    public override void OnEnterObstacle(ContactBox collider)
    {
        if (_died || collider.Node.Get<ObstacleBehaviour>() is not { } obstacle || !obstacle.Holds(Owner)) return;
        Owner.StopMove();
        if (Owner.MovingDown && obstacle.ObstacleType.IsWater())
        {
            Sink(obstacle.Bottom);
            return;
        }
        // Coming from above, he is set on top of the obstacle and carried by it; met in another
        // way, he dies at the height he has.
        if (Owner.MovingDown)
        {
            Owner.Node.SetPositionY(collider.Top());
            obstacle.Carry(Owner);
        }
        DieInPlace();
    }

    private void Sink(float bottom)
    {
        // With no way down there is nothing to sink through, so the fall helper is not made.
        if (!Owner.Fallable || Owner.IsGround) // it has risen to him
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
