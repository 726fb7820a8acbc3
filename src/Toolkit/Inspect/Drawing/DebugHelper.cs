/*
 * Marks lines, boxes, circles and jump curves in the running game for debugging. The shapes break
 * down into straight lines, which end in the DrawLine of four floats and go from there to
 * Shapes.Mark with colour and duration. Circle points and the rows of a filling come from
 * GizmosHelper, so both classes share that geometry. The methods are Conditional on DEBUG: a
 * caller compiled without that symbol does not even evaluate the arguments, so nothing the game
 * needs may happen in them.
 */
using System.Diagnostics;
using System.Numerics;

namespace WildFive;

/// <summary>Marks for a moment of the running game, which stay for some seconds of real time. In a release no call of it is left.</summary>
public static class DebugHelper
{
    /// <summary>
    /// An odd EdgeLines keeps the lines of DrawEdge even on both sides of the edge. ArcLines times
    /// ArcStep is the time that DrawParabola covers, 100 * 0.02 s, so changing one alone changes
    /// how much of the jump is seen.
    /// </summary>
    private const int EdgeLines = 3, ArcLines = 100;
    private const float ArcStep = 0.02f; // s

    [Conditional("DEBUG")]
    public static void DrawLine(float x1, float y1, float x2, float y2, Colour color, float duration = 0) =>
        Shapes.Mark(new(x1, y1), new(x2, y2), color, duration);

    [Conditional("DEBUG")]
    public static void DrawHLine(float y, float x1, float x2, Colour color, float duration = 0) => DrawLine(x1, y, x2, y, color, duration);

    /// <param name="radius">To both sides.</param>
    [Conditional("DEBUG")]
    public static void DrawHLine(Vector3 center, float radius, Colour color, float duration = 0) =>
        DrawHLine(center.Y, center.X - radius, center.X + radius, color, duration);

    [Conditional("DEBUG")]
    public static void DrawVLine(float x, float y1, float y2, Colour color, float duration = 0) => DrawLine(x, y1, x, y2, color, duration);

    /// <summary>So many lines around y.</summary>
    [Conditional("DEBUG")]
    public static void DrawHLines(float y, float x1, float x2, int count, Colour color, float duration = 0, float step = GizmosHelper.LineStep)
    {
        // The division drops the rest: 3 lines lie at -1, 0 and 1 steps, 4 lines at -2, -1, 0 and
        // 1. A count of zero or less draws nothing, unlike GizmosHelper.DrawHLines, which starts
        // at y and goes down for a negative one.
        for (var i = 0; i < count; i++) DrawHLine(y + (i - count / 2) * step, x1, x2, color, duration);
    }

    /// <summary>So many lines around x.</summary>
    [Conditional("DEBUG")]
    public static void DrawVLines(float x, float y1, float y2, int count, Colour color, float duration = 0, float step = GizmosHelper.LineStep)
    {
        for (var i = 0; i < count; i++) DrawVLine(x + (i - count / 2) * step, y1, y2, color, duration);
    }

    [Conditional("DEBUG")]
    public static void DrawRect(float x1, float y1, float x2, float y2, Colour color, float duration = 0)
    {
        DrawVLine(x1, y1, y2, color, duration);
        DrawHLine(y2, x1, x2, color, duration);
        DrawVLine(x2, y2, y1, color, duration);
        DrawHLine(y1, x2, x1, color, duration);
    }

    [Conditional("DEBUG")]
    public static void FillRect(float x1, float y1, float x2, float y2, Colour color, float duration = 0)
    {
        // Between sorts its ends, so y1 and y2 may come in either order. The rows are horizontal
        // whatever the shape: a box 0.2 wide and 5 high takes about 500 marks.
        foreach (var y in GizmosHelper.Between(y1, y2)) DrawHLine(y, x1, x2, color, duration);
    }

    [Conditional("DEBUG")]
    public static void DrawBounds(Bounds bounds, Colour color, float duration = 0) =>
        DrawRect(bounds.Left, bounds.Bottom, bounds.Right, bounds.Top, color, duration);

    [Conditional("DEBUG")]
    public static void DrawCollider(ContactBox collider, Colour color, float duration = 0) => DrawCollider(collider, collider.Node.Position, color, duration);

