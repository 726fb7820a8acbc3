/*
 * Checks MoveHelper, which turns walks, jumps and slides into a DeltaX and DeltaY per step, and
 * the geometry of Parabola2 arcs and Rectangle grids. The mover tests start a move, call Update
 * with the fixed step length and add up the deltas. They call CheckCallback after the updates to
 * have the end of a walk reported.
 */
namespace WildFive.Tests;

public class MoverTests
{
    private const float Step = Clock.StepLength;

    private readonly MoveHelper _mover = new();

    /// <summary>
    /// Adds only steps for which Update returns true, so the last, shortened step must still return
    /// true. The limit of 500 ends a walk that would never stop.
    /// </summary>
    private float Walk()
    {
        var way = 0f;
        for (var i = 0; i < 500 && _mover.Update(Step); i++) way += _mover.DeltaX;
        return way;
    }

    [Fact]
    public void A_walk_covers_its_distance_exactly_and_calls_back()
    {
        var done = 0;
        // At 0.08 a step this is 15 full steps and a rest of 0.03, so the last step has to be cut
        // to fit.
        _mover.HMoveBy(1.23f, 4, HDirection.Left, () => done++);
        Assert.Equal(-1.23f, Walk(), 0.00001f);
        _mover.CheckCallback();
        // The second check must find nothing left to call.
        _mover.CheckCallback();
        Assert.Equal(1, done);
    }

    [Fact]
    public void A_walk_of_no_length_lets_the_present_one_go_on()
    {
        var done = false;
        _mover.HMoveBy(2, 4, HDirection.Right, () => done = true);
        _mover.Update(Step);
        var immediately = false;
        // A length of 0 calls back inside HMoveBy, without an update, and must neither replace the
        // walk under way nor drop its callback.
        _mover.HMoveBy(0, 4, HDirection.Right, () => immediately = true);
        Assert.True(immediately);
        Walk();
        _mover.CheckCallback();
        Assert.True(done);
    }

    [Theory]
    [InlineData(HDirection.Right, 0.5f, false)]
    [InlineData(HDirection.Right, 1.5f, true)] // by a moving plank, for instance
    [InlineData(HDirection.Left, -0.5f, false)] // away from it
    public void Who_is_carried_past_his_goal_has_arrived(HDirection direction, float place, bool arrives)
    {
        var (owner, done) = (new Node("Owner"), false);
        _mover.Owner = owner;
        _mover.HMoveTo(1, 4, direction, () => done = true);
        // Moved only after HMoveTo, as if something else had carried him. With the goal at 1, 1.5
        // is past it and 0.5 is short of it; -0.5 is no arrival either, though the direction is
        // Left.
        owner.Position = new(place, 0, 0);
        _mover.Update(Step);
        _mover.CheckCallback();
        Assert.Equal((arrives, arrives), (done, _mover.DeltaX == 0));
    }

    [Fact]
    public void A_jump_rises_to_its_height_and_lands_after_its_width()
    {
        var arc = new Parabola2(4, 2, 5);
        _mover.JumpUp(arc, HDirection.Right);
        float x = 0, y = 0, top = 0;
        for (var i = 0; i < 40; i++) // 4 units at 5 a second
        {
            _mover.Update(Step);
            x += _mover.DeltaX;
            y += _mover.DeltaY;
            top = Math.Max(top, y);
        }
        Assert.Equal((4, 0, 2), (MathF.Round(x, 3), MathF.Round(Math.Abs(y), 3), MathF.Round(top, 2)));
    }

    [Fact]
    public void A_slide_that_slows_down_stands_still_in_the_end()
    {
        _mover.DMoveUp(15, 1, -0.3f, HDirection.Left);
        Assert.True(_mover.Update(Step));
        Assert.True(_mover.DeltaX < 0 && _mover.DeltaY > 0);
        for (var i = 0; i < 5; i++) _mover.Update(Step);
        // False from Update says only that nothing moved in this step. Finished stays false, so
        // neither can stand in for the other.
        Assert.False(_mover.Update(Step));
        Assert.False(_mover.Finished);
    }

    /// <summary>
    /// The result is the full width of an arc whose top lies 0.5 above the higher point, measured
    /// at the height of the lower one. For a rise of 2 the top is at 2.5, and the two sides relate
    /// as √2.5 = 1.581 to √0.5 = 0.707, so the width is 3 * 2 * 1.581 / 2.288 = 4.146. Swapping the
    /// points changes nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 3, 0, 3)]
    [InlineData(0, 0, 3, 2, 4.146f)]
    [InlineData(3, 2, 0, 0, 4.146f)]
    [InlineData(3, 0, 0, 2, 4.146f)]
    public void An_arc_is_found_through_two_points(float x1, float y1, float x2, float y2, float distance) =>
        Assert.Equal(distance, Parabola2.GetDistance(new(x1, y1), new(x2, y2), 0.5f, 0.001f), 0.01f);

    [Fact]
    public void An_arc_is_walked_in_small_steps_to_its_top_and_down_to_an_end()
    {
        var arc = new Parabola2(4, 2, 5);
        float[] xs = new float[30], ys = new float[30];
        var count = arc.TraverseUp(HDirection.Left, 0.5f, 0.4f, false, xs, ys);
        Assert.Equal((0f, 0f, -2f, 2f), (xs[0], ys[0], xs[count - 1], ys[count - 1]));
        // Neighbouring points may be at most 0.5 apart across and 0.4 in height; the extra 0.001
        // is for float error.
        for (var i = 1; i < count; i++) Assert.True(xs[i - 1] - xs[i] < 0.501f && ys[i] - ys[i - 1] < 0.401f);

        count = arc.TraverseDown(-2, -2, 0.5f, 0.4f, true, xs, ys);
        Assert.Equal((-2f, -2f), (xs[count - 1], ys[count - 1]));
        // Steps of width 0 would never reach the top, so a single point is expected.
        Assert.Equal(1, arc.TraverseUp(HDirection.Right, 0, 0.4f, true, xs, ys));
    }

    [Theory]
    [InlineData(true, TraverseType.Horizontal, 9)]
    [InlineData(false, TraverseType.Horizontal, 8)]
    [InlineData(false, TraverseType.Vertical, 8)]
    public void A_grid_tells_each_place_once(bool fill, TraverseType type, int count)
    {
        var places = new HashSet<(float, float)>();
        var grid = new Rectangle(new(1), new(0.5f), new(3), type, fill);
        // Add returns false for a place already in the set, so a corner told by two sides fails at
        // once. Unfilled, the 3 by 3 grid loses only its middle: 8 places.
        grid.TraversePositions(default, place => Assert.True(places.Add((place.X, place.Y))));
        Assert.Equal((count, count), (grid.Count, places.Count));
    }
}
