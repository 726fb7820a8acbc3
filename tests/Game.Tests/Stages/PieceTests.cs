/*
 * Tests the pieces that a stage can be written with: ground, planks, trampolines, chests, doors,
 * triggers, waves, pickups and scenery. Two tests go through PieceKinds to see that each word can
 * be built and is used in some stage. The others give an Arena a few lines of text, play the hero
 * with keys or blows, and watch his place, his health and what the scene contains. A piece is
 * written as its left edge, its top, its width and sometimes its height, in tiles. Many tests have
 * RunUntil as their check: what they wait for must happen within its seconds.
 */
namespace WildFive.Tests;

/// <summary>What the pieces of a stage do to whoever meets them.</summary>
public sealed class PieceTests
{
    /// <summary>
    /// Tile serves for widths too, as in 8 * Tile for a place along the ground, which holds because
    /// a tile is as wide as it is high.
    /// </summary>
    private const float Tile = Configs.TileHeight, Deep = 0.2f; // farther in than one step leads

    /// <summary>
    /// In tiles and measured at the feet: whoever stands on ground written with a top of 2 has a
    /// height of 2, so the tests take 2.01 or less as having come down.
    /// </summary>
    private static float HeightOf(Entity body) => body.Node.Position.Y / Tile;

    // What orders other lines is nothing by itself, and foes come with their wave.
    private static readonly string[] Order = ["stage", "area", "wave", "start", "floorline", "ceilingline", "summonpoint"];

    /// <summary>
    /// A new kind that is neither a foe nor in the list above gets its test by itself. xUnit reads
    /// this before a test body runs, so it cannot count on BuiltContent.Load.
    /// </summary>
    public static TheoryData<string> Pieces => new(PieceKinds.All.Values.Where(static kind => !kind.IsEnemy).Select(static kind => kind.Name).Except(Order));

    [Theory]
    [MemberData(nameof(Pieces))]
    public void Whatever_may_be_written_is_built(string word)
    {
        BuiltContent.Load();
        Assert.NotNull(StageBuilder.BuildPiece(word == "arena" ? "arena 0 0 boss=Rhino" : $"{word} 0 0"));
    }

    [Fact]
    public void Whatever_may_be_written_is_met_in_some_stage()
    {
        BuiltContent.Load();
        var lines = Stages.All.SelectMany(static name => Stages.Read(name).Areas).SelectMany(static area => area.Inside.Prepend(area));
        // Two steps down from each area reach its pieces and what stands inside those, such as the
        // foes of a wave. The pieces come up twice, which does no harm, as Except compares sets.
        var met = lines.SelectMany(static line => line.Inside.Prepend(line)).Select(static line => line.Kind.Name);
        string[] never = ["stage", "gem", "gems"]; // gems that lie about would grow again with every run
        Assert.Empty(PieceKinds.All.Keys.Except(met).Except(never));
    }

    [Theory]
    [InlineData("on=WaveStarted on.of=now on.do=Destroy on.delay=1")]
    [InlineData("on=WaveStarted on.of=now on.do=Deactive on.delay=1")]
    [InlineData("on=WaveStarted on.of=now on.do=Destroy on.delay=1 move=Horizontal move.ahead=1")]
    [InlineData("blink blink.delay=0")]
    public void Nobody_vanishes_with_the_ground_that_carried_him(string end)
    {
        // The wave is there to set off the plank by its start; its wolf is delayed by 9999 s, so
        // no foe comes into the test.
        using var arena = new Arena($"hero 7 5\nground 0 2 40 2\nplank 6 5 3 {end}\nwave name=now\n  wolf 7 5 delay=9999");
        var hero = arena.Hero;
        arena.World.RunUntil(() => HeightOf(hero) <= 2.01f, 6);
        // Being alive is not enough: he must also obey the keys and get from 7 to beyond 8.
        arena.World.Hold(KeyCode.Right, 0.5f);
        Assert.True(hero.Exists() && hero.Node.ActiveInTree && !hero.Died);
        Assert.True(hero.Node.Position.X > 8 * Tile);
    }

