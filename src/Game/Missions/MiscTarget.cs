/*
 * Names the single deeds; saved by number, so order matters.
 */
namespace WildFive;

public enum MiscTarget
{
    RateGame, LikeSocialPage, GetDailyReward, UpgradeSkill, UseBooster, HitCheckpoint,
}
