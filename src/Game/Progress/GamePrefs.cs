namespace WildFive;

/// <summary>The player's progress and settings, as the whole game reads and writes them: kept within their limits, and told to everybody when coins, gems, level or chest keys change.</summary>
public static partial class GamePrefs
{
    public const int SkillUnlockLevel = 1, SkillLockLevel = 0;
    public const int StateUnlocked = 1, StateCanUse = 2, StateUsing = 3; // of a hat or shirt; it is owned from the second on

    private static int[] _stateItemHats = [], _stateItemShirts = [];

    static GamePrefs() => World.Cleared += static () => (PreviewSkillLevel, _stateItemHats, _stateItemShirts) = (0, [], []);

    private static GameData Data => GameDataManager.GameData;

    /// <summary>Not saved: attacks behave as if the skill had this level.</summary>
    public static int PreviewSkillLevel { get; set; }

    public static int Coin
    {
        get => Data.Coin;
        set
        {
            value = Math.Max(value, 0);
            if (value == Coin) return;
            if (value < Coin) UserTracker.UseCoin(Coin - value);
            Data.Coin = value;
            Messenger.Broadcast(EventID.CoinChanged, value);
        }
    }

    public static int Gem
    {
        get => Data.Gem;
        set
        {
            value = Math.Max(value, 0);
            if (value == Gem) return;
            Data.Gem = value;
            Messenger.Broadcast(EventID.GemChanged, value);
        }
    }

    public static int PlayerLevel
    {
        get => Math.Clamp(Data.PlayerLevel, 1, Configs.PlayerMaxLevel);
        set
        {
            value = Math.Clamp(value, 1, Configs.PlayerMaxLevel);
            if (value == Data.PlayerLevel) return;
            Data.PlayerLevel = value;
            Messenger.Broadcast(EventID.PlayerLevelChanged, value);
            ShopNotificationManager.Update();
        }
    }

    public static int MissionChestKey
    {
        get => Data.MissionChestKey;
        set
        {
            if (value == MissionChestKey) return;
            Data.MissionChestKey = value;
            Messenger.Broadcast(EventID.MissionChestKeyChanged, value);
        }
    }

    // Clamped both ways: the cloud may hold anything
    public static int GroundAttackLevel { get => Math.Clamp(Data.GroundAttackLevel, SkillUnlockLevel, Configs.GroundAttackMaxLevel); set => Data.GroundAttackLevel = Math.Clamp(value, SkillUnlockLevel, Configs.GroundAttackMaxLevel); }
    public static int AirAttackLevel { get => Math.Clamp(Data.AirAttackLevel, SkillUnlockLevel, Configs.AirAttackMaxLevel); set => Data.AirAttackLevel = Math.Clamp(value, SkillUnlockLevel, Configs.AirAttackMaxLevel); }
    public static int DoubleJumpLevel { get => Math.Clamp(Data.DoubleJumpLevel, SkillLockLevel, Configs.DoubleJumpMaxLevel); set => Data.DoubleJumpLevel = Math.Clamp(value, SkillLockLevel, Configs.DoubleJumpMaxLevel); }
    public static int HoldThrowLevel { get => Math.Clamp(Data.HoldThrowLevel, SkillLockLevel, Configs.HoldThrowMaxLevel); set => Data.HoldThrowLevel = Math.Clamp(value, SkillLockLevel, Configs.HoldThrowMaxLevel); }
    public static int SpecialSkillLevel { get => Math.Clamp(Data.SpecialSkillLevel, SkillLockLevel, Configs.SpecialSkillMaxLevel); set => Data.SpecialSkillLevel = Math.Clamp(value, SkillLockLevel, Configs.SpecialSkillMaxLevel); }
    public static int ShootingAttackLevel { get => Math.Clamp(Data.ShootingAttackLevel, SkillLockLevel, Configs.ShootingAttackMaxLevel); set => Data.ShootingAttackLevel = Math.Clamp(value, SkillLockLevel, Configs.ShootingAttackMaxLevel); }
    public static int RunAttackLevel { get => Math.Clamp(Data.RunAttackLevel, SkillLockLevel, Configs.RunAttackMaxLevel); set => Data.RunAttackLevel = Math.Clamp(value, SkillLockLevel, Configs.RunAttackMaxLevel); }

