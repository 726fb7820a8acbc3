using System.Numerics;

namespace WildFive;

/// <summary>
/// Jumps into his arena, stands at one end of it or the other, strikes who comes near, and does one thing after another from his list.
/// The last stone that he calls down hits himself.
/// </summary>
public sealed partial class Gorilla(GorillaConfig config) : Boss, ICollisionListener
{
    private const int Zone = 2; // whose boss he is
    private const float DieDisappearTime = 8, AppearDelay = 1, AppearDuration = 5; // s
    private const float RoarDelay = 0.5f, BarMoment = 0.5f; // s after he has come down; share of the roar
    private const float ViewShare = 0.6f, ViewHeight = 3.5f, ViewDistance = 10; // of the picture while he comes

    private static readonly Vector3 HiddenPlace = new(3, 14, 0); // from where he will stand

    private GhostingEffect _ghostEffect = null!; // all set when he starts
    private Boomerang _boomerang = null!;
    private ContactBox? _cachePlatform;
    private Vector3 _rightSidePos, _leftSidePos;
    private bool _leftSide, _appearActing = true;
    private MessengerListener? _onLoseGame;

    public override EnemyType EnemyType => EnemyType.Gorilla;
    public override int ConfigHp => config.TotalHp;
    public override bool DisableColliderWhenDied => false;
    public override bool HasShadow => true;
    public override Vector2 ShadowScale => new(5, 1);

    /// <summary>Where the camera looks while he comes.</summary>
    public Vector3 CenterArenaPos => Vector3.Lerp(_leftSidePos, _rightSidePos, ViewShare) + new Vector3(0, ViewHeight, -ViewDistance);

    public override bool EnableToOverlap(Player player) => player.FallingDown || _currentState == _dieState;

    /// <summary>The hero is here.</summary>
    public void AppearActing()
    {
        Node.DelayCall(AppearDelay, AppearBoss);
        Node.Active = true;
        var (camera, place) = (CameraManager.Instance!, CenterArenaPos);
        camera.Paused = true; // or it would pull back to the hero
        camera.ManualMove(new(place.X, place.Y), AppearDelay, 0, () => Node.DelayCall(AppearDuration, () => camera.Paused = false));
    }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        _stateTime += Clock.Delta;
        _currentState.Update();
        if (_meleeRateTime > 0) _meleeRateTime -= Clock.Delta;
    }

    public override void OnPlayerRevived()
    {
        Enabled = true;
        base.OnPlayerRevived();
    }

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        ChangeState(_dieState);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Node.Add(_ghostEffect = new());
        _rightSidePos = Node.Position;
        _leftSidePos = _rightSidePos - new Vector3(config.ArenaWidth, 0, 0);
        _cachePlatform = Platform;
        InitStoned();
        InitClipLength();
        _boomerang = config.BoomerangTemplate.Copy().Get<Boomerang>()!;
        _boomerang.Init(config, this, _ghostEffect);
        InitState();
        _phaseCD = config.Phase1Action[0].Delay;
        _ghostEffect.Init(new(config.GhostSprite, config.GhostRate, config.GhostDuration, config.StartAlpha, config.NumGhostSprite), _boomerang.Node);
        MainGameUI.Instance!.DelayWinUI = config.DieDuration;
        MessengerListener.Add(ref _onLoseGame, EventID.LoseGame, OnLoseGame);
        Node.Position = _rightSidePos + HiddenPlace;
        Node.Active = false;
    }

    protected override void ShowShapes() => config.DrawGizmos(Node);

    protected override void Destroyed()
    {
        MessengerListener.Remove(ref _onLoseGame);
        base.Destroyed();
    }

    protected override void OnTriggerEnterPlayer(ContactBox other)
    {
        if (_currentState == _dieState || Player.Stunning || Player.FallingDown || !Player.Damageable || Player.Falling) return;
        if (Player.IsCollideBottom(this)) Player.OnSlip(Collider);
        if (BodyHit() is { } direction) Player.OnDamaged(this, config.BodyDamage, config.BodyForce, direction);
    }

    void ICollisionListener.OnEnterTop(ContactBox? col) { }
    void ICollisionListener.OnEnterBottom(ContactBox? col) { }
    void ICollisionListener.OnEnterRight(ContactBox? col) { }
    void ICollisionListener.OnEnterLeft(ContactBox? col) { }
    void ICollisionListener.OnExitBottom(ContactBox? col) { }
    void ICollisionListener.OnExitTop(ContactBox? col) { }
    void ICollisionListener.OnExitRight(ContactBox? col) { }
    void ICollisionListener.OnExitLeft(ContactBox? col) { }

    // To where his body throws the hero now; nowhere as long as he keeps his feet on the ground.
    private HDirection? BodyHit()
    {
        if (_currentState == _jokeState) return Direction;
        if (_currentState != _jumpState) return null;
        return _jumpProgress switch
        {
            JumpState.Jump or JumpState.OnAir => Direction,
            JumpState.Fall or JumpState.Recovery => OppositeDirection,
            _ => null,
        };
    }

    // Down from above, and a roar; then it begins.
    private void AppearBoss()
    {
        Enabled = _leftSide = _appearActing = true;
        ChangeState(_jumpState);
        Node.DelayCall(config.PreJumpDuration + _jumpAnimLength + config.JumpDuration + RoarDelay, () =>
        {
            ChangeState(_jokeState);
            Node.DelayCall(BarMoment * _summonAnimLength, () => MainGameUI.Instance!.ConstructBossHPBar(this, SpriteFactory.IconBoss(Zone)));
            Node.DelayCall(_summonAnimLength, StartFight);
        });
    }

    private void StartFight()
    {
        MainGame.MainPlayer!.Resume();
        _appearActing = false;
    }

    // In the air he comes down first.
    private void OnLoseGame()
    {
        if (!IsInAir) ChangeState(_standState);
        Enabled = false;
    }

    /// <param name="reverse">To the other side.</param>
    private void PushOut(bool reverse) =>
        BulletManager.CreateEnemyBullet(config.PushOutBullet, Node.Position, this, reverse ? OppositeDirection : Direction, forceDamage: true);
}
