/*
 * Plays the fight with the ice wizard in his hall, which is flooded and drained as it goes on. The
 * constructor loads the stage and waits until the hero can move; BeginFight walks him in and waits
 * for the entrance to end, and BeginFlood goes on to the first rafts. Heights are measured from
 * Hall, whose position is the level of the floor. Bullets, pillars and loot are looked for among
 * the scene's roots by Loose, while rafts are looked for below the hall. Watch serves long
 * stretches in which the hero must not die.
 */
namespace WildFive.Tests;

public sealed class IceWizardTests : IDisposable
{
    private const int Health = 3300;

    private readonly World _world = new();

    public IceWizardTests()
    {
        (GamePrefs.PlayerLevel, GamePrefs.GroundAttackLevel, GamePrefs.AirAttackLevel, GamePrefs.DoubleJumpLevel) = (10, 5, 3, 1);
        BossStage.Begin(_world, 5);
        _world.RunUntil(static () => Hero.ControlEnabled, 12);
    }

    private static Player Hero => MainGame.MainPlayer!;
    private static Entity Wizard => MainGame.Boss!;
    private static Node Hall => Scenes.Find<IceWizardManager>()!.Node;
    /// <summary>
    /// Read anew from the tree at each use, so a raft is found only while it is there.
    /// </summary>
    private static IReadOnlyList<WoodenPlatform> Rafts => Hall.AllBelow<WoodenPlatform>();
    private static bool IsFlooded => Hall.Child("Water/Surface")!.ActiveInTree;

    public void Dispose() => _world.Dispose();

    private void BeginFight()
    {
        BossStage.WalkIn(_world);
        _world.RunUntil(static () => Hero.ControlEnabled, 15);
    }

    private void BeginFlood()
    {
        BeginFight();
        // 3300 * 34 / 100 is 1122, a little over a third, which leaves 2178 and ends the first
        // phase with one blow.
        Hit(Health * 34 / 100);
        _world.RunUntil(static () => Rafts.Count > 0, 20);
    }

    private static void Hit(int damage) => Wizard.OnDamaged(Hero, damage, 0, HDirection.Right);

    private static bool Shows(params string[] clips) => clips.Any(static clip => Wizard.Animator!.State == Names.Hash(clip));

    /// <summary>
    /// Get gives null for a root without such a component, and OfType drops these.
    /// </summary>
    private static IEnumerable<T> Loose<T>() where T : Component => Scenes.Roots.Select(static root => root.Get<T>()).OfType<T>();

    // The hero lives for ever meanwhile.
    private void Watch(float seconds, Action look)
    {
        // He is refilled before each 0.1 seconds, so he survives as long as no such stretch costs
        // him his whole health.
        for (var time = 0f; time < seconds; time += 0.1f)
        {
            Hero.HPCmp.Count = Hero.TotalHp;
            _world.Run(0.1f);
            look();
        }
    }

