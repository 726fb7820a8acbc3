namespace WildFive.Tests;

/// <summary>Stages can be won by keys alone, with what Alex can do when a player first comes there.</summary>
public sealed class PlayerTests
{
    [Theory]
    [InlineData("Stage1_1")]
    [InlineData("Stage1_6")]
    [InlineData("Stage2_7")]
    [InlineData("Stage4_6")]
    [InlineData("Stage5_6")]
    public void Who_sees_only_the_picture_and_presses_only_keys_wins(string stage)
    {
        var result = new Run(stage, Person.Steady).Play();
        Assert.True(result.Won, result.Thought);
    }
}
