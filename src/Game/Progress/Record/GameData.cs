namespace WildFive;

/// <summary>Everything that is saved, each value with its key, its default and its rule for merging two devices. The order is that of the record.</summary>
public sealed partial class GameData
{
    private const int StageCount = Configs.ZoneCount * Configs.MaxStage, NoStar = -1;

    private readonly LongController _dataVersion = new(Keys.DataVersion, 0);
    private readonly PropertyController[] _propertyControllers;
    private readonly int _controllerCount;

    private readonly BoolController _firstTime = new(Keys.FirstTime, true, SyncBoolFalse);
    private readonly IntController _coin = new(Keys.Coin, 0), _gem = new(Keys.Gem, 0), _freeGem = new(Keys.FreeGem, 0) { LocalOnly = true };
    private readonly DateTimeController _freeGemSpawnTime = new(Keys.FreeGemSpawnTime) { LocalOnly = true };

    private readonly IntController _playerLevel = new(Keys.PlayerLevel, 1), _star = new(Keys.Star, 0);
    private readonly IntController _groundAttackLevel = new(Keys.GroundAttackLevel, GamePrefs.SkillUnlockLevel), _airAttackLevel = new(Keys.AirAttackLevel, GamePrefs.SkillUnlockLevel);
    private readonly IntController _doubleJumpLevel = new(Keys.DoubleJumpLevel, GamePrefs.SkillLockLevel), _holdThrowLevel = new(Keys.HoldThrowLevel, GamePrefs.SkillLockLevel);
    private readonly IntController _specialSkillLevel = new(Keys.SpecialSkillLevel, GamePrefs.SkillLockLevel), _shootingAttackLevel = new(Keys.ShootingAttackLevel, GamePrefs.SkillLockLevel);
    private readonly IntController _runAttackLevel = new(Keys.RunAttackLevel, GamePrefs.SkillLockLevel);
    private readonly IntController _skillNotificationFlags = new(Keys.SkillNotificationFlags, 0), _skillUnlockNewFlags = new(Keys.SkillUnlockNewFlags, 0);
    private readonly IntController _currentHat = new(Keys.CurrentHat, 0, SyncLatest), _currentShirt = new(Keys.CurrentShirt, 0, SyncLatest), _playerType = new(Keys.PlayerType, 0, SyncLatest);
    private readonly IntController _characterTypeFlags = new(Keys.CharacterTypeFlags, 0, SyncFlags); // a hero bought on either device stays

    private readonly IntArrayController _stars = new(Keys.Stars, StageCount, NoStar, SyncStars), _stageKeys = new(Keys.StageKeys, StageCount, 0);
    private readonly StringController _checkpoint = new(Keys.Checkpoint, "", SyncLatest);
    private readonly StageController _currentStage = new(Keys.CurrentStage, 1) { LocalOnly = true }, _newUnlockStage = new(Keys.NewUnlockStage, -1) { LocalOnly = true };
    private readonly BoolController _seenZoneUnlockNotify = new(Keys.SeenZoneUnlockNotify, true) { LocalOnly = true }, _manaUnlocked = new(Keys.ManaUnlocked, false) { LocalOnly = true };
    private readonly BoolController _comingSoonZone = new(Keys.ComingSoonZone, true);

    private readonly IntController _unlockShop = new(Keys.UnlockShop, 0);
    private readonly IntController _totalBoosterMana = new(Keys.TotalBoosterMana, 0), _totalBoosterShield = new(Keys.TotalBoosterShield, 0), _totalBoosterDamage = new(Keys.TotalBoosterDamage, 0);
    private readonly IntArrayController _hats = new(Keys.Hats, Configs.NumCostume, GamePrefs.StateUnlocked), _shirts = new(Keys.Shirts, Configs.NumCostume, GamePrefs.StateUnlocked);
    private readonly IntController _dailyRewardIndex = new(Keys.DailyRewardIndex, 0);
    private readonly DateTimeController _dailyRewardTime = new(Keys.DailyRewardTime);
    private readonly IntController _offerIndex = new(Keys.OfferIndex, -1);
    private readonly DateTimeController _offerTime = new(Keys.OfferTime);
    private readonly BoolController _offerBought = new(Keys.OfferBought, false);
    private readonly IntController _offerState = new(Keys.OfferState, -1, SyncLatest), _hardOfferIndex = new(Keys.HardOfferIndex, -1), _videoRewardRemain = new(Keys.VideoRewardRemain, 1);
    private readonly DateTimeController _videoRewardTime = new(Keys.VideoRewardTime) { LocalOnly = true };
    private readonly BoolController _noVideoAdsChest = new(Keys.NoVideoAdsChest, false), _noEnforcedAds = new(Keys.NoEnforcedAds, false), _doubleCoin = new(Keys.DoubleCoin, false);
    private readonly BoolController _freeContinue = new(Keys.FreeContinue, false), _advertNewCharacter = new(Keys.AdvertNewCharacter, false);

