/*
 * Checks that StagePlan finds places from which the hero could no longer reach a foe. Each case
 * joins a ground, perhaps with something to climb by, and one foe into a stage, reads it and
 * compares the plan's faults.
 */
namespace WildFive.Content.Tests;

public class StageWaysTests
{
    /// <summary>
    /// Cliff drops from 6 to 2 at x = 10; Pit has a hole two wide whose floor is 4 below its edges,
    /// under a floor that crumbles; Room is level, with a laser across it.
    /// </summary>
    private const string Cliff = "ground 0 6 10 6\n  ground 10 2 16 2", Pit = "ground 0 6 10 6\n  ground 10 2 2 2\n  ground 12 6 14 6\n  crumble 10 6 2",
        Room = "ground 0 6 26 6\n  laser 12 12 1 6 points=Left";

    /// <summary>
    /// A laser bars the way if the wave switches it on for good, but not if the wave switches it
    /// off or if it pauses by itself.
    /// </summary>
    [Theory]
    [InlineData(Cliff, "wolf 5 6", "no way leads back to 'wolf' at 5 6 from the ground at 10.5 2")]
    [InlineData(Cliff + "\n  plank 13 4 2", "wolf 5 6", null)]
    [InlineData(Cliff + "\n  plank 11 2.5 2 lift lift.length=2", "wolf 5 6", null)]
    [InlineData(Cliff + "\n  spikes 20 3 4\n  plank 14 6 6", "wolf 5 6", null)] // up with a yelp, then from plank to cliff
    [InlineData(Cliff, "bird 5 8", null)] // comes by himself
    [InlineData(Pit, "wolf 20 6", "no way leads back to 'wolf' at 20 6 from the ground at 10.5 2")]
    [InlineData(Pit + "\n  trampoline 10 2.5 2", "wolf 20 6", null)]
    [InlineData(Room + " state=Off on=WaveStarted on.of=fight", "wolf 20 6", "no way leads back to 'wolf' at 20 6 from the ground at 7 6")]
    [InlineData(Room + " state=On on=WaveStarted on.of=fight on.do=Deactive", "wolf 20 6", null)]
    [InlineData(Room, "wolf 20 6", null)] // it rests now and then
    public void Wherever_the_hero_comes_to_stand_a_way_leads_back_to_each_foe(string ground, string foe, string? fault)
    {
        // Three stars one above the high ground, within easy reach, so that no case fails for want
        // of them.
        var stars = string.Concat(Enumerable.Range(0, 3).Select(static i => $"\n  star {4 + i} 7 index={i}"));
        var stage = StageFile.Read($"stage\narea 26\n  hero 7 6{stars}\n  {ground}\n  wave name=fight\n    {foe}".Split('\n'));
        Assert.Empty(stage.Faults);
        Assert.Equal(fault == null ? [] : [fault], StagePlan.FaultsOf(stage).Select(static found => found.Text));
    }
}
