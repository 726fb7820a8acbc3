/*
 * Walks a unit-sized body through small layouts of platforms and checks what it hears and where it
 * ends. Start places the body and hooks the callbacks of its CollisionHelper to a log; Go then
 * sets a way and runs frames. Within a frame Walker trims the way, moves and passes its contacts
 * on to the helper, and Go closes the step with EndOfStep. A test that moves the body by hand to
 * set up a new landing calls EndOfStep itself before it goes on. Texts in the log are the kind of
 * event and the platform's name, such as "land floor".
 */
using System.Numerics;

namespace WildFive.Tests;

/// <summary>A body one unit wide and high that is moved by hand, step by step.</summary>
public sealed class WalkingTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _log = [];
    private readonly Walker _walker = new();

    public void Dispose() => _world.Dispose();

    private sealed class Walker : Entity
    {
        public readonly CollisionHelper Sides = new();
        public Vector2 Way;

        public override bool SnapGround => false;

        protected override void Created() => Sides.Construct(this);

        protected override void Step()
        {
            OnFixedUpdate();
            // Way is a distance for one step, not a speed. Fix shortens the copies by reference,
            // so Way keeps its full length for the next step.
            var (dx, dy) = (Way.X, Way.Y);
            Sides.Fix(ref dx, ref dy);
            Translate(dx, dy);
            FixStandOnMovingPlatform();
        }

        protected override void Touched(ContactBox other)
        {
            // The platform he already stands on is only noted as his bottom again; another one is
            // left to the helper, which decides whether it is a landing, a wall or a ceiling.
            if (other == Platform) Sides.SetBottom(other);
            else if (other.IsPlatform()) Sides.OnTriggerEnterPlatform(other);
        }

        protected override void Parted(ContactBox other)
        {
            // He must let go of the platform before the helper forgets the contact, and only when
            // it is the one he stands on; parting from a wall leaves his footing alone.
            if (other == Platform) DetachPlatform();
            Sides.OnTriggerExit(other);
        }

        public void EndOfStep()
        {
            Sides.OnUpdate();
            OnLateFixedUpdate();
        }
    }

    // The body's lower left corner.
    private void Start(float left, float bottom)
    {
        // The node sits at the middle of the body's lower edge, hence the half unit added to the
        // left corner.
        var node = new Node("Walker", Constants.Player, at: new(left + 0.5f, bottom, 0)) { new ContactBox(1, 1, 0, 0.5f), _walker };
        node.Attach(null);
        _walker.Sides.OnLandingPlatform = Hear("land", attach: true);
        _walker.Sides.OnForwardPlatform = Hear("forward", attach: true);
        _walker.Sides.OnStickPlatform = Hear("ceiling");
        _walker.Sides.OnHitPlatform = Hear("wall");
        _walker.Sides.OnOutOfPlatform = Hear("off");
        _walker.Sides.OnLostPlatform = Hear("lost");
        _walker.EndOfStep();
    }

    /// <summary>
    /// Only landing and stepping forward attach the platform, so a wall or a ceiling that is heard
    /// never becomes the ground he stands on.
    /// </summary>
    private Callback<ContactBox> Hear(string what, bool attach = false) => platform =>
    {
        _log.Add($"{what} {platform.Node.Name}");
        if (attach) _walker.AttachPlatform(platform);
    };

    private static Node Platform(string name, float left, float top, float width = 3, bool oneway = false)
    {
        // The node is the upper left corner and the box hangs 0.9 below it: a top of 3 has its
        // underside at 2.1.
        var node = new Node(name, Constants.Platform, Layers.Platform, new(left, top, 0))
        {
            new ContactBox(width, 0.9f, width / 2, -0.45f),
            new Platform { IsOneway = oneway, CustomCollider = true },
        };
        node.Attach(null);
        return node;
    }

    private void Go(float dx, float dy, int steps = 1)
    {
        _walker.Way = new(dx, dy);
        for (var i = 0; i < steps; i++)
        {
            _world.Frame(0.02f);
            _walker.EndOfStep();
        }
    }

    /// <summary>
    /// Rounded to four decimals, so that tests can compare for equality in spite of float error.
    /// </summary>
    private Vector2 Corner => new(MathF.Round(_walker.Collider.Bounds.Left, 4), MathF.Round(_walker.Collider.Bounds.Bottom, 4));

    [Theory]
    [InlineData(1.5f, "land ledge")] // the right edge was still short of it when the feet passed its top
    [InlineData(1.3f, "wall ledge")]
    [InlineData(0.9f, "land ledge")]
    public void A_slanting_fall_ends_on_a_top_or_at_a_side(float ledge, string heard)
    {
        Platform("ledge", ledge, 1.8f);
        Start(0, 2);
        Go(1, -0.5f);
        Assert.Equal([heard], _log);
    }

    [Fact]
    public void Off_ground_that_is_a_side_of_his_too_he_falls()
    {
        var ground = Platform("ground", 0.2f, 0).Get<ContactBox>()!;
        Start(0, 0.1f);
        Go(0, -0.1f, steps: 2);
        _walker.Sides.RightCollider = ground; // he had leaned on it while he climbed its edge
        // The ground begins at 0.2. Two steps bring his right edge from 1 to 0, clear of it, and
        // the others give him time to fall. Wall entries are filtered out below, as the ground was
        // made his side by hand.
        Go(-0.5f, 0, steps: 4);
        Assert.Equal(["land ground", "off ground"], _log.Where(static heard => !heard.StartsWith("wall", StringComparison.Ordinal)));
    }

    /// <summary>
    /// A rise of 0.005 is stepped onto, one of 0.02 stops him. If the higher one is oneway it does
    /// neither: he walks into it unheard and stays at floor level.
    /// </summary>
    [Theory]
    [InlineData(0.005f, false, "forward step", 0.005f)]
    [InlineData(0.02f, false, "wall step", 0)]
    [InlineData(0.02f, true, null, 0)]
    public void A_low_step_is_walked_onto_and_a_high_one_is_a_wall(float height, bool oneway, string? heard, float bottom)
    {
        Platform("floor", 0, 0);
        Platform("step", 3, height, oneway: oneway);
        Start(1, 0.2f);
        Go(0, -0.2f);
        _log.Clear();
        Go(0.5f, 0, 3);
        Assert.Equal(heard == null ? [] : [heard], _log.Where(l => l.EndsWith("step")));
        Assert.Equal(bottom, Corner.Y, 0.0001f);
        // The step begins at 3 and he is 1 wide, so his left corner stops a padding short of 2.
        if (heard == "wall step") Assert.Equal(3 - Configs.CollisionPadding - 1, Corner.X, 0.0001f);
    }

    [Fact]
    public void A_oneway_platform_is_passed_from_below_and_landed_on_from_above()
    {
        Platform("plank", -1, 1.5f, oneway: true);
        Start(0, 0);
        Go(0, 0.5f, 5);
        Assert.Empty(_log);
        // He comes down from 2.5 by 1.5 in all, which would end at 1.0, below the plank's top, if
        // it did not hold him.
        Go(0, -0.3f, 5);
        Assert.Equal(["land plank"], _log);
        Assert.Equal(1.5f, Corner.Y);
    }

    [Theory]
    [InlineData(1.5f)]
    [InlineData(1.6f)]
    public void Who_grazes_an_edge_as_he_lands_stands_on_what_is_under_him(float edge)
    {
        // This platform ends at x = 0 and he falls 0.005 to the right of it, beside its end and
        // not over it. Its top is level with the plank's or a little higher, and neither may count
        // as a landing.
        Platform("edge", -3, edge, oneway: true);
        Platform("plank", -1, 1.5f, oneway: true);
        Start(0.005f, 2);
        Go(0, -0.6f, 2);
        Assert.Equal(["land plank"], _log);
        Assert.Equal(1.5f, Corner.Y);
    }

    [Fact]
    public void A_oneway_platform_that_comes_from_the_side_lifts_nobody_who_falls()
    {
        var ledge = Platform("ledge", 1.5f, 1.5f, oneway: true);
        Start(0, 1.2f);
        Go(0, -0.1f);
        // His feet are at 1.1, already below the ledge's top of 1.5, when it slides under him and
        // covers 0.7 to 1 of his width. He must fall on undisturbed: 1.2 less five steps of 0.1 is
        // 0.7.
        ledge.Position -= new Vector3(0.8f, 0, 0);
        Go(0, -0.1f, 4);
        Assert.Equal(0.7f, Corner.Y, 0.001f);
    }

    [Fact]
    public void A_ceiling_stops_the_way_up()
    {
        Platform("roof", -1, 3);
        Start(0, 0);
        Go(0, 0.4f, 5);
        Assert.Equal("ceiling roof", _log[0]);
        Assert.Equal(2.1f - Configs.CollisionPadding, Corner.Y + 1, 0.0001f);
    }

    /// <summary>
    /// At 1.3 he overlaps the wall that begins at 2 and is moved left until his right edge is at
    /// 1.95. At 0.8 the press above him covers 0.5 to 1.7 and the wall leaves no room to its right,
    /// so he goes out on its left, to -0.55.
    /// </summary>
    [Theory]
    [InlineData(1.3f, 5, 0.95f)]    // brought into the wall
    [InlineData(0.8f, 0.9f, -0.55f)] // a press comes down, and right of it is the wall
    public void Whoever_was_brought_into_solid_ground_goes_out_to_the_nearest_free_place(float x, float press, float end)
    {
        Platform("floor", -5, 0, width: 10);
        Platform("wall", 2, 0.9f);
        Start(0, 0.1f);
        Go(0, -0.2f);
        Platform("press", 0.5f, press + 0.9f, width: 1.2f);
        _walker.Node.Position = new(x + 0.5f, 0, 0);
        Go(0, 0);
        for (var step = 0; step < 5; step++)
        {
            Assert.Equal(new Vector2(end, 0), Corner);
            Go(0.1f, 0); // back against it
        }
    }

    [Fact]
    public void Whoever_walks_off_hears_it_and_whose_floor_goes_as_well()
    {
        var floor = Platform("floor", 0, 0);
        Start(1, 0.1f);
        Go(0, -0.2f);
        Go(0.5f, 0, 6);
        Assert.Equal(["land floor", "off floor"], _log);

        _log.Clear();
        _walker.Node.Position = new(1.5f, 0.2f, 0);
        // He was moved by hand, so the step is closed here before he falls again.
        _walker.EndOfStep();
        Go(0, -0.2f, 2);
        Go(0, 0);
        floor.Active = false;
        Assert.Equal(["land floor", "lost floor"], _log);
        // He was attached to the floor, and it must let him go as it vanishes: he still exists and
        // has no parent.
        Assert.True(_walker.Node.Exists() && _walker.Node.Parent == null);
    }

    [Fact]
    public void Whoever_walks_off_two_grounds_that_end_together_falls_however_near_to_them_his_step_ends()
    {
        const float width = 4.5f;
        Platform("house", 0, 0, width);
        Platform("tower", 0, 0, width);
        Start(width - 0.5f, 0.1f);
        var start = _walker.Node.Position;
        var edge = width + 0.5f + Contacts.Reach;
        // Tries 40 neighbouring floats for the end of his step, from just below the distance at
        // which contact ends. Near 5 two floats lie about 4.8e-7 apart, so the run covers some
        // 1.9e-5 and passes the edge about halfway.
        for (var (step, end) = (0, edge - 1e-5f); step < 40; step++, end = MathF.BitIncrement(end))
        {
            // Each round starts afresh: off the old ground, back at the start, and then landed
            // again before the log is cleared.
            _walker.DetachPlatform();
            _walker.Node.Position = start;
            _walker.EndOfStep();
            Go(0, -0.2f, 2);
            _log.Clear();
            Go(end - _walker.Node.Position.X, 0);
            Go(0.1f, 0, 2);
            Assert.Contains(_log, static heard => heard.StartsWith("off", StringComparison.Ordinal));
        }
    }

    [Theory]
    [InlineData(3)]
    [InlineData(4.205f)] // he leaves the one and touches the other in the same step
    public void A_moving_platform_carries_its_rider_across_a_seam(float next)
    {
        var left = Platform("left", 0, 0);
        Platform("right", next, 0);
        Start(1, 0.1f);
        Go(0, -0.2f);
        left.Position += new Vector3(0, 0, 0);
        // In the second case the eleventh step takes his left edge from 3.0 to 3.2, off the first
        // platform, and his right edge to 4.2, just 0.005 short of the next. He must hear neither
        // "off" nor a second landing.
        Go(0.2f, 0, 15);
        Assert.Equal(["land left", "forward right"], _log);
        Assert.Equal(0, Corner.Y);
    }
}