    /// <summary>As if its node stood at the position.</summary>
    [Conditional("DEBUG")]
    public static void DrawCollider(ContactBox collider, Vector3 position, Colour color, float duration = 0)
    {
        // Only the shift from the node's present place is added, so the box keeps its size and its
        // offset from the node. With the node at (2, 0) and a position of (5, 1), each side moves
        // by (3, 1).
        var moved = position - collider.Node.Position;
        DrawRect(collider.Left() + moved.X, collider.Top() + moved.Y, collider.Right() + moved.X, collider.Bottom() + moved.Y, color, duration);
    }

    [Conditional("DEBUG")]
    public static void DrawEdge(ContactBox collider, Edge edge, Colour color, float duration = 0)
    {
        var (left, bottom, right, top) = collider.GetAABB();
        // The side edges are vertical, so their lines are spread along x, one step of 0.01 to each
        // side of the edge.
        if (edge is Edge.Left or Edge.Right) DrawVLines(edge == Edge.Left ? left : right, bottom, top, EdgeLines, color, duration);
        if (edge is Edge.Top or Edge.Bottom) DrawHLines(edge == Edge.Top ? top : bottom, left, right, EdgeLines, color, duration);
    }

    /// <summary>Nothing for one that is switched off.</summary>
    [Conditional("DEBUG")]
    public static void FillCollider(ContactBox? collider, Colour color, float duration = 0)
    {
        // Exists is asked first, so a null box ends here before Enabled is read.
        if (!collider.Exists() || !collider.Enabled) return;
        var (left, bottom, right, top) = collider.GetAABB();
        FillRect(left, bottom, right, top, color, duration);
    }

    /// <summary>Both diagonals.</summary>
    [Conditional("DEBUG")]
    public static void DrawCross(ContactBox col, Colour color, float duration = 0)
    {
        var (left, bottom, right, top) = col.GetAABB();
        DrawLine(left, bottom, right, top, color, duration);
        DrawLine(left, top, right, bottom, color, duration);
    }

    /// <param name="angleStep">Degrees.</param>
    [Conditional("DEBUG")]
    public static void DrawCircle(Vector3 center, float radius, float angleStep, Colour color, float duration = 0)
    {
        // This is also the first point that Circle yields, hence Skip(1); otherwise the first mark
        // would have no length. Circle's last point is the start again and closes the ring: at 10
        // degrees, 37 points give 36 marks.
        var last = center + new Vector3(radius, 0, 0);
        foreach (var point in GizmosHelper.Circle(center, radius, angleStep).Skip(1))
        {
            DrawLine(last.X, last.Y, point.X, point.Y, color, duration);
            last = point;
        }
    }

    /// <summary>Spokes.</summary>
    [Conditional("DEBUG")]
    public static void FillCircle(Vector3 center, float radius, float angleStep, Colour color, float duration = 0)
    {
        // SkipLast(1) drops the closing point, which would mark the first spoke twice.
        foreach (var point in GizmosHelper.Circle(center, radius, angleStep).SkipLast(1)) DrawLine(center.X, center.Y, point.X, point.Y, color, duration);
    }

    [Conditional("DEBUG")]
    public static void DrawPoint(Vector3 position, Colour color, float duration = 0) =>
        DrawCircle(position, GizmosHelper.PointRadius, GizmosHelper.AngleStep, color, duration);

    [Conditional("DEBUG")]
    public static void FillPoint(Vector3 position, Colour color, float duration = 0) =>
        FillCircle(position, GizmosHelper.PointRadius, GizmosHelper.AngleStep, color, duration);

    /// <summary>Two seconds of a jump; on and on below the ground.</summary>
    [Conditional("DEBUG")]
    public static void DrawParabola(Vector3 position, float height, float speedX, float speedY, Colour color, float duration = 0)
    {
        var last = position;
        for (var time = 1; time <= ArcLines; time++)
        {
            var share = time * ArcStep * speedY / height;
            var next = position + new Vector3(time * ArcStep * speedX, 4 * height * share * (1 - share), 0);
            DrawLine(last.X, last.Y, next.X, next.Y, color, duration);
            last = next;
        }
    }
}
