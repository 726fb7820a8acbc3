using System.Numerics;

namespace WildFive;

/// <summary>
/// The hero, an enemy or a boss. In each step of the stage it moves (<see cref="OnFixedUpdate"/>), and after the contacts it reacts
/// (<see cref="OnLateFixedUpdate"/>): see <see cref="EntityManager"/>.
/// </summary>
public abstract partial class Entity : ObjectBehaviour, IWalker, IDamageable
{
    private const float MinOffsetY = 16.2f; // how far below the picture it may fall
    private const float HiddenScale = 0.01f;

    private readonly TransformComponent _transformCmp = new();
    private readonly AnimationComponent _animationCmp = new();
    private Vector3 _lastPosition;
    private Vector2 _lastScale;
    private EntityShadow? _shadow;
    private bool _showShadow = true;
    private SortGroup? _sortingGroup;

    public HPComponent HPComponent { get; private set; } = new();
    public int TotalHp => HPComponent.Total;
    public int LostHp => TotalHp - Hp;
    public int Level { get; set; } = 1;

    /// <summary>Only a stronger blow knocks it down.</summary>
    public int Weight { get; set; } = 1;

    /// <summary>No longer stepped.</summary>
    public bool Removed { get; set; }

    // The way of this step, and the part of it that it made by itself
    public float DeltaX { get; private set; }
    public float DeltaY { get; set; }
    public float MovedX { get; private set; }
    public float MovedY { get; private set; }
    public bool IsMoved => DeltaX != 0 || DeltaY != 0;
    public bool MovingDown => DeltaY < 0;

    public override Vector3 LastPosition => _lastPosition;
    public virtual bool IsPlayer => false;
    public virtual bool IsEnemy => false;
    public virtual int ConfigHp => 0;
    public virtual bool SnapGround => true;
    public virtual bool HasShadow => false;
    public virtual Vector2 ShadowScale => Vector2.One;
    public virtual MoveHelper? MoveHelper => null;
    public virtual bool Stunning => false;

    public virtual int Hp
    {
        get => HPComponent.Count;
        set => HPComponent.Count = value;
    }

    public virtual bool Died => HPComponent.IsEmpty;
    public virtual bool Damageable => !HPComponent.IsEmpty;

    public ClipPlayer? Animator => _animationCmp.Animator;
    public float AnimationSpeed { set => _animationCmp.Speed = value; }

    /// <summary>The last one that is set in a step is shown at its end.</summary>
    public virtual int AnimationTrigger
    {
        get => _animationCmp.Trigger;
        set => _animationCmp.Trigger = value;
    }

    /// <summary>A trigger that the clips have not taken yet gives way to the next one.</summary>
    protected bool IsResetTrigger { set => _animationCmp.IsResetTrigger = value; }

    public HDirection Direction
    {
        get => _transformCmp.Direction;
        set => _transformCmp.Direction = value;
    }

    public HDirection OppositeDirection => Direction.Reverse();

    public string SortingLayerID
    {
        get => SortingGroup?.SortLayer ?? SortLayers.Default;
        set
        {
            if (SortingGroup is { } group) group.SortLayer = value;
        }
    }

    public int SortingOrder
    {
        get => SortingGroup?.Order ?? 0;
        set
        {
            if (SortingGroup is { } group) group.Order = value;
        }
    }

    public float ColliderLeft => Collider.Left();
    public float ColliderRight => Collider.Right();
    public Vector3 CenterPosition => Node.Position + new Vector3(0, Collider.Height() / 2, 0);

    private SortGroup? SortingGroup => _sortingGroup ??= Node.Get<SortGroup>();

    public void SetDirection(bool right) => Direction = right ? HDirection.Right : HDirection.Left;
    public void TurnAbout() => Direction = OppositeDirection;
    public void SetAnimationTrigger(int trigger) => AnimationTrigger = trigger;
    public void SetSortingGroup(string layer, int order) => (SortingLayerID, SortingOrder) = (layer, order);
    public void SetText(string text) { }

    /// <summary>Shows developers a range to one side of it.</summary>
    public void DrawRange(float range, float offsetY, float height, bool isLeft, Colour? color = null)
    {
        var (x, y) = (Node.Position.X, Node.Position.Y + offsetY);
        GizmosHelper.FillRect(x, y, isLeft ? x - range : x + range, y + height, color);
    }

    public bool IsOverlap(float x1, float y1, float x2, float y2) => Collider.IsOverlap(x1, y1, x2, y2);
    public bool IsOverlap(ContactBox other) => Collider.IsOverlap(other);
    public bool IsOverlap(Entity other) => Collider.IsOverlap(other.Collider);