    [Fact]
    public void The_beaten_go_in_time_also_from_ground_that_a_trigger_has_just_switched()
    {
        using var arena = new Arena("hero 3 2\nground 0 2 40 2\nplank 12 5 8 on=WaveFinished on.of=now on.delay=1.2\nwave name=now\n  wolf 15 5");
        // The wolf has to stand on the plank before he is struck. His death ends the wave, which
        // switches the plank 1.2 s later, and the body must still be gone within 6 s.
        arena.World.RunUntil(static () => Arena.Enemies.Any(static enemy => enemy.IsGround), 4);
        var wolf = Arena.Enemies[0];
        wolf.OnDamaged(arena.Hero, 1000, 0, HDirection.Right);
        arena.World.RunUntil(() => !wolf.Exists(), 6);
    }

    [Theory]
    [InlineData("move=Horizontal move.ahead=4")]
    [InlineData("move=Diagonal move.angle=45 move.ahead=3")]
    [InlineData("lift")]
    public void Ground_that_moves_takes_its_rider_along(string motion)
    {
        using var arena = new Arena($"hero 7 5\nground 0 2 40 2\nplank 6 5 3 {motion}");
        var (hero, start) = (arena.Hero, arena.Hero.Node.Position);
        arena.World.Hold(KeyCode.Space, 0.1f); // a lift waits for somebody who lands
        arena.World.RunUntil(() => hero.IsGround, 2);
        // Taken once he has landed, his distance from the plank must stay the same, while the
        // check on more than one tile makes sure that the ride took place at all.
        var (plank, place) = (hero.Platform!.Node, hero.Node.Position.X - hero.Platform!.Node.Position.X);
        arena.World.Run(1.5f);
        Assert.True((hero.Node.Position - start).Length() > Tile);
        Assert.Equal(place, hero.Node.Position.X - plank.Position.X, 0.01f);
        Assert.Equal(plank.Position.Y, hero.Node.Position.Y, 0.01f);
    }

    [Fact]
    public void Who_is_carried_up_a_wall_against_which_he_walks_goes_on_over_it()
    {
        // The wall's top is one tile above the plank's start, so walking alone cannot get him
        // over; he keeps pushing right while the plank lifts him along it.
        using var arena = new Arena("hero 9 4\nground 0 2 40 2\nplank 8 4 4 move=Diagonal move.angle=22 move.ahead=8 move.speed=2.5\nground 12 5 28 5");
        arena.World.Press(KeyCode.Right);
        arena.World.RunUntil(() => arena.Hero.Node.Position.X > 14 * Tile, 6);
    }

    [Theory]
    [InlineData(0, 3)]    // not pressed: 2.7 units
    [InlineData(0.5f, 5.5f)] // 0.5 units over the trampoline, on the way down: 5 units
    public void A_trampoline_throws_higher_who_presses_in_time(float pressAt, float tiles)
    {
        using var arena = new Arena("""
            hero 7 8
            ground 0 2 40 2
            trampoline 6 3 3
            plank 6 8 3 on=WaveStarted on.of=now on.do=Destroy
            wave name=now
              wolf 7 5 delay=9999
            """);
        var (hero, top) = (arena.Hero, 0f);
        // The highest point is measured only from here, low over the trampoline. He starts at 8
        // tiles, and without a press he is to reach only 3 + 3 = 6, so his fall must not count.
        arena.World.RunUntil(() => hero.IsAir && hero.MovingDown && hero.Node.Position.Y < 3 * Tile + Math.Max(pressAt, 0.3f), 3);
        if (pressAt > 0) arena.World.Press(KeyCode.Space);
        for (var frame = 0; frame < 90; frame++)
        {
            arena.World.Frame();
            top = Math.Max(top, hero.Node.Position.Y);
        }
        Assert.Equal(3 + tiles, top / Tile, 0.3f);
    }

