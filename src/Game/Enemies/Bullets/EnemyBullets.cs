using System.Numerics;

namespace WildFive;

/// <summary>Whatever enemies and bosses send against the hero. Some of his blows knock it out of the air, and his special skill clears all of it.</summary>
public abstract class BaseEnemyBullet : Component
{
    private bool _isOver;

    public bool Destroyable { get; init; }

    /// <summary>Ends it without hurting anybody.</summary>
    public virtual void Cancel() => End();

    /// <summary>By a blow of the hero.</summary>
    public virtual void OnDestroyed() => Cancel();

    /// <summary>Once; its box meets nobody any more.</summary>
    protected void End()
    {
        if (_isOver) return;
        _isOver = true;
        if (Node.Get<ContactBox>() is { } box) box.Enabled = false;
        Node.Destroy();
    }

    /// <summary>Where the sender's hand is, seen from his feet: the template's own place, mirrored with him.</summary>
    protected static Vector3 Muzzle(Node template, HDirection direction) =>
        template.LocalPosition with { X = template.LocalPosition.X * (direction.IsLeft() ? -1 : 1), Z = 0 };
}

/// <summary>A shot or a blow with its own damage. Each level of an enemy has its own template.</summary>
public abstract class EnemyBullet : BaseEnemyBullet
{
    public int Damage { get; init; } = 1;
    public int Force { get; init; } = 1;

    /// <summary>How far the hero slides when it knocks him down; less than 0 for his usual way.</summary>
    public float DownSlideDistance { get; init; } = -1;
    public Template? CollisionEffect { get; init; }

    public virtual bool IsStatic => false;
    public virtual bool IsDynamic => false;

    public DamageData3 GetDamageData(Component? sender, HDirection direction)
    {
        var data = DamageData3.Create(sender, Damage, Force, direction);
        data.SetDownSlideDistance(DownSlideDistance);
        return data;
    }
}

/// <summary>A blow: everything in its box, at one moment. Never copied, the template itself strikes.</summary>
public sealed class EnemyStaticBullet : EnemyBullet
{
    public override bool IsStatic => true;

    public void Construct(Vector3 position, Entity owner, HDirection direction, bool forceDamage)
    {
        if (MainGame.MainPlayer is not { Damageable: true } player) return;
        var area = BulletHelper.GetAABB(Node, position, direction.IsLeft() ? HDirection.Left : HDirection.Right);
        if (!player.IsOverlap(area.Left, area.Bottom, area.Right, area.Top)) return;
        var data = GetDamageData(owner, direction);
        data.SetForceDamage(forceDamage);
        if (CollisionEffect != null)
        {
            data.SetEffectTemplate(CollisionEffect);
            data.SetAABB(area.Left, area.Bottom, area.Right, area.Top);
        }
        player.OnDamaged2(data);
    }
}

/// <summary>The blast of whoever explodes. It hurts friend and foe, and is over before its effect.</summary>
public sealed class EnemyBombBullet : EnemyBullet
{
    private const float Duration = 0.1f; // s

    private Entity? _bomb;

    public void Construct(Entity bomb)
    {
        _bomb = bomb;
        CollisionEffect?.Create(Node.Position);
        Node.DelayCall(Duration, End);
    }

    protected override void Touched(ContactBox other)
    {
        if (_bomb.Exists() && other.Node.Get<Entity>() is { Died: false } entity) entity.OnDamaged2(GetDamageData(_bomb, entity.Direction));
    }

    protected override void ShowShapes() => GizmosHelper.DrawCircle(Node.Position, radius: 1.33f, angleStep: 36, MyColor.Attack);
}

/// <summary>Flies, and hurts whom it touches.</summary>
public abstract class EnemyDynamicBullet : EnemyBullet
{
    private Entity? _owner;
    private HDirection _direction;

    public override bool IsDynamic => true;
    public Template? HitObstacleEffect { get; init; }

    public virtual void Construct(Template template, Entity owner, HDirection direction)
    {
        (_owner, _direction) = (owner, direction);
        if (direction.IsLeft()) Node.Scale = Node.Scale with { X = -Math.Abs(Node.Scale.X) };
        Node.Position += Muzzle(template.Prototype, direction);
    }

    public override void Cancel()
    {
        PlayEffect(HitObstacleEffect);
        OnCancelled();
    }

    public override void OnDestroyed() => OnCancelled();

