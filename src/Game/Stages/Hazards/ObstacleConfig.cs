namespace WildFive;

public sealed partial record ObstacleConfig : SingletonAsset<ObstacleConfig>
{
    public int SpikeDamage { get; init; } = 2;
    public int GearDamage { get; init; } = 2;
    public int WaterDamage { get; init; } = 2;
    public int BladeDamage { get; init; } = 2;
    public int LaserDamage { get; init; } = 2;
    public float AttackRate { get; init; } = 0.5f; // s

    public int GetDamage(ObstacleType type) => type switch
    {
        _ when type.IsSpike() => SpikeDamage,
        ObstacleType.Gear => GearDamage,
        _ when type.IsWater() => WaterDamage,
        ObstacleType.Blade => BladeDamage,
        _ when type.IsLaser() => LaserDamage,
        _ => 1,
    };
}

public sealed partial record ObstacleConfig : IPackaged<ObstacleConfig>
{
    public static string Folder => "Configs";
    public static ObstacleConfig Values => new();
}
