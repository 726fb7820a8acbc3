/*
 * Counts single deeds, such as using a booster, towards a mission. Each deed has its own hook, and
 * all of them lead to Do, which counts only the deed this mission asks for.
 */
namespace WildFive;

/// <summary>Things to do outside a fight.</summary>
public sealed class MiscMission(MiscTarget target) : Mission
{
    public override MissionAction Action => MissionAction.Misc;
    public override int TargetId => (int)target;
    protected override string TargetName => Nearest<MiscTarget>();

    public override string GetDescription() => target switch
    {
        MiscTarget.RateGame => "Rate us",
        MiscTarget.LikeSocialPage => "Like us",
        MiscTarget.GetDailyReward => "Get daily reward",
        MiscTarget.UpgradeSkill => "Upgrade skill",
        MiscTarget.UseBooster => "Use booster",
        _ => "Save game at checkpoint",
    };

    /// <summary>
    /// With UseBooster as target and a total of 2, this call changes nothing, while two calls of
    /// OnUseBooster complete the mission.
    /// </summary>
    public override void OnRateGame() => Do(MiscTarget.RateGame);
    public override void OnLikeSocialPage() => Do(MiscTarget.LikeSocialPage);
    public override void OnGetDailyReward() => Do(MiscTarget.GetDailyReward);
    public override void OnUpgradeSkill() => Do(MiscTarget.UpgradeSkill);
    public override void OnUseBooster() => Do(MiscTarget.UseBooster);
    public override void OnHitCheckpoint() => Do(MiscTarget.HitCheckpoint);

    // Nobody is asked for the same favour twice.
    public override void OnCompleted()
    {
        // The base call ends the listening. This runs when the count reaches the total,
        // ForceComplete included, but not when a finished mission is loaded.
        base.OnCompleted();
        if (target == MiscTarget.LikeSocialPage) GamePrefs.LikedSocialPage = true;
        if (target == MiscTarget.RateGame) GamePrefs.RatedGame = true;
    }

    /// <summary>
    /// The two favours show no progress; the others read like "Use booster: 1/2 (417)".
    /// </summary>
    public override string ToString() => target switch
    {
        MiscTarget.RateGame or MiscTarget.LikeSocialPage => GetDescription(),
        MiscTarget.GetDailyReward => Text("Get", "daily reward"),
        MiscTarget.UpgradeSkill => Text("Upgrade", "skill"),
        MiscTarget.UseBooster => Text("Use", "booster"),
        _ => Text("Hit", "checkpoint"),
    };

    private string Text(string action, string thing) => $"{action} {thing}: {Count}/{Total} ({Id})";

    private void Do(MiscTarget done)
    {
        if (done == target) Count++;
    }
}
