/*
 * Checks single tweens, and the timers and node movements that share their clock, by reading the
 * moved value after a known number of frames. Callbacks write into a log whose entries and order
 * are compared as well. Neither nodes nor tweens are handed a world, so a test makes its World
 * first, then sets up the tween by chained calls and lets time pass. Most run in frames of a tenth
 * of a second; some give their own length where the split matters.
 */
using System.Numerics;

namespace WildFive.Engine.Tests;

public class TweenTests
{
    private readonly List<string> _log = [];

    [Fact]
    public void A_tween_counts_its_first_frame_whole_and_ends_exactly_at_its_end()
    {
        using var world = new World();
        var node = Hung();
        node.MoveTo(new(0.3f, 0.7f, 0), 0.2f).OnDone(() => _log.Add($"{node.Position.X}"));
        world.Frame(0.1f);
        Assert.Equal(0.3f * 0.75f, node.Position.X, 5); // half the time, out-quad
        world.Frame(0.1f);
        // Compared without tolerance: the last frame must set the end itself and not a sum that
        // comes close to it.
        Assert.Equal(new(0.3f, 0.7f, 0), node.Position);
        Assert.Equal(["0.3"], _log);
    }

    [Fact]
    public void Without_any_time_a_tween_is_done_at_the_next_update()
    {
        using var world = new World();
        var value = 0f;
        Tween.Value(1, 5, 0, v => value = v);
        // Creating the tween writes nothing yet; the value changes only with the next frame.
        Assert.Equal(0, value);
        world.Frame();
        Assert.Equal(5, value);
    }

    [Fact]
    public void A_delayed_move_starts_from_where_the_node_is_by_then()
    {
        using var world = new World();
        var node = Hung();
        node.MoveXTo(10, 0.2f).Eased(Eases.Linear).Delayed(0.2f);
        world.Frame(0.1f);
        node.Position = new(6, 0, 0);
        world.Frame(0.1f);
        world.Frame(0.1f);
        // The delay is over after two frames, and the start is read then: 6 + (10 - 6) / 2 = 8.
        // Read at creation, it would have been 0 and the result 5.
        Assert.Equal(8, node.Position.X, 4);
    }

    [Theory]
    [InlineData(3, Loop.BackAndForth, 90)]
    [InlineData(2, Loop.BackAndForth, 0)]
    [InlineData(3, Loop.GoOn, 270)]
    [InlineData(3, Loop.Again, 90)]
    public void Loops_end_where_their_kind_says(int times, Loop kind, float angle)
    {
        using var world = new World();
        var node = Hung();
        node.TurnTo(90, 0.1f).Looped(times, kind).OnLooped(() => _log.Add("loop")).OnDone(() => _log.Add("done"));
        // Five frames make 0.4 seconds, more than the 0.3 of three loops, and with 0.08 each the
        // loops end in the middle of frames.
        for (var i = 0; i < 5; i++) world.Frame(0.08f);
        // Back and forth ends at 90 after an odd number of loops and at 0 after an even one; going
        // on adds up to 3 · 90 = 270; starting again ends at 90.
        Assert.Equal(angle, node.LocalAngle, 3);
        // The last loop is reported too, before the end.
        Assert.Equal([.. Enumerable.Repeat("loop", times), "done"], _log);
    }

    [Fact]
    public void A_kept_tween_plays_back_from_where_it_stands()
    {
        using var world = new World();
        var value = 0f;
        var tween = Tween.Value(0, 10, 1, v => value = v).Eased(Eases.Linear).Kept().OnRewound(() => _log.Add("rewound")).OnDone(() => _log.Add("done"));
        Run(world, 0.6f);
        tween.PlayBack();
        Run(world, 0.2f);
        // From 6 back by 2, so it turns where it stands and does not jump to its end first.
        Assert.Equal(4, value, 4);
        Run(world, 0.4f);
        Assert.Equal(0, value);
        Run(world, 0.5f);
        // Time beyond the start is ignored, and the rewinding is reported once.
        Assert.Equal(["rewound"], _log);

        tween.Speed = 2;
        tween.Play();
        // At double speed half a second covers the whole second.
        Run(world, 0.5f);
        Assert.Equal(10, value);
        tween.Play(); // stands there already
        Run(world, 0.1f);
        // Playing a tween that already stands at its end reports the end once more, without moving
        // anything.
        Assert.Equal(["rewound", "done", "done"], _log);
    }

