/*
 * Keeps one EnemyKind for each value of EnemyType and answers questions of rank, weight and
 * turning from it. On first use RowOf is run over all enum values to fill the table; afterwards
 * Row only looks up, and the extension methods read what it returns. A new enemy therefore needs
 * an arm in RowOf, and its answers follow from that row.
 */
namespace WildFive;

public enum EnemyRank { None, Soldier, Bird, Animal, Egg, Boss }

/// <summary>What the whole game knows of a kind of enemy.</summary>
/// <param name="Portrait">His face in missions and editors.</param>
/// <param name="Met">Zone and stage of the first one; missions ask for him from then on.</param>
public sealed record EnemyKind(EnemyRank Rank, Template? Template, Sprite Portrait, (int Zone, int Stage) Met)
{
    /// <summary>Too heavy to be stunned, grabbed or knocked over.</summary>
    public bool Heavy { get; init; }

    /// <summary>Whether it can be turned round.</summary>
    public bool Flipable { get; init; } = true;
}

/// <summary>All enemies, a row each. The compiler names the one that was forgotten.</summary>
public static class EnemyKinds
{
    /// <summary>
    /// Bosses are first met at the last stage of their zone, so their rows follow when
    /// Configs.MaxStage changes.
    /// </summary>
    private const int Last = Configs.MaxStage;

    /// <summary>
    /// A value without an arm makes RowOf throw here, and as this runs in the type's initialiser,
    /// the whole table is then unusable, not just that row.
    /// </summary>
    private static readonly Dictionary<EnemyType, EnemyKind> Rows = Enum.GetValues<EnemyType>().ToDictionary(static type => type, RowOf);

    /// <summary>
    /// Throws for a number that is no named EnemyType, as it has no row.
    /// </summary>
    public static EnemyKind Row(this EnemyType type) => Rows[type];

    public static bool IsBoss(this EnemyType type) => type.Row().Rank == EnemyRank.Boss;
    public static bool IsSoldier(this EnemyType type) => type.Row().Rank == EnemyRank.Soldier;
    public static bool IsAnimal(this EnemyType type) => type.Row().Rank == EnemyRank.Animal;
    /// <summary>
    /// Bird is the only rank refused, so None, Egg and Boss count as ground too.
    /// </summary>
    public static bool IsGround(this EnemyType type) => type.Row().Rank != EnemyRank.Bird;

    public static bool Flipable(this EnemyType type) => type.Row().Flipable;
    /// <summary>
    /// This and the next two reverse Heavy, which only CrimsonBull sets; for a boss such as Rhino
    /// they are true.
    /// </summary>
    public static bool Fallable(this EnemyType type) => !type.Row().Heavy;
    public static bool CanBeGrabbed(this EnemyType type) => !type.Row().Heavy;
    public static bool CanBeStunned(this EnemyType type) => !type.Row().Heavy;
    /// <summary>
    /// Needs both: Wolf passes, CrimsonBull fails as heavy, Chicken fails as an animal.
    /// </summary>
    public static bool CanBeThrowedUp(this EnemyType type) => type.Row() is { Rank: EnemyRank.Soldier, Heavy: false };

    /// <summary>
    /// None is the only row without a template, so whoever builds from a row must expect null.
    /// </summary>
    private static EnemyKind RowOf(EnemyType type) => type switch // no default
    {
        EnemyType.None => new(EnemyRank.None, null, Art.IconRandom, (1, 1)),
        EnemyType.Wolf => new(EnemyRank.Soldier, Templates.Wolf, Art.MissionWolf, (1, 1)),
        EnemyType.Monkey => new(EnemyRank.Soldier, Templates.Monkey, Art.MissionMonkey, (1, 1)),
        EnemyType.Puss => new(EnemyRank.Soldier, Templates.Puss, Art.MissionPuss, (3, 2)),
        EnemyType.Fox => new(EnemyRank.Soldier, Templates.Fox, Art.MissionFox, (5, 1)),
        EnemyType.CrimsonBull => new(EnemyRank.Soldier, Templates.CrimsonBull, Art.MissionCrimsonBull, (5, 2)) { Heavy = true },
        EnemyType.Bird => new(EnemyRank.Bird, Templates.Bird, Art.MissionBird, (2, 1)),
        EnemyType.Egg => new(EnemyRank.Egg, Templates.Egg, Art.MissionEgg, (1, 3)),
        EnemyType.Worm => new(EnemyRank.Animal, Templates.Worm, Art.MissionWorm, (1, 5)) { Flipable = false },
        EnemyType.Snail => new(EnemyRank.Animal, Templates.Snail, Art.MissionSnail, (1, 6)),
        EnemyType.Chicken => new(EnemyRank.Animal, Templates.Chicken, Art.MissionChicken, (3, 2)),
        EnemyType.Spider => new(EnemyRank.Animal, Templates.Spider, Art.MissionSpider, (5, 2)) { Flipable = false },
        EnemyType.Chameleon => new(EnemyRank.Animal, Templates.Chameleon, Art.MissionChameleon, (5, 2)),
        EnemyType.Rhino => new(EnemyRank.Boss, Templates.Rhino, Art.MissionRhino, (1, Last)),
        EnemyType.Gorilla => new(EnemyRank.Boss, Templates.Gorilla, Art.MissionGorilla, (2, Last)),
        EnemyType.Cat => new(EnemyRank.Boss, Templates.Cat, Art.MissionCat, (3, Last)),
        EnemyType.RhinoKnight => new(EnemyRank.Boss, Templates.RhinoKnight, Art.MissionRhinoKnight, (4, Last)),
        EnemyType.IceWizard => new(EnemyRank.Boss, Templates.IceWizard, Art.MissionIceWizard, (5, Last)),
    };
}
