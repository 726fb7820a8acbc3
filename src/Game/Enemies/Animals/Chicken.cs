/*
 * Runs a ground enemy through calm states (idle, joke, patrol) and a charge with a wind-up and a
 * stop. Begin halts the motion and then sets the trigger, time and callback of a state.
 * OnFixedUpdate moves the body; OnLateFixedUpdate then handles an arrival, the wait between
 * charges and the state's callback, in that order. The calm states watch for the hero through
 * Calm, while wind-up, charge and stop run to their end unless a stun or death cuts in. Patrol and
 * charge both rely on limits that OnStart works out.
 */
using System.Numerics;

namespace WildFive;

public sealed record ChickenConfig : AnimalConfig
{
    // Seconds, units, percent
    public float IdleTime { get; init; } = 1;
    public float JokeTime { get; init; } = 1;
    public float JokeChance { get; init; } = 50;
    public float PatrolRadius { get; init; } = Configs.TileWidth;
    public float PatrolSpeed { get; init; } = 1;
    public float PatrolTime { get; init; } = 3;
    public DetectRange ChaseDetectRange { get; init; } = new();
    public float ChaseRadius { get; init; } = 3 * Configs.TileWidth; // around its place: farther away it does not charge
    public float ChaseSpeed { get; init; } = 2;
    public float ChaseDistance { get; init; } = 3 * Configs.TileWidth;
    public float ChasePrepareTime { get; init; } = 0.5f;
    public float ChaseRate { get; init; } = 1; // from one charge to the next
    public Template? ChaseDamageEffect { get; init; }
    public float StunTime { get; init; } = 1;
    public required Template SmokeTemplate { get; init; }
    public float SmokeStep { get; init; } = 0.2f;
    public required Template DustTemplate { get; init; }
    public float DustOffset { get; init; } = 0.6f;
}

/// <summary>Pecks about on its platform. When the hero comes near it cries, crouches, and charges straight ahead.</summary>
public sealed class Chicken(ChickenConfig config) : Animal
{
    private const float DieTime = 0.1f, Percent = 0.01f; // s

    private readonly HByMover2 _mover = new();
    private Callback? _moveCallback;
    private ParticleSystemController? _smokeController, _dustController;
    /// <summary>
    /// Platform edges, or its own X twice without a platform; patrol ends clipped to them; the span
    /// from which it may charge; the end of the charge. Edges 0 and 10, a start at 2 and a patrol
    /// radius of 3 give a patrol from 0 to 5.
    /// </summary>
    private float _minX, _maxX, _patrolMin, _patrolMax, _chaseMin, _chaseMax, _chaseTargetX;
    private float _chaseRate, _remainingTime; // s
    private Callback _updateCallback = Statics.DefaultCallback;

    public bool InitRight { private get; set; }
    public bool Chasing => _updateCallback == UpdateChase;

    public override EnemyType EnemyType => EnemyType.Chicken;
    public override int ConfigHp => config.Hp;
    public override EnemyItem DefaultItem => config.Item;

    private float X => Node.Position.X;

