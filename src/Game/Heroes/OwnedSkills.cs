namespace WildFive;

/// <summary>Heroes and skills, as the player owns them.</summary>
public static class OwnedSkills
{
    /// <summary>Those that the first hero buys level by level.</summary>
    public static readonly SkillType[] ForSale = [.. Enum.GetValues<SkillType>().Where(static skill => skill is not (SkillType.None or SkillType.HoldAction))];

    /// <summary>One of the four that must be bought.</summary>
    public static bool IsHero(this PlayerType type) => type != PlayerType.Alex;
    public static PlayerTypeFlag GetFlag(this PlayerType type) => (PlayerTypeFlag)(1 << (int)type);
    public static bool IsPurchased(this PlayerType type) => !type.IsHero() || (GamePrefs.CharacterTypeFlags & type.GetFlag()) != 0;

    public static void SetPurchased(this PlayerType type, bool isPurchased) =>
        GamePrefs.CharacterTypeFlags = isPurchased ? GamePrefs.CharacterTypeFlags | type.GetFlag() : GamePrefs.CharacterTypeFlags & ~type.GetFlag();

    public static int GetMaxLevel(this SkillType skill) => skill switch
    {
        SkillType.GroundAttack => Configs.GroundAttackMaxLevel,
        SkillType.AirAttack => Configs.AirAttackMaxLevel,
        SkillType.SpecialSkill => Configs.SpecialSkillMaxLevel,
        SkillType.HoldThrow => Configs.HoldThrowMaxLevel,
        SkillType.Shooting => Configs.ShootingAttackMaxLevel,
        SkillType.DoubleJump => Configs.DoubleJumpMaxLevel,
        SkillType.RunAttack => Configs.RunAttackMaxLevel,
        _ => 1,
    };

    /// <summary>The saved level, 0 for a skill that is not owned yet.</summary>
    public static int GetLevel(this SkillType skill, int plusLevel = 0) => skill switch
    {
        SkillType.HoldAction => 1,
        SkillType.None => 0,
        _ => Math.Clamp(SavedLevel(skill) + plusLevel, 0, skill.GetMaxLevel()),
    };

    public static bool IsMaxLevel(this SkillType skill) =>
        skill == SkillType.HoldAction || (skill != SkillType.None && SavedLevel(skill) == skill.GetMaxLevel());

    /// <summary>Levels of skills that can still be bought.</summary>
    public static int UpgradesLeft() => ForSale.Sum(static skill => skill.GetMaxLevel() - skill.GetLevel());

    public static SkillTypeFlag GetFlag(this SkillType skill) => (SkillTypeFlag)(1 << Math.Max(0, (int)skill));

    public static void SetNotifyState(this SkillType skill, bool isNotified) =>
        GamePrefs.SkillNotificationFlags = isNotified ? GamePrefs.SkillNotificationFlags | skill.GetFlag()
            : GamePrefs.SkillNotificationFlags & ~skill.GetFlag();

    public static void SetUnlockNewShowed(this SkillType skill) => GamePrefs.SkillUnlockNewFlags |= skill.GetFlag();

    /// <summary>Whether there is nothing to tell: no next level that the player may and can buy, or he knows of it.</summary>
    public static bool UpgradeableNotified(this SkillType skill)
    {
        var config = ShopConfig.Instance.SkillConfig;
        return PCInfo.Level < config.GetSkillData(skill, skill.GetLevel())?.UnlockLevel || skill.IsMaxLevel() || config.GetBuyData(skill)?.CanBuy != true
            || (GamePrefs.SkillNotificationFlags & skill.GetFlag()) != 0;
    }

    /// <summary>Whether the player knows that he can have it now, or cannot have it yet.</summary>
    public static bool UnlockNewShowed(this SkillType skill) => skill.GetLevel() > 0
        || PCInfo.Level < ShopConfig.Instance.SkillConfig.GetSkillData(skill, 1)?.UnlockLevel
        || (GamePrefs.SkillUnlockNewFlags & skill.GetFlag()) != 0;

    private static int SavedLevel(SkillType skill) => skill switch
    {
        SkillType.GroundAttack => GamePrefs.GroundAttackLevel,
        SkillType.AirAttack => GamePrefs.AirAttackLevel,
        SkillType.SpecialSkill => GamePrefs.SpecialSkillLevel,
        SkillType.HoldThrow => GamePrefs.HoldThrowLevel,
        SkillType.Shooting => GamePrefs.ShootingAttackLevel,
        SkillType.DoubleJump => GamePrefs.DoubleJumpLevel,
        SkillType.RunAttack => GamePrefs.RunAttackLevel,
        _ => 0,
    };
}
