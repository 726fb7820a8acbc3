/*
 * Drops an egg with growing speed until it touches a platform or obstacle, or is killed in the
 * air; either way the remains stay for a while and then go. The current callback doubles as the
 * state, since Moving is true only while that callback is the fall.
 */
namespace WildFive;

public sealed record StoneConfig
{
    public int TotalHp { get; init; } = 1;
    public int Damage { get; init; } = 1;
    public int Force { get; init; } = 1;
    public float FallSpeed { get; init; } = 1;
    public float Acc { get; init; } = 0.01f; // more with each step
    public EnemyItem Item { get; init; } = EnemyItem.Default;
}

/// <summary>An egg: falls, hurts once, and breaks on the ground. It can be hit out of the air.</summary>
public sealed class Stone(StoneConfig config) : Animal
{
    private const float RemainsTime = 1.5f; // s

    private readonly VAccMover _mover = new();
    private bool _isDamagePlayer;
    private float _accTime; // s since it was laid
    private Callback _updateCalback = Statics.DefaultCallback;

    public override EnemyType EnemyType => EnemyType.Egg;
    public override int ConfigHp => config.TotalHp;
    public override EnemyItem DefaultItem => config.Item;
    public override bool SnapGround => false;
    public bool Moving => _updateCalback == UpdateMoveDown;

    public override bool CanBeDamagedByObstacle(ObstacleBehaviour obstacle) => false;

    /// <summary>
    /// OnStart puts the fall in its place, so a callback has to be set after the start to last.
    /// </summary>
    public void SetUpdate(Callback callback) => _updateCalback = callback;

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        _updateCalback();
    }

    public override void OnDie(HDirection direction)
    {
        SetAnimationTrigger(Names.Hash("attack2"));
        base.OnDie(direction);
        Stay();
    }

    protected override void OnStart()
    {
        base.OnStart();
        _mover.Move(config.FallSpeed, config.Acc, down: true);
        _updateCalback = UpdateMoveDown;
    }

    protected override void OnTriggerEnterPlayer(ContactBox other)
    {
        // With no hero to be found the flag stays unset, so a later touch can still hurt.
        if (_isDamagePlayer || (Player.OrNone() ?? MainGame.MainPlayer) is not { } player) return;
        _isDamagePlayer = true;
        player.OnDamaged(this, config.Damage, config.Force, player.OppositeDirection);
    }

    protected override void OnTriggerEnterPlatform(ContactBox other) => OnDieHitPlatform(other);
    protected override void OnTriggerEnterObstacle(ContactBox other) => OnDieHitPlatform(other);

    private void UpdateMoveDown()
    {
        _accTime += Clock.Delta;
        if (_mover.Update(Clock.Delta)) Translate(_mover.DeltaX, _mover.DeltaY);
    }

    // What it touches while it is laid does not break it.
    private void OnDieHitPlatform(ContactBox other)
    {
        // With steps of 0.02 s the time is 0.02 after the first step, when a touch does not count
        // yet, and 0.04 after the second, when it does.
        if (_accTime <= Clock.Delta || !Moving) return;
        SetAnimationTrigger(Names.Hash("attack"));
        // Attached so that the remains move with the ground.
        Node.Attach(other.Node);
        SetColliderEnabled(false);
        // Has to come before the callback below, because Stay clears it.
        Stay();
        _updateCalback = () =>
        {
            if (!other.Enabled) Node.Destroy(); // the ground has gone
        };
    }

    private void Stay()
    {
        _updateCalback = Statics.DefaultCallback;
        Node.DelayCall(RemainsTime, Node.Destroy);
    }
}