    private readonly IntController _missionMaxLevel = new(Keys.MissionMaxLevel, 1), _missionStartNextIndex = new(Keys.MissionStartNextIndex, 0);
    private readonly StringController _missionSelectedIndices = new(Keys.MissionSelectedIndices, "") { LocalOnly = true };
    private readonly StringController _missionJson = new(Keys.MissionJson, "", static (local, cloud) => Mission.Sync(local, cloud, LocalLatest));
    private readonly IntController _missionChestId = new(Keys.MissionChestId, 0), _missionChestCount = new(Keys.MissionChestCount, 1), _missionChestKey = new(Keys.MissionChestKey, 0);
    private readonly DateTimeController _missionChestUnlockTime = new(Keys.MissionChestUnlockTime);
    private readonly BoolController _ratedGame = new(Keys.RatedGame, false), _likedSocialPage = new(Keys.LikedSocialPage, false);

    private readonly BoolController _soundEnabled = new(Keys.SoundEnabled, true, SyncLatest) { LocalOnly = true }, _musicEnabled = new(Keys.MusicEnabled, true, SyncLatest) { LocalOnly = true };

    private string _gameVersion = VersionHandler.LatestVersion;

    public GameData()
    {
        _freeGem.Construct(EconomicConfig.Instance.FreeGemMax);
        var dailyReward = new CompositeController(_dailyRewardIndex, _dailyRewardTime);
        var offer = new CompositeController(_offerIndex, _offerTime, _offerBought);
        var missionChest = new CompositeController(_missionChestId, _missionChestCount, _missionChestKey, _missionChestUnlockTime);
        (dailyReward.SyncFunc, offer.SyncFunc) = (() => SyncLatest(dailyReward), () => SyncLatest(offer));
        missionChest.SyncFunc = () => SyncMissionChest(missionChest);
        _propertyControllers =
        [
            _dataVersion, _firstTime, _coin, _gem, _freeGem, _freeGemSpawnTime,
            _playerLevel, _star, _groundAttackLevel, _airAttackLevel, _doubleJumpLevel, _holdThrowLevel, _specialSkillLevel, _shootingAttackLevel, _runAttackLevel,
            _skillNotificationFlags, _skillUnlockNewFlags, _currentHat, _currentShirt, _playerType, _characterTypeFlags,
            _stars, _stageKeys, _checkpoint, _currentStage, _newUnlockStage, _seenZoneUnlockNotify, _manaUnlocked, _comingSoonZone,
            _unlockShop, _totalBoosterMana, _totalBoosterShield, _totalBoosterDamage, _hats, _shirts, dailyReward, offer, _offerState, _hardOfferIndex, _videoRewardRemain, _videoRewardTime,
            _noVideoAdsChest, _noEnforcedAds, _doubleCoin, _freeContinue, _advertNewCharacter,
            _missionMaxLevel, _missionStartNextIndex, _missionSelectedIndices, _missionJson, missionChest, _ratedGame, _likedSocialPage,
            _soundEnabled, _musicEnabled,
        ];
        _controllerCount = _propertyControllers.Length;
    }

    public bool Dirty
    {
        get => PropertyController.Dirty;
        set => PropertyController.Dirty = value;
    }

    public void SetDefault()
    {
        _gameVersion = VersionHandler.LatestVersion;
        Array.ForEach(_propertyControllers, static property => property.SetDefault());
        Dirty = false;
    }

    public string Serialize()
    {
        var pieces = new string[_controllerCount + 1];
        pieces[0] = $"{Keys.GameVersion}:{_gameVersion}";
        for (var i = 0; i < _controllerCount; i++) pieces[i + 1] = _propertyControllers[i].Serialize();
        return $"[{string.Join(',', pieces)}]";
    }

    public void Deserialize(string? text) => Deserialize(JsonHelper.GetKeyValues(text));

    public void Deserialize(KeyValueList list)
    {
        _gameVersion = list.GetString(Keys.GameVersion, "")!;
        Array.ForEach(_propertyControllers, property => property.Deserialize(list));
    }
}
