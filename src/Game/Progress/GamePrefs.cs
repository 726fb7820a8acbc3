/*
 * Limits and converts the values of the saved record on their way between the game and Data, the
 * GameData that GameDataManager holds. Setters change that record; GameDataManager.SaveLocal
 * brings it to the disk. Coin, Gem, PlayerLevel and MissionChestKey also send a message after a
 * change, and none when the value stays the same. Costume states are copied out of the record, so
 * Init has to run after it is loaded.
 */
namespace WildFive;

/// <summary>
/// The player's progress and settings, as the whole game reads and writes them: kept within their limits, and told to everybody
/// when coins, gems, level or chest keys change.
/// </summary>
public static partial class GamePrefs
{
    public const int SkillUnlockLevel = 1, SkillLockLevel = 0;
    /// <summary>
    /// The order counts, because ownership is tested with &gt;= StateCanUse: 2 and 3 are owned, 1
    /// is not. The numbers are also saved, so changing them would give old records another meaning.
    /// </summary>
    public const int StateUnlocked = 1, StateCanUse = 2, StateUsing = 3; // of a hat or shirt; it is owned from the second on

    /// <summary>
    /// Indexed by costume. They are empty until Init, and asking an empty array for an index
    /// throws.
    /// </summary>
    private static int[] _stateItemHats = [], _stateItemShirts = [];

    /// <summary>
    /// GameDataManager drops its record on the same event; copies kept here would still tell of the
    /// old one.
    /// </summary>
    static GamePrefs() => World.Cleared += static () => (PreviewSkillLevel, _stateItemHats, _stateItemShirts) = (0, [], []);

    /// <summary>
    /// Looked up each time, since GameDataManager drops its GameData when the world is cleared and
    /// makes another at the next use.
    /// </summary>
    private static GameData Data => GameDataManager.GameData;

    /// <summary>Not saved: attacks behave as if the skill had this level.</summary>
    public static int PreviewSkillLevel { get; set; }

    public static int Coin
    {
        get => Data.Coin.Value;
        set
        {
            // A price above the purse ends at 0: with 30 coins, Coin -= 50 stores 0 and reports 30
            // as used. Whether the player can pay is for the caller to check.
            value = Math.Max(value, 0);
            if (value == Coin) return;
            // Must come before the write, while Coin still gives the old amount; afterwards there
            // would be no difference to report.
            if (value < Coin) UserTracker.UseCoin(Coin - value);
            Data.Coin.Value = value;
            // Sent after the write, so that a listener who reads Coin gets the new amount.
            Messenger.Broadcast(EventID.CoinChanged, value);
        }
    }

    public static int Gem
    {
        get => Data.Gem.Value;
        set
        {
            // Works as in Coin, except that spending is not reported to UserTracker.
            value = Math.Max(value, 0);
            if (value == Gem) return;
            Data.Gem.Value = value;
            Messenger.Broadcast(EventID.GemChanged, value);
        }
    }

    public static int PlayerLevel
    {
        get => Math.Clamp(Data.PlayerLevel.Value, 1, Configs.PlayerMaxLevel);
        set
        {
            value = Math.Clamp(value, 1, Configs.PlayerMaxLevel);
            // Compares with the stored number, not the clamped one: a stored 0 reads as 1, yet
            // setting 1 still corrects the record and sends the message.
            if (value == Data.PlayerLevel.Value) return;
            Data.PlayerLevel.Value = value;
            Messenger.Broadcast(EventID.PlayerLevelChanged, value);
            ShopNotificationManager.Update();
        }
    }

    public static int MissionChestKey
    {
        get => Data.MissionChestKey.Value;
        set
        {
            if (value == MissionChestKey) return;
            Data.MissionChestKey.Value = value;
            Messenger.Broadcast(EventID.MissionChestKeyChanged, value);
        }
    }

    // Clamped both ways: the cloud may hold anything
    public static int GroundAttackLevel
    {
        // Ground and air attack never read below 1; the skills after them may be 0, which means
        // locked.
        get => Math.Clamp(Data.GroundAttackLevel.Value, SkillUnlockLevel, Configs.GroundAttackMaxLevel);
        set => Data.GroundAttackLevel.Value = Math.Clamp(value, SkillUnlockLevel, Configs.GroundAttackMaxLevel);
    }

    public static int AirAttackLevel
    {
        get => Math.Clamp(Data.AirAttackLevel.Value, SkillUnlockLevel, Configs.AirAttackMaxLevel);
        set => Data.AirAttackLevel.Value = Math.Clamp(value, SkillUnlockLevel, Configs.AirAttackMaxLevel);
    }

    public static int DoubleJumpLevel
    {
        get => Math.Clamp(Data.DoubleJumpLevel.Value, SkillLockLevel, Configs.DoubleJumpMaxLevel);
        set => Data.DoubleJumpLevel.Value = Math.Clamp(value, SkillLockLevel, Configs.DoubleJumpMaxLevel);
    }

    public static int HoldThrowLevel
    {
        get => Math.Clamp(Data.HoldThrowLevel.Value, SkillLockLevel, Configs.HoldThrowMaxLevel);
        set => Data.HoldThrowLevel.Value = Math.Clamp(value, SkillLockLevel, Configs.HoldThrowMaxLevel);
    }

