namespace WildFive;

/// <summary>Hears what the player does, and counts it for his missions.</summary>
public static partial class MissionManager
{
    public static void OnDiscover(DiscoveryTarget target) { }
    public static void OnHitCheckpoint() { }
    public static void OnUseBooster() { }
    public static void OnGetDailyReward() { }
    public static void OnUpgradeSkill() { }
    public static void OnLikeFacebook() { }
    public static void OnRateGame() { }
    public static void OnPlayerAttack(SkillTarget target) { }
}
