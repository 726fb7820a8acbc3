/*
 * Moves an enemy along one side of a platform as a small state machine: the On methods enter a
 * state by swapping one callback, which OnFixedUpdate runs in each step. Construct gives the side
 * and the two distances before OnStart, which turns the body, fixes it to the platform and starts
 * the first walk. A finished walk leads to a pause, and the pause to a walk the other way. A
 * strike or a stun goes back to walking afterwards, with the move controller still holding its
 * progress, because only the walk advances it.
 */
using System.Numerics;

namespace WildFive;

public sealed record ChameleonConfig : AnimalConfig
{
    public float MoveSpeed { get; init; } = 1;
    public float AttackRate { get; init; } = 1;           // s from one strike to the next
    public float AttackTime { get; init; } = 0.5833333f;  // s
    public Template? AttackDamageEffect { get; init; }
    public float StunTime { get; init; } = 1;             // s
    public Template? DieEffect { get; init; }
}

/// <summary>Clings to one side of a platform, walks along it from end to end, and strikes whom it meets. It rides along when the platform moves.</summary>
public sealed class Chameleon(ChameleonConfig config) : Animal
{
    private const float Reach = 10; // units to the platform, or down to the ground
    private const float FallSpeed = 1, FallAcc = 0.4f; // units a second; more with each frame

    private readonly SpeedFloatController2 _moveController = new();
    private Attachment _attachment = Attachment.Bottom;
    private float _leftDownDistance = 2.7f, _rightUpDistance = 2.7f;
    private bool _rightUp, _isEnterPlayer, _isMoving;
    private float _attackRate, _remainingTime; // s
    private Callback _updateCallback = Statics.DefaultCallback;

    public override EnemyType EnemyType => EnemyType.Chameleon;
    public override int ConfigHp => config.Hp;
    public override EnemyItem DefaultItem => config.Item;
    public override bool SnapGround => false;
    public override bool Stunning => _updateCallback == UpdateStun;

    // Walls are at its sides.
    private bool IsOnWall => _attachment is Attachment.Left or Attachment.Right;

    // For whoever edits its way
    public bool Right
    {
        get => _rightUp;
        set
        {
            _rightUp = value;
            UpdateDirection(updateRotation: false);
        }
    }

    public bool Up
    {
        get => Right;
        set => Right = value;
    }

    public float LeftDistance => _leftDownDistance;
    public float DownDistance => _leftDownDistance;
    public float RightDistance => _rightUpDistance;
    public float UpDistance => _rightUpDistance;
    /// <summary>
    /// Length of a full walk, 2.7 + 2.7 = 5.4 with the defaults. The first walk is shorter, as it
    /// begins between the ends.
    /// </summary>
    public float Distance => _leftDownDistance + _rightUpDistance;

    public override bool EnableToOverlap(Player player) => true;
    public override void Place(StageLine line) => Construct(line.Get<Attachment>("side"), line.Get<float>("back") * Configs.TileHeight,
        line.Get<float>("ahead") * Configs.TileHeight, line.Get<bool>("aheadFirst"));

