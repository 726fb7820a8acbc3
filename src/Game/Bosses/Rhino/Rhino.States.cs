/*
 * Drives the rhino's fight as a state machine: Frame counts the seconds spent in the current state
 * and calls its update, which may pass to another state through ChangeState. He walks to the
 * middle, breaking off to strike or summon, and from there goes through windup, charge, stun and
 * getting up back to standing. InitPoints and InitState have to run before the first state is
 * entered, because the updates read the points and the fields hold the states. Dying has no way
 * out of its own.
 */
using System.Numerics;

namespace WildFive;

// One state at a time, from the begin of the fight on.
public sealed partial class Rhino
{
    /// <summary>
    /// A walking step rarely ends exactly on the middle, so this much to either side counts as
    /// being there.
    /// </summary>
    private const float NearCenter = 0.5f;

    private Vector3 _leftPoint, _rightPoint, _centerPoint;
    private BaseState? _currentState;
    private BaseState _standState = null!, _moveState = null!, _attackState = null!, _summonState = null!, _crawlAttackPrepareState = null!,
        _crawlAttackState = null!,
        _stunState = null!, _standUpState = null!, _dieState = null!; // all set when started
    /// <summary>
    /// The flags for bullets and effects are cleared on entering their state and set when the thing
    /// is made, so it comes once per visit. _attackUp is set by the range check instead.
    /// </summary>
    private bool _attackUp, _attackSpawnedBullet, _crawlAttackPrepareBulletSpawned, _standUpFXSpawned, _dieFXSpawned;
    private float _stateTime, _crawlAttackSpeed, _summonCD; // s; units a second; s of walking since the last call
    private Node? _stunFX;

    // Seconds, as his clips have them
    public float CrawlAttackPrepareDuration { get; init; } = 4.5f;
    /// <summary>
    /// Has to stay below CrawlAttackPrepareDuration. Otherwise the state is left first, and neither
    /// the blow nor the crawling collider ever comes.
    /// </summary>
    public float CrawlAttackPrepareBulletTime { get; init; } = 2;
    public float StunFXTime { get; init; } = 1.2f;
    public float StandUpDuration { get; init; } = 2;
    public float StandUpFXTime { get; init; } = 1.2f;
    public float SummonDuration { get; init; } = 2;
    public float DieFXTime { get; init; } = 1;

    private float WayToCenter => _centerPoint.X - Node.Position.X;

    protected override void Frame()
    {
        _stateTime += Clock.Delta;
        _currentState?.Update();
    }

    protected override void AfterFrame() => KeepOutOfWall();

    // When he gets up, nobody may fit between him and the wall: there his outstretched figure stands back, so that only its horn is in the wall.
    private void KeepOutOfWall()
    {
        var way = Direction.Sign();
        var wall = (Direction.IsLeft() ? _leftPoint : _rightPoint).X + way * config.WallRoom;
        // The shift of the last frame is taken off again, to measure where the horn would be
        // without it. Otherwise a figure that was just moved back would seem to fit and jump
        // forward in the next frame.
        var brow = Animator!.Node.Get<RigView>()!.Point("horn").X - FigureShift;
        // Multiplying by way lets one formula serve both sides. Facing right with the wall at 10
        // and the horn at 10.8 the shift is -0.8; facing left with -10 and -10.8 it is 0.8. Short
        // of the wall it is 0.
        FigureShift = -way * Math.Max(0, way * (brow - wall));
        Animator.Node.SetPositionX(Node.Position.X + FigureShift);
    }

    private void InitPoints()
    {
        var place = Node.Position;
        _leftPoint = place with { X = place.X - config.DistancePointLeft };
        _rightPoint = place with { X = place.X + config.DistancePointRight };
        // Halfway between the ends, not where he began: with 10 to the left and 6 to the right it
        // lies 2 left of his start.
        _centerPoint = (_leftPoint + _rightPoint) / 2;
    }

