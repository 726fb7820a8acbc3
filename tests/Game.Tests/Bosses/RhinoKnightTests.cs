/*
 * Follows the boss's entrance second by second: the hero walks into the ring and loses his
 * controls, and gets them back once the boss stands on the floor.
 */
namespace WildFive.Tests;

public sealed class RhinoKnightTests
{
    [Fact]
    public void He_comes_down_in_his_lift_and_the_hero_waits_until_he_has_broken_out()
    {
        using var arena = new Arena("""
            hero 3 2
            ground 0 2 40 2
            arena 6 16 33 16 boss=RhinoKnight focus="16 6"
            wave
              rhinoknight 20 2
            """);
        arena.World.Press(KeyCode.Right);
        arena.World.RunUntil(static () => !MainGameUI.Instance!.ShowingControlButtons, 3);
        arena.World.Release(KeyCode.Right);
        var (knight, floor, seconds) = (MainGame.Boss!, arena.Hero.Node.Position.Y, new List<int>());
        Assert.False(knight.Node.ActiveInTree);
        for (var second = 1; second <= 13; second++)
        {
            arena.World.Run(1);
            // Notes each second at whose end he is visible and more than 0.1 above the floor,
            // which gives 3, 4 and 5. The controls are not checked at second 13, because they come
            // back about then; 0.1 seconds later they must be there.
            if (knight.Node.ActiveInTree && knight.Node.Position.Y > floor + 0.1f) seconds.Add(second);
            if (second < 13) Assert.False(MainGameUI.Instance!.ShowingControlButtons);
        }
        Assert.Equal([3, 4, 5], seconds);
        arena.World.Run(0.1f);
        Assert.True(MainGameUI.Instance!.ShowingControlButtons);
        Assert.NotNull(MainGame.BossHpBar);
        Assert.Equal(floor, knight.Node.Position.Y, 0.01f);
    }
}
