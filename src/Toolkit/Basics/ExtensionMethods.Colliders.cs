/*
 * Measures contact boxes against each other and moves them by their nodes. Corners, gaps and
 * shared middles are read from the edges of the boxes, with Y growing upwards. The Snap methods
 * work out where the node must stand for its box to touch a target, and leave the move to MoveTo.
 * GetClosestSide names a side in the CollisionSide values that Snap takes, while the ICollidable
 * methods ask only which sides block and measure nothing.
 */
using System.Numerics;

namespace WildFive;

// Boxes against each other: corners, gaps, snapping, and what kind of thing they belong to.
public static partial class ExtensionMethods
{
    public static Vector2 TopLeft(this ContactBox col) => new(col.Bounds.Left, col.Bounds.Top);
    public static Vector2 TopRight(this ContactBox col) => new(col.Bounds.Right, col.Bounds.Top);
    public static Vector2 BottomLeft(this ContactBox col) => new(col.Bounds.Left, col.Bounds.Bottom);
    public static Vector2 BottomRight(this ContactBox col) => new(col.Bounds.Right, col.Bounds.Bottom);

    /// <summary>A corner, pushed outwards.</summary>
    public static Vector3 TopLeftPoint(this ContactBox col, Vector3 padding) => new(col.Bounds.Left - padding.X, col.Bounds.Top + padding.Y, 0);
    /// <summary>
    /// The padding is added on the right and the top, and taken off on the left and the bottom, so
    /// a negative one pulls the corner inwards.
    /// </summary>
    public static Vector3 TopRightPoint(this ContactBox col, Vector3 padding) => new(col.Bounds.Right + padding.X, col.Bounds.Top + padding.Y, 0);
    public static Vector3 BottomLeftPoint(this ContactBox col, Vector3 padding) => new(col.Bounds.Left - padding.X, col.Bounds.Bottom - padding.Y, 0);
    public static Vector3 BottomRightPoint(this ContactBox col, Vector3 padding) => new(col.Bounds.Right + padding.X, col.Bounds.Bottom - padding.Y, 0);

    public static float GetLeft(this ContactBox col, float padding) => col.Bounds.Left - padding;
    public static float GetRight(this ContactBox col, float padding) => col.Bounds.Right + padding;

    /// <summary>How far the box reaches from its node.</summary>
    public static float ExtentLeft(this ContactBox col) => col.Node.Position.X - col.Left();
    /// <summary>
    /// Negative when the node lies to the right of its box.
    /// </summary>
    public static float ExtentRight(this ContactBox col) => col.Right() - col.Node.Position.X;

    /// <summary>
    /// Both edges count as inside.
    /// </summary>
    public static bool IsHInside(this float x, ContactBox col) => x >= col.Bounds.Left && x <= col.Bounds.Right;

    /// <summary>In the node's own frame, but as large as in the world.</summary>
    public static Bounds GetLocalAABB(this ContactBox col) => Bounds.Around(col.Offset, new(col.Bounds.Width, col.Bounds.Height));

    /// <summary>
    /// Left and bottom are seen from the node: a box of 2 by 2 with offset (0, 1) gives -1, 0, 2,
    /// 2.
    /// </summary>
    public static void GetLBWH(this ContactBox col, out float left, out float bottom, out float width, out float height)
    {
        var box = col.GetLocalAABB();
        (left, bottom, width, height) = (box.Left, box.Bottom, box.Width, box.Height);
    }

    /// <summary>The box of a template in its parent's frame.</summary>
    public static Bounds GetLocalAABB(this Template template)
    {
        // The prototype must carry a ContactBox; there is no check for it.
        var (place, box) = (template.Prototype.LocalPosition, template.Prototype.Get<ContactBox>()!);
        return Bounds.Around(new Vector2(place.X, place.Y) + box.Offset, box.Size);
    }

    /// <summary>The middle of what two boxes share; of the gap between them when they are apart.</summary>
    public static Vector3 GetIntersectionCenter(this ContactBox col, ContactBox other) => col.GetIntersectionCenter(other.Bounds);