    /// <summary>
    /// A plain kill only reports the end, completing also updates and reports done, and the loss of
    /// the owner is silent.
    /// </summary>
    [Theory]
    [InlineData("kill", "ended")]
    [InlineData("complete", "update done ended")]
    [InlineData("kill completed", "update done ended")]
    [InlineData("destroy owner", "")]
    [InlineData("kill tweens of node", "ended")]
    [InlineData("kill all", "ended")]
    public void How_a_tween_ends_decides_who_hears_of_it(string how, string expected)
    {
        using var world = new World();
        var node = Hung();
        var tween = Tween.Value(0, 1, 1, _ => { }).OwnedBy(node);
        world.Frame();
        // Added after the first frame, so that frame's update is not in the log.
        tween.OnUpdated(() => _log.Add("update")).OnDone(() => _log.Add("done")).OnEnded(() => _log.Add("ended"));
        switch (how)
        {
            case "kill": tween.Kill(); break;
            case "complete": tween.Complete(); break;
            case "kill completed": tween.Kill(complete: true); break;
            case "destroy owner": node.DestroyNow(); break;
            case "kill tweens of node": node.KillTweens(); break;
            case "kill all": Tween.KillAll(); break;
        }
        Assert.False(tween.Alive);
        // Nothing done to an ended tween may have an effect: a second report would lengthen the
        // log compared below.
        tween.Kill();
        tween.Play();
        Run(world, 1.2f);
        Assert.Equal(expected, string.Join(' ', _log));
    }

    [Fact]
    public void Timers_of_the_program_outlive_the_end_of_all_tweens()
    {
        using var world = new World();
        var spared = Tween.Value(0, 1, 1, _ => { }).Spared();
        Tween.KillAll();
        Assert.True(spared.Alive);
    }

