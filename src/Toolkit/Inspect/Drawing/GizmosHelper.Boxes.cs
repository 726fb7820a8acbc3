/*
 * Draws contact boxes as outlines, crosses, fillings or only their blocking sides, by passing
 * their edges to the rectangle and line methods of the class. Methods that take a nullable box ask
 * IsOn first and draw nothing for a missing or disabled one. Those that take a plain ContactBox
 * need a real one and draw it even when it is switched off.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace WildFive;

// Contact boxes, and which of their sides block.
public static partial class GizmosHelper
{
    public static void DrawBounds(Bounds bounds, Colour? color = null, float thickness = Thin) =>
        DrawRect(bounds.Left, bounds.Bottom, bounds.Right, bounds.Top, color, thickness);

    /// <summary>Nothing for one that is switched off.</summary>
    public static void DrawCollider(ContactBox? collider, Colour? color = null, float thickness = Thin)
    {
        if (IsOn(collider)) DrawBounds(collider.GetAABB(), color, thickness);
    }

    /// <summary>
    /// A float as second argument selects this overload, so it is padding and not thickness: with
    /// 0.1 a box of 1 by 1 is drawn as 1.2 by 1.2. A negative padding shrinks it.
    /// </summary>
    public static void DrawCollider(ContactBox collider, float padding, Colour? color = null) =>
        DrawRect(collider.Left() - padding, collider.Bottom() - padding, collider.Right() + padding, collider.Top() + padding, color);

    /// <summary>A box as a component carries it, beside a node that may look left.</summary>
    public static void DrawCollider(Node transform, Vector2 size, Vector2 offset, Colour? color = null) =>
        DrawRect(transform.Position + new Vector3(transform.LeftDir() ? -offset.X : offset.X, offset.Y, 0), size, color);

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
        // The sides are asked for one by one, so anything from none to all four can appear.
        if (collidable.IsCollidableLeft()) DrawVLine(left, bottom, top, MyColor.Collider);
        if (collidable.IsCollidableTop()) DrawHLine(top, left, right, MyColor.Collider);
        if (collidable.IsCollidableRight()) DrawVLine(right, bottom, top, MyColor.Collider);
        if (collidable.IsCollidableBottom()) DrawHLine(bottom, left, right, MyColor.Collider);
    }

    /// <summary>
    /// After a true result the compiler lets callers use the box without another null check.
    /// </summary>
    private static bool IsOn([NotNullWhen(true)] ContactBox? collider) => collider.Exists() && collider.Enabled;
}
