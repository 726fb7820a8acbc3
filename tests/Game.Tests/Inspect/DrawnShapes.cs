/*
 * Turns what a draw action or a world puts into its draw list back into lines, so that tests can
 * compare coordinates. Of(Action) hangs a Drawer into a fresh world and runs one frame; Of(World)
 * switches shapes on, draws, and hands each group of four vertices to Read.
 */
using System.Numerics;

namespace WildFive.Tests;

/// <summary>Lines that a component would show developers, from left to right or upward.</summary>
internal static class DrawnShapes
{
    public readonly record struct Line(Vector2 From, Vector2 To, uint Tint)
    {
        public bool IsUpright => Math.Abs(From.X - To.X) < 0.001f;
    }

    public static List<Line> Of(Action draw)
    {
        using var world = new World();
        new Node { new Drawer(draw) }.Attach(null);
        world.Frame();
        return Of(world);
    }

    public static List<Line> Of(World world)
    {
        Shapes.Shown = true;
        var list = new DrawList();
        world.Draw(list);
        var lines = new List<Line>();
        for (var i = 0; i < list.Vertices.Length; i += 4) lines.Add(Read(list.Vertices.Slice(i, 4)));
        return lines;
    }

    // A line is a thin rectangle; half of its thickness also lies beyond each end.
    private static Line Read(ReadOnlySpan<Vertex> corners)
    {
        static Vector2 Middle(Vertex a, Vertex b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);
        Vector2 from = Middle(corners[0], corners[3]), to = Middle(corners[1], corners[2]);
        // Corners 0 and 3 lie across one end, so their distance is the thickness. A line from 0 to
        // 2 that is 0.01 thick spans -0.005 to 2.005 and is moved back to 0 and 2.
        var half = new Vector2(corners[3].X - corners[0].X, corners[3].Y - corners[0].Y).Length() / 2;
        var end = Vector2.Normalize(to - from) * half;
        (from, to) = (from + end, to - end);
        // Ends are swapped to run rightward, or upward when X is equal within 0.001.
        return from.X > to.X + 0.001f || (Math.Abs(from.X - to.X) <= 0.001f && from.Y > to.Y) ? new(to, from, corners[0].Tint) : new(from, to, corners[0].Tint);
    }

    private sealed class Drawer(Action draw) : Component
    {
        protected override void ShowShapes() => draw();
    }
}
