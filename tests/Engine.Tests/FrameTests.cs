/*
 * Checks the order in which a component's hooks run, by letting a recorder write into a list that
 * the test compares after a single frame.
 */
using WildFive.Engine;

namespace WildFive.Engine.Tests;

public class FrameTests
{
    private sealed class Recorder(List<string> log) : Component
    {
        protected override void Created() => log.Add("created");
        protected override void Started() => log.Add("started");
        protected override void Step() => log.Add("step");
        protected override void Frame() => log.Add("frame");
        protected override void AfterFrame() => log.Add("after");
    }

    [Fact]
    public void A_component_starts_before_its_first_step()
    {
        using var world = new World();
        var log = new List<string>();
        new Node { new Recorder(log) }.Attach(null);
        // A frame of 0.02 seconds must bring exactly one step, since the list is compared whole.
        world.Frame(0.02f);
        Assert.Equal(["created", "started", "step", "frame", "after"], log);
    }
}
