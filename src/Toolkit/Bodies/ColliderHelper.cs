using System.Numerics;

namespace WildFive;

/// <summary>
/// The geometry of contact boxes. An enabled box is where its node has put it; a disabled one counts with its plain size at its node's place.
/// </summary>
public static partial class ColliderHelper
{
    public const float Epsilon = 1e-6f;

    public static float Left(this ContactBox col) => col.Edges().Left;
    public static float Right(this ContactBox col) => col.Edges().Right;
    public static float Top(this ContactBox col) => col.Edges().Top;
    public static float Bottom(this ContactBox col) => col.Edges().Bottom;
    public static float Width(this ContactBox col) => col.Edges().Width;
    public static float Height(this ContactBox col) => col.Edges().Height;

    /// <summary>The middle in x.</summary>
    public static float Center(this ContactBox col) => col.Edges().Centre.X;

    public static void GetLeftRight(this ContactBox col, out float left, out float right) => (left, _, right, _) = col.Edges();
    public static void GetBottomTop(this ContactBox col, out float bottom, out float top) => (_, bottom, _, top) = col.Edges();

    /// <summary>All edges; a box on an inactive node counts as disabled here.</summary>
    public static Bounds GetAABB(this ContactBox col) => col.Node.ActiveInTree ? col.Edges() : col.Resting();

    public static Bounds GetAABB(this ContactBox col, float paddingLeft, float paddingTop, float paddingRight, float paddingBottom)
    {
        var (left, bottom, right, top) = col.Bounds;
        return new(left - paddingLeft, bottom - paddingBottom, right + paddingRight, top + paddingTop);
    }

    /// <summary>A strip beside the box, as wide as <paramref name="range"/>.</summary>
    public static Bounds GetAABBLeft(this ContactBox col, float padding, float range)
    {
        var (left, bottom, _, top) = col.Bounds;
        return new(left - padding - range, bottom, left - padding, top);
    }

    public static Bounds GetAABBRight(this ContactBox col, float padding, float range)
    {
        var (_, bottom, right, top) = col.Bounds;
        return new(right + padding, bottom, right + padding + range, top);
    }

    public static float AdjacentLeft(this ContactBox col) => col.Left() - Measures.CollisionPadding;
    public static float AdjacentRight(this ContactBox col) => col.Right() + Measures.CollisionPadding;

    public static bool IsAbove(this ContactBox col, ContactBox other) => col.Bounds.Bottom >= other.Bounds.Top;
    public static bool IsBelow(this ContactBox col, ContactBox other) => col.Bounds.Top <= other.Bounds.Bottom;
    public static bool IsHInside(this ContactBox col, ContactBox other) => col.Bounds.Left >= other.Left() && col.Bounds.Right <= other.Right();
    public static bool IsHOutside(this ContactBox col, ContactBox other) => col.Bounds.Left > other.Right() || col.Bounds.Right < other.Left();

    /// <summary>Touching counts. x1 and x2 may come in any order; y1 is the lower edge.</summary>
    public static bool IsOverlap(this ContactBox col, float x1, float y1, float x2, float y2) => col.IsOverlap(x1, y1, x2, y2, 0, 0);

    /// <summary>The same with a rectangle made smaller on all sides.</summary>
    public static bool IsOverlap(this ContactBox col, float x1, float y1, float x2, float y2, float hPadding, float vPadding)
    {
        var (left, bottom, right, top) = col.Edges();
        return top >= y1 + vPadding && bottom <= y2 - vPadding && right >= Math.Min(x1, x2) + hPadding && left <= Math.Max(x1, x2) - hPadding;
    }

    public static bool IsOverlap(this ContactBox col, ContactBox other)
    {
        Bounds a = col.GetAABB(), b = other.GetAABB();
        return a.Left <= b.Right + Epsilon && b.Left <= a.Right + Epsilon && a.Bottom <= b.Top + Epsilon && b.Bottom <= a.Top + Epsilon;
    }

    /// <summary>Whether a body that has just sunk by (deltaX, deltaY) came down on the other's top, not against its side.</summary>
    public static bool IsCollideBottom(ContactBox collider, ContactBox other, float deltaX, float deltaY)
    {
        if (collider.Bottom() - deltaY < other.Top()) return false;
        return CameOver(collider, other, deltaX, (other.Top() - collider.Bottom()) * deltaX / deltaY);
    }

    /// <summary>The same for a body that has just risen against the other's bottom.</summary>
    public static bool IsCollideTop(ContactBox collider, ContactBox other, float deltaX, float deltaY)
    {
        if (collider.Top() - deltaY > other.Bottom()) return false;
        return CameOver(collider, other, deltaX, (collider.Top() - other.Bottom()) * deltaX / deltaY);
    }

    // Either it was over the other one before the step already, or its edge is still short of the other's when their heights meet.
    private static bool CameOver(ContactBox collider, ContactBox other, float deltaX, float shift) => deltaX > 0
        ? collider.Right() - deltaX >= other.Left() || collider.Right() + shift < other.Left()
        : collider.Left() - deltaX <= other.Right() || collider.Left() + shift > other.Right();

    public static Bounds Edges(this ContactBox col) => col.Enabled ? col.Bounds : col.Resting();

    private static Bounds Resting(this ContactBox col) => Bounds.Around(new Vector2(col.Node.Position.X, col.Node.Position.Y) + col.Offset, col.Size);
}
