/*
 * Holds the saved record as controllers and runs saving, loading, resetting and cloud merging over
 * one array of them. The constructor builds that array by reflection from the public properties,
 * after joining values that must be merged together into groups. Serialize writes the version and
 * then each entry, and Deserialize hands the parsed list to the same entries. Whether something is
 * unsaved is a single static mark in PropertyController, not a state of one record.
 */
namespace WildFive;

/// <summary>
/// Everything that is saved, a line each: its key, its default and, where the larger one does not simply win, its rule for merging two devices.
/// The lines stand in the order of the record.
/// </summary>
public sealed partial class GameData
{
    /// <summary>
    /// One slot for each stage of each zone: 2 zones of 10 stages would need 20, and GetIndex would
    /// end at 19. NoStar lies below 0 to keep "no result" apart from "no stars".
    /// </summary>
    private const int StageCount = Configs.ZoneCount * Configs.MaxStage, NoStar = -1;

    /// <summary>
    /// Merged in the same loop as the other values. That is why SyncCloud copies both counters
    /// beforehand: LocalLatest must go on comparing the old ones while the rest is merged.
    /// </summary>
    public LongController DataVersion { get; } = new(Keys.DataVersion, 0);
    /// <summary>
    /// The rule answers false whatever the two sides hold, since a record that has been merged is
    /// no longer a first start.
    /// </summary>
    public BoolController FirstTime { get; } = new(Keys.FirstTime, true, SyncBoolFalse);

    public IntController Coin { get; } = new(Keys.Coin, 0);
    public IntController Gem { get; } = new(Keys.Gem, 0);
    /// <summary>
    /// LocalOnly keeps a value out of Shared, so the cloud methods neither read nor write it.
    /// </summary>
    public IntController FreeGem { get; } = new(Keys.FreeGem, 0) { LocalOnly = true };
    public DateTimeController FreeGemSpawnTime { get; } = new(Keys.FreeGemSpawnTime) { LocalOnly = true };

    public IntController PlayerLevel { get; } = new(Keys.PlayerLevel, 1);
    public IntController Star { get; } = new(Keys.Star, 0);
    /// <summary>
    /// The ground and air attacks start at SkillUnlockLevel, the five skills after them at
    /// SkillLockLevel. In a merge the higher level wins.
    /// </summary>
    public IntController GroundAttackLevel { get; } = new(Keys.GroundAttackLevel, GamePrefs.SkillUnlockLevel);
    public IntController AirAttackLevel { get; } = new(Keys.AirAttackLevel, GamePrefs.SkillUnlockLevel);
    public IntController DoubleJumpLevel { get; } = new(Keys.DoubleJumpLevel, GamePrefs.SkillLockLevel);
    public IntController HoldThrowLevel { get; } = new(Keys.HoldThrowLevel, GamePrefs.SkillLockLevel);
    public IntController SpecialSkillLevel { get; } = new(Keys.SpecialSkillLevel, GamePrefs.SkillLockLevel);
    public IntController ShootingAttackLevel { get; } = new(Keys.ShootingAttackLevel, GamePrefs.SkillLockLevel);
    public IntController RunAttackLevel { get; } = new(Keys.RunAttackLevel, GamePrefs.SkillLockLevel);
    public IntController SkillNotificationFlags { get; } = new(Keys.SkillNotificationFlags, 0);
    public IntController SkillUnlockNewFlags { get; } = new(Keys.SkillUnlockNewFlags, 0);
    /// <summary>
    /// The numbers of costumes and heroes have no rank, so the larger one would mean nothing; the
    /// choice on the newer side counts.
    /// </summary>
    public IntController CurrentHat { get; } = new(Keys.CurrentHat, 0, SyncLatest);
    public IntController CurrentShirt { get; } = new(Keys.CurrentShirt, 0, SyncLatest);
    public IntController PlayerType { get; } = new(Keys.PlayerType, 0, SyncLatest);
    public IntController CharacterTypeFlags { get; } = new(Keys.CharacterTypeFlags, 0, SyncFlags); // a hero bought on either device stays