    private void InitState()
    {
        _standState = new(EnterStand, UpdateStand, Statics.DefaultCallback);
        _moveState = new(FixMoveDirection, UpdateMove, Statics.DefaultCallback);
        _attackState = new(EnterAttack, UpdateAttack, Statics.DefaultCallback);
        _summonState = new(() => SetAnimationTrigger(HashDictionary.Summon), UpdateSummon, Statics.DefaultCallback);
        _crawlAttackPrepareState = new(EnterCrawlAttackPrepare, UpdateCrawlAttackPrepare, Statics.DefaultCallback);
        _crawlAttackState = new(EnterCrawlAttack, UpdateCrawlAttack, Statics.DefaultCallback);
        _stunState = new(EnterStun, UpdateStun, ExitStun);
        _standUpState = new(EnterStandUp, UpdateStandUp, Statics.DefaultCallback);
        _dieState = new(EnterDie, UpdateDie, Statics.DefaultCallback);
    }

    /// <summary>
    /// The time is reset first, so the new state counts from 0. The old state cleans up before the
    /// new one sets its clip and collider. An update that goes on after this call already sees the
    /// new time.
    /// </summary>
    private void ChangeState(BaseState state)
    {
        _stateTime = 0;
        _currentState?.Exit();
        _currentState = state;
        state.Enter();
    }

    private void SetStandCollider() => SetCollider(config.StandColliderSize, config.StandColliderOffset);
    private Node Play(Template effect) => effect.CreateWithLocal(Node.Position, Direction);
    private void Strike(Template blow) => BulletManager.CreateEnemyBullet(blow, Node.Position, this, Direction);

    private bool CheckPlayerOverlapAttackRange()
    {
        // The low range wins when both overlap. The choice stays in _attackUp for the clip, the
        // blow and the effect, and holds through the attack because the attack does not check
        // again.
        var isLow = Player.IsOverlap(Node, config.AttackRange);
        _attackUp = !isLow && Player.IsOverlap(Node, config.AttackRangeUp);
        return isLow || _attackUp;
    }

    private void EnterStand()
    {
        SetAnimationTrigger(HashDictionary.Stand);
        SetStandCollider();
        SetDirectionToPlayer();
    }

    private void UpdateStand()
    {
        if (CheckPlayerOverlapAttackRange()) ChangeState(_attackState);
        else if (_stateTime >= config.StandDuration) ChangeState(_moveState);
    }

    private void UpdateMove()
    {
        // He makes for the middle wherever the hero is; only his facing follows the hero.
        Node.TranslateX((WayToCenter >= 0 ? 1 : -1) * config.MoveSpeed * Clock.Delta);
        _summonCD += Clock.Delta;
        // The order is the priority: a hero in reach is struck before a call is made, and a call
        // that is due comes before the charge.
        if (CheckPlayerOverlapAttackRange()) ChangeState(_attackState);
        else if (_summonCD >= config.SummonRate && BossSummon.Instance is { CanSummon: true }) ChangeState(_summonState);
        else if (Math.Abs(WayToCenter) < NearCenter) ChangeState(_crawlAttackPrepareState);
        else if (Player.Node.Position.X >= Node.Position.X != Direction.IsRight()) FixMoveDirection();
    }

    // Never turns his back on the hero: away from him he walks backwards.
    private void FixMoveDirection()
    {
        SetDirectionToPlayer();
        // With the middle to his right and the hero to his left he faces left and plays Move2.
        SetAnimationTrigger(WayToCenter > 0 == Player.Node.Position.X > Node.Position.X ? HashDictionary.Move : HashDictionary.Move2);
    }

    private void EnterAttack()
    {
        SetDirectionToPlayer();
        SetAnimationTrigger(_attackUp ? HashDictionary.AttackUp : HashDictionary.Attack);
        SetStandCollider();
        _attackSpawnedBullet = false;
    }

    private void UpdateAttack()
    {
        if (!_attackSpawnedBullet)
        {
            // The end of the attack is tested only in frames after the blow, so even one very long
            // frame cannot skip it.
            if (_stateTime < config.AttackBulletTime) return;
            _attackSpawnedBullet = true;
            Strike(_attackUp ? config.AttackUpBullet : config.AttackBullet);
            // The effect is moved along with the drawn figure, which may stand back from the wall;
            // the blow itself starts from the node.
            Play(_attackUp ? EffectFactory.RhinoAttackUp : EffectFactory.RhinoAttack).TranslateX(FigureShift);
        }
        else if (_stateTime >= config.AttackDuration) ChangeState(_moveState);
    }

