/*
 * Turns a blow into an area, finds the contact boxes in it and damages what they belong to; it
 * also shakes the camera. One CreateBullet leaves the whole strike to BulletHelper and returns a
 * count. The others take a damage record that the caller made, pass the boxes found to Damage and
 * return whether anything was hurt. Such a record is changed on the way, in its area and its
 * direction, so its values after a strike are not those before.
 */
using System.Numerics;

namespace WildFive;

// His blows, and how the picture shakes with them.
public partial class Player
{
    private const float DownShake2Length = 0.4f;

    /// <summary>
    /// The same 15 degrees mirrored: only X changes its sign, so both shakes rise equally.
    /// </summary>
    private static readonly Vector3 HShakeRightDir = VectorHelper.DegreeToVector3(15), HShakeLeftDir = HShakeRightDir with { X = -HShakeRightDir.X };

    /// <returns>How many it hurt.</returns>
    public int CreateBullet(Template bulletTemplate, int damage, int force, Template? damageEffectTemplate, bool isForceDamage, bool isSpecialSkill,
        bool isCritical) =>
        BulletHelper.Strike(this, BulletHelper.GetAABB(bulletTemplate.Prototype, Node.Position, Direction), Direction, damage, force, damageEffectTemplate,
            isForceDamage, isSpecialSkill, isCritical);

    /// <summary>The caller keeps the record.</summary>
    public bool CreateBullet(Vector3 localPosition, ContactBox boxCollider, DamageData3 damageData, Func<ContactBox, bool>? accept = null,
        Callback<ContactBox>? callback = null)
    {
        var area = BulletHelper.GetAABB(Node, localPosition, boxCollider);
        var count = Contacts.In(area, Cache.Colliders);
        if (count == 0) return false;
        // The list is taken from the cache only when something was found, so the early return
        // above has nothing to give back. Every way out below this line must pass
        // ReturnColliderList.
        var found = Cache.KeepColliders(count);
        if (damageData.IsDestroyEnemyBullet) DestroyEnemyBullets(found);
        damageData.SetAABB(area.Left, area.Bottom, area.Right, area.Top);
        var hurt = false;
        foreach (var box in found)
        {
            // An earlier blow of this loop, or a destroyed bullet, may have removed a box, hence
            // the first test. Without an accept function all pass; callback sees only boxes whose
            // target took the damage.
            if (!box.Exists() || accept?.Invoke(box) == false || !Damage(damageData, box)) continue;
            hurt = true;
            callback?.Invoke(box);
        }
        Cache.ReturnColliderList(found);
        return hurt;
    }

    /// <summary>
    /// Without a template or prototype nothing is struck and the answer is false. The prototype
    /// must carry a ContactBox.
    /// </summary>
    public bool CreateBullet(Template? bulletTemplate, DamageData3 damageData, Func<ContactBox, bool>? accept = null, Callback<ContactBox>? callback = null) =>
        bulletTemplate?.Prototype is { } model && CreateBullet(model.LocalPosition, model.Get<ContactBox>()!, damageData, accept, callback);

    public bool Damage(DamageData3 damageData, ContactBox collider)
    {
        // Chests are out of reach of special skills, and a target may refuse blows from a player.
        if (collider.Node.Get<IDamageable>() is not { } target || (damageData.IsSpecialSkill && target is Chest) || !target.CanDamagedBy(ObjectType.Player))
            return false;
        // Set anew for each target, so one strike drives foes apart: with the hero at x 5, a box
        // at 3 is hit to the left and one at 7 to the right. An equal x counts as right.
        damageData.SetDirection(left: collider.Node.Position.X < Node.Position.X);
        return target.OnDamaged(damageData);
    }

    /// <summary>A blow of a special skill: nobody can refuse it.</summary>
    public DamageData3 MakeSkillDamage(ScaledMove skill, Enemy enemy, Template? damageEffect = null)
    {
        // The record is not returned to the pool here; that is left to the caller.
        var data = DamageData3.Create(this, skill.Damage, skill.Force, Node.GetDirectionTo(enemy), isForceDamage: true, isSpecialSkill: true, isCritical: true);
        data.SetEffectTemplate(damageEffect);
        data.SetAABB(enemy.Collider);
        return data;
    }

    public Node? PlayAttackEffect(Template? template, HDirection direction) => PlayEffect(template, direction);

    public void PlayShake(Vector3 dir) => CameraManager.Instance?.Shake(dir, Configs.ElasticShakeLength, Configs.ElasticShakeSpeed);
    public void PlayHorizontalShake() => PlayShake(Direction.IsLeft() ? HShakeLeftDir : HShakeRightDir);

    /// <summary>The way that he moves.</summary>
    public void PlayShake()
    {
        var way = Node.Position - LastPosition;
        // Without any movement since LastPosition there is no direction to shake in, so the way he
        // faces serves instead.
        PlayShake(way.X == 0 && way.Y == 0 ? new(Direction.Sign(), 0, 0) : way);
    }

    public void PlayDownShake() => CameraManager.Instance?.Shake(Direction, Configs.ElasticShakeLength, Configs.ElasticShakeSpeed);
    public void PlayDownShake2() => CameraManager.Instance?.Shake(Direction, DownShake2Length, Configs.ElasticShakeSpeed);

    private static void DestroyEnemyBullets(List<ContactBox> colliders)
    {
        foreach (var box in colliders)
            if (box.Node.Get<BaseEnemyBullet>() is { Destroyable: true } bullet) bullet.OnDestroyed();
    }
}