    public void Construct(Attachment attachment, float leftDownDistance, float rightUpDistance, bool rightUp)
    {
        (_attachment, _leftDownDistance, _rightUpDistance, _rightUp) = (attachment, leftDownDistance, rightUpDistance, rightUp);
        UpdateDirection(updateRotation: true);
    }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        if (_attackRate > 0) _attackRate -= Clock.Delta;
        _updateCallback();
    }

    /// <summary>
    /// The callback stays, so a stopped walk stands still until OnWalk runs again.
    /// </summary>
    public override void StopMove() => _isMoving = false;

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        _isMoving = false;
        PlayEffectAtCenter(config.DieEffect);
        // Ends the pause, strike or stun that was running, so that none can start a walk on the
        // dead body.
        _updateCallback = Statics.DefaultCallback;
        if (_attachment != Attachment.Bottom) Drop();
        OnDied(Animator.GetLength("Die"));
    }

    protected override void OnStart()
    {
        base.OnStart();
        UpdateDirection(updateRotation: true);
        // After the turn, because the edges are measured on the turned body, and before the walk,
        // whose steps are local to the platform.
        AttachToSide();
        _moveController.Speed = config.MoveSpeed;
        _moveController.Play(0, _rightUp ? _rightUpDistance : -_leftDownDistance);
        OnWalk();
    }

    protected override void OnStun(HDirection direction)
    {
        SetAnimationTrigger(TriggerHelper.Stun);
        (_isMoving, _remainingTime, _updateCallback) = (false, config.StunTime, UpdateStun);
    }

    protected override void Touched(ContactBox other)
    {
        if (!other.IsPlayer()) return;
        // Kept even when no strike is possible now: UpdateWalk uses it to strike a hero who is
        // still there once the wait is over.
        _isEnterPlayer = true;
        if (_isMoving && _attackRate <= 0) OnAttack();
    }

    protected override void Parted(ContactBox other)
    {
        if (other.IsPlayer()) _isEnterPlayer = false;
    }

    private void UpdateDirection(bool updateRotation)
    {
        if (updateRotation) Node.Angle = _attachment switch { Attachment.Left => -90, Attachment.Right => 90, _ => 0 };
        // At -90 degrees the body's own right points down the wall, so on the left side the
        // mirroring is the reverse of the others.
        var looksAhead = _attachment == Attachment.Left ? !_rightUp : _rightUp;
        var (width, height) = (Math.Abs(Node.Scale.X), Math.Abs(Node.Scale.Y));
        Node.Scale = new(looksAhead ? width : -width, _attachment == Attachment.Top ? -height : height);
    }

    private void AttachToSide()
    {
        var own = Collider.Edges();
        // The ray starts a hair outside its own edge, so that it does not begin within its own
        // collider.
        var (middle, gap) = (own.Centre, Configs.CollisionEps);
        var (start, way) = _attachment switch
        {
            Attachment.Left => (new Vector2(own.Left - gap, middle.Y), new Vector2(-Reach, 0)),
            Attachment.Right => (new(own.Right + gap, middle.Y), new(Reach, 0)),
            Attachment.Top => (new(middle.X, own.Top + gap), new(0, Reach)),
            _ => (new(middle.X, own.Bottom - gap), new(0, -Reach)),
        };
        // With no platform in reach it keeps its place and parent, and walks there all the same.
        if (GetPlatform(start, start + way) is not { } platform) return;
        Node.Attach(platform.Node);
        switch (_attachment)
        {
            case Attachment.Left: Node.SetPositionX(platform.Right()); break;
            case Attachment.Right: Node.SetPositionX(platform.Left()); break;
            case Attachment.Top: Node.SetPositionY(platform.Bottom()); break;
            default: Node.SetPositionY(platform.Top()); break;
        }
    }

    // Off its wall or ceiling, to lie on the ground like the others, or on the water.
    private void Drop()
    {
        // Read before the turn below, which changes the bounds.
        var (middle, length) = (Collider.Bounds.Centre, Collider.Size.X);
        // Lying flat it needs half its length clear of the wall: 2 units long on a left side, it
        // moves 1 to the right.
        var offWall = _attachment switch { Attachment.Left => length / 2, Attachment.Right => -length / 2, _ => 0 };
        (Node.Angle, Node.Scale) = (0, Node.Scale with { Y = Math.Abs(Node.Scale.Y) });
        Node.SetPositionXY(Node.Position.X + offWall, middle.Y - Collider.Size.Y / 2);
        Node.PlayAction(VMoveAccAction.MoveTo(FloorBelow(middle), FallSpeed, FallAcc));
    }

    private static float FloorBelow(Vector2 place)
    {
        // Takes the first platform or obstacle in the list of hits. With none it falls the whole
        // reach, from 4 down to -6 for instance.
        var count = Contacts.Along(place, place - new Vector2(0, Reach), Cache.RaycastHits);
        for (var i = 0; i < count; i++)
            if (Cache.RaycastHits[i].Box is var box && (box.IsPlatform() || box.IsObstacle())) return box.Top();
        return place.Y - Reach;
    }

    private void OnWalk()
    {
        SetAnimationTrigger(TriggerHelper.Walk);
        (_isMoving, _updateCallback) = (true, UpdateWalk);
    }

    private void UpdateWalk()
    {
        if (!_isMoving) return;
        // By default a strike holds it for 0.583 s and the next may come after 1 s, so a hero who
        // stays in touch is struck again after about 0.417 s of walking.
        if (_isEnterPlayer && _attackRate <= 0 && MainGame.MainPlayer is { } player && player.IsOverlap(Collider))
        {
            OnAttack();
            return;
        }
        _moveController.Update(Clock.Delta);
        // Adds just this step's share in local space, so it goes on from where it is after a cut,
        // and moves with its platform.
        Node.LocalPosition += IsOnWall ? new(0, _moveController.DeltaValue, 0) : new Vector3(_moveController.DeltaValue, 0, 0);
        if (_moveController.Finished) OnIdle();
    }

    private void OnIdle()
    {
        var eats = Chance.Whole(1, 3) == 2;
        SetAnimationTrigger(eats ? TriggerHelper.Idle2 : TriggerHelper.Idle);
        (_isMoving, _remainingTime, _updateCallback) = (false, Animator.GetLength(eats ? "Eat" : "Idle"), UpdateIdle);
    }

    private void UpdateIdle()
    {
        _remainingTime -= Clock.Delta;
        if (_remainingTime > 0) return;
        // The setter also mirrors the body. It must come before the next line, which takes the
        // sign of the way from it.
        Right = !Right;
        _moveController.Play(0, Right ? Distance : -Distance);
        OnWalk();
    }

    private void OnAttack()
    {
        SetAnimationTrigger(Names.Hash("attack"));
        (_isMoving, _attackRate, _remainingTime, _updateCallback) = (false, config.AttackRate, config.AttackTime, UpdateAttack);
        // On a wall the hero is knocked away from the wall; elsewhere toward the side he stands
        // on, right if both have the same X.
        var right = IsOnWall ? _attachment == Attachment.Left : Player.Node.Position.X >= Node.Position.X;
        Player.OnDamaged(this, config.Damage, config.Force, right ? HDirection.Right : HDirection.Left, Collider, config.AttackDamageEffect);
    }

    private void UpdateAttack() => Recover();
    private void UpdateStun() => Recover();

    // Goes on where the walk was cut.
    private void Recover()
    {
        _remainingTime -= Clock.Delta;
        if (_remainingTime <= 0) OnWalk();
    }
}