    private void UpdateSummon()
    {
        if (_stateTime <= SummonDuration) return;
        // Only walking adds to this, so strikes, charges and stuns do not bring the next call
        // nearer.
        _summonCD = 0;
        BossSummon.Instance?.Summon(false);
        ChangeState(_moveState);
    }

    private void EnterCrawlAttackPrepare()
    {
        _crawlAttackPrepareBulletSpawned = false;
        SetAnimationTrigger(HashDictionary.CrawAttackPrepare);
    }

    private void UpdateCrawlAttackPrepare()
    {
        if (_stateTime > CrawlAttackPrepareDuration) ChangeState(_crawlAttackState);
        // After the change to the charge the time is 0, so this returns and no late blow falls.
        if (_crawlAttackPrepareBulletSpawned || _stateTime <= CrawlAttackPrepareBulletTime) return;
        _crawlAttackPrepareBulletSpawned = true;
        Strike(config.CrawlPrepareBullet);
        SetCollider(config.CrawlColliderSize, config.CrawlColliderOffset);
        Play(EffectFactory.RhinoCrawlAttackPrepare);
    }

    private void EnterCrawlAttack()
    {
        SetAnimationTrigger(HashDictionary.CrawAttack);
        _crawlAttackSpeed = config.CrawlAttackStartSpeed;
    }

    private void UpdateCrawlAttack()
    {
        _crawlAttackSpeed = Math.Clamp(_crawlAttackSpeed + config.CrawlAttackAccSpeed, 0, config.CrawlAttackMaxSpeed);
        Node.TranslateX(_crawlAttackSpeed * Clock.Delta * Direction.Sign());
        // Direction is still the one walking left him with, so he charges to the side he faced
        // when the windup began and only that end counts.
        if (Direction.IsLeft() ? Node.Position.X <= _leftPoint.X : Node.Position.X >= _rightPoint.X) OnCrawlAttackHitWall();
    }

    private void OnCrawlAttackHitWall()
    {
        // A long frame can carry him past the end. He is put back first, so that the effect
        // appears at the wall.
        Node.SetPositionX(Math.Clamp(Node.Position.X, _leftPoint.X, _rightPoint.X));
        ChangeState(_stunState);
        Play(EffectFactory.RhinoCrawlAttackHit);
    }

    private void EnterStun()
    {
        SetAnimationTrigger(HashDictionary.Stun);
        SetStandCollider();
        _stunFX = null;
    }

    private void UpdateStun()
    {
        if (_stunFX == null && _stateTime > StunFXTime) _stunFX = Play(EffectFactory.RhinoStun);
        if (_stateTime > config.StunDuration) ChangeState(_standUpState);
    }

    /// <summary>
    /// Runs on any way out of the stun, so the effect does not outlast it; left before StunFXTime,
    /// there is none to remove.
    /// </summary>
    private void ExitStun() => _stunFX?.Destroy();

    private void EnterStandUp()
    {
        _standUpFXSpawned = false;
        SetAnimationTrigger(HashDictionary.StandUp);
    }

    private void UpdateStandUp()
    {
        if (!_standUpFXSpawned && _stateTime > StandUpFXTime)
        {
            _standUpFXSpawned = true;
            Play(EffectFactory.RhinoStandUp);
        }
        if (_stateTime > StandUpDuration) ChangeState(_standState);
    }

    private void EnterDie()
    {
        _dieFXSpawned = false;
        SetAnimationTrigger(HashDictionary.Die);
    }

    private void UpdateDie()
    {
        // Once the effect is out nothing more happens here, and he stays in this state.
        if (_dieFXSpawned || _stateTime <= DieFXTime) return;
        _dieFXSpawned = true;
        Play(EffectFactory.RhinoDie);
    }
}
