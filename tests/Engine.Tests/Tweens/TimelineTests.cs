/*
 * Checks when the parts and calls of a timeline come, by noting each event with the time of the
 * frame it fell into. Parts are tweens that move nothing and only report, and Run counts the frame
 * before it lets the world do it, so a note carries the time at the frame's end. The tests compare
 * the whole log, only the begins, or the names without times where everything happens within one
 * call or frame.
 */
namespace WildFive.Engine.Tests;

public class TimelineTests
{
    private readonly List<string> _log = [];
    private int _frames; // of 0.05 s; the first one already brings what is due at 0

    [Fact]
    public void A_part_beside_another_counts_that_ones_delay_and_its_own()
    {
        using var world = new World();
        new Timeline().Then(Part("A", 0.4f)).With(Part("B", 0.2f).Delayed(0.1f)).With(Part("C", 0.5f).Delayed(0.1f)).Then(Part("D", 0.1f));
        Run(world, 0.9f);
        // B waits 0.1; C waits that 0.1 and its own, so it begins at 0.2 and lasts until 0.7. D
        // follows the part that ends last, not the one added last.
        Assert.Equal(["A 0.05", "B 0.1", "C 0.2", "D 0.7"], Begun);
    }

    [Fact]
    public void A_pause_inside_a_part_does_not_shift_the_next_one()
    {
        using var world = new World();
        new Timeline().Then(Part("A", 0.4f)).With(new Timeline().Rest(0.1f).Then(Part("B", 0.2f))).With(new Timeline().Rest(0.1f).Then(Part("C", 0.5f)));
        Run(world, 0.9f);
        // The rest belongs to the inner timeline, so C is set beside B's timeline from its start
        // and not 0.1 later.
        Assert.Equal(["A 0.05", "B 0.1", "C 0.1"], Begun);
    }

    [Fact]
    public void A_negative_pause_brings_the_next_part_forward()
    {
        using var world = new World();
        new Timeline().Then(Part("A", 1)).Rest(-0.3f).Call(() => Note("call")).OnDone(() => Note("all"));
        Run(world, 1.2f);
        // The call moves to 1 - 0.3 = 0.7, but the whole still lasts until its longest part ends
        // at 1.
        Assert.Equal(["A begun 0.05", "call 0.7", "A done 1", "all 1"], _log);
    }

    [Fact]
    public void Missing_parts_are_skipped_and_calls_can_be_put_anywhere()
    {
        using var world = new World();
        new Timeline().Then(null).Rest(0.2f).Call(() => Note("second")).At(0.1f, () => Note("first")).OnDone(() => Note("done"));
        Run(world, 0.5f);
        // The missing part takes no time, and the call placed at 0.1 comes first although it was
        // added last.
        Assert.Equal(["first 0.1", "second 0.2", "done 0.2"], _log);
    }

    [Fact]
    public void Played_back_a_timeline_rewinds_what_it_did()
    {
        using var world = new World();
        var all = new Timeline().Then(Part("A", 0.25f)).With(Part("B", 0.45f)).Call(() => Note("call")).Kept()
            .OnDone(() => Note("all done")).OnRewound(() => Note("all rewound"));
        Run(world, 1);
        Assert.Equal(["A begun 0.05", "B begun 0.05", "A done 0.25", "B done 0.45", "call 0.45", "all done 0.45"], _log);
        _log.Clear();
        // Counted anew, so the times below are measured from the turn.
        _frames = 0;
        all.PlayBack();
        Run(world, 1);
        // Backwards, B rewinds over its whole 0.45, while A waits 0.2 and then rewinds its 0.25,
        // so both arrive at 0.45, the later part first. Plain calls and done calls are not
        // repeated on the way back.
        Assert.Equal(["B rewound 0.45", "A rewound 0.45", "all rewound 0.45"], _log);
    }

    [Fact]
    public void Calls_come_again_in_every_loop_and_values_begin_anew()
    {
        using var world = new World();
        var value = 0f;
        new Timeline().Call(() => Note($"start at {value}")).Rest(0.1f).Then(Tween.Value(0, 1, 0.1f, v => value = v)).Looped(3).OnLooped(() => Note("loop"));
        Run(world, 1);
        // A round is 0.1 of rest and 0.1 of tween. The value stands at 1 when a round ends, so
        // reading 0 shows that it was set back before the first call of the next.
        Assert.Equal(["start at 0 0.05", "loop 0.2", "start at 0 0.25", "loop 0.4", "start at 0 0.45", "loop 0.6"], _log);
    }

