namespace WildFive.Content.Tests;

public class StageFileTests
{
    [Theory]
    [InlineData("  wulf 3 2", 3, "there is no piece 'wulf'; did you mean 'wolf'?")]
    [InlineData("  wolf 3 2 lvel=2", 3, "'wolf' has no option 'lvel'; did you mean 'level'?")]
    [InlineData("  wolf 3 2 appear=Efect", 3, "appear=Efect should be one of None, Effect, Fall, Run")]
    [InlineData("  wolf 3 2 delay=1,5", 3, "delay=1,5 should be a number")]
    [InlineData("  wolf 3", 3, "'wolf' takes 2 numbers, not 1")]
    [InlineData("    wolf 3 2", 3, "'wolf' stands 4 blanks from the left; 2 belong to an area, 4 to a wave")]
    [InlineData("  # gone\n\n  door 20 2 on=WaveFinished on.of=gate", 5, "no wave is called 'gate'")]
    public void A_mistake_is_named_with_what_would_be_right(string lines, int line, string text) =>
        Assert.Equal([(line, text)], StageFile.Read($"stage look=Meadow\narea 26\n{lines}".Split('\n')).Faults);

    [Fact]
    public void Pieces_belong_to_their_area_or_their_wave()
    {
        var stage = StageFile.Read(["stage", "area 26 name=first", "  wave name=gate", "    wolf 3.5 2 idle", "  door 20 2 on=WaveFinished on.of=gate", "area 30"]);
        Assert.Empty(stage.Faults);
        var (wave, door) = (stage.Areas[0].Inside[0], stage.Areas[0].Inside[1]);
        Assert.Equal((3.5f, true, 1), (wave.Inside[0].Numbers[0], wave.Inside[0].Get<bool>("idle"), wave.Inside[0].Get<int>("level")));
        Assert.Equal("gate", door.Get<string>("on.of"));
        Assert.Equal(2, stage.Areas.Count);
    }
}
