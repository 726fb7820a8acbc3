/*
 * Checks that what moves in steps is drawn gliding between its last two places, while its position
 * is read as the last step left it. Eye notes the place seen while drawing; Walker and Stepper
 * move nodes in steps. Drawing follows each frame, since the time left over from the steps decides
 * how far the glide has come.
 */
using System.Numerics;

namespace WildFive.Engine.Tests;

public class MotionTests
{
    private sealed class Walker(float speed) : Component
    {
        protected override void Step() => Node.Position += new Vector3(speed * Clock.Delta, 0, 0);
    }

    private sealed class Eye(List<float> seen) : View
    {
        public override void Draw(DrawList list) => seen.Add(MathF.Round(Node.Position.X, 3));
    }

    private sealed class Stepper(Action step) : Component
    {
        protected override void Step() => step();
    }

    [Theory]
    [InlineData("lands", 0.05f)]
    [InlineData("appears", 0.1f)]
    [InlineData("is put down", 0.1f)]
    public void Whoever_lands_in_a_step_glides_on_and_whoever_appears_or_is_put_down_does_not(string what, float shown)
    {
        using var world = new World();
        var (seen, ground) = (new List<float>(), new Node(at: new(3, 0, 0)));
        var node = new Node(active: what != "appears") { new Eye(seen) };
        foreach (var root in new[] { ground, node, new Node { new Stepper(Go) } }) root.Attach(null);
        world.Frame(0.03f); // half a step after the first one
        world.Draw(new DrawList());
        Assert.Equal([shown], seen);

        void Go()
        {
            node.Active = true;
            var place = node.Position + new Vector3(0.1f, 0, 0);
            if (what == "is put down") node.PutDown(place);
            else node.Position = place;
            // The ground lies at x = 3, so the local x jumps from 0.1 to -2.9. The glide must
            // follow the place in the world, halfway from 0 to 0.1, which is 0.05.
            if (what == "lands") node.Attach(ground);
        }
    }

    /// <summary>
    /// At speed 5 a step covers 0.1. The first frame ends half a step on and shows 0.05; the second
    /// ends right on a step and shows the place before it, 0.1. At speed 100 a step covers 2, too
    /// far to glide.
    /// </summary>
    [Theory]
    [InlineData(5, new[] { 0.1f, 0.2f, 0.2f, 0.3f }, new[] { 0.05f, 0.1f, 0.15f, 0.2f })]
    [InlineData(100, new[] { 2f, 4, 4, 6 }, new[] { 2f, 4, 4, 6 })] // put there, not moved
    public void What_moves_in_steps_is_drawn_between_its_last_two_places(float speed, float[] places, float[] shown)
    {
        using var world = new World();
        var (seen, read) = (new List<float>(), new List<float>());
        var node = new Node { new Walker(speed), new Node { new Eye(seen) } };
        node.Attach(null);
        world.Frame(0.02f);
        // The first frame has already made a step, so the node goes back to zero to give the
        // listed places a known start.
        node.Position = default;
        foreach (var frame in new[] { 0.03f, 0.01f, 0.01f, 0.01f }) // a step, half a step later, and so on
        {
            world.Frame(frame);
            world.Draw(new DrawList());
            read.Add(MathF.Round(node.Position.X, 3));
        }
        Assert.Equal(places, read);
        Assert.Equal(shown, seen);
    }
}
