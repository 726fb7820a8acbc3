/*
 * Gives plain typed access to the saved values, so that callers need not handle the controllers
 * behind them. Each property reads and writes the Value of one controller and keeps no copy, so a
 * read gives what the controller holds at that moment. Values kept per stage lie in flat arrays,
 * reached through GetIndex, while hats and shirts are reached by costume number. Zone and stage of
 * a position are read separately but set together.
 */
namespace WildFive;

// The saved values by name.
public sealed partial class GameData
{
    /// <summary>
    /// This and the properties below check and limit nothing. A caller that needs a range must keep
    /// to it before it assigns, as Manager.Sum does for coins and gems.
    /// </summary>
    public bool FirstTime { get => _firstTime.Value; set => _firstTime.Value = value; }
    /// <summary>
    /// Takes the new balance, not a difference: with 100 coins, a reward of 20 is written as 120.
    /// </summary>
    public int Coin { get => _coin.Value; set => _coin.Value = value; }
    public int Gem { get => _gem.Value; set => _gem.Value = value; }
    public int FreeGem { get => _freeGem.Value; set => _freeGem.Value = value; }
    /// <summary>
    /// Times can be null, so a reader must handle that case before it calculates with one.
    /// </summary>
    public DateTime? FreeGemSpawnTime { get => _freeGemSpawnTime.Value; set => _freeGemSpawnTime.Value = value; }
    public int PlayerLevel { get => _playerLevel.Value; set => _playerLevel.Value = value; }
    public int Star { get => _star.Value; set => _star.Value = value; }
    public int GroundAttackLevel { get => _groundAttackLevel.Value; set => _groundAttackLevel.Value = value; }
    public int AirAttackLevel { get => _airAttackLevel.Value; set => _airAttackLevel.Value = value; }
    public int DoubleJumpLevel { get => _doubleJumpLevel.Value; set => _doubleJumpLevel.Value = value; }
    public int HoldThrowLevel { get => _holdThrowLevel.Value; set => _holdThrowLevel.Value = value; }
    public int SpecialSkillLevel { get => _specialSkillLevel.Value; set => _specialSkillLevel.Value = value; }
    public int ShootingAttackLevel { get => _shootingAttackLevel.Value; set => _shootingAttackLevel.Value = value; }
    public int RunAttackLevel { get => _runAttackLevel.Value; set => _runAttackLevel.Value = value; }
    public int SkillNotificationFlags { get => _skillNotificationFlags.Value; set => _skillNotificationFlags.Value = value; }
    public int SkillUnlockNewFlags { get => _skillUnlockNewFlags.Value; set => _skillUnlockNewFlags.Value = value; }
    public int CurrentHat { get => _currentHat.Value; set => _currentHat.Value = value; }
    public int CurrentShirt { get => _currentShirt.Value; set => _currentShirt.Value = value; }
    public int PlayerType { get => _playerType.Value; set => _playerType.Value = value; }
    /// <summary>
    /// One bit for each entry, and the merge joins both sides with |. To add one, write the old
    /// value with the new bit: 1 | 4 gives 5, while writing 4 alone drops the 1.
    /// </summary>
    public int CharacterTypeFlags { get => _characterTypeFlags.Value; set => _characterTypeFlags.Value = value; }
    /// <summary>
    /// The text goes through as it is; it is neither parsed nor checked here.
    /// </summary>
    public string CheckpointJson { get => _checkpoint.Value; set => _checkpoint.Value = value; }
    public bool SeenZoneUnlockNotify { get => _seenZoneUnlockNotify.Value; set => _seenZoneUnlockNotify.Value = value; }
    public bool ManaUnlocked { get => _manaUnlocked.Value; set => _manaUnlocked.Value = value; }
    public bool ComingSoonZone { get => _comingSoonZone.Value; set => _comingSoonZone.Value = value; }
    public int UnlockShop { get => _unlockShop.Value; set => _unlockShop.Value = value; }
    public int TotalBoosterMana { get => _totalBoosterMana.Value; set => _totalBoosterMana.Value = value; }
    public int TotalBoosterShield { get => _totalBoosterShield.Value; set => _totalBoosterShield.Value = value; }
    public int TotalBoosterDamage { get => _totalBoosterDamage.Value; set => _totalBoosterDamage.Value = value; }
    /// <summary>
    /// Index and time are merged as a pair, taken from one device. Code that changes one should
    /// leave the other fitting to it.
    /// </summary>
    public int DailyRewardIndex { get => _dailyRewardIndex.Value; set => _dailyRewardIndex.Value = value; }
    public DateTime? DailyRewardTime { get => _dailyRewardTime.Value; set => _dailyRewardTime.Value = value; }
    /// <summary>
    /// Index, time and bought mark travel together in a merge, so they should describe the same
    /// offer whenever the record is synchronised.
    /// </summary>
    public int OfferIndex { get => _offerIndex.Value; set => _offerIndex.Value = value; }
    public DateTime? OfferTime { get => _offerTime.Value; set => _offerTime.Value = value; }
    public bool OfferBought { get => _offerBought.Value; set => _offerBought.Value = value; }
    public int OfferState { get => _offerState.Value; set => _offerState.Value = value; }
    public int HardOfferIndex { get => _hardOfferIndex.Value; set => _hardOfferIndex.Value = value; }
    public int VideoRewardRemain { get => _videoRewardRemain.Value; set => _videoRewardRemain.Value = value; }
    public DateTime? VideoRewardTime { get => _videoRewardTime.Value; set => _videoRewardTime.Value = value; }
    public bool NoVideoAdsChest { get => _noVideoAdsChest.Value; set => _noVideoAdsChest.Value = value; }
    public bool NoEnforcedAds { get => _noEnforcedAds.Value; set => _noEnforcedAds.Value = value; }
    public bool DoubleCoin { get => _doubleCoin.Value; set => _doubleCoin.Value = value; }
    public bool FreeContinue { get => _freeContinue.Value; set => _freeContinue.Value = value; }
    public bool AdvertNewCharacter { get => _advertNewCharacter.Value; set => _advertNewCharacter.Value = value; }
    public int MissionMaxLevel { get => _missionMaxLevel.Value; set => _missionMaxLevel.Value = value; }
    public int MissionStartNextIndex { get => _missionStartNextIndex.Value; set => _missionStartNextIndex.Value = value; }
    public string MissionSelectedIndices { get => _missionSelectedIndices.Value; set => _missionSelectedIndices.Value = value; }
    public string MissionJson { get => _missionJson.Value; set => _missionJson.Value = value; }
    /// <summary>
    /// The id decides the merge of the whole chest: with 3 here and 4 in the cloud, count, key and
    /// unlock time are taken from the cloud as well. Raise it only together with the values that
    /// belong to the new chest.
    /// </summary>
    public int MissionChestId { get => _missionChestId.Value; set => _missionChestId.Value = value; }
    public int MissionChestCount { get => _missionChestCount.Value; set => _missionChestCount.Value = value; }
    public int MissionChestKey { get => _missionChestKey.Value; set => _missionChestKey.Value = value; }
    public DateTime? MissionChestUnlockTime { get => _missionChestUnlockTime.Value; set => _missionChestUnlockTime.Value = value; }
    public bool RatedGame { get => _ratedGame.Value; set => _ratedGame.Value = value; }
    public bool LikedSocialPage { get => _likedSocialPage.Value; set => _likedSocialPage.Value = value; }
    /// <summary>
    /// Sound and music stay on the device and are not sent to the cloud.
    /// </summary>
    public bool SoundEnabled { get => _soundEnabled.Value; set => _soundEnabled.Value = value; }
    public bool MusicEnabled { get => _musicEnabled.Value; set => _musicEnabled.Value = value; }

