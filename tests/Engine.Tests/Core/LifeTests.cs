/*
 * Checks the life of nodes and components, from created and on through started and running to off
 * and destroyed, also when callbacks change the tree in the middle of it. Tests build trees of
 * Recorder parts, put them in the scene with Attach(null) and drive them with frames. TakeLog
 * hands over the lines heard so far and empties the log, so an assertion after it sees only what
 * is new. A frame of 0 seconds starts parts, runs their frames and carries out pending
 * destructions, but gives no step.
 */
namespace WildFive.Engine.Tests;

public sealed class LifeTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _log = [];

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The optional pair names a moment and what the part does when it hears it. Without a name the
    /// log lines hold the moment alone.
    /// </summary>
    private Recorder Part(string name = "", (string, Action<Recorder>)? on = null) => new(_log, name) { On = on };

    private string[] TakeLog()
    {
        var taken = _log.ToArray();
        _log.Clear();
        return taken;
    }

    [Fact]
    public void A_life_from_its_making_to_its_end()
    {
        var node = new Node { Part() };
        Assert.Empty(TakeLog());
        node.Attach(null);
        Assert.Equal(["created", "on"], TakeLog());
        _world.Frame(0.02f);
        Assert.Equal(["started", "step", "frame", "after"], TakeLog());
        node.Destroy();
        // Asking twice must not end the life twice. Destroy only marks the node, which still gets
        // its frame before it goes.
        node.Destroy();
        Assert.Empty(TakeLog());
        _world.Frame(0);
        Assert.Equal(["frame", "after", "off", "destroyed"], TakeLog());
    }

    [Fact]
    public void A_copy_under_an_inactive_parent_is_created_when_the_parent_wakes()
    {
        var parent = new Node(active: false);
        parent.Attach(null);
        // Creation waits until a node is active together with its parents, and then goes from the
        // top down. The last node is inactive itself, so it stays silent even when the parent
        // wakes.
        new Template(() => new Node { Part("top"), new Node { Part("child") }, new Node(active: false) { Part("asleep") } }).Copy(parent);
        Assert.Empty(TakeLog());
        parent.Active = true;
        Assert.Equal(["top created", "top on", "child created", "child on"], TakeLog());
        _world.Frame(0);
        Assert.Equal(["top started", "child started"], TakeLog()[..2]);
    }

    [Fact]
    public void When_a_node_starts_all_its_components_start_once()
    {
        // The first part switches the node off during its own start. The second still starts,
        // after its off, so that no node is left half started; waking the node later brings no
        // second start.
        var node = new Node { Part("first", ("started", first => first.Node.Active = false)), Part("second") };
        node.Attach(null);
        TakeLog();
        _world.Frame(0);
        Assert.Equal(["first started", "first off", "second off", "second started"], TakeLog());
        node.Active = true;
        _world.Frame(0);
        Assert.Equal(["first on", "second on", "first frame", "second frame", "first after", "second after"], TakeLog());
    }

    [Fact]
    public void A_switched_off_component_is_created_and_found_but_does_not_run()
    {
        var part = Part();
        // Being disabled holds back on, started and the frames, but not created, so others can
        // already find the part and use it.
        part.Enabled = false;
        var node = new Node { part };
        node.Attach(null);
        _world.Frame();
        Assert.Equal(["created"], TakeLog());
        Assert.Same(part, node.Get<Recorder>());
        part.Enabled = true;
        _world.Frame(0);
        Assert.Equal(["on", "started", "frame", "after"], TakeLog());
    }

    [Theory]
    [InlineData("created")]
    [InlineData("on")]
    [InlineData("started")]
    [InlineData("frame")]
    [InlineData("off")]
    [InlineData("destroyed")]
    public void Whatever_a_callback_does_to_its_tree_nobody_lives_twice_or_for_ever(string moment)
    {
        // Each deed is tried in each of the six moments, on a fresh tree, from a part that has
        // neighbours on both sides and a child node.
        Action<Recorder>[] deeds =
        [
            doer => doer.Node.Destroy(), doer => doer.Node.DestroyNow(), doer => doer.Remove(), doer => doer.RemoveNow(), doer => doer.Node.Active = false,
            doer => doer.Node.Add(Part("late")), doer => doer.Node.Add(new Node { Part("late") }),
            doer => doer.Node.Children[0].DestroyNow(), doer => doer.Node.Children[0].Attach(null), doer => doer.Node.Attach(null),
        ];
        foreach (var deed in deeds)
        {
            var done = false;
            var doer = Part("doer", (moment, part =>
            {
                // A doer that was moved to the root outlives top and may hear its moment again;
                // the deed must be done only once.
                if (done) return;
                done = true;
                deed(part);
            }));
            var top = new Node { new Node { Part("before"), doer, Part("beside"), new Node { Part("child") } } };
            top.Attach(null);
            _world.Frame(0);
            // All lives must be over before they are counted: top is switched off, then destroyed
            // with the frame, and roots that a deed left behind are destroyed one by one.
            top.Active = false;
            top.Destroy();
            _world.Frame(0);
            while (Scenes.Roots.Count > 0) Scenes.Roots[0].DestroyNow();

            Assert.True(done);
            // Lines are split into name and moment and grouped by name, so parts here need names
            // without spaces. A late part that was never created leaves no line and no group.
            foreach (var life in TakeLog().Select(line => line.Split(' ')).GroupBy(line => line[0], line => line[1]))
            {
                Assert.Equal(("created", "destroyed"), (life.First(), life.Last()));
                Assert.Single(life, "created");
                Assert.Single(life, "destroyed");
                Assert.True(life.Count(heard => heard == "started") <= 1);
                Assert.Equal(life.Count(heard => heard == "on"), life.Count(heard => heard == "off"));
            }
        }
    }

    [Fact]
    public void Until_the_frame_ends_a_destroyed_child_still_counts_unless_it_was_detached()
    {
        var parent = new Node { new Node("a"), new Node("b") };
        parent.Attach(null);
        parent.Child("a")!.Destroy();
        Assert.Equal(2, parent.Children.Count);
        // Attaching elsewhere takes the child out of the list at once, while the destroyed one
        // stays in it until the frame ends.
        parent.Child("b")!.Attach(null);
        Assert.Single(parent.Children);
        _world.Frame();
        Assert.Empty(parent.Children);
    }

    [Fact]
    public void A_destroyed_thing_counts_as_none_keeps_its_last_values_and_ignores_new_ones()
    {
        var parent = new Node(at: new(2, 0, 0));
        var node = new Node(at: new(1, 0, 0)) { Part() };
        parent.Add(node);
        parent.Attach(null);
        var part = node.Get<Recorder>();
        node.DestroyNow();
        Assert.False(node.Exists() || part.Exists());
        // The variable still refers to an object after the destruction; OrNone turns such a
        // reference into null.
        Assert.Null(node.OrNone());
        parent.Position = new(9, 0, 0);
        node.LocalPosition = new(5, 0, 0);
        node.Add(Part("late"));
        node.Active = false;
        node.DestroyNow();
        // The place at the end was 2 + 1 = 3 in the world. Neither the parent's move to 9 nor the
        // written 5 may change it.
        Assert.Equal(new(3, 0, 0), node.Position);
        Assert.DoesNotContain("late created", _log);
    }

    [Fact]
    public void Who_is_taken_out_of_a_doomed_tree_before_its_start_still_starts()
    {
        var child = new Node { Part() };
        var parent = new Node { child };
        parent.Attach(null);
        parent.Destroy();
        _world.Frame(0);
        Assert.DoesNotContain("started", _log);

        child = new Node { Part() };
        // The parent's end calls off, which takes the child out just in time. The child was passed
        // over as doomed when parts started, so it has to get its start after all. This recorder
        // has a log of its own, so a started line can only be the child's.
        parent = new Node { child, new Recorder([]) { On = ("off", _ => child.Attach(null)) } };
        parent.Attach(null);
        parent.Destroy();
        _world.Frame(0);
        Assert.Contains("started", _log);
    }

    [Fact]
    public void A_placed_builder_hands_its_components_to_its_product()
    {
        var product = new Node();
        Component[] meantForIt = [Part("part")];
        new Node
        {
            new Recorder([])
            {
                // This runs while the builder itself is being created: parts that belonged to no
                // node go to the product, and the builder's node is given up. The parts must still
                // be created exactly once.
                On = ("created", builder => { product.Attach(null); foreach (var part in meantForIt) product.Add(part); builder.Node.Destroy(); }),
            },
        }.Attach(null);
        _world.Frame(0);
        Assert.Equal("part created", _log[0]);
        Assert.Single(_log, "part created");
        Assert.Same(product, meantForIt[0].Node);
    }

    [Fact]
    public void A_prototype_can_be_read_and_called_but_never_lives()
    {
        var built = 0;
        var template = new Template(() =>
        {
            built++;
            return new Node("Wolf", at: new(1, 2, 0)) { new ContactBox(0.9f, 1.4f, y: 0.7f), Part(), new Node("Dust", active: false) };
        });
        Assert.Equal(new(0.9f, 1.4f), template.Prototype.Get<ContactBox>()!.Size);
        Assert.False(template.Prototype.InScene);
        for (var i = 0; i < 3; i++) template.Copy();
        _world.Frame(0);
        // One build for the prototype, which is kept between readings, and one for each of the
        // three copies. Only the copies log created.
        Assert.Equal(4, built);
        Assert.Equal(3, _log.Count(line => line == "created"));
        Assert.Equal(new(1, 2, 0), Scenes.Roots[2].LocalPosition);
    }

    [Fact]
    public void The_first_running_notice_waits_for_a_listener_and_comes_once()
    {
        // Nobody listens yet, so the notice is kept for the next frame. The first listener uses it
        // up, and one that comes later hears nothing of it.
        _world.Frame();
        new Node { new Listener(_log, "first") }.Attach(null);
        _world.Frame();
        new Node { new Listener(_log, "second") }.Attach(null);
        _world.Frame();
        Assert.Equal(["first running"], TakeLog());
        _world.Pause(true);
        _world.Pause(true);
        _world.Pause(false);
        _world.Quit();
        Assert.Equal(["first paused", "second paused", "first running", "second running", "first quitting", "second quitting"], TakeLog());
    }

    [Fact]
    public void Who_begins_to_listen_in_a_pause_first_hears_that_it_is_over()
    {
        // Nobody hears this pause begin, so the first listener is told only that the game runs,
        // and only once.
        _world.Pause(true);
        new Node { new Listener(_log, "first") }.Attach(null);
        _world.Frame();
        _world.Pause(false);
        _world.Frame();
        Assert.Equal(["first running"], TakeLog());
    }

    [Fact]
    public void A_broken_component_is_named_and_the_next_one_goes_on()
    {
        new Node("Wolf") { Part("broken", ("frame", _ => throw new InvalidOperationException("no bone"))), Part("next") }.Attach(null);
        // While faults are fatal, the exception leaves Frame. Otherwise it becomes one log line
        // with node and component, and the neighbour gets its frame.
        Assert.Throws<InvalidOperationException>(() => _world.Frame(0));
        var lines = new List<string>();
        (Log.FaultsAreFatal, Log.Writer) = (false, lines.Add);
        _world.Frame(0);
        Assert.Contains("next frame", _log);
        Assert.Contains("Wolf/Recorder", Assert.Single(lines));
    }

    [Fact]
    public void A_steady_frame_of_3000_nodes_allocates_nothing()
    {
        for (var i = 0; i < 3000; i++) new Node { new Mover() }.Attach(null);
        // Starts happen in this run, outside the measure. The counter covers only the current
        // thread.
        _world.Run(0.1f);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 0; frame < 20; frame++) _world.Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private sealed class Listener(List<string> log, string name) : Component
    {
        protected override void AppPaused(bool paused) => log.Add($"{name} {(paused ? "paused" : "running")}");
        protected override void AppQuitting() => log.Add($"{name} quitting");
    }

    private sealed class Mover : Component
    {
        protected override void Step() => Node.LocalPosition += new System.Numerics.Vector3(0.1f, 0, 0);
        protected override void Frame() => Node.LocalAngle += 1;
    }
}
