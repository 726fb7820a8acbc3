/*
 * Checks how frames of any length turn into steps of 0.02 s of game time, and what slow motion, a
 * stop and a cover do to them. Time that doesn't fill a step is kept for later frames, so the
 * tests count steps over several frames in a row.
 */
namespace WildFive.Engine.Tests;

public class ClockTests
{
    private sealed class Stepper(Action step) : Component
    {
        protected override void Step() => step();
    }

    /// <summary>
    /// In the first case 0.05 gives two steps and leaves 0.01, the next 0.01 completes a third, and
    /// 0.03 gives one more. At half speed each frame adds 0.025, so the remainders 0.005, 0.01 and
    /// 0.015 make the fourth frame give two.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 0.05f, 0.01f, 0.03f }, new[] { 2, 1, 1 })]
    [InlineData(0.5f, new[] { 0.05f, 0.05f, 0.05f, 0.05f }, new[] { 1, 1, 1, 2 })]
    [InlineData(0, new[] { 0.05f, 0.05f }, new[] { 0, 0 })]
    [InlineData(1, new[] { 3f, 0.01f }, new[] { 5, 0 })] // a long frame counts a tenth of a second
    public void Steps_of_a_fiftieth_follow_game_time(float scale, float[] frames, int[] expected)
    {
        using var world = new World();
        var steps = 0;
        new Node { new Stepper(() => steps++) }.Attach(null);
        Clock.Scale = scale;
        Assert.Equal(expected, frames.Select(seconds =>
        {
            steps = 0;
            world.Frame(seconds);
            return steps;
        }));
    }

    [Fact]
    public void Steps_that_a_stop_held_back_come_when_time_goes_on()
    {
        using var world = new World();
        var steps = 0;
        new Node
        {
            new Stepper(() =>
            {
                // The frame holds three steps, and the first one stops the clock. The other two
                // must wait, not get lost; the later 0.01 s is too short to add a fourth.
                if (++steps == 1) Clock.Scale = 0;
            }),
        }.Attach(null);
        world.Frame(0.06f);
        Assert.Equal(1, steps);
        Clock.Scale = 1;
        world.Frame(0.01f);
        Assert.Equal(3, steps);
    }

    [Fact]
    public void A_step_in_slow_motion_takes_longer_in_real_time()
    {
        using var world = new World();
        var times = (0f, 0f);
        new Node { new Stepper(() => times = (Clock.Delta, Clock.RealDelta)) }.Attach(null);
        Clock.Scale = 0.25f;
        world.Frame(0.08f);
        Assert.Equal((0.02f, 0.08f), times);
    }

    [Fact]
    public void Behind_a_cover_the_game_stands_still_and_hears_only_what_went_up()
    {
        using var world = new World();
        var log = new List<string>();
        Engine.Input.Press(KeyCode.Right);
        world.Frame(0.02f);
        new Node { new Recorder(log) }.Attach(null);
        // The cover is set through Post and already takes the next frame in place of the node,
        // which hears no start, step or frame.
        Outside.Post(() => Outside.Cover = seconds => log.Add($"{seconds} {Outside.CoverEscaped}"));
        Engine.Input.Release(KeyCode.Right);
        Engine.Input.Press(KeyCode.Escape);
        world.Frame(0.5f);
        Assert.Equal(["created", "on", "0.5 True"], log);
        Assert.Equal((0.02, 0.02), (Clock.Now, Clock.RealNow));

        Outside.Post(() => Outside.Cover = null);
        world.Frame(0);
        // The release under the cover must still arrive, or the key would seem held for ever; the
        // press of Escape belonged to the cover.
        Assert.True(Engine.Input.WentUp(KeyCode.Right));
        Assert.False(Engine.Input.WentDown(KeyCode.Escape));
        Assert.Contains("frame", log);
    }
}
