namespace WildFive;

/// <summary>What is told over the <see cref="Messenger"/>. Each id has one payload; broadcasting or hearing it with another is a mistake in the code.</summary>
public enum EventID
{
    GemChanged, // int: the new gem total
    CoinChanged, // int: the new coin total
    ExpChanged, // int: the experience stars just added
    StarBoughtChanged,
    AddCoinPos, // int amount, 3D position
    AddCoinDirect, // int amount
    AddGemPos, // int amount, 3D position
    AddGemDirect, // int amount
    AddBoosterPos, // int count, Booster, 3D position
    AddBoosterDirect, // int count, Booster
    Reserved10, Reserved11,
    PlayerHpChanged,
    PlayerManaChanged,
    PlayerExtraManaChanged,
    PlayerShieldChanged,
    PlayerAmmoChanged,
    PlayerShootable, // bool: whether the hero may shoot
    PlayerLanding, // Player
    PlayerForwardPlatform, // Player
    PlayerStandUp, // Player
    PlayerJump, // Player
    PlayerDied,
    PlayerRevived,
    PlayerLevelChanged, // int: the new level
    PlayerTotalHpChanged,
    PlayerTotalManaChanged,
    PlayerDamageChanged,
    EnemySpawned, // Enemy
    EnemyDied, // Enemy
    ItemCollected, // ItemObject
    StarCollected, // the star's scene object
    MissionProgressChanged, // Mission
    MissionChestKeyChanged, // int: the new key count
    ControlButtonPressed, // ControlButtonType
    ControlButtonReleased, // ControlButtonType
    ControlButtonCanceled, // ControlButtonType
    CheckpointTriggered, // Checkpoint
    WaveStarted, // Wave
    WaveFinished, // Wave
    AreaStarted, // Area
    AreaFinished, // Area
    StageFinished,
    CutScene,
    PauseGame, // bool: true when pausing
    WinGame,
    LoseGame,
    ShopNotificationUpdated,
    ShopHeroUnlocked, // PlayerType
    Reserved49, Reserved50, Reserved51,
    VideoStatusChanged, // bool: a rewarded video is now loaded
    InterstitialStatusChanged, // bool: an interstitial is now loaded
    StageSelectionZoneUnlocked, // int: the zone index
    StageSelectionStageDataChanged,
    MainMenuUnfocus,
}
