namespace WildFive;

/// <summary>What a blow can hurt.</summary>
public interface IDamageable
{
    /// <summary>Asked before the blow, with the kind of the attacker.</summary>
    bool CanDamagedBy(ObjectType type);

    /// <returns>Whether it had an effect.</returns>
    bool OnDamaged(DamageData3 data);
}