    [Fact]
    public void A_trampoline_level_with_the_ground_throws_whoever_walks_onto_it()
    {
        using var arena = new Arena("hero 3 3\nground 0 3 6 3\ntrampoline 6 3 3\nground 9 3 31 3");
        arena.World.Press(KeyCode.Right);
        // The trampoline lies level with the ground at 3, so there is no fall that could throw
        // him: above 5.5 he can only have been flung by walking on.
        arena.World.RunUntil(() => HeightOf(arena.Hero) > 5.5f, 2);
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(1.3f)] // he is getting up, and wants to go on
    public void Who_was_knocked_down_falls_when_his_ground_goes(float lain)
    {
        using var arena = new Arena("hero 8 6\nground 0 2 40 2\nplank 4 6 12");
        arena.Hero.OnDamaged(1, 99, HDirection.Right);
        // He stands on the ground when the blow falls; without this moment the wait for him to
        // land could end before he has left it.
        arena.World.Run(0.2f);
        arena.World.RunUntil(() => arena.Hero is { IsGround: true, IsMoved: false }, 3);
        arena.World.Press(KeyCode.Right);
        arena.World.Run(lain);
        arena.Hero.Platform!.Enabled = false;
        arena.World.RunUntil(() => HeightOf(arena.Hero) <= 2.01f, 1.5f);
    }

    [Fact]
    public void Who_breaks_a_chest_under_his_feet_falls_down()
    {
        // Walking for 0 to 0.28 s in steps of 0.02 after the jump varies where he is when he
        // strikes, so that some of the runs find him on the chest itself.
        for (var wait = 0; wait < 30; wait += 2)
        {
            using var arena = new Arena("hero 8 2\nground 0 2 40 2\nchest 10 2 hp=1 standable");
            arena.World.Hold(KeyCode.Space, 0.2f);
            arena.World.Hold(KeyCode.Right, wait * 0.01f);
            arena.World.Hold(KeyCode.J, 0.1f);
            arena.World.Run(2);
            Assert.True(arena.Hero.IsGround);
        }
    }

    [Fact]
    public void A_ride_that_takes_the_controls_brings_the_hero_to_where_he_gets_them_back()
    {
        using var arena = new Arena("""
            hero 7 5
            ground 0 2 40 2
            plank 6 5 3 move=Horizontal move.ahead=6 move.speed=2 move.start=Stand move.lock
            trigger 11 8 1 3 type=EnableControl
            """);
        arena.World.Hold(KeyCode.Space, 0.1f); // it waits for somebody who lands
        arena.World.RunUntil(static () => !MainGameUI.Instance!.ShowingControlButtons, 2);
        arena.World.Run(1);
        // A second after the controls went they must still be gone, so it is the trigger at 11
        // that gives them back and not the mere passing of time.
        Assert.False(MainGameUI.Instance!.ShowingControlButtons);
        arena.World.RunUntil(static () => MainGameUI.Instance!.ShowingControlButtons, 2);
    }

    [Fact]
    public void A_press_after_a_blow_over_a_trampoline_flings_nobody_up()
    {
        // The press comes 0 to 0.44 s after the blow, in steps of 0.04, since only some moments
        // could fling him. A leap would show as a rise of 0.6 tiles or more within one frame.
        for (var wait = 0; wait < 12; wait++)
        {
            using var arena = new Arena("hero 4 4\nground 0 2 40 2\nground 0 4 6 2\ntrampoline 6 3 3");
            var hero = arena.Hero;
            arena.World.Press(KeyCode.Right);
            arena.World.RunUntil(() => hero.Node.Position.X > 6.2f * Tile && hero.IsAir && hero.DeltaY > 0, 3);
            arena.World.Release(KeyCode.Right);
            hero.OnDamaged(12, 0, HDirection.Right);
            arena.World.Run(wait * 0.04f);
            arena.World.Press(KeyCode.Space);
            for (var frame = 0; frame < 12; frame++)
            {
                var y = hero.Node.Position.Y;
                arena.World.Frame();
                Assert.True(hero.Node.Position.Y - y < 0.6f * Tile);
            }
        }
    }

    [Fact]
    public void Coins_jump_out_of_a_chest_and_are_the_heros_when_he_walks_over_them()
    {
        using var arena = new Arena("hero 7 2\nground 0 2 40 2\nchest 8.5 2 items=Coin:2x7");
        arena.World.Hold(KeyCode.J, 0.1f);
        arena.World.Run(2.5f);
        // The coins may have jumped to either side, so he sweeps right, left across the chest's
        // place, and right again.
        arena.World.Hold(KeyCode.Right, 1);
        arena.World.Hold(KeyCode.Left, 2);
        arena.World.Hold(KeyCode.Right, 1);
        Assert.Equal(7 * ItemConfig.Instance.GetCoinValue(2), GamePrefs.Coin);
    }