    public static Vector3 GetIntersectionCenter(this ContactBox col, Bounds other)
    {
        var own = col.Bounds;
        // The greater of the low edges and the lesser of the high ones bound the shared part. From
        // 0 to 4 and 3 to 9 that is 3 and 4, so 3.5. When the boxes are apart the two swap roles:
        // 0 to 2 and 6 to 9 give 6 and 2, and 4 is the middle of the gap.
        return new((Math.Max(own.Left, other.Left) + Math.Min(own.Right, other.Right)) / 2,
            (Math.Max(own.Bottom, other.Bottom) + Math.Min(own.Top, other.Top)) / 2, 0);
    }

    /// <summary>
    /// At most one of the differences is positive, the one on the side where the other box lies.
    /// Boxes from 0 to 2 and 5 to 8 are 3 apart; touching or overlapping ones give 0.
    /// </summary>
    public static float GetHSpace(this ContactBox col, ContactBox other) => Math.Max(0, Math.Max(col.Left() - other.Right(), other.Left() - col.Right()));
    public static float GetVSpace(this ContactBox col, ContactBox other) => Math.Max(0, Math.Max(col.Bottom() - other.Top(), other.Bottom() - col.Top()));

    /// <summary>Onto the target's top; the others accordingly.</summary>
    public static void SnapTop(this ContactBox col, ContactBox target, float padding) =>
        col.MoveTo(y: target.Top() + col.Height() / 2 - col.Offset.Y + padding);
    /// <summary>
    /// Half the height leads from the edge to the middle of the box, and the offset from there to
    /// the node. Under a bottom at 10, a box 2 high with offset 0.5 puts its node at 8.5, so its
    /// middle is at 9 and its top at 10.
    /// </summary>
    public static void SnapBottom(this ContactBox col, ContactBox target, float padding) =>
        col.MoveTo(y: target.Bottom() - col.Height() / 2 - col.Offset.Y - padding);
    public static void SnapLeft(this ContactBox col, ContactBox target, float padding) =>
        col.MoveTo(x: target.Left() - col.Width() / 2 - col.Offset.X - padding);
    public static void SnapRight(this ContactBox col, ContactBox target, float padding) =>
        col.MoveTo(x: target.Right() + col.Width() / 2 - col.Offset.X + padding);

    /// <summary>
    /// The side is the target's, the one the box is laid against. It must be a single side: None or
    /// a combination matches no case and moves nothing.
    /// </summary>
    public static void Snap(this ContactBox col, ContactBox target, CollisionSide side, float padding)
    {
        switch (side)
        {
            case CollisionSide.Left: col.SnapLeft(target, padding); break;
            case CollisionSide.Right: col.SnapRight(target, padding); break;
            case CollisionSide.Bottom: col.SnapBottom(target, padding); break;
            case CollisionSide.Top: col.SnapTop(target, padding); break;
        }
    }

    public static bool IsMoveable(this ContactBox col) => col.Node.Get<IMoveable>() != null;
    /// <summary>
    /// The top is not asked, so a thing that blocks nowhere, such as a broken Door, counts as well.
    /// </summary>
    public static bool IsOneway(this ICollidable collidable) =>
        !collidable.IsCollidableBottom() && !collidable.IsCollidableLeft() && !collidable.IsCollidableRight();

    /// <summary>Whether the side that faces someone coming this way blocks him.</summary>
    public static bool CanCollideFromDirection(this ICollidable collidable, Direction from) => from switch
    {
        Direction.Left => collidable.IsCollidableRight(),
        Direction.Up => collidable.IsCollidableBottom(),
        Direction.Right => collidable.IsCollidableLeft(),
        Direction.Down => collidable.IsCollidableTop(),
        _ => false,
    };

    /// <summary>An enabled one.</summary>
    public static bool HasComponent<T>(this ContactBox col) where T : Component => col.Node.Get<T>() is { Enabled: true };

    /// <summary>Any, also a disabled one.</summary>
    public static bool HasComponent<T>(this Node node) where T : class => node.Get<T>() != null;

