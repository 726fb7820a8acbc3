/*
 * Moves two boxes round a fixed block and lets TestCollision work with them and two further boxes.
 * Sweep sets the start and the end anew in each frame, so the places given in Build hold only
 * until the first one.
 */
using System.Numerics;

namespace WildFive.Look;

/// <summary>Where a box that sweeps through the picture would touch a block. Needs --inside.</summary>
public sealed class WaySketch : Sketch
{
    public override void Build()
    {
        var box = AddBox("Block", new(0, 0, 0), new(3, 2));
        var start = AddBox("Start", new(-7, -3, 0), new(0.2f, 0.2f));
        var end = AddBox("End", new(6, 3, 0), new(1, 1));
        Add(new("Test")
        {
            new TestCollision(box, start, end, AddBox("Touch", default, new(1, 1)), AddBox("Beside", default, new(1, 1))),
            new Sweep(start.Node, end.Node),
        });
    }

    /// <summary>
    /// Returns the box itself, since TestCollision needs the boxes while Sweep needs their nodes.
    /// </summary>
    private ContactBox AddBox(string name, Vector3 place, Vector2 size)
    {
        var box = new ContactBox(size.X, size.Y);
        Add(new(name, at: place) { box });
        return box;
    }

    // The way turns round the block.
    private sealed class Sweep(Node start, Node end) : Component
    {
        protected override void Frame()
        {
            // Runs 40 degrees for each unit of time, a full turn in 9. The start circles at 5 and
            // the end at 1, 205 degrees apart, so the way crosses near the middle but not through
            // it.
            var angle = 40 * (float)Clock.Now;
            start.Position = 5 * VectorHelper.DegreeToVector3(angle + 205);
            end.Position = VectorHelper.DegreeToVector3(angle);
        }
    }
}
