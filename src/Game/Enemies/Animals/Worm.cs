/*
 * Moves a worm up and down between Top and Top minus Height, and settles what a hit or touch does.
 * Place or the properties must set the thread before OnStart, which works out the first stretch
 * from it. After that each fixed step runs whatever _updateCallback holds: UpdateMove while
 * crawling, UpdateStun while stunned, the default callback once dead. The Worm kind takes damage
 * and bites through the Bite routine, which shares _isStayPlayer with the collision methods; the
 * Bomb kind answers hits and touches with SpawnBombBullet.
 */
namespace WildFive;

public enum WormTypes { Worm, Bomb }

public sealed record WormConfig
{
    public int TotalHP { get; init; }
    public int Damage { get; init; } = 1;
    public int Force { get; init; } = 1;
    public float SpeedDown { get; init; } = 1;
    public float SpeedUp { get; init; } = 1;
    public float StunTime { get; init; } // s
    /// <summary>
    /// Needed by the Bomb kind, which creates it without a null check.
    /// </summary>
    public Template? BombBullet { get; init; }
    public EnemyItem Item { get; init; } = EnemyItem.Default;
}

/// <summary>Crawls up and down its thread. One kind bites who stays with it, the other one explodes at the first touch.</summary>
public sealed class Worm(WormTypes type, WormConfig config) : Animal, IPlayerSkillListener
{
    private const float BiteCheck = 0.1f, BlastTime = 0.1f; // s

    private readonly VByMover _mover = new();
    /// <summary>
    /// _distanceCurrent is the length of the whole stretch handed to the mover; it does not shrink
    /// on the way.
    /// </summary>
    private float _distanceCurrent, _remainStunTime;
    private bool _isDown, _isStayPlayer, _isSpawnBullet;
    private int _sortingOrder;
    private Callback _updateCallback = Statics.DefaultCallback;

    /// <summary>Where the thread hangs, and how long it is.</summary>
    public float Top { get; set; }
    public float Height { get; set; }

    /// <summary>Begins on the way down.</summary>
    public bool InitDown { private get; set; } = true;

    public override EnemyType EnemyType => EnemyType.Worm;
    public override int ConfigHp => config.TotalHP;
    public override EnemyItem DefaultItem => config.Item;
    public override bool SnapGround => false;
    /// <summary>
    /// Read from the callback itself, so there is no separate flag to keep in step: any change of
    /// _updateCallback ends the stun.
    /// </summary>
    public override bool Stunning => _updateCallback == UpdateStun;

    public override bool CanBeDamagedByObstacle(ObstacleBehaviour obstacle) => false;
    public override bool EnableToOverlap(Player player) => true;

    /// <summary>The thread is written as far as its feet come.</summary>
    public override void Place(StageLine line)
    {
        (Top, InitDown) = (line.Get<float>("top") * Configs.TileHeight, line.Get<bool>("down"));
        // The worm's own height comes off, so Height is how far its node may travel. A thread
        // shorter than the worm gives a negative value, which OnStart takes as zero when it
        // clamps.
        Height = line.Get<float>("thread") * Configs.TileHeight - Templates.WormHeight;
    }

    public void SetUpdate(Callback callback) => _updateCallback = callback;

