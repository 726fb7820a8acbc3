namespace WildFive;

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
