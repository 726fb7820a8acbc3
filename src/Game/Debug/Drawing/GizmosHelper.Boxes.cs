/*
 * Draws boxes for debugging, as outlines, crosses or filled areas. Each method first gets four
 * edges, from a ContactBox, a Bounds or a range placed at a node, and passes them to the line and
 * rectangle methods of this partial class. The methods that accept a null collider ask IsOn first
 * and then draw nothing.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace WildFive;

// Boxes of the game: contacts, what blocks, and how far somebody sees and reaches.
public static partial class GizmosHelper
{
    /// <summary>
    /// The edges go on in the order left, bottom, right, top, the same order in which GetAABB is
    /// taken apart below.
    /// </summary>
    public static void DrawBounds(Bounds bounds, Colour? color = null, float thickness = Thin) => DrawRect(bounds.Left, bounds.Bottom, bounds.Right, bounds.Top, color, thickness);

    /// <summary>Nothing for one that is switched off.</summary>
    public static void DrawCollider(ContactBox? collider, Colour? color = null, float thickness = Thin)
    {
        if (IsOn(collider)) DrawBounds(collider.GetAABB(), color, thickness);
    }

    /// <summary>
    /// Padding widens the box on all four sides: 0.5 around a box from 0 to 2 gives -0.5 to 2.5.
    /// There is no IsOn test here, so the collider must not be null, and one that is switched off
    /// is drawn too.
    /// </summary>
    public static void DrawCollider(ContactBox collider, float padding, Colour? color = null) =>
        DrawRect(collider.Left() - padding, collider.Bottom() - padding, collider.Right() + padding, collider.Top() + padding, color);

    /// <summary>A box as a component carries it, beside a node that may look left.</summary>
    public static void DrawCollider(Node transform, Vector2 size, Vector2 offset, Colour? color = null) =>
        DrawRect(transform.Position + new Vector3(transform.LeftDir() ? -offset.X : offset.X, offset.Y, 0), size, color);

    /// <summary>
    /// Draws the two diagonals without the outline, and also without an IsOn test.
    /// </summary>
    public static void DrawCrossCollider(ContactBox collider, Colour? color = null)
    {
        var (left, bottom, right, top) = collider.GetAABB();
        DrawLine(left, bottom, right, top, color);
        DrawLine(left, top, right, bottom, color);
    }

    /// <summary>Nothing for one that is switched off.</summary>
    public static void FillCollider(ContactBox? collider, Colour? color = null)
    {
        if (!IsOn(collider)) return;
        var (left, bottom, right, top) = collider.GetAABB();
        FillRect(left, bottom, right, top, color);
    }

    /// <summary>The sides that block a body.</summary>
    public static void DrawColliable(ContactBox? collider, ICollidable collidable)
    {
        if (!IsOn(collider)) return;
        var (left, bottom, right, top) = collider.GetAABB();
        // Each side is asked for by itself, so a platform that blocks from above alone shows a
        // single line at its top.
        if (collidable.IsCollidableLeft()) DrawVLine(left, bottom, top, MyColor.Collider);
        if (collidable.IsCollidableTop()) DrawHLine(top, left, right, MyColor.Collider);
        if (collidable.IsCollidableRight()) DrawVLine(right, bottom, top, MyColor.Collider);
        if (collidable.IsCollidableBottom()) DrawHLine(bottom, left, right, MyColor.Collider);
    }

    public static void DrawDetectRange(Node transform, DetectRange detectRange, Colour? color = null)
    {
        // The range is worked out from the node at the moment of the call, so the box follows
        // where the node stands.
        var (x1, y1, x2, y2) = detectRange.GetAABB(transform);
        DrawRect(x1, y1, x2, y2, color);
    }

    public static void FillDetectRange(Node transform, DetectRange detectRange, Colour? color = null)
    {
        var (x1, y1, x2, y2) = detectRange.GetAABB(transform);
        // Filled first and outlined second, so that the outline is drawn over the area.
        FillRect(x1, y1, x2, y2, color);
        DrawRect(x1, y1, x2, y2, color);
    }

    public static void DrawAttackRange(Node transform, AttackRange attackRange, Colour? color = null)
    {
        var (x1, y1, x2, y2) = attackRange.GetAABB(transform);
        DrawRect(x1, y1, x2, y2, color);
    }

    public static void FillAttackRange(Node transform, AttackRange attackRange, Colour? color = null)
    {
        var (x1, y1, x2, y2) = attackRange.GetAABB(transform);
        FillRect(x1, y1, x2, y2, color);
        DrawRect(x1, y1, x2, y2, color);
    }

    /// <summary>
    /// The attribute tells the compiler that true means not null, which lets the callers use the
    /// collider after the test without a further check.
    /// </summary>
    private static bool IsOn([NotNullWhen(true)] ContactBox? collider) => collider.Exists() && collider.Enabled;
}