    /// <summary>
    /// Stars from both devices add up: 1 and 4 give 5. SyncStars treats -1 apart, because -1 | 2 is
    /// -1 and would lose the result, while the larger of the two is 2.
    /// </summary>
    public IntArrayController Stars { get; } = new(Keys.Stars, StageCount, NoStar, SyncStars);
    public IntArrayController StageKeys { get; } = new(Keys.StageKeys, StageCount, 0);
    public StringController Checkpoint { get; } = new(Keys.Checkpoint, "", SyncLatest);
    public StageController CurrentStage { get; } = new(Keys.CurrentStage, 1) { LocalOnly = true };
    public StageController NewUnlockStage { get; } = new(Keys.NewUnlockStage, -1) { LocalOnly = true };
    public BoolController SeenZoneUnlockNotify { get; } = new(Keys.SeenZoneUnlockNotify, true) { LocalOnly = true };
    public BoolController ManaUnlocked { get; } = new(Keys.ManaUnlocked, false) { LocalOnly = true };
    public BoolController ComingSoonZone { get; } = new(Keys.ComingSoonZone, true);

    public IntController UnlockShop { get; } = new(Keys.UnlockShop, 0);
    public IntController TotalBoosterMana { get; } = new(Keys.TotalBoosterMana, 0);
    public IntController TotalBoosterShield { get; } = new(Keys.TotalBoosterShield, 0);
    public IntController TotalBoosterDamage { get; } = new(Keys.TotalBoosterDamage, 0);
    public IntArrayController Hats { get; } = new(Keys.Hats, Configs.NumCostume, GamePrefs.StateUnlocked);
    public IntArrayController Shirts { get; } = new(Keys.Shirts, Configs.NumCostume, GamePrefs.StateUnlocked);
    public IntController DailyRewardIndex { get; } = new(Keys.DailyRewardIndex, 0);
    public DateTimeController DailyRewardTime { get; } = new(Keys.DailyRewardTime);
    public IntController OfferIndex { get; } = new(Keys.OfferIndex, -1);
    public DateTimeController OfferTime { get; } = new(Keys.OfferTime);
    public BoolController OfferBought { get; } = new(Keys.OfferBought, false);
    /// <summary>
    /// Not part of the offer group, but its rule looks at the same LocalLatest, so state and offer
    /// come from the same side.
    /// </summary>
    public IntController OfferState { get; } = new(Keys.OfferState, -1, SyncLatest);
    public IntController HardOfferIndex { get; } = new(Keys.HardOfferIndex, -1);
    public IntController VideoRewardRemain { get; } = new(Keys.VideoRewardRemain, 1);
    public DateTimeController VideoRewardTime { get; } = new(Keys.VideoRewardTime) { LocalOnly = true };
    public BoolController NoVideoAdsChest { get; } = new(Keys.NoVideoAdsChest, false);
    public BoolController NoEnforcedAds { get; } = new(Keys.NoEnforcedAds, false);
    public BoolController DoubleCoin { get; } = new(Keys.DoubleCoin, false);
    public BoolController FreeContinue { get; } = new(Keys.FreeContinue, false);
    public BoolController AdvertNewCharacter { get; } = new(Keys.AdvertNewCharacter, false);

    public IntController MissionMaxLevel { get; } = new(Keys.MissionMaxLevel, 1);
    public IntController MissionStartNextIndex { get; } = new(Keys.MissionStartNextIndex, 0);
    public StringController MissionSelectedIndices { get; } = new(Keys.MissionSelectedIndices, "") { LocalOnly = true };
    /// <summary>
    /// The lambda reads LocalLatest when the merge runs, not when the record is built, so
    /// Mission.Sync is told which side is newer at that time.
    /// </summary>
    public StringController MissionJson { get; } = new(Keys.MissionJson, "", static (local, cloud) => Mission.Sync(local, cloud, LocalLatest));
    public IntController MissionChestId { get; } = new(Keys.MissionChestId, 0);
    public IntController MissionChestCount { get; } = new(Keys.MissionChestCount, 1);
    public IntController MissionChestKey { get; } = new(Keys.MissionChestKey, 0);
    public DateTimeController MissionChestUnlockTime { get; } = new(Keys.MissionChestUnlockTime);
    public BoolController RatedGame { get; } = new(Keys.RatedGame, false);
    public BoolController LikedSocialPage { get; } = new(Keys.LikedSocialPage, false);

