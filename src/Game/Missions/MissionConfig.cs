/*
 * Holds the templates for missions, their rewards and the numbers for the chest. A MissionData row
 * names an action, a target, an amount and a level, and Mission.Create turns it into a running
 * mission. IsUnlocked answers from the player's current progress and possessions, so the same row
 * can be refused now and allowed later. The level leads to a reward through GetReward. Values
 * builds the whole table with the small helpers at the end, which spread a list of amounts over
 * rising levels.
 */
namespace WildFive;

/// <summary>From which a mission is made.</summary>
/// <param name="Target">Read as the kind of target that goes with the action.</param>
public sealed record MissionData(MissionAction Action, int Target, int Count, MissionLevel Level)
{
    /// <summary>
    /// These casts check nothing. Only the one that matches Action means anything: target 1 is
    /// Monkey for Defeat but Hp for Collect. A number outside the enum matches no named case in
    /// IsUnlocked.
    /// </summary>
    public DefeatTarget DefeatTarget => (DefeatTarget)Target;
    public CollectionTarget CollectionTarget => (CollectionTarget)Target;
    public SkillTarget SkillTarget => (SkillTarget)Target;
    public DiscoveryTarget DiscoveryTarget => (DiscoveryTarget)Target;
    public MiscTarget MiscTarget => (MiscTarget)Target;

    /// <summary>
    /// Amount and level are left out, so defeating 10 wolves and defeating 70 are the same task
    /// here.
    /// </summary>
    public bool IsSame(int action, int target) => (int)Action == action && Target == target;

    /// <summary>The player has met it, or can do it, and there is enough of it left.</summary>
    public bool IsUnlocked() => Action switch
    {
        MissionAction.Defeat => DefeatTarget.ToEnemyType() is not EnemyType.None and var enemy && enemy.Row().Met is var (zone, stage) && Reached(zone, stage),
        MissionAction.Collect => CollectionTarget switch
        {
            CollectionTarget.Coin or CollectionTarget.Hp => true,
            CollectionTarget.Star => StageDataManager.StarsLeft() >= Count,
            CollectionTarget.Gem => FreeGemSpawner.Count >= Count, // or it could only be waited for
            CollectionTarget.Mana => GamePrefs.SpecialSkillAvailable,
            CollectionTarget.Gun => GamePrefs.ShootingAvailable,
            _ => false,
        },
        MissionAction.Skill => SkillTarget switch
        {
            SkillTarget.AirAttack => true,
            SkillTarget.DoubleJumpAttack => GamePrefs.DoubleJumpAttackAvailable,
            SkillTarget.HoldThrow => GamePrefs.HoldThrowAvailable,
            SkillTarget.SpecialSkill => GamePrefs.SpecialSkillAvailable,
            SkillTarget.Shoot => GamePrefs.ShootingAvailable,
            _ => false,
        },
        MissionAction.Discover => DiscoveryTarget == DiscoveryTarget.SecretArea && Reached(1, 2),
        MissionAction.Misc => MiscTarget switch
        {
            MiscTarget.RateGame => Configs.StoreURL.Length > 0 && Reached(1, 3),
            MiscTarget.LikeSocialPage => Configs.SocialPageUrl.Length > 0 && Reached(1, 3),
            MiscTarget.HitCheckpoint => Reached(1, 2),
            MiscTarget.GetDailyReward => ShopDailyRewardButton.IsDailyRewardReady(), // or it could only be waited for
            MiscTarget.UpgradeSkill => OwnedSkills.UpgradesLeft() >= Count,
            MiscTarget.UseBooster => true,
            _ => false,
        },
        _ => false,
    };

    /// <summary>
    /// A later zone is enough, whatever its stage. For Reached(1, 3), zone 1 stage 3 and zone 2
    /// stage 1 pass, while zone 1 stage 2 does not.
    /// </summary>
    private static bool Reached(int zone, int stage) =>
        StageDataManager.MaxZone > zone || (StageDataManager.MaxZone == zone && StageDataManager.MaxStage >= stage);
}

/// <summary>What a mission brings, and what it costs to have it done.</summary>
public sealed record MissionRewardData(int Key, int Coin, int GemToFinish);

public sealed partial record MissionConfig : SingletonAsset<MissionConfig>
{
    /// <summary>For everybody, in this order.</summary>
    public required MissionData[] StartMissions { get; init; }
    /// <summary>
    /// Being listed does not mean a row can be done now; that is for IsUnlocked to say. The row for
    /// 6 stars, for example, is refused while only 5 are left.
    /// </summary>
    public required MissionData[] Missions { get; init; }

    /// <summary>By <see cref="MissionLevel"/>.</summary>
    public required MissionRewardData[] Rewards { get; init; }
    public int ReplaceCoin { get; init; } = 100;
    /// <summary>
    /// A day by default. MissionChest also uses it as the farthest a stored unlock time may lie
    /// ahead.
    /// </summary>
    public float ChestUnlockTime { get; init; } = 86400; // s
    /// <summary>
    /// A chest reads this when it is created or when the one before is opened, so a change does not
    /// reach one being filled. It also limits how many extra keys may go over to the next chest.
    /// </summary>
    public int ChestKey { get; init; } = 5;

