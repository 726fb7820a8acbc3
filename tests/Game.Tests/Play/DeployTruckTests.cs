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
        var (truck, start, end) = (Templates.PlayerTruck.Copy().Get<DeployTruck>()!, arena.Hero.Node.Position, 0f);
        truck.Construct(start, null, () => end = truck.Node.Position.X);
        arena.World.RunUntil(() => end != 0, 12);
        Assert.Equal(drivesOn, end > start.X);
    }

    [Fact]
    public void Any_key_hurries_it()
    {
        using var arena = new Arena("hero 7 2\nground 0 2 40 2");
        var left = false;
        Templates.PlayerTruck.Copy().Get<DeployTruck>()!.Construct(arena.Hero.Node.Position, null, () => left = true);
        arena.World.Hold(KeyCode.Right, 0.1f);
        arena.World.RunUntil(() => left, 2);
    }

    [Fact]
    public void Nobody_hurts_him_before_he_can_be_steered()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nwave\n  wolf 10 2\n  monkey 14 2", byTruck: true);
        Assert.Equal(arena.Hero.TotalHp, arena.Hero.Hp);
        arena.World.RunUntil(() => arena.Hero.Hp < arena.Hero.TotalHp, 15);
    }
}
