/*
 * Checks how ClipPlayer moves through clips and states: which moments it tells, which triggers it
 * accepts, and what being switched off does to it. Show puts a player and the recorder Heard on
 * one node, and the test then moves the world by single frames or by spans of time. Play acts at
 * once, while Fire leaves a trigger that is judged in the next frame, so tests run a frame between
 * Fire and the check.
 */
namespace WildFive.Engine.Tests;

public sealed class ClipTests : IDisposable
{
    /// <summary>
    /// Longer than any test runs, so that a clip's end never interferes.
    /// </summary>
    private const float Long = 1000; // s

    private readonly World _world = new();
    private readonly Heard _heard = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Stands in for the components of a figure that listen to its clips. It notes a moment first
    /// and then calls Answer, so a test can interfere in the middle of a frame and still see which
    /// moment led to it.
    /// </summary>
    private sealed class Heard : Component, IClipListener
    {
        public readonly List<string> Moments = [];
        public Action<string>? Answer;

        public void ClipReached(string moment, int value)
        {
            Moments.Add(moment);
            Answer?.Invoke(moment);
        }
    }

    /// <summary>
    /// The listener has to be on the player's node to be told anything. There is one listener for
    /// each test, so a test calls this once.
    /// </summary>
    private ClipPlayer Show(ClipPlayer player)
    {
        new Node("Actor") { player, _heard }.Attach(null);
        return player;
    }

    private static Controller States(params ClipState[] states) => new(states);
    private static ClipSet Clips(params string[] names) => new([.. names.Select(static name => new Clip(name, Long))]);
    private static int Hash(string name) => Names.Hash(name);

    [Fact]
    public void A_long_frame_skips_no_moment()
    {
        // At four times the speed the first frame covers 0.4 s and passes the swing at 0.2. The
        // second adds 0.24 and overshoots the end at 0.6, where the blow must still be told, and
        // later frames must not tell it again.
        Show(new(new ClipSet(new Clip("Hit", 0.6f) { Events = [new(0.2f, "swing"), new(0.6f, "blow")] })) { Speed = 4 });
        _world.Frame(0.1f);
        Assert.Equal(["swing"], _heard.Moments);
        _world.Frame(0.06f);
        Assert.Equal(["swing", "blow"], _heard.Moments);
        _world.Run(1);
        Assert.Equal(2, _heard.Moments.Count);
    }

    [Fact]
    public void A_loop_tells_its_moments_in_every_round()
    {
        Show(new(new ClipSet(new Clip("Shoot", 0.04f) { LoopsFrom = 0.02f, Events = [new(0, "draw"), new(0.02f, "shot"), new(0.03f, "shell")] })));
        // The clip goes back from 0.04 to 0.02, so a round after the first takes 0.02 s. In 0.065
        // s it returns twice and ends at 0.025: the shot is told three times, the shell twice, and
        // the draw before the loop once.
        _world.Frame(0.065f);
        Assert.Equal(["draw", "shot", "shell", "shot", "shell", "shot"], _heard.Moments);
    }

    [Fact]
    public void Who_answers_a_moment_with_another_clip_hears_no_more_of_the_old_one()
    {
        var player = Show(new(new ClipSet(new Clip("Aim", 0.1f) { Events = [new(0.01f, "seen"), new(0.02f, "lost")] }, new Clip("Fire", 1))));
        _heard.Answer = _ => player.Play(Hash("Fire"));
        _world.Frame(0.1f);
        Assert.Equal(["seen"], _heard.Moments);
        // Fire starts at 0 although most of the frame was left when the answer came; the remainder
        // is not carried over into the new clip.
        Assert.Equal((Hash("Fire"), 0), (player.State, player.Time));
    }

    [Fact]
    public void A_node_that_a_moment_switches_off_hears_no_more()
    {
        var player = Show(new(new ClipSet(new Clip("Burst", 0.1f) { Events = [new(0.01f, "gone"), new(0.02f, "late")] })));
        _heard.Answer = _ => player.Node.Active = false;
        _world.Frame(0.1f);
        Assert.Equal(["gone"], _heard.Moments);
    }

    [Fact]
    public void The_same_trigger_again_begins_again()
    {
        var player = Show(new(Clips("Walk")));
        player.Fire(Hash("Walk"));
        _world.Run(0.3f);
        Assert.InRange(player.Time, 0.2f, 0.3f);
        player.Fire(Hash("Walk"));
        _world.Frame();
        // A trigger for the state already playing is no empty step: it sets the time back, and the
        // frame that does so adds nothing to it.
        Assert.Equal(0, player.Time);
    }

    [Fact]
    public void Of_several_triggers_the_last_acceptable_one_counts_and_none_is_kept()
    {
        // Land can be reached from Fly alone, and Fly has a state but no clip in the set.
        var player = Show(new(Clips("Stand", "Walk", "Land"), States(new("Stand"), new("Walk"), new("Land") { From = ["Fly"] }, new("Fly"))));
        player.Fire(Hash("Fly"));
        player.Fire(Hash("Walk"));
        player.Fire(Hash("Land"));
        _world.Frame();
        // Land was fired last but is not allowed from Stand, so Walk before it wins.
        Assert.Equal(Hash("Walk"), player.State);
        player.Play(Hash("Fly"));
        _world.Run(1);
        // From Fly the earlier Land would now be allowed. That nothing happens shows that refused
        // triggers are dropped with their frame.
        Assert.Equal(Hash("Fly"), player.State);
    }

    [Fact]
    public void A_withdrawn_trigger_leads_nowhere()
    {
        var player = Show(new(Clips("Stand", "Walk")));
        player.Fire(Hash("Walk"));
        player.Withdraw(Hash("Walk"));
        _world.Frame();
        Assert.Equal(Hash("Stand"), player.State);
    }

