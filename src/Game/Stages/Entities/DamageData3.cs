/*
 * Carries one blow from whoever deals it to whoever takes it, and recycles the records through a
 * static pool. A Create overload takes a record from the pool and fills in the basics, setters add
 * the rest, and the receiver reads it; Entity.OnDamaged2 gives it back after use. From
 * ReturnToPool on the record may belong to another blow, so nobody may keep or change it. The
 * reset is split: GetFromPool restores the values, ReturnToPool drops the references.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Everything about one blow. Records are used again: whoever took one gives it back, exactly once.</summary>
public sealed class DamageData3
{
    /// <summary>
    /// Shared by all senders, and a plain Queue has no locking, so records must be taken and
    /// returned on one thread.
    /// </summary>
    private static readonly Queue<DamageData3> Pool = new();

    private DamageFlags _flags;
    private AABB _aabb; // the area that hits, in the world

    [Flags]
    public enum DamageFlags
    {
        ForceDamage = 1,         // also hurts whoever refuses
        Critical = 2,
        SpecialSkill = 4,
        Defendable = 8,
        DestroyEnemyBullet = 16,
        SmashDown = 32,
        ThrowUp = 64,
    }

    public Component? Sender { get; private set; }
    public int Damage { get; private set; }
    public int Force { get; private set; }
    public Direction Direction { get; private set; } = Direction.None;

    /// <summary>How far the target slides on the ground; not above 0 for its own distance.</summary>
    public float DownSlideDistance { get; private set; } = -1;

    /// <summary>Seconds; not above 0 for no fire.</summary>
    public float BurnTime { get; private set; } = -1;

    /// <summary>Shown where the blow meets the target.</summary>
    public Template? EffectTemplate { get; private set; }

    /// <summary>
    /// An upward or downward blow has no side and gives None; Entity.React then looks for one
    /// itself.
    /// </summary>
    public HDirection HDirection => Direction switch
    {
        Direction.Left => HDirection.Left,
        Direction.Right => HDirection.Right,
        _ => HDirection.None,
    };

    public bool IsForceDamage => IsOn(DamageFlags.ForceDamage);
    public bool IsCritical => IsOn(DamageFlags.Critical);
    public bool IsSpecialSkill => IsOn(DamageFlags.SpecialSkill);
    public bool Defendable => IsOn(DamageFlags.Defendable);
    public bool IsDestroyEnemyBullet => IsOn(DamageFlags.DestroyEnemyBullet);
    public bool IsSmashDown => IsOn(DamageFlags.SmashDown);
    public bool IsThrowUp => IsOn(DamageFlags.ThrowUp);

    public bool IsSenderPlayer => Sender is Player;
    /// <summary>
    /// A bullet is a sender of its own, so IsSenderPlayer is false for it, and a Chest refuses such
    /// a blow.
    /// </summary>
    public bool IsSenderPlayerGun => Sender is LinearGunBullet;
    public bool IsSenderNormalEnemy => Sender is Enemy { EnemyType: var type } && !type.IsBoss();
    public bool IsSenderObstacle => Sender is ObjectBehaviour { Type: ObjectType.Obstacle };

    public static DamageData3 GetFromPool()
    {
        // A new record gets the same start values from its initializers. A used one must have them
        // restored: a value missing both here and in ReturnToPool would carry over from an earlier
        // blow.
        if (!Pool.TryDequeue(out var data)) return new();
        (data.Damage, data.Force, data.Direction, data.DownSlideDistance, data.BurnTime, data._flags, data._aabb) = (0, 0, Direction.None, -1, -1, 0, default);
        return data;
    }

    public static DamageData3 Create(Component? sender)
    {
        var data = GetFromPool();
        data.Sender = sender;
        return data;
    }

    public static DamageData3 Create(Component? sender, int damage, int force, bool isForceDamage = false, bool isSpecialSkill = false,
        bool isCritical = false) =>
        Create(sender, damage, force, Direction.None, isForceDamage, isSpecialSkill, isCritical);

    public static DamageData3 Create(Component? sender, int damage, int force, HDirection direction, bool isForceDamage = false,
        bool isSpecialSkill = false, bool isCritical = false) =>
        Create(sender, damage, force, direction.ToDirection(), isForceDamage, isSpecialSkill, isCritical);

    /// <summary>
    /// The other overloads with damage end here. Flags without a parameter stay off until their
    /// setter is called.
    /// </summary>
    public static DamageData3 Create(Component? sender, int damage, int force, Direction direction, bool isForceDamage = false,
        bool isSpecialSkill = false, bool isCritical = false)
    {
        var data = Create(sender);
        (data.Damage, data.Force, data.Direction) = (damage, force, direction);
        data.SetForceDamage(isForceDamage);
        data.SetSpecialSkill(isSpecialSkill);
        data.SetCritical(isCritical);
        return data;
    }

    /// <summary>
    /// Drops only waiting records; one still in use can come back later and joins the emptied pool.
    /// </summary>
    public static void ClearPool() => Pool.Clear();

    public void ReturnToPool()
    {
        (Sender, EffectTemplate) = (null, null);
        // A record queued twice would be handed to two blows, and each would overwrite the other's
        // values.
        Pool.Enqueue(this);
    }

    public void SetSender(Component? sender) => Sender = sender;
    public void SetDamage(int damage) => Damage = damage;
    public void SetForce(int force) => Force = force;
    public void SetDownSlideDistance(float distance) => DownSlideDistance = distance;
    public void SetBurnTime(float seconds) => BurnTime = seconds;
    public void SetEffectTemplate(Template? template) => EffectTemplate = template;
    public void SetDirection(Direction direction) => Direction = direction;
    public void SetDirection(HDirection direction) => Direction = direction.ToDirection();
    public void SetDirection(bool left) => Direction = left ? Direction.Left : Direction.Right;

    /// <summary>
    /// For several flags together, one that is on is enough: with only Critical (2) set, asking for
    /// Critical | SpecialSkill (6) gives 2 &amp; 6 = 2, so true.
    /// </summary>
    public bool IsOn(DamageFlags flag) => (_flags & flag) != 0;
    /// <summary>
    /// Changes just the given bits: taking Critical (2) from 6 leaves 6 &amp; ~2 = 4, SpecialSkill.
    /// </summary>
    public void SetOn(DamageFlags flag, bool on) => _flags = on ? _flags | flag : _flags & ~flag;
    public void SetForceDamage(bool on) => SetOn(DamageFlags.ForceDamage, on);
    public void SetCritical(bool on) => SetOn(DamageFlags.Critical, on);
    public void SetSpecialSkill(bool on) => SetOn(DamageFlags.SpecialSkill, on);
    public void SetDefendable(bool on) => SetOn(DamageFlags.Defendable, on);
    public void SetDestroyEnemyBullet(bool on) => SetOn(DamageFlags.DestroyEnemyBullet, on);
    public void SetSmashDown(bool on) => SetOn(DamageFlags.SmashDown, on);
    public void SetThrowUp(bool on) => SetOn(DamageFlags.ThrowUp, on);

    /// <summary>Two corners in any order.</summary>
    public void SetAABB(float x1, float y1, float x2, float y2) => _aabb.Construct(x1, y1, x2, y2);
    public void SetAABB(ContactBox collider) => _aabb.Construct(collider);

    /// <summary>The middle of what the blow and a box share.</summary>
    public Vector3 GetIntersectionCenter(ContactBox collider) => _aabb.GetIntersectionCenter(collider);

    public T? CastSender<T>() where T : class => Sender as T;
}
