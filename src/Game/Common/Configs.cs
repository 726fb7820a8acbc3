/*
 * Keeps the limits, rates and screen measures that the whole game shares, with small lookups that
 * turn a level, zone or stage into a valid number. Levels, zones and stages count from 1 while the
 * arrays count from 0, so the lookups subtract one, after clamping or checking the range. Most
 * entries are constants; ids and addresses are instead read from the settings at each access, and
 * the enum counts are taken once when the class is initialised.
 */
namespace WildFive;

/// <summary>Numbers that hold for the whole game. What is tuned per hero, enemy or item stands in their own records.</summary>
public static partial class Configs
{
    // World, in units
    public const float TileWidth = Measures.TileWidth, TileHeight = Measures.TileHeight;
    public const float CollisionEps = Measures.CollisionEps, CollisionPadding = Measures.CollisionPadding;
    public const float PlayerCheckpointOffsetX = -TileWidth;
    public const float EnemyNormalWindowHPadding = TileWidth, EnemyNormalWindowVPadding = TileHeight;
    public const float NavigationWindowPaddingLeft = 1, NavigationWindowPaddingTop = 1.8f, NavigationWindowPaddingRight = 1,
        NavigationWindowPaddingBottom = 2.925f;

    // Stages
    public const int ZoneCount = 5, MaxStage = 8;
    /// <summary>
    /// One entry per zone, the first for zone 1. It must have at least ZoneCount entries, or
    /// IsStageExist runs past its end.
    /// </summary>
    public static readonly int[] ZoneStages = [8, 8, 8, 8, 8];

    // Levels of heroes, enemies and drops
    public const int PlayerMaxLevel = 10, EnemyMaxLevel = 3, EnemyMaxDifficult = 3;
    public const int CoinMaxLevel = 3, HpMaxLevel = 4, ManaMaxLevel = 4;

    // Skills
    public const int GroundAttackMaxLevel = 5, AirAttackMaxLevel = 3, ShootingAttackMaxLevel = 5, SpecialSkillMaxLevel = 5;
    public const int DoubleJumpMaxLevel = 3, HoldThrowMaxLevel = 3, RunAttackMaxLevel = 3;
    public const int AirAttackLevel1MaxHit = 1, AirAttackLevel2MaxHit = 1, AirAttackLevel3MaxHit = 2;
    /// <summary>
    /// Indexed by level minus one, so it needs GroundAttackMaxLevel entries; raising that level
    /// without adding one here makes GetGroundAttackMaxHit fail at the top level.
    /// </summary>
    public static readonly int[] GroundAttackMaxHit = [3, 4, 4, 5, 5];

    // Play
    public const int HPPerSeed = 12, ManaPerSeed = 12, DamagePerSeed = 12; // what one segment of a bar stands for
    public const int BonusPerHPPercent = 1, BonusPerManaPercent = 1;       // coins for each percent left at the end of a stage
    public const float BossGunDamageTake = 0.1f;
    public const int CoinsPerGem = 20;
    public const float EffectMinTime = 10;            // s
    public const float ResumeCountdownDuration = 1.5f; // s
    public const float ResumeCountdownMaxScale = 2;
    public const float PlayerReviveDelayTime = 0.2f;  // s
    public const float ElasticShakeLength = 0.3f, ElasticShakeSpeed = 7;
    public const int NumGunSkinSprite = 4;
    /// <summary>
    /// 24 * 60 * 60, one day.
    /// </summary>
    public const int DailyRewardTime = 86400; // s

    /// <summary>As the costume screen shows them: the newest comes right after the hero's own clothes.</summary>
    public static readonly CostumeType[] CostumeOrder =
        [CostumeType.Default, CostumeType.SantaClaus, .. Enum.GetValues<CostumeType>().Where(c => c is not (CostumeType.Default or CostumeType.SantaClaus))];

    // Advertisements and what they pay
    public const float AdsRequestInterval = 5, MaxAdsRequestInterval = 30;                       // s
    public const int RewardedItemMaxRemainingPercentage = 80, RewardedGunPercentage = 50;        // percent
    public const int RewardedCoinLv1Count = 10, RewardedCoinLv2Count = 5, RewardedCoinLv3Count = 3;
    /// <summary>
    /// The name of the property is also the key of the setting: renaming it here looks up another
    /// key. The same goes for the ids and page addresses below.
    /// </summary>
    public static string AdsID => Services.Setting(nameof(AdsID));
    public static string BannerID => Services.Setting(nameof(BannerID));
    public static string InterstitialID => Services.Setting(nameof(InterstitialID));
    public static string RewardedVideoID => Services.Setting(nameof(RewardedVideoID));
    public static string FallbackGameID => Services.Setting(nameof(FallbackGameID));
    public const string FallbackInterstitialID = "video", FallbackRewardedVideoID = "rewardedVideo", FallbackBannerID = "banner";

