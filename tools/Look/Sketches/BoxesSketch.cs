/*
 * Places two pairs of boxes, one to test the direction of collisions and one with a BoxTest2 and a
 * ColliderDrawer that overlap from the start. AddBox gives each its ContactBox, and FirstRun sets
 * off the collision test without a click.
 */
using System.Numerics;

namespace WildFive.Look;

/// <summary>Which sides of two boxes meet, and a box that feels what flies through it. Needs --inside.</summary>
public sealed class BoxesSketch : Sketch
{
    public override void Build()
    {
        var one = new BoxTest { Color = MyColor.Tomato, Angle = 20, Speed = 4 };
        var other = new BoxTest { Color = MyColor.Teal, Angle = 175, Speed = 3 };
        AddBox("One", one, new(-6, -1.5f, 0), new(1.5f, 1));
        AddBox("Other", other, new(6, 0, 0), new(1, 2));
        AddBox("Feeler", new BoxTest2(), new(0, 3, 0), new(3, 1.5f));
        AddBox("Guest", new ColliderDrawer(), new(1, 3.5f, 0), new(1, 1));
        Add(new("Test") { new TestCollisionDirection(one, other), new FirstRun() });
    }

    private void AddBox(string name, Component part, Vector3 place, Vector2 size) => Add(new(name, at: place) { new ContactBox(size.X, size.Y), part });

    private sealed class FirstRun : Component
    {
        /// <summary>
        /// Relies on sharing its node with the TestCollisionDirection.
        /// </summary>
        protected override void Started() => Node.Get<TestCollisionDirection>()!.Play();
    }
}