    [Theory]
    [InlineData(true, 7)]
    [InlineData(false, 0)]
    public void A_bag_gives_its_items_for_a_video_and_lets_the_hero_pass_when_that_has_gone(bool isThere, int coins)
    {
        using var arena = new Arena("hero 7 2\nground 0 2 40 2\nvideobag 9 2 item=Coin:1x7");
        // Whether a video can be had must be set before the network starts. With one, walking into
        // the bag pauses the game, and the 8 s let the video end; without one there is neither
        // pause nor coin.
        Services.Ads.Loads = isThere;
        AdsManager.InitAdsNetwork();
        arena.World.Hold(KeyCode.Right, 0.8f);
        Assert.Equal(isThere, MainGame.Instance!.Paused);
        arena.World.Run(8);
        arena.World.Hold(KeyCode.Left, 2);
        arena.World.Hold(KeyCode.Right, 3);
        Assert.Equal(coins, GamePrefs.Coin);
    }

    [Fact]
    public void A_wave_ends_with_its_last_enemy_also_when_his_ground_has_gone()
    {
        using var arena = new Arena("""
            hero 7 2
            ground 0 2 40 2
            plank 18 5 3 on=WaveStarted on.of=only on.do=Destroy on.delay=2
            wave name=only
              wolf 19 5 idle
              chicken 24 2
            """);
        var ends = 0;
        Messenger.AddListener<Wave>(EventID.WaveFinished, _ => ends++);
        arena.World.Run(4);
        var wolf = Arena.Enemies.Single(static enemy => enemy.EnemyType == EnemyType.Wolf);
        // The plank goes 2 s after the wave starts. The wolf has to be on the ground at 2 by now,
        // and the wave must not have ended because his ground did.
        Assert.Equal((2, 0), ((int)MathF.Round(HeightOf(wolf)), ends));
        wolf.OnDamaged(arena.Hero, 1000, 0, HDirection.Right);
        Assert.Equal(1, ends); // the chicken does not count
    }

    [Fact]
    public void Stepped_on_it_crumbles_and_comes_back()
    {
        using var arena = new Arena("hero 7 5\nground 0 2 40 2\ncrumble 6 4 2");
        var hero = arena.Hero;
        var crumble = Scenes.Find<BreakPlatform>()!.Node.Get<ContactBox>()!;
        arena.World.Hold(KeyCode.Space, 0.1f);
        // The box is first switched off under him, then he has to fall, then it is switched on
        // again, each within its own limit.
        arena.World.RunUntil(() => !crumble.Enabled, 2);
        arena.World.RunUntil(() => HeightOf(hero) <= 2.01f, 1);
        arena.World.RunUntil(() => crumble.Enabled, 1.1f);
    }

    [Theory]
    [InlineData("move=Horizontal move.ahead=8 move.speed=4")]
    [InlineData("move=Horizontal move.ahead=8 move.speed=8")]
    public void Ground_that_moves_carries_nobody_into_a_rock(string motion)
    {
        // The rock begins at 10 tiles and reaches from 5 to 9, right in the way of a rider at 6.
        // Both speeds are tried, as the faster plank goes twice as far in a step.
        using var arena = new Arena($"hero 6.5 6\nground 0 2 40 2\nground 10 9 3 4\nplank 4 6 4 {motion}");
        for (var i = 0; i < 100; i++)
        {
            arena.World.Run(0.02f);
            Assert.True(arena.Hero.Collider.Right() < 10.1f * Tile);
        }
    }

