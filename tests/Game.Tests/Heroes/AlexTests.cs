/*
 * Checks how Alex moves, strikes, suffers blows and comes back to life, with keys pressed in a
 * small arena. The shared arena has a gap between tiles 20 and 26, used for the edge and pit
 * tests; tests that need other ground or other settings build their own. Meet puts a passive enemy
 * before the hero, and the Combo methods measure what three blows take from it. The test class is
 * created anew for each test, so the shared arena starts fresh.
 */
using System.Numerics;

namespace WildFive.Tests;

/// <summary>Alex in an arena of his own, steered by keys.</summary>
public sealed class AlexTests : IDisposable
{
    // Takes everything and does nothing.
    private sealed class Dummy : Enemy
    {
        /// <summary>
        /// Far more than the 70 that a plain combo takes, so the dummy outlives the blows being
        /// measured.
        /// </summary>
        public override int ConfigHp => 480;
    }

    private readonly Arena _arena = new("""
        hero 8 2
        ground 0 2 20 2
        ground 26 2 14 2
        """);

    private World World => _arena.World;
    private Player Hero => _arena.Hero;

    public void Dispose() => _arena.Dispose();

    private static Enemy Meet(Arena arena)
    {
        var dummy = new Dummy();
        // One unit to his right is within reach of his blows. The dummy has to be attached to the
        // scene before the world runs on.
        new Node("Dummy", Constants.Enemy, Layers.Enemy, at: arena.Hero.Node.Position + new Vector3(1, 0, 0))
        {
            new ContactBox(0.8f, 1.5f, 0, 0.75f),
            dummy,
        }.Attach(null);
        arena.World.Run(0.1f);
        return dummy;
    }

    // What three presses take, blow by blow.
    private static int[] Combo(Arena arena)
    {
        var enemy = Meet(arena);
        // The spread runs the lazy query at once and in order, so every number is the health lost
        // between one press and the next. The 0.3 seconds let a blow land before the following
        // press.
        return [.. Enumerable.Range(0, 3).Select(_ =>
        {
            var health = enemy.Hp;
            arena.World.Hold(KeyCode.J, 0.05f);
            arena.World.Run(0.3f);
            return health - enemy.Hp;
        })];
    }

