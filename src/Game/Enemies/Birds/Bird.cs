/*
 * Ties the bird's states, movement and collisions together. The constructor makes one object of
 * each state, and OnStart enters the first one; from then on ChangeState is the way from one to
 * the next. Each fixed step counts down the cooldowns, carries on a move under way and then
 * updates the current state, which also receives collisions and answers whether the bird can be
 * hurt or grabbed. Construct should come before OnStart, which copies the weight from Config.
 */
using WildFive.BirdStates;

namespace WildFive;

/// <summary>
/// Flies about, finds its way round platforms to the hero, and shoots at him; or carries a bomb until he stays below it. One <see cref="BirdState"/>
/// at a time says what it does.
/// </summary>
public sealed partial class Bird : Enemy, ICollisionListener
{
    private const float ObstaclePadding = 0.5f, Padding = 0.1f; // units

    private readonly MoveHelper _moveHelper = new();
    private readonly Hover _hover;
    /// <summary>
    /// It needs the collider, so nothing that goes through it, such as CollisionPadding or Touched,
    /// may run before OnStart.
    /// </summary>
    private CollisionHandler3 _collisionHandler = null!; // made at the start
    private BirdState _currentState;
    /// <summary>
    /// Both count down and can end a little below zero, which is why they are compared with zero
    /// and not tested for equality.
    /// </summary>
    private float _attackCD, _blindWanderCD; // s

    public Bird()
    {
        _hover = new(this);
        (WanderState, JokeState, ChaseState, EngageState, AttackState) = (new(this), new(this), new(this), new(this), new(this));
        (BombingState, DropState, GrabbedState, ThrowedState, StandUpState) = (new(this), new(this), new(this), new(this), new(this));
        (StunState, BurnState, DrownState, DieState) = (new(this), new(this), new(this), new(this));
        // Only chosen here: its Enter waits for OnStart, when the collision handler exists.
        _currentState = WanderState;
    }

    public Wander WanderState { get; }
    public Joke JokeState { get; }
    public Chase ChaseState { get; }
    public Engage EngageState { get; }
    public Attack AttackState { get; }
    public Bombing BombingState { get; }
    public Drop DropState { get; }
    public Grabbed GrabbedState { get; }
    public Throwed ThrowedState { get; }
    public StandUp StandUpState { get; }
    public Stun StunState { get; }
    public Burned BurnState { get; }
    public Drown DrownState { get; }
    public Die DieState { get; }

    /// <summary>
    /// Stands in until Construct sets another, so the list must not be empty.
    /// </summary>
    public BirdConfig Config { get; private set; } = BirdConfig.All[0];

    /// <summary>The bomb in its claws; hidden without one.</summary>
    public required SpriteView BombObject { get; init; }
    public bool CarryBomb { get; private set; }
    public bool AttackReady => _attackCD <= 0;

    /// <summary>
    /// A roused bird needs no range, only a visible hero. Blindness and the attack cooldown come
    /// before both.
    /// </summary>
    public bool SeesPlayer => _blindWanderCD <= 0 && AttackReady && (IsPlayerInDetectRange(Config.WanderDetectRange) || (IsRoused && Player.Visible));

    public override EnemyType EnemyType => EnemyType.Bird;
    public override int ConfigHp => Config.TotalHealth;
    public override EnemyItem DefaultItem => Config.Item;
    /// <summary>
    /// A dead bird must still touch things: OnTriggerEnterObstacle lets it sink when it falls into
    /// water.
    /// </summary>
    public override bool DisableColliderWhenDied => false;
    public override bool SnapGround => false;
    public override bool HasShadow => true;
    public override MoveHelper MoveHelper => _moveHelper;
    public override bool Damageable => _currentState.Damageable;
    public override bool CanBeGrabbed => _currentState.CanBeGrabbed;

    public override bool EnableToOverlap(Player player) => player.IsAir || _currentState.CanBeOverlaped || Died;

    public void Construct(BirdConfig config, int level)
    {
        Config = config;
        // The flag and the picture are set together, here and in LetGo, so that they agree.
        BombObject.Node.Active = CarryBomb = config.CarryBomb;
        if (CarryBomb) BombObject.Sprite = config.BombSprite;
        if (Node.Get<SkinController>() is not { } skins) return;
        if (SkinFactory.GetSkin(EnemyType.Bird, level) is { } skin) skins.SetSkin(skin);
        skins.RemoveNow();
    }

