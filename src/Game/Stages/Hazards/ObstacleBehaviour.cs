using System.Numerics;

namespace WildFive;

/// <summary>Hurts whoever touches it.</summary>
public class ObstacleBehaviour : ObjectBehaviour, ICollidable
{
    private const float SmallArea = 2; // square units; what is larger is drawn only near the picture
    private const float LyingBack = 1.3f, LyingFront = 0.7f; // units that a body takes when it lies, its head behind it
    private const float GlideTime = 0.15f; // s, which he takes to sink

    private Direction _direction = Direction.None;
    private int _damage;
    private Vector3 _lastPosition;
    private bool _fixWater;
    private ShowHideController? _showHideController;

    public ObstacleType ObstacleType { get; private set; }
    public override ObjectType Type => ObjectType.Obstacle;
    public override Vector3 LastPosition => _lastPosition;
    public float Bottom => Node.Position.Y - Collider.Height();

    public string SortingLayerID => FirstView?.SortLayer ?? SortLayers.Default;
    public int MinSortingOrder => FirstView?.Order ?? 0;

    // Water is one picture between two surfaces; what sinks goes behind its body.
    private View? FirstView => Node.Below<WaterController>()?.Body ?? Node.Below<View>(inactive: true);

    public CollisionSide CollisionSide => CollisionSide.All;

    /// <param name="fixWater">Hurts in every step, not only at the first touch.</param>
    public void Construct(ObstacleType obstacleType, Direction direction, bool fixWater)
    {
        (ObstacleType, _direction, _fixWater) = (obstacleType, direction, fixWater);
        _damage = ObstacleConfig.Instance.GetDamage(obstacleType);
    }

    public void OnDamage(ContactBox col)
    {
        if (col.Node.Get<Entity>() is not { } entity || !entity.CanBeDamagedByObstacle(this)) return;
        var direction = GetDamageDirection(entity);
        if (ObstacleType.IsWater()) Sink(entity);
        if (ObstacleType.IsLaser()) EffectFactory.LaserElectric.Create(Collider.GetIntersectionCenter(col));
        if (!entity.Died) entity.OnDamaged(this, _damage, 0, direction);
    }

    /// <summary>With which side the target was met, as far as that can be told.</summary>
    public Direction GetDamageDirection(ObjectBehaviour target)
    {
        if (ObstacleType.IsWater()) return Direction.Up;
        if (_direction != Direction.None) return _direction;
        var side = GetCollisionDirection(target);
        var isUnderMoving = side == Direction.Down && Node.Position != LastPosition; // the nearest way out, not back beneath it
        var isWithin = side == Direction.Up && target.Collider.Bottom() < Collider.Top() - Configs.TileHeight; // a laser lit up around him
        if (side != Direction.None && !isUnderMoving && !isWithin) return side;
        return Collider.Center() > target.Node.Position.X ? Direction.Left : Direction.Right;
    }

    /// <summary>Whether a dead body comes to rest in it or on it. One that it hangs over falls back.</summary>
    public bool Holds(Entity body) => body.Collider.IsHInside(Collider) && (body.IsGround || body.MovingDown);

    /// <summary>Takes along who lies dead on it.</summary>
    public void Carry(Entity body)
    {
        if (Node.Get<IMoveable>() != null) body.Node.Attach(Node);
    }

    /// <summary>Hides who sinks in it, and all of him: no bank would cover a head that lies over its edge.</summary>
    public void Cover(Entity body)
    {
        body.SetSortingGroup(SortingLayerID, MinSortingOrder - 1);
        body.SetShowShadow(false);
        var (left, right) = body.Direction.IsRight() ? (LyingBack, LyingFront) : (LyingFront, LyingBack);
        var x = Math.Min(Math.Max(body.Node.Position.X, Collider.Left() + left), Collider.Right() - right);
        if (x != body.Node.Position.X) body.Node.MoveXTo(x, GlideTime);
    }

    protected override void Started()
    {
        _lastPosition = Node.Position;
        var (width, height) = (Collider.Bounds.Width, Collider.Bounds.Height);
        if ((ObstacleType.IsWater() || width * height > SmallArea) && Node.Children.Count > 0 && Node.Get<IMoveable>() == null)
            _showHideController = new(Node.Children[0], Collider);
        Run(KeepPosition());
    }

    protected override void Destroyed() => _showHideController?.Remove();

    protected override void Touched(ContactBox other)
    {
        if (!_fixWater) OnDamage(other);
    }

    protected override void Touching(ContactBox other)
    {
        if (_fixWater || HasSwallowed(other)) OnDamage(other);
    }

    // A ceiling can hold the hero under water. Unhurt there, he would walk to its bottom, and no way leads up from that.
    private bool HasSwallowed(ContactBox other) =>
        ObstacleType.IsWater() && other.Top() < Collider.Top() && other.Node.Get<Player>() is { Died: false } hero && (hero.IsGround || hero.MovingDown);

    private IEnumerable<Wait> KeepPosition()
    {
        while (true)
        {
            yield return Wait.Step;
            _lastPosition = Node.Position;
        }
    }

    private void Sink(Entity entity)
    {
        Node.Below<WaterController>()?.Splash(new(entity.Node.Position.X, Collider.Top(), 0));
        if (entity.IsEnemy) Cover(entity);
    }
}
