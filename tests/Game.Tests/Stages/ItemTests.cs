/*
 * Tests what becomes of dropped items: how sums turn into coins, how the store of free gems limits
 * and refills itself, and how items fall, bounce, float and are picked up. The tests of motion
 * write a small stage as text, let an Arena build it, spawn items through ItemSpread and then run
 * time forward. Results are read from the scene and from static state such as FreeGemSpawner,
 * GamePrefs and MainGame, so a test sets the values that it starts from.
 */
namespace WildFive.Tests;

public sealed class ItemTests : IDisposable
{
    private readonly World _world = new();

    /// <summary>
    /// xUnit makes a new instance for each test and each row, so content and Manager are set up
    /// anew every time, after the field above has made the world.
    /// </summary>
    public ItemTests()
    {
        BuiltContent.Load();
        Manager.Instance.Init();
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The rows fit values of 1, 5 and 20 for levels 1 to 3: 27 is 20 + 5 + 2 × 1. Null means that
    /// no larger coin can be made, as with four coins of level 1, or with level 3.
    /// </summary>
    [Theory]
    [InlineData(1, 27, "1 Lv3, 1 Lv2, 2 Lv1")]
    [InlineData(0, 5, "1 Lv2")]
    [InlineData(2, 4, "1 Lv3")]
    [InlineData(1, 4, null)]
    [InlineData(3, 10, null)]
    public void A_sum_is_paid_in_as_few_coins_as_possible(int level, int count, string? expected) =>
        Assert.Equal(expected, ItemConfig.Instance.ConvertCoin(level, count) is { } coins ? string.Join(", ", coins) : null);

    [Fact]
    public void Gems_that_the_store_lacks_come_as_large_coins()
    {
        FreeGemSpawner.Count = 1;
        // Three gems are asked for and the store has one, so one gem comes out and each of the two
        // missing ones becomes a coin of level 3.
        ItemSpread.SpreadItem2(ItemType.Gem, default, 3, 1, ForceRangeType.Small);
        Assert.Equal([(ItemType.Gem, 1), (ItemType.Coin, 3), (ItemType.Coin, 3)],
            Scenes.Roots.SelectMany(static root => root.AllBelow<ItemObject>()).Select(static item => (item.ItemType, item.Level)));
        Assert.Equal(0, FreeGemSpawner.Count);
    }

    [Fact]
    public void The_store_of_gems_fills_up_while_the_game_is_closed()
    {
        FreeGemSpawner.Count = 8;
        GamePrefs.FreeGemSpawnTime = Device.Now.AddHours(-1.5);
        FreeGemSpawner.Init();
        Assert.Equal(9, FreeGemSpawner.Count);
        // An hour and a half was worth one gem; three days stop at ten, and a full store clears
        // its time.
        GamePrefs.FreeGemSpawnTime = Device.Now.AddDays(-3);
        FreeGemSpawner.Init();
        Assert.Equal((10, null), (FreeGemSpawner.Count, GamePrefs.FreeGemSpawnTime));
    }

    [Fact]
    public void Who_runs_through_coins_that_have_just_fallen_comes_back_for_them()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2");
        ItemSpread.SpawnItem(new(10 * Configs.TileWidth, 2 * Configs.TileHeight + 0.1f, 0), ItemType.Coin, 1, horizontalForce: 0, verticalForce: 0);
        // The coin lies two tiles ahead with no force on it, so the first run goes right through
        // it; the count must still be 0 half a second after that.
        arena.World.Hold(KeyCode.Right, 0.8f);
        arena.World.Run(0.5f);
        Assert.Equal(0, MainGame.CollectedCoin);
        arena.World.Hold(KeyCode.Left, 0.8f);
        Assert.Equal(1, MainGame.CollectedCoin);
    }