    public void ChangeState(BirdState state)
    {
        _currentState.OnExit();
        ChaseActivated |= state == ChaseState;
        // Set before Enter, so a state may change to another one while it is being entered.
        // Changing to the current state is allowed too, and exits and enters it anew.
        _currentState = state;
        state.Enter();
    }

    public bool CurrentState(BirdState state) => _currentState == state;

    /// <summary>Does not see the hero for a while.</summary>
    public void BlindWander(float time) => _blindWanderCD = time;
    public void WanderIdle() => WanderState.Idle();
    public void ChaseIdle() => ChaseState.Idle();
    public void ChaseGiveUp() => ChaseState.GiveUp();
    public void InitProperty() => Weight = Config.Weight;
    public void ResetAttackRate() => _attackCD = Config.AttackRate;
    public float LengthOf(string clip) => Animator.GetLength(clip);

    /// <summary>Lets go of something that only looks like its bomb.</summary>
    public void DropFake() => LetGo(Config.DropFakeBullet);

    public Node? LetGo(Template? bomb)
    {
        BombObject.Node.Active = CarryBomb = false;
        var place = Node.Position + Config.DropPadding;
        EffectManager.PlayEffect2(Config.DropEffect, place);
        // Null without a template, though the bomb is gone and the effect has played by then.
        return bomb?.Create(place, Direction);
    }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        if (_attackCD > 0) _attackCD -= Clock.Delta;
        if (_blindWanderCD > 0) _blindWanderCD -= Clock.Delta;
        UpdateMove();
        // The cooldowns and the move above have run by now; a failed check skips only the state's
        // own step.
        if (!CheckPosition()) return;
        FixStandOnMovingPlatform();
        _currentState.Update();
    }

    public override void OnLateFixedUpdate()
    {
        base.OnLateFixedUpdate();
        _collisionHandler.LateUpdate();
    }

    protected override void OnStart()
    {
        base.OnStart();
        _collisionHandler = new(Collider) { IgnoreOneWay = true, CollisionListener = this };
        _moveHelper.Owner = Node;
        InitProperty();
        // Last, because entering a state may already use the handler, the mover and the weight.
        _currentState.Enter();
    }

    // Who has chased the hero and was left behind comes after him.
    protected override void Frame()
    {
        // The blind time matters here: a bird that has just turned away would otherwise be sent
        // straight back into the chase.
        if (ChaseActivated && _blindWanderCD <= 0 && CurrentState(WanderState) && IsOutOfActiveWindow) ChangeState(ChaseState);
        _hover.Update(); // after all turns, and not in a step: its picture would glide over from the other side
    }

    protected override void ShowShapes()
    {
        Config.DrawGizmos(Node);
        if (CurrentState(WanderState)) WanderState.ShowShapes();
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
        if (other.Node.Get<Enemy>() is { } enemy) _currentState.OnEnterEnemy(enemy);
    }

    /// <summary>
    /// To a state, top, left and right are the same bump; only the bottom also counts as landing,
    /// and only leaving the bottom is reported.
    /// </summary>
    void ICollisionListener.OnEnterTop(ContactBox? other) => _currentState.OnHitPlatform();
    void ICollisionListener.OnEnterLeft(ContactBox? other) => _currentState.OnHitPlatform();
    void ICollisionListener.OnEnterRight(ContactBox? other) => _currentState.OnHitPlatform();

    void ICollisionListener.OnEnterBottom(ContactBox? other)
    {
        _currentState.OnHitPlatform();
        // Reads _currentState again, so if the bump has changed the state, the new one gets the
        // landing.
        _currentState.OnLanding();
    }

    void ICollisionListener.OnExitBottom(ContactBox? other) => _currentState.OnOutOfPlatform();
    void ICollisionListener.OnExitTop(ContactBox? other) { }
    void ICollisionListener.OnExitLeft(ContactBox? other) { }
    void ICollisionListener.OnExitRight(ContactBox? other) { }
}
