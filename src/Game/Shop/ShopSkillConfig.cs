namespace WildFive;

/// <summary>One level of a skill: its picture, its price, and the player's level from which on it is sold.</summary>
public sealed record ShopSkillData(Sprite Icon, BuyData BuyData, int UnlockLevel = 0);

/// <summary>What the skills cost.</summary>
public sealed record ShopSkillConfig
{
    public required ShopSkillData[] GroundAttacks { get; init; }
    public required ShopSkillData[] AirAttacks { get; init; }
    public required ShopSkillData[] DoubleJumps { get; init; }
    public required ShopSkillData[] SpecialSkills { get; init; }
    public required ShopSkillData[] HoldThrows { get; init; }
    public required ShopSkillData[] Shootings { get; init; }
    public required ShopSkillData[] RunAttacks { get; init; }
    public required ShopSkillData[] HoldActions { get; init; }

    /// <summary>Of the other heroes, by skill.</summary>
    [InspectorLine]
    public required Dictionary<PlayerType, Sprite?[]> SkillIcons { get; init; }

    public static ShopSkillData GetSkillData(ShopSkillData[] datas, int level) => datas[Math.Clamp(level - 1, 0, datas.Length - 1)];

    public ShopSkillData? GetSkillData(SkillType skill, int level) => TableOf(skill) is { } table ? GetSkillData(table, level) : null;

    /// <summary>Of the next level.</summary>
    public BuyData? GetBuyData(SkillType skill) => GetSkillData(skill, skill == SkillType.HoldAction ? 1 : skill.GetLevel() + 1)?.BuyData;

    /// <summary>The skill that the player can buy for the first time at that level.</summary>
    public Sprite? GetNewSkillUnlock(int playerLevel)
    {
        ShopSkillData[][] tables = [GroundAttacks, AirAttacks, DoubleJumps, SpecialSkills, HoldThrows, Shootings, RunAttacks];
        return tables.FirstOrDefault(table => table[0].UnlockLevel == playerLevel)?[0].Icon;
    }

    public Sprite? GetHeroSkillIcon(PlayerType type, SkillType skillType) => SkillIcons.GetValueOrDefault(type)?.ElementAtOrDefault((int)skillType);

    private ShopSkillData[]? TableOf(SkillType skill) => skill switch
    {
        SkillType.GroundAttack => GroundAttacks,
        SkillType.AirAttack => AirAttacks,
        SkillType.SpecialSkill => SpecialSkills,
        SkillType.HoldThrow => HoldThrows,
        SkillType.Shooting => Shootings,
        SkillType.DoubleJump => DoubleJumps,
        SkillType.RunAttack => RunAttacks,
        SkillType.HoldAction => HoldActions,
        _ => null,
    };
}