    /// <summary>The side that faces the target most closely. An excluded side counts as farther than the one across.</summary>
    public static CollisionSide GetClosestSide(this ContactBox thisCollider, ContactBox targetCollider, CollisionSide excludeSide)
    {
        Bounds own = thisCollider.Edges(), target = targetCollider.Edges();
        // Each side is measured to the target's opposite edge, since those two would meet. With
        // own edges at 0 and 2 and a target from 2.5 to 4, right is 0.5 and left is 4.
        float left = Math.Abs(target.Right - own.Left), right = Math.Abs(target.Left - own.Right);
        float bottom = Math.Abs(target.Top - own.Bottom), top = Math.Abs(target.Bottom - own.Top);
        // One more than the side across is enough to lose against it. The lines run in order, so
        // if both sides of a pair are excluded, the second builds on the value already raised for
        // the first.
        if (excludeSide.HasFlag(CollisionSide.Bottom)) bottom = top + 1;
        if (excludeSide.HasFlag(CollisionSide.Left)) left = right + 1;
        if (excludeSide.HasFlag(CollisionSide.Top)) top = bottom + 1;
        if (excludeSide.HasFlag(CollisionSide.Right)) right = left + 1;

        var nearest = Math.Min(Math.Min(top, bottom), Math.Min(left, right));
        // Equal distances are settled in this order: top, bottom, left, right. The last Bottom is
        // left for distances that equal nothing, such as NaN.
        return top == nearest ? CollisionSide.Top : bottom == nearest ? CollisionSide.Bottom : left == nearest ? CollisionSide.Left
            : right == nearest ? CollisionSide.Right : CollisionSide.Bottom;
    }

    /// <summary>Whether a straight line meets the box.</summary>
    public static bool IsIntersect(this ContactBox col, Vector2 start, Vector2 end)
    {
        var (left, bottom, right, top) = col.GetAABB();
        // Rules out a line whose own extent does not reach the box. The test further down treats
        // the line as endless and relies on this.
        if (right < Math.Min(start.X, end.X) || left > Math.Max(start.X, end.X) || top < Math.Min(start.Y, end.Y) || bottom > Math.Max(start.Y, end.Y))
            return false;
        // An upright or level line that got this far does meet the box. It must leave here,
        // because the slope is used as a divisor below and would be infinite or 0.
        if (start.X == end.X || start.Y == end.Y) return true;
        var slope = (end.Y - start.Y) / (end.X - start.X);
        var atZero = start.Y - slope * start.X;
        // Looks where the endless line crosses each of the four edges. From (0, 0) to (4, 2) the
        // slope is 0.5, so at a left edge of 1 the height is 0.5, a hit if the box spans 0 to 3.
        return IsBetween(atZero + slope * left, bottom, top) || IsBetween(atZero + slope * right, bottom, top)
            || IsBetween((top - atZero) / slope, left, right) || IsBetween((bottom - atZero) / slope, left, right);
    }

    /// <summary>Gives a node a contact box, or these measures to the one that is there.</summary>
    public static void SetBox(this Node node, Box box)
    {
        var collider = node.Get<ContactBox>();
        // The zeros do not last: size and offset are set below for a new box and an old one alike.
        if (collider == null) node.Add(collider = new ContactBox(0, 0));
        (collider.Size, collider.Offset) = (box.Size, box.Offset);
    }

    /// <summary>As large as the sprite is drawn, whatever way the node is turned.</summary>
    public static void Fit(this ContactBox col, SpriteView view)
    {
        // Without a sprite the box keeps its measures. Otherwise the offset leads from the pivot
        // to the middle of the picture: size 2 by 4 with pivot (0.5, 0) gives (0, 2).
        if (view.Sprite is not { } sprite) return;
        (col.Size, col.Offset) = (view.Size, view.Size * (new Vector2(0.5f) - SpriteHelper.GetPivot(sprite)));
    }

    /// <summary>
    /// Moves the whole node, not the box on it, and keeps each coordinate that is not given.
    /// </summary>
    private static void MoveTo(this ContactBox col, float? x = null, float? y = null)
    {
        var place = col.Node.Position;
        col.Node.Position = new(x ?? place.X, y ?? place.Y, place.Z);
    }

    /// <summary>
    /// Both ends count, so a line that only touches a corner meets the box.
    /// </summary>
    private static bool IsBetween(float value, float least, float most) => value >= least && value <= most;
}
