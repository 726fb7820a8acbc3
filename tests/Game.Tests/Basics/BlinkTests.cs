/*
 * Checks effects that run over time: a blinker, a counting label and a shake. The first is stepped
 * by hand, the counter by frames and its own Update, the shake by the world alone.
 */
namespace WildFive.Tests;

public class BlinkTests
{
    [Fact]
    public void A_blinker_is_hidden_first_and_ends_shown()
    {
        var log = new List<bool>();
        var blink = new BlinkAction();
        blink.Construct(2, 1, log.Add);
        var seen = new List<bool>();
        while (seen.Count < 20 && !blink.Update(0.125f)) seen.Add(log[^1]);
        // Seven entries, because the eighth update reaches 8 * 0.125 = 1 s, returns true and ends
        // the loop before anything is added.
        Assert.Equal([false, false, true, false, false, false, true], seen);
        Assert.True(log[^1]);
    }

    [Fact]
    public void A_large_number_arrives()
    {
        using var world = new World();
        var (label, ended) = (new Label(""), 0);
        var counter = new LerpController();
        counter.Construct(label, null, () => ended++);
        counter.Count = 140_000;
        counter.Add(10_000);
        // Runs on well past the arrival, to show that the end is reported once and not in each
        // later update.
        for (var i = 0; i < 300; i++)
        {
            world.Frame();
            counter.Update();
        }
        Assert.Equal(("150000", 1), (label.Text, ended));
    }

    [Fact]
    public void A_shake_swings_once_to_each_side()
    {
        using var world = new World();
        var angles = new List<float>();
        TweenerHelper.GetShake(10, HDirection.Right, 0.5f, angles.Add);
        world.Run(1);
        // Frames may miss the exact peaks, hence the rounding. A shake to the right goes to -10
        // first.
        Assert.Equal((-10, 10, 0), (MathF.Round(angles.Min()), MathF.Round(angles.Max()), MathF.Round(angles[^1])));
        Assert.True(angles.IndexOf(angles.Min()) < angles.IndexOf(angles.Max()));
    }
}
