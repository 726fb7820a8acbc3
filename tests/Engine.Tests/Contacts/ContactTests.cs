/*
 * Checks how contact boxes tell the components on their nodes that a contact begins, goes on or
 * ends, and what the queries In, Near and Along find. Most tests place boxes with Box, change
 * something, and call Step, which runs one frame of 0.02 s and returns the lines logged in it.
 * Feeler writes those lines with its own node first: + for begun, = for going on, - for ended.
 * World and log are fresh in each test, as xUnit makes a new instance for each.
 */
using System.Numerics;

namespace WildFive.Engine.Tests;

public sealed class ContactTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _log = [];

    public void Dispose() => _world.Dispose();

    private sealed class Feeler(List<string> log, Action<ContactBox>? answer = null) : Component
    {
        protected override void Touched(ContactBox other)
        {
            // The line is written before the answer runs, so a parting that the answer causes
            // comes after its touch in the log.
            log.Add($"{Node.Name}+{other.Node.Name}");
            answer?.Invoke(other);
        }

        protected override void Touching(ContactBox other) => log.Add($"{Node.Name}={other.Node.Name}");
        protected override void Parted(ContactBox other) => log.Add($"{Node.Name}-{other.Node.Name}");
    }

    private Node Box(string name, float x, float y, float width = 1, float height = 1, bool feels = false, Action<ContactBox>? answer = null)
    {
        var node = new Node(name, at: new(x, y, 0)) { new ContactBox(width, height) };
        if (feels) node.Add(new Feeler(_log, answer));
        node.Attach(null);
        return node;
    }

    private string[] Step()
    {
        // Lines from between two steps are dropped, so what a test reads was heard during the step
        // itself.
        _log.Clear();
        _world.Frame(0.02f);
        return [.. _log];
    }

    [Fact]
    public void A_contact_begins_goes_on_and_ends_once()
    {
        // The body reaches down to 0 - 2/2 = -1 and the floor up to -1.5 + 1/2 = -1: edges that
        // just meet count as touching, and a lift of 0.05 ends it.
        var body = Box("body", 0, 0, 1, 2, feels: true);
        Box("floor", 0.5f, -1.5f, 4, 1);
        Assert.Equal(["body+floor"], Step());
        Assert.Equal(["body=floor"], Step());
        body.Position += new Vector3(0, 0.05f, 0);
        Assert.Equal(["body-floor"], Step());
        Assert.Empty(Step());
    }

    [Fact]
    public void A_side_is_free_before_the_next_one_asks_for_it()
    {
        var body = Box("body", 0, 0, feels: true);
        Box("X", -1, 0);
        Box("Y", 6, 0);
        Step();
        // One move leaves X and reaches Y. The parting must be heard first, or a component that
        // remembers one neighbour for a side would wipe out the new one.
        body.Position = new(5, 0, 0);
        Assert.Equal(["body-X", "body+Y"], Step());
    }

    [Fact]
    public void Bounds_are_right_in_the_next_line()
    {
        // The offset is scaled and mirrored too: the centre is 3 + 0.5 * -4 = 1, half the width is
        // 2, so the left edge is -1. No frame runs before either reading.
        var node = new Node(at: new(3, 0, 0), scale: new(-4, 1)) { new ContactBox(1, 1, 0.5f) };
        var box = node.Get<ContactBox>()!;
        Assert.Equal(-1, box.Bounds.Left);
        node.Position = new(4, 0, 0);
        Assert.Equal(0, box.Bounds.Left);
    }

    [Theory]
    [InlineData("off")]
    [InlineData("destroyed")]
    public void A_rider_gets_off_before_its_platform_goes(string how)
    {
        var platform = Box("platform", 0, 0, 4, 1);
        var rider = Box("rider", 0, 1);
        rider.Add(new Leaver());
        rider.Attach(platform);
        _world.Frame(0.02f);
        if (how == "off") platform.Active = false;
        else
        {
            platform.Get<ContactBox>()!.Enabled = false;
            platform.Destroy();
            // Too short for another step of 0.02 s, so the rider has to hear of the parting
            // without one, before the platform takes its children along.
            _world.Frame(0.001f);
        }
        Assert.True(rider.Exists() && rider.ActiveInTree && rider.Parent == null);
    }

    private sealed class Leaver : Component
    {
        protected override void Parted(ContactBox other) => Node.Attach(null);
    }

    [Fact]
    public void A_bullet_that_was_used_up_hits_nobody_else()
    {
        // Declared ahead of the call because the answer uses the variable, which is set only when
        // Box returns.
        Node? bullet = null;
        bullet = Box("bullet", 0, 0, feels: true, answer: _ => bullet!.Active = false);
        Box("first", 0.9f, 0, feels: true);
        Box("second", -0.9f, 0, feels: true);
        // The first box still hears a whole pair, though the bullet is off by then; the second
        // overlaps it just as much and hears nothing.
        Assert.Equal(["bullet+first", "bullet-first", "first+bullet", "first-bullet"], Step());
    }

    [Fact]
    public void What_was_off_between_two_steps_begins_anew()
    {
        Box("body", 0, 0, feels: true);
        var box = Box("wall", 1, 0).Get<ContactBox>()!;
        Step();
        // Nothing has moved by the next step, yet the old contact has to end and a new one begin.
        box.Enabled = false;
        box.Enabled = true;
        Assert.Equal(["body-wall", "body+wall"], Step());
        box.Node.Layer = Layers.IgnoreAll;
        Assert.Equal(["body-wall"], Step());
    }

    [Fact]
    public void Decor_meets_nobody_but_is_found_without_a_mask()
    {
        Box("hero", 0, 0, feels: true);
        Box("decor", 0, 0).Layer = Layers.IgnoreAll;
        Assert.Empty(Step());
        var found = new ContactBox[5];
        Assert.Equal(2, Contacts.In(new(-1, -1, 1, 1), found));
        // A mask has one bit for each layer number, so this one leaves only the hero.
        Assert.Equal(1, Contacts.In(new(-1, -1, 1, 1), found, 1 << Layers.Default));
    }

    [Fact]
    public void A_query_sees_boxes_where_they_are_now_and_fills_what_room_there_is()
    {
        for (var i = 0; i < 5; i++) Box($"{i}", 50, 0);
        // No frame runs between this move and the queries, so they can't rely on places noted in a
        // step.
        foreach (var root in Scenes.Roots) root.Position = Vector3.Zero;
        var found = new ContactBox[3];
        Assert.Equal(3, Contacts.In(new(0, 0, 1, 1), found));
        Assert.Equal(["0", "1", "2"], found.Select(b => b.Node.Name));
        // The nearest corner is (0.5, 0.5), which is √0.5 ≈ 0.707 away from (1, 1): 0.7 falls
        // short and 0.71 reaches it.
        Assert.Equal(0, Contacts.Near(new(1, 1), 0.7f, found));
        Assert.Equal(3, Contacts.Near(new(1, 1), 0.71f, found));
    }

    [Fact]
    public void A_line_meets_the_nearest_box_first()
    {
        Box("below", 0, -2.5f);
        Box("around", 0, 0);
        var hits = new LineHit[5];
        // The line starts inside one box, which counts as distance 0, and meets the top of the
        // other at -2.5 + 0.5 = -2.
        Assert.Equal(2, Contacts.Along(new(0, 0), new(0, -5), hits));
        Assert.Equal([("around", 0), ("below", 2)], hits[..2].Select(h => (h.Box.Node.Name, (int)MathF.Round(h.Distance))));
    }

    [Fact]
    public void Who_begins_to_listen_hears_what_touches_already()
    {
        var body = Box("body", 0, 0);
        Box("wall", 1, 0);
        Step();
        body.Add(new Feeler(_log));
        Assert.Equal(["body+wall"], Step());
    }

    [Fact]
    public void Corners_of_an_area_come_in_any_order()
    {
        Box("box", 0, 0);
        Assert.Equal(1, Contacts.In(new(2, 2, -2, -2), new ContactBox[3]));
    }

    [Fact]
    public void A_query_sees_nothing_of_a_tree_that_goes_off()
    {
        // Starts at -1, so that 0 proves the query was really asked while the tree went off.
        var found = -1;
        var tree = new Node { new Asker(() => found = Contacts.In(new(-1, -1, 1, 1), new ContactBox[3])), new Node { new ContactBox(1, 1) } };
        tree.Attach(null);
        tree.Active = false;
        Assert.Equal(0, found);
    }

    private sealed class Asker(Action ask) : Component
    {
        protected override void SwitchedOff() => ask();
    }

    [Fact]
    public void Bodies_that_enter_empty_places_allocate_nothing()
    {
        var body = Box("body", 0, 0, feels: true);
        for (var i = 0; i < 100; i++) Step();
        // The measured rounds call Frame directly because Step builds an array. The body meets
        // nobody, so Feeler writes no strings either.
        _world.Frame(0.02f);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            body.Position += new Vector3(5, 0, 0);
            _world.Frame(0.02f);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Steady_contacts_allocate_nothing()
    {
        var bodies = Enumerable.Range(0, 50).Select(i => Box($"{i}", i, 0, feels: false)).ToArray();
        foreach (var body in bodies) body.Add(new Silent());
        // Neighbours move against each other and turn round after each second, or 50 frames. These
        // 200 frames cover the whole cycle twice before one more cycle is measured.
        for (var i = 0; i < 200; i++) Move();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) Move();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Move()
        {
            for (var i = 0; i < bodies.Length; i++) bodies[i].Position += new Vector3(i % 2 == 0 ? 0.1f : -0.1f, 0, 0) * (Clock.Now % 2 < 1 ? 1 : -1);
            _world.Frame(0.02f);
        }
    }

    private sealed class Silent : Component
    {
        protected override void Touched(ContactBox other) { }
    }
}