    public static PlayerType PlayerType { get => (PlayerType)Math.Clamp(Data.PlayerType, 0, Configs.NumCharacter - 1); set => Data.PlayerType = (int)value; }
    public static SkillTypeFlag SkillNotificationFlags { get => (SkillTypeFlag)Data.SkillNotificationFlags; set => Data.SkillNotificationFlags = (int)value; }
    public static SkillTypeFlag SkillUnlockNewFlags { get => (SkillTypeFlag)Data.SkillUnlockNewFlags; set => Data.SkillUnlockNewFlags = (int)value; }
    public static PlayerTypeFlag CharacterTypeFlags { get => (PlayerTypeFlag)Data.CharacterTypeFlags; set => Data.CharacterTypeFlags = (int)value; }

    public static int CurrentZone => Math.Clamp(Data.CurrentZone, 1, Configs.ZoneCount);
    public static int CurrentStage => Math.Clamp(Data.CurrentStage, 1, Configs.ZoneStages[CurrentZone - 1]);
    public static int NewUnlockZone => Data.NewUnlockZone;
    public static int NewUnlockStage => Data.NewUnlockStage;

    public static bool GetRewardWithoutWatchAds => NoVideoAdsChest;
    public static bool DoubleJumpAttackAvailable => PlayerType != PlayerType.Alex || DoubleJumpLevel > SkillUnlockLevel;
    public static bool HoldThrowAvailable => PlayerType != PlayerType.Alex || HoldThrowLevel > SkillLockLevel;
    public static bool SpecialSkillAvailable => PlayerType != PlayerType.Alex || SpecialSkillLevel > SkillLockLevel;
    public static bool ShootingAvailable => PlayerType != PlayerType.Alex || ShootingAttackLevel > SkillLockLevel;
    public static bool AnyHeroUnlocked => Enumerable.Range(1, Configs.NumAvailableCharacter - 1).Any(static hero => (Data.CharacterTypeFlags & (1 << hero)) != 0);

    /// <summary>Once the saved game is there.</summary>
    public static void Init()
    {
        PreviewSkillLevel = 0;
        InitItemClother();
    }

    /// <summary>Forgets the small values of this device; the saved game stays.</summary>
    public static void Reset()
    {
        Preferences.DeleteAll();
        Init();
    }

    public static void SetCurrentStage(int zone, int stage) => Data.SetCurrentStage(zone, stage);
    public static void SetNewUnlockStage(int zone, int stage) => Data.SetNewUnlockStage(zone, stage);
    public static int GetStar(int zone, int stage) => Data.GetStar(zone, stage);
    public static void SetStar(int zone, int stage, int star) => Data.SetStar(zone, stage, star);
    public static bool IsKeyCollected(int zone, int stage) => Data.GetKey(zone, stage) > 0;
    public static void SetKeyCollected(int zone, int stage, bool collected) => Data.SetKey(zone, stage, collected ? 1 : 0);

    public static void AddTotalBooster(Booster type, int value)
    {
        if (type == Booster.Damage) TotalBoosterDamage += value;
        else if (type == Booster.Shield) TotalBoosterShield += value;
        else if (type == Booster.Mana) TotalBoosterMana += value;
        else WarnUndefined(type);
    }

    public static int GetTotalBooster(Booster type) => type switch
    {
        Booster.Damage => TotalBoosterDamage,
        Booster.Shield => TotalBoosterShield,
        Booster.Mana => TotalBoosterMana,
        _ => WarnUndefined(type),
    };

    private static int WarnUndefined(Booster type)
    {
        Log.Warning($"Undefined {nameof(Booster)}:{type}");
        return 0;
    }
}
