/*
 * Moves a body out of what it has run into, judging the side by the step last handed to
 * FixPosition. That call therefore has to come before the contacts of the same step.
 * OnTriggerEnter lets SideOf choose between the side ahead and the flat one above or below;
 * IsCollideV settles the corners. A side that the other's ICollidable does not close leaves the
 * body where it is.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Keeps bombs out of what they hit. The side follows from the way they fly, and near corners from what lies behind them.</summary>
public sealed class CollisionHandler2(ContactBox collider) : FreeBodyHandler(collider)
{
    private const float Eps = 0.01f;

    private float _collisionPadding, _deltaX, _deltaY;

    public void SetCollisionListener(ICollisionListener listener) => CollisionListener = listener;
    public void SetPadding(float padding) => _collisionPadding = padding;

    /// <summary>Remembers the motion and cancels what would go into a side.</summary>
    public void FixPosition(ref float deltaX, ref float deltaY)
    {
        if (!Enabled) return;
        (_deltaX, _deltaY) = (deltaX, deltaY);
        // The step is stored before it is cut down here, so SideOf still sees the motion that was
        // wanted.
        Cancel(ref deltaX, ref deltaY);
    }

    public void FixPosition(ref Vector3 delta) => FixPosition(ref delta.X, ref delta.Y);

    public void OnTriggerEnter(ContactBox col)
    {
        if (!Enabled || !CanMove || col.Node.Get<ICollidable>() is not { } sides) return;
        RideOn(col);
        var side = SideOf(col);
        if (!sides.CanCollideFromDirection(side)) return;
        // While one-way platforms are ignored, only something with a solid bottom can be landed
        // on.
        if (side == Direction.Down && IgnoreOneWay && !sides.IsCollidableBottom()) return;
        Body.Position = ColliderHelper.GetCollisionPosition(Collider, col, side, _collisionPadding);
        Enter(col, side);
    }

    private Direction SideOf(ContactBox col)
    {
        Bounds own = Collider.Edges(), other = col.Edges();
        var ahead = _deltaX > 0 ? Direction.Right : Direction.Left;
        if (_deltaY == 0)
        {
            // In level flight an edge within Eps of the other's top or bottom is a graze along it,
            // not a hit ahead.
            if (Math.Abs(own.Bottom - other.Top) <= Eps) return Direction.Down;
            return Math.Abs(own.Top - other.Bottom) <= Eps ? Direction.Up : ahead;
        }
        var flat = _deltaY > 0 ? Direction.Up : Direction.Down;
        if (_deltaX == 0)
        {
            if (Math.Abs(own.Right - other.Left) <= Eps) return Direction.Right;
            return Math.Abs(own.Left - other.Right) <= Eps ? Direction.Left : flat;
        }
        // Undoes the vertical step. With the bottom now at 0.8 after falling 0.5, it was at 1.3,
        // clear of a top at 1.
        var wasClear = _deltaY > 0 ? other.Bottom >= own.Top - _deltaY : other.Top <= own.Bottom - _deltaY;
        return wasClear && IsCollideV(col) ? flat : ahead;
    }

    // From the side over a corner: the rear corner of the body must not lie in the half of the other that the corner cuts off.
    private bool IsCollideV(ContactBox col)
    {
        Bounds own = Collider.Bounds, other = col.Bounds;
        // Both edges as they were before the step: any overlap in x back then means the body came
        // from straight above or below.
        float right = own.Right - _deltaX, left = own.Left - _deltaX;
        if ((right >= other.Left && right <= other.Right) || (left >= other.Left && left <= other.Right)) return true;
        if (right >= other.Left && left <= other.Right) return true;
        var fromLeft = right < other.Left;
        float near = fromLeft ? other.Left : other.Right, far = fromLeft ? other.Right : other.Left;
        float rearX = fromLeft ? own.Right : own.Left;
        var falls = _deltaY < 0;
        float rearY = falls ? own.Top : own.Bottom, deep = falls ? other.Bottom : other.Top, met = falls ? other.Top : other.Bottom;
        // Falling rightwards onto a box from (0, 0) to (2, 2), the triangle is (0, 0), (0, 2), (2,
        // 2). A rear corner at (0.2, 1.5) lies within, so the side was hit; at (0.5, 2.5) it lies
        // outside, so the body lands on top.
        return !PointInTriangle(new(rearX, rearY), new(near, deep), new(near, met), new(far, met));
    }

    private static bool PointInTriangle(Vector2 point, Vector2 a, Vector2 b, Vector2 c)
    {
        // Inside means on the same hand of all three edges, whichever way round the corners are
        // given.
        bool first = Sign(point, a, b) < 0, second = Sign(point, b, c) < 0, third = Sign(point, c, a) < 0;
        return first == second && second == third;
    }

    private static float Sign(Vector2 p, Vector2 a, Vector2 b) => (p.X - b.X) * (a.Y - b.Y) - (a.X - b.X) * (p.Y - b.Y);
}
