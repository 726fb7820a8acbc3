/*
 * Holds the player's progress, purchases and settings in static properties, so there is one set of
 * them for the whole process. Most are plain values that change silently. Coin and Gem go through
 * Set, which stores the new amount and broadcasts it, so that listeners need not poll. Stars are
 * kept apart, in a dictionary by zone and stage.
 */
namespace WildFive;

/// <summary>The player's progress, as the whole game reads and writes it.</summary>
public static partial class GamePrefs
{
    public static bool FirstTime { get; set; } = true;
    public static int Coin
    {
        get;
        // Clamped before it is compared: with 30 coins, setting -5 stores 0 and broadcasts 0, and
        // setting -5 once more does nothing, as 0 equals 0.
        set => Set(ref field, Math.Max(0, value), EventID.CoinChanged);
    }

    public static int Gem
    {
        get;
        set => Set(ref field, Math.Max(0, value), EventID.GemChanged);
    }

    public static int FreeGem { get; set; }
    public static DateTime? FreeGemSpawnTime { get; set; }
    public static int PlayerLevel { get; set; } = 1;
    public static int Star { get; set; }
    public static int GroundAttackLevel { get; set; } = 1;
    public static int AirAttackLevel { get; set; } = 1;
    public static int DoubleJumpLevel { get; set; }
    public static int HoldThrowLevel { get; set; }
    public static int SpecialSkillLevel { get; set; }
    public static int ShootingAttackLevel { get; set; }
    public static int RunAttackLevel { get; set; }
    public static int PlayerHatIndex { get; set; }
    public static int PlayerShirtIndex { get; set; }
    public static PlayerType PlayerType { get; set; }
    public static string CheckpoinJson { get; set; } = "";
    public static bool SeenZoneUnlockNotify { get; set; }
    public static bool ManaUnlocked { get; set; }
    public static bool ComingSoonZone { get; set; }
    public static int UnlockShop { get; set; }
    public static int TotalBoosterMana { get; set; }
    public static int TotalBoosterShield { get; set; }
    public static int TotalBoosterDamage { get; set; }
    public static int CurrentDailyRewardIndex { get; set; }
    public static DateTime? DailyRewardTime { get; set; }
    public static int OfferIndex { get; set; }
    public static DateTime? OfferTime { get; set; }
    public static bool OfferBought { get; set; }
    public static int OfferState { get; set; }
    public static int HardOfferIndex { get; set; }
    public static bool NoVideoAdsChest { get; set; }
    public static bool NoEnforcedAds { get; set; }
    public static bool DoubleCoin { get; set; }
    public static bool FreeContinue { get; set; }
    public static SkillTypeFlag SkillNotificationFlags { get; set; }
    public static SkillTypeFlag SkillUnlockNewFlags { get; set; }
    public static PlayerTypeFlag CharacterTypeFlags { get; set; }
    public static bool AdvertNewCharacter { get; set; }
    public static int VideoRewardRemain { get; set; }
    public static DateTime? VideoRewardTime { get; set; }
    public static int MissionMaxLevel { get; set; }
    public static string MissionSelectedIndices { get; set; } = "";
    public static string MissionJson { get; set; } = "";
    public static int MissionStartNextIndex { get; set; }
    public static int MissionChestId { get; set; }
    public static int MissionChestCount { get; set; }
    public static int MissionChestKey { get; set; }
    public static DateTime? MissionChestUnlockTime { get; set; }
    public static bool RatedGame { get; set; }
    public static bool LikedFacebook { get; set; }
    public static bool SoundEnabled { get; set; } = true;
    public static bool MusicEnabled { get; set; } = true;

    /// <summary>
    /// Follows NoVideoAdsChest and has no state of its own, so it changes together with that
    /// property.
    /// </summary>
    public static bool GetRewardWithoutWatchAds => NoVideoAdsChest;
    public static int CurrentZone { get; private set; } = 1;
    public static int CurrentStage { get; private set; } = 1;

    /// <summary>
    /// -1 stands for no newly unlocked stage; SetNewUnlockStage(-1, -1) brings that state back.
    /// </summary>
    public static int NewUnlockZone { get; private set; } = -1;
    public static int NewUnlockStage { get; private set; } = -1;
    public static int PreviewSkillLevel { get; set; }

    private static readonly Dictionary<(int, int), int> Stars = [];

    /// <summary>
    /// Zone and stage have private setters and are written here as a pair, so that a new zone does
    /// not meet an old stage.
    /// </summary>
    public static void SetCurrentStage(int zone, int stage) => (CurrentZone, CurrentStage) = (zone, stage);
    public static void SetNewUnlockStage(int zone, int stage) => (NewUnlockZone, NewUnlockStage) = (zone, stage);
    /// <summary>
    /// -1 means that nothing was recorded for the stage, which differs from a recorded 0.
    /// </summary>
    public static int GetStar(int zone, int stage) => Stars.GetValueOrDefault((zone, stage), -1);
    public static void SetStar(int zone, int stage, int star) => Stars[(zone, stage)] = star;

    public static int GetTotalBooster(Booster type) => type switch
    {
        Booster.Damage => TotalBoosterDamage,
        Booster.Shield => TotalBoosterShield,
        Booster.Mana => TotalBoosterMana,
        _ => 0,
    };

    public static void AddTotalBooster(Booster type, int count)
    {
        // The count is added as it comes, without a lower limit, so a negative one takes boosters
        // away. A type that matches none of the three changes nothing, just as GetTotalBooster
        // answers 0 for it.
        if (type == Booster.Damage) TotalBoosterDamage += count;
        if (type == Booster.Shield) TotalBoosterShield += count;
        if (type == Booster.Mana) TotalBoosterMana += count;
    }

    private static void Set(ref int field, int value, EventID changed)
    {
        // An unchanged amount ends here, so listeners hear of real changes only.
        if (field == value) return;
        // Stored before the broadcast, so a listener that reads the property gets the same amount
        // as the one it is handed.
        field = value;
        Messenger.Broadcast(changed, value);
    }

    public static bool IsKeyCollected(int zone, int stage) => false;
    public static void SetKeyCollected(int zone, int stage, bool collected) { }
}
