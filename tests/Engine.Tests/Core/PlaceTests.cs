/*
 * Checks how places, scales and angles pass between a parent and its children, and how siblings
 * are ordered. Changing parents must keep the place in the world, so the local values are worked
 * out anew each time; a parent of scale zero is the exception.
 */
using System.Numerics;

namespace WildFive.Engine.Tests;

public class PlaceTests
{
    [Fact]
    public void A_mirrored_parent_mirrors_its_children()
    {
        var child = new Node(at: new(0.7f, 0.4f, 0));
        // The child's x becomes 3 + 0.7 * -3 = 0.9 and its y 1 + 0.4 * 1 = 1.4.
        _ = new Node(at: new(3, 1, 0), scale: new(-3, 1)) { child };
        Near(new(0.9f, 1.4f), child.Position);
        Assert.Equal(-3, child.WorldScale.X);
    }

    [Theory]
    [InlineData(1, 1, 0)]
    [InlineData(-1, 1, 0)]
    [InlineData(-2, 3, 0)]
    [InlineData(2, 2, 30)]
    [InlineData(-2, 2, 200)]
    public void Children_keep_their_place_in_the_world_when_they_change_parents(float scaleX, float scaleY, float angle)
    {
        using var world = new World();
        var parent = new Node(at: new(4, -1, 2), scale: new(scaleX, scaleY), angle: angle);
        var rider = new Node(at: new(1, 2, 3), scale: new(1, 1.5f), angle: 15);
        parent.Attach(null);
        rider.Attach(null);
        rider.Attach(parent);
        Near(new(1, 2), rider.Position);
        Near(new(1, 1.5f), rider.WorldScale);
        Assert.Equal(15, rider.Angle, 3);
        // Under a mirrored parent the rider's own scale turns negative too, so that the two cancel
        // out and it looks the same as before.
        Assert.Equal(MathF.Sign(scaleX), MathF.Sign(rider.Scale.X));

        parent.Position += new Vector3(2, 0, 0);
        Near(new(3, 2), rider.Position);
        rider.Attach(null);
        Near(new(3, 2), rider.Position);
        Near(new(1, 1.5f), rider.Scale);
        Assert.Equal((3, 15), (rider.LocalPosition.Z, MathF.Round(rider.LocalAngle, 3)));
    }

    [Fact]
    public void Under_a_parent_of_scale_zero_local_values_stay()
    {
        using var world = new World();
        // Scale zero can't be undone by division: no local value would give the wanted place, so
        // attaching and setting Position both leave the local values alone.
        var hidden = new Node(scale: Vector2.Zero);
        var node = new Node(at: new(1, 2, 0), scale: new(2, 2));
        hidden.Attach(null);
        node.Attach(null);
        node.Attach(hidden);
        node.Position = new(7, 7, 0);
        Assert.Equal((new(1, 2, 0), new(2, 2)), (node.LocalPosition, node.Scale));
        node.Attach(null);
        Assert.Equal(new(2, 2), node.Scale);
    }

    /// <summary>
    /// The last case is the tricky one: -1e-6 + 360 rounds to exactly 360 in a float, which must be
    /// read as 0. In the third, 765 - 2 * 360 = 45.
    /// </summary>
    [Theory]
    [InlineData(-30, 330)]
    [InlineData(360, 0)]
    [InlineData(765, 45)]
    [InlineData(-1e-6f, 0)]
    public void Angles_are_read_from_0_up_to_360(float written, float read) => Assert.Equal(read, new Node { LocalAngle = written }.LocalAngle);

    [Fact]
    public void The_index_among_siblings_can_be_changed()
    {
        var parent = new Node { new Node("a"), new Node("b"), new Node("c") };
        parent.Child("c")!.Index = 0;
        // An index past the end means the last place: after the first move the order is c, a, b,
        // and 9 puts a at index 2.
        parent.Child("a")!.Index = 9;
        Assert.Equal(["c", "b", "a"], parent.Children.Select(child => child.Name));
        Assert.Equal(2, parent.Child("a")!.Index);
    }

    /// <summary>
    /// Turning and scaling round off, so points are compared by distance and not for equality.
    /// </summary>
    private static void Near(Vector2 expected, Vector2 actual) => Assert.True(Vector2.Distance(expected, actual) < 1e-4f, $"{actual} instead of {expected}");
    private static void Near(Vector2 expected, Vector3 actual) => Near(expected, new Vector2(actual.X, actual.Y));
}
