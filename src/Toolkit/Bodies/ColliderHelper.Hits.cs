using System.Numerics;

namespace WildFive;

// Which side of a moving box meets another one, and where it comes to lie. A direction names the side of the first box.
public static partial class ColliderHelper
{
    /// <summary>Where the box was at its last position, and its speed since then in units per second.</summary>
    public static void GetSweptAABB(this ContactBox col, Vector3 lastPosition, out Bounds box, out Vector2 speed)
    {
        var (left, bottom, right, top) = col.GetAABB();
        var way = col.Node.Position - lastPosition;
        box = new(left - way.X, bottom - way.Y, right - way.X, top - way.Y);
        speed = new Vector2(way.X, way.Y) / Clock.StepLength;
    }

    /// <summary>Both boxes as they were before the step. The other one's speed counts only when the first one stands.</summary>
    public static Direction GetCollisionDirection(Bounds box, Vector2 speed, Bounds other, Vector2 otherSpeed)
    {
        if (speed == Vector2.Zero)
            return otherSpeed == Vector2.Zero ? Direction.None : GetCollisionDirection(other, otherSpeed, box, speed).Reverse();
        var xGap = speed.X > 0 ? other.Left - box.Right : other.Right - box.Left;
        var yGap = speed.Y > 0 ? other.Bottom - box.Top : other.Top - box.Bottom;
        var xTime = speed.X == 0 ? float.MinValue : xGap / speed.X;
        var yTime = speed.Y == 0 ? float.MinValue : yGap / speed.Y;
        if (xTime > yTime) return (xGap > 0 ? box.Right < other.Right : box.Left <= other.Left) ? Direction.Right : Direction.Left;
        return (yGap > 0 ? box.Top < other.Top : box.Bottom <= other.Bottom) ? Direction.Up : Direction.Down;
    }

    public static Direction GetCollisionDirection(ContactBox col, Vector3 lastPos, ContactBox other, Vector3 otherLastPos)
    {
        col.GetSweptAABB(lastPos, out var box, out var speed);
        other.GetSweptAABB(otherLastPos, out var otherBox, out var otherSpeed);
        return GetCollisionDirection(box, speed, otherBox, otherSpeed);
    }

    /// <summary>A box that has come from a point to where it is now, against an obstacle that stands.</summary>
    public static Direction GetCollisionDirection(ContactBox col, ContactBox collider, Vector3 from)
    {
        var place = col.Node.Position;
        var way = place - from;
        if (way.X == 0 || way.Y == 0) return DirectionHelper.GetDirection(way.X, way.Y);
        Bounds box = col.Edges(), obstacle = collider.Edges();
        var side = way.X > 0 ? Direction.Right : Direction.Left;
        var shiftX = way.X > 0 ? obstacle.Left - box.Right : obstacle.Right - box.Left; // back to where the sides meet
        var shiftY = shiftX * way.Y / way.X;
        if (way.Y > 0) return box.Top + shiftY < obstacle.Bottom ? Direction.Up : side;
        return box.Bottom + shiftY > obstacle.Top ? Direction.Down : side;
    }

    /// <summary>The box's place with its named side against the other one.</summary>
    public static Vector3 GetCollisionPosition(ContactBox col, ContactBox collider, Direction direction, float padding) => col.Node.Position + direction switch
    {
        Direction.Left => new(collider.Right() - col.Left() + padding, 0, 0),
        Direction.Up => new(0, collider.Bottom() - col.Top() - padding, 0),
        Direction.Right => new(collider.Left() - col.Right() - padding, 0, 0),
        Direction.Down => new(0, collider.Top() - col.Bottom() + padding, 0),
        _ => Vector3.Zero,
    };

    public static Vector3 GetCollisionPosition(ContactBox col, ContactBox collider, HDirection direction, float padding) =>
        GetCollisionPosition(col, collider, direction.ToDirection(), padding);

    /// <summary>Where a box on its way from one point to another first touches an obstacle, and with which side.</summary>
    public static Vector3 GetCollisionPosition(ContactBox col, Vector3 from, Vector3 to, ContactBox collider, out Direction direction)
    {
        Bounds obstacle = col.Edges(), box = collider.Edges();
        var way = to - from;
        direction = DirectionHelper.GetDirection(way.X, way.Y);
        if (way.X == 0 && way.Y == 0) return to;
        var shiftX = way.X > 0 ? obstacle.Left - box.Right : obstacle.Right - box.Left;
        var shiftY = way.Y > 0 ? obstacle.Bottom - box.Top : obstacle.Top - box.Bottom;
        if (way.Y == 0) return to + new Vector3(shiftX, 0, 0);
        if (way.X == 0) return to + new Vector3(0, shiftY, 0);

        // At the moment the sides meet, is it still short of the top or the bottom?
        var slope = way.Y / way.X;
        var meetsFlat = way.Y > 0 ? shiftX * slope < shiftY : shiftX * slope > shiftY;
        direction = meetsFlat ? (way.Y > 0 ? Direction.Up : Direction.Down) : way.X > 0 ? Direction.Right : Direction.Left;
        return to + (meetsFlat ? new Vector3(shiftY / slope, shiftY, 0) : new Vector3(shiftX, shiftX * slope, 0));
    }
}
