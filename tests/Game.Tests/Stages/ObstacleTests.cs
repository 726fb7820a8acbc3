/*
 * Tests the hazards of a stage: where their contact boxes lie, when they hurt, how they move, and
 * which way they throw whoever touches them. The first tests attach an ObstacleSpawner to a bare
 * World and look at what one frame has made of it. The others write a stage as text for an Arena,
 * steer the hero with keys, blows or a set position, and step time. A piece is written as its left
 * edge, its top, its width and mostly its height, in tiles, while node positions are in units.
 * Where a test ends on RunUntil, the limit in seconds is its check.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class ObstacleTests
{
    /// <summary>
    /// A tile is 0.9 units and y runs down from the top of the piece, so a length of 3 gives 2.7.
    /// Spikes are 0.675 deep and keep to their base: pointing up, the box is centred at -0.5625 and
    /// reaches from -0.225 to -0.9; pointing down, from 0 to -0.675. Water two tiles deep begins
    /// 0.225 under its top, hence 1.8 - 0.225 = 1.575.
    /// </summary>
    [Theory]
    [InlineData(ObstacleType.Spike, Direction.Up, 2.7f, 0.675f, 1.35f, -0.5625f)]
    [InlineData(ObstacleType.Spike, Direction.Down, 2.7f, 0.675f, 1.35f, -0.3375f)]
    [InlineData(ObstacleType.Spike, Direction.Left, 0.675f, 2.7f, 0.5625f, -1.35f)]
    [InlineData(ObstacleType.Spike, Direction.Right, 0.675f, 2.7f, 0.3375f, -1.35f)]
    [InlineData(ObstacleType.Gear, Direction.Left, 0.9f, 2.7f, 0.45f, -1.35f)]
    [InlineData(ObstacleType.Water, Direction.Up, 2.7f, 1.575f, 1.35f, -1.0125f)]
    [InlineData(ObstacleType.Blade, Direction.Up, 2.7f, 1.8f, 1.35f, -0.9f)]
    [InlineData(ObstacleType.Laser, Direction.Up, 2.7f, 0.5f, 1.35f, -0.45f)]
    [InlineData(ObstacleType.Laser, Direction.Left, 0.5f, 2.7f, 0.45f, -1.35f)]
    public void An_obstacle_hurts_only_where_it_is_drawn(ObstacleType type, Direction direction, float width, float height, float x, float y)
    {
        using var world = new World();
        new Node { new ObstacleSpawner(type) { Direction = direction, Length = 3, Length2 = 2 } }.Attach(null);
        world.Frame();
        var box = Scenes.Find<ObstacleBehaviour>()!.Node.Get<ContactBox>()!;
        // Distances cannot be negative, so a sum of 0 to four decimals means that both size and
        // offset fit.
        Assert.Equal(0, Vector2.Distance(new(width, height), box.Size) + Vector2.Distance(new(x, y), box.Offset), 4);
    }

    [Fact]
    public void Blades_side_by_side_turn_against_each_other()
    {
        using var world = new World();
        new Node { new ObstacleSpawner(ObstacleType.Blade) { Length = 2, Length2 = 2 } }.Attach(null);
        world.Frame();
        var blades = Scenes.Find<ObstacleBehaviour>()!.Node.AllBelow<Spin>();
        // Four blades in two rows of two: each differs in sign from its neighbour beside it and
        // from the one above or below. The picture is mirrored along with the turn, which is why
        // the scale changes sign too.
        Assert.Equal([1, -1, -1, 1], blades.Select(static blade => Math.Sign(blade.Speed)));
        Assert.Equal([0.8f, -0.8f, -0.8f, 0.8f], blades.Select(static blade => blade.Node.Scale.X));
    }

    [Theory]
    [InlineData(LaserState.OnOff, 0, 0, 1, 0, 0, 1)] // off, its diodes are lit, on
    [InlineData(LaserState.On, 1, 1, 1, 1, 1, 1)]
    [InlineData(LaserState.Off, 0, 0, 0, 0, 0, 0)]
    public void A_laser_hurts_only_while_all_of_it_is_lit(LaserState state, params int[] hurts)
    {
        BuiltContent.Load();
        using var world = new World();
        new Node { new ObstacleSpawner(ObstacleType.Laser) { LaserState = state } }.Attach(null);
        world.Frame();
        var box = Scenes.Find<ObstacleBehaviour>()!.Node.Get<ContactBox>()!;
        // Each round lasts 1.09 s and looks 0.6 s into it, so the looks fall at about 0.6, 1.69,
        // 2.78 s and so on. OnOff hurts in every third round, and the box must be off through the
        // two before it.
        foreach (var hurt in hurts)
        {
            world.Run(0.6f);
            Assert.Equal(hurt == 1, box.Enabled);
            world.Run(0.49f);
        }
        // Must put out the laser in every state, also in the one that is On without pause.
        Scenes.Find<LaserController>()!.ForceDeactive();
        Assert.False(box.Enabled);
    }

    [Fact]
    public void Water_rises_when_the_hero_comes_near()
    {
        // The trigger box spans 8 to 12 tiles. The hero waits at 4, outside it, so the water has
        // to stay exactly where it is until he is set down at 9.
        using var arena = new Arena("hero 4 2\nground 0 2 20 2\nwater 20 1 4 1 move=Vertical move.ahead=3 move.start=Trigger move.box=\"8 6 4 6\"");
        var water = Scenes.Find<ObstacleBehaviour>()!.Node;
        var low = water.Position.Y;
        arena.World.Run(0.5f);
        Assert.Equal(low, water.Position.Y);
        arena.Hero.Node.SetPositionX(9 * Configs.TileWidth);
        arena.World.Run(0.5f);
        Assert.True(water.Position.Y > low);
    }

    [Theory]
    [InlineData("slab 2 6 8 1\nspikes 2.25 5 7 points=Down")]                // a blow throws him up against them
    [InlineData("water 2 1 8 1 move=Vertical move.ahead=2 move.speed=2")] // it rises to him
    public void A_dead_hero_comes_to_lie_on_the_ground(string hazard)
    {
        using var arena = new Arena($"hero 6 2\nground 0 2 20 2\n{hazard}");
        arena.Hero.Hp = 1;
        arena.World.Run(1);
        // The water has killed him by itself within the first second; under the slab nothing has
        // touched him yet, so this blow does it and throws him up at the spikes.
        if (!arena.Hero.Died) arena.Hero.OnDamaged(1, 0, HDirection.Left);
        arena.World.Run(3);
        Assert.Equal(TriggerHelper.Down, arena.Hero.AnimationTrigger);
        Assert.Equal(2 * Configs.TileHeight, arena.Hero.Node.Position.Y, 0.01f);
    }

    [Fact]
    public void What_is_dropped_over_moving_blades_comes_to_rest_below_them()
    {
        using var arena = new Arena("hero 4 2\nground 0 2 40 2\nblades 12 4 2 2 move=Horizontal move.ahead=4");
        var coin = ItemManager.CreateItem(ItemType.Coin, 1)!;
        coin.Init(new(13 * Configs.TileWidth, 6 * Configs.TileHeight, 0), Vector3.Zero);
        arena.World.Run(2);
        // The last 1 is an int and so a number of decimals, not a tolerance like the 0.01f
        // elsewhere: he must lie at 1.8 units, rounded to one decimal.
        Assert.Equal(2 * Configs.TileHeight, coin.Node.Position.Y, 1);
    }

    [Fact]
    public void Whom_a_ceiling_holds_under_a_flood_does_not_live_on_there()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nground 4 7 8 3\nwater 2 1 12 8 move=Vertical move.ahead=5 move.speed=3 move.count=1");
        // The ceiling's underside is at 4 tiles and the flood climbs from 1 to 6. Kept immortal
        // meanwhile, he is still alive when it holds him up there; once that is taken away he has
        // to die.
        arena.Hero.SetImmortal(-1);
        arena.World.Run(4);
        arena.Hero.SetImmortal(0);
        arena.World.RunUntil(() => arena.Hero.Died, 20);
    }

    [Fact]
    public void What_floats_on_a_flood_sinks_with_it()
    {
        using var arena = new Arena("hero 4 2\nground 0 2 20 2\nwater 20 4 6 4 move=Vertical move.ahead=-2 move.speed=2");
        var water = Scenes.Find<ObstacleBehaviour>()!.Node;
        var coin = ItemManager.CreateItem(ItemType.Coin, 1)!;
        // The ground ends at 20 tiles, where the water begins, so nothing but the water bears the
        // coin. Its top goes from 4 down to 2, and the coin must follow it below 3.
        coin.Init(water.Position + new Vector3(2, 1, 0), Vector3.Zero);
        arena.World.RunUntil(() => coin.Node.Position.Y < 3 * Configs.TileHeight, 3);
    }

    [Fact]
    public void A_gear_takes_no_bird_along()
    {
        using var arena = new Arena("hero 12 2\nground 0 1 40 1\ngears 8 7 3 move=Horizontal move.ahead=12 move.speed=4\nwave\n  bird 14 7");
        arena.World.RunUntil(static () => Arena.Enemies.Count > 0, 2);
        var (bird, gears) = (Arena.Enemies[0], Scenes.Find<ObstacleBehaviour>()!.Node);
        var met = false;
        for (var time = 0f; time < 2; time += 0.02f)
        {
            arena.World.Frame(0.02f);
            // Without a meeting the check on the parent would prove nothing, so the overlap is
            // noted in each step and demanded at the end.
            met |= bird.Collider.IsOverlap(gears.Get<ContactBox>()!);
            Assert.NotEqual(gears, bird.Node.Parent);
        }
        Assert.True(met);
    }

    [Theory]
    [InlineData("spikes 10 3 2")]
    [InlineData("gears 10 3 2")]
    [InlineData("blades 10 3 2")]
    [InlineData("water 10 3 2")]
    [InlineData("water 10 3 2 1 always")]
    [InlineData("laser 10 4 1 2 points=Left state=On")]
    [InlineData("spikes 6.25 8.5 1 4 points=Right move=Vertical move.back=4 move.speed=4\nwave\n  wolf 8.22 2 idle")] // they push him against the wolf
    public void Whoever_touches_it_is_hurt_and_can_go_on(string hazard)
    {
        using var arena = new Arena($"hero 7 2\nground 0 2 40 2\n{hazard}");
        // He runs into the hazard for two seconds; afterwards he must have lost health, stand on
        // the ground again within 4 s and be alive.
        arena.World.Hold(KeyCode.Right, 2);
        Assert.True(arena.Hero.Hp < arena.Hero.TotalHp);
        arena.World.RunUntil(() => arena.Hero.IsGround, 4);
        Assert.False(arena.Hero.Died);
    }

    [Theory]
    [InlineData(6, "blades 8 2 2 2 move=Horizontal move.ahead=12 move.speed=2", KeyCode.Right)]
    [InlineData(20, "blades 16 2 2 2 move=Horizontal move.back=12 move.speed=2", KeyCode.Left)]
    public void Whoever_runs_after_a_saw_is_thrown_back_from_it(float start, string saw, KeyCode way)
    {
        using var arena = new Arena($"hero {start} 2\nground 0 2 40 2\n{saw}");
        // Press leaves the key down until Release, so he keeps running after the saw, which moves
        // the same way but more slowly, until it stuns him.
        arena.World.Press(way);
        arena.World.RunUntil(() => arena.Hero.Stunning, 4);
        Assert.Equal(way == KeyCode.Right ? HDirection.Left : HDirection.Right, arena.Hero.DamagedDirection);
    }

    [Theory]
    [InlineData(15, "gears 16 6 1 4 points=Left", HDirection.Right)]
    [InlineData(18, "gears 16 6 1 4 points=Left", HDirection.Left)]
    [InlineData(15, "blades 16 4 2 2", HDirection.Right)]
    public void Whom_a_blow_pushes_against_a_rising_saw_or_gears_is_thrown_back_from_them(float start, string teeth, HDirection way)
    {
        using var arena = new Arena($"hero {start} 2\nground 0 2 40 2\n{teeth} move=Vertical move.ahead=4 move.speed=2.5");
        arena.Hero.OnDamaged(1, 0, way);
        // The first blow comes from nobody and already sets the direction to the one towards the
        // teeth. Waiting until the sender is the obstacle makes sure that the second blow is the
        // one judged.
        arena.World.RunUntil(() => arena.Hero.DamageSender is ObstacleBehaviour, 1);
        Assert.Equal(way.Reverse(), arena.Hero.DamagedDirection);
    }

    [Theory]
    [InlineData("blades 16 4 2 2 move=Horizontal move.ahead=8 move.speed=2")]
    [InlineData("gears 16 3 2 move=Horizontal move.back=8 move.speed=2")]
    [InlineData("gears 16 4 1 move=Vertical move.ahead=3 move.speed=2")]
    public void Whoever_falls_onto_a_moving_saw_is_thrown_up_or_lies_on_it(string saw)
    {
        using var arena = new Arena($"hero 4 2\nground 0 2 40 2\n{saw}");
        var (hero, teeth) = (arena.Hero, Scenes.Find<ObstacleBehaviour>()!.Collider);
        hero.Node.Position = new(teeth.Center(), teeth.Top() + 1, 0);
        arena.World.RunUntil(() => hero.Hp < hero.TotalHp, 2);
        arena.World.Run(0.3f);
        // Three tenths of a second after the hit he must be over the teeth, not sunk into them or
        // fallen past.
        Assert.True(hero.Collider.Bottom() > teeth.Top());

        hero.Hp = 1;
        hero.Node.Position = new(teeth.Center(), teeth.Top() + 1, 0);
        arena.World.RunUntil(() => hero.Died, 2);
        // The saw goes on moving, so the place of the body is taken relative to it; unchanged
        // after two seconds, it has been carried along.
        var place = hero.Node.Position - teeth.Node.Position;
        arena.World.Run(2);
        Assert.Equal(0, Vector3.Distance(place, hero.Node.Position - teeth.Node.Position), 0.01f);
    }

    [Fact]
    public void Whom_a_saw_has_killed_comes_back_on_the_ground_also_where_it_is_just_running()
    {
        using var arena = new Arena("hero 16 2\nground 0 2 40 2\nblades 8 4 2 2 move=Horizontal move.ahead=16 move.speed=2");
        var (hero, teeth) = (arena.Hero, Scenes.Find<ObstacleBehaviour>()!.Collider);
        hero.Hp = 1;
        arena.World.RunUntil(() => hero.Died, 8);
        arena.World.Run(2);
        // He is revived just when the saw spans the place where he lies. Its top is at 4 tiles, so
        // a height of 2 shows that he was put on the ground and not on the saw.
        arena.World.RunUntil(() => hero.Node.Position.X.IsHInside(teeth), 8);
        hero.OnRevive(null);
        arena.World.Run(1);
        Assert.Equal(2 * Configs.TileHeight, hero.Node.Position.Y, 0.01f);
    }

    [Theory]
    [InlineData("laser 7 5 6 1 state=On")]
    [InlineData("gears 7 5 6")]
    public void Who_leaps_up_against_it_is_thrown_back(string hazard)
    {
        // The hazard spans 7 to 13, so at 11.5 he is right of its middle. He faces right and must
        // go left: his facing decides here, not the nearer end.
        using var arena = new Arena($"hero 11.5 2\nground 0 2 40 2\n{hazard}");
        arena.Hero.SetDirection(right: true);
        arena.World.Press(KeyCode.Space);
        arena.World.RunUntil(() => arena.Hero.Stunning, 1);
        Assert.Equal(HDirection.Left, arena.Hero.DamagedDirection);
    }

    [Fact]
    public void Whom_a_laser_lights_up_around_in_the_air_is_thrown_aside()
    {
        // The laser stands from 10 to 11 and lights up only when his leap reaches the trigger box,
        // whose lower edge is at 5 tiles. At 10.4 he is just left of its middle, 10.5, so he goes
        // left.
        using var arena = new Arena("hero 10.4 2\nground 0 2 40 2\nlaser 10 8 1 6 points=Left state=On hidden=Trigger hidden.box=\"8 8 5 3\"");
        arena.World.Press(KeyCode.Space);
        arena.World.RunUntil(() => arena.Hero.Hp < arena.Hero.TotalHp, 1);
        Assert.Equal(HDirection.Left, arena.Hero.DamagedDirection);
    }

    /// <summary>
    /// The middle of the gears is at 10.5, with the two places 0.7 to either side of it.
    /// </summary>
    [Theory]
    [InlineData(9.8f, HDirection.Left)]
    [InlineData(11.2f, HDirection.Right)]
    public void Whom_gears_come_down_on_is_thrown_to_the_nearer_side(float place, HDirection way)
    {
        using var arena = new Arena($"hero {place} 2\nground 0 2 40 2\ngears 10 6 1 move=Vertical move.back=3 move.speed=2");
        arena.World.RunUntil(() => arena.Hero.Stunning, 3);
        Assert.Equal(way, arena.Hero.DamagedDirection);
    }

    [Theory]
    [InlineData(6, KeyCode.Right)]
    [InlineData(16, KeyCode.Left)]
    public void Who_drowns_beside_a_bank_glides_clear_of_it(float start, KeyCode way)
    {
        using var arena = new Arena($"hero {start} 2\nground 0 2 8 2\nground 14 2 26 2\nwater 8 1.5 6 1.5");
        var hero = arena.Hero;
        hero.Hp = 1;
        arena.World.Press(way);
        arena.World.RunUntil(() => hero.IsAir, 2);
        arena.World.Release(way);
        for (var frame = 0; frame < 90; frame++)
        {
            var before = hero.Node.Position.X;
            arena.World.Frame();
            // No frame may shift him by more than 0.2 units: he has to glide away from the bank,
            // not jump.
            Assert.InRange(Math.Abs(hero.Node.Position.X - before), 0, 0.2f);
        }
        Assert.True(hero.Died);
        // The banks are at 8 and 14, so he must end at least 1.4 tiles from each.
        Assert.InRange(hero.Node.Position.X / Configs.TileWidth, 9.4f, 12.6f);
    }

    /// <summary>
    /// The waits let him reach the gears at four different points of their way up and down.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.6f)]
    [InlineData(1.2f)]
    [InlineData(1.8f)]
    public void Gears_that_rise_beside_him_throw_nobody_over_them(float wait)
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\ngears 11 6 1 4 points=Left move=Vertical move.ahead=3.5 move.speed=2.2");
        arena.World.Run(wait);
        arena.World.Press(KeyCode.Right);
        for (var frame = 0; frame < 120; frame++)
        {
            arena.World.Frame();
            Assert.InRange(arena.Hero.Node.Position.Y, 0, 5 * Configs.TileHeight);
        }
    }

    [Theory]
    [InlineData("hidden=Time hidden.delay=1")]
    [InlineData("hidden=Trigger hidden.box=\"8 6 2 6\"")]
    [InlineData("away=1")]
    public void A_laser_that_comes_later_hurts(string options)
    {
        using var arena = new Arena($"hero 7 2\nground 0 2 40 2\nlaser 10 4 1 2 points=Left state=On {options}");
        // The short run and the wait take 1.2 s, more than the delay of 1, so the laser is there
        // before the second run leads into it.
        arena.World.Hold(KeyCode.Right, 0.2f);
        arena.World.Run(1);
        arena.World.Hold(KeyCode.Right, 1);
        Assert.True(arena.Hero.Hp < arena.Hero.TotalHp);
    }
}