    protected virtual void OnCancelled() => End();
    protected void PlayEffect(Template? effect) => effect?.Create(Node.Position);

    protected override void Touched(ContactBox other)
    {
        if (other.IsPlayer()) Hit(other.Node.Get<Player>());
        else if (!other.IsEnemy())
        {
            if (IsObstacle(other) && CanCollide(other)) Cancel();
        }
        else if (other.Node.Get<Enemy>() is { } enemy && enemy.CanDamagedBy(BulletType.EnemyBullet)) Hit(enemy);
    }

    private void Hit(Entity? target)
    {
        if (target is not { Damageable: true }) return;
        var data = GetDamageData(_owner.OrNone(), _direction);
        if (CollisionEffect != null)
        {
            data.SetEffectTemplate(CollisionEffect);
            data.SetAABB(Node.Get<ContactBox>()!);
        }
        target.OnDamaged2(data);
        End();
    }

    private static bool IsObstacle(ContactBox box) => box.Node.Get<Chest>() != null || box.IsPlatform() || box.IsObstacle();

    private static bool CanCollide(ContactBox box) => box.Node.Get<Platform>() is { } platform ? !platform.IsOneway
        : box.Node.Get<ObstacleBehaviour>() != null || (box.Node.Get<ICollidable>() is { } sides && (sides.IsCollidableLeft() || sides.IsCollidableRight()));
}

/// <summary>Straight ahead.</summary>
public sealed class EnemyLinearBullet : EnemyDynamicBullet
{
    private float _length;

    public float Speed { get; set; } = 5;
    public float MaxLength { get; init; } = 30;
    public Template? DisappearEffect { get; init; }

    public override void Construct(Template template, Entity owner, HDirection direction)
    {
        if (direction.IsLeft()) Speed = -Speed;
        base.Construct(template, owner, direction);
    }

    protected override void Frame()
    {
        var way = Speed * Clock.Delta;
        Node.TranslateX(way);
        _length += Math.Abs(way);
        if (_length >= MaxLength) OnCancelled();
    }

    protected override void OnCancelled()
    {
        PlayEffect(DisappearEffect);
        base.OnCancelled();
    }
}

/// <summary>In an arc, and on down until something stops it.</summary>
public sealed class EnemyParabolaBullet : EnemyDynamicBullet
{
    private const float Below = 16.2f, Aside = 30; // how far out of the picture it is forgotten

    private float _curY, _prevY;

    public float Height { get; init; } = 1;
    public float SpeedX { get; set; } = 1;
    public float SpeedY { get; init; } = 1; // of the arc's parameter, which is half the height at the top
    public Template? DisappearEffect { get; init; }

    public override void Construct(Template template, Entity owner, HDirection direction)
    {
        if (direction.IsLeft()) SpeedX = -SpeedX;
        base.Construct(template, owner, direction);
    }

    protected override void Frame()
    {
        _curY += SpeedY * Clock.Delta;
        var share = _curY / Height;
        var height = 4 * Height * share * (1 - share);
        Node.Position += new Vector3(SpeedX * Clock.Delta, height - _prevY, 0);
        _prevY = height;
        if (!CameraManager.IsInCamera(Node, Aside, Below)) End();
    }

    protected override void OnCancelled()
    {
        PlayEffect(DisappearEffect);
        base.OnCancelled();
    }
}

/// <summary>Stays with its place and hurts the hero once.</summary>
public sealed class EnemyAirBullet : Component
{
    private Entity _owner = null!; // set by Init
    private Callback? _hitPlayerCallback;

    public int Damage { get; init; }
    public int Force { get; init; }

    public void Init(Entity owner, Callback? callback) => (_owner, _hitPlayerCallback) = (owner, callback);

    protected override void Touched(ContactBox other)
    {
        if (!Node.ActiveInTree || !other.IsPlayer() || other.Node.Get<Player>() is not { Damageable: true } player
            || !player.CanDamagedBy(BulletType.EnemyBullet)) return;
        player.OnDamaged(_owner, Damage, Force, _owner.Direction);
        _hitPlayerCallback?.Invoke();
        Node.Get<ContactBox>()!.Enabled = false;
        Node.Destroy();
    }

    protected override void ShowShapes() => GizmosHelper.DrawCollider(Node.Get<ContactBox>(), MyColor.Collider);
}
