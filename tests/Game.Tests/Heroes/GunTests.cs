/*
 * Checks when guns fire, what a shot costs and whom it hits, for several heroes. Most tests build
 * their arena through Armed, which waits until the gun is ready and sets nine shots, so that 8
 * afterwards means exactly one shot. The others choose another gun level, or a hat, and fill up by
 * setting the ammunition to -1. Many tests add an idle wolf as target and watch its health.
 */
namespace WildFive.Tests;

public sealed class GunTests
{
    private const string Ground = "hero 8 2\nground 0 2 40 2";

    // With nine shots, ready to fire.
    private static Arena Armed(PlayerType type, string pieces)
    {
        // Hero and gun level must be set before the arena builds him. The caller disposes of the
        // arena.
        var arena = new Arena(pieces, prepare: () => (GamePrefs.PlayerType, GamePrefs.ShootingAttackLevel) = (type, 1));
        arena.World.Run(0.7f);
        arena.Hero.Ammo = 9;
        return arena;
    }

    [Fact]
    public void The_first_hero_shoots_with_the_gun_that_the_player_has_bought()
    {
        using var arena = new Arena(Ground, prepare: static () => GamePrefs.ShootingAttackLevel = 2);
        Assert.Equal(12, arena.Hero.TotalAmmo);
        // Leaves him with all his shots: after one of them 11 of 12 remain.
        arena.Hero.Ammo = -1;
        arena.World.Run(0.5f);
        arena.World.Hold(KeyCode.J, 0.05f);
        Assert.Equal(11, arena.Hero.Ammo);
    }

    [Fact]
    public void A_press_before_the_gun_is_ready_does_nothing_and_is_forgotten()
    {
        using var arena = Armed(PlayerType.Alex, Ground);
        // The presses begin 0.1 seconds apart, so the second falls into the time in which the gun
        // is not ready.
        for (var press = 0; press < 2; press++)
        {
            arena.World.Hold(KeyCode.J, 0.05f);
            arena.World.Run(0.05f);
        }
        Assert.Equal(HeroStates.PlayerState.GroundShooting, arena.Hero.CurrentState);
        arena.World.Run(1);
        // One shot from nine leaves eight; a remembered second press would have left seven.
        Assert.Equal((8, true), (arena.Hero.Ammo, arena.Hero.Standing));
    }

    [Theory]
    [InlineData(PlayerType.Dlex)]
    [InlineData(PlayerType.Flex)]
    public void Struck_after_a_shot_he_recovers_though_he_wants_the_next_before_his_gun_is_ready(PlayerType type)
    {
        // The wolf is far off and idle; it only serves as the one who strikes.
        using var arena = Armed(type, $"{Ground}\nwave\n  wolf 30 2 idle");
        var (world, hero) = (arena.World, arena.Hero);
        world.Hold(KeyCode.J, 0.05f);
        hero.OnDamaged(Arena.Enemies[0], 1, 1, HDirection.Left);
        world.Run(0.25f);
        Assert.True(hero.Stunning);
        // Pressed while he is still stunned; the wish for another shot must not keep him from
        // getting up.
        world.Hold(KeyCode.J, 0.05f);
        world.Run(1);
        Assert.True(hero.Standing);
    }

    [Fact]
    public void Who_shoots_as_he_lands_gets_on_between_his_shots()
    {
        using var arena = new Arena("hero 4 2\nground 0 2 40 2", prepare: static () => GamePrefs.ShootingAttackLevel = 1);
        arena.Hero.Ammo = -1;
        arena.World.Press(KeyCode.Right);
        arena.World.Hold(KeyCode.Space, 0.1f);
        // Low and falling, so that the first shot comes about as he touches the ground.
        arena.World.RunUntil(() => arena.Hero.MovingDown && arena.Hero.Node.Position.Y < 2 * Configs.TileHeight + 0.6f, 2);
        var x = arena.Hero.Node.Position.X;
        for (var shot = 0; shot < 5; shot++)
        {
            arena.World.Hold(KeyCode.J, 0.05f);
            arena.World.Run(0.6f);
        }
        // The right key is held all the time. Five rounds of 0.65 seconds are 3.25 seconds, in
        // which shooting may slow him but not hold him in place.
        Assert.True(arena.Hero.Node.Position.X > x + 3);
    }

