namespace WildFive.Tests;

/// <summary>Stages can be won by keys alone, with what Alex can do when a player first comes there.</summary>
public sealed class PlayerTests
{
    [Fact]
    public void Who_sees_only_the_picture_and_presses_only_keys_wins_each_stage_and_never_waits_for_the_disk() =>
        Assert.All(Table.Play(Stages.All), static runs =>
        {
            Assert.True(runs[0].Won, Result.Row(runs));
            Assert.Empty(runs[0].LatePages);
        });
}
