/*
 * Plays a whole boss fight per case by script, in a fresh World with content and stages loaded
 * first, and checks who died.
 */
namespace WildFive.Tests;

public sealed class RhinoFightTests
{
    [Theory]
    [InlineData(nameof(Scripts.BossRhino))]
    [InlineData(nameof(Scripts.BossKnight))]
    public void Who_jumps_over_his_charge_and_strikes_him_at_the_wall_wins(string script)
    {
        using var world = new World();
        BuiltContent.Load();
        Stages.Define();
        Scripts.All[script](world);
        Assert.True(MainGame.Boss!.Died);
        Assert.False(MainGame.MainPlayer!.Died);
    }
}
