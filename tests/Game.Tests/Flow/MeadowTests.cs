/*
 * Starts the meadow scene in a simulated world and steers its hero with the right arrow key alone,
 * comparing his height at rest, in the pit and on the ledge.
 */
namespace WildFive.Tests;

public class MeadowTests
{
    [Fact]
    public void The_hero_runs_jumps_onto_the_ledge_and_is_tossed_out_of_the_pit()
    {
        using var world = new World();
        Meadow.Begin();
        world.RunUntil(() => Scenes.Find<MeadowHero>() is { IsInAir: false }, 2);
        var hero = Scenes.Find<MeadowHero>()!;
        Assert.Equal(2.7f, hero.Node.Position.Y, 0.001f);

        world.Press(KeyCode.Right);
        world.RunUntil(() => hero.Node.Position.X > 10.5f, 2);
        var lowest = hero.Node.Position.Y;
        // 2.7 is his resting height, so anything lower means he dropped into the pit.
        Assert.True(lowest < 2.7f);
        world.RunUntil(() => hero.Node.Position.X > 13 && !hero.IsInAir, 3);
        Assert.Equal(3.6f, hero.Node.Position.Y, 0.001f);
    }
}
