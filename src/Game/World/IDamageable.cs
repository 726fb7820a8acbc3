namespace WildFive;

/// <summary>What a blow can hurt.</summary>
public interface IDamageable;
