/*
 * Exposes saved values as static properties that hand each access to a controller in Data, with
 * neither limits nor messages of their own. Data is looked up at every access, so no copy is held
 * here that a change of account could leave stale. Four of the times are read through Begun, which
 * first pulls a time in the future back to the present.
 */
namespace WildFive;

// The saved values that are read and written as they are.
public static partial class GamePrefs
{
    public static bool FirstTime { get => Data.FirstTime.Value; set => Data.FirstTime.Value = value; }
    /// <summary>
    /// Unlike Gem, this setter puts no floor at 0 and sends no message.
    /// </summary>
    public static int FreeGem { get => Data.FreeGem.Value; set => Data.FreeGem.Value = value; }
    /// <summary>
    /// Reading can write: a time ahead of the clock is replaced in the record too, not only in the
    /// answer.
    /// </summary>
    public static DateTime? FreeGemSpawnTime { get => Begun(Data.FreeGemSpawnTime); set => Data.FreeGemSpawnTime.Value = value; }
    /// <summary>
    /// Kept apart from the stars of the single stages: SetStar writes Data.Stars and leaves this
    /// number as it is.
    /// </summary>
    public static int Star { get => Data.Star.Value; set => Data.Star.Value = value; }
    public static string CheckpoinJson { get => Data.Checkpoint.Value; set => Data.Checkpoint.Value = value; }
    public static bool SeenZoneUnlockNotify { get => Data.SeenZoneUnlockNotify.Value; set => Data.SeenZoneUnlockNotify.Value = value; }
    public static bool ManaUnlocked { get => Data.ManaUnlocked.Value; set => Data.ManaUnlocked.Value = value; }
    public static bool ComingSoonZone { get => Data.ComingSoonZone.Value; set => Data.ComingSoonZone.Value = value; }
    public static int UnlockShop { get => Data.UnlockShop.Value; set => Data.UnlockShop.Value = value; }
    /// <summary>
    /// AddTotalBooster and GetTotalBooster choose among the three booster counts by type; a +=
    /// there reads and then writes through these properties.
    /// </summary>
    public static int TotalBoosterMana { get => Data.TotalBoosterMana.Value; set => Data.TotalBoosterMana.Value = value; }
    public static int TotalBoosterShield { get => Data.TotalBoosterShield.Value; set => Data.TotalBoosterShield.Value = value; }
    public static int TotalBoosterDamage { get => Data.TotalBoosterDamage.Value; set => Data.TotalBoosterDamage.Value = value; }
    public static int CurrentDailyRewardIndex { get => Data.DailyRewardIndex.Value; set => Data.DailyRewardIndex.Value = value; }
    public static DateTime? DailyRewardTime { get => Begun(Data.DailyRewardTime); set => Data.DailyRewardTime.Value = value; }
    public static int OfferIndex { get => Data.OfferIndex.Value; set => Data.OfferIndex.Value = value; }
    public static DateTime? OfferTime { get => Begun(Data.OfferTime); set => Data.OfferTime.Value = value; }
    public static bool OfferBought { get => Data.OfferBought.Value; set => Data.OfferBought.Value = value; }
    public static int OfferState { get => Data.OfferState.Value; set => Data.OfferState.Value = value; }
    public static int HardOfferIndex { get => Data.HardOfferIndex.Value; set => Data.HardOfferIndex.Value = value; }
    /// <summary>
    /// GetRewardWithoutWatchAds answers with this value, so setting it changes that answer at once.
    /// </summary>
    public static bool NoVideoAdsChest { get => Data.NoVideoAdsChest.Value; set => Data.NoVideoAdsChest.Value = value; }
    public static bool NoEnforcedAds { get => Data.NoEnforcedAds.Value; set => Data.NoEnforcedAds.Value = value; }
    public static bool DoubleCoin { get => Data.DoubleCoin.Value; set => Data.DoubleCoin.Value = value; }
    public static bool FreeContinue { get => Data.FreeContinue.Value; set => Data.FreeContinue.Value = value; }
    public static bool AdvertNewCharacter { get => Data.AdvertNewCharacter.Value; set => Data.AdvertNewCharacter.Value = value; }
    public static int VideoRewardRemain { get => Data.VideoRewardRemain.Value; set => Data.VideoRewardRemain.Value = value; }
    public static DateTime? VideoRewardTime { get => Begun(Data.VideoRewardTime); set => Data.VideoRewardTime.Value = value; }
    public static int MissionMaxLevel { get => Data.MissionMaxLevel.Value; set => Data.MissionMaxLevel.Value = value; }
    public static string MissionSelectedIndices { get => Data.MissionSelectedIndices.Value; set => Data.MissionSelectedIndices.Value = value; }
    public static string MissionJson { get => Data.MissionJson.Value; set => Data.MissionJson.Value = value; }
    public static int MissionStartNextIndex { get => Data.MissionStartNextIndex.Value; set => Data.MissionStartNextIndex.Value = value; }
    public static int MissionChestId { get => Data.MissionChestId.Value; set => Data.MissionChestId.Value = value; }
    public static int MissionChestCount { get => Data.MissionChestCount.Value; set => Data.MissionChestCount.Value = value; }
    /// <summary>
    /// Not read through Begun, unlike the other times here: a value of tomorrow is returned as
    /// tomorrow, where Begun would cut it down to now.
    /// </summary>
    public static DateTime? MissionChestUnlockTime { get => Data.MissionChestUnlockTime.Value; set => Data.MissionChestUnlockTime.Value = value; }
    public static bool RatedGame { get => Data.RatedGame.Value; set => Data.RatedGame.Value = value; }
    public static bool LikedSocialPage { get => Data.LikedSocialPage.Value; set => Data.LikedSocialPage.Value = value; }
    /// <summary>
    /// Sound and music belong to the record, not to the device, so they change with the account.
    /// </summary>
    public static bool SoundEnabled { get => Data.SoundEnabled.Value; set => Data.SoundEnabled.Value = value; }
    public static bool MusicEnabled { get => Data.MusicEnabled.Value; set => Data.MusicEnabled.Value = value; }

    // One that lies ahead was saved while the clock was wrong; nobody shall wait for that day.
    private static DateTime? Begun(DateTimeController time)
    {
        // At 12:00 a stored 15:00 becomes 12:00, while a stored 11:00 is left alone. An unset time
        // is null, and a comparison with null is false, so it stays null.
        if (time.Value > Helper.CurrentTime()) time.Value = Helper.CurrentTime();
        return time.Value;
    }
}