    [Fact]
    public void One_long_way_calls_in_the_order_of_time()
    {
        using var world = new World();
        new Timeline().Then(Part("A", 0.5f))
            .With(new Timeline().Rest(0.2f).Call(() => Note("inner")).Then(Part("B", 0.1f)).Looped(2, Loop.BackAndForth))
            .At(0.4f, () => Note("call")).OnDone(() => Note("all"))
            .Complete();
        // Everything falls into one call, so the times are cut off. The inner timeline calls at
        // 0.2, B ends at 0.3 and is rewound at 0.4, just before the outer call; A ends at 0.5. The
        // way back does not repeat the inner call.
        Assert.Equal(["A begun", "inner", "B begun", "B done", "B rewound", "call", "A done", "all"], _log.Select(line => line[..line.LastIndexOf(' ')]));
    }

    [Fact]
    public void All_that_begin_together_do_so_before_the_first_one_ends()
    {
        using var world = new World();
        new Timeline().Then(Part("A", 0.01f)).With(Part("B", 0.03f)).Looped(2);
        Run(world, 0.05f);
        // One frame covers more than a round of 0.03. The second begins at 0.03, A ends at 0.04,
        // and B, due at 0.06, stays open.
        Assert.Equal(["A begun", "B begun", "A done", "B done", "A begun", "B begun", "A done"], _log.Select(line => line[..line.LastIndexOf(' ')]));
    }

    [Fact]
    public void Only_the_clock_of_the_whole_counts()
    {
        using var world = new World();
        Clock.Scale = 0;
        new Timeline().Then(Part("A", 0.1f).InRealTime());
        new Timeline().Then(Part("B", 0.1f)).InRealTime();
        Run(world, 0.3f);
        // A's own real time is ignored inside a timeline that stands still with the game clock.
        Assert.Equal(["B 0.05"], Begun);
    }

    [Fact]
    public void A_tween_that_runs_already_obeys_the_timeline_that_takes_it()
    {
        using var world = new World();
        var value = -1f;
        var tween = Tween.Value(0, 1, 0.2f, v => value = v).Eased(Eases.Linear);
        Run(world, 0.1f);
        new Timeline().Rest(0.2f).Then(tween);
        // Has no effect once the timeline owns the tween; otherwise the value would be 1 below.
        tween.Complete();
        Run(world, 0.2f);
        // The tween had got to 0.5 by itself and is back at its start when the rest of 0.2 is
        // over.
        Assert.Equal(0, value);
        Run(world, 0.1f);
        Assert.Equal(0.5f, value, 4);
    }

    [Fact]
    public void Parts_end_with_the_whole_and_one_alone_ends_without_it()
    {
        using var world = new World();
        var node = new Node();
        node.Attach(null);
        var moved = node.MoveXTo(1, 0.3f).OnEnded(() => Note("moved"));
        var all = new Timeline().Then(moved).Then(Part("B", 0.1f)).With(Part("C", 0.1f).OnEnded(() => Note("C ended"))).OnEnded(() => Note("all ended"));
        Run(world, 0.1f);
        node.KillTweens();
        Assert.True(all.Alive);
        Run(world, 0.25f);
        all.Kill();
        // The killed move leaves its 0.3 seconds in place, so B and C do not move up. Killing the
        // whole at 0.35 then ends C halfway.
        Assert.Equal(["moved 0.1", "B begun 0.3", "C begun 0.3", "C ended 0.35", "all ended 0.35"], _log);
    }

    [Fact]
    public void A_paused_timeline_goes_on_from_the_very_moment()
    {
        using var world = new World();
        Timeline all = null!;
        // The variable is declared beforehand because the call refers to it; it runs only in a
        // later frame, when the timeline is assigned.
        all = new Timeline().Rest(0.02f).Call(() => all.Pause()).Rest(0.02f).Call(() => Note("after"));
        Run(world, 0.2f);
        Assert.Empty(_log);
        // The pause falls inside a frame of 0.05, and the remaining 0.03 must not be used up.
        Assert.Equal(0.02f, all.Elapsed);
        all.Play();
        Run(world, 0.05f);
        Assert.Single(_log);
    }

    private IEnumerable<string> Begun => _log.Where(line => line.Contains("begun")).Select(line => line.Replace(" begun", ""));

    /// <summary>
    /// Sets no value; it is there for its length and its three notes.
    /// </summary>
    private Tween Part(string name, float seconds) => Tween.Value(0, 1, seconds, _ => { })
        .OnBegun(() => Note(name + " begun")).OnDone(() => Note(name + " done")).OnRewound(() => Note(name + " rewound"));

    private void Note(string what) => _log.Add($"{what} {_frames / 20f:0.##}");

    private void Run(World world, float seconds)
    {
        // Rounded to whole frames, so a product just below a whole number does not lose one.
        for (var frames = (int)MathF.Round(seconds * 20); frames > 0; frames--)
        {
            _frames++;
            world.Frame(0.05f);
        }
    }
}