    [Theory]
    [InlineData("slab 8 7 4 1 move=Vertical move.back=3 move.speed=2")]              // leaves him no room
    [InlineData("slab 8 7 4 1 move=Vertical move.back=2 move.ahead=3 move.speed=3")] // meets his jumps
    [InlineData("slab 12 4 2 2 move=Horizontal move.back=6 move.speed=2.5")]
    public void Solid_ground_that_comes_to_him_pushes_him_out(string slab)
    {
        // Two places, two waits, jumping or not and walking or not make 16 runs for each slab.
        foreach (var (x, wait, jumps, walks) in from x in new[] { 8.6f, 10.2f } from wait in new[] { 0.2f, 0.9f }
                 from jumps in new[] { false, true } from walks in new[] { false, true } select (x, wait, jumps, walks))
        {
            using var arena = new Arena($"hero {x} 2\nground 0 2 40 2\n{slab}");
            var (hero, ground) = (arena.Hero.Collider, Scenes.Find<MoveScript>()!.Node.Get<ContactBox>()!);
            arena.World.Run(wait);
            for (var i = 0; i < 180; i++)
            {
                if (jumps && i % 60 == 0) arena.World.Press(KeyCode.Space);
                if (jumps && i % 60 == 15) arena.World.Release(KeyCode.Space);
                // Every 40 frames he sets off for 20 frames, right and left in turn: right from 0
                // to 20, left from 40 to 60, right again from 80.
                if (walks && i % 40 == 0) arena.World.Press(i % 80 == 0 ? KeyCode.Right : KeyCode.Left);
                if (walks && i % 40 == 20) arena.World.Release(i % 80 == 20 ? KeyCode.Right : KeyCode.Left);
                arena.World.Frame();
                // He counts as inside only when he is more than 0.2 units past all four sides, so
                // touching or a shallow overlap is allowed. Being pushed as far below the ground's
                // top fails as well.
                var isIn = hero.Top() > ground.Bottom() + Deep && hero.Bottom() < ground.Top() - Deep
                    && hero.Right() > ground.Left() + Deep && hero.Left() < ground.Right() - Deep;
                Assert.False(isIn || hero.Bottom() < 2 * Tile - Deep, $"from {x} after {wait} s, frame {i}, jumps {jumps}, walks {walks}");
            }
        }
    }

    [Fact]
    public void A_door_holds_against_shots_and_breaks_under_blows()
    {
        using var arena = new Arena("hero 10.9 2\nground 0 2 40 2\ndoor 12 2", prepare: static () => GamePrefs.ShootingAttackLevel = 1);
        arena.World.Run(0.6f); // until it is loaded
        // Five rounds for ten presses, so shots cannot account for all of them. The door must
        // stand before each press, the tenth included, and be gone after it.
        arena.Hero.Ammo = 5;
        for (var press = 0; press < 10; press++)
        {
            Assert.NotNull(Scenes.Find<Door>());
            arena.World.Hold(KeyCode.J, 0.05f);
            arena.World.Run(0.4f);
        }
        Assert.Null(Scenes.Find<Door>());
    }

    [Fact]
    public void A_lift_that_rises_past_a_landing_takes_nobody_up_who_only_runs_against_its_side()
    {
        using var arena = new Arena("hero 6 4\nground 0 2 40 2\nplank 5 4 3 catches\nslab 8 5.5 3 1 move=Vertical move.ahead=2");
        arena.World.Press(KeyCode.Right);
        for (var frame = 0; frame < 60; frame++)
        {
            arena.World.Frame();
            // The plank he runs on is at 4 and the slab's side is beside him; anything above 4.1
            // means that the rising slab has taken him up.
            Assert.InRange(HeightOf(arena.Hero), 0, 4.1f);
        }
    }

    [Theory]
    [InlineData(3, "move.back=6")]
    [InlineData(24, "move.ahead=6")]
    public void Ground_that_moves_carries_nobody_through_a_closed_end(float x, string motion)
    {
        // Both planks leave the area of 30 tiles: one goes from 3 back to -3, the other from 24 to
        // 30, with 3 more tiles of its own width.
        using var arena = new Arena($"hero 13 2\nground 0 2 30 2\nplank {x} 4 3 move=Horizontal move.speed=3 {motion}\nwave\n  wolf 9 2 delay=999", width: 30);
        arena.World.Run(1); // an end closes when the view has come there
        // Halfway along a plank three tiles wide and a little above it, so that he drops onto it.
        arena.Hero.Node.Position = Scenes.Find<MoveScript>()!.Node.Position + new System.Numerics.Vector3(1.5f * Tile, 0.3f, 0);
        for (var i = 0; i < 200; i++)
        {
            arena.World.Run(0.02f);
            Assert.True(arena.Hero.ColliderLeft > 0 && arena.Hero.ColliderRight < 30 * Tile);
        }
    }

