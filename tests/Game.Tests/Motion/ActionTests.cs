/*
 * Checks the timed actions that move or hide a node or call back: sequences, repeats, groups,
 * moves and hops. Some tests drive an action by hand, with Play and then Update in chosen time
 * steps, so that results can be worked out exactly. Others hand it to the ActionScript on the node
 * or to PlayAction and let the world's clock run. Calls are recorded in _log, and positions are
 * read from one node that starts at (5, 1, 0).
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class ActionTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _log = [];
    private readonly Node _node = new("Target", at: new(5, 1, 0));
    private readonly ActionScript _runner = new();

    public ActionTests()
    {
        _node.Add(_runner);
        _node.Attach(null);
    }

    public void Dispose() => _world.Dispose();

    private Callback Log(string text) => () => _log.Add(text);

    [Fact]
    public void What_finishes_at_once_is_over_before_the_call_returns()
    {
        // No part of this takes time, so no frame is run: Play itself must reach the end, call
        // back last and remove the runner.
        _runner.Play(SequenceAction.Create(DelayAction.Create(0), CallFuncAction.Create(Log("call")), HideAction.Create()), Log("done"), selfDestroy: true);
        Assert.Equal(["call", "done"], _log);
        Assert.False(_node.Active);
        Assert.Null(_node.Get<ActionScript>());
    }

    [Fact]
    public void Time_left_over_is_not_passed_on()
    {
        var sequence = SequenceAction.Create(DelayAction.Create(1), DelayCallFuncAction.Create(1, Log("second")));
        sequence.Play(_node);
        // The first delay needs 1 of these 2.5 seconds and the other 1.5 are dropped, so the
        // second still takes two updates of 0.5.
        Assert.False(sequence.Update(2.5f));
        Assert.False(sequence.Update(0.5f));
        Assert.True(sequence.Update(0.5f));
    }

    [Fact]
    public void A_forced_end_fires_what_was_timed_and_nothing_else()
    {
        var sequence = SequenceAction.Create(DelayAction.Create(1), CallFuncAction.Create(Log("plain")), DelayCallFuncAction.Create(1, Log("timed")));
        sequence.Play(_node);
        // Stopped during the first delay: the timed call is still made up for, the plain one is
        // skipped.
        sequence.Stop(true);
        Assert.Equal(["timed"], _log);
    }

    [Fact]
    public void Counted_calls_end_without_anybody_to_call()
    {
        var loop = DelayCallFuncLoopAction.Create(1, 0.5f, 3, null);
        loop.Play(_node);
        Assert.False(loop.Update(1));
        Assert.True(loop.Update(0.5f));
    }

    [Theory]
    [InlineData(3, 3)]
    [InlineData(0, 1)]
    [InlineData(1, 1)]
    public void A_repeat_counts_its_first_run(int count, int runs)
    {
        var repeat = RepeatAction.Create(SequenceAction.Create(CallFuncAction.Create(Log("run")), DelayAction.Create(0.1f)), count, true);
        repeat.Play(_node);
        // Ten updates are more than three runs of 0.1 seconds need, so a run too many would show
        // in the log.
        for (var i = 0; i < 10; i++) repeat.Update(0.1f);
        Assert.Equal(runs, _log.Count);
        Assert.True(repeat.IsFinished());
    }

    [Theory]
    [InlineData(true, 2f)]
    [InlineData(false, 1f)]
    public void A_group_ends_with_its_last_or_with_its_first(bool isAll, float end)
    {
        var group = ParallelAction.Create([DelayAction.Create(1), DelayAction.Create(2)], isAll);
        group.Play(_node);
        var time = 0f;
        // The step is added before Update, so time includes the step that ended the group. The
        // limit of 5 keeps a group that never ends from hanging the test.
        do time += 0.5f;
        while (!group.Update(0.5f) && time < 5);
        Assert.Equal(end, time);
    }

    [Fact]
    public void A_stopped_move_stays_or_ends_where_it_would_have()
    {
        _runner.Play(MoveAction.MoveBy(new(0, 2, 0), 1));
        _world.Run(0.5f);
        // Half of the second has passed, so half of the 2 units are done: 1 + 1 = 2.
        Assert.Equal(2, _node.Position.Y, 0.01f);
        _runner.Stop(forceEnd: true);
        Assert.Equal(new(5, 3, 0), _node.Position);
        _runner.Replay(reset: true);
        Assert.Equal(new(5, 1, 0), _node.Position);
    }

    [Fact]
    public void A_hop_comes_down_at_each_landing()
    {
        // Two hops of height 1 share 4 units and one second, so each takes 0.5 seconds and 2
        // units. Steps of 0.25 therefore meet a top and a landing in turn.
        var jump = JumpAction.Create(new(4, 0, 0), 1, 2, false, 1);
        jump.Play(_node);
        var places = new List<Vector3>();
        for (var i = 0; i < 4; i++)
        {
            jump.Update(0.25f);
            places.Add(_node.Position);
        }
        Assert.Equal([new(6, 2, 0), new(7, 1, 0), new(8, 2, 0), new(9, 1, 0)], places);
    }

    [Fact]
    public void An_accelerating_move_is_faster_in_each_step_and_stops_exactly()
    {
        var fall = VMoveAccAction.MoveTo(0, speed: 2, acc: 0.5f);
        fall.Play(_node);
        fall.Update(0.1f);
        // The first step covers (2 + 0.5) * 0.1 = 0.25. The acceleration is added once per update,
        // before the move, and not multiplied by the time.
        Assert.Equal(0.75f, _node.Position.Y, 0.0001f);
        for (var step = 0; step < 100 && !fall.Update(0.1f); step++) { }
        Assert.Equal(0, _node.Position.Y);
    }

    [Fact]
    public void A_skill_goes_on_in_slow_motion_but_not_in_a_pause()
    {
        var value = 0f;
        var action = Core.CallFuncFloat.Create(Core.LerpFloatController.Create(0, 1, 1), v => value = v);
        Core.ActionExtension.PlayAction(_node, action, Core.UpdateType.LateUpdate, Core.TimeType.UnscaledIfGreaterThanZero);
        Clock.Scale = 0;
        _world.Run(0.5f);
        Assert.Equal(0, value);
        // The action follows unscaled time as long as the scale is above zero: half a second gives
        // 0.5, where scaled time would give 0.125.
        Clock.Scale = 0.25f;
        _world.Run(0.5f);
        Assert.Equal(0.5f, value, 0.02f);
    }
}