    [Fact]
    public void What_jumps_up_through_a_plank_comes_to_rest_on_it()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nplank 18 4 6");
        // It starts under the plank, whose top is at 4 tiles. Resting at 4 and not at 2 shows that
        // it passed from below and was held from above.
        ItemSpread.SpawnItem(new(20 * Configs.TileWidth, 2 * Configs.TileHeight + 0.1f, 0), ItemType.Gem, 1, horizontalForce: 0, verticalForce: 8);
        arena.World.Run(3);
        Assert.Equal(4 * Configs.TileHeight, Scenes.Find<ItemObject>()!.Node.Position.Y, 0.05f);
    }

    [Fact]
    public void What_falls_close_past_an_edge_does_not_stop_there()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nground 20 5 4 5");
        // The column begins at 20 tiles and is 5 high; the coin falls 0.23 units to the left of it
        // and has to reach the ground at 2.
        ItemSpread.SpawnItem(new(20 * Configs.TileWidth - 0.23f, 7 * Configs.TileHeight, 0), ItemType.Coin, 1, horizontalForce: 0, verticalForce: 0);
        arena.World.Run(2);
        Assert.Equal(2 * Configs.TileHeight, Scenes.Find<ItemObject>()!.Node.Position.Y, 0.05f);
    }

    [Fact]
    public void What_a_whirlwind_shakes_off_a_wall_does_not_fall_into_it()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nground 16 5 3 3\nwave\n  chameleon 15.5 3.5 side=Right",
            prepare: static () => (GamePrefs.PlayerType, GamePrefs.SpecialSkillLevel) = (PlayerType.Flex, 4));
        arena.World.Run(0.5f);
        Scenes.Find<Chameleon>()!.Hp = 1;
        arena.World.Hold(KeyCode.Return, 0.1f);
        arena.World.Run(6);
        var coins = Scenes.Roots.SelectMany(static root => root.AllBelow<ItemObject>()).ToArray();
        // Assert.All passes on an empty list, so the coins must first be shown to exist.
        Assert.NotEmpty(coins);
        Assert.All(coins, static coin => Assert.True(coin.Collider.Right() <= 16 * Configs.TileWidth + 0.01f));
    }

    [Fact]
    public void Rising_water_lifts_what_bounces_on_it()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwater 12 1.9 20 4 move=Vertical move.ahead=6 move.speed=1.2");
        const float x = 20 * Configs.TileWidth;
        // Some sixty coins stacked 0.05 tiles apart meet the rising surface at as many different
        // moments of their bounce.
        for (var height = 2f; height < 5; height += 0.05f)
            ItemSpread.SpawnItem(new(x, height * Configs.TileHeight, 0), ItemType.Coin, 1, horizontalForce: 1.5f, verticalForce: 0);
        arena.World.Run(1.5f);
        Assert.All(Scenes.Roots.SelectMany(static root => root.AllBelow<ItemObject>()), static coin => Assert.InRange(coin.Node.Position.X, x, x + 3));
    }

    [Fact]
    public void A_secret_place_gives_its_items_in_its_middle()
    {
        using var arena = new Arena("hero 7 2\nground 0 2 40 2\nsecret 9 4 6 2 items=Gun:1x1");
        arena.World.Press(KeyCode.Right);
        arena.World.RunUntil(static () => Scenes.Find<ItemObject>() != null, 1);
        // The place begins at 9 and is 6 wide, so its middle is 9 + 3 = 12.
        Assert.Equal(12 * Configs.TileWidth, Scenes.Find<ItemObject>()!.Node.Position.X, 0.1f);
    }

    [Fact]
    public void What_flies_against_the_closed_end_of_an_area_comes_back()
    {
        using var arena = new Arena("hero 20 2\nground 0 2 40 2");
        ItemSpread.SpawnItem(new(Configs.TileWidth, 3 * Configs.TileHeight, 0), ItemType.Gem, 1, horizontalForce: -3, verticalForce: 4);
        arena.World.Run(4);
        // Thrown left from 1 tile, it would leave the area at 0 if nothing turned it back.
        Assert.InRange(Scenes.Find<ItemObject>()!.Node.Position.X, 0.4f * Configs.TileWidth, 3 * Configs.TileWidth);
    }
}
