using System.Numerics;

namespace WildFive;

/// <summary>The area of a blow in the world, and who lies in it.</summary>
public static class BulletHelper
{
    /// <summary>Mirrored for a hero who looks left; without a direction it lies in the middle over the place.</summary>
    public static Bounds GetAABB(Node template, Vector3 position, HDirection direction)
    {
        var box = template.Get<ContactBox>()!;
        return Around(position, template.LocalPosition, box, direction.ToValue());
    }

    public static Bounds GetAABB(Node template, Vector3 position) => GetAABB(template, position, HDirection.Right);

    public static Bounds GetAABB(Node node, Vector3 localPosition, ContactBox box) => Around(node.Position, localPosition, box, node.LeftDir() ? -1 : 1);

    /// <summary>Each can be hurt.</summary>
    /// <param name="callback">False stops.</param>
    public static void TraverseDamageableObjects(Bounds area, Func<ContactBox, IDamageable, bool> callback)
    {
        var found = Cache.KeepColliders(Contacts.In(area, Cache.Colliders));
        foreach (var box in found)
            if (box.Exists() && box.Node.Get<IDamageable>() is { } target && !callback(box, target)) break;
        Cache.ReturnColliderList(found);
    }

    /// <summary>Whom a shot can hurt.</summary>
    /// <returns>How many there are.</returns>
    public static int GetAllDamageableEnemies(Bounds area, Enemy[] into)
    {
        int found = Contacts.In(area, Cache.Colliders, LayerMasks.Enemy), count = 0;
        for (var i = 0; i < found && count < into.Length; i++)
            if (GetDamageableEnemy(Cache.Colliders[i]) is { } enemy) into[count++] = enemy;
        return count;
    }

    /// <summary>Whom and what the hero can hurt.</summary>
    /// <returns>How many there are.</returns>
    public static int GetDamageables(Bounds area, IDamageable[] into)
    {
        int found = Contacts.In(area, Cache.Colliders, LayerMasks.DefaultOrEnemy), count = 0;
        for (var i = 0; i < found && count < into.Length; i++)
            if (Cache.Colliders[i].Node.Get<IDamageable>() is { } target && target.CanDamagedBy(ObjectType.Player)) into[count++] = target;
        return count;
    }

    /// <summary>Whom and what he can hurt by throwing himself at it.</summary>
    public static bool CanRam(ContactBox box) =>
        box.IsEnemy() ? GetDamageableEnemy(box) != null : box.Node.Get<IDamageable>()?.CanDamagedBy(ObjectType.Player) == true;

    /// <param name="direction">None knocks everybody away from the hero.</param>
    public static void SplashDamage(Enemy[] enemies, int count, Player player, int damage, int force, HDirection direction)
    {
        foreach (var enemy in enemies.AsSpan(0, count))
            enemy.OnDamaged(player, damage, force, direction.IsNone() ? player.Node.GetDirectionTo(enemy) : direction);
    }

    /// <summary>Everybody in the area gets the blow, once for each of his boxes. Special skills spare chests.</summary>
    /// <param name="direction">None knocks everybody away from the hero.</param>
    /// <returns>How many it hurt.</returns>
    public static int Strike(Player owner, Bounds area, HDirection direction, int damage, int force, Template? effectTemplate, bool isForceDamage,
        bool isSpecialSkill = false, bool isCritical = false, Func<ContactBox, bool>? accept = null)
    {
        var hurt = 0;
        TraverseDamageableObjects(area, (box, target) =>
        {
            if (accept?.Invoke(box) == false || (isSpecialSkill && box.Node.Get<Chest>() != null) || !target.CanDamagedBy(ObjectType.Player)) return true;
            var data = DamageData3.Create(owner, damage, force, direction, isForceDamage, isSpecialSkill, isCritical);
            if (direction.IsNone()) data.SetDirection(left: box.Node.Position.X < owner.Node.Position.X);
            data.SetEffectTemplate(effectTemplate);
            data.SetAABB(area.Left, area.Bottom, area.Right, area.Top);
            if (target.OnDamaged(data)) hurt++;
            data.ReturnToPool();
            return true;
        });
        return hurt;
    }

    private static Enemy? GetDamageableEnemy(ContactBox box) =>
        box.IsEnemy() && box.Node.Get<Enemy>() is { Damageable: true } enemy && enemy.CanDamagedBy(BulletType.PlayerBullet) ? enemy : null;

    private static Bounds Around(Vector3 position, Vector3 local, ContactBox box, float side) =>
        Bounds.Around(new(position.X + side * (local.X + box.Offset.X), position.Y + local.Y + box.Offset.Y), box.Size);
}

/// <summary>When the areas of one blow hit.</summary>
public interface IBulletController
{
    bool Finished { get; }

    /// <param name="time">Seconds since the blow began.</param>
    void OnFire(float time);
    void OnUpdate(float deltaTime);
}

/// <summary>Once.</summary>
public sealed class SingleBulletController(Node template, Callback<Vector3, ContactBox> fireCallback) : IBulletController
{
    public bool Finished => true;

    public void OnFire(float time) => fireCallback(template.LocalPosition, template.Get<ContactBox>()!);
    public void OnUpdate(float deltaTime) { }
}

/// <param name="Time">Seconds since the blow began.</param>
/// <param name="Force">-1 for that of the blow.</param>
public sealed record DiscreteBulletData(float Time, Vector3 Position, int Force = -1);

/// <summary>Makes an area hit several times, at several places.</summary>
public sealed class DiscreteBullet(params DiscreteBulletData[] bullets) : Component
{
    public DiscreteBulletData[] Bullets => bullets;
}

/// <summary>At once, and then at each of its moments.</summary>
public sealed class DiscreteBulletController(DiscreteBullet bullet, Callback<Vector3, ContactBox, int> fireCallback) : IBulletController
{
    private readonly ContactBox _collider = bullet.Node.Get<ContactBox>()!;
    private int _currentIndex = bullet.Bullets.Length;
    private float _time; // s until the next one

    public bool Finished => _currentIndex >= bullet.Bullets.Length;

    public void OnFire(float time)
    {
        (_currentIndex, _time) = (0, bullet.Bullets[0].Time - time);
        fireCallback(bullet.Node.LocalPosition, _collider, bullet.Bullets[0].Force);
    }

    public void OnUpdate(float deltaTime)
    {
        _time -= deltaTime;
        if (_time > 0) return;
        var fired = bullet.Bullets[_currentIndex++];
        if (!Finished) _time += bullet.Bullets[_currentIndex].Time - fired.Time;
        fireCallback(fired.Position, _collider, fired.Force);
    }
}