    [Theory]
    [InlineData(10.5f)]
    [InlineData(10.54f)] // in another step he touches both at once
    public void Knocked_against_a_wall_he_does_not_land_on_the_edge_behind_it(float x)
    {
        // The wall's face and the edge of the ground that is one tile higher both lie at 10, just
        // left of him. Thrown that way he must slide down to his own ground and get up again.
        using var arena = new Arena($"hero {x} 1\nground 0 2 10 2\nground 10 1 30 1\nwall 9 16 1 16 sides=Right");
        arena.Hero.OnDamaged(null, 1, 99, HDirection.Left);
        Assert.True(arena.Hero.FallingDown);
        arena.World.RunUntil(() => arena.Hero.Standing, 4);
    }

    [Theory]
    [InlineData(9.8f, "plank 6 6 4 move=Vertical move.back=3 move.speed=2")]    // it sinks beside the hill and leaves him there
    [InlineData(8.606f, "plank 5 4 4 move=Horizontal move.ahead=1 move.snap")] // he touches the hill, and it takes him back
    public void Whoever_rides_on_the_end_of_a_plank_stands_on_something(float x, string plank)
    {
        using var arena = new Arena($"hero {x} 7\nground 0 2 40 2\nground 10 4 6 2\n{plank}");
        var hero = arena.Hero;
        for (var i = 0; i < 200; i++)
        {
            arena.World.Run(0.02f);
            Assert.False(hero.Collider.IsHOutside(hero.Platform!));
        }
        // The hill and the second plank both have their top at 4, so this height is right
        // whichever of them bears him in the end.
        Assert.Equal(4, HeightOf(hero), 0.01f);
    }

    [Theory]
    [InlineData("bush 8 2")]
    [InlineData("scenery 8 4 2 2 over")]
    [InlineData("tower 8 4 2 2 over")]
    public void What_hides_characters_goes_dark_in_a_special_skill(string piece)
    {
        using var arena = new Arena($"hero 7 2\nground 0 2 40 2\n{piece}", prepare: static () => GamePrefs.SpecialSkillLevel = 1);
        // The piece is found by its place, so the same check serves for a bush, scenery and a
        // tower.
        var node = Scenes.Roots.SelectMany(static root => root.AllBelow<View>()).First(view => view.Node.Position.X == 8 * Tile).Node;
        Assert.Equal(SortLayers.Character, node.Get<View>()!.SortLayer);
        Assert.True(node.GetSortingOrder() > SortingOrders.Player);
        arena.World.Hold(KeyCode.Return, 0.1f);
        // The overlay of the skill must cover what a moment ago was drawn over the hero.
        Assert.True(node.GetSortingOrder() < SortingOrders.SpecialSkillOverlay);
    }

    [Fact]
    public void Earth_that_hides_the_hero_grows_pale()
    {
        using var arena = new Arena("hero 4 2\nground 0 2 40 2\nscenery 11 4 3 2 over");
        var view = Scenes.Find<Curtain>()!.Node.Below<View>()!;
        Assert.Equal(1, RendererHelper.GetColor(view).A);
        // The earth spans 11 to 14 tiles and 2 to 4 in height, so this puts him right behind it.
        arena.Hero.Node.SetPositionXY(12 * Configs.TileWidth, 2 * Tile + 0.1f);
        arena.World.Run(0.5f);
        Assert.Equal(0.4f, RendererHelper.GetColor(view).A, 0.01f);
    }

    [Fact]
    public void Notices_that_lie_side_by_side_come_one_after_the_other()
    {
        using var arena = new Arena("hero 7 2\nground 0 2 40 2\nhealth 8 2\nmana 8.3 2\nammo 8.6 2");
        static int Shown() => Scenes.Roots.Count(static root => root is { Name: "Note", Active: true });
        arena.World.Hold(KeyCode.Right, 0.3f);
        // All three pickups are taken within 0.3 s, yet one note at a time may show; the looks are
        // 1.1 s apart, and after the third there is none left.
        for (var note = 0; note < 3; note++)
        {
            Assert.Equal(1, Shown());
            arena.World.Run(1.1f);
        }
        Assert.Equal(0, Shown());
    }

