/*
 * Checks how missions are handed out, replaced and completed. Tests of the static MissionManager
 * usually call Begin first, which overwrites the shared mission table with a small pool, skips the
 * start missions and starts the manager; they then read CurrentMission and step on with
 * ReplaceMission. Two tests create a Mission directly and complete it by broadcasting an event. As
 * this state is static, a new World is made for each test, and Dispose puts the content folder
 * back before it ends that world.
 */
namespace WildFive.Tests;

public sealed class MissionTests : IDisposable
{
    private readonly World _world = new();
    /// <summary>
    /// Remembered because one test points the static Folder.Content elsewhere, which would
    /// otherwise carry over into later tests.
    /// </summary>
    private readonly Folder _content = Folder.Content;

    public void Dispose()
    {
        Folder.Content = _content;
        _world.Dispose();
    }

    /// <summary>
    /// Fills the whole table by cycling through the pool: with three tasks, slots 0, 1, 2, 3 get
    /// tasks 0, 1, 2, 0. The pool must not be empty, or the modulo divides by zero.
    /// </summary>
    private static void Begin(params MissionData[] pool)
    {
        var missions = MissionConfig.Instance.Missions;
        for (var i = 0; i < missions.Length; i++) missions[i] = pool[i % pool.Length];
        // An index equal to the number of start missions lies just past the last of them, so Init
        // goes on to the pool.
        GamePrefs.MissionStartNextIndex = MissionConfig.Instance.StartMissions.Length;
        StageDataManager.UnlockToStage(1, 3);
        MissionManager.Init();
    }

    private static MissionData Task(MiscTarget target, MissionLevel level = MissionLevel.Level1) => new(MissionAction.Misc, (int)target, 1, level);

    [Fact]
    public void Everybody_begins_with_the_same_missions_and_goes_on_where_he_left()
    {
        StageDataManager.UnlockToStage(1, 2);
        MissionManager.Init();
        var first = MissionConfig.Instance.StartMissions;
        Assert.True(first[0].IsSame((int)MissionManager.CurrentMission!.Action, MissionManager.CurrentMission.TargetId));
        // Loading between the two checks makes the manager take up its stored progress: the
        // replacement must be the second start mission, not the first again.
        MissionManager.Load();
        Assert.True(MissionManager.ReplaceMission());
        Assert.True(first[1].IsSame((int)MissionManager.CurrentMission!.Action, MissionManager.CurrentMission.TargetId));
    }

    [Fact]
    public void When_all_of_a_level_were_there_the_next_one_opens()
    {
        // The pool holds nothing of Level1, so the manager has to move up to level 2 by itself to
        // find a mission.
        Begin(Task(MiscTarget.UseBooster, MissionLevel.Level2));
        Assert.Equal(MissionLevel.Level2, MissionManager.CurrentMission!.Level);
        Assert.Equal(2, GamePrefs.MissionMaxLevel);
    }

    [Fact]
    public void Nobody_gets_the_task_again_that_he_has_now()
    {
        // With the same task in each slot there is nothing else to change to. The refused
        // replacement must also leave the present mission listening, which OnUseBooster shows.
        Begin(Task(MiscTarget.UseBooster));
        var mission = MissionManager.CurrentMission;
        Assert.False(MissionManager.ReplaceMission());
        Assert.Same(mission, MissionManager.CurrentMission);
        MissionManager.OnUseBooster();
        Assert.True(mission!.IsCompleted);
    }

    [Fact]
    public void A_star_from_a_stage_counts_for_a_mission_that_asks_for_stars()
    {
        var mission = Mission.Create(new(MissionAction.Collect, (int)CollectionTarget.Star, 1, MissionLevel.Level1))!;
        Messenger.Broadcast(EventID.StarCollected, new Node("Star"));
        Assert.True(mission.IsCompleted);
    }

