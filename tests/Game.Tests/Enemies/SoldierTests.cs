/*
 * Plays short scenes in a simulated world to pin down how enemies, above all soldiers, chase,
 * strike, fall, burn, die and come back to a hero they have lost. Each test builds an Arena from
 * lines of stage text, lets the world run and then looks at the hero, the enemies or the arrow
 * that leads to them. The text counts in tiles, while nodes use world units, so code that places
 * or compares nodes multiplies by Configs.TileWidth or Configs.TileHeight. Enemies come in only
 * while the world runs, so a scene must run a little before it touches one.
 */
namespace WildFive.Tests;

public sealed class SoldierTests
{
    /// <summary>
    /// Looks up the first of the list anew at each use. It throws while nobody has spawned, and
    /// once the first is removed it means somebody else, so a test that must hold on to one enemy
    /// keeps him in a local.
    /// </summary>
    private static Enemy Enemy => Arena.Enemies[0];

    [Theory]
    [InlineData("wolf 14 2")]
    [InlineData("monkey 15 2")]
    [InlineData("monkey 15 2 level=3")]
    [InlineData("puss 14 2")]
    [InlineData("fox 14 2")]
    [InlineData("crimsonbull 14 2")]
    public void Every_kind_finds_a_hero_who_stands_still_and_hurts_him(string soldier)
    {
        using var arena = new Arena($"hero 8 2\nground 0 2 40 2\nwave\n  {soldier}");
        // The wait is the whole check: the hero gets no input, so only the soldier coming to him
        // can lower his Hp within the limit of 15.
        arena.World.RunUntil(() => arena.Hero.Hp < arena.Hero.TotalHp, 15);
    }

    [Theory]
    [InlineData("wolf 6 2 right")]
    [InlineData("puss 6.8 2 right")]
    public void Who_appears_beside_the_hero_leaves_him_half_a_second(string enemy)
    {
        using var arena = new Arena($"hero 8 2\nground 0 2 40 2\nwave\n  {enemy} delay=2");
        arena.World.RunUntil(static () => Arena.Enemies.Count > 0, 3);
        // The clock starts when the enemy is in the list, not when the delay begins, and 0.48
        // stays just short of the half second he has to grant.
        arena.World.Run(0.48f);
        Assert.Equal(arena.Hero.TotalHp, arena.Hero.Hp);
    }

    [Theory]
    [InlineData("hero 14 2\nground 0 2 16 2\nground 18 2 22 2\nwave\n  wolf 20 2")] // over a gap
    [InlineData("hero 14 2\nground 0 2 16 2\nground 16 2 24 2\nwave\n  wolf 20 2")] // where it only goes on
    [InlineData("hero 14 2\nground 0 2 16 2\nground 16 4 24 4\nwave\n  wolf 20 4")] // down a step
    [InlineData("hero 14 4\nground 0 4 16 4\nground 16 2 24 2\nwave\n  wolf 20 2")] // up a step
    [InlineData("hero 14 5\nground 0 2 40 2\nplank 12 5 5\nwave\n  wolf 20 2")]      // onto a plank
    [InlineData("hero 14 3\nground 0 2 40 2\nground 12 3 10 1\nwave\n  fox 9 2 right")] // who could also roll
    [InlineData("hero 10 2\nground 0 2 40 2\nground 14 4 4 2\nspikes 12 3 2\nwave\n  wolf 16 4")] // past spikes
    public void He_follows_the_hero_from_platform_to_platform(string pieces)
    {
        using var arena = new Arena(pieces);
        // The list pattern matches exactly one enemy, so the condition is false until he has
        // spawned and would stay false if the scene held a second one. Add no other enemy to these
        // rows.
        arena.World.RunUntil(static () => Arena.Enemies is [{ IsPlayerOnSamePlatform: true }], 15);
    }

    [Theory]
    [InlineData("wolf 20 5")]
    [InlineData("wolf 20 6")]
    [InlineData("monkey 20 6")]
    [InlineData("fox 20 6")]
    [InlineData("fox 20 9")]
    [InlineData("monkey 20 9")]
    [InlineData("crimsonbull 20 9")]
    public void From_his_plank_he_sees_the_hero_below_and_comes_down(string soldier)
    {
        // The last character of the row is also the height of the plank, so a row must end in a
        // height of one digit: "wolf 20 5" gives a plank from 18.5 to 21.5 at height 5, with the
        // hero straight below its middle.
        using var arena = new Arena($"hero 20 2\nground 0 2 40 2\nplank 18.5 {soldier[^1]} 3\nwave\n  {soldier}");
        arena.World.RunUntil(static () => Arena.Enemies is [{ IsPlayerOnSamePlatform: true }], 8);
    }