    [Fact]
    public void A_parameter_decides_where_a_trigger_leads()
    {
        // Both states answer to the same trigger, and Needs tells them apart. A parameter that was
        // never set counts as 0, which makes Calm the first state.
        var player = Show(new(Clips("Calm", "Angry"), States(
            new("Calm") { Trigger = "stand", Needs = [("Phase", 0)] },
            new("Angry") { Trigger = "stand", Needs = [("Phase", 2)] })));
        Assert.Equal(Hash("Calm"), player.State);
        player.Set(Hash("Phase"), 2);
        player.Fire(Hash("stand"));
        _world.Frame();
        Assert.Equal(Hash("Angry"), player.State);
    }

    [Fact]
    public void A_state_passes_to_the_next_when_its_clip_is_over()
    {
        var player = Show(new(new ClipSet(new Clip("Appear", 0.1f), new Clip("Swing", 1) { LoopsFrom = 0 }),
            States(new("Appear") { Next = "Swing" }, new("Swing"))));
        _world.Run(0.05f);
        Assert.Equal(Hash("Appear"), player.State);
        _world.Run(3);
        // The time of 3 s is well past the 0.1 s of Appear; Swing loops, so it is still the state
        // then.
        Assert.Equal(Hash("Swing"), player.State);
    }

    [Fact]
    public void While_the_game_stands_still_only_real_time_moves_on()
    {
        ClipPlayer game = Show(new(Clips("Idle"))), popup = new(Clips("Idle")) { InRealTime = true };
        // Both players share a node, so the difference can come only from InRealTime.
        game.Node.Add(popup);
        Clock.Scale = 0;
        _world.Run(0.5f);
        Assert.Equal(0, game.Time);
        Assert.Equal(0.5f, popup.Time, 0.02f);
    }

    [Fact]
    public void Back_on_the_node_begins_anew_with_its_parameters_and_the_player_alone_goes_on()
    {
        var player = Show(new(Clips("Stand", "Walk")));
        player.Set(Hash("HasGun"), 1);
        player.Play(Hash("Walk"));
        _world.Run(0.2f);

        // Switching off the player alone is a pause: triggers are ignored meanwhile, and it goes
        // on later from the same state and time.
        player.Enabled = false;
        player.Fire(Hash("Stand"));
        var faults = new List<string>();
        (Log.FaultsAreFatal, Log.Writer) = (false, faults.Add); // as for a player; a test would end
        // An unknown name is reported even while the player is off, so a misspelt trigger does not
        // hide behind a pause.
        player.Fire(Hash("nobody knows it"));
        Assert.Contains("nobody knows it", Assert.Single(faults));
        _world.Run(0.2f);
        player.Enabled = true;
        _world.Frame();
        Assert.Equal(Hash("Walk"), player.State);
        Assert.InRange(player.Time, 0.2f, 0.25f);

        // Switching the node off ends the state for good: when it returns, the first state is
        // there before any frame has run, and the trigger fired meanwhile is lost. Parameters
        // outlive it.
        player.Node.Active = false;
        player.Fire(Hash("Walk"));
        player.Node.Active = true;
        Assert.Equal(Hash("Stand"), player.State);
        _world.Frame();
        Assert.Equal((Hash("Stand"), 1), (player.State, player.Get(Hash("HasGun"))));

        player.Play(Hash("Walk"));
        // Assignments run from right to left: the node goes off before the player, and the player
        // comes back before the node. Although the player was off as well, the node's return must
        // begin anew.
        player.Enabled = player.Node.Active = false;
        player.Node.Active = player.Enabled = true;
        Assert.Equal(Hash("Stand"), player.State);
    }

    [Fact]
    public void A_player_that_is_off_from_the_start_touches_nothing()
    {
        var player = Show(new(new ClipSet(new Clip("Appear", 1) { Moves = static (node, share) => node.LocalAngle = 10 + share })) { Enabled = false });
        _world.Frame();
        // No clip is chosen before the player is first switched on, so the node keeps the angle it
        // was made with.
        Assert.Equal((null, 0), (player.Clip, player.Node.LocalAngle));
        player.Enabled = true;
        _world.Frame();
        Assert.InRange(player.Node.LocalAngle, 10, 11);
    }

    [Fact]
    public void A_clip_that_begins_after_the_animation_shows_its_first_moment()
    {
        var player = Show(new(new ClipSet(new Clip("Appear", 1) { Moves = static (node, share) => node.LocalAngle = 10 + share })));
        _world.Run(0.5f);
        player.Play(Hash("Appear"));
        // Half a second has brought the angle to about 10.5. Play must apply the first moment
        // itself, since no frame comes between it and the check; otherwise the old pose would be
        // seen once more.
        Assert.Equal(10, player.Node.LocalAngle);
    }

    [Fact]
    public void Playing_makes_no_garbage()
    {
        var player = Show(new(new ClipSet(new Clip("Run", 0.3f) { LoopsFrom = 0, Events = [new(0.1f, "step")] })));
        // Emptying the list keeps it from growing, which would count as garbage of the test's own.
        _heard.Answer = _ => _heard.Moments.Clear();
        // Lets everything that is made once, such as compiled code and the list's room, come into
        // being before the count begins.
        _world.Run(1);
        // The hash is worked out before the bytes are read, so its cost stays out of the measure.
        var (run, before) = (Hash("Run"), GC.GetAllocatedBytesForCurrentThread());
        for (var i = 0; i < 100; i++)
        {
            player.Withdraw(run);
            _world.Frame();
        }
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