    /// <summary>
    /// Read only, since zone and stage make sense only as a pair; SetCurrentStage changes both at
    /// once.
    /// </summary>
    public int CurrentZone => _currentStage.Zone;
    public int CurrentStage => _currentStage.Stage;
    public int NewUnlockZone => _newUnlockStage.Zone;
    public int NewUnlockStage => _newUnlockStage.Stage;

    /// <summary>
    /// Zones and stages count from 1, the index from 0. If MaxStage were 10, zone 1, stage 1 would
    /// give 0 and zone 2, stage 3 would give 3 + 10 - 1 = 12. Nothing is checked: a stage above
    /// MaxStage lands in the slots of the next zone.
    /// </summary>
    public static int GetIndex(int zone, int stage) => stage + (zone - 1) * Configs.MaxStage - 1;

    public void SetCurrentStage(int zone, int stage) => _currentStage.SetStage(zone, stage);
    public void SetNewUnlockStage(int zone, int stage) => _newUnlockStage.SetStage(zone, stage);
    /// <summary>
    /// A stage without a result holds -1 in the record, which is not the same as 0, so test for it
    /// before using the bits.
    /// </summary>
    public int GetStar(int zone, int stage) => _stars.GetValue(GetIndex(zone, stage));
    /// <summary>
    /// Hands on the value as given. A caller that wants to keep stars won earlier must include
    /// them.
    /// </summary>
    public void SetStar(int zone, int stage, int value) => _stars.SetValue(GetIndex(zone, stage), value);
    public int GetKey(int zone, int stage) => _stageKeys.GetValue(GetIndex(zone, stage));
    public void SetKey(int zone, int stage, int value) => _stageKeys.SetValue(GetIndex(zone, stage), value);
    /// <summary>
    /// The costume number is the index itself, without the shift that stages need, so it starts at
    /// 0 and must stay below Configs.NumCostume.
    /// </summary>
    public int GetHat(int costume) => _hats.GetValue(costume);
    public void SetHat(int costume, int state) => _hats.SetValue(costume, state);
    public int GetShirt(int costume) => _shirts.GetValue(costume);
    public void SetShirt(int costume, int state) => _shirts.SetValue(costume, state);
}
