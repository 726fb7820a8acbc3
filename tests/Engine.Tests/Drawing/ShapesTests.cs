#if DEBUG // other builds draw none of it
using System.Numerics;

namespace WildFive.Engine.Tests;

public class ShapesTests
{
    [Fact]
    public void Lines_of_components_and_marks_are_drawn_while_shapes_are_shown()
    {
        using var world = new World();
        new Node { new Outlined() }.Attach(null);
        world.Frame();
        Shapes.Mark(default, Vector2.One, Colour.Black, seconds: 1);
        Assert.Equal(0, Lines(world));
        Shapes.Shown = true;
        Assert.Equal(2, Lines(world));
        world.Run(1.1f);
        Assert.Equal(1, Lines(world));
    }

    private static int Lines(World world)
    {
        var list = new DrawList();
        world.Draw(list);
        return list.Vertices.Length / 4;
    }

    private sealed class Outlined : Component
    {
        protected override void ShowShapes() => Shapes.DrawLine(default, Vector2.UnitX);
    }
}
#endif
