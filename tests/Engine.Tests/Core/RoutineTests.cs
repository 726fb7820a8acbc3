/*
 * Runs routines on components of a small world and checks when their parts run. A routine here is
 * the After iterator, which logs once when it starts and once when its wait is over, so the shared
 * log shows the order. The constructor attaches _owner to the world that the field initialiser has
 * already made. Tests then advance time by hand with _world.Frame.
 */
namespace WildFive.Engine.Tests;

public sealed class RoutineTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _log = [];
    private readonly Recorder _owner = new([]);

    public RoutineTests() => new Node { _owner }.Attach(null);

    public void Dispose() => _world.Dispose();

    private IEnumerable<Wait> After(Wait wait, string name)
    {
        _log.Add($"{name} begins");
        yield return wait;
        _log.Add(name);
    }

    [Fact]
    public void The_first_part_runs_inside_the_call_and_others_in_the_order_of_their_waits()
    {
        // The longer wait is started first, so the order of starting alone would give the wrong
        // result; both waits are over within the one frame of 0.1.
        _owner.Run(After(Wait.Seconds(0.05f), "slow"));
        _owner.Run(After(Wait.Seconds(0.03f), "quick"));
        Assert.Equal(["slow begins", "quick begins"], _log);
        _world.Frame(0.1f);
        Assert.Equal(["slow", "quick"], _log[2..]);
    }

    [Fact]
    public void A_wait_goes_on_while_the_node_is_inactive()
    {
        _owner.Run(After(Wait.Seconds(0.3f), "over"));
        _world.Frame(0.1f);
        // The wait is 0.3: two frames make 0.2, the second of them inactive, and the third ends it
        // although the node is still inactive.
        _owner.Node.Active = false;
        _world.Frame(0.1f);
        Assert.DoesNotContain("over", _log);
        _world.Frame(0.1f);
        Assert.Contains("over", _log);
    }

    [Fact]
    public void The_next_frame_is_never_the_present_one()
    {
        // The deed answers a step, and its check for an empty log lets only the first step start a
        // routine.
        var starter = new Recorder([]) { On = ("step", part => { if (_log.Count == 0) part.Run(After(Wait.Frame, "next")); }) };
        new Node { starter }.Attach(null);
        _world.Frame(0.02f);
        Assert.Equal(["next begins"], _log);
        // A frame of no length still counts as the next one.
        _world.Frame(0);
        Assert.Equal(["next begins", "next"], _log);
    }

    [Fact]
    public void Routines_end_when_stopped_or_with_their_component()
    {
        var stopped = _owner.Run(After(Wait.Frame, "stopped"));
        stopped.Stop();
        var orphan = new Recorder([]);
        _owner.Node.Add(orphan);
        var left = orphan.Run(After(Wait.Frame, "orphan"));
        orphan.RemoveNow();
        _world.Frame();
        _world.Frame();
        Assert.Equal(["stopped begins", "orphan begins"], _log);
        Assert.False(stopped.Running || left.Running);
    }

    [Fact]
    public void Each_wait_has_its_place_in_the_frame()
    {
        var part = new Recorder(_log)
        {
            On = ("started", part =>
            {
                part.Run(After(Wait.Step, "step wait"));
                part.Run(After(Wait.Seconds(0.01f), "seconds wait"));
                part.Run(After(Wait.FrameEnd, "end wait"));
                // A tween of no length is done in its first update, which marks the place of
                // tweens in the frame.
                Tween.Value(0, 1, 0, _ => { }).OnDone(() => _log.Add("tween"));
                // Drops the lines logged so far, including those of the routines' first parts, so
                // the list below holds only what follows.
                _log.Clear();
            }),
        };
        new Node { part, new Clip(_log) }.Attach(null);
        _world.Frame(0.04f);
        // A frame of 0.04 holds two steps, and the step wait ends between them.
        Assert.Equal(["step", "step wait", "step", "frame", "seconds wait", "clip", "particles", "tween", "after", "end wait"], _log);
    }

    private sealed class Clip(List<string> log) : Component
    {
        internal override void Animate() => log.Add("clip");
        internal override void Scatter() => log.Add("particles");
    }
}