    /// <summary>
    /// Takes settings that must be in place before the arena is built, and so cannot use the shared
    /// one. The ground has no gap, but the hero starts at the same place.
    /// </summary>
    private static int[] Combo(Action prepare)
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2", prepare: prepare);
        return Combo(arena);
    }

    [Fact]
    public void Just_past_each_edge_he_can_still_jump_to_his_full_height()
    {
        // Three steps down, at heights 6, 4 and 2. He only falls off the first edge and jumps just
        // after the second.
        using var arena = new Arena("hero 8 6\nground 0 6 12 6\nground 12 4 14 4\nground 26 2 14 2");
        var (world, hero) = (arena.World, arena.Hero);
        world.Press(KeyCode.Right);
        world.RunUntil(() => hero.IsAir, 8);
        world.RunUntil(() => hero.IsGround, 2); // fallen down the first
        // Taken on the middle step, which is the level the jump has to be measured from.
        var ground = hero.Node.Position.Y;
        world.RunUntil(() => hero.IsAir, 8);
        world.Hold(KeyCode.Space, 0.05f);
        // He was already in the air when the key went down, so not moving down shows that the late
        // jump was granted.
        Assert.True(hero is { IsAir: true, MovingDown: false });
        world.RunUntil(() => hero.MovingDown, 2);
        Assert.Equal(hero.Config.JumpHeight, hero.Node.Position.Y - ground, 0.2f);
    }

    /// <summary>
    /// Both places are 0.3 tiles out over the gap: 20.3 past its left edge, 25.7 before its right
    /// one.
    /// </summary>
    [Theory]
    [InlineData(20.3f, 20)]
    [InlineData(25.7f, 26)]
    public void Held_by_an_edge_he_is_drawn_with_a_foot_on_it(float x, float edge)
    {
        // Slightly above the ground, so that he has to land and find the edge by himself.
        Hero.Node.SetPositionXY(x * Configs.TileWidth, 2 * Configs.TileHeight + 0.05f);
        World.Run(0.5f);
        Assert.True(Hero.IsGround);
        // The picture hangs on a node of its own below the hero, which can stand at the edge while
        // he stays where he is.
        Assert.Equal(edge * Configs.TileWidth, Hero.Node.Below<RigView>()!.Node.Position.X, 0.1f);
    }

    [Fact]
    public void A_second_jump_lifts_him_once_before_he_lands()
    {
        World.Hold(KeyCode.Space, 0.4f);
        World.RunUntil(() => Hero.MovingDown, 1);
        var height = Hero.Height;
        World.Hold(KeyCode.Space, 0.05f);
        World.RunUntil(() => Hero.MovingDown, 1);
        // The upper limit starts from the height at the second press, not from the ground.
        Assert.InRange(Hero.Height, height + 0.5f, height + Hero.Config.DoubleJumpTop + 0.1f);
        // The third press in the same flight has to leave him falling.
        World.Hold(KeyCode.Space, 0.05f);
        Assert.True(Hero.MovingDown);
        Hero.Node.Position += new Vector3(0, 8, 0); // a long way down: the press is forgotten when he lands
        World.RunUntil(() => Hero.IsGround, 3);
        World.Run(0.1f);
        Assert.True(Hero.IsGround);
    }

    [Fact]
    public void Three_presses_strike_a_whole_combo_with_the_hardest_blow_last() => Assert.Equal([20, 20, 30], Combo(_arena));

    [Fact]
    public void The_number_over_a_foe_is_what_he_lost()
    {
        var enemy = Meet(_arena);
        World.Hold(KeyCode.J, 0.05f);
        World.Run(0.3f);
        Assert.Equal($"-{enemy.TotalHp - enemy.Hp}", Scenes.Find<FloatTextEffect>()!.MyTextMesh.Text);
    }

    [Fact]
    public void A_hat_makes_each_blow_stronger_and_a_booster_the_last_one()
    {
        var plain = Combo(_arena);
        // Index pairs each costume with its number, so the first one with a damage bonus can be
        // chosen by that number without writing it down here.
        var hat = Combo(static () => GamePrefs.PlayerHatIndex =
            ShopConfig.Instance.CostumeConfig.Combos.Index().First(static costume => costume.Item.HatBonusData.Damage.IsHaveBonus).Index);
        Assert.All(plain.Zip(hat), static blow => Assert.True(blow.Second > blow.First));
        var boosted = Combo(static () => GameManager.EnableBoosterDamage = true);
        // Only the third blow may differ; a booster that raised all three would fail here.
        Assert.Equal(plain[..2], boosted[..2]);
        Assert.True(boosted[2] > plain[2]);
    }

    [Fact]
    public void A_shield_that_he_has_taken_along_bears_the_first_blows()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2", prepare: static () => GameManager.EnableBoosterShield = true);
        arena.Hero.OnDamaged(null, 5, 1, HDirection.Left);
        Assert.Equal(arena.Hero.TotalHp, arena.Hero.Hp);
    }

    [Fact]
    public void He_steps_back_from_a_light_blow_and_falls_from_a_heavy_one()
    {
        var enemy = Meet(_arena);
        Hero.OnDamaged(enemy, 1, 1, HDirection.Left);
        Assert.True(Hero.Stunning);
        World.Run(0.5f);
        Assert.True(Hero.Standing);
        // The damage is 1 as before; only the force rises from 1 to 99, and that decides between
        // stunning and falling.
        Hero.OnDamaged(enemy, 1, 99, HDirection.Left);
        Assert.True(Hero.FallingDown);
        World.Run(4);
        Assert.True(Hero.Standing);
        // Two blows of 1 each: the fall itself costs no health.
        Assert.Equal(Hero.TotalHp - 2, Hero.Hp);
    }

    [Fact]
    public void Fallen_into_a_pit_and_dead_he_comes_back_where_he_stood_safely()
    {
        var deaths = 0;
        Messenger.AddListener(EventID.PlayerDied, () => deaths++);
        // With a single point left, the pit kills him instead of only hurting him.
        Hero.Hp = 1;
        World.Press(KeyCode.Right);
        World.RunUntil(() => Hero.Died, 8);
        // Otherwise he would run on into the pit after the revival.
        World.Release(KeyCode.Right);
        Assert.Equal(1, deaths);
        Hero.OnRevive(null);
        World.Run(2);
        Assert.True(Hero is { Died: false, Standing: true });
        Assert.Equal(Hero.TotalHp, Hero.Hp);
        // The ground left of the gap, from which he fell.
        Assert.InRange(Hero.Node.Position.X, 0, 20 * Configs.TileWidth);
    }

    [Fact]
    public void Killed_by_spikes_and_revived_he_has_his_shadow_again()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nspikes 12 3 4");
        arena.Hero.Hp = 1;
        arena.World.Press(KeyCode.Right);
        arena.World.RunUntil(() => arena.Hero.Died, 8);
        arena.World.Release(KeyCode.Right);
        // The shadow has to be gone first, or finding one after the revival would prove nothing.
        Assert.Null(Scenes.Find<EntityShadow>());
        arena.Hero.OnRevive(null);
        arena.World.Run(2);
        Assert.NotNull(Scenes.Find<EntityShadow>());
    }
}
