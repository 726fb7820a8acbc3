/*
 * Drives a fight with the Rhino through an arena built anew for each test. EnterRing walks the
 * hero in until his controls are taken away, BeginFight waits on until the boss has a health bar,
 * and RunUntil advances to a named animation clip, by which the tests tell the phases of the fight
 * apart. Lose and Revive take the hero through death and return. The boss is reached through the
 * static MainGame, so the arena must be disposed after each test.
 */
using WildFive.HeroStates;

namespace WildFive.Tests;

public sealed class RhinoTests : IDisposable
{
    private readonly Arena _arena = new("""
        hero 3 2
        ground 0 2 40 2
        arena 6 16 33 16 boss=Rhino focus="16 6"
        summoner 20 2 most=1 minions=Monkey:1x1
        summonpoint 30 2
        wave
          rhino 20 2
        """);

    private World World => _arena.World;
    private Player Hero => _arena.Hero;
    private static Rhino Rhino => (Rhino)MainGame.Boss!;
    private static string Clip => Rhino.Animator!.Clip!.Name;

    public void Dispose() => _arena.Dispose();

    /// <summary>
    /// The controls vanish when the ring closes, and that ends the walk. The key must be released
    /// again, or the hero would go on to the right when his controls return.
    /// </summary>
    private void EnterRing()
    {
        World.Press(KeyCode.Right);
        World.RunUntil(static () => !MainGameUI.Instance!.ShowingControlButtons, 3);
        World.Release(KeyCode.Right);
    }

    private void BeginFight()
    {
        EnterRing();
        World.RunUntil(static () => MainGame.BossHpBar != null, 20);
    }

    // With a hero whom nothing hurts.
    private void RunUntil(string clip)
    {
        // He is protected only while time passes. Afterwards he can be hurt again, which the test
        // of the charge needs.
        Hero.SetImmortal(-1);
        World.RunUntil(() => Clip == clip, 30);
        Hero.SetImmortal(0);
    }

    [Fact]
    public void He_hides_until_the_hero_comes_and_roars_before_he_fights()
    {
        World.Run(2);
        Assert.False(Rhino.Node.ActiveInTree);
        EnterRing();
        Assert.True(Rhino.Node.ActiveInTree);
        // The roar begins without a health bar; 2.1 seconds later the bar and the controls must
        // both be there.
        World.RunUntil(static () => Clip == "Stand2", 5);
        Assert.Null(MainGame.BossHpBar);
        World.Run(2.1f);
        Assert.NotNull(MainGame.BossHpBar);
        Assert.True(MainGameUI.Instance!.ShowingControlButtons);
    }

    [Fact]
    public void One_round_leads_from_the_roar_to_the_wall_and_back_and_only_there_he_can_be_hurt()
    {
        BeginFight();
        var (clips, hurtIn) = (new List<string>(), new HashSet<string>());
        // Samples 30 seconds in steps of 0.1 and strikes for 1 at each step. A clip is noted when
        // it differs from the last one noted, so one that is shorter than a step could be missed.
        for (var time = 0f; time < 30; time += 0.1f)
        {
            Hero.SetImmortal(-1);
            var (clip, health) = (Clip, Rhino.Hp);
            if (clips.Count == 0 || clips[^1] != clip) clips.Add(clip);
            Rhino.OnDamaged(Hero, 1, 0, HDirection.Right);
            World.Run(0.1f);
            // A hit counts only if the clip is the same before and after the step; otherwise it
            // could not be told which of the two let it through.
            if (Rhino.Hp < health && Clip == clip) hurtIn.Add(clip);
        }
        // Only the first nine clips are compared, so later rounds may differ. The set of clips in
        // which he was hurt covers all 30 seconds.
        Assert.Equal(["Stand2", "Stand", "Stand2", "CrawlAttackPrepare", "CrawlAttack", "Stun", "StandUp", "Stand", "Move2"], clips[..9]);
        Assert.Equal(["Stun"], hurtIn);
    }

    [Fact]
    public void A_blow_on_his_armour_is_only_heard()
    {
        SoundManager.Instance.Init();
        BeginFight();
        Rhino.OnDamaged(Hero, 1, 0, HDirection.Right);
        // A sound that is not finished has been started, so the blow was heard, while the health
        // stays full and no number floats up.
        Assert.False(SoundManager.IsSoundFinished(SoundID._SwordsmanStun));
        Assert.Equal((Rhino.TotalHp, null), (Rhino.Hp, Scenes.Find<FloatTextEffect>()));
    }

    [Fact]
    public void Guns_only_scratch_him()
    {
        BeginFight();
        RunUntil("Stun");
        Assert.Equal([0, 2, 2], new[] { 5, 15, 25 }.Select(LostBy)); // a tenth; halves become even

        // Measures the loss as health before minus health after. 5, 15 and 25 give 0.5, 1.5 and
        // 2.5, which round to the even neighbours 0, 2 and 2.
        static int LostBy(int damage)
        {
            var health = Rhino.Hp;
            Rhino.OnDamaged(new LinearGunBullet(), damage, 0, HDirection.Right);
            return health - Rhino.Hp;
        }
    }

