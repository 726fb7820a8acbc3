/*
 * Answers what a contact box counts as by asking its node, either by tag or name or through an
 * ICollidable or IPlatform component on it. The edits write straight to Size and Offset. As a box
 * is laid out around its offset, a new size alone moves two opposite edges by half the difference
 * each, so keeping one edge in place needs a shift of the offset as well.
 */
using System.Numerics;

namespace WildFive;

// What a box belongs to, and small edits of its size.
public static partial class ColliderHelper
{
    public static bool IsTag(this ContactBox col, string tag) => col.Node.Tag == tag;
    public static bool IsPlayer(this ContactBox col) => col.IsTag(Tags.Player);
    public static bool IsEnemy(this ContactBox col) => col.IsTag(Tags.Enemy);
    public static bool IsObstacle(this ContactBox col) => col.IsTag(Tags.Obstacle);
    public static bool IsItem(this ContactBox col) => col.IsTag(Tags.Item);
    public static bool IsBlock(this ContactBox col) => col.IsTag(Tags.Block);

    /// <summary>Whether a block is in the way of whoever goes there: "Min" closes the left end of an area, "Max" the right one.</summary>
    public static bool Stops(this ContactBox block, float deltaX) => block.Node.Name == "Min" ? deltaX < 0 : deltaX > 0;

    /// <summary>Whatever can be stood on, unless it hurts.</summary>
    public static bool IsPlatform(this ContactBox col) =>
        (!col.IsObstacle() && col.Node.Get<ICollidable>()?.IsCollidableTop() == true) || col.IsTag(Tags.Platform);

    public static bool IsOnewayPlatform(this ContactBox col) => col.Node.Get<IPlatform>()?.IsOneway ?? false;

    /// <summary>
    /// A platform component decides alone, even when it says no. Only without one do the sides
    /// count: top solid, left and right open; the bottom is not asked.
    /// </summary>
    public static bool IsOneway(this ContactBox col) => col.Node.Get<IPlatform>()?.IsOneway
        ?? (col.Node.Get<ICollidable>() is { } sides && sides.IsCollidableTop() && !sides.IsCollidableLeft() && !sides.IsCollidableRight());

    public static float GetWidth(this ContactBox collider) => collider.Size.X;
    public static float GetHeight(this ContactBox collider) => collider.Size.Y;
    public static void SetWidth(this ContactBox collider, float width) => collider.Size = collider.Size with { X = width };
    public static void SetHeight(this ContactBox collider, float height) => collider.Size = collider.Size with { Y = height };

    public static void Set(this ContactBox collider, float width, float height, float offsetX, float offsetY) =>
        (collider.Size, collider.Offset) = (new(width, height), new(offsetX, offsetY));

    public static void TranslateOffsetX(this ContactBox collider, float deltaX) => collider.Offset += new Vector2(deltaX, 0);
    public static void TranslateOffsetY(this ContactBox collider, float deltaY) => collider.Offset += new Vector2(0, deltaY);

    /// <summary>The lower edge stays.</summary>
    public static void SetHeightByBottom(this ContactBox collider, float height)
    {
        // Shift first, since the difference needs the old height. From 2 to 3 the offset rises by
        // 0.5 while half the height grows from 1 to 1.5, which cancels out below.
        collider.TranslateOffsetY((height - collider.Size.Y) / 2);
        collider.SetHeight(height);
    }
}
