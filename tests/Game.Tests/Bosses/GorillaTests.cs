/*
 * Plays the fight with the gorilla on its real stage and follows him by the name of his current
 * clip. The constructor sets the hero's levels and loads the stage; BeginFight walks the hero in,
 * waits for his controls and makes him immortal. Tests that need him vulnerable lift this again
 * with SetImmortal(0). Most waits are for a clip to appear, so renaming a clip breaks them by
 * running into their limit.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class GorillaTests : IDisposable
{
    private readonly World _world = new();

    public GorillaTests()
    {
        (GamePrefs.PlayerLevel, GamePrefs.GroundAttackLevel) = (5, 2);
        BossStage.Begin(_world, 2);
    }

    private static Player Hero => MainGame.MainPlayer!;
    private static Gorilla Boss => (Gorilla)MainGame.Boss!;
    private static string Clip => Boss.Animator!.Clip!.Name;

    public void Dispose() => _world.Dispose();

    private void BeginFight()
    {
        BossStage.WalkIn(_world);
        _world.RunUntil(static () => Hero.ControlEnabled, 10);
        // Set only now, after the entrance, so that stray blows can't end a test that waits long
        // for one clip.
        Hero.SetImmortal(-1);
    }

    [Fact]
    public void Who_keeps_away_and_strikes_when_he_is_stunned_wins()
    {
        Scripts.BossGorilla(_world);
        Assert.True(Boss.Died);
    }

    [Fact]
    public void He_jumps_in_when_the_hero_has_come_and_roars_before_he_fights()
    {
        // Time alone must not bring him: he stays inactive until the hero walks in.
        _world.Run(2);
        Assert.False(Boss.Node.ActiveInTree);
        BossStage.WalkIn(_world);
        // The clip "Summon" serves for the roar as well, so here it does not mean that minions
        // come.
        _world.RunUntil(static () => Clip == "Summon", 6);
        Assert.True(Boss.IsGround);
        Assert.False(Hero.ControlEnabled);
        _world.RunUntil(static () => Hero.ControlEnabled, 2);
        Assert.NotNull(BossHPBar.Instance);
    }

    [Fact]
    public void He_does_all_that_he_can_one_after_another_and_is_stunned_by_his_own_stone()
    {
        BeginFight();
        Hero.Node.TranslateX(7); // out of his reach from both of his places
        var clips = new List<string>();
        for (var time = 0f; time < 40; time += 0.1f)
        {
            // A clip is noted only when it differs from the last one, so the list holds the order
            // and not the length. What begins and ends between two looks, 0.1 seconds apart, is
            // not seen.
            if (clips.Count == 0 || clips[^1] != Clip) clips.Add(Clip);
            _world.Run(0.1f);
        }
        // "Hit" after "Stand2" is the stun by his own stone; the hero is out of reach and strikes
        // nobody.
        string[] expected = ["PreBoomerang", "Boomerang", "GetBoomerang", "Stand", "PreJump", "Jump", "Fall", "Recovery", "Stand", "Stand2", "Stand",
            "Hit", "Stand", "Summon", "Stand"];
        // The list is compared from the first PreBoomerang on, so what he did before it does not
        // matter.
        Assert.Equal(expected, clips.SkipWhile(clip => clip != expected[0]).Take(expected.Length));
        Assert.True(BossSummon.Instance!.NumSummoned() > 0);
    }

    [Theory]
    [InlineData(0, "StandAttack")]
    [InlineData(2.6f, "StandAttackUp")]
    public void He_strikes_who_stands_before_him_and_who_is_above(float height, string clip)
    {
        BeginFight();
        _world.RunUntil(static () => Clip == "Stand", 5);
        // In front of him at a distance of 1.6, once level with him and once 2.6 higher.
        Hero.Node.Position = Boss.Node.Position + new Vector3(-1.6f, height, 0);
        _world.RunUntil(() => Clip == clip, 1);
    }

    [Fact]
    public void His_boomerang_hurts_once_on_each_way()
    {
        BeginFight();
        _world.RunUntil(static () => Scenes.Find<Boomerang>() != null, 6);
        var (boomerang, hits, health) = (Scenes.Find<Boomerang>()!, 0, 0);
        for (var time = 0f; time < 4 && boomerang.Node.ActiveInTree; time += 0.02f)
        {
            // Immunity is lifted and health refilled at every step, so neither can hide a second
            // hit. The hero is kept in the boomerang's path throughout, and yet it may hurt him
            // only once going out and once coming back.
            Hero.SetImmortal(0);
            Hero.HPCmp.Count = health = Hero.TotalHp;
            Hero.Node.Position = boomerang.Node.Position - new Vector3(0, 0.8f, 0);
            _world.Run(0.02f);
            if (Hero.Hp < health) hits++;
        }
        Assert.InRange(hits, 1, 2);
    }

    [Theory]
    [InlineData("Stand2")]
    [InlineData("PreJump")]
    [InlineData("Fall")]
    [InlineData("Boomerang")]
    public void While_the_hero_is_lost_he_stands_and_goes_on_when_he_is_back(string clip)
    {
        BeginFight();
        _world.RunUntil(() => Clip == clip, 30);
        Hero.SetImmortal(0);
        Hero.OnDie(HDirection.Left);
        _world.RunUntil(static () => Scenes.Find<LoseGameUI>() != null, 8);
        _world.Run(4);
        // Looked at twice, three seconds apart, to tell a lasting stand from one between two
        // attacks.
        Assert.Equal("Stand", Clip);
        _world.Run(3);
        Assert.Equal("Stand", Clip);
        MainGame.Instance!.OnRevive();
        _world.RunUntil(static () => Hero.ControlEnabled, 4);
        _world.RunUntil(static () => Clip != "Stand", 15);
        Assert.False(CameraManager.Instance!.Paused);
    }

    /// <summary>
    /// With 0 the blow falls in the very moment the roar is first seen, before the hero has his
    /// controls back.
    /// </summary>
    [Theory]
    [InlineData(0)] // while he roars
    [InlineData(2)]
    [InlineData(9)]
    public void His_death_wins_the_stage_whatever_he_does(float seconds)
    {
        BossStage.WalkIn(_world);
        _world.RunUntil(static () => Clip == "Summon", 6);
        _world.Run(seconds);
        Boss.OnDamaged(Hero, 5000, 0, HDirection.Left);
        _world.Run(2);
        Assert.Equal("Die", Clip);
        Assert.True(MainGame.Instance!.IsFinished);
        _world.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 20);
    }

    [Fact]
    public void A_fight_allocates_nothing_while_he_stands()
    {
        BeginFight();
        _world.RunUntil(static () => Clip == "Stand", 5);
        // Lets him settle into the stand first, so that what its beginning may allocate is not
        // measured.
        _world.Run(0.3f);
        var before = GC.GetAllocatedBytesForCurrentThread();
        // His step is called directly, without the world's frame around it, so the count is of his
        // own work on this thread. Even one small object in 30 calls fails the test.
        for (var i = 0; i < 30; i++) Boss.OnFixedUpdate();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
