using System.Numerics;

namespace WildFive;

/// <summary>Says on the template of an area which of the first hero's blows it is. How hard that hits grows with him.</summary>
public class PlayerBullet(PlayerBulletType type) : Component
{
    public int Damage => PlayerBulletConfig.Instance.GetDamage(type);
    public int Force => PlayerBulletConfig.Instance.GetForce(type);
    public virtual bool Static => false;
}

/// <summary>A blow: everything in its box, at one moment. Never copied, the template itself strikes.</summary>
public sealed class PlayerStaticBullet(PlayerBulletType type) : PlayerBullet(type)
{
    public override bool Static => true;

    /// <param name="damage">None for that of its kind, as with the force.</param>
    /// <returns>How many it hurt.</returns>
    public int Construct(Player owner, Vector3 position, HDirection direction, Template? effectTemplate, bool isForceDamage, bool isSpecialSkill,
        bool isCritical, int? damage = null, int? force = null) =>
        BulletHelper.Strike(owner, BulletHelper.GetAABB(Node, position, direction), direction, damage ?? Damage, force ?? Force, effectTemplate,
            isForceDamage, isSpecialSkill, isCritical);

    /// <summary>Around the hero, for whom the test accepts.</summary>
    public static void AreaDamage(Player owner, Template template, int damage, int force, Template? effectTemplate, bool isForceDamage,
        Func<ContactBox, bool> accept) =>
        BulletHelper.Strike(owner, BulletHelper.GetAABB(template.Prototype, owner.Node.Position), HDirection.None, damage, force, effectTemplate,
            isForceDamage, accept: accept);
}
