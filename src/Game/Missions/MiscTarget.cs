namespace WildFive;

public enum MiscTarget
{
    RateGame, LikeFacebook, GetDailyReward, UpgradeSkill, UseBooster, HitCheckpoint,
}