    public static int SpecialSkillLevel
    {
        get => Math.Clamp(Data.SpecialSkillLevel.Value, SkillLockLevel, Configs.SpecialSkillMaxLevel);
        set => Data.SpecialSkillLevel.Value = Math.Clamp(value, SkillLockLevel, Configs.SpecialSkillMaxLevel);
    }

    public static int ShootingAttackLevel
    {
        get => Math.Clamp(Data.ShootingAttackLevel.Value, SkillLockLevel, Configs.ShootingAttackMaxLevel);
        set => Data.ShootingAttackLevel.Value = Math.Clamp(value, SkillLockLevel, Configs.ShootingAttackMaxLevel);
    }

    public static int RunAttackLevel
    {
        get => Math.Clamp(Data.RunAttackLevel.Value, SkillLockLevel, Configs.RunAttackMaxLevel);
        set => Data.RunAttackLevel.Value = Math.Clamp(value, SkillLockLevel, Configs.RunAttackMaxLevel);
    }

    public static PlayerType PlayerType
    {
        // Only reading is limited. Were NumCharacter 3, a stored 7 would read as type 2.
        get => (PlayerType)Math.Clamp(Data.PlayerType.Value, 0, Configs.NumCharacter - 1);
        set => Data.PlayerType.Value = (int)value;
    }

    public static SkillTypeFlag SkillNotificationFlags
    {
        // The flags are held as one int, and a write replaces them all; to add one, combine it
        // with the present value first.
        get => (SkillTypeFlag)Data.SkillNotificationFlags.Value;
        set => Data.SkillNotificationFlags.Value = (int)value;
    }

    public static SkillTypeFlag SkillUnlockNewFlags
    {
        get => (SkillTypeFlag)Data.SkillUnlockNewFlags.Value;
        set => Data.SkillUnlockNewFlags.Value = (int)value;
    }

    public static PlayerTypeFlag CharacterTypeFlags
    {
        get => (PlayerTypeFlag)Data.CharacterTypeFlags.Value;
        set => Data.CharacterTypeFlags.Value = (int)value;
    }

    public static int CurrentZone => Math.Clamp(Data.CurrentStage.Zone, 1, Configs.ZoneCount);
    /// <summary>
    /// Uses the clamped zone, which keeps the index within ZoneStages; zones count from 1, the
    /// array from 0. If the zone has 10 stages, a stored 14 gives 10.
    /// </summary>
    public static int CurrentStage => Math.Clamp(Data.CurrentStage.Stage, 1, Configs.ZoneStages[CurrentZone - 1]);
    /// <summary>
    /// Returned as stored, without the clamp of CurrentZone.
    /// </summary>
    public static int NewUnlockZone => Data.NewUnlockStage.Zone;
    public static int NewUnlockStage => Data.NewUnlockStage.Stage;

    public static bool GetRewardWithoutWatchAds => NoVideoAdsChest;
    /// <summary>
    /// Only Alex depends on skill levels here; other types pass at once. This attack needs level 2
    /// or more, while the three abilities below need only level 1.
    /// </summary>
    public static bool DoubleJumpAttackAvailable => PlayerType != PlayerType.Alex || DoubleJumpLevel > SkillUnlockLevel;
    public static bool HoldThrowAvailable => PlayerType != PlayerType.Alex || HoldThrowLevel > SkillLockLevel;
    public static bool SpecialSkillAvailable => PlayerType != PlayerType.Alex || SpecialSkillLevel > SkillLockLevel;
    public static bool ShootingAvailable => PlayerType != PlayerType.Alex || ShootingAttackLevel > SkillLockLevel;
    public static bool AnyHeroUnlocked => Enum.GetValues<PlayerType>().Any(static hero => hero.IsHero() && hero.IsPurchased());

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

    public static void SetCurrentStage(int zone, int stage) => Data.CurrentStage.SetStage(zone, stage);
    public static void SetNewUnlockStage(int zone, int stage) => Data.NewUnlockStage.SetStage(zone, stage);
    /// <summary>
    /// GetIndex makes one position out of zone and stage. Reader and writer must share it, or a
    /// star would be looked up in another place than it was saved.
    /// </summary>
    public static int GetStar(int zone, int stage) => Data.Stars.GetValue(GameData.GetIndex(zone, stage));
    public static void SetStar(int zone, int stage, int star) => Data.Stars.SetValue(GameData.GetIndex(zone, stage), star);
    public static bool IsKeyCollected(int zone, int stage) => Data.StageKeys.GetValue(GameData.GetIndex(zone, stage)) > 0;
    public static void SetKeyCollected(int zone, int stage, bool collected) => Data.StageKeys.SetValue(GameData.GetIndex(zone, stage), collected ? 1 : 0);

    public static void AddTotalBooster(Booster type, int value)
    {
        // The value is added as given, so a negative one takes away. An unknown type changes no
        // count and leaves a warning.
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

    /// <summary>
    /// Returns 0 so that GetTotalBooster can use the call as a switch arm and report no boosters.
    /// </summary>
    private static int WarnUndefined(Booster type)
    {
        Log.Warning($"Undefined {nameof(Booster)}:{type}");
        return 0;
    }
}
