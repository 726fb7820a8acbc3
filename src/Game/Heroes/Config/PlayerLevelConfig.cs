/*
 * Holds the first hero's numbers for each level and answers questions about them. Callers count
 * levels from 1 while the array starts at 0, so the lookups shift by one. Values computes the
 * whole table from the index and picks the effect set that goes with each level.
 */
namespace WildFive;

/// <summary>The first hero at one level.</summary>
/// <param name="Exp">Stars from the level before.</param>
/// <param name="BonusCoin">Paid on reaching it.</param>
public sealed record PlayerLevelData(int Exp, int Weight, int Hp, int Mana, int Damage, int BonusCoin, PlayerEffectConfig EffectConfig);

public sealed partial record PlayerLevelConfig : SingletonAsset<PlayerLevelConfig>
{
    public required PlayerLevelData[] Levels { get; init; }

    /// <summary>Of the saved level.</summary>
    public PlayerLevelData LevelData => Of(0);

    /// <summary>
    /// Takes the level as it is, so 0 or less throws, while the getters that go through Of read
    /// that as the saved level.
    /// </summary>
    public PlayerLevelData GetLevelData(int level) => Levels[level - 1];
    public PlayerEffectConfig GetEffectConfig(int level) => GetLevelData(level).EffectConfig;
    public int GetBonus(int level) => Of(level).BonusCoin;
    public int GetHP(int level) => Of(level).Hp;
    public int GetDamage(int level) => Of(level).Damage;
    public int GetMana(int level) => Of(level).Mana;
    public int GetMaxHP() => Levels[^1].Hp;
    public int GetMaxDamage() => Levels[^1].Damage;
    public int GetMaxMana() => Levels[^1].Mana;

    /// <summary>
    /// Reads the entry one level down: level 4 gives the Exp of level 3, which is 2 * 2 = 4.
    /// </summary>
    public int GetTotalStarAtLevel(int level) => level < 2 ? 0 : GetLevelData(level - 1).Exp;
    public int GetStarToLevelUp(int fromLevel) => fromLevel <= 1 ? Levels[0].Exp : Levels.Get(fromLevel)!.Exp - GetLevelData(fromLevel).Exp;

    // Below 1 for the saved level.
    private PlayerLevelData Of(int level) => Levels.Get((level < 1 ? GamePrefs.PlayerLevel : level) - 1)!;
}

public sealed partial record PlayerLevelConfig : IPackaged<PlayerLevelConfig>
{
    public static string Folder => "Configs/Player";

    /// <summary>
    /// For level 5 the index is 4: Exp 8, Hp 52, Mana 32, Damage 28 and BonusCoin 200. Levels 1 to
    /// 3 get the first effect set, 4 to 7 the second, higher ones the third.
    /// </summary>
    public static PlayerLevelConfig Values => new()
    {
        Levels =
        [
            .. Enumerable.Range(0, Configs.PlayerMaxLevel)
            .Select(static i => new PlayerLevelData(2 * i, 10, 36 + 4 * i, 24 + 2 * i, 20 + 2 * i, 50 * i, PlayerEffectConfig.Sets[i < 3 ? 0 : i < 7 ? 1 : 2])),
        ],
    };
}