    public override bool EnableToOverlap(Player player) => true;
    public override void Place(StageLine line) => InitRight = line.Get<bool>("right");

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        if (_mover.Update(Clock.Delta)) Translate(_mover.DeltaX, _mover.DeltaY);
    }

    public override void OnLateFixedUpdate()
    {
        if (_moveCallback is { } arrived && _mover.Finished)
        {
            // Cleared before the call, since the callback may start the next move and set a new
            // one, which clearing afterwards would lose.
            _moveCallback = null;
            arrived();
        }
        if (_chaseRate > 0) _chaseRate -= Clock.Delta;
        // An arrival may have just changed the state, so the new state's callback already runs,
        // and counts time, in this step.
        _updateCallback();
        base.OnLateFixedUpdate();
    }

    public override void StopMove()
    {
        _mover.Stop();
        // A halted move must not count as arrived, so its follow-up goes too.
        _moveCallback = null;
    }

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        Direction = direction.Reverse();
        EffectManager.PlayEffect(EffectFactory.ChickenDied, Node.Position);
        // Replaces whatever state was running, a charge included, and removes the node once 0.1 s
        // have passed.
        Begin(TriggerHelper.Stun, DieTime, () =>
        {
            if (IsOver()) Node.Destroy();
        });
    }

    protected override void OnStart()
    {
        base.OnStart();
        SetDirection(InitRight);
        if (Node.Below<AnimationEventHandler>() is { } events) events.Callback = name =>
        {
            if (name == AnimationEventType.ChickenPeck) PlayDust();
        };
        (_minX, _maxX) = Platform == null ? (X, X) : (GetMinX(), GetMaxX());
        (_patrolMin, _patrolMax) = (Math.Max(_minX, X - config.PatrolRadius), Math.Min(_maxX, X + config.PatrolRadius));
        (_chaseMin, _chaseMax) = (Math.Max(_minX, X - config.ChaseRadius) - Configs.CollisionEps,
            Math.Min(_maxX, X + config.ChaseRadius) + Configs.CollisionEps); // a charge may end right there
        OnDecision();
    }

    protected override void OnStun(HDirection direction)
    {
        Direction = direction.Reverse();
        Begin(TriggerHelper.Stun, config.StunTime, () =>
        {
            if (IsOver()) OnDecision();
        });
    }

    protected override void Touched(ContactBox other)
    {
        if (other.IsPlayer() && Chasing) Attack();
    }

    protected override void Destroyed()
    {
        // Both were created apart from its own node, so they are removed here.
        _smokeController.SafeDestroy();
        _dustController.SafeDestroy();
        base.Destroyed();
    }

    private void Begin(int trigger, float time, Callback update)
    {
        StopMove();
        SetAnimationTrigger(trigger);
        _remainingTime = time;
        _updateCallback = update;
    }

    private bool IsOver()
    {
        // Each call takes off one step, so a state may ask only once a step.
        _remainingTime -= Clock.Delta;
        return _remainingTime <= 0;
    }

    private void HMoveTo(float x, float speed, Callback callback)
    {
        // Already there: the callback runs at once, inside this call, and not in the late update.
        if (x == X)
        {
            callback();
            return;
        }
        SetDirection(x > X);
        _moveCallback = callback;
        _mover.Play(Math.Abs(x - X), x > X ? speed : -speed);
    }

    private void OnDecision()
    {
        if (CheckChase()) OnPrepareChase();
        else OnIdle();
    }

    private bool CheckChase() =>
        _chaseRate <= 0 && !Player.Died && X >= _chaseMin && X <= _chaseMax && IsPlayerOnSamePlatform && IsPlayerInDetectRange(config.ChaseDetectRange);

    // Each of the calm states ends at once when the hero comes.
    private Callback Calm(Callback next) => () =>
    {
        // The hero is looked for before the clock is asked, so he is noticed even in the step when
        // the time runs out.
        if (CheckChase()) OnPrepareChase();
        else if (IsOver()) next();
    };

    private void OnIdle() => Begin(TriggerHelper.Idle, config.IdleTime, Calm(() =>
    {
        if (Chance.Share() <= config.JokeChance * Percent) OnJoke();
        else OnPatrol();
    }));

    private void OnJoke() => Begin(Names.Hash("joke"), config.JokeTime, Calm(OnPatrol));

    private void OnPatrol()
    {
        Begin(Names.Hash(Chance.Share() < 0.5f ? "patrol" : "patrol2"), config.PatrolTime, Calm(OnIdle));
        // The check also guards Patrol: with both ends equal each move would be over at once, and
        // Patrol would call itself without end.
        if (_patrolMax > _patrolMin) Patrol(); // else it treads on the spot
    }

    private void Patrol()
    {
        // From outside the patrol span it heads for the far end and turns there as usual.
        if (X < _patrolMin) HMoveTo(_patrolMax, config.PatrolSpeed, Patrol);
        else if (X > _patrolMax) HMoveTo(_patrolMin, config.PatrolSpeed, Patrol);
        else
        {
            var left = Direction.IsLeft();
            HMoveTo(left ? _patrolMin : _patrolMax, config.PatrolSpeed, () =>
            {
                // SetDirection takes true for right, so passing left turns it about, and the next
                // Patrol picks the other end.
                SetDirection(left);
                Patrol();
            });
        }
    }

    private void OnPrepareChase()
    {
        Begin(Names.Hash("prepare_chase"), config.ChasePrepareTime, () =>
        {
            if (IsOver()) OnChase();
        });
        SetDirectionToPlayer();
        SoundManager.PlaySound(SoundID.ChickenAlert);
        // Fixed as the wind-up begins, so the hero can get out of the way. At 5 with the hero to
        // the left, a distance of 4 and an edge at 2, it runs to 2, not 1.
        _chaseTargetX = X > Player.Node.Position.X ? Math.Max(_minX, X - config.ChaseDistance) : Math.Min(_maxX, X + config.ChaseDistance);
    }

    private void OnChase()
    {
        SetAnimationTrigger(Names.Hash("chase"));
        _chaseRate = config.ChaseRate;
        // Set before HMoveTo, which ends the charge at once if there is no room; set later, this
        // would overwrite the stop state.
        _updateCallback = UpdateChase;
        // Covers a hero who was already touching it before the charge, when Touched does nothing.
        if (Player.IsOverlap(Collider)) Attack();
        _smokeController ??= config.SmokeTemplate.Create(Node.Position).Get<ParticleSystemController>()!;
        _smokeController.Construct(Node.Position, Vector3.Zero, OppositeDirection, emitAtAwake: true);
        HMoveTo(_chaseTargetX, config.ChaseSpeed, OnStopChase);
    }

    private void UpdateChase() => _smokeController!.HEmit(Node.Position, config.SmokeStep);

    private void Attack() => Player.OnDamaged(this, config.Damage, config.Force, Direction, Collider, config.ChaseDamageEffect);

    private void OnStopChase() => Begin(Names.Hash("stop_chase"), Animator.GetLength("StopAttack"), () =>
    {
        if (!IsOver()) return;
        // Outside the span it may not charge, so it goes on patrol instead of deciding anew.
        if (X < _chaseMin || X > _chaseMax) OnPatrol();
        else OnDecision();
    });

    private void PlayDust()
    {
        _dustController ??= config.DustTemplate.Create(Node.Position).Get<ParticleSystemController>()!;
        _dustController.SetDirection(Direction);
        _dustController.Emit(Node.Position + new Vector3(Direction.Sign() * config.DustOffset, 0, 0));
    }
}
