namespace WildFive;

/// <summary>What the first hero can do now: the values of his level, and what his costumes add.</summary>
public static partial class PCInfo
{
    public static BonusInfo DamageInfo { get; } = new(0);
    public static BonusInfo CriticalInfo { get; } = new(0);
    public static BonusInfo HPInfo { get; } = new(0);
    public static BonusInfo ManaInfo { get; } = new(0);
    public static BonusInfo GunDamageInfo { get; } = new(0);
    public static BonusInfo AmmoInfo { get; } = new(0);

    public static int Damage => DamageInfo.FinalBonus;
    public static int BaseDamage => DamageInfo.Base;
    public static int Critical => CriticalInfo.FinalBonus;
    public static int HP => HPInfo.FinalBonus;
    public static int GunDamage => GunDamageInfo.FinalBonus;

    /// <summary>-1 without a special skill.</summary>
    public static int Mana => GamePrefs.SpecialSkillLevel > 0 ? ManaInfo.FinalBonus : -1;

    /// <summary>0 without a gun.</summary>
    public static int Ammo => GamePrefs.ShootingAttackLevel > 0 ? AmmoInfo.FinalBonus : 0;
    public static int Weight => PlayerLevelConfig.Instance.LevelData.Weight;
    public static int Level => GamePrefs.PlayerLevel;
    public static bool IsMaxLevel => Level >= Configs.PlayerMaxLevel;
    public static int Exp => GamePrefs.Star;

    public static void Init()
    {
        UpdateBase();
        UpdateBonus();
    }

    /// <summary>After a change of clothes or a new scene.</summary>
    public static void UpdateBonus()
    {
        BonusInfo[] all = [DamageInfo, CriticalInfo, HPInfo, ManaInfo, GunDamageInfo, AmmoInfo];
        foreach (var info in all) info.ClearBonus();
        var costumes = ShopConfig.Instance.CostumeConfig;
        AddCostumeBonus(costumes.GetCombo(GamePrefs.PlayerHatIndex).HatBonusData);
        AddCostumeBonus(costumes.GetCombo(GamePrefs.PlayerShirtIndex).ShirtBonusData);
    }

    public static void AddCostumeBonus(CostumeBonusData costume)
    {
        DamageInfo.AddBonus(costume.Damage);
        CriticalInfo.AddBonus(costume.Critical);
        AmmoInfo.AddBonus(costume.Ammo);
        GunDamageInfo.AddBonus(costume.GunDamage);
        HPInfo.AddBonus(costume.HP);
        ManaInfo.AddBonus(costume.Mana);
    }

    /// <summary>After a new level, a new skill or a new scene.</summary>
    public static void UpdateBase()
    {
        var level = PlayerLevelConfig.Instance.LevelData;
        (DamageInfo.Base, HPInfo.Base, ManaInfo.Base) = (level.Damage, level.Hp, level.Mana);
        CriticalInfo.Base = PlayerBulletConfig.Instance.GetGroundAttackData(0)[^1].GetDamage(level.Damage);
        if (PlayerConfig.Instance.GetGunData(GamePrefs.ShootingAttackLevel) is { NormalBullet.Damage: var damage, Ammo: var ammo })
            (GunDamageInfo.Base, AmmoInfo.Base) = (damage, ammo);
    }

    /// <summary>Theirs, but without a new level and its celebration, which the next <see cref="AddStar"/> brings.</summary>
    public static void CreditStar(int star) => GamePrefs.Star += star;

    /// <summary>Stars make levels; what is left over counts towards the next.</summary>
    public static void AddStar(int star)
    {
        var (stars, level) = (GamePrefs.Star + star, GamePrefs.PlayerLevel);
        while (level < Configs.PlayerMaxLevel && stars >= ExpToNextLevel(level)) stars -= ExpToNextLevel(level++);
        (GamePrefs.PlayerLevel, GamePrefs.Star) = (level, stars);
        Messenger.Broadcast(EventID.ExpChanged, star);
        UpdateBase();
    }

    /// <param name="level">Not above 0 for the saved one.</param>
    public static int ExpToNextLevel(int level = 0)
    {
        if (level <= 0) level = GamePrefs.PlayerLevel;
        return level < Configs.PlayerMaxLevel ? PlayerLevelConfig.Instance.GetLevelData(level + 1).Exp : 0;
    }

    /// <summary>Stars that are missing for so many more levels.</summary>
    public static int TotalStarToLevelUp(int numLevelUp)
    {
        if (numLevelUp <= 0 || IsMaxLevel) return 0;
        return Enumerable.Range(Level, Math.Min(numLevelUp, Configs.PlayerMaxLevel - Level)).Sum(ExpToNextLevel) - Exp;
    }
}
