/*
 * Checks a series of delayed calls and a queue of late updates, both stepped by hand without a
 * World.
 */
namespace WildFive.Tests;

public class SchedulingTests
{
    [Theory]
    [InlineData(0, 0.25f, new[] { 0, 0, 0, 0, 1, 1, 2, 3 })]    // at 1, 1.5 and 1.75 s
    [InlineData(1.2f, 0.25f, new[] { 0, 0, 0, 0, 1, 1, 3, 3 })] // past 1.2 s the next one takes the rest along
    [InlineData(0, 2f, new[] { 0, 1, 2, 3 })]                    // long frames do not catch up
    public void A_series_fires_at_shrinking_intervals(float maxTime, float frame, int[] lastFired)
    {
        var series = new DelayCallHelper();
        var last = -1;
        // Play fires 0 at once, so last is 0 before the first update. The waits halve: 1, 0.5,
        // 0.25. As last keeps only the newest index, two calls in one update show as a jump from 1
        // to 3.
        series.Play(4, 1, 0.5f, maxTime, i => last = i);
        var seen = new List<int> { last };
        while (seen.Count < lastFired.Length)
        {
            series.Update(frame);
            seen.Add(last);
        }
        Assert.Equal(lastFired, seen);
    }

    [Fact]
    public void What_is_scheduled_while_others_run_comes_after_the_next_frame()
    {
        var scheduler = new Scheduler();
        var log = new List<string>();
        scheduler.AddLateUpdate(() =>
        {
            log.Add("once");
            scheduler.AddLateUpdate(() => log.Add("later"), autoRemove: true);
        }, autoRemove: true);
        scheduler.AddLateUpdate(() => log.Add("always"));
        for (var frame = 0; frame < 3; frame++) scheduler.OnLateUpdate();
        // The log has no marks between frames; it shows that "later" waits until "always" has run
        // once, comes before its second run and is not repeated.
        Assert.Equal(["once", "always", "later", "always", "always"], log);
    }
}
