/*
 * Checks skills, dives, throws, dashes and landings of the heroes in small arenas described by
 * text. A test sets hero and levels before the arena is built, presses keys, lets the simulated
 * world run to a certain state and then looks at hero, enemies or the game's speed. BeginSkill,
 * Seize and Dash bring about the usual starting situations. Some tests call the hero's own methods
 * instead of keys, to reach a moment exactly. Where a test ends with a wait, its time limit is the
 * check.
 */
using WildFive.HeroStates;

namespace WildFive.Tests;

/// <summary>What the five can do besides the first hero's blows.</summary>
public sealed class HeroTests
{
    /// <summary>
    /// The idle wolf stands two tiles to the hero's right, near enough to walk into.
    /// </summary>
    private const string Ground = "hero 8 2\nground 0 2 40 2\nwave\n  wolf 10 2 idle";

    /// <summary>
    /// Read from the enum, so a new hero takes part in the tests that use this without being
    /// listed.
    /// </summary>
    public static TheoryData<PlayerType> Everybody => [.. Enum.GetValues<PlayerType>()];

    /// <summary>
    /// Returns an arena in which the skill has been running for about 0.4 seconds, at level 4. The
    /// caller disposes of it.
    /// </summary>
    private static Arena BeginSkill(PlayerType type, string pieces)
    {
        var arena = new Arena(pieces, prepare: () => (GamePrefs.PlayerType, GamePrefs.SpecialSkillLevel) = (type, 4));
        arena.World.Hold(KeyCode.Return, 0.05f);
        arena.World.Run(0.4f);
        return arena;
    }

    [Theory]
    [InlineData("plank 8 4 4")]
    [InlineData("plank 8 4 4 move=Vertical move.ahead=1")]
    [InlineData("plank 8 4 4 move=Horizontal move.ahead=1")]
    [InlineData("house 8 4 4 2")]
    [InlineData("block 8 4 4 2")]
    [InlineData("scenery 8 4 4 2")]
    [InlineData("tower 8 4 4 2")]
    [InlineData("slab 8 4 4 2")]
    [InlineData("beam 8 4 4")]
    [InlineData("ledge 8 4 4")]
    [InlineData("crumble 8 4 4")]
    [InlineData("wood 8 4 4 2")]
    public void Heroes_jump_onto_every_kind_of_ground(string piece)
    {
        using var arena = new Arena($"hero 4 2\nground 0 2 40 2\n{piece}");
        // Remembered so that landing back on the long ground cannot pass for landing on the piece.
        var (hero, ground) = (arena.Hero, arena.Hero.Platform);
        arena.World.Press(KeyCode.Right);
        // The piece begins at tile 8, so he takes off up to two tiles before it, still running.
        arena.World.RunUntil(() => hero.Node.Position.X > 6 * Configs.TileWidth, 3);
        arena.World.Hold(KeyCode.Space, 0.1f);
        arena.World.RunUntil(() => hero.IsGround, 2);
        arena.World.Release(KeyCode.Right);
        arena.World.Run(0.1f);
        Assert.True(hero.Standing && hero.Platform != ground);
        // His feet must be on the top as it is now, which matters for the planks that move.
        Assert.Equal(hero.Platform!.Top(), hero.Node.Position.Y, 0.01f);
    }

    [Theory]
    [MemberData(nameof(Everybody))]
    public void After_a_skill_the_game_runs_as_before_even_if_it_was_paused_and_the_ground_went_away(PlayerType type)
    {
        // He stands on a plank two tiles above the ground, so he has somewhere to fall when it is
        // destroyed.
        using var arena = BeginSkill(type, "hero 8 4\nplank 6 4 4\nground 0 2 40 2\nwave\n  wolf 14 2 idle");
        Assert.True(arena.Hero.Skilling && MainGame.Instance!.Speed < 1);
        arena.Hero.Platform!.Node.Destroy();
        MainGame.Instance.SetPauseGame(true);
        // Five seconds of pause must not use up the skill; afterwards it gets only four to end.
        arena.World.Run(5);
        Assert.True(arena.Hero.Skilling);
        MainGame.Instance.SetPauseGame(false);
        arena.World.RunUntil(() => !arena.Hero.Skilling, 4);
        arena.World.Run(2);
        Assert.True(arena.Hero is { Standing: true, Animator.Speed: 1 });
        // A skill slows the game and shows an overlay, so speed, clock and overlay all have to be
        // back.
        Assert.Equal((1, 1, false), (MainGame.Instance.Speed, Clock.Scale, MainGame.PlayerSpecialSkillOverlay!.Active));
    }

