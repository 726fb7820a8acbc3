/*
 * Plays the fight with the cat on its real stage, from the hero's entry to her end. The
 * constructor sets the hero's levels and loads the stage, and BeginFight leads up to the moment
 * when she can first be struck. The tests then steer her by setting her health and wait for
 * animation clips, as these show which attack she is in. Blows count only while her collider is
 * enabled, so tests wait for IsOpen before they strike.
 */
namespace WildFive.Tests;

public sealed class CatTests : IDisposable
{
    private static readonly string[] Attacks = ["P1_Rocket", "P1_Summon", "DropBomb", "Autogun", "BeginSmashDown"];

    private readonly World _world = new();

    public CatTests()
    {
        (GamePrefs.PlayerLevel, GamePrefs.GroundAttackLevel, GamePrefs.AirAttackLevel) = (7, 3, 2);
        BossStage.Begin(_world, 3);
    }

    private static Player Hero => MainGame.MainPlayer!;
    private static Cat Boss => Cat.Instance;

    public void Dispose() => _world.Dispose();

    // Otherwise she refuses every blow.
    private static bool IsOpen() => Boss.Collider.Enabled;

    private static bool Shows(params string[] clips) => clips.Any(static clip => Boss.Animator!.State == Names.Hash(clip));

    private void BeginFight()
    {
        // Walking in ends when the hero's controls are taken, so waiting for them here means
        // waiting for her entrance to finish. The last wait is for her first opening.
        BossStage.WalkIn(_world);
        _world.RunUntil(static () => Hero.ControlEnabled && BossHPBar.Instance != null, 6);
        _world.RunUntil(IsOpen, 2);
    }

    [Fact]
    public void Who_strikes_her_whenever_she_has_come_down_wins()
    {
        Scripts.BossCat(_world);
        Assert.True(Boss.Died);
    }

    [Fact]
    public void She_cannot_be_hurt_while_she_comes_or_grows_wild()
    {
        SoundManager.Instance.Init();
        Assert.True(Boss.OnDamaged(Hero, 1, 0, HDirection.Left));
        BossStage.WalkIn(_world);
        _world.RunUntil(static () => Shows("P0_Appear"), 5);
        // The sound is silent before the refused blow and heard after it, which shows that the
        // refusal itself plays it.
        Assert.True(SoundManager.IsSoundFinished(SoundID._SwordsmanStun));
        Assert.False(Boss.OnDamaged(Hero, 1, 0, HDirection.Left));
        Assert.False(SoundManager.IsSoundFinished(SoundID._SwordsmanStun));
        _world.RunUntil(IsOpen, 6);
        // This blow is big enough to make her grow wild, shown by the clip "Begin", and until that
        // is over she refuses the next one.
        Assert.True(Boss.OnDamaged(Hero, 700, 0, HDirection.Left));
        _world.Run(0.1f);
        Assert.True(Shows("Begin"));
        Assert.False(Boss.OnDamaged(Hero, 1, 0, HDirection.Left));
        _world.RunUntil(IsOpen, 12);
        Assert.True(Boss.OnDamaged(Hero, 1, 0, HDirection.Left));
        // Three blows counted, 1 + 700 + 1 = 702; the two refused ones took nothing.
        Assert.Equal(1500 - 702, Boss.Hp);
        _world.Run(0.1f);
        Assert.True(IsOpen()); // it takes more until she grows wild again
    }

    [Theory]
    [InlineData(false, 1500)] // before the fight
    [InlineData(true, 1500)]
    [InlineData(true, 900)]
    public void One_blow_may_be_enough_whatever_she_does(bool fights, int health)
    {
        if (fights) BeginFight();
        Boss.Hp = health;
        // A blow at any other time would be refused, and the test would then wait for an end that
        // can't come.
        _world.RunUntil(IsOpen, 12);
        Boss.OnDamaged(Hero, 5000, 0, HDirection.Left);
        _world.RunUntil(static () => Scenes.Roots.Any(static root => root.Name == "Ruin"), 8);
        Assert.False(Boss.Node.ActiveInTree);
        Assert.True(MainGame.Instance!.IsFinished);
    }

    [Theory]
    [InlineData("P1_Rocket", 1500)]
    [InlineData("BeginSmashDown", 1500)]
    [InlineData("P1_Summon", 1500)]
    [InlineData("DropBomb", 900)]
    [InlineData("Autogun", 900)]
    public void She_waits_while_the_hero_is_lost_and_goes_on_when_he_is_back(string attack, int health)
    {
        BeginFight();
        // DropBomb and Autogun are waited for at 900, the others at full health, so the health
        // picks the attacks she may choose from.
        Boss.Hp = health;
        // Keeps the hero alive until the attack is seen; his death is then called directly at that
        // moment.
        Hero.SetImmortal(-1);
        _world.RunUntil(() => Shows(attack), 60);
        Hero.OnDie(HDirection.Left);
        _world.RunUntil(static () => Scenes.Find<LoseGameUI>() != null, 8);
        var place = Boss.Node.Position;
        _world.Run(4);
        Assert.Equal(place, Boss.Node.Position);

        MainGame.Instance!.OnRevive();
        _world.RunUntil(static () => Hero.ControlEnabled, 4);
        // Any attack will do, as it need not be the one that was broken off.
        _world.RunUntil(static () => Shows(Attacks), 15);
        Assert.False(CameraManager.Instance!.Paused);
    }

    [Fact]
    public void Hit_in_her_dive_she_flies_on_tilted_until_she_has_dived_again()
    {
        BeginFight();
        Boss.Hp = 900;
        Hero.SetImmortal(-1);
        _world.RunUntil(static () => Shows("Autogun"), 60);
        _world.RunUntil(static () => Boss.Node.LocalAngle != 0, 2);
        // Taken in the middle of her dive. It must be exactly the same when she is open again, and
        // only the end of the next Autogun brings it back to 0.
        var tilt = Boss.Node.LocalAngle;
        Boss.Hp = 400;
        _world.RunUntil(IsOpen, 12);
        Assert.Equal(tilt, Boss.Node.LocalAngle);
        _world.RunUntil(static () => Shows("Autogun"), 5);
        _world.RunUntil(static () => !Shows("Autogun"), 5);
        Assert.Equal(0, Boss.Node.LocalAngle);
    }

    [Fact]
    public void A_pause_holds_her_and_all_that_she_has_thrown()
    {
        BeginFight();
        _world.RunUntil(static () => Scenes.Find<CatRocket>() is { Node.ActiveInTree: true }, 5);
        _world.Run(0.4f);
        var (rocket, health) = (Scenes.Find<CatRocket>()!, Hero.Hp);
        MainGame.Instance!.SetPaused(true);
        // One frame passes under the pause before the places are noted, so whatever still moves in
        // that frame is not counted.
        _world.Frame();
        var (place, hers) = (rocket.Node.Position, Boss.Node.Position);
        _world.Run(6);
        Assert.Equal((place, hers, health), (rocket.Node.Position, Boss.Node.Position, Hero.Hp));
    }
}
