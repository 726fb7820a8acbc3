/*
 * Puts single animals into small arenas written as text and checks how they attack, take blows,
 * move and leave. Places in the text are counted in tiles, while nodes are placed in world units,
 * hence the factors from Configs. A test lets the World run first so that the wave can appear, and
 * then finds its animal through Only or Arena.Enemies. Long tests refill the hero's health so that
 * his death does not end them early.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class AnimalTests
{
    /// <summary>
    /// Fails unless exactly one such enemy is present, so it must be called after the animal has
    /// appeared.
    /// </summary>
    private static T Only<T>() where T : Enemy => Arena.Enemies.OfType<T>().Single();

    [Theory]
    [InlineData("worm 8.4 4 top=7 thread=4.6 down")]
    [InlineData("bombworm 8.4 4 top=7 thread=4.6 down")]
    [InlineData("spider 9 2.6 thread=3.5")]
    [InlineData("chicken 14 2")]
    [InlineData("chameleon 10 2 back=3 ahead=1")]
    [InlineData("nest 8.1 9")]
    [InlineData("bird 14 7")]
    [InlineData("bird 14 7 level=3")]
    public void Every_kind_can_hurt_a_hero_who_stands_still(string animal)
    {
        // The wolf would come only after 999 seconds, far beyond the 15 that are allowed, so
        // nothing but the animal can have hurt the hero.
        using var arena = new Arena($"hero 8 2\nground 0 2 40 2\n{animal}\nwave\n  wolf 39 2 delay=999");
        arena.World.RunUntil(() => arena.Hero.Hp < arena.Hero.TotalHp, 15);
    }

    [Fact]
    public void A_closed_snail_strikes_back_and_an_open_one_is_hurt()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  snail 20 2 walks\n  wolf 39 2 delay=999");
        arena.World.Run(0.5f);
        var snail = Only<Shield>();
        // Half a second after its arrival the snail is still open: the blow costs it 10 and stuns
        // it.
        Assert.True(snail.OnDamaged(arena.Hero, 10, 99, HDirection.Right));
        Assert.Equal((snail.TotalHp - 10, true), (snail.Hp, snail.Stunning));
        arena.World.Run(1.5f); // it has closed its house
        // The same blow now costs it nothing and hurts the hero instead.
        snail.OnDamaged(arena.Hero, 10, 99, HDirection.Right);
        Assert.Equal(snail.TotalHp - 10, snail.Hp);
        Assert.True(arena.Hero.Hp < arena.Hero.TotalHp);
    }

    [Theory]
    [InlineData("snail 20 2 walks", 0)]
    [InlineData("bird 20 5", 0)]
    [InlineData("chicken 20 2", 0)]
    [InlineData("wolf 20 2 idle", 0)]
    [InlineData("wolf 20 2 idle", 99)] // knocked off his feet
    public void A_blow_that_hurts_is_heard(string enemy, int force)
    {
        using var arena = new Arena($"hero 8 2\nground 0 2 40 2\nwave\n  {enemy}");
        SoundManager.Instance.Init();
        arena.World.Run(0.5f);
        // Silence is checked first, so that the sound found afterwards can only come from the
        // blow. The blow of 1 keeps the enemy alive, as a killing one might sound different.
        Assert.True(SoundManager.IsSoundFinished(SoundID._SwordsmanStun));
        Assert.True(Arena.Enemies.Single().OnDamaged(arena.Hero, 1, force, HDirection.Right));
        Assert.False(SoundManager.IsSoundFinished(SoundID._SwordsmanStun));
    }

    [Fact]
    public void A_broken_egg_goes_with_the_ground_that_it_lies_on()
    {
        using var arena = new Arena("hero 2 2\nground 0 2 40 2\ncrumble 10 4 2");
        var crumble = Scenes.Find<BreakPlatform>()!;
        TemplateFactory.GetEnemy(EnemyType.Egg)!.Create(new Vector3(11 * Configs.TileWidth, 5 * Configs.TileWidth, 0));
        // Once it lies on the platform, the stone hangs below the platform's node. That link is
        // what takes it along when the ground breaks.
        arena.World.RunUntil(() => crumble.Node.Below<Stone>() != null, 1);
        crumble.ForceBreak();
        // The break takes a moment; the disabled box marks the point from which the ground no
        // longer carries anything. The stone must be gone 0.05 seconds later.
        arena.World.RunUntil(() => !crumble.Node.Get<ContactBox>()!.Enabled, 0.3f);
        arena.World.Run(0.05f);
        Assert.Empty(Arena.Enemies.OfType<Stone>());
    }

    [Fact]
    public void A_bomb_worm_takes_its_neighbours_along_but_never_dies()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nbombworm 20 2.2 top=5 thread=3\nwave\n  wolf 20.6 2 idle\n  wolf 26 2 idle");
        var deaths = 0;
        Messenger.AddListener<Enemy>(EventID.EnemyDied, _ => deaths++);
        arena.World.Run(1.2f);
        Assert.Empty(Arena.Enemies.OfType<Worm>());
        // Sorted from left to right, the wolf at 20.6 is within reach of the burst at 20 and is
        // hurt, while the one at 26 is not.
        Assert.Equal([true, false], Arena.Enemies.OrderBy(static wolf => wolf.Node.Position.X).Select(static wolf => wolf.Hp < wolf.TotalHp));
        // The worm vanishes without EnemyDied, so whoever counts kills by that event does not
        // count it.
        Assert.Equal(0, deaths);
    }

    [Fact]
    public void A_bomb_worm_bursts_at_the_first_touch()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2");
        // The worm is added to the finished arena almost on top of the hero, so touching him sets
        // it off and not the end of its thread.
        StageBuilder.BuildPiece("bombworm 8.3 2.2 top=5 thread=3")!.Attach(Scenes.Roots[0]);
        arena.World.Run(0.25f);
        Assert.Empty(Arena.Enemies.OfType<Worm>());
        Assert.True(arena.Hero.Hp < arena.Hero.TotalHp);
    }

    /// <summary>
    /// The side names where the platform is as seen from the animal. The block covers 15 to 21
    /// across and 5 to 7 up, so Top means hanging below it at 5, Bottom standing on it at 7, and
    /// Left clinging to its right wall at 21.
    /// </summary>
    [Theory]
    [InlineData(Attachment.Top, 18, 5, -1, 0)]
    [InlineData(Attachment.Bottom, 18, 7, -1, 0)]
    [InlineData(Attachment.Left, 21, 6, 0, -1)]  // the wall is at its left
    [InlineData(Attachment.Right, 15, 6, 0, -1)]
    public void A_chameleon_holds_on_to_its_side_of_a_platform(Attachment side, float x, float y, int wayX, int wayY)
    {
        // It starts half a tile or more away from the surface and has to come to rest on it by
        // itself.
        using var arena = new Arena($"hero 8 2\nground 0 2 40 2\nblock 15 7 6 2\nwave\n  chameleon {(side == Attachment.Left ? 22
            : side == Attachment.Right ? 14 : x)} {(side == Attachment.Top ? 3.5f : side == Attachment.Bottom ? 7.5f : y)} back=0.5 ahead=0.5 side={side}");
        arena.World.Run(0.3f);
        var place = Only<Chameleon>().Node.Position;
        // The coordinate along which it will creep is not the one that is held, so only the other
        // way round can be checked: across for the floor and ceiling cases, up for the walls.
        if (wayX == 0) Assert.Equal(x * Configs.TileWidth, place.X, 0.01f);
        else Assert.Equal(y * Configs.TileHeight, place.Y, 0.01f);
        arena.World.Run(0.2f);
        var way = Only<Chameleon>().Node.Position - place;
        // Only the direction of the movement matters. Rounding to three digits turns a tiny drift
        // into 0, which Sign would otherwise report as a movement.
        Assert.Equal((wayX, wayY), (Math.Sign(MathF.Round(way.X, 3)), Math.Sign(MathF.Round(way.Y, 3))));
    }

    [Fact]
    public void A_bird_flies_over_spikes_is_knocked_down_by_a_strong_blow_and_gets_up_again()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nspikes 29 4 2\nwave\n  bird 30 4");
        arena.World.Run(1);
        var bird = Only<Bird>();
        // Full health after a second above the spikes shows that they do not touch a flying bird.
        Assert.Equal(bird.TotalHp, bird.Hp);
        bird.OnDamaged(arena.Hero, 10, 99, HDirection.Left);
        // It can not be hurt while it is down. That it can be grabbed again marks its recovery,
        // and the one blow must have cost it exactly 10.
        Assert.False(bird.Damageable);
        arena.World.RunUntil(() => bird.CanBeGrabbed, 5);
        Assert.Equal(bird.TotalHp - 10, bird.Hp);
    }

    [Theory]
    [InlineData(10)]
    [InlineData(1000)]
    public void Fire_hides_a_bird_and_shows_it_again_or_takes_it(int damage)
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  bird 30 6");
        arena.World.Run(1);
        var bird = Only<Bird>();
        var fire = DamageData3.Create(arena.Hero, damage, 0, HDirection.Right);
        fire.SetBurnTime(0.8f);
        bird.OnDamaged2(fire);
        // The fire burns for 0.8 seconds, so this looks into the middle of it and the next check
        // comes well after its end. By then the bird hit for 10 is back, and the one hit for 1000
        // is gone.
        arena.World.Run(0.5f);
        Assert.False(bird.CanBeGrabbed);
        arena.World.Run(1);
        Assert.Equal(damage < bird.TotalHp, bird.Exists());
    }

    [Theory]
    [InlineData("ground 0 2 40 2", 0)]
    [InlineData("plank 0 2 40", 1)] // flies on through it
    public void Solid_ground_stops_a_shot(string ground, int left)
    {
        using var arena = new Arena($"hero 8 2\n{ground}\nwave\n  bird 38 9");
        arena.World.Run(0.1f);
        // The shot is made directly instead of waiting for the bird, which only serves as its
        // owner. Thus it always starts at the same place and flies the same way.
        BulletManager.CreateEnemyBullet(BirdConfig.All[0].BulletTemplate!, new(20 * Configs.TileWidth, 4 * Configs.TileHeight, 0), Only<Bird>(),
            HDirection.Right);
        arena.World.Run(1.2f);
        Assert.Equal(left, Scenes.Roots.Sum(static root => root.AllBelow<EnemyParabolaBullet>().Count()));
    }

    [Fact]
    public void A_bird_turns_without_a_hop()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  bird 32 6");
        arena.World.Run(0.2f);
        var bird = Only<Bird>();
        for (var turn = 0; turn < 20; turn++)
        {
            arena.World.Run(0.3f);
            var before = Aside();
            bird.TurnAbout();
            arena.World.Frame();
            // Compares the distance between picture and node before and after the turn. A picture
            // that was mirrored about another point would jump aside by more than 0.05.
            Assert.Equal(before, Aside(), 0.05f);
        }

        float Aside() => bird.Node.Children[0].Position.X - bird.Node.Position.X;
    }

    [Theory]
    [InlineData("hero 7 2\nblock 8 7 8 1\nwave\n  bird 12 9")]  // a slab between it and the hero
    [InlineData("hero 10 2\nblock 12 9 1 5\nwave\n  bird 16 6")] // a pillar
    [InlineData("hero 1 2\nwave\n  bird 1.5 6")]                // and where the area begins
    public void No_bird_hangs_on_what_it_can_not_fly_through(string pieces)
    {
        using var arena = new Arena($"ground 0 2 40 2\n{pieces}");
        arena.World.Run(0.2f);
        // Keeps the place where the bird was last seen to move and the number of moments since.
        // Going more than 0.2 away from it starts the count anew, so trembling on the spot does
        // not pass for flying.
        var (bird, last, still) = (Only<Bird>(), Vector3.Zero, 0);
        for (var moment = 0; moment < 400; moment++)
        {
            arena.World.Run(0.1f);
            arena.Hero.HPCmp.Count = arena.Hero.TotalHp;
            if (Vector3.Distance(bird.Node.Position, last) > 0.2f) (last, still) = (bird.Node.Position, 0);
            // Moments last 0.1 seconds, so the bird fails after about 20 seconds in one place, out
            // of 40 that are watched.
            Assert.True(++still < 200, $"it hangs at {last}"); // it also stays where it can shoot at him again and again
        }
    }

    [Fact]
    public void A_bird_stays_in_its_area()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 30 2\nwave\n  bird 29 6\n  bird 1 6", width: 30);
        arena.World.Run(0.2f);
        // Watches for 20 seconds in short steps, so that even a brief flight past the edge is
        // seen. The two birds start close to either end of the area, which is 30 tiles wide.
        for (var moment = 0; moment < 500; moment++)
        {
            arena.World.Run(0.04f);
            arena.Hero.HPCmp.Count = arena.Hero.TotalHp;
            foreach (var bird in Arena.Enemies) Assert.InRange(bird.Node.Position.X, 0, 30 * Configs.TileWidth);
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1000)]
    public void A_bird_that_rolls_off_an_edge_into_water_drowns(int damage)
    {
        using var arena = new Arena("hero 8 4\nground 0 4 20 4\nwater 20 3 8 2\nground 28 4 12 4\nwave\n  bird 18.5 6");
        arena.World.Run(0.4f);
        var bird = Only<Bird>();
        // The blow throws the bird to the right, over the edge at 20 and into the water, once
        // alive and once already dead.
        bird.OnDamaged(arena.Hero, damage, 99, HDirection.Right);
        // The surface is at 3, so below 2 it has sunk by a tile. Half a second later it must be
        // gone in both cases.
        arena.World.RunUntil(() => bird.Node.Position.Y < 2 * Configs.TileHeight, 4);
        arena.World.Run(0.5f);
        Assert.Empty(Arena.Enemies);
    }

    [Fact]
    public void A_bird_that_has_seen_the_hero_comes_after_him_wherever_he_goes()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 90 2\nwave\n  bird 14 5", width: 90);
        foreach (var tile in new[] { 8, 80, 8, 80 })
        {
            // The hero is moved 72 tiles at once, and the bird has to follow until it shoots
            // within 20 seconds. Both directions are tried twice.
            arena.Hero.Node.Position = new(tile * Configs.TileWidth, 2 * Configs.TileHeight, 0);
            arena.World.RunUntil(() => Scenes.Roots.SelectMany(static root => root.AllBelow<EnemyParabolaBullet>()).Any(), 20);
            // Gives the shot time to go, since one that is still flying would end the next wait at
            // once.
            arena.World.Run(0.8f);
            arena.Hero.HPCmp.Count = arena.Hero.TotalHp;
        }
    }

    [Theory]
    [InlineData("bird 2 8", "ground 11 9 4 3\nground 14 11 6 1\nground 18 10 2 4\n")] // it sees through a gap that is too narrow for it
    [InlineData("bird 21 8")]                                                         // it is in the picture, but far away
    public void No_bird_leaves_a_hero_waiting_before_the_closed_way_on(string bird, string between = "")
    {
        using var arena = new Arena($"hero 8 2\nground 0 2 40 2\n{between}wave\n  {bird}");
        arena.World.RunUntil(static () => Arena.Enemies.Count > 0, 3);
        // The hero is set down near the right end and pushed on against it, as a player would who
        // waits for the way to open. One shot within 40 seconds shows that the bird has found him.
        arena.Hero.Node.SetPositionX(38 * Configs.TileWidth);
        arena.World.Hold(KeyCode.Right, 1);
        arena.World.RunUntil(static () => Scenes.Roots.SelectMany(static root => root.AllBelow<EnemyParabolaBullet>()).Any(), 40);
    }
}