    [Theory]
    [InlineData(2, "Attack")]
    [InlineData(4.2f, "AttackUp")]
    public void He_strikes_low_and_high(float tilesUp, string clip)
    {
        BeginFight();
        // The hero is put 2 units to the left and tilesUp - 2 tiles above the boss's own height: 2
        // is level with him, 4.2 is 2.2 tiles higher. The matching strike must begin within 0.2
        // seconds.
        Hero.Node.Position = Rhino.Node.Position + new System.Numerics.Vector3(-2, (tilesUp - 2) * Configs.TileHeight, 0);
        World.RunUntil(() => Clip == clip, 0.2f);
    }

    [Fact]
    public void Who_strikes_at_his_charge_is_struck_himself()
    {
        BeginFight();
        RunUntil("CrawlAttack");
        var (rhino, hero) = (Rhino.Hp, Hero.Hp);
        // The blow returns false because it did not hurt, and within the same call the hero loses
        // the boss's full damage.
        Assert.False(Rhino.OnDamaged(Hero, 10, 0, HDirection.Right));
        Assert.Equal((rhino, hero - RhinoConfig.Rhino.Damage), (Rhino.Hp, Hero.Hp));
    }

    [Fact]
    public void Who_lands_on_his_back_while_he_stands_slips_off()
    {
        BeginFight();
        // The hero is taken off his ground and put into his fall by hand, since a changed position
        // alone would leave him standing in his old state.
        Hero.DetachPlatform();
        Hero.Node.Position = Rhino.Node.Position + new System.Numerics.Vector3(0.45f, 2.9f, 0); // he looks to the left
        Hero.OnFall();
        World.RunUntil(() => Hero.CurrentState == PlayerState.Slip, 0.5f);
        World.RunUntil(() => Hero.IsGround, 1);
        // He must come to rest more than 0.5 to one side, not inside the boss.
        Assert.NotEqual(Rhino.Node.Position.X, Hero.Node.Position.X, 0.5f);
    }

    [Fact]
    public void A_hero_who_falls_and_comes_back_finds_him_ready_to_fight()
    {
        BeginFight();
        RunUntil("Stun");
        World.Run(2);
        Lose();
        Assert.Equal("Stand", Clip);
        // While the hero is dead no new round may begin, so five seconds later the boss still
        // stands. After the revival a charge must come again.
        World.Run(5);
        Assert.Equal("Stand", Clip);
        Revive();
        RunUntil("CrawlAttack");
    }

    [Fact]
    public void A_hero_who_fell_before_the_fight_does_not_wake_him()
    {
        World.Run(2);
        // The hero dies outside the ring, so neither his death nor his return may start the fight;
        // only walking in does.
        Lose();
        Revive();
        EnterRing();
        Assert.Null(MainGame.BossHpBar);
        World.RunUntil(static () => Clip == "Stand2", 5);
        BeginFight();
    }

    [Fact]
    public void Felled_he_stays_down_and_his_wave_is_over()
    {
        var waves = 0;
        Messenger.AddListener<Wave>(EventID.WaveFinished, _ => waves++);
        BeginFight();
        RunUntil("Stun");
        Rhino.OnDamaged(Hero, 10000, 0, HDirection.Right);
        // No time has passed since the blow, so the wave must be reported as finished within
        // OnDamaged itself, and only once.
        Assert.Equal(1, waves);
        World.Run(1);
        // The hero's death sends a living boss back to "Stand"; a dead one must keep his last
        // clip.
        Lose();
        Assert.Equal("Die", Clip);
    }

    [Fact]
    public void With_nobody_to_call_he_fights_alone()
    {
        // The summoner is removed before the fight, so each round has to get past the point where
        // he would call for help.
        BossSummon.Instance!.Node.Destroy();
        BeginFight();
        for (var round = 0; round < 3; round++)
        {
            RunUntil("CrawlAttack");
            RunUntil("StandUp");
        }
    }

    [Fact]
    public void Nothing_is_allocated_while_he_walks()
    {
        BeginFight();
        // Nobody may be called, since creating minions would allocate and spoil the measurement.
        BossSummon.Instance!.MaxSummon = 0;
        RunUntil("StandUp");
        Hero.SetImmortal(-1);
        World.RunUntil(static () => Clip is "Move" or "Move2", 5);
        // Half a second lets the change to walking settle before counting begins. The counter
        // covers this thread alone, so the world has to run on it.
        World.Run(0.5f);
        var before = GC.GetAllocatedBytesForCurrentThread();
        World.Run(1);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// Kills the hero and waits for LoseGame. Protection is lifted first, and the extra 0.1 seconds
    /// let the boss react before a test looks at his clip.
    /// </summary>
    private void Lose()
    {
        Hero.SetImmortal(0);
        var lost = false;
        Messenger.AddListener(EventID.LoseGame, () => lost = true);
        Hero.OnDie(HDirection.Left);
        World.RunUntil(() => lost, 10);
        World.Run(0.1f);
    }

    /// <summary>
    /// Returns only when the controls are back, so that a test can walk the hero at once.
    /// </summary>
    private void Revive()
    {
        MainGame.Instance!.OnRevive();
        World.RunUntil(static () => MainGameUI.Instance!.ShowingControlButtons, 5);
    }
}
