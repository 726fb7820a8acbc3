/*
 * Checks the truck that brings the hero into a stage, drops him and then drives on to the right or
 * backs out to the left. Tests build an Arena from a few lines of stage text; two of them
 * construct a truck themselves, with callbacks for the drop and the end, and the last lets the
 * arena do it.
 */
namespace WildFive.Tests;

public sealed class DeployTruckTests
{
    [Theory]
    [InlineData("hero 7 2\nground 0 2 40 2", true)]
    [InlineData("hero 7 2\nground 0 2 40 2\nground 15 5 3 3", false)] // a wall
    [InlineData("hero 7 2\nground 0 2 12 2\nground 16 2 24 2", false)] // a pit
    [InlineData("hero 7 2\nground 0 2 12 2\nplank 12 2 4\nground 16 2 24 2", true)]
    public void It_drives_on_where_there_is_a_road_and_backs_out_where_there_is_none(string pieces, bool drivesOn)
    {
        using var arena = new Arena(pieces);
        // The 0 in end means "not gone yet" until the last callback writes the truck's place.
        var (truck, start, end) = (Templates.PlayerTruck.Copy().Get<DeployTruck>()!, arena.Hero.Node.Position, 0f);
        truck.Construct(start, null, () => end = truck.Node.Position.X);
        arena.World.RunUntil(() => end != 0, 12);
        Assert.Equal(drivesOn, end > start.X);
    }

    [Fact]
    public void It_takes_its_time_whatever_is_pressed()
    {
        using var arena = new Arena("hero 7 2\nground 0 2 40 2");
        var (truck, place, start) = (Templates.PlayerTruck.Copy().Get<DeployTruck>()!, arena.Hero.Node.Position.X, Clock.Now);
        double dropped = 0, left = 0, exit = 0;
        truck.Construct(arena.Hero.Node.Position, () => dropped = Clock.Now - start, () => (left, exit) = (Clock.Now - start, truck.Node.Position.X));
        // Read straight after Construct has placed the truck, before a frame moves it.
        var entry = truck.Node.Position.X;
        arena.World.Press(KeyCode.Right);
        arena.World.RunUntil(() => left > 0, 12);
        // The way in is driven at 8 a second plus 2.5 seconds, the way out at 15 plus 2, although
        // Right is held down.
        Assert.Equal(2.5 + (place - entry) / 8, dropped, 0.1);
        Assert.Equal(2 + (exit - place) / 15, left - dropped, 0.1);
    }

    [Fact]
    public void Nobody_hurts_him_before_he_can_be_steered()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  wolf 10 2\n  monkey 14 2", byTruck: true);
        Assert.Equal(arena.Hero.TotalHp, arena.Hero.Hp);
        // A hit must follow in time, so the full health above is not owed to foes that never
        // strike.
        arena.World.RunUntil(() => arena.Hero.Hp < arena.Hero.TotalHp, 15);
    }
}
