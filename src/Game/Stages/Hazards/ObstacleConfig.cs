/*
 * Holds the damage that each kind of obstacle does; ObstacleBehaviour looks it up once, in its
 * Construct.
 */
namespace WildFive;

public sealed partial record ObstacleConfig : SingletonAsset<ObstacleConfig>
{
    public int SpikeDamage { get; init; } = 2;
    public int GearDamage { get; init; } = 2;
    public int WaterDamage { get; init; } = 2;
    public int BladeDamage { get; init; } = 2;
    public int LaserDamage { get; init; } = 2;
    public float AttackRate { get; init; } = 0.5f; // s

    /// <summary>
    /// Each named type has an arm, so 1 goes only to values without one; a new type would do 1
    /// until it is added here.
    /// </summary>
    public int GetDamage(ObstacleType type) => type switch
    {
        ObstacleType.Spike or ObstacleType.Spike2 or ObstacleType.Spike3 => SpikeDamage,
        ObstacleType.Gear => GearDamage,
        ObstacleType.Water or ObstacleType.Water2 or ObstacleType.Water3 => WaterDamage,
        ObstacleType.Blade => BladeDamage,
        ObstacleType.Laser or ObstacleType.Laser2 or ObstacleType.Laser3 => LaserDamage,
        _ => 1,
    };
}

public sealed partial record ObstacleConfig : IPackaged<ObstacleConfig>
{
    public static string Folder => "Configs";
    public static ObstacleConfig Values => new();
}