    [Fact]
    public void Who_gives_up_during_a_skill_does_not_hear_it_in_the_next_stage()
    {
        using var arena = BeginSkill(PlayerType.Clex, Ground);
        // Looks through the sound manager's own sources, because these are what could carry a
        // sound from one stage into the next.
        static bool Hums() => SoundManager.Instance.Node.All<SoundSource>().Any(static source => source.Clip == Sounds.ClexSkill && source.IsPlaying);
        arena.World.RunUntil(Hums, 2);
        MainGame.Instance!.SetPauseGame(true);
        // The stage is loaded again while the pause still holds the sound.
        Scenes.Load(Scenes.Current);
        arena.World.Run(1);
        // Ending a pause is the moment at which a sound that was merely held would be heard again,
        // so the new stage goes through one.
        MainGame.Instance!.SetPauseGame(true);
        MainGame.Instance.SetPauseGame(false);
        Assert.False(Hums());
    }

    [Theory]
    [MemberData(nameof(Everybody))]
    public void A_stage_that_is_won_during_a_skill_ends_like_any_other(PlayerType type)
    {
        using var arena = BeginSkill(type, "hero 8 2\nground 0 2 40 2\nwave\n  wolf 14 2 idle");
        Assert.True(arena.Hero.Skilling);
        // Sent by hand, so the stage ends in the middle of the skill although the wolf is alive.
        Messenger.Broadcast(EventID.StageFinished);
        arena.World.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 20);
        Assert.Equal((1, 1, false), (MainGame.Instance!.Speed, Clock.Scale, MainGame.PlayerSpecialSkillOverlay!.Active));
    }

    [Fact]
    public void Who_dashes_as_the_stage_ends_stands_then()
    {
        using var arena = new Arena("hero 2 2\nground 0 2 40 2", prepare: static () => GamePrefs.RunAttackLevel = 2);
        var (world, hero) = (arena.World, arena.Hero);
        // A tap followed by a press that is held makes him run instead of walk.
        world.Hold(KeyCode.Right, 0.05f);
        world.Press(KeyCode.Right);
        world.RunUntil(() => hero.Running, 0.2f);
        world.Hold(KeyCode.J, 0.05f);
        Assert.True(hero.RunAttacking);
        // The order is that of an ending stage: first the keys stop counting, then the hero is
        // told. No frame runs in between, so he must stand at once.
        PlayerController.Instance.SetActive(false);
        hero.OnGameEnded();
        Assert.True(hero.Standing);
    }

    /// <summary>
    /// The number is how long the jump key is held before Return is pressed. After 0.1 seconds the
    /// landing is too far off and the wish is forgotten; after 0.4 it is near enough to be kept.
    /// </summary>
    [Theory]
    [InlineData(0.1f, false)]
    [InlineData(0.4f, true)]
    public void A_skill_wished_for_shortly_before_he_lands_comes_then(float pause, bool comes)
    {
        using var arena = new Arena(Ground, prepare: static () => GamePrefs.SpecialSkillLevel = 1);
        arena.World.Hold(KeyCode.Space, pause);
        arena.World.Hold(KeyCode.Return, 0.05f);
        arena.World.RunUntil(() => arena.Hero.IsGround, 1);
        Assert.Equal(comes, arena.Hero.Skilling);
    }

    [Theory]
    [InlineData(KeyCode.J, PlayerState.RunAttack)]
    [InlineData(KeyCode.Space, PlayerState.JumpUp)]
    [InlineData(KeyCode.Return, PlayerState.Skill)]
    public void Whoever_lands_running_does_what_was_pressed_just_before(KeyCode key, PlayerState deed)
    {
        using var arena = new Arena("hero 2 2\nground 0 2 40 2",
            prepare: static () => (GamePrefs.DoubleJumpLevel, GamePrefs.RunAttackLevel, GamePrefs.SpecialSkillLevel) = (0, 2, 1));
        var (world, hero) = (arena.World, arena.Hero);
        world.Hold(KeyCode.Right, 0.05f);
        world.Press(KeyCode.Right);
        world.RunUntil(() => hero.Running, 0.2f);
        world.Hold(KeyCode.Space, 0.1f);
        // Falling and less than 0.6 above the ground, he gets the key before he lands, and must
        // act on it when he does.
        world.RunUntil(() => hero.MovingDown && hero.Height < 0.6f, 1);
        world.Hold(key, 0.05f);
        world.Run(0.1f);
        Assert.Equal(deed, hero.CurrentState);
    }

    [Theory]
    [MemberData(nameof(Everybody))]
    public void Both_dives_of_a_jump_hit_the_same_foe(PlayerType type)
    {
        // The dives together must not exceed the wolf's health, or the sum below could not be
        // reached; hence the higher level.
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  wolf 10.5 2 level=3 idle",
            prepare: () => (GamePrefs.PlayerType, GamePrefs.AirAttackLevel) = (type, 3));
        var (world, hero) = (arena.World, arena.Hero);
        world.RunUntil(static () => Arena.Enemies.Count > 0, 1);
        var wolf = Arena.Enemies[0];
        world.Hold(KeyCode.Space, 0.25f);
        world.Hold(KeyCode.J, 0.05f);
        // The first hit throws him back up, and the second press has to come during that hop.
        world.RunUntil(() => hero.CurrentState == PlayerState.AirBackward, 0.5f);
        world.Hold(KeyCode.J, 0.05f);
        world.RunUntil(() => hero.IsGround, 1);
        // The exact sum shows that every hit landed once; a missed dive would give less and a
        // repeated hit more.
        Assert.Equal(hero.AirAttackHits.Sum(static hit => hit.Damage), wolf.TotalHp - wolf.Hp);
    }

    [Fact]
    public void One_press_in_a_hop_off_a_foe_brings_one_dive_and_no_blow_after_it()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2");
        var (world, hero) = (arena.World, arena.Hero);
        world.Hold(KeyCode.Space, 0.15f);
        // Called directly, so the hop needs no foe, and nobody is there to be struck by the dive.
        hero.OnAirBackward();
        world.Run(0.15f);
        world.Hold(KeyCode.J, 0.05f);
        world.RunUntil(() => hero.CurrentState == PlayerState.AirAttack, 0.4f);
        world.RunUntil(() => hero.IsGround, 0.4f);
        // A press that was used for the dive and then once more on landing would leave him
        // striking here.
        Assert.True(hero.Standing);
    }

    [Fact]
    public void A_jump_wished_for_in_a_hop_off_a_foe_comes_as_soon_as_he_falls()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2");
        var (world, hero) = (arena.World, arena.Hero);
        world.Hold(KeyCode.Space, 0.15f);
        hero.OnAirBackward();
        // Pressed as the hop begins, when he is still rising, so it has to be remembered.
        world.Hold(KeyCode.Space, 0.05f);
        // The spent double jump tells this jump in the air apart from a first one off the ground.
        world.RunUntil(() => hero is { CurrentState: PlayerState.JumpUp, IsAir: true, DoubleJumpEnabled: false }, 0.3f);
    }

    /// <summary>
    /// The first case kills him by damage, the second throws him down by force alone.
    /// </summary>
    [Theory]
    [InlineData(1000, 1, PlayerState.Die)]
    [InlineData(1, 99, PlayerState.FallDown)]
    public void Struck_down_as_he_hops_off_a_foe_he_does_not_dive_again(int damage, int force, PlayerState end)
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2");
        var (world, hero) = (arena.World, arena.Hero);
        world.Hold(KeyCode.Space, 0.3f);
        hero.OnAirBackward();
        // The wish for a dive is still open when the blow comes, and the blow has to wipe it out.
        world.Hold(KeyCode.J, 0.05f);
        hero.OnDamaged(null, damage, force, HDirection.Left);
        world.Run(1.5f);
        Assert.Equal(end, hero.CurrentState);
    }

    [Fact]
    public void Fire_for_nobody_bursts_on_the_ground_and_never_inside_it()
    {
        // Three layers of ground lie above one another and he stands on the highest. No enemy is
        // there to be aimed at.
        using var arena = new Arena("hero 9 6\nground 0 2 40 2\nground 0 4 40 2\nground 0 6 40 2", prepare: static () => GamePrefs.SpecialSkillLevel = 4);
        arena.World.Hold(KeyCode.Return, 0.05f);
        arena.World.RunUntil(static () => Scenes.Find<FireBullet>() != null, 3);
        // The list is made while the balls are flying and keeps them after they are gone, so their
        // last places can still be read.
        var fire = Scenes.Roots.SelectMany(static root => root.AllBelow<FireBullet>()).ToList();
        arena.World.RunUntil(() => fire.All(static ball => !ball.Exists()), 3);
        Assert.Equal(3, fire.Count);
        // The highest ground is at 6 tiles; a ball that sank through would end nearer to 4 or 2.
        Assert.All(fire, static ball => Assert.InRange(ball.Node.Position.Y / Configs.TileHeight, 5.9f, 6.1f));
    }

    [Fact]
    public void A_skill_needs_all_its_mana()
    {
        using var arena = new Arena(Ground, prepare: static () => GamePrefs.SpecialSkillLevel = 1);
        // One point short, the nearest case that must still be refused.
        arena.Hero.Mana = arena.Hero.Config.SkillMana - 1;
        arena.World.Hold(KeyCode.Return, 0.1f);
        Assert.False(arena.Hero.Skilling);
    }

    [Theory]
    [InlineData("")]
    [InlineData(" move=Horizontal move.ahead=3 move.speed=2")]
    [InlineData(" move=Vertical move.ahead=3 move.speed=2")]
    public void Walking_into_an_enemy_seizes_him_and_a_direction_throws_him_at_others(string movement)
    {
        // The movement is added to the ground's own line, so hero and wolves ride on it. The
        // second wolf, at tile 12, stands in the way of the throw.
        using var arena = new Arena($"{Ground.Replace("40 2", $"40 2{movement}")}\n  wolf 12 2 idle", prepare: static () => GamePrefs.HoldThrowLevel = 1);
        var enemy = Seize(arena);
        // Seize has let go of the key, and this short wait makes the next press a new direction.
        arena.World.Run(0.05f);
        arena.World.Hold(KeyCode.Right, 0.05f);
        arena.World.Run(1);
        Assert.True(enemy.Hp < enemy.TotalHp);
        Assert.True(enemy.Node.Position.X > arena.Hero.Node.Position.X + 1.5f);
        // The thrown wolf is hurt and so is the one he was thrown at.
        Assert.All(Arena.Enemies, static foe => Assert.True(foe.Hp < foe.TotalHp));
    }

    /// <summary>
    /// Two moments of the same throw, with the enemy off the ground in both.
    /// </summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.2f)]
    public void Thrown_off_his_feet_in_a_throw_he_lets_go_of_the_enemy(float time)
    {
        using var arena = new Arena(Ground, prepare: static () => GamePrefs.HoldThrowLevel = 1);
        var enemy = Seize(arena);
        arena.World.Hold(KeyCode.Left, time);
        Assert.Equal(HeroStates.PlayerState.Throw, arena.Hero.CurrentState);
        Assert.True(enemy.IsAir);
        // Knocks him down directly in mid-throw, so the throw never reaches its normal end.
        arena.Hero.OnFallDown(-1);
        arena.World.Run(1);
        // The enemy must be fully free again: on the ground, no longer held, and with a collider
        // that works.
        Assert.True(arena.Hero.GrabbedEnemy == null && enemy is { IsGround: true, Collider.Enabled: true });
    }

    [Theory]
    [InlineData(PlayerType.Alex, "bird 10 3")]
    [InlineData(PlayerType.Clex, "wolf 10 2 idle")]
    public void Whom_he_has_thrown_is_seen_behind_him_again(PlayerType type, string foe)
    {
        using var arena = new Arena($"hero 8 2\nground 0 2 40 2\nwave\n  {foe}", prepare: () => (GamePrefs.PlayerType, GamePrefs.HoldThrowLevel) = (type, 1));
        // The list pattern asks for exactly one enemy, and one that can already be seized.
        arena.World.RunUntil(static () => Arena.Enemies is [{ CanBeGrabbed: true }], 3);
        var enemy = Arena.Enemies[0];
        // Enough health to outlive the throw, as the dead could not be compared afterwards.
        enemy.HPComponent.Construct(1000, -1);
        // Seized directly, because a bird in the air cannot be relied on to be walked into.
        arena.Hero.Grab(enemy, 0, 0);
        arena.World.Run(0.05f);
        arena.World.Hold(KeyCode.Left, 0.05f);
        // A higher order is drawn in front. During the throw the enemy passes before the hero, and
        // two seconds later he has to be behind him again.
        Assert.True(enemy.SortingOrder > arena.Hero.SortingOrder);
        arena.World.Run(2);
        Assert.True(enemy.SortingOrder < arena.Hero.SortingOrder);
    }

    [Fact]
    public void Who_is_seized_on_a_step_above_him_and_thrown_comes_down()
    {
        // The right part of the ground is 1.3 tiles higher and begins at tile 10, with the wolf at
        // its edge.
        using var arena = new Arena("hero 8 2\nground 0 2 10 2\nground 10 3.3 30 1.3\nwave\n  wolf 10 3.3 idle", prepare: static () => GamePrefs.HoldThrowLevel = 1);
        arena.World.RunUntil(static () => Arena.Enemies.Count > 0, 3);
        // Moved slightly out over the edge, so that the hero can reach him from below.
        Arena.Enemies[0].Node.SetPositionX(9.9f * Configs.TileWidth);
        var enemy = Seize(arena);
        arena.World.Run(0.1f);
        arena.World.Hold(KeyCode.Left, 0.05f);
        arena.World.Run(2);
        // The height of the lower ground. Had he kept the level on which he was seized, he would
        // be at 3.3 tiles.
        Assert.Equal(2 * Configs.TileHeight, enemy.Node.Position.Y, 0.02f);
    }

    [Fact]
    public void He_goes_where_the_stage_sends_him_though_a_direction_is_held()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2");
        var (hero, arrivals) = (arena.Hero, 0);
        // Held to the end of the test, so both journeys run against a key that would carry him
        // further.
        arena.World.Press(KeyCode.Right);
        arena.World.Run(0.2f);
        hero.RunTo(18, () => arrivals++);
        // Waits for exactly one arrival, so a callback that came twice at once would not pass.
        arena.World.RunUntil(() => arrivals == 1, 5);
        Assert.Equal(18, hero.Node.Position.X, 0.1f);
        // The key may move him on in this time, so the jump starts from wherever he is then, not
        // from 18.
        arena.World.Run(0.2f);
        hero.JumpTo(hero.Node.Position with { X = 22 }, () => arrivals++);
        arena.World.RunUntil(() => arrivals == 2, 5);
        Assert.Equal(22, hero.Node.Position.X, 0.1f);
    }

    [Theory]
    [InlineData(KeyCode.Left)]
    [InlineData(KeyCode.Right)]
    public void The_laser_never_points_into_the_ground(KeyCode way)
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2", prepare: static () => GamePrefs.PlayerType = PlayerType.Clex);
        // A short tap turns him to the side from which the laser will start.
        arena.World.Hold(way, 0.1f);
        arena.World.Hold(KeyCode.Return, 0.05f);
        var (frames, lowest) = (0, 0f);
        // The limit of 1200 frames keeps the loop from running for ever if the skill does not end.
        for (var frame = 0; frame < 20 * 60 && arena.Hero.Skilling; frame++)
        {
            arena.World.Frame();
            // The skill also has frames without a laser, and these say nothing about its
            // direction.
            if (Scenes.Find<HeroStates.ClexLaserController>() is not { Node.Active: true } laser) continue;
            frames++;
            // The sine is negative for any direction below the horizontal, whether to the left or
            // to the right: 0 and 180 degrees both give about 0, while -10 and 190 both give about
            // -0.17.
            lowest = Math.Min(lowest, MathF.Sin(float.DegreesToRadians(laser.Node.Angle)));
        }
        // Without enough frames the lowest value would keep its starting 0 and the next check
        // would pass untested.
        Assert.True(frames > 30);
        Assert.InRange(lowest, -0.01f, 1);
    }

    [Fact]
    public void Who_fell_off_a_narrow_ledge_comes_back_onto_it_and_stays_there()
    {
        // The ledge is one tile wide, from 8 to 9, and he stands in its middle with nothing beside
        // it until tile 16.
        using var arena = new Arena("hero 8.5 2\nground 8 2 1 2\nground 16 2 24 2");
        arena.World.Hold(KeyCode.Right, 0.5f);
        arena.World.RunUntil(() => arena.Hero.Died, 5);
        arena.World.Run(2);
        MainGame.Instance!.OnRevive();
        // Long enough to see him slide or fall off again after the revival.
        arena.World.Run(3);
        Assert.True(arena.Hero is { Died: false, IsGround: true });
    }

    [Theory]
    [InlineData(PlayerType.Alex, 1.8f)]
    [InlineData(PlayerType.Elex, 2.3f)]
    public void A_blow_hits_as_far_as_it_is_drawn(PlayerType type, float way)
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  wolf 12 2 idle", prepare: () => GamePrefs.PlayerType = type);
        arena.World.Run(0.2f);
        var wolf = Arena.Enemies[0];
        // Measured in world units from the hero, not in tiles, and set after the arena has settled
        // so that the distance is exact at the blow.
        wolf.Node.SetPositionX(arena.Hero.Node.Position.X + way);
        arena.World.Hold(KeyCode.J, 0.05f);
        arena.World.RunUntil(() => wolf.Hp < wolf.TotalHp, 0.3f);
    }

    [Fact]
    public void Flex_dashes_at_an_enemy_and_slams_him_down()
    {
        using var arena = new Arena(Ground, prepare: static () => GamePrefs.PlayerType = PlayerType.Flex);
        var hero = arena.Hero;
        // Gives him a run-up, as from tile 8 he would be at the wolf too soon.
        hero.Node.Position = hero.Node.Position with { X = 1 };
        arena.World.Hold(KeyCode.Right, 0.05f);
        arena.World.Press(KeyCode.Right);
        // The gap is measured between their facing sides, so the dash starts less than one unit
        // away.
        arena.World.RunUntil(() => hero.Running && Arena.Enemies[0].ColliderLeft - hero.ColliderRight < 1, 3);
        arena.World.Hold(KeyCode.J, 0.2f);
        Assert.Equal(HeroStates.PlayerState.SmashDown, hero.CurrentState);
        arena.World.Run(0.5f);
        Assert.True(Arena.Enemies[0].Hp < Arena.Enemies[0].TotalHp);
    }

    [Fact]
    public void Whom_Flex_slams_down_no_wall_draws_back()
    {
        // The wall is shifted by 0.2 tiles each time, since whether it catches the enemy depends
        // on where he comes down.
        for (var wall = 10.2f; wall < 11; wall += 0.2f)
        {
            using var arena = new Arena($"hero 10 2\nground 0 2 40 2\nground {wall} 13 2 8\nwave\n  wolf 13 2 idle",
                prepare: static () => GamePrefs.PlayerType = PlayerType.Flex);
            arena.World.Run(0.3f);
            arena.World.Hold(KeyCode.Right, 0.05f);
            arena.World.Press(KeyCode.Right);
            arena.World.Run(0.05f);
            arena.World.Hold(KeyCode.J, 0.1f);
            Assert.Equal(HeroStates.PlayerState.SmashDown, arena.Hero.CurrentState);
            for (var frame = 0; frame < 90; frame++)
            {
                var x = Arena.Enemies[0].Node.Position.X;
                arena.World.Frame();
                // Being slammed moves him a little in each frame; more than one unit in a single
                // frame would be a leap caused by the wall.
                Assert.InRange(Arena.Enemies[0].Node.Position.X, x - 1, x + 1);
            }
        }
    }

    /// <summary>
    /// Presses keys at random for a long time among enemies, a plank and spikes, and then demands
    /// that the hero comes to rest. It looks for states that no key and no end of a movement leads
    /// out of.
    /// </summary>
    [Theory]
    [MemberData(nameof(Everybody))]
    public void Whatever_is_pressed_everybody_comes_to_rest_again(PlayerType type)
    {
        const string Foes = "\nwave\n  wolf 14 2\n  monkey 18 2 level=3\n  puss 22 2\n  fox 26 2\n  crimsonbull 40 2 level=2";
        // The wave is written twenty times, so that enemies do not run out during the 400 presses.
        using var arena = new Arena("hero 8 2\nground 0 2 60 2\nplank 12 5 6\nspikes 30 3 4" + string.Concat(Enumerable.Repeat(Foes, 20)), 60,
            () => (GamePrefs.PlayerType, GamePrefs.RunAttackLevel, GamePrefs.HoldThrowLevel, GamePrefs.ShootingAttackLevel,
                GamePrefs.SpecialSkillLevel) = (type, 3, 3, 5, 4));
        // Built from the hero's number, not from the time of day.
        var dice = new Dice((int)type);
        // J stands here twice, which makes a blow likelier than any other single key.
        KeyCode[] keys = [KeyCode.Left, KeyCode.Right, KeyCode.J, KeyCode.J, KeyCode.Space, KeyCode.Return];
        for (var press = 0; press < 400; press++)
        {
            // Health is filled up before each press, so that he spends the test acting rather than
            // dead.
            arena.Hero.HPCmp.Count = 1000;
            // Mana and shots change every 20 presses, so he meets all combinations but one. Press
            // 0 gives both, 20 neither, 40 only shots and 100 only mana.
            if (press % 20 == 0) (arena.Hero.ManaCmp.Count, arena.Hero.Ammo) = (press % 100 == 0 ? 12 : 0, press % 40 == 0 ? 5 : 0);
            // Random keys would rarely make a dash, so every eighth press adds one, to the left at
            // 0 and to the right at 8.
            if (press % 8 == 0) Dash(arena.World, press % 16 == 0 ? KeyCode.Left : KeyCode.Right);
            if (arena.Hero.Died) arena.Hero.OnRevive(null);
            arena.World.Hold(keys[dice.Whole(0, keys.Length)], dice.Between(0.02f, 0.5f));
            arena.World.Run(dice.Between(0.02f, 0.2f));
        }
        // Death counts as rest, and so does a place over the spikes, where he could not stand
        // still.
        arena.World.RunUntil(() => arena.Hero.Standing || arena.Hero.Died || IsOver(Scenes.Find<ObstacleBehaviour>()!, arena.Hero), 10);
    }

    // Spikes throw him up for ever.
    private static bool IsOver(Component place, Player hero) => place.Node.Get<ContactBox>()!.Bounds is var box
        && hero.ColliderRight > box.Left && hero.ColliderLeft < box.Right;

    /// <summary>
    /// Walks to the right until he holds someone, for at most three seconds. It releases the key,
    /// so that a direction pressed later is a new one and throws. An enemy must stand to the right,
    /// and throwing must be available.
    /// </summary>
    private static Enemy Seize(Arena arena)
    {
        arena.World.Press(KeyCode.Right);
        arena.World.RunUntil(() => arena.Hero.GrabbedEnemy != null, 3);
        arena.World.Release(KeyCode.Right);
        return arena.Hero.GrabbedEnemy!;
    }

    /// <summary>
    /// A tap and a second press make him run, 0.3 seconds give him speed, and J then strikes out of
    /// the run. The direction is released only after the blow.
    /// </summary>
    private static void Dash(World world, KeyCode way)
    {
        world.Hold(way, 0.05f);
        world.Press(way);
        world.Run(0.3f);
        world.Hold(KeyCode.J, 0.05f);
        world.Release(way);
    }
}