    [Fact]
    public void A_delayed_call_comes_although_its_node_is_inactive()
    {
        using var world = new World();
        var node = Hung();
        node.After(0.5f, () => node.Active = true);
        node.Active = false;
        // Four of five frames; the timer keeps counting on an inactive node and fires in the next
        // one.
        Run(world, 0.4f);
        Assert.False(node.Active);
        Run(world, 0.1f);
        Assert.True(node.Active);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    [InlineData(float.NaN)]
    public void Without_a_delay_the_call_comes_at_once(float seconds)
    {
        using var world = new World();
        // The call is made inside After, so there is no timer to return. NaN is treated like zero
        // and negative delays.
        Assert.Null(Hung().After(seconds, () => _log.Add("called")));
        Assert.Equal(["called"], _log);
    }

    [Fact]
    public void Real_time_goes_on_while_the_game_stands()
    {
        using var world = new World();
        var node = Hung();
        Clock.Scale = 0;
        node.After(0.2f, () => _log.Add("game"));
        node.After(0.2f, () => _log.Add("real"), realTime: true);
        Run(world, 0.5f);
        Assert.Equal(["real"], _log);
    }

    [Fact]
    public void A_ticker_first_calls_after_one_period()
    {
        using var world = new World();
        Hung().Every(0.2f, () => _log.Add("tick"));
        Run(world, 0.1f);
        Assert.Empty(_log);
        Run(world, 0.5f);
        // After 0.6 seconds in all, the ticks at 0.2, 0.4 and 0.6 have come.
        Assert.Equal(3, _log.Count);
    }

    [Fact]
    public void A_jump_shows_the_place_without_a_call_and_then_plays_on()
    {
        using var world = new World();
        var value = 0f;
        var tween = Tween.Value(0, 1, 0.4f, v => value = v).Eased(Eases.Linear).Kept().Paused().OnUpdated(() => _log.Add("update"))
            .OnDone(() => _log.Add("done"));
        tween.JumpTo(0.2f);
        Assert.Equal(0.5f, value);
        // Times beyond the length stop at the end. Even there no done call comes, and as the tween
        // is paused, the frames after it bring none either.
        tween.JumpTo(9);
        Assert.Equal(1, value);
        Run(world, 0.2f);
        Assert.Empty(_log);

        tween.JumpTo(0.3f);
        tween.Play();
        Run(world, 0.1f);
        // From 0.3 one frame leads to the end at 0.4, so this comes from playing and not from the
        // jumps.
        Assert.Equal(["update", "done"], _log);
    }

    [Fact]
    public void Restarting_waits_for_the_delay_again_and_calls_nobody_back()
    {
        using var world = new World();
        var value = 0f;
        var tween = Tween.Value(0, 1, 0.1f, v => value = v).Delayed(0.2f).Kept()
            .OnBegun(() => _log.Add("begun")).OnRewound(() => _log.Add("rewound")).OnDone(() => _log.Add("done"));
        Run(world, 0.3f);
        tween.Restart();
        // Restarting puts the value back at once, without waiting for a frame and without a
        // rewound call.
        Assert.Equal(0, value);
        Run(world, 0.2f);
        Assert.Equal(0, value);
        Run(world, 0.1f);
        Assert.Equal(1, value);
        // The begin is reported again after the second delay, so both runs look alike.
        Assert.Equal(["begun", "done", "begun", "done"], _log);
    }

    [Fact]
    public void A_tween_may_be_steered_from_its_own_calls()
    {
        using var world = new World();
        // Declared before they are assigned, because their own calls refer to them; those run only
        // in later frames.
        Tween again = null!, killed = null!;
        var rounds = 0;
        again = Tween.Value(0, 1, 0.1f, _ => { }).OnDone(() =>
        {
            // Restarts twice, so it is done three times and then ends for good, because restarting
            // within the done call keeps it alive.
            if (++rounds < 3) again.Restart();
        });
        killed = Tween.Value(0, 1, 0.3f, _ => { }).OnUpdated(() => killed.Kill()).OnDone(() => _log.Add("done"));
        Run(world, 1);
        Assert.Equal(3, rounds);
        Assert.False(again.Alive);
        Assert.Empty(_log);
    }

    [Fact]
    public void A_tween_that_fails_is_dropped_and_the_others_go_on()
    {
        using var world = new World();
        // Without this the fault would not just be logged. The writer sends it to the test's log,
        // where a single entry over three frames shows that the broken tween did not run again.
        Log.FaultsAreFatal = false;
        Log.Writer = _log.Add;
        var value = 0f;
        Tween.Value(0, 1, 0.3f, _ => throw new InvalidOperationException("broken"));
        Tween.Value(0, 1, 0.3f, v => value = v);
        Run(world, 0.3f);
        Assert.Contains("broken", Assert.Single(_log));
        Assert.Equal(1, value);
    }

    [Fact]
    public void An_arc_rises_above_its_way_and_lands_at_its_end()
    {
        using var world = new World();
        var node = Hung();
        node.JumpTo(new(4, 1, 0), height: 2, 0.4f);
        Run(world, 0.2f);
        Assert.Equal(2, node.Position.X, 4);
        // At half time the way up has eased to 0.75 of its height of 1, and the arc adds its full
        // 2. X moves evenly and stands at 4 / 2.
        Assert.Equal(0.75f + 2, node.Position.Y, 4);
        Run(world, 0.2f);
        Assert.Equal(new(4, 1, 0), node.Position);
    }

    [Fact]
    public void Curves_pass_beside_their_control_and_through_their_points()
    {
        using var world = new World();
        Node beside = Hung(), through = Hung();
        beside.CurveTo(new(1, 2), new(2, 0), 0.2f).Eased(Eases.Linear);
        through.MoveThrough(0.2f, new(1, 2, 0), new(2, 0, 0)).Eased(Eases.Linear);
        Run(world, 0.1f);
        // The control point only pulls: half of (1, 2) and a quarter of each end give (1, 1). The
        // other node goes through (1, 2) itself.
        Assert.Equal(new(1, 1, 0), beside.Position);
        Assert.InRange(Vector3.Distance(new(1, 2, 0), through.Position), 0, 0.001f);
        Run(world, 0.1f);
        Assert.Equal(new(2, 0, 0), through.Position);
    }

    [Fact]
    public void Whole_numbers_are_rounded_and_large_ones_end_exactly()
    {
        using var world = new World();
        var shown = new List<int>();
        Tween.Count(0, 5, 0.2f, shown.Add).Eased(Eases.Linear);
        Tween.Count(0, 123456789, 0.2f, shown.Add);
        Run(world, 0.2f);
        Assert.Equal(2, shown[0]); // of 2.5
        // A float cannot hold 123456789 and would give 123456792, so the end must not be reckoned
        // in floats. The last two entries are the final ones of both tweens in their order of
        // creation.
        Assert.Equal([5, 123456789], shown[^2..]);
    }

    public static TheoryData<string, Ease> AllEases => new()
    {
        { "in back", Eases.InBack },
        { "out back", Eases.OutBack },
        { "out bounce", Eases.OutBounce },
        { "in cubic", Eases.InCubic },
        { "out sine", Eases.OutSine },
        { "in sine", Eases.InSine },
        { "in-out sine", Eases.InOutSine },
        { "flash", Eases.Flash },
        { "out quad", Eases.OutQuad },
        { "out cubic", Eases.OutCubic },
    };

    [Theory]
    [MemberData(nameof(AllEases))]
    public void Every_ease_leaves_its_start_and_reaches_its_end(string name, Ease ease)
    {
        // Compared exactly, since a tween at its end would otherwise miss its target by the
        // difference. The name appears in the message of a failed check.
        Assert.True(ease(0) == 0, name);
        Assert.True(ease(1) == 1, name);
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        using var world = new World();
        for (var i = 0; i < 100; i++)
        {
            Hung().MoveXTo(1, 100).Looped(Tween.Endless, Loop.BackAndForth);
            new Timeline().Then(Hung().ScaleTo(2, 50)).With(Hung().TurnTo(90, 60)).Call(() => { });
        }
        // Lets the tweens begin first, so that what they allocate once at their start is not
        // measured. None of them ends in this time.
        Run(world, 0.5f);
        var before = GC.GetAllocatedBytesForCurrentThread();
        // Advances only the tweens and not the whole world, whose other work would count as well.
        for (var i = 0; i < 100; i++) Tweens.Advance();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// A node at the root of the scene. Attach is given no world, so the World must exist before
    /// this is called.
    /// </summary>
    private static Node Hung()
    {
        var node = new Node();
        node.Attach(null);
        return node;
    }

    // In frames of a tenth of a second.
    private static void Run(World world, float seconds)
    {
        // Rounded, so 0.3 gives three frames whatever the product's last digits are; less than
        // 0.05 gives none.
        for (var frames = (int)MathF.Round(seconds * 10); frames > 0; frames--) world.Frame(0.1f);
    }
}