    /// <summary>Turns back for a whole length of the thread.</summary>
    public void ChangeDirection()
    {
        (_distanceCurrent, _isDown) = (Height, !_isDown);
        Move();
    }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        _updateCallback();
    }

    public override bool OnDamaged(DamageData3 data)
    {
        if (type == WormTypes.Worm) return base.OnDamaged(data);
        // A bomb loses no health: a hit sets it off, provided the hero is alive, and counts as
        // taken either way.
        SpawnBombBullet(Player);
        return true;
    }

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        _updateCallback = Statics.DefaultCallback;
        OnDied(-1);
    }

    /// <summary>
    /// The right side is read before anything is assigned, so the old order is kept. Starts and
    /// finishes must alternate, since a second start would store -1 as the order to go back to.
    /// </summary>
    public void OnPlayerSkillStart() => (_sortingOrder, SortingOrder) = (SortingOrder, -1);
    public void OnPlayerSkillFinished() => SortingOrder = _sortingOrder;

    protected override void OnStart()
    {
        var y = Math.Clamp(Node.Position.Y, Top - Math.Max(0, Height), Top);
        Node.SetPositionY(y);
        base.OnStart();
        _isDown = InitDown;
        // Only the rest of the way in the first direction. With Top 5, Height 3 and y 4 it is 3 -
        // 1 = 2 going down, or 1 going up.
        _distanceCurrent = _isDown ? Height - (Top - y) : Top - y;
        // A tile too long hides behind the worm; a tile too short would let it hang on nothing.
        var thread = Templates.WormFilament.Create(Node.Parent!, Node.Position with { Y = Top });
        thread.Get<VTiledSprite>()!.Count = (int)MathF.Ceiling(Height / Configs.TileHeight);
        Templates.WormFilamentTop.Create(Node.Parent!, Node.Position with { Y = Top });
        OnWalk();
        Move();
    }

    protected override void OnStun(HDirection direction)
    {
        SetAnimationTrigger(TriggerHelper.Stun);
        _remainStunTime = config.StunTime;
        // The mover is left alone, so after the stun the worm finishes the stretch it was on.
        // Another stun starts the time afresh.
        _updateCallback = UpdateStun;
    }

    protected override void OnTriggerEnterPlayer(ContactBox other) => ConstructCollisionEnter(type, Player);
    protected override void OnTriggerExitPlayer(ContactBox other) => ConstructCollisionExit(type, other.Node.Get<Entity>());
    protected override void OnTriggerEnterEnemy(ContactBox other) => ConstructCollisionEnemy(type, other.Node.Get<Entity>());

    /// <summary>The hero comes.</summary>
    public void ConstructCollisionEnter(WormTypes kind, Entity? entity)
    {
        // A touch during a stun is not remembered: a worm bites only after a new one, while a bomb
        // can still go off when the hero leaves.
        if (Stunning) return;
        if (kind == WormTypes.Bomb)
        {
            SpawnBombBullet(entity);
            return;
        }
        if (_isStayPlayer) return;
        _isStayPlayer = true;
        Run(Bite());
    }

    /// <summary>The hero goes.</summary>
    public void ConstructCollisionExit(WormTypes kind, Entity? entity)
    {
        if (kind == WormTypes.Bomb) SpawnBombBullet(entity);
        else _isStayPlayer = false;
    }

    public void ConstructCollisionEnemy(WormTypes kind, Entity? entity)
    {
        if (kind == WormTypes.Bomb) SpawnBombBullet(entity);
    }

    private void OnWalk()
    {
        SetAnimationTrigger(TriggerHelper.Walk);
        _updateCallback = UpdateMove;
    }

    // On a thread without length it stays where it is.
    private void Move()
    {
        // A worm that starts at the end it is heading for has nothing to travel, so the second try
        // sends it the other way. If that is finished at once too, UpdateMove returns early from
        // then on.
        for (var tries = 0; tries < 2; tries++)
        {
            _mover.MoveBy(_distanceCurrent, _isDown ? config.SpeedDown : config.SpeedUp, _isDown);
            if (!_mover.Finished) return;
            (_distanceCurrent, _isDown) = (Height, !_isDown);
        }
    }

    private void UpdateMove()
    {
        if (_mover.Finished) return;
        if (_mover.Update(Clock.Delta)) Translate(_mover.DeltaX, _mover.DeltaY);
        // Asked again after the update, so the last piece of the way is still applied before it
        // turns.
        if (_mover.Finished) ChangeDirection();
    }

    private void UpdateStun()
    {
        _remainStunTime -= Clock.Delta;
        if (_remainStunTime <= 0) OnWalk();
    }

    // As soon as the hero can be hurt, once for each touch.
    private IEnumerable<Wait> Bite()
    {
        while (_isStayPlayer && !Died)
        {
            // A hero who can't be hurt yet is asked again every 0.1 s: if he becomes damageable
            // 0.25 s after the first check, the check at about 0.3 s bites. Clearing the flag then
            // ends the loop.
            if (Player.Damageable)
            {
                Player.OnDamaged(this, config.Damage, config.Force, Player.OppositeDirection);
                _isStayPlayer = false;
            }
            yield return Wait.Seconds(BiteCheck);
        }
    }

    private void SpawnBombBullet(Entity? entity)
    {
        // The flag keeps further touches during the BlastTime before the node is destroyed from
        // creating a second bomb.
        if (entity is not { Died: false } || _isSpawnBullet) return;
        _isSpawnBullet = true;
        BulletManager.CreateBombBullet(config.BombBullet!, new(Node.Position.X, Node.Position.Y), this);
        Node.DelayCall(BlastTime, Node.Destroy);
    }
}