    // Pages of the web, for those who like the game
    public static string SocialPageUrl => Services.Setting(nameof(SocialPageUrl));
    public static string StoreURL => Services.Setting(nameof(StoreURL));

    /// <summary>Compared with the version that the remote settings require.</summary>
    public const int CurrentVersion = 1;

    // On-screen controls, in pixels of the reference screen
    public const float StandardScreenWidth = 1920, StandardScreenHeight = 1080, StandardScreenRatio = StandardScreenWidth / StandardScreenHeight;
    public const float PhoneNavButtonsPaddingLeft = 100, TabletNavButtonsPaddingLeft = 50;
    public const float PhoneNavButtonsPaddingBottom = 20, TabletNavButtonsPaddingBottom = 50;
    public const float PhoneNavButtonsSpace = 150, TabletNavButtonsSpace = 100;
    public const float PhoneActionButtonsPaddingRight = 100, TabletActionButtonsPaddingRight = 50;
    public const float PhoneActionButtonsPaddingBottom = 20, TabletActionButtonsPaddingBottom = 50;
    public const float PhoneActionButtonsHSpace = 120, TabletActionButtonsHSpace = 100;
    public const float PhoneActionButtonsVSpace = 100, TabletActionButtonsVSpace = 50;
    public const float PhoneButtonsTouchPadding = 100, TabletButtonsTouchPadding = 50;

    /// <summary>
    /// Eight hex digits without the leading #, which a colour tag needs in front of them.
    /// </summary>
    public const string ColorCoinString = "A1B200FF", ColorGemString = "00CA12FF";

    /// <summary>
    /// Added up anew at each call: five zones of 8 make 40.
    /// </summary>
    public static int TotalStage => ZoneStages.Sum();
    /// <summary>
    /// Follows the enum by itself, so a new hero counts as soon as it has a value there.
    /// </summary>
    public static int NumCharacter { get; } = Enum.GetValues<PlayerType>().Length;
    public static int NumAvailableCharacter => NumCharacter;
    public static int NumCostume { get; } = Enum.GetValues<CostumeType>().Length;
    public static int TotalSkill { get; } = Enum.GetValues<SkillType>().Length - 1; // without None

    /// <summary>
    /// Brings any level into the range of its item: a coin of level 0 becomes 1, one of level 7
    /// becomes 3. Items without sizes have a maximum of 1 and so end at 1 whatever is asked. The
    /// maximum must never fall below 1, since Math.Clamp throws when the bounds cross.
    /// </summary>
    public static int GetItemLevel(ItemType type, int level) => Math.Clamp(level, 1, GetItemMaxLevel(type));

    /// <summary>
    /// An item type that gets sizes needs a case here and a place in Kinds.HasLevel; otherwise
    /// GetItemLevel flattens it to 1.
    /// </summary>
    public static int GetItemMaxLevel(ItemType type) => type switch
    {
        ItemType.Hp => HpMaxLevel,
        ItemType.Mana => ManaMaxLevel,
        ItemType.Coin => CoinMaxLevel,
        _ => 1,
    };

    /// <summary>
    /// The zone is tested first, because it guards the index into ZoneStages. Zone 1 with stage 8
    /// exists; stage 9 does not, and zone 0 or 6 gives false instead of an exception.
    /// </summary>
    public static bool IsStageExist(int zone, int stage) => zone is >= 1 and <= ZoneCount && stage >= 1 && stage <= ZoneStages[zone - 1];

    /// <summary>
    /// Level 0 is a skill not yet unlocked; the first level already makes it usable.
    /// </summary>
    public static bool IsSkillUnlockUse(int level) => level > 0;

    /// <summary>
    /// Levels out of range take the nearest one: 0 reads the first entry and gives 3 hits, 9 is
    /// held to 5 and gives 5.
    /// </summary>
    public static int GetGroundAttackMaxHit(int level) => GroundAttackMaxHit[Math.Clamp(level, 1, GroundAttackMaxLevel) - 1];

    /// <summary>
    /// Only level 3 earns the second hit; levels 1 and 2 both give one.
    /// </summary>
    public static int GetAirAttackMaxHit(int level) => level == 3 ? AirAttackLevel3MaxHit : AirAttackLevel1MaxHit;
}