    [Fact]
    public void Every_boss_who_is_asked_for_counts_when_he_falls()
    {
        // The loop takes each boss from the template in its row, so the content has to be there
        // first.
        BuiltContent.Load();
        foreach (var target in Enum.GetValues<DefeatTarget>().Where(static target => target.ToEnemyType().IsBoss()))
        {
            var mission = Mission.Create(new(MissionAction.Defeat, (int)target, 1, MissionLevel.Level1))!;
            Messenger.Broadcast(EventID.EnemyDied, target.ToEnemyType().Row().Template!.Prototype.Get<Enemy>()!);
            Assert.True(mission.IsCompleted, $"{target}");
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void Nobody_is_asked_for_more_stars_or_skills_than_are_left(int left)
    {
        Begin([.. MissionConfig.Values.Missions.Where(static task => task.Level < MissionLevel.Level3)]);
        StageDataManager.UnlockToStage(Configs.ZoneCount, Configs.MaxStage);
        // Three stars are the bits of 7. With left = 1, stage (1, 1) gets 7 >> 1 = 3, so one star
        // is missing; with left = 0 it keeps 7.
        for (var zone = 1; zone <= Configs.ZoneCount; zone++)
            for (var stage = 1; stage <= Configs.MaxStage; stage++)
                StageDataManager.SetStar(zone, stage, (StarFlag)((zone, stage) switch { (1, 1) => 7 >> left, (5, 8) => 1, _ => 7 }));
        StageDataManager.SetCheckpoint(5, 8, 3, checkpointStar: 7, 1, 1, 1, 1, 0, 0, false, -1, -1, PlayerType.Alex); // the last two wait there
        (GamePrefs.GroundAttackLevel, GamePrefs.AirAttackLevel, GamePrefs.SpecialSkillLevel, GamePrefs.HoldThrowLevel) = (99, 99, 99, 99);
        (GamePrefs.ShootingAttackLevel, GamePrefs.DoubleJumpLevel, GamePrefs.RunAttackLevel) = (99, 99, Configs.RunAttackMaxLevel - left);
        // Levels of 99 must count as fully upgraded, so only the run attack, set to its maximum
        // minus left, adds to the upgrades.
        Assert.Equal((left, left), (StageDataManager.StarsLeft(), OwnedSkills.UpgradesLeft()));
        for (var i = 0; i < 300; i++)
        {
            var mission = MissionManager.CurrentMission!;
            // With left = 0 the range from 1 to 0 is empty, so merely meeting such a mission fails
            // the test.
            if (mission is CollectionMission { TargetId: (int)CollectionTarget.Star } or MiscMission { TargetId: (int)MiscTarget.UpgradeSkill })
                Assert.InRange(mission.Total, 1, left);
            Assert.True(MissionManager.ReplaceMission());
        }
    }

    [Fact]
    public void The_player_is_asked_once_to_rate_the_game()
    {
        Folder.Data.Write("services.txt", "StoreURL=https://store.example/wild-five");
        // Switched before Begin, so that the store page is known when missions are picked. The
        // next test leaves this out and expects no such mission.
        Folder.Content = Folder.Data;
        Begin(Task(MiscTarget.RateGame), Task(MiscTarget.UseBooster), Task(MiscTarget.UpgradeSkill));
        Assert.True(IsAskedToRate(within: 100));
        MissionManager.OnRateGame();
        Assert.False(IsAskedToRate(within: 20));
    }

    [Fact]
    public void Nobody_is_asked_to_rate_the_game_where_there_is_no_page_for_it()
    {
        Begin(Task(MiscTarget.RateGame), Task(MiscTarget.UseBooster), Task(MiscTarget.UpgradeSkill));
        Assert.False(IsAskedToRate(within: 20));
    }

    /// <summary>
    /// Looks before it replaces, so within = 20 examines 20 missions. On true the rating mission is
    /// still the current one, which the caller needs for OnRateGame.
    /// </summary>
    private static bool IsAskedToRate(int within)
    {
        for (var i = 0; i < within; i++)
        {
            if (MissionManager.CurrentMission!.TargetId == (int)MiscTarget.RateGame && !MissionManager.CurrentMission.IsCompleted) return true;
            Assert.True(MissionManager.ReplaceMission());
        }
        return false;
    }
}