    [Fact]
    public void What_hides_behind_a_secret_zone_lies_there_when_it_is_found()
    {
        using var arena = new Arena("hero 7 2\nground 0 2 40 2\ntrigger 9 3 3 1 type=SecretItem items=Coin:1x3");
        arena.World.Hold(KeyCode.Right, 1.5f);
        Assert.Equal(3, GamePrefs.Coin);
    }

    [Fact]
    public void A_potion_that_fills_him_up_as_it_lands_says_nothing()
    {
        using var arena = new Arena("hero 7 2\nground 0 2 40 2");
        arena.Hero.Hp -= 1;
        ItemManager.CreateItem(ItemType.Hp, 1)!.Init(arena.Hero.Node.Position, default);
        arena.World.RunUntil(() => arena.Hero.Hp == arena.Hero.TotalHp, 3);
        // Filled up from one point short, he is at full health without a note appearing in the
        // scene.
        Assert.DoesNotContain(Scenes.Roots, static root => root.Name == "Note");
    }

    [Theory]
    [InlineData("crumble 6 5 4")] // its floor goes away at the height of the seam
    [InlineData("plank 6 8 3")]   // he falls past it
    public void Nobody_hangs_on_the_seam_of_a_wall(string start)
    {
        // The two grounds meet at a height of 5 and make one wall at 10, from 2 up to 14. He
        // presses against it all the way down, and the joint must not catch him.
        using var arena = new Arena($"hero 7 8\nground 0 2 40 2\nground 10 5 4 3\nground 10 14 4 9\n{start}");
        arena.World.Press(KeyCode.Right);
        arena.World.Hold(KeyCode.Space, 0.1f); // it crumbles under whoever lands
        arena.World.RunUntil(() => HeightOf(arena.Hero) <= 2.01f, 4);
    }

    [Fact]
    public void A_broken_chest_offers_its_video_after_a_second_also_in_a_fight_and_from_afar()
    {
        using var arena = new Arena("hero 2 2\nground 0 2 40 2\nvideochest 10 2\nwave\n  wolf 14 2 idle");
        arena.World.Run(1);
        for (var hit = 0; hit < 2; hit++)
            Scenes.Roots.SelectMany(static root => root.AllBelow<AdsChest>()).Single().OnDamaged(DamageData3.Create(arena.Hero, 1, 0, Direction.Right));
        // Two hits have broken the chest. After 0.9 s there must be no video yet, and by 1.1 s it
        // has to have paused the game, though the hero is eight tiles away and the wolf alive.
        arena.World.Run(0.9f);
        Assert.False(MainGame.Instance!.Paused);
        arena.World.RunUntil(static () => MainGame.Instance!.Paused, 0.2f);
    }

    [Theory]
    [InlineData("hidden=Time hidden.delay=1", false, true)]
    [InlineData("hidden=Trigger hidden.box=\"9 6 2 6\"", false, true)]
    [InlineData("away=1", false, true)]
    [InlineData("asleep on=WaveStarted on.of=now on.delay=1", false, true)]
    [InlineData("on=WaveStarted on.of=now on.do=Deactive on.delay=1", true, false)]
    public void Ground_comes_and_goes_as_its_line_says(string options, bool before, bool after)
    {
        using var arena = new Arena($"hero 7 2\nground 0 2 40 2\nplank 12 5 3 {options}\nwave name=now\n  wolf 7 5 delay=9999");
        // Looks for contact boxes in the one tile under the plank's top, at its left end, where no
        // other piece lies.
        bool IsThere() => Contacts.In(new(12 * Tile, 4 * Tile, 13 * Tile, 5 * Tile), Cache.Colliders) > 0;
        arena.World.Run(0.1f);
        Assert.Equal(before, IsThere());
        arena.World.Hold(KeyCode.Right, 0.5f);
        // With the run before it this makes 2 s, longer than each delay of 1, and the run has led
        // him into the trigger box that begins at 9.
        arena.World.Run(1.5f);
        Assert.Equal(after, IsThere());
    }
}