    [Fact]
    public void He_rises_from_the_flood_and_begins_when_the_hall_is_dry()
    {
        // This blow, before the fight, and the one while he talks must both go for nothing: his
        // health is still full when the controls come back.
        Hit(100);
        BossStage.WalkIn(_world);
        _world.RunUntil(static () => Shows("Talk"), 8);
        Assert.True(IsFlooded);
        // The hero stands above the water's starting height, so something has carried him up.
        Assert.True(Hero.IsGround && Hero.Node.Position.Y > Hall.Position.Y + IceWizardConfig.Values.WaterStartHeight);
        Hit(100);
        _world.RunUntil(static () => Hero.ControlEnabled, 8);
        Assert.NotNull(BossHPBar.Instance);
        Assert.Equal(Health, Wizard.Hp);
        _world.Run(2);
        Assert.False(IsFlooded);
        Assert.Equal(Hall.Position.Y, Hero.Node.Position.Y, 0.01f); // the platform has crumbled under him
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    [InlineData(2, true)]
    public void Each_phase_goes_through_all_its_attacks_again_and_again(int phasesBefore, bool callsMinions)
    {
        BeginFight();
        // Two such blows take 2244 and leave 1056, less than a third, which is the last phase.
        for (var i = 0; i < phasesBefore; i++) Hit(Health * 34 / 100);
        var (shots, pillars, floods, minions) = (0, 0, 0, 0);
        var (wasFlooded, shot) = (false, (IceWizardBullet?)null);
        Watch(110, () =>
        {
            // Counts a shot when the newest bullet differs from the one seen last. Several that
            // appear between two looks count as one, so the number is a lower bound.
            if (Loose<IceWizardBullet>().LastOrDefault() is { } last && last != shot) (shot, shots) = (last, shots + 1);
            // Counted only as the water appears, so a flood that lasts over many looks is one.
            if (IsFlooded && !wasFlooded) floods++;
            wasFlooded = IsFlooded;
            // Pillars and minions are not summed up: the most that were there at one time is kept.
            pillars = Math.Max(pillars, Loose<IceWizardPillar>().Count());
            minions = Math.Max(minions, BossSummon.Instance!.NumSummoned());
        });
        Assert.True(shots >= 8 && pillars >= 4 && floods >= 2, $"{shots} shots, {pillars} pillars, {floods} floods");
        Assert.Equal(callsMinions, minions > 0);
    }

    [Fact]
    public void Ice_that_misses_upwards_is_gone()
    {
        BeginFight();
        var shots = IceWizardConfig.Values.Phase1Actions.OfType<IceWizardActionSimpleAttack>().First();
        var bullet = shots.BulletTemplate.Create(Hero.Node.Position + new System.Numerics.Vector3(0, 4, 0)).Get<IceWizardBullet>()!;
        // The target is one unit straight above the bullet, so it flies upwards and can meet
        // neither the hero nor the floor.
        bullet.Construct(bullet.Node.Position + System.Numerics.Vector3.UnitY, shots);
        _world.Run(3);
        Assert.False(bullet.Exists());
    }

    [Fact]
    public void Behind_his_shield_nothing_hurts_him_and_the_blow_keeps_its_strength()
    {
        SoundManager.Instance.Init();
        BeginFight();
        _world.RunUntil(static () => Shows("MoveForward"), 20);
        // The same blow is used twice on purpose. If the shield lowered the damage in it, the
        // second use would take less than 50.
        var blow = DamageData3.Create(Hero, 50, 0);
        Wizard.OnDamaged(blow);
        Assert.False(SoundManager.IsSoundFinished(SoundID._SwordsmanStun));
        Assert.Equal(Health, Wizard.Hp);
        _world.RunUntil(static () => Shows("PreSummon", "Summon", "Attack"), 10);
        Wizard.OnDamaged(blow);
        Assert.Equal(Health - 50, Wizard.Hp);
    }

    /// <summary>
    /// One blow of 3300 skips the phases in between; three of 1100 go through them and add up to
    /// exactly his health.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void However_his_health_runs_out_the_stage_is_won_after_his_end(int blows)
    {
        BeginFight();
        // Minions are called first, so that their disappearance with him can be seen.
        BossSummon.Instance!.Summon(false);
        _world.Run(2);
        var deaths = 0;
        // The message comes for minions too, so only the wizard's own death is counted; a second
        // one would show here.
        Messenger.AddListener<Enemy>(EventID.EnemyDied, enemy => deaths += enemy == Wizard ? 1 : 0);
        for (var i = 0; i < blows; i++) Hit(Health / blows);
        _world.RunUntil(static () => Shows("Landing"), 8);
        Assert.Equal((1, 0), (deaths, BossSummon.Instance.NumSummoned()));
        Assert.Equal(Hall.Position.Y, Wizard.Node.Position.Y);
        // The drawing he shows at the end must have a rig in the current atlas.
        Assert.NotNull(Atlas.Current.Rig(Wizard.Node.Below<RigView>()!.Drawing.Name));
        Assert.Null(Scenes.Find<WinGameUI>());
        _world.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 20);
    }

    [Fact]
    public void When_the_hero_falls_the_flood_drains_and_the_fight_goes_on_with_him()
    {
        BeginFlood();
        _world.Run(3);
        Assert.True(IsFlooded);
        Hero.OnDie(HDirection.Left);
        _world.RunUntil(static () => Scenes.Find<LoseGameUI>() != null, 8);
        // The flood has to drain although the hero is lost; only after that is the wizard expected
        // to keep his place.
        _world.Run(3);
        Assert.False(IsFlooded);
        var place = Wizard.Node.Position;
        _world.Run(5);
        Assert.Equal(place, Wizard.Node.Position);
        MainGame.Instance!.OnRevive();
        // Nothing is looked at here; Watch only keeps the hero alive while the fight goes on.
        Watch(12, static () => { });
        Assert.NotEqual(place, Wizard.Node.Position);
    }

    [Fact]
    public void Rafts_carry_the_hero_over_the_flood()
    {
        BeginFlood();
        var raft = Rafts[0].Node;
        // He is released from whatever he stood on before he is moved, and then dropped from one
        // unit above the raft.
        Hero.DetachPlatform();
        Hero.Node.Position = raft.Position + new System.Numerics.Vector3(Configs.TileWidth, 1, 0);
        Hero.OnJumpDown();
        _world.Run(4);
        // After four seconds he must be on the same raft and unhurt, so the water has not touched
        // him.
        Assert.Equal(raft, Hero.Platform?.Node);
        Assert.Equal(Hero.TotalHp, Hero.Hp);
        Assert.InRange(Hero.Node.Position.Y - Hall.Position.Y, 2.7f, 3.5f);
    }

    [Fact]
    public void Loot_sinks_in_the_flood_and_falls_off_a_raft_that_breaks()
    {
        BeginFlood();
        _world.Run(3);
        // Three gems, at -5, 0 and 5 from the middle of the hall and 4.5 above its floor.
        for (var x = -5; x <= 5; x += 5) ItemSpread.SpawnItem(Hall.Position + new System.Numerics.Vector3(x, 4.5f, 0), ItemType.Gem, 1, 0, 0);
        _world.Run(2);
        Assert.True(IsFlooded);
        Assert.InRange(LootOnFloor(), 2, 3); // one may lie on a raft
        _world.RunUntil(static () => !IsFlooded, 8);
        // Gives a gem whose raft has gone with the flood the time to fall.
        _world.Run(1.5f);
        Assert.Equal(3, LootOnFloor());

        // On the floor means less than 0.05 above it; a gem on a raft lies higher and is left out.
        static int LootOnFloor() => Loose<ItemObject>().Count(static item => item.ItemType == ItemType.Gem && item.Node.Position.Y < Hall.Position.Y + 0.05f);
    }
}