    [Fact]
    public void Whom_he_has_walked_into_and_holds_he_can_shoot_while_the_direction_is_still_held()
    {
        using var arena = Armed(PlayerType.Elex, $"{Ground}\nwave\n  wolf 12 2 idle");
        arena.World.Press(KeyCode.Right);
        arena.World.RunUntil(() => arena.Hero.GrabbedEnemy != null, 3);
        arena.World.Hold(KeyCode.J, 0.05f);
        // Right has not been released since he seized the wolf, and the shot must still go off:
        // nine become eight.
        Assert.Equal(8, arena.Hero.Ammo);
    }

    [Fact]
    public void A_hat_for_gunmen_makes_his_shots_as_strong_as_his_page_says()
    {
        using var arena = new Arena($"{Ground}\nwave\n  wolf 10 2 idle", prepare: static () =>
        {
            // The costume with the highest gun bonus is looked up, so a change in the shop's list
            // does not break the test.
            var best = ShopConfig.Instance.CostumeConfig.Combos.Index().MaxBy(static costume => costume.Item.HatBonusData.GunDamage.BonusPercent);
            (GamePrefs.ShootingAttackLevel, GamePrefs.PlayerHatIndex) = (2, best.Index);
        });
        arena.Hero.Ammo = -1;
        arena.World.Run(0.5f);
        var wolf = Arena.Enemies[0];
        arena.World.Hold(KeyCode.J, 0.05f);
        arena.World.RunUntil(() => wolf.Hp < wolf.TotalHp, 1);
        // Without this a hat that adds nothing would pass, as page and shot would still agree.
        Assert.True(PCInfo.GunDamageInfo.Delta > 0);
        Assert.Equal(PCInfo.GunDamage, wolf.TotalHp - wolf.Hp);
    }

    [Fact]
    public void A_rocket_flies_at_the_nearest_foe_though_he_stands_behind()
    {
        // The hero stands at tile 12, so the wolf behind is two tiles away and the one in front
        // four.
        using var arena = Armed(PlayerType.Flex, "hero 12 2\nground 0 2 40 2\nwave\n  wolf 10 2 idle appear=None\n  wolf 16 2 idle appear=None");
        var behind = Arena.Enemies.MinBy(static enemy => enemy.Node.Position.X)!;
        arena.World.Hold(KeyCode.J, 0.05f);
        // The time limit of this wait is the test's only check.
        arena.World.RunUntil(() => behind.Hp < behind.TotalHp, 1.5f);
    }

    /// <summary>
    /// The hero stands at tile 8, so 8.3 is just before him and 7.9 even slightly behind his
    /// middle, both closer than the end of a gun.
    /// </summary>
    [Theory]
    [InlineData(PlayerType.Alex, 8.3f)]
    [InlineData(PlayerType.Clex, 8.3f)]
    [InlineData(PlayerType.Clex, 7.9f)]
    [InlineData(PlayerType.Dlex, 7.9f)]
    [InlineData(PlayerType.Elex, 7.9f)]
    [InlineData(PlayerType.Flex, 7.9f)]
    public void A_gun_hits_also_who_stands_before_its_muzzle(PlayerType type, float foe)
    {
        using var arena = Armed(type, $"{Ground}\nwave\n  wolf {foe} 2 idle appear=None");
        var wolf = Arena.Enemies[0];
        arena.World.Hold(KeyCode.J, 0.05f);
        arena.World.RunUntil(() => wolf.Hp < wolf.TotalHp, 0.4f);
    }
}
