namespace WildFive;

// The saved values that are read and written as they are.
public static partial class GamePrefs
{
    public static bool FirstTime { get => Data.FirstTime; set => Data.FirstTime = value; }
    public static int FreeGem { get => Data.FreeGem; set => Data.FreeGem = value; }
    public static DateTime? FreeGemSpawnTime { get => Data.FreeGemSpawnTime; set => Data.FreeGemSpawnTime = value; }
    public static int Star { get => Data.Star; set => Data.Star = value; }
    public static string CheckpoinJson { get => Data.CheckpointJson; set => Data.CheckpointJson = value; }
    public static bool SeenZoneUnlockNotify { get => Data.SeenZoneUnlockNotify; set => Data.SeenZoneUnlockNotify = value; }
    public static bool ManaUnlocked { get => Data.ManaUnlocked; set => Data.ManaUnlocked = value; }
    public static bool ComingSoonZone { get => Data.ComingSoonZone; set => Data.ComingSoonZone = value; }
    public static int UnlockShop { get => Data.UnlockShop; set => Data.UnlockShop = value; }
    public static int TotalBoosterMana { get => Data.TotalBoosterMana; set => Data.TotalBoosterMana = value; }
    public static int TotalBoosterShield { get => Data.TotalBoosterShield; set => Data.TotalBoosterShield = value; }
    public static int TotalBoosterDamage { get => Data.TotalBoosterDamage; set => Data.TotalBoosterDamage = value; }
    public static int CurrentDailyRewardIndex { get => Data.DailyRewardIndex; set => Data.DailyRewardIndex = value; }
    public static DateTime? DailyRewardTime { get => Data.DailyRewardTime; set => Data.DailyRewardTime = value; }
    public static int OfferIndex { get => Data.OfferIndex; set => Data.OfferIndex = value; }
    public static DateTime? OfferTime { get => Data.OfferTime; set => Data.OfferTime = value; }
    public static bool OfferBought { get => Data.OfferBought; set => Data.OfferBought = value; }
    public static int OfferState { get => Data.OfferState; set => Data.OfferState = value; }
    public static int HardOfferIndex { get => Data.HardOfferIndex; set => Data.HardOfferIndex = value; }
    public static bool NoVideoAdsChest { get => Data.NoVideoAdsChest; set => Data.NoVideoAdsChest = value; }
    public static bool NoEnforcedAds { get => Data.NoEnforcedAds; set => Data.NoEnforcedAds = value; }
    public static bool DoubleCoin { get => Data.DoubleCoin; set => Data.DoubleCoin = value; }
    public static bool FreeContinue { get => Data.FreeContinue; set => Data.FreeContinue = value; }
    public static bool AdvertNewCharacter { get => Data.AdvertNewCharacter; set => Data.AdvertNewCharacter = value; }
    public static int VideoRewardRemain { get => Data.VideoRewardRemain; set => Data.VideoRewardRemain = value; }
    public static DateTime? VideoRewardTime { get => Data.VideoRewardTime; set => Data.VideoRewardTime = value; }
    public static int MissionMaxLevel { get => Data.MissionMaxLevel; set => Data.MissionMaxLevel = value; }
    public static string MissionSelectedIndices { get => Data.MissionSelectedIndices; set => Data.MissionSelectedIndices = value; }
    public static string MissionJson { get => Data.MissionJson; set => Data.MissionJson = value; }
    public static int MissionStartNextIndex { get => Data.MissionStartNextIndex; set => Data.MissionStartNextIndex = value; }
    public static int MissionChestId { get => Data.MissionChestId; set => Data.MissionChestId = value; }
    public static int MissionChestCount { get => Data.MissionChestCount; set => Data.MissionChestCount = value; }
    public static DateTime? MissionChestUnlockTime { get => Data.MissionChestUnlockTime; set => Data.MissionChestUnlockTime = value; }
    public static bool RatedGame { get => Data.RatedGame; set => Data.RatedGame = value; }
    public static bool LikedSocialPage { get => Data.LikedSocialPage; set => Data.LikedSocialPage = value; }
    public static bool SoundEnabled { get => Data.SoundEnabled; set => Data.SoundEnabled = value; }
    public static bool MusicEnabled { get => Data.MusicEnabled; set => Data.MusicEnabled = value; }
}
