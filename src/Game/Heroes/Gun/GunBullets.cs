/*
 * Moves the shots of a gun from Init until they finish, and deals their damage on the way. Init
 * fills in Data, Owner and Direction, which the later steps read, so it must come first on each
 * use. Step then moves the shot, and Touched sorts what it meets into chests, one-way platforms,
 * other platforms and enemies. FinishBullet ends a shot in flight: it switches the node off, plays
 * the effects, explodes if DamageSize is set and calls OnDestroyCallback, with which the creator
 * pools or destroys the node. The subclasses change the movement, the start or what ends the
 * flight.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A shot of the hero's gun. It comes from a pool and goes back there.</summary>
public abstract class BaseGunBullet : Component
{
    private float _hideDistance; // inside the gun nobody sees it

    public Callback? OnDestroyCallback { get; set; }

    protected GunBulletData Data { get; private set; } = null!; // set by Init
    protected Entity Owner { get; private set; } = null!;
    protected HDirection Direction { get; private set; }
    /// <summary>
    /// Grows whatever the direction, so it can be compared with Range. Homing shots and flames
    /// leave it at 0 and end by time.
    /// </summary>
    protected float TraveledDistance { get; set; }

    /// <summary>The caller gives it back.</summary>
    public DamageData3 Damage
    {
        get
        {
            var data = DamageData3.Create(this, Data.Damage, Data.Force, Direction, isForceDamage: Data.ForceDamage);
            // The default of -1 means no burn, while 0 is still passed on.
            if (Data.BurnTime >= 0) data.SetBurnTime(Data.BurnTime);
            if (Node.Get<ContactBox>() is { } box) data.SetAABB(box);
            return data;
        }
    }

    public virtual void Init(Vector3 spawnPosition, HDirection direction, GunBulletData bulletData, Entity owner, float hideDistance)
    {
        (Owner, Direction, Data, _hideDistance, TraveledDistance) = (owner, direction, bulletData, hideDistance, 0);
        Node.Position = spawnPosition;
        // Abs comes first because a reused node may still be mirrored: an X scale of -1 fired to
        // the right must become 1.
        Node.Scale = Node.Scale with { X = Math.Abs(Node.Scale.X) * direction.Sign() };
        bulletData.ShootEffect?.CreateWithLocal(owner.Node.Position, direction).Attach(owner.Node);
        RendererEnabled(false);
    }

    /// <returns>Whether it took effect. One that explodes hurts only then.</returns>
    public bool OnDealDamage(Entity entity) => Data.DamageSize != Vector2.Zero || Hurt(entity);

    /// <summary>Ends it, with an explosion if it has one.</summary>
    public virtual void FinishBullet(bool isHitEnemy)
    {
        // Several contacts can end the same shot; only the first gets past here, so it explodes
        // and is handed back once.
        if (!Node.Active) return;
        Node.Active = false;
        // Moves the node itself, so the effect and the explosion below both use the new place.
        if (isHitEnemy) Node.Position += Data.ExplodeOffset with { X = Data.ExplodeOffset.X * Direction.Sign() };
        if (Data.HitEffect is { } effect) effect.Create(Node.Position + effect.Prototype.LocalPosition, Direction);
        SoundManager.PlaySound(Data.HitSound);
        // Comes before the callback, which may pool or destroy the node that Explode still
        // measures from.
        if (Data.DamageSize != Vector2.Zero) Explode();
        OnDestroyCallback?.Invoke();
    }

    protected override void Step()
    {
        MoveBullet();
        // With a hide distance of 0.5 and speed 15 the shot shows after about 0.03 s; with 0 it
        // shows in its first step.
        RendererEnabled(TraveledDistance > _hideDistance);
        if (TraveledDistance > Data.Range) FinishBullet(false);
    }

    // How far it reaches when it explodes
    protected override void ShowShapes() => GizmosHelper.DrawRect(Node.Position, Data.DamageSize, MyColor.Attack);

    protected virtual void MoveBullet()
    {
        TraveledDistance += Data.Speed * Clock.Delta;
        Node.TranslateX(Data.Speed * Clock.Delta * Direction.Sign());
    }

    protected virtual void RendererEnabled(bool enabled) { }

    protected override void Touched(ContactBox other)
    {
        if (!Node.Active) return;
        // Chests are tested first, so one that also counts as a platform is struck even by a shot
        // that ignores platforms.
        if (other.Node.Get<Chest>() != null || other.Node.Get<AdsChest>() != null)
        {
            var data = DamageData3.Create(Owner, Data.Damage, Data.Force, Direction);
            if (other.Node.Get<IDamageable>()!.OnDamaged(data)) FireEvent();
            data.ReturnToPool();
            if (!Data.PassThrough) FinishBullet(false);
        }
        else if (other.IsOneway())
        {
            if (!Data.IgnoreOneWay) FinishBullet(false);
        }
        else if (other.IsPlatform())
        {
            if (!Data.IgnorePlatform) FinishBullet(false);
        }
        else if (other.IsEnemy() && other.Node.Get<Entity>() is { Died: false } enemy && OnDealDamage(enemy))
        {
            // Reached only when OnDealDamage says yes, so an enemy that refuses the blow lets the
            // shot fly on. A shot with a DamageSize has hurt nobody yet; FinishBullet sees to that
            // through Explode.
            if (!Data.PassThrough) FinishBullet(true);
            else if (Data.PassThroughEffect is { } effect) effect.Create(Node.Position + effect.Prototype.LocalPosition, Direction);
        }
    }

    private void Explode()
    {
        var found = Cache.KeepColliders(Contacts.In(Bounds.Around(new(Node.Position.X, Node.Position.Y), Data.DamageSize), Cache.Colliders));
        // Exists is asked for each box, as a blow earlier in the loop may have removed it. The
        // list goes back only after the loop has read it.
        foreach (var box in found)
            if (box.Exists() && box.IsEnemy() && box.Node.Get<Entity>() is { } enemy) Hurt(enemy);
        Cache.ReturnColliderList(found);
    }

    /// <summary>
    /// Direct hits and explosions both come through here, so an attack counts for the missions only
    /// when OnDamaged2 reports an effect.
    /// </summary>
    private bool Hurt(Entity entity)
    {
        var hurt = entity.OnDamaged2(Damage);
        if (hurt) FireEvent();
        return hurt;
    }

    private static void FireEvent() => MissionManager.OnPlayerAttack(SkillTarget.Shoot);
}

/// <summary>Straight ahead, or the way that it was told.</summary>
public class LinearGunBullet : BaseGunBullet
{
    private View? _spriteRenderer;
    private Vector3 _moveDirection;

    public void InitAngle(Vector3 spawnPosition, HDirection direction, GunBulletData bulletData, Entity owner, float hideDistance, Vector3 moveDirection)
    {
        Init(spawnPosition, direction, bulletData, owner, hideDistance);
        // Init leaves this field alone. It is zero in a shot that never came through InitAngle,
        // and MoveBullet takes zero as straight ahead.
        _moveDirection = moveDirection;
    }

    protected override void MoveBullet()
    {
        if (_moveDirection == Vector3.Zero)
        {
            base.MoveBullet();
            return;
        }
        TraveledDistance += Data.Speed * Clock.Delta;
        Node.Position += _moveDirection * Data.Speed * Clock.Delta;
    }

    protected override void RendererEnabled(bool enabled)
    {
        _spriteRenderer ??= Node.Below<SpriteView>(inactive: true);
        if (_spriteRenderer != null) _spriteRenderer.Enabled = enabled;
    }
}

/// <summary>Turns towards the enemy who was nearest when it was shot.</summary>
public sealed class HomingGunBullet : LinearGunBullet
{
    private Enemy? _focusTarget;
    private float _lifeTime; // s

    public override void Init(Vector3 spawnPosition, HDirection direction, GunBulletData bulletData, Entity owner, float hideDistance)
    {
        base.Init(spawnPosition, direction, bulletData, owner, hideDistance);
        // base.Init mirrors the node for a shot to the left, but here the angle alone gives the
        // way, so the mirroring is undone.
        Node.Scale = Vector2.One;
        Node.Angle = direction.IsLeft() ? 180 - bulletData.StartAngle : bulletData.StartAngle;
        _lifeTime = 0;
        // base.Init hid the picture, and this Step never looks at a hide distance, so it must be
        // shown here.
        RendererEnabled(true);
        var enemies = MainGame.GetEnemiesInScreen(static enemy => enemy is { Died: false, Damageable: true });
        // Null when no enemy fits; the shot then keeps its start angle until its life time is
        // over.
        _focusTarget = enemies.MinBy(enemy => Vector3.DistanceSquared(enemy.CenterPosition, spawnPosition));
        Cache.ReturnEnemyList(enemies);
    }

    protected override void Step()
    {
        if (_focusTarget.Exists() && !_focusTarget.Died)
        {
            var way = _focusTarget.CenterPosition - Node.Position;
            // Takes the shorter way round: from 160 to -170 the difference is -330, which becomes
            // a turn of +30.
            var turn = MathF.IEEERemainder(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - Node.Angle, 360);
            var most = Data.TurnSpeed * Clock.Delta;
            Node.Angle += Math.Clamp(turn, -most, most);
        }
        var angle = float.DegreesToRadians(Node.Angle);
        Node.Position += new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * Data.Speed * Clock.Delta;
        _lifeTime += Clock.Delta;
        if (_lifeTime > Data.LifeTime) FinishBullet(false);
    }
}

/// <summary>Splits at once into a fan.</summary>
public sealed class SpreadGunBullet(Template bulletTemplate) : BaseGunBullet
{
    public int BulletCount { get; init; } = 3;
    public float SpreadAngle { get; init; } = 30;           // degrees
    public float SpreadDirectionAngle { get; init; } = -90; // 0 is up, -90 ahead
    public float StartDistance { get; init; } = 0.3f;
    public Vector2 CenterBulletScale { get; init; } = Vector2.One;

    public Template BulletTemplate => bulletTemplate;

    /// <summary>Of one of them, to the right; its length is 1.</summary>
    public Vector3 WayOf(int index)
    {
        // The fraction runs from -0.5 to 0.5, so 3 shots over 30 degrees get -105, -90 and -75:
        // the first points 15 degrees down, the last 15 up. BulletCount must be at least 2.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(SpreadDirectionAngle + SpreadAngle * (index / (BulletCount - 1f) - 0.5f)));
        return new(Math.Abs(sin), cos, 0);
    }

    public override void Init(Vector3 spawnPosition, HDirection direction, GunBulletData bulletData, Entity owner, float hideDistance)
    {
        for (var i = 0; i < BulletCount; i++)
        {
            var way = WayOf(i) * new Vector3(direction.Sign(), 1, 1);
            var bullet = bulletTemplate.CreateWithLocal(spawnPosition + way * StartDistance, direction).Get<LinearGunBullet>()!;
            bullet.OnDestroyCallback = bullet.Node.Destroy;
            bullet.InitAngle(bullet.Node.Position, direction, bulletData, owner, hideDistance, way);
            if (i == BulletCount / 2) bullet.Node.Scale *= CenterBulletScale;
        }
        // base.Init was not called, so Data is unset and FinishBullet, which reads it, cannot be
        // used. The callback is called directly instead.
        Node.Active = false;
        OnDestroyCallback?.Invoke();
    }
}

/// <summary>A flame: it glides a fixed way and burns out there.</summary>
public sealed class FireGunBullet : BaseGunBullet
{
    private ContactBox _boxCollider = null!; // found when created
    private Emitter _particle = null!;
    private Tween? _moveTween;

    public Ease SpeedOverTime { get; init; } = Eases.OutQuad;

    public override void Init(Vector3 spawnPosition, HDirection direction, GunBulletData bulletData, Entity owner, float hideDistance)
    {
        base.Init(spawnPosition, direction, bulletData, owner, hideDistance);
        _boxCollider.Enabled = true;
        _particle.Clear();
        _particle.Play();
        var time = bulletData.Range / bulletData.Speed;
        var heroSpeed = MainGame.MainPlayer is { IsMoved: true } player ? player.MoveSpeed : 0;
        // A tween left from the last use would go on pulling the node and switch the collider off
        // too early.
        _moveTween.SafeKill();
        _moveTween = Node.MoveXTo(spawnPosition.X + (bulletData.Speed + heroSpeed) * time * direction.Sign(), time).Eased(SpeedOverTime).OnDone(() =>
        {
            _boxCollider.Enabled = false;
            _particle.Stop();
        });
    }

    protected override void Created() => (_boxCollider, _particle) = (Node.Get<ContactBox>()!, Node.Below<Emitter>(inactive: true)!);

    /// <summary>
    /// The tween moves the flame, so the movement and range check of the base step must not run as
    /// well.
    /// </summary>
    protected override void Step() { }

    protected override void Frame()
    {
        // Right after Clear there may be no particle alive, so the collider, still on, keeps a new
        // flame from ending at once.
        if (!_boxCollider.Enabled && !_particle.AnyAlive) FinishBullet(false);
    }
}
