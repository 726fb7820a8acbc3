namespace WildFive;

/// <summary>Effects of the whole game. The cue is called like its id; an id without a cue stays silent.</summary>
public enum SoundID
{
    None = -1,
    PlayerJump, PlayerLanding, _PlayerAttack1, _PlayerAttack2, _PlayerAttack3, _PlayerAttack4, PlayerStun, PlayerDie,
    _SwordsmanAttack, _SwordsmanStun, SwordsmanDie, GunmanPrepareAttack, GunmanAttack, GunmanStun, GunmanDie, PlayerAirAttack,
    CoinCollect, ButtonClick, PopupShow, PopupHide, ButtonLock, _GroundAttackHit1, _GroundAttackHit2, _GroundAttackHit3,
    _GroundAttackHit4, _GroundAttackHit5, Purchase, PopStar, PlusStar, LevelUp, LevelCharge, LevelPop, ReviveCountDown,
    LoseGame, PlayerThrow, PlayerSpecialSkillLv1, PlayerSpecialSkillLv2, PlayerSpecialSkillLv3, PlayerSpecialSkillLv4,
    PlayerSpecialSkillLv5, CheckpointAppear, Revive, GoGo, EnemyBurned, GunAttackLv1, GunAttackLv2, GunAttackLv3, GunAttackLv4,
    GunAttackLv5, BulletMissle, WaterSplash, MissionCollect, MissionChange, MissionFinish, MonkeyAttack, ChickenAlert,
    GiftCollect, GunAttackFire,
}

public enum SoundType
{
    /// <summary>From the start, cutting off what plays.</summary>
    Replace,

    /// <summary>On top of what plays.</summary>
    New,

    /// <summary>Not while it plays.</summary>
    Only,

    /// <summary>Until it is stopped.</summary>
    Loop,
}