    [Fact]
    public void Through_a_gap_little_wider_than_he_is_he_comes_down()
    {
        // The planks cover 14 to 20 and 21 to 27, which leaves a gap of one tile with the hero
        // under the middle of it.
        using var arena = new Arena("hero 20.5 2\nground 0 2 40 2\nplank 14 6 6\nplank 21 6 6\nwave\n  wolf 18 6");
        arena.World.RunUntil(static () => Arena.Enemies is [{ IsPlayerOnSamePlatform: true }], 8);
    }

    [Fact]
    public void From_a_plank_that_moves_along_under_him_he_comes_down_as_well()
    {
        using var arena = new Arena("hero 20 2\nground 0 2 40 2\nplank 17 4 4 move=Horizontal move.ahead=3 move.speed=2\nwave\n  wolf 18 4");
        arena.World.RunUntil(static () => Arena.Enemies is [{ IsPlayerOnSamePlatform: true }], 20);
    }

    [Fact]
    public void Who_is_stopped_on_his_way_never_arrives()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  wolf 20 2 idle\n  bird 30 5");
        arena.World.Run(0.8f);
        var arrived = 0;
        // The hero, the walking soldier and the bird go through the same steps, since HMoveBy and
        // StopMove are called on them as entities.
        foreach (var walker in (Entity[])[arena.Hero, .. Arena.Enemies])
        {
            // The callback may run only when a move is completed. Each move is stopped after 0.1,
            // and the world then runs on for another 0.1 so that a callback left behind would
            // still be counted.
            walker.HMoveBy(1, 2, HDirection.Right, () => arrived++);
            arena.World.Run(0.1f);
            walker.StopMove();
            arena.World.Run(0.1f);
        }
        Assert.Equal(0, arrived);
    }

    [Fact]
    public void Whom_the_hero_left_by_a_jump_off_the_very_edge_looks_for_him_there()
    {
        // The upper ground ends at 4 + 16 = 20 and the hero stands at 19.8, so a short jump with
        // the right key down carries him over the edge to the ground four tiles lower.
        using var arena = new Arena("hero 19.8 6\nground 0 2 60 2\nground 4 6 16 6\nwave\n  wolf 13 6");
        // He has to be chasing before the hero leaps, otherwise a later search would not prove
        // that he lost sight of somebody he was after.
        arena.World.RunUntil(static () => Arena.Enemies.Count > 0 && Enemy.AnimationTrigger == TriggerHelper.Chase, 5);
        arena.World.Hold(KeyCode.Space, 0.05f);
        arena.World.Press(KeyCode.Right);
        arena.World.RunUntil(static () => Enemy.AnimationTrigger == TriggerHelper.Search, 3);
    }

    [Fact]
    public void Behind_a_rock_on_their_ground_he_waits_for_the_hero()
    {
        using var arena = new Arena("hero 14.7 2\nground 0 2 40 2\nground 11 4 2 2\nwave\n  wolf 9 2 right");
        arena.World.Run(10);
        // The rock stands on the one ground that both share, so they count as being on the same
        // platform although he can't reach the hero. He must go on chasing and yet keep his right
        // side short of the rock, which begins at 11.
        Assert.True(Enemy is { ChaseActivated: true, IsPlayerOnSamePlatform: true });
        Assert.True(Enemy.ColliderRight < 11 * Configs.TileWidth);
    }

    /// <summary>
    /// The two rows mirror each other about the bull at 20: the walls begin 0.8 to his right and
    /// end 0.8 to his left (16.2 + 3 = 19.2), and the hero comes from 2.5 tiles away on the open
    /// side.
    /// </summary>
    [Theory]
    [InlineData("hero 17.5 2\nground 0 2 40 2\nground 20.8 5 3 3\nwave\n  crimsonbull 20 2 idle", KeyCode.Right)]
    [InlineData("hero 22.5 2\nground 0 2 40 2\nground 16.2 5 3 3\nwave\n  crimsonbull 20 2 idle right", KeyCode.Left)]
    public void With_his_back_to_a_wall_he_can_strike_whoever_touches_him(string pieces, KeyCode way)
    {
        using var arena = new Arena(pieces);
        arena.World.Press(way);
        // The distance is in world units, and the hero keeps walking until it falls below 1.201.
        // CanAttack is asked at that very moment, before the bull has had time to move.
        arena.World.RunUntil(() => Arena.Enemies is [var bull] && Math.Abs(arena.Hero.Node.Position.X - bull.Node.Position.X) < 1.201f, 2);
        Assert.True(((Soldier)Enemy).CanAttack());
    }

    [Fact]
    public void The_last_of_a_wave_comes_from_wherever_he_is()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nplank 16 8 4\nplank 20 5 3\nwave\n  wolf 9 2 idle\n  wolf 17 8 idle");
        arena.World.Run(3);
        var above = Arena.Enemies.MaxBy(static enemy => enemy.Node.Position.Y)!;
        // First he must still be up on his plank after 3 seconds, because the hero's wolf below is
        // alive. Only then does the death of the other make him the last one, and his coming down
        // can be put down to that.
        Assert.Equal(8 * Configs.TileHeight, above.Node.Position.Y, 0.1f);
        Arena.Enemies.Single(enemy => enemy != above).OnDamaged(arena.Hero, 1000, 0, HDirection.Right);
        arena.World.RunUntil(() => Math.Abs(above.Node.Position.X - arena.Hero.Node.Position.X) < 2, 10);
    }

    [Theory]
    [InlineData("wolf 2 12 idle")]
    [InlineData("bird 3 14")]
    public void Whom_nobody_has_seen_comes_to_a_hero_before_the_closed_way_on(string foe)
    {
        using var arena = new Arena($"hero 8 2\nground 0 2 60 2\nground 0 12 4 2\nwave\n  {foe}", width: 60);
        arena.World.RunUntil(static () => Arena.Enemies.Count > 0, 3);
        // Moving the hero to 58 of 60 tiles leaves the foe far behind without his ever having been
        // near. The check after 3 seconds shows that he doesn't come by himself before the hero
        // pushes against the end of the stage.
        arena.Hero.Node.SetPositionX(58 * Configs.TileWidth);
        arena.World.Run(3);
        Assert.True(Enemy.IsOutOfActiveWindow);
        arena.World.Hold(KeyCode.Right, 1);
        arena.World.RunUntil(static () => Enemy.IsInNormalWindow, 30);
    }

    [Theory]
    [InlineData("plank 48 12 4\nwave\n  wolf 50 12", 2)]
    [InlineData("plank 48 12 4\nwave\n  monkey 50 12", 2)]
    [InlineData("ground 54 7.6 6 7.6\nwave\n  wolf 50 2", 7.6f)] // only his ears show, and no leap is so high
    public void Nobody_waits_in_the_edge_of_the_picture_for_a_hero_before_the_closed_way_on(string pieces, float height)
    {
        using var arena = new Arena($"hero 8 2\nground 0 2 60 2\n{pieces}", width: 60);
        arena.World.RunUntil(static () => Arena.Enemies.Count > 0, 3);
        // The hero is set at the height of what he shall stand on: 2 for the ground, 7.6 for the
        // block in the last row. The soldier has to reach that same platform, so coming into view
        // is not enough.
        arena.Hero.Node.SetPositionXY(58 * Configs.TileWidth, height * Configs.TileHeight);
        arena.World.Hold(KeyCode.Right, 1);
        arena.World.RunUntil(static () => Enemy.IsPlayerOnSamePlatform, 15);
    }

    [Theory]
    [InlineData("wolf", 10)] // no leap is so high
    [InlineData("crimsonbull", 10)]
    [InlineData("monkey", 2)] // nor so wide
    public void Left_behind_out_of_sight_he_comes_out_of_a_cloud_beside_the_hero(string soldier, int height)
    {
        // The grounds end at 12 and begin again at 48, a gap of 36 tiles. For the monkey both lie
        // at height 2, so there the width alone has to cut him off.
        using var arena = new Arena($"hero 4 2\nground 0 2 12 2\nground 48 {height} 32 {height}\nwave\n  {soldier} 8 2 idle", width: 80);
        arena.World.RunUntil(static () => Arena.Enemies.Count > 0, 3);
        // The lost point marks him: when he turns up beside the hero, Hp must still be TotalHp -
        // 1, which shows that the same soldier came with his wounds and not a fresh one.
        Enemy.OnDamaged(arena.Hero, 1, 0, HDirection.Right);
        ((Soldier)Enemy).OnChase(false);
        // The extra 0.1 puts the hero just above the ground, so that he lands on it instead of
        // starting inside it.
        arena.Hero.Node.SetPositionXY(60 * Configs.TileWidth, height * Configs.TileHeight + 0.1f);
        arena.World.Run(5);
        // After 5 seconds he must still be away, so he may not appear at once; the next wait gives
        // him 9 more.
        Assert.True(Enemy.IsOutOfActiveWindow);
        arena.World.RunUntil(static () => Enemy.IsPlayerOnSamePlatform, 9);
        Assert.Equal(Enemy.TotalHp - 1, Enemy.Hp);
        arena.World.RunUntil(() => arena.Hero.Hp < arena.Hero.TotalHp, 15);
    }

    [Fact]
    public void Of_two_left_behind_each_comes_to_a_place_of_his_own_whatever_crawls_there()
    {
        using var arena = new Arena("hero 4 2\nground 0 2 12 2\nground 58 10 6 10\nsnail 62.9 10\nwave\n  wolf 8 2 idle\n  wolf 10 2 idle", width: 80);
        arena.World.RunUntil(static () => Arena.Enemies.Count == 3, 3);
        arena.Hero.Node.SetPositionXY(60 * Configs.TileWidth, 10 * Configs.TileHeight + 0.1f);
        arena.World.Run(1);
        // The snail is one of the three in the list but no Soldier, so the filter leaves the two
        // wolves that are compared below.
        Soldier[] wolves = [.. Arena.Enemies.OfType<Soldier>()];
        foreach (var wolf in wolves) wolf.OnChase(false);
        arena.World.RunUntil(() => wolves.All(static wolf => wolf.IsPlayerOnSamePlatform), 15);
        // Both have reached the hero's platform by now, and places less than half a tile apart
        // would mean that they came out on the same spot.
        Assert.True(Math.Abs(wolves[0].Node.Position.X - wolves[1].Node.Position.X) > Configs.TileWidth / 2);
    }

    [Fact]
    public void Left_behind_where_a_way_leads_to_the_hero_he_comes_on_foot()
    {
        using var arena = new Arena("hero 12 2\nground 0 2 80 2\nwave\n  wolf 8 2 right", width: 80);
        arena.World.RunUntil(static () => Arena.Enemies is [{ ChaseActivated: true }], 3);
        arena.Hero.Node.SetPositionX(34 * Configs.TileWidth);
        var x = Enemy.Node.Position.X;
        // The condition also checks the way he takes: between two looks he may move by at most 1
        // unit, so a jump to the hero's side fails at once. For this x has to be renewed at each
        // look, and the wait ends only when he is in view and beyond tile 20.
        arena.World.RunUntil(() =>
        {
            Assert.InRange(Enemy.Node.Position.X - x, -1, 1);
            x = Enemy.Node.Position.X;
            return Enemy.IsInNormalWindow && x > 20 * Configs.TileWidth;
        }, 20);
    }

    [Fact]
    public void Over_a_hero_below_joined_planks_he_keeps_looking_for_a_way()
    {
        // The four planks join from 10 to 18 over the hollow in which the hero starts, with the
        // wolf on the last of them. After 5 seconds the hero is set on the left ground at the same
        // height, and the wolf must still be ready to go there and hurt him.
        using var arena = new Arena("hero 12 4\nground 0 6 10 6\nground 10 4 8 4\nground 18 6 22 6\n"
            + "plank 10 6 2\nplank 12 6 2\nplank 14 6 2\nplank 16 6 2\nwave\n  wolf 17 6");
        arena.World.Run(5);
        arena.Hero.Node.SetPositionXY(8 * Configs.TileWidth, 6 * Configs.TileHeight + 0.1f);
        arena.World.RunUntil(() => arena.Hero.Hp < arena.Hero.TotalHp, 15);
    }

    [Theory]
    [InlineData("wolf 24 2\n  wolf 26 2")]
    [InlineData("wolf 24 2\n  wolf 25.5 2\n  wolf 27 2")]
    [InlineData("wolf 26 2\n  puss 28 2\n  monkey 12 2")]
    public void Comrades_stand_apart_and_each_gets_his_turn(string soldiers)
    {
        using var arena = new Arena($"hero 20 2\nground 0 2 40 2\nwave\n  {soldiers}");
        arena.World.Run(0.2f);
        var (hero, all, senders, crowded) = (arena.Hero, Arena.Enemies, new HashSet<object?>(), 0);
        // 600 moments of 0.05 make 30 seconds of fighting.
        const int moments = 600;
        for (var moment = 0; moment < moments; moment++)
        {
            arena.World.Run(0.05f);
            // The sender is noted before the Hp is filled up again. Filling up keeps the hero
            // alive and makes the next blow show as a new loss; without it the first sender would
            // hide whether a later blow fell.
            if (hero.Hp < hero.TotalHp) senders.Add(hero.DamageSender);
            hero.HPCmp.Count = hero.TotalHp;
            if (all.Any(one => all.Any(other => one != other && IsIn(one, other)))) crowded++;
        }
        // Passing through one another is allowed for a twentieth of the time, here 600 / 20 = 30
        // moments. A moment counts once, however many pairs are too close in it.
        Assert.InRange(crowded, 0, moments / 20);
        // The first argument is the smaller set: each soldier must be among the senders, and a
        // sender who is not in the list does no harm.
        Assert.Superset(all.ToHashSet<object?>(), senders);

        // Two count as crowded when they are less than 0.6 units apart sideways and neither may
        // overlap the hero just now; whoever may is left out, as he is allowed to pass through.
        bool IsIn(Enemy one, Enemy other) =>
            !one.EnableToOverlap(hero) && !other.EnableToOverlap(hero) && Math.Abs(one.Node.Position.X - other.Node.Position.X) < 0.6f;
    }

    [Theory]
    [InlineData("wolf 20.1 5")] // at the edge of his plank
    [InlineData("fox 26 2\n  wolf 25.12 2 idle\n  wolf 26.98 2 idle")] // between two others
    public void Without_room_for_a_step_he_does_not_tremble(string soldiers)
    {
        using var arena = new Arena($"hero 10 2\nground 0 2 40 2\nplank 20 5 2\nwave\n  {soldiers}");
        arena.World.RunUntil(static () => Arena.Enemies.Count > 0, 1);
        var (soldier, x) = ((Soldier)Enemy, Enemy.Node.Position.X);
        for (var joke = 0; joke < 30; joke++)
        {
            // Each round starts from the same spot, or the steps of earlier rounds would carry him
            // out of the tight place that the row sets up.
            soldier.Node.SetPositionX(x);
            soldier.OnJoke(SoldierStates.JokeType.Move);
            var (turns, way) = (0, 0);
            for (var frame = 0; frame < 60; frame++)
            {
                arena.World.Frame();
                // Standing still neither counts nor clears the last direction. As way starts at 0,
                // the first step is a turn as well: right, stop, right, left gives 2. Up to 4 are
                // allowed in 60 frames.
                if (soldier.DeltaX == 0 || Math.Sign(soldier.DeltaX) == way) continue;
                way = Math.Sign(soldier.DeltaX);
                turns++;
            }
            Assert.InRange(turns, 0, 4);
        }
    }

    [Fact]
    public void Under_a_plank_he_does_not_leap_to_and_fro_past_a_comrade()
    {
        using var arena = new Arena("hero 20 2\nground 0 2 40 2\nplank 21 4 4\nwave\n  puss 18 2\n  wolf 19 2");
        arena.World.Run(0.2f);
        for (var moment = 0; moment < 400; moment++)
        {
            arena.Hero.HPCmp.Count = arena.Hero.TotalHp;
            // At moments 0, 40, 80 the hero steps left and at 20, 60, 100 right, which gives the
            // two a reason to change places under the plank again and again.
            if (moment % 20 == 0) arena.World.Hold(moment % 40 == 0 ? KeyCode.Left : KeyCode.Right, 0.15f);
            arena.World.Run(0.05f);
            // Nobody may stand at 3 tiles or higher, and the plank lies at 4. Whoever is in the
            // air has no platform and passes, so a leap by itself is no failure.
            Assert.All(Arena.Enemies, static enemy => Assert.True(enemy.Platform == null || enemy.Node.Position.Y < 3 * Configs.TileHeight));
        }
    }

    [Fact]
    public void A_chase_allocates_nothing_once_the_ways_are_known()
    {
        using var arena = new Arena("hero 14 2\nground 0 2 40 2\nplank 1 5 4\nplank 24 5 5\nplank 12 7 4\n"
            + "wave\n  wolf 10 2\n  puss 18 2\n  fox 20 2\n  wolf 22 2");
        arena.World.RunUntil(static () => Arena.Enemies.Count(static enemy => enemy.ChaseActivated) == 4, 15);
        arena.Hero.Node.SetPositionXY(14 * Configs.TileWidth, 7 * Configs.TileHeight + 0.1f); // they see him, but can't get up to him
        // This long run lets the search for ways fill whatever it keeps, before the measured 20
        // seconds begin. Its length belongs to the test: cut it, and first-time allocations may
        // fall into the measurement.
        arena.World.Run(60);
        var before = GC.GetAllocatedBytesForCurrentThread();
        arena.World.Run(20);
        // The counter covers the current thread only, and a single allocated object in the
        // measured run is enough to fail.
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Theory]
    [InlineData(11.4f, 15, HDirection.Right)]
    [InlineData(11, 15, HDirection.Right)]
    [InlineData(13.8f, 10, HDirection.Left)]
    public void Nobody_throws_a_bomb_through_the_wall_before_him(float x, float hero, HDirection way)
    {
        using var arena = new Arena($"hero {hero} 2\nground 0 2 40 2\nground 12 6 1 6\nwave\n  monkey {x} 2 idle level=3");
        arena.World.Run(0.2f);
        // The bomb is made directly, so the test doesn't wait for the monkey to decide on a throw.
        // The wall fills 12 to 13 up to height 6 and always lies between thrower and hero.
        BulletManager.CreateThrowBombBullet(Templates.MonkeyShot[2], Enemy.Node.Position, Enemy, way, arena.Hero.Node.Position);
        arena.World.Run(1);
        Assert.Equal(arena.Hero.TotalHp, arena.Hero.Hp);
    }

    [Fact]
    public void Thrown_he_fells_his_comrade_and_gets_up_again()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  fox 10 2 idle\n  wolf 13 2 idle level=2");
        arena.World.Run(0.2f);
        var (fox, wolf) = (Arena.Enemies[0], Arena.Enemies[1]);
        // The order follows a real throw: he is grabbed, taken off his platform and lifted, and
        // only then thrown, so that he flies at the wolf instead of starting on the ground.
        fox.OnGrabbed(HDirection.Left);
        fox.DetachPlatform();
        fox.Node.TranslateY(1);
        // Damage is what the thrown fox himself suffers, and BulletDamage what he does to those he
        // hits. With 10 and 1000 the wolf dies, while the fox gets up with TotalHp - 10.
        fox.OnThrowed(new ThrowDataAdapter(new()) { Damage = 10, Force = 99, BulletDamage = 1000, BulletForce = 2 }, HDirection.Right);
        arena.World.Run(4);
        Assert.True(wolf.Died);
        Assert.True(fox is { Died: false, IsGround: true, Damageable: true });
        Assert.Equal(fox.TotalHp - 10, fox.Hp);
    }

    [Fact]
    public void Whom_the_throw_kills_lies_on_the_spikes_below()
    {
        using var arena = new Arena("hero 8 4\nground 0 4 12 4\nground 12 1 28 1\nspikes 12 2 28\nwave\n  wolf 11 4 idle");
        arena.World.Run(0.2f);
        Enemy.OnThrowed(new ThrowDataAdapter(new()) { Damage = 1000, Force = 99 }, HDirection.Right);
        // One second is enough for the fall, and the body must still be in the list, since the
        // next line reads its position through Enemy.
        arena.World.Run(1);
        Assert.Equal(Scenes.Find<ObstacleBehaviour>()!.Collider.Top(), Enemy.Node.Position.Y);
    }

    [Theory]
    [InlineData(9, HDirection.Right)]
    [InlineData(11.2f, HDirection.Right)]
    [InlineData(3.5f, HDirection.Left)]
    public void Knocked_against_a_wall_he_lies_before_it(float x, HDirection way)
    {
        // The walls end at 3 and begin at 12, with the floor between them. The check keeps his
        // middle 0.7 units away from both, so that no part of the lying body is sunk into a wall.
        using var arena = new Arena($"hero 7 2\nground 0 6 3 6\nground 3 2 9 2\nground 12 6 28 6\nwave\n  wolf {x} 2 idle");
        arena.World.Run(0.2f);
        Enemy.OnDamaged(arena.Hero, 1000, 99, way);
        arena.World.Run(0.8f); // through the air and along the ground
        Assert.InRange(Enemy.Node.Position.X, 3 * Configs.TileWidth + 0.7f, 12 * Configs.TileWidth - 0.7f);
    }

    [Theory]
    [InlineData(19.7f)]
    [InlineData(20)]
    [InlineData(20.3f)]
    public void Knocked_down_where_two_grounds_join_he_gets_up_again(float x)
    {
        using var arena = new Arena($"hero 8 2\nground 0 2 20 2\nground 20 2 20 2\nwave\n  wolf {x} 2");
        arena.World.Run(0.5f);
        Enemy.OnDamaged(arena.Hero, 1, 99, HDirection.Right);
        arena.World.RunUntil(static () => Enemy is { IsGround: true, Damageable: true }, 4);
    }

    [Fact]
    public void Knocked_onto_the_end_of_a_plank_beside_a_pole_he_gets_up_again()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nplank 18 5 2\npole 20.5 5.5 1 5.5\nwave\n  wolf 34 2");
        arena.World.Run(0.5f);
        Enemy.OnDamaged(arena.Hero, 1, 99, HDirection.Left);
        arena.World.Run(0.1f);
        // He is moved in mid-flight, after the blow has sent him left, so he comes down at the end
        // of the plank beside the pole with that speed still in him.
        Enemy.Node.SetPositionXY(21.5f * Configs.TileWidth, 5.1f * Configs.TileHeight);
        arena.World.RunUntil(static () => Enemy is { IsGround: true, Damageable: true }, 4);
    }

    [Fact]
    public void Whom_the_hero_struck_in_the_air_comes_down_also_when_the_hero_dies()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nplank 18 5 4\nwave\n  wolf 20 5 idle");
        arena.World.Run(0.2f);
        // Switching off the platform under him makes him fall without a blow, so the hit that
        // follows meets him in the air.
        Enemy.Platform!.Enabled = false;
        arena.World.Run(0.1f);
        Assert.True(Enemy.OnDamaged(arena.Hero, 1, 0, HDirection.Right));
        // The hero dies while the struck wolf still hangs in the air, and the line below makes
        // sure of both before the wait for the landing begins.
        arena.Hero.OnDamaged(1000, 0, HDirection.Right);
        Assert.True(Enemy.IsAir && arena.Hero.Died);
        arena.World.RunUntil(static () => Enemy.IsGround, 3);
    }

    [Fact]
    public void On_his_way_down_nobody_hits_him()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  wolf 20 2 idle");
        arena.World.Run(0.2f);
        Assert.True(Enemy.OnDamaged(arena.Hero, 1, 99, HDirection.Right));
        arena.World.Run(0.1f);
        Assert.False(Enemy.OnDamaged(arena.Hero, 1, 99, HDirection.Right));
    }

    /// <summary>
    /// A row ends the stage text, so it can add pieces of its own after the enemy. The ground stops
    /// at 20 and beyond it is the abyss, unless the row lays more ground there. Damage 1 and 1000
    /// cover those who fall alive and those already dead.
    /// </summary>
    [Theory]
    [InlineData("wolf 19 2 idle", 1)]
    [InlineData("wolf 19 2 idle", 1000)]
    [InlineData("bird 21 6", 1)]
    [InlineData("bird 21 6", 1000)]
    [InlineData("wolf 18 2 idle\nground 20 2 20 2\nwater 19.2 2.8 12 2.8", 1000)]
    [InlineData("wolf 12 2 idle\nwater 9 1 10 1 move=Vertical move.ahead=4 move.speed=0.5", 1)] // it rises to him
    [InlineData("wolf 12 2 idle\nblades 15.46 2 3", 1)] // they kill him in the moment in which his slide ends
    public void Whoever_falls_into_an_abyss_or_dies_in_a_hazard_is_gone(string enemy, int damage)
    {
        using var arena = new Arena($"hero 8 2\nground 0 2 20 2\nwave\n  {enemy}");
        arena.World.Run(0.5f);
        Enemy.OnDamaged(arena.Hero, damage, 99, HDirection.Right);
        arena.World.Run(8);
        Assert.Empty(Arena.Enemies);
    }

    [Fact]
    public void A_burning_soldier_is_back_when_the_fire_is_out_and_gone_when_it_killed_him()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  wolf 20 2 idle");
        arena.World.Run(0.2f);
        Burn(1);
        Assert.False(IsSeen()); // the burnt figure stands for him
        // The fire burns for 1, so 1.2 is past its end and he must be drawn again.
        arena.World.Run(1.2f);
        Assert.True(IsSeen());
        Assert.Equal(Enemy.TotalHp - 1, Enemy.Hp);
        // The second fire catches him in the air, to show that the burnt figure, a root of its
        // own, falls to the ground at 2 tiles instead of hanging where he died.
        Enemy.JumpUp(SoldierConfig.FallParabola, 2, HDirection.None);
        arena.World.Run(0.2f);
        Burn(1000);
        var burnt = Scenes.Roots.First(static root => root.Below<RigView>()?.Drawing == Art.FxBurnWolf);
        Assert.True(burnt.Position.Y > 3 * Configs.TileHeight);
        arena.World.Run(0.6f);
        Assert.Equal(2 * Configs.TileHeight, burnt.Position.Y, 0.02f);
        arena.World.Run(0.6f);
        Assert.Empty(Arena.Enemies);

        // The search takes in inactive nodes too, so that a hidden figure is found and reported as
        // not seen instead of giving null.
        static bool IsSeen() => Enemy.Node.Below<RigView>(inactive: true)!.Enabled;

        void Burn(int damage)
        {
            var fire = DamageData3.Create(arena.Hero, damage, 0, HDirection.Right);
            fire.SetBurnTime(1);
            Enemy.OnDamaged2(fire);
        }
    }

    [Theory]
    [InlineData(55, false, false)] // nobody has seen him yet
    [InlineData(55, true, true)]
    [InlineData(21.3f, true, false)] // a part of him is in the picture
    [InlineData(22, true, true)]     // no more than his elbow
    [InlineData(22, false, false)]   // and nobody has seen him yet
    public void An_arrow_leads_to_whoever_was_seen_and_has_gone_out_of_the_picture(float x, bool wasSeen, bool isShown)
    {
        using var arena = new Arena($"hero 8 2\nground 0 2 60 2\nwave\n  wolf {x} 2 idle", width: 60);
        arena.World.Run(1);
        // The |= can only set the mark: a row with false leaves it as the game itself has made it.
        Arena.Enemies[0].IsAppeared |= wasSeen;
        arena.World.Run(3);
        Assert.Equal(isShown, Scenes.Find<EnemyNavigation>()!.IsShow);
    }

    [Fact]
    public void An_arrow_leads_to_whom_nobody_has_seen_when_he_finds_no_room_beside_the_hero()
    {
        // The hero stands on a pillar one tile wide, so there is no place beside him. Killing the
        // first wolf leaves the other as the last, who can't come to him and must be shown by the
        // arrow.
        using var arena = new Arena("hero 50.5 14\nground 0 2 60 2\nground 50 14 1 12\nwave\n  wolf 20 2 idle\n  wolf 23 2 idle", width: 60);
        arena.World.RunUntil(static () => Arena.Enemies.Count > 1, 3);
        Arena.Enemies[0].OnDamaged(arena.Hero, 1000, 0, HDirection.Right);
        arena.World.RunUntil(static () => Scenes.Find<EnemyNavigation>()!.IsShow, 20);
    }

    [Fact]
    public void The_arrow_stays_clear_of_the_portrait_in_the_corner()
    {
        using var arena = new Arena("hero 40 2\nground 0 2 60 2\nground 5 14 8 1\nwave\n  wolf 9 14 idle", width: 60);
        arena.World.Run(1);
        Arena.Enemies[0].IsAppeared = true;
        arena.World.Run(1);
        var arrow = Scenes.Find<EnemyNavigation>()!.Node.Position;
        // The arrow must keep to the left edge, within 2 units of it, but stay at least 2.2 below
        // the top, although the wolf is up at height 14.
        Assert.True(arrow.X < CameraManager.CameraLeft + 2 && arrow.Y < CameraManager.CameraTop - 2.2f, $"{arrow}");
    }

    [Fact]
    public void A_spawner_waits_while_the_hero_is_dead_and_a_stopped_one_brings_nobody()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  wolf 20 2 delay=1\n  wolf 22 2 delay=1 appear=Fall");
        arena.World.Run(0.5f);
        Messenger.Broadcast(EventID.PlayerDied);
        arena.World.Run(2);
        Assert.Empty(Arena.Enemies);
        Messenger.Broadcast(EventID.PlayerRevived);
        // The 0.5 before the death and the 0.7 after the revival together pass the first wolf's
        // delay of 1. The 2 in between brought nobody.
        arena.World.Run(0.7f);
        Assert.Single(Arena.Enemies);
        Scenes.Roots.SelectMany(static root => root.AllBelow<EnemySpawner>()).Single().Stop();
        // This is longer than the second wolf's delay, so he would have come if Stop had not held
        // him back.
        arena.World.Run(3);
        Assert.Single(Arena.Enemies);
    }

    // A whole combo fells the ordinary soldier of each zone, for a hero who has learnt what he could.
    [Theory]
    [InlineData(2, 1, "wolf 9.3 2 idle", 3)]
    [InlineData(2, 1, "monkey 9.3 2 idle", 2)]
    [InlineData(5, 2, "wolf 9.3 2 idle difficulty=Hard", 3)]
    [InlineData(5, 2, "wolf 9.3 2 idle level=2 difficulty=Easy", 3)]
    [InlineData(7, 3, "wolf 9.3 2 idle level=2", 4)]
    [InlineData(7, 3, "puss 9.3 2 idle", 3)]
    [InlineData(9, 4, "wolf 9.3 2 idle level=2 difficulty=Hard", 4)]
    [InlineData(9, 4, "wolf 9.3 2 idle level=3 difficulty=Easy", 4)]
    [InlineData(10, 5, "wolf 9.3 2 idle level=3", 5)]
    [InlineData(10, 5, "fox 9.3 2 idle", 3)]
    public void So_many_blows_fell_him(int heroLevel, int comboLevel, string soldier, int blows)
    {
        using var arena = new Arena($"hero 8 2\nground 0 2 40 2\nwave\n  {soldier}",
            prepare: () => (GamePrefs.PlayerLevel, GamePrefs.GroundAttackLevel) = (heroLevel, comboLevel));
        arena.World.RunUntil(static () => Arena.Enemies.Count > 0, 1);
        // The enemy is kept in a local, because the loop and the last check still read him after
        // his death, when the list may be empty.
        var (enemy, struck) = (Enemy, 0);
        for (var press = 0; press < 10 && !enemy.Died; press++)
        {
            var before = enemy.Hp;
            arena.World.Hold(KeyCode.J, 0.05f);
            arena.World.Run(0.3f);
            // Only a press that costs him Hp counts, so a miss isn't taken for a blow and two hits
            // in one press are one. The number must match exactly: dying too early fails as well.
            if (enemy.Hp < before) struck++;
        }
        Assert.Equal((true, blows), (enemy.Died, struck));
    }
}
