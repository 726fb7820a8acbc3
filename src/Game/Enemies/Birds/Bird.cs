using System.Numerics;

namespace WildFive;

/// <summary>Flies about, finds its way round platforms to the hero, and shoots at him; or carries a bomb until he stays below it.</summary>
public sealed partial class Bird : Enemy, ICollisionListener
{
    private const float NearEnough = 0.1f, ObstaclePadding = 0.5f, Padding = 0.1f; // units

    private readonly MoveHelper _moveHelper = new();
    private BirdConfig _config = BirdConfig.All[0];
    private CollisionHandler3 _collisionHandler = null!; // all set when started
    private Node _rendererRoot = null!;
    private BaseState _currentState = null!, _wanderState = null!, _jokeState = null!, _chaseState = null!, _engageState = null!,
        _attackState = null!, _bombingState = null!, _dropState = null!;
    private Callback? _onEnterColliderCallback, _onExitPlatformCallback;
    private Callback<ContactBox>? _onEnterPlatformCallback;
    private Callback<Enemy>? _onEnterEnemyCallback;
    private Vector3 _flyStartPos, _flyEndPos;
    private float _flyProgress = 1, _flyTime = 1, _stateTime, _attackCD, _blindWanderCD;
    private bool _stopFly, _blindWander;

    /// <summary>The bomb in its claws; hidden without one.</summary>
    public required SpriteView BombObject { get; init; }
    public bool CarryBomb { get; private set; }
    public bool AttackReady => _attackCD <= 0;

    public override EnemyType EnemyType => EnemyType.Bird;
    public override int ConfigHp => _config.TotalHealth;
    public override EnemyItem DefaultItem => _config.Item;
    public override bool DisableColliderWhenDied => false;
    public override bool SnapGround => false;
    public override bool HasShadow => true;
    public override MoveHelper MoveHelper => _moveHelper;
    public override bool CanBeGrabbed =>
        CurrentState(_wanderState) || CurrentState(_jokeState) || CurrentState(_engageState) || CurrentState(_stunState) || CurrentState(_attackState);

    /// <summary>How near its sides count as touched.</summary>
    public float CollisionPadding { set => _collisionHandler.CollisionPadding = value; }

    private Vector2 BirdPos => Collider.Bounds.Centre;
    private Vector2 PlayerPos => new(Player.CenterPosition.X, Player.CenterPosition.Y);

    public override bool EnableToOverlap(Player player) =>
        player.IsAir || CurrentState(_throwedState) || CurrentState(_standUpState) || CurrentState(_burnState) || Died;

    public void Construct(BirdConfig config, int level)
    {
        _config = config;
        if (Node.Get<SkinController>() is not { } skins) return;
        if (SkinFactory.GetSkin(EnemyType.Bird, level) is { } skin) skins.SetSkin(skin);
        skins.RemoveNow();
    }

    public override void StopMove() => _moveHelper.Stop();

