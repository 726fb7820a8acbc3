/*
 * Draws the basic shapes for developers: points, crosses, rectangles, grids, circles, jump arcs
 * and curves. Curved shapes are first made as a sequence of points by Circle, Arc or QuadBezier,
 * and DrawPath joins these with lines; fillings take their rows from Between. The state they share
 * is Shapes.Colour, which a Pen sets on entry and puts back on leaving, so an inner call without a
 * colour draws in that of its caller. DebugHelper uses Circle and Between too, so a change to
 * their points also shows there.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Outlines and fillings for what components show of themselves in <see cref="Component.ShowShapes"/>.
/// Without a colour they are drawn in the present one. Lengths in world units.</summary>
public static partial class GizmosHelper
{
    public const float LineStep = 0.01f; // between lines that together look thick
    public const float AngleStep = 10;   // degrees
    public const float DashSegment = 0.4f, DashGap = 0.2f, DashThickness = 0.05f;

    internal const float PointRadius = 0.05f;

    /// <summary>
    /// A negative thickness asks for a single line; DrawThick and DrawRect both treat it so.
    /// </summary>
    private const float Thin = -1, CrossLength = 0.3f;

    public static void DrawPoint(Vector3 position, Colour? color = null) => DrawCircle(position, PointRadius, AngleStep, color);

    public static void DrawCross(Vector3 position, Colour? color = null) => DrawCross(position, CrossLength, DashThickness, color);

    public static void DrawCross(Vector3 position, float length, float thickness, Colour? color = null)
    {
        DrawHLine(position.Y, position.X - length / 2, position.X + length / 2, thickness, color);
        DrawVLine(position.X, position.Y - length / 2, position.Y + length / 2, thickness, color);
    }

    public static void DrawRect(float x1, float y1, float x2, float y2, Colour? color = null, float thickness = Thin)
    {
        using var pen = new Pen(color);
        // The border is centred on the edge. At thickness 0.05 half is 0.025 and count is 6, so
        // the lower side fills y1 - 0.025 to y1 + 0.025. The horizontal lines reach out by half to
        // fill the corners and the vertical ones fit between them, which needs x1 <= x2 and y1 <=
        // y2.
        var half = Math.Max(thickness, 0) / 2;
        var count = thickness < 0 ? 1 : (int)MathF.Round(thickness / LineStep) + 1;
        DrawHLines(y1 - half, x1 - half, x2 + half, count);
        DrawHLines(y2 - half, x1 - half, x2 + half, count);
        DrawVLines(x1 - half, y1 + half, y2 - half, count);
        DrawVLines(x2 - half, y1 + half, y2 - half, count);
    }

    /// <param name="position">The middle.</param>
    public static void DrawRect(Vector3 position, Vector2 size, Colour? color = null, float thickness = Thin) =>
        DrawBounds(Bounds.Around(new(position.X, position.Y), size), color, thickness);

    public static void DrawDashRect(float x1, float y1, float x2, float y2, float segment = DashSegment, float gap = DashGap, Colour? color = null)
    {
        Vector3 a = new(x1, y1, 0), b = new(x2, y1, 0), c = new(x1, y2, 0), d = new(x2, y2, 0);
        // Each side is dashed on its own and starts and ends with a dash, so the corners are
        // closed.
        DrawDashLine(a, b, segment, gap, color: color);
        DrawDashLine(c, d, segment, gap, color: color);
        DrawDashLine(a, c, segment, gap, color: color);
        DrawDashLine(b, d, segment, gap, color: color);
    }

    /// <summary>The lines run along the longer side.</summary>
    public static void FillRect(float x1, float y1, float x2, float y2, Colour? color = null)
    {
        // Running along the longer side takes fewer lines: about 20 instead of 500 for a box of
        // 0.2 by 5.
        using var pen = new Pen(color);
        if (Math.Abs(x2 - x1) < Math.Abs(y2 - y1))
            foreach (var x in Between(x1, x2)) DrawVLine(x, y1, y2);
        else
            foreach (var y in Between(y1, y2)) DrawHLine(y, x1, x2);
    }

    public static void DrawGrid(Vector3 originPos, int rows, int columns, float cellWidth, float cellHeight, Colour? color = null)
    {
        using var pen = new Pen(color);
        // One line more than there are cells, to close the far side: 2 rows and 3 columns take 3 +
        // 4 lines. With positive cell sizes the origin is the lower left corner.
        for (var i = 0; i <= rows; i++) DrawHLine(originPos.Y + i * cellHeight, originPos.X, originPos.X + columns * cellWidth);
        for (var i = 0; i <= columns; i++) DrawVLine(originPos.X + i * cellWidth, originPos.Y, originPos.Y + rows * cellHeight);
    }

    /// <param name="angleStep">Degrees.</param>
    public static void DrawCircle(Vector3 center, float radius, float angleStep = AngleStep, Colour? color = null) =>
        DrawPath(Circle(center, radius, angleStep), color);

    /// <summary>The way of a jump that starts at the node, or with <paramref name="isDown"/> of a fall from the arc's top.</summary>
    /// <param name="timeStep">Seconds of the jump that a line stands for.</param>
    public static void DrawParabola(Node transform, Parabola2 parabola, bool isDown = false, float timeStep = 0.02f, Colour? color = null)
    {
        // Arc divides by Distance, so a parabola without width or height is left out here. SpeedX
        // times timeStep is the width that one line covers.
        if (parabola.Distance > 0 && parabola.Height > 0) DrawPath(Arc(transform, parabola, isDown, parabola.SpeedX * timeStep), color);
    }

    /// <summary>The curve and the three points that make it.</summary>
    public static void DrawQuadBezier(Vector3 start, Vector3 control, Vector3 end, int segmentCount = 32, Colour? color = null)
    {
        var curve = new QuadBezier(start, control, end);
        // Only the points between the ends are computed, so the curve meets start and end exactly:
        // 32 segments need 31 of them. A count of 1 or less leaves a straight line.
        var inner = Enumerable.Range(1, Math.Max(segmentCount - 1, 0)).Select(i => curve.GetPosition(i / (float)segmentCount));
        DrawPath([start, .. inner, end], color);
        DrawPoint(start, MyColor.Magenta);
        DrawPoint(control, MyColor.Magenta);
        DrawPoint(end, MyColor.Magenta);
    }

    internal static IEnumerable<Vector3> Circle(Vector3 center, float radius, float angleStep)
    {
        yield return center + new Vector3(radius, 0, 0);
        // The test for angle > 0 ends the loop at once for a step of zero or less, leaving just
        // the two end points. A step that does not divide 360 makes the last piece shorter: 100
        // gives 0, 100, 200, 300 and then the start again.
        for (var angle = angleStep; angle > 0 && angle < 360; angle += angleStep) yield return center + VectorHelper.DegreeToVector3(angle) * radius;
        yield return center + new Vector3(radius, 0, 0);
    }

    // From the smaller to the larger one, both included.
    internal static IEnumerable<float> Between(float a, float b)
    {
        var (low, high) = (Math.Min(a, b), Math.Max(a, b));
        // Multiplying by i avoids adding up rounding errors. From 0 to 0.025 it yields 0, 0.01,
        // 0.02 and then 0.025; equal ends yield one value.
        for (var i = 0; low + i * LineStep < high; i++) yield return low + i * LineStep;
        yield return high;
    }

    private static IEnumerable<Vector3> Arc(Node start, Parabola2 parabola, bool isDown, float step)
    {
        var (place, side) = (start.Position, start.RightDir() ? 1 : -1);
        // A fall is the second half of the same curve, lowered by top so that it begins at the
        // node. For distance 4 and height 2, x = 1 has share 0.75 and lies at 1.5 - 2 = -0.5; the
        // fall ends at x = 2, 2 below the node.
        var (width, height, passed, top) = isDown ? (parabola.Distance / 2, parabola.Height, 0.5f, parabola.Height)
            : (parabola.Distance, parabola.Height, 0, 0);
        yield return place;
        // A step of zero or less skips the loop, which leaves one straight line to the end.
        for (var x = step; x > 0 && x < width; x += step)
        {
            var share = x / parabola.Distance + passed;
            yield return place + new Vector3(side * x, 4 * height * share * (1 - share) - top, 0);
        }
        yield return place + new Vector3(side * width, -top, 0);
    }

    private static void DrawPath(IEnumerable<Vector3> points, Colour? color)
    {
        using var pen = new Pen(color);
        Vector3? last = null;
        foreach (var point in points)
        {
            if (last is { } from) DrawLine(from, point);
            last = point;
        }
    }

    /// <summary>A colour for what is drawn until it is put away.</summary>
    private readonly struct Pen : IDisposable
    {
        /// <summary>
        /// Read before the constructor's body changes the colour. Pens must be put away in reverse
        /// order, as using does, and be made with an argument: new Pen() would skip this line.
        /// </summary>
        private readonly Colour _before = Shapes.Colour;

        public Pen(Colour? colour) => Shapes.Colour = colour ?? _before;

        public void Dispose() => Shapes.Colour = _before;
    }
}
