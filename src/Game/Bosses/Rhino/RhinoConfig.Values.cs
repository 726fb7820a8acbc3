/*
 * Gives the two rhinos their numbers; whatever is not set here keeps the default of the record.
 */
namespace WildFive;

public sealed partial record RhinoConfig
{
    private const float WayToWall = 8.5f; // of eleven tiles: nobody fits between him and a wall

    /// <summary>
    /// Every read makes a new record and new blows.
    /// </summary>
    public static RhinoConfig Rhino => Of(EnemyType.Rhino, health: 540, damage: 7);
    public static RhinoConfig Knight => Of(EnemyType.RhinoKnight, health: 1700, damage: 8);

    /// <summary>
    /// The damage goes into the body and all three blows alike, so they can't drift apart.
    /// </summary>
    private static RhinoConfig Of(EnemyType type, int health, int damage) => new()
    {
        EnemyType = type,
        TotalHp = health,
        Damage = damage,
        Force = Templates.Knock,
        DistancePointLeft = WayToWall,
        DistancePointRight = WayToWall,
        WallRoom = 11 * Configs.TileWidth - WayToWall,
        StunDuration = 5,
        AttackBullet = Templates.RhinoBlow(damage),
        AttackUpBullet = Templates.RhinoBlowUp(damage),
        CrawlPrepareBullet = Templates.RhinoSlam(damage),
    };
}