    /// <summary>
    /// Levels past the end get the last reward and negative ones the first; null only if there are
    /// no rewards. With the values below, Level3 brings 2 keys and 120 coins, or costs 8 gems to
    /// finish.
    /// </summary>
    public MissionRewardData? GetReward(MissionLevel level) => Rewards.Length == 0 ? null : Rewards[Math.Clamp((int)level, 0, Rewards.Length - 1)];
}

public sealed partial record MissionConfig : IPackaged<MissionConfig>
{
    public static string Folder => "Configs";

    /// <summary>
    /// Builds new objects on each read. The number after a target is its first level, counted from
    /// 0, and the rest are amounts: Wolf with 0 and five amounts gives Level1 to Level5, Rhino with
    /// 2 and one amount a single Level3 row. The start missions have one amount each, so [0] takes
    /// the only row.
    /// </summary>
    public static MissionConfig Values => new()
    {
        StartMissions =
        [
            Defeat(DefeatTarget.Wolf, 0, 5)[0],
            Collect(CollectionTarget.Coin, 0, 30)[0],
            Skill(SkillTarget.AirAttack, 0, 3)[0],
            Misc(MiscTarget.UpgradeSkill, 0, 1)[0],
        ],
        Missions =
        [
            .. Defeat(DefeatTarget.Wolf, 0, 10, 20, 35, 50, 70),
            .. Defeat(DefeatTarget.Monkey, 0, 8, 16, 28, 40, 60),
            .. Collect(CollectionTarget.Coin, 0, 60, 150, 300, 500, 800),
            .. Collect(CollectionTarget.Hp, 0, 5, 10, 15),
            .. Collect(CollectionTarget.Star, 0, 2, 4, 6),
            .. Collect(CollectionTarget.Gem, 0, 2, 4, 8),
            .. Skill(SkillTarget.AirAttack, 0, 10, 25, 50),
            .. Misc(MiscTarget.RateGame, 0, 1),
            .. Misc(MiscTarget.LikeSocialPage, 0, 1),
            .. Misc(MiscTarget.GetDailyReward, 0, 1), // the next one is a day away
            .. Misc(MiscTarget.UpgradeSkill, 0, 1, 2),
            .. Misc(MiscTarget.UseBooster, 0, 1, 2, 4),
            .. Misc(MiscTarget.HitCheckpoint, 0, 1, 3, 5),
            .. Rows(MissionAction.Discover, (int)DiscoveryTarget.SecretArea, 0, 1, 2, 3),
            .. Defeat(DefeatTarget.Egg, 1, 5, 10, 15),
            .. Defeat(DefeatTarget.Worm, 1, 5, 10, 15),
            .. Defeat(DefeatTarget.Snail, 1, 5, 10, 15),
            .. Defeat(DefeatTarget.Bird, 1, 6, 12, 20),
            .. Defeat(DefeatTarget.Chicken, 1, 6, 12, 20),
            .. Defeat(DefeatTarget.Puss, 1, 8, 16, 25),
            .. Collect(CollectionTarget.Mana, 1, 5, 10, 15),
            .. Collect(CollectionTarget.Gun, 1, 3, 6, 10),
            .. Skill(SkillTarget.DoubleJumpAttack, 1, 8, 20, 40),
            .. Skill(SkillTarget.HoldThrow, 1, 5, 12, 25),
            .. Skill(SkillTarget.SpecialSkill, 1, 3, 8, 15),
            .. Skill(SkillTarget.Shoot, 1, 15, 40, 80),
            .. Defeat(DefeatTarget.Rhino, 2, 1),
            .. Defeat(DefeatTarget.Gorilla, 2, 1),
            .. Defeat(DefeatTarget.Fox, 2, 8, 16, 25),
            .. Defeat(DefeatTarget.CrimsonBull, 2, 6, 12, 18),
            .. Defeat(DefeatTarget.Spider, 2, 5, 10, 15),
            .. Defeat(DefeatTarget.Chameleon, 2, 5, 10, 15),
            .. Defeat(DefeatTarget.Cat, 3, 1),
            .. Defeat(DefeatTarget.RhinoKnight, 3, 1),
            .. Defeat(DefeatTarget.IceWizard, 3, 1),
        ],
        Rewards = [new(1, 50, 3), new(1, 80, 5), new(2, 120, 8), new(2, 170, 12), new(3, 250, 16)],
    };

    /// <summary>
    /// Gives the target as a plain number, which only makes sense together with the action. Rows
    /// adds the index to the first level without a check, so first level plus number of amounts
    /// should stay within the five levels: Fox, with 2 and three amounts, just reaches Level5.
    /// </summary>
    private static MissionData[] Defeat(DefeatTarget target, int firstLevel, params int[] counts) =>
        Rows(MissionAction.Defeat, (int)target, firstLevel, counts);
    private static MissionData[] Collect(CollectionTarget target, int firstLevel, params int[] counts) =>
        Rows(MissionAction.Collect, (int)target, firstLevel, counts);
    private static MissionData[] Skill(SkillTarget target, int firstLevel, params int[] counts) => Rows(MissionAction.Skill, (int)target, firstLevel, counts);
    private static MissionData[] Misc(MiscTarget target, int firstLevel, params int[] counts) => Rows(MissionAction.Misc, (int)target, firstLevel, counts);

    // One level up for each.
    private static MissionData[] Rows(MissionAction action, int target, int firstLevel, params int[] counts) =>
    [
        .. counts.Select((count, i) => new MissionData(action, target, count, (MissionLevel)(firstLevel + i))),
    ];
}
