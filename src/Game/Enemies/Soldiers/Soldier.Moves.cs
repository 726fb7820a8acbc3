namespace WildFive;

// How his states move him, and what they ask about the way.
public sealed partial class Soldier
{
    public HDirection MoveDirection
    {
        get => _moveHelper.HDirection;
        set => _moveHelper.HDirection = value;
    }

    /// <summary>Of his jumps, in the search for ways.</summary>
    public int JumpId
    {
        get
        {
            if (Config.JumpId >= 1) return Config.JumpId;
            var (width, height) = (Collider.Bounds.Width, Collider.Bounds.Height);
            return Config.JumpId = Config.ChaseParabola.Id + (int)(width * width + height * height);
        }
    }

    public void LeaveWalls() => _collisionHelper.LeaveWalls();

    public override void StopMove() => _moveHelper.Stop();
    public override void HMoveBy(float delta, float speed, HDirection direction, Callback? callback = null) =>
        _moveHelper.HMoveBy(delta, speed, direction, callback);
    public void HMoveTo(float end, float speed, Callback? callback = null) =>
        HMoveTo(end, speed, (end - Node.Position.X) switch { < 0 => HDirection.Left, > 0 => HDirection.Right, _ => HDirection.None }, callback);
    public void HMoveTo(float end, float speed, HDirection direction, Callback? callback = null) => _moveHelper.HMoveTo(end, speed, direction, callback);
    public void JumpUp(Parabola2 parabola) => JumpUp(parabola, Direction);
    public override void JumpUp(Parabola2 parabola, HDirection direction) => _moveHelper.JumpUp(parabola, direction);
    public override void JumpUp(Parabola2 parabola, float top, HDirection direction) => _moveHelper.JumpUp(parabola, top, direction);
    public void JumpDown(Parabola2 parabola) => JumpDown(parabola, Direction);
    public override void JumpDown(Parabola2 parabola, HDirection direction) => _moveHelper.JumpDown(parabola, direction);

    /// <summary>Forward or backward.</summary>
    public void SetWalkAnimation(HDirection moveDir) => AnimationTrigger = moveDir == Direction ? TriggerHelper.Walk : TriggerHelper.Walk2;

    public override bool IsPlayerInDetectRange(DetectRange range) =>
        base.IsPlayerInDetectRange(range) || (IsRoused && !IsOutOfActiveWindow && Player.Visible);

    public bool CanAttack()
    {
        if (Player.Died || !Player.IsOverlap(Node, AttackRange)) return false;
        return Config.AttackType != EnemyAttackType.Walk || (IsPlayerOnSamePlatform && CanRunToPlayer() && !IsComradeNear(Direction, GapToPlayer));
    }

    /// <summary>Right up to him.</summary>
    public bool CanRunToPlayer() => GetNearestObstacle(WayToPlayer) == null;

    public bool CanRunToPosition(float x) => GetNearestObstacle(x - Node.Position.X) == null;

    /// <summary>Where his platform ends, or something stands in the way, in the direction that he looks.</summary>
    public float GetEndX()
    {
        var (x, own) = (Node.Position.X, Collider.Edges());
        return Direction.IsLeft()
            ? (GetNearestObstacle(-1)?.Right() ?? Platform!.Left()) + Configs.CollisionPadding + x - own.Left
            : (GetNearestObstacle(1)?.Left() ?? Platform!.Right()) - Configs.CollisionPadding - (own.Right - x);
    }

    /// <param name="deltaX">How far to look; less than 0 to the left.</param>
    public ContactBox? GetNearestObstacle(float deltaX)
    {
        if (Math.Abs(deltaX) <= Configs.CollisionEps) return null; // he is there: a wall behind him is not in his way
        var own = Collider.Edges();
        var (near, far) = deltaX < 0 ? (own.Left - Configs.CollisionEps, own.Left + deltaX) : (own.Right + Configs.CollisionEps, own.Right + deltaX);
        return GetCollidableAndBlock(Math.Min(near, far), own.Bottom + Configs.CollisionEps, Math.Max(near, far), own.Top, deltaX.ToHDirection());
    }

    /// <summary>Whether a jump takes him to a free place behind the hero.</summary>
    public bool CanJumpOverPlayer(Parabola2 parabola)
    {
        var (way, own) = (Direction.Sign() * parabola.Distance, Collider.Edges());
        var landing = own with { Left = own.Left + way, Right = own.Right + way };
        var (x, y) = (Node.Position.X, Node.Position.Y);
        return landing.Left > PlatformLeft && landing.Right < PlatformRight
            && (Direction.IsLeft() ? landing.Right < Player.ColliderLeft : landing.Left > Player.ColliderRight)
            && CanRunToPosition(x + way) && Contacts.In(landing, Cache.Colliders, LayerMasks.Enemy) == 0
            && GetPlatform(new(x + way / 2, y + parabola.Height), new(x + way, y + Configs.CollisionEps)) == null; // none on which he would land instead
    }

    /// <summary>Whether a comrade stands on that side of him, touching him or within this distance. Who lies, flies or dashes is in nobody's way.</summary>
    public bool IsComradeNear(HDirection direction, float distance = 0)
    {
        var (x, area) = (Node.Position.X, Collider.Edges());
        var count = Contacts.In(direction.IsLeft() ? area with { Left = area.Left - distance } : area with { Right = area.Right + distance },
            Cache.Colliders, LayerMasks.Enemy);
        var isOlder = true; // of two in one place the older is the left one
        for (var i = 0; i < count; i++)
        {
            if (Cache.Colliders[i] == Collider) isOlder = false;
            else if (Cache.Colliders[i].Node.Get<Soldier>() is { TakesRoom: true } other)
            {
                var way = other.Node.Position.X - x;
                if ((way < 0 || (way == 0 && isOlder)) == direction.IsLeft()) return true;
            }
        }
        return false;
    }

    // Until they touch.
    private float WayToPlayer => Player.Node.Position.X < Node.Position.X ? Player.ColliderRight + Configs.CollisionPadding - ColliderLeft
        : Player.ColliderLeft - Configs.CollisionPadding - ColliderRight;

    private float GapToPlayer => Direction.IsLeft() ? ColliderLeft - Player.ColliderRight : Player.ColliderLeft - ColliderRight;
    private bool TakesRoom => IsGround && !_agent.CanBeOverlaped;
}