    /// <summary>Whether it came down on the other one in this step.</summary>
    public bool IsCollideBottom(Entity other) => DeltaY < 0 && (DeltaX == 0 || ColliderHelper.IsCollideBottom(Collider, other.Collider, DeltaX, DeltaY));

    public void Translate(float deltaX, float deltaY)
    {
        (DeltaX, DeltaY) = (deltaX, deltaY);
        _transformCmp.Translate(deltaX, deltaY);
    }

    /// <summary>One step of its own motion, as far as its sides are free. Who was stopped on his way never arrives.</summary>
    protected void MoveOn(MoveHelper mover, CollisionHelper sides)
    {
        if (mover.Finished) return;
        if (mover.Update(Clock.Delta))
        {
            var (dx, dy) = (mover.DeltaX, mover.DeltaY);
            sides.Fix(ref dx, ref dy);
            Translate(dx, dy);
        }
        mover.CheckCallback();
    }

    /// <summary>Adds to the way of this step what a platform carried the body.</summary>
    public void FixStandOnMovingPlatform()
    {
        (MovedX, MovedY) = (DeltaX, DeltaY);
        var way = Node.Position - _lastPosition;
        (DeltaX, DeltaY) = (way.X, way.Y);
    }

    /// <summary>Kills it when it has fallen out of the stage; then it says false.</summary>
    public bool CheckPosition()
    {
        if (Died || Platform != null || Node.Position.Y >= CameraManager.CameraBottom - MinOffsetY) return true;
        StopMove();
        OnDie(OppositeDirection);
        return false;
    }

    /// <summary>Hides it without switching it off: it goes on living.</summary>
    public void SetShow(bool show)
    {
        if (show) Node.Scale = _lastScale;
        else
        {
            _lastScale = Node.Scale;
            Node.Scale = new(_lastScale.X > 0 ? HiddenScale : -HiddenScale, HiddenScale);
        }
        _shadow.SetShow(show && _showShadow);
    }

    public void SetShowShadow(bool show)
    {
        _showShadow = show;
        _shadow.SetShow(show);
    }

    public void SetColliderEnabled(bool enabled) => Collider.Enabled = enabled;

    public virtual void SetPaused(bool paused) { }
    public virtual void OnGameFinished(bool win) { }
    public virtual void OnPlayerRevived() { }
    public virtual bool IsStoppedBy(ContactBox enemy) => false;
    public virtual bool FallsThrough(ContactBox ground) => false;

    public virtual void OnFixedUpdate() => DeltaX = DeltaY = MovedX = MovedY = 0;

    public virtual void OnLateFixedUpdate()
    {
        _animationCmp.Update();
        _lastPosition = Node.Position;
        if (_shadow.Exists()) _shadow.GoAlong();
    }

    // What movers answer to; a kind that can't move leaves them.
    public virtual void HMoveBy(float delta, float speed, HDirection direction, Callback? callback = null) { }
    public virtual void JumpUp(Parabola2 parabola, HDirection direction) { }
    public virtual void JumpUp(Parabola2 parabola, float top, HDirection direction) { }
    public virtual void JumpDown(Parabola2 parabola, HDirection direction) { }
    public virtual void StopMove() { }

    protected virtual HPComponent BuildHPComponent() => new();
    protected virtual void OnDirectionChanged(HDirection direction) { }

    protected virtual void OnStart()
    {
        _transformCmp.Construct(Node);
        _transformCmp.DirectionChangedCallback = OnDirectionChanged;
        _animationCmp.Construct(Node.Below<ClipPlayer>());
        HPComponent.Construct(ConfigHp, -1);
    }

    protected override void Created() => _transformParent = Node.Parent;

    protected override void Started()
    {
        if (HasShadow)
        {
            _shadow = EffectManager.AddShadow(this);
            _shadow.Node.Scale = ShadowScale;
            _shadow.SetShow(_showShadow);
        }
        if (SnapGround) AttachPlatform(Node.Position.X, Node.Position.Y - Configs.CollisionEps);
        _shadow?.FindGround();
        HPComponent = BuildHPComponent();
        OnStart();
        (_lastPosition, _lastScale) = (Node.Position, Node.Scale);
        EntityManager.AddEntity(this);
    }

    protected override void Destroyed()
    {
        if (_shadow.Exists()) _shadow.Node.Destroy();
        Removed = true;
    }
}