    /// <summary>Does not see the hero for a while.</summary>
    public void BlindWander(float time) => (_blindWander, _blindWanderCD) = (true, time);
    public void InitProperty() => Weight = _config.Weight;
    public void IgnoreOneWay(bool ignore) => _collisionHandler.IgnoreOneWay = ignore;
    public bool CurrentState(BaseState state) => _currentState == state;
    public void ResetAttackRate() => _attackCD = _config.AttackRate;

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        UpdateRate();
        UpdateMove();
        if (!CheckPosition()) return;
        FixStandOnMovingPlatform();
        _stateTime += Clock.Delta;
        _currentState.Update();
        UpdateFly();
    }

    public override void OnLateFixedUpdate()
    {
        base.OnLateFixedUpdate();
        _collisionHandler.LateUpdate();
    }

    protected override void OnStart()
    {
        base.OnStart();
        _rendererRoot = Node.Children[0];
        CarryBomb = _config.CarryBomb;
        BombObject.Node.Active = CarryBomb;
        if (CarryBomb) BombObject.Sprite = _config.BombSprite;
        _collisionHandler = new(Collider) { IgnoreOneWay = true };
        _collisionHandler.CollisionListener = this;
        _moveHelper.Owner = Node;
        InitProperty();
        InitState();
        InitReactions();
        _currentState = _wanderState;
        _currentState.Enter();
    }

    protected override void Frame()
    {
        if (!_chased || !CurrentState(_wanderState) || !IsOutOfActiveWindow) return;
        _chased = false;
        ChangeState(_chaseState);
    }

    protected override void Touched(ContactBox other)
    {
        if (other.IsObstacle()) _collisionHandler.FixCollision(ObstaclePadding);
        _collisionHandler.OnTriggerEnter(other);
        base.Touched(other);
    }

    protected override void Parted(ContactBox other)
    {
        _collisionHandler.OnTriggerExit(other);
        base.Parted(other);
    }

    protected override void OnTriggerEnterEnemy(ContactBox other)
    {
        if (other.Node.Get<Enemy>() is { } enemy) _onEnterEnemyCallback?.Invoke(enemy);
    }

    void ICollisionListener.OnEnterTop(ContactBox? other) => _onEnterColliderCallback?.Invoke();
    void ICollisionListener.OnEnterLeft(ContactBox? other) => _onEnterColliderCallback?.Invoke();
    void ICollisionListener.OnEnterRight(ContactBox? other) => _onEnterColliderCallback?.Invoke();

    void ICollisionListener.OnEnterBottom(ContactBox? other)
    {
        _onEnterColliderCallback?.Invoke();
        if (other != null) _onEnterPlatformCallback?.Invoke(other);
    }

    void ICollisionListener.OnExitBottom(ContactBox? other) => _onExitPlatformCallback?.Invoke();
    void ICollisionListener.OnExitTop(ContactBox? other) { }
    void ICollisionListener.OnExitLeft(ContactBox? other) { }
    void ICollisionListener.OnExitRight(ContactBox? other) { }

    private void ChangeState(BaseState state)
    {
        _stateTime = 0;
        _currentState.Exit();
        _currentState = state;
        state.Enter();
    }

    private void UpdateRate()
    {
        if (_attackCD > 0) _attackCD -= Clock.Delta;
        if (_blindWanderCD <= 0) return;
        _blindWanderCD -= Clock.Delta;
        _blindWander = _blindWanderCD > 0;
    }

    private void UpdateMove()
    {
        if (!_moveHelper.Finished && _moveHelper.Update(Clock.Delta)) Fly(new(_moveHelper.DeltaX, _moveHelper.DeltaY, 0));
        _moveHelper.CheckCallback();
    }

    // As far as its sides are free.
    private void Fly(Vector3 delta)
    {
        _collisionHandler.FixMovement(ref delta);
        Translate(delta.X, delta.Y);
    }

    /// <returns>Whether it has been there already.</returns>
    private bool MoveTo(Vector2 target, float speed)
    {
        var way = target - new Vector2(Node.Position.X, Node.Position.Y);
        if (way.Length() < NearEnough) return true;
        way *= speed * Clock.Delta / way.Length();
        Fly(new(way, 0));
        return false;
    }

    // Its picture hovers around the place where it really is.
    private void UpdateFly()
    {
        if (_stopFly) return;
        _flyProgress += Clock.Delta / _flyTime;
        if (_flyProgress >= 1) FlyToNextPoint();
        else _rendererRoot.LocalPosition = Vector3.Lerp(_flyStartPos, _flyEndPos, _flyProgress);
    }

    private void FlyToNextPoint()
    {
        _flyStartPos = _rendererRoot.LocalPosition;
        var x = Chance.Between(-_config.FlyRadius, _config.FlyRadius);
        _flyEndPos = new(x, Chance.Between(-_config.FlyRadius, _config.FlyRadius), 0);
        (_flyProgress, _flyTime) = (0, Math.Max(Vector3.Distance(_flyStartPos, _flyEndPos) / _config.FlySpeed, Clock.StepLength));
    }

    private void FlyToCenter() => (_stopFly, _rendererRoot.LocalPosition) = (true, Vector3.Zero);

    public void FlyContinue()
    {
        _stopFly = false;
        FlyToNextPoint();
    }
}
