/*
 * Five kinds of Mission, each built around one enum target and raising Count when the player does
 * what that target asks. Defeat and collection missions hear of it through Messenger, so their
 * AddEventListener and RemoveEventListener have to stay a matching pair. The skill, discovery and
 * misc kinds subscribe to nothing here: MissionManager calls their On... overrides on the present
 * mission. Action and TargetId together name the goal, and the manager and the icon factory work
 * from that pair.
 */
namespace WildFive;

public sealed class DefeatMission(DefeatTarget target) : Mission
{
    /// <summary>
    /// Translated once, because a dead enemy reports an EnemyType and not a DefeatTarget;
    /// OnEnemyDied then has a plain comparison to make.
    /// </summary>
    private readonly EnemyType _enemyType = target.ToEnemyType();

    public override MissionAction Action => MissionAction.Defeat;
    public override int TargetId => (int)target;
    protected override string TargetName => Nearest<DefeatTarget>();

    public override string GetDescription() => $"Defeat {Total} {target.GetName(Total)}";
    public override void AddEventListener() => Messenger.AddListener<Enemy>(EventID.EnemyDied, OnEnemyDied, permanent: true);
    /// <summary>
    /// Takes off the very handler that was added. Left on, a mission that has been replaced would
    /// go on counting dead enemies.
    /// </summary>
    public override void RemoveEventListener() => Messenger.RemoveListener<Enemy>(EventID.EnemyDied, OnEnemyDied, permanent: true);

    private void OnEnemyDied(Enemy enemy)
    {
        if (enemy.EnemyType == _enemyType) Count++;
    }
}

/// <summary>Coins count by their worth, everything else by the piece.</summary>
public sealed class CollectionMission(CollectionTarget target) : Mission
{
    /// <summary>
    /// Fixed for the life of the mission, so adding and removing are bound to choose the same
    /// event.
    /// </summary>
    private readonly bool _isTargetStar = target == CollectionTarget.Star;
    private readonly ItemType _itemType = target.ToItemType();

    public override MissionAction Action => MissionAction.Collect;
    public override int TargetId => (int)target;
    protected override string TargetName => Nearest<CollectionTarget>();

    public override string GetDescription() => $"Collect {Total} {target.GetName(Total)}";

    public override void AddEventListener()
    {
        // Stars have an event of their own that carries a Node, so OnStarCollected has nothing to
        // compare: being subscribed is the test. Other targets share ItemCollected and are told
        // apart by item type.
        if (_isTargetStar) Messenger.AddListener<Node>(EventID.StarCollected, OnStarCollected, permanent: true);
        else Messenger.AddListener<ItemObject>(EventID.ItemCollected, OnItemCollected, permanent: true);
    }

    public override void RemoveEventListener()
    {
        if (_isTargetStar) Messenger.RemoveListener<Node>(EventID.StarCollected, OnStarCollected, permanent: true);
        else Messenger.RemoveListener<ItemObject>(EventID.ItemCollected, OnItemCollected, permanent: true);
    }

    private void OnStarCollected(Node star) => Count++;

    private void OnItemCollected(ItemObject item)
    {
        // With Count at 10, a coin item whose Value is 5 leads to 15, while any other matching
        // item leads to 11. Progress on coins can therefore skip numbers.
        if (item.ItemType == _itemType) Count += _itemType == ItemType.Coin ? item.Value : 1;
    }
}

public sealed class SkillMission(SkillTarget target) : Mission
{
    public override MissionAction Action => MissionAction.Skill;
    public override int TargetId => (int)target;
    protected override string TargetName => Nearest<SkillTarget>();

    public override string GetDescription() => $"{target.GetName()} {Total} {Times(Total)}";

    public override void OnPlayerAttack(SkillTarget attack)
    {
        // A double hit in the air also counts as an air attack, but not the other way round: a
        // mission for AirAttackDoubleHit ignores a plain AirAttack. One attack adds 1 even where
        // it has two names.
        if (attack == target || (attack == SkillTarget.AirAttackDoubleHit && target == SkillTarget.AirAttack)) Count++;
    }
}

public sealed class DiscoveryMission(DiscoveryTarget target) : Mission
{
    public override MissionAction Action => MissionAction.Discover;
    public override int TargetId => (int)target;
    protected override string TargetName => Nearest<DiscoveryTarget>();

    public override string GetDescription() => $"Discover {target.GetName()} {Total} {Times(Total)}";

    public override void OnDiscover(DiscoveryTarget found)
    {
        if (found == target) Count++;
    }
}

/// <summary>Things to do outside a fight.</summary>
public sealed class MiscMission(MiscTarget target) : Mission
{
    public override MissionAction Action => MissionAction.Misc;
    public override int TargetId => (int)target;
    protected override string TargetName => Nearest<MiscTarget>();

    /// <summary>
    /// HitCheckpoint is served by the last arm. A target added without an arm of its own would also
    /// be described as a checkpoint.
    /// </summary>
    public override string GetDescription() => target switch
    {
        MiscTarget.RateGame => "Rate us",
        MiscTarget.LikeSocialPage => "Like us",
        MiscTarget.GetDailyReward => "Get daily reward",
        MiscTarget.UpgradeSkill => "Upgrade skill",
        MiscTarget.UseBooster => "Use booster",
        _ => "Save game at checkpoint",
    };

    public override void OnRateGame() => Do(MiscTarget.RateGame);
    public override void OnLikeSocialPage() => Do(MiscTarget.LikeSocialPage);
    public override void OnGetDailyReward() => Do(MiscTarget.GetDailyReward);
    public override void OnUpgradeSkill() => Do(MiscTarget.UpgradeSkill);
    public override void OnUseBooster() => Do(MiscTarget.UseBooster);
    public override void OnHitCheckpoint() => Do(MiscTarget.HitCheckpoint);

    // Nobody is asked for the same favour twice.
    public override void OnCompleted()
    {
        base.OnCompleted();
        // MissionManager.IsValid reads these two flags and keeps such missions out of the random
        // draw. The start missions are handed out in order without that test.
        if (target == MiscTarget.LikeSocialPage) GamePrefs.LikedSocialPage = true;
        if (target == MiscTarget.RateGame) GamePrefs.RatedGame = true;
    }

    public override string ToString() => target switch
    {
        MiscTarget.RateGame or MiscTarget.LikeSocialPage => GetDescription(),
        MiscTarget.GetDailyReward => Text("Get", "daily reward"),
        MiscTarget.UpgradeSkill => Text("Upgrade", "skill"),
        MiscTarget.UseBooster => Text("Use", "booster"),
        _ => Text("Hit", "checkpoint"),
    };

    /// <summary>
    /// With Count 1 and Total 3, "Use" and "booster" give "Use booster: 1/3", followed by the Id in
    /// brackets.
    /// </summary>
    private string Text(string action, string thing) => $"{action} {thing}: {Count}/{Total} ({Id})";

    private void Do(MiscTarget done)
    {
        // The manager passes on every misc event whatever the present target is, so those that
        // belong to another target are dropped here.
        if (done == target) Count++;
    }
}
