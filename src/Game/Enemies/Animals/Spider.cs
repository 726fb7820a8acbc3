/*
 * Swings a body on a thread of fixed length about a point above the place it was put, between two
 * angles. In each fixed step UpdateMove works out a new angle, and PlaceAt turns it into position,
 * tilt and collider offset. Speed grows on the way down, falls on the way up and starts afresh at
 * each end. A bite does not stop the swing; a stun does, and the swing then goes on with the angle
 * and speed it had.
 */
using System.Numerics;

namespace WildFive;

public sealed record SpiderConfig : AnimalConfig
{
    public float MoveAngle { get; init; } = 60; // degrees to each side
    public float MoveSpeed { get; init; } = 5;  // degrees per second, at the ends
    public float MoveAcc { get; init; } = 1;    // more with each step on the way down, less on the way up
    public float AttackRate { get; init; } = 1; // s between two bites
    public Template? AttackDamageEffect { get; init; }
    public float StunTime { get; init; } = 1;   // s
    public Template? DieEffect { get; init; }
}

/// <summary>Swings on its thread under a web, and bites whom it meets on the way. The web stays when it is gone.</summary>
public sealed class Spider(SpiderConfig config) : Animal
{
    /// <summary>
    /// Angles count anticlockwise from the right, so 270 hangs straight down, and 60 to each side
    /// gives 210 to 330.
    /// </summary>
    private const float Below = 270, SlowestSpeed = 1; // degrees; per second

    private static readonly int _attack = Names.Hash("attack");

    private float _length = 2.7f, _webScale = 1;
    private float _minAngle, _maxAngle, _angle, _speed, _acc; // degrees
    private bool _isRight, _isLeftToRight = true, _isMoving;
    private float _attackRate, _remainingTime; // s
    private Vector3 _topPos;
    private Node _filament = null!, _spider = null!; // set when started
    private Callback _updateCallback = Statics.DefaultCallback;

    public override EnemyType EnemyType => EnemyType.Spider;
    public override int ConfigHp => config.Hp;
    public override EnemyItem DefaultItem => config.Item;
    public override bool SnapGround => false;
    public override bool Stunning => _updateCallback == UpdateStun;

    public override bool EnableToOverlap(Player player) => true;
    public override void Place(StageLine line) =>
        Construct(line.Get<float>("thread") * Configs.TileHeight, line.Get<float>("web"), line.Get<bool>("right"));

    /// <param name="right">Begins at the right end.</param>
    public void Construct(float length, float webScale, bool right) => (_length, _webScale, _isRight) = (length, webScale, right);

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        if (_attackRate > 0)
        {
            _attackRate -= Clock.Delta;
            // Bites a hero who was already in contact when the wait ended; Touched turned him down
            // during the wait.
            if (_attackRate <= 0 && _isMoving && MainGame.MainPlayer is { } player && player.IsOverlap(Collider)) Attack();
        }
        _updateCallback();
    }

    public override void StopMove() => _isMoving = false;

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        StopMove();
        PlayEffectAtCenter(config.DieEffect);
        _updateCallback = Statics.DefaultCallback;
        OnDied(Animator.GetLength("Die"));
    }

    protected override void OnStart()
    {
        base.OnStart();
        // The place it was put is the lowest point of the swing.
        _topPos = Node.Position + new Vector3(0, _length, 0);
        _spider = Node.Children[0];
        var web = Templates.SpiderWeb.Create(Node.Parent!, _topPos);
        web.Scale = new(2 * _webScale, 2 * _webScale);
        _filament = Templates.SpiderFilament.Create(Node.Parent!, _topPos);
        // Stretches the sprite to the thread: a length of 2.7 and a sprite 0.9 high would give 3.
        _filament.Scale = new(1, _length / _filament.Get<SpriteView>()!.Sprite!.Size.Y);
        (_isLeftToRight, _minAngle, _maxAngle) = (!_isRight, Below - config.MoveAngle, Below + config.MoveAngle);
        PlaceAt(_isRight ? _maxAngle : _minAngle);
        (_speed, _acc) = (config.MoveSpeed, config.MoveAcc);
        OnMove();
    }

    protected override void OnStun(HDirection direction)
    {
        SetAnimationTrigger(TriggerHelper.Stun);
        StopMove();
        _remainingTime = config.StunTime;
        _updateCallback = UpdateStun;
    }

    protected override void Touched(ContactBox other)
    {
        if (other.IsPlayer() && _isMoving && _attackRate <= 0) Attack();
    }

    protected override void Destroyed()
    {
        // The thread hangs on the parent and not on this node, so it has to be removed by itself.
        if (_filament.Exists()) _filament.Destroy();
        base.Destroyed();
    }

    private void OnMove()
    {
        SetAnimationTrigger(TriggerHelper.Idle);
        _isMoving = true;
        _updateCallback = UpdateMove;
    }

    private void UpdateMove()
    {
        if (!_isMoving) return;
        // The acceleration is added per step, not per second: from 5 to 6, 7 and so on. The floor
        // of 1 keeps it moving on the way up, where the falling speed could otherwise reach zero
        // or turn negative before the end.
        _speed = Math.Max(_speed + _acc, SlowestSpeed);
        var angle = _angle + (_isLeftToRight ? _speed : -_speed) * Clock.Delta;
        if (_isLeftToRight ? angle >= _maxAngle : angle <= _minAngle)
        {
            // Put exactly on the end, and with the speed reset below, so that errors do not add up
            // from swing to swing.
            PlaceAt(_isLeftToRight ? _maxAngle : _minAngle);
            _isLeftToRight = !_isLeftToRight;
            (_speed, _acc) = (config.MoveSpeed, config.MoveAcc);
            return;
        }
        PlaceAt(angle);
        // Past the lowest point the speed begins to fall. The test for a positive value keeps the
        // sign from flipping back in the next step.
        if (_acc > 0 && (_isLeftToRight ? angle >= Below : angle <= Below)) _acc = -_acc;
    }

    private void UpdateStun()
    {
        _remainingTime -= Clock.Delta;
        if (_remainingTime <= 0) OnMove();
    }

    private void PlaceAt(float angle)
    {
        _angle = angle;
        _spider.Angle = _filament.Angle = angle - Below;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        // At 330 degrees and a length of 2.7 it is about 2.34 to the right of the top and 1.35
        // below it, tilted by 60.
        Node.Position = _topPos with { X = _topPos.X + cos * _length, Y = _topPos.Y + sin * _length };
        // The offset points back up the thread: at 270 it is half the collider's height straight
        // up.
        Collider.Offset = -Collider.Size.Y / 2 * new Vector2(cos, sin); // the body leans with its thread
    }

    private void Attack()
    {
        SetAnimationTrigger(_attack);
        _attackRate = config.AttackRate;
        Player.OnDamaged(this, config.Damage, config.Force, _isLeftToRight ? HDirection.Right : HDirection.Left, Collider, config.AttackDamageEffect);
    }
}
