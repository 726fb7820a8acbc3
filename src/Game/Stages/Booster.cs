namespace WildFive;

/// <summary>Bought before a stage, and used up in it.</summary>
public enum Booster
{
    None = -1, Damage, Shield, Mana,
}

public static class BoosterHelper
{
    public static int NumBooster { get; } = Enum.GetValues<Booster>().Length - 1; // without None
}

public sealed partial record BoosterConfig : SingletonAsset<BoosterConfig>
{
    public int ManaAmount { get; init; } = 24;
    public int ShieldAmount { get; init; } = 24;

    /// <summary>On top of the last blow of a combo.</summary>
    public BonusData DamageCritical { get; init; } = new(0, 1);

    public int GetBonusDamage(int damage) => DamageCritical.GetBonusValue(damage);
}

public sealed partial record BoosterConfig : IPackaged<BoosterConfig>
{
    public static string Folder => "Configs";
    public static BoosterConfig Values => new() { DamageCritical = new(0, 100) };
}
