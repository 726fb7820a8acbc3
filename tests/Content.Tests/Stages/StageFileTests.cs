/*
 * Checks stage texts in two steps: StageFile.Read turns lines into areas, waves and pieces and
 * reports what is wrongly written, and StagePlan.FaultsOf then judges whether the stage could be
 * played. The plan's cases share one small stage that is sound in itself, so the fault that
 * appears comes from the pieces a case adds.
 */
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
        // The indent decides who owns a piece: two blanks put the wave and the door into the area,
        // four put the wolf into the wave before it.
        var stage = StageFile.Read([
            "stage", "area 26 name=first", "  wave name=gate", "    wolf 3.5 2 idle", "  door 20 2 on=WaveFinished on.of=gate", "area 30",
        ]);
        Assert.Empty(stage.Faults);
        var (wave, door) = (stage.Areas[0].Inside[0], stage.Areas[0].Inside[1]);
        // The level was not written and reads as 1, so a reader need not ask whether an option is
        // there.
        Assert.Equal((3.5f, true, 1), (wave.Inside[0].Numbers[0], wave.Inside[0].Get<bool>("idle"), wave.Inside[0].Get<int>("level")));
        Assert.Equal("gate", door.Get<string>("on.of"));
        Assert.Equal(2, stage.Areas.Count);
    }

    /// <summary>
    /// A ground is given by its left, top, width and height. The common one ends at 20 in an area
    /// 26 wide, so 23.5 is over nothing. The slab's underside is at 8 - 1 = 7 and comes down by 3.5
    /// to 3.5, which is 1.5 over the ground at 2.
    /// </summary>
    [Theory]
    [InlineData("wolf 5 4", "'wolf' stands on nothing: the ground at 5 is at 2")]
    [InlineData("wolf 5 1", "'wolf' is buried: there is ground up to 2")]
    [InlineData("ground 0 5 3 3\n  ground 3 5 3 3\n  monkey 3 2", "'monkey' is buried: there is ground up to 5")] // where two pieces meet
    [InlineData("ground 10 5 1 3\n  monkey 10 2", "'monkey' is buried: there is ground up to 5")]                // half in the wall
    [InlineData("ground 8 3 3\n  coins 7 3 3", "'coins' is buried: there is ground up to 3")]
    [InlineData("wolf 23.5 2", "'wolf' stands on nothing: the ground at 23.5 is missing")]
    [InlineData("bird 5 17", "'bird' lies outside its area of 26 x 12")]
    [InlineData("plank 8 6 3", "'plank' is out of reach of any jump")]
    [InlineData("key 8 8", "'key' is out of reach of any jump")]
    [InlineData("ground 8 5 3 1\n  ground 8 4 1 2\n  ground 10 4 1 2\n  coin 9.5 3", "'coin' is out of reach of any jump")] // walled in
    [InlineData("pole 9 12 1 4", null)] // hangs from above
    [InlineData("slab 8 8 3 1 move=Vertical move.back=3.5", "'slab' comes down to 1.5 tiles over the ground; the hero needs 2")]
    [InlineData("wolf 5 2 level=4", "there is no 'wolf' of level 4, only 1 to 3")]
    [InlineData("chest 5 2 items=Coyn:2x3", "items=Coyn:2x3 should be kind:level x amount (as Coin:1x5 or Wolf:1x2), of Hp, Mana, Coin, Gun, Gem, Necessary")]
    [InlineData("summoner 5 2 minions=Puss:3x1", "there is no 'puss' of level 3, only 1 to 2")]
    [InlineData("hero 9 2", "the stage has 2 heroes instead of one")]
    [InlineData("star 9 3 index=1", "the stage has the stars 0, 1, 1, 2 instead of 0, 1, 2")]
    [InlineData("plank 4 5 3\n  plank 8 8 3\n  star 9 8.5 index=2", null)] // one jump after the other
    [InlineData("trampoline 6 3 2\n  plank 8 8 3", null)]
    public void A_stage_that_nobody_could_play_is_no_stage(string pieces, string? fault)
    {
        // A stage needs the stars 0, 1 and 2 once each. A case that tests the reach of a star
        // brings number 2 itself, and then it is left out here.
        var stars = pieces.Contains("index=2") ? "" : "\n  star 14 3 index=2";
        // The pieces come after the wave but are indented by two, so they belong to the area
        // again.
        var text = $"stage\narea 26\n  hero 7 2\n  ground 0 2 20 2\n  star 12 3\n  star 13 3 index=1{stars}\n  wave\n    wolf 18 2\n  {pieces}";
        var stage = StageFile.Read(text.Split('\n'));
        // The text must be readable, otherwise a slip in a case could pass for a fault of the
        // plan.
        Assert.Empty(stage.Faults);
        // Compares the whole list: one fault and no second, or none at all where null is given.
        Assert.Equal(fault == null ? [] : [fault], StagePlan.FaultsOf(stage).Select(static found => found.Text));
    }
}
