using System.Numerics;

namespace WildFive;

/// <summary>Lets blows strike and sends shots on their way.</summary>
public static class BulletManager
{
    public static readonly Vector3 OffsetFireBullet = Vector3.Zero;

    /// <summary>Under which node the shots of a stage hang.</summary>
    public static Node? ParentTransform { get; set; }

    /// <param name="damage">None for that of its kind, as with the force.</param>
    /// <returns>How many it hurt. One that doesn't strike in place does nothing.</returns>
    public static int CreatePlayerBullet(Template template, Player owner, Vector3 position, HDirection direction, Template? effectTemplate,
        bool isForceDamage, bool isSpecialSkill, bool isCritical, int? damage = null, int? force = null) =>
        template.Prototype.Get<PlayerStaticBullet>()?.Construct(owner, position, direction, effectTemplate, isForceDamage, isSpecialSkill, isCritical,
            damage, force) ?? 0;

    public static void CreateEnemyBullet(Template template, Vector3 position, Entity owner, HDirection direction, bool forceDamage = false)
    {
        var bullet = template.Prototype.Get<EnemyBullet>();
        if (bullet is EnemyStaticBullet blow) blow.Construct(position, owner, direction, forceDamage);
        else if (bullet is { IsDynamic: true }) Place(template, position).Get<EnemyDynamicBullet>()!.Construct(template, owner, direction);
    }

    public static Node CreateEnemyAirBullet(Template template, Entity owner, Callback? callback)
    {
        var bullet = template.Copy();
        bullet.Get<EnemyAirBullet>()!.Init(owner, callback);
        bullet.Position = owner.Node.Position + new Vector3(template.Prototype.LocalPosition.X * (owner.Direction == HDirection.Right ? 1 : -1), 0, 0);
        return bullet;
    }

    /// <summary>With the bomb's own strength, wherever it was aimed.</summary>
    public static void CreateThrowBombBullet(Template template, Vector3 position, Entity owner, HDirection direction, Vector3 destination)
    {
        var bomb = template.Create(position).Get<BombBullet>()!;
        bomb.Init(owner, direction);
        bomb.Throw();
    }

    /// <param name="target">None for one that comes down on a platform.</param>
    public static void CreateFireBullet(Enemy? target, Vector3 position, Platform? platform) =>
        Place(Templates.FireBullet, position + OffsetFireBullet).Get<HeroStates.FireBullet>()!.Construt(target, position, platform);

    public static void CreateBombBullet(Template template, Vector2 position, Entity owner)
    {
        var bomb = Place(template, new(position, 0)).Get<EnemyBombBullet>()!;
        EffectManager.PlayLandingEffect(owner.Node);
        bomb.Construct(owner);
    }

    private static Node Place(Template template, Vector3 position) =>
        ParentTransform.Exists() ? template.Create(ParentTransform, position) : template.Create(position);
}