    public BoolController SoundEnabled { get; } = new(Keys.SoundEnabled, true, SyncLatest) { LocalOnly = true };
    public BoolController MusicEnabled { get; } = new(Keys.MusicEnabled, true, SyncLatest) { LocalOnly = true };

    /// <summary>
    /// Each controller is in here once, either by itself or inside its group, so nothing is written
    /// or merged twice.
    /// </summary>
    private readonly PropertyController[] _propertyControllers;
    /// <summary>
    /// Deserialize replaces it with the version it reads, and Serialize writes that one back; only
    /// SetDefault returns to the latest.
    /// </summary>
    private string _gameVersion = VersionHandler.LatestVersion;

    /// <summary>
    /// The property initialisers have run by now, so the groups can take the finished controllers.
    /// EconomicConfig.Instance must be available before a record is created.
    /// </summary>
    public GameData()
    {
        FreeGem.Construct(EconomicConfig.Instance.FreeGemMax);
        // Merged singly, the larger index of one device could meet the later time of the other, a
        // state that neither of them had.
        var dailyReward = new CompositeController(DailyRewardIndex, DailyRewardTime);
        var offer = new CompositeController(OfferIndex, OfferTime, OfferBought);
        var missionChest = new CompositeController(MissionChestId, MissionChestCount, MissionChestKey, MissionChestUnlockTime);
        (dailyReward.SyncFunc, offer.SyncFunc) = (() => SyncLatest(dailyReward), () => SyncLatest(offer));
        // Set after construction because the lambda needs the group itself. Here the higher chest
        // id decides, not the newer counter: id 4 beats id 3 even on the device that wrote
        // earlier.
        missionChest.SyncFunc = () => SyncMissionChest(missionChest);
        // Needs the finished groups. DailyRewardIndex and DailyRewardTime both turn into
        // dailyReward, and Distinct keeps the first. A new saved value is found by itself if it is
        // a public property of a controller type; a private one would not be saved.
        _propertyControllers = InOrder(dailyReward, offer, missionChest);
    }

    public bool Dirty
    {
        // Shared by all records: clearing it through one clears it for the others.
        get => PropertyController.Dirty;
        set => PropertyController.Dirty = value;
    }

    /// <summary>
    /// Gives 0 to StageCount - 1 as long as zone and stage start at 1 and stay within ZoneCount and
    /// MaxStage.
    /// </summary>
    public static int GetIndex(int zone, int stage) => stage + (zone - 1) * Configs.MaxStage - 1;

    public void SetDefault()
    {
        _gameVersion = VersionHandler.LatestVersion;
        Array.ForEach(_propertyControllers, static property => property.SetDefault());
        // Comes last, so that a mark set while the controllers are reset does not remain.
        Dirty = false;
    }

    /// <summary>
    /// The version is put in front of the entries before joining, so the commas fall only between
    /// parts: [version,first,second].
    /// </summary>
    public string Serialize() =>
        $"[{string.Join(',', _propertyControllers.Select(static property => property.Serialize()).Prepend($"{Keys.GameVersion}:{_gameVersion}"))}]";

    /// <summary>
    /// The text is parsed once, and all entries get the same list.
    /// </summary>
    public void Deserialize(string? text) => Deserialize(JsonHelper.GetKeyValues(text));

    public void Deserialize(KeyValueList list)
    {
        _gameVersion = list.GetString(Keys.GameVersion, "")!;
        Array.ForEach(_propertyControllers, property => property.Deserialize(list));
    }

    // All the lines above; a group stands where its first member does.
    private PropertyController[] InOrder(params CompositeController[] groups) =>
    [
        .. typeof(GameData).GetProperties()
            .Where(static property => property.PropertyType.IsSubclassOf(typeof(PropertyController)))
            .Select(property => (PropertyController)property.GetValue(this)!)
            .Select(value => groups.FirstOrDefault(group => group.Holds(value)) ?? value)
            .Distinct(),
    ];
}
