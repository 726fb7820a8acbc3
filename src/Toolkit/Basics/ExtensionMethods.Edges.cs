using System.Numerics;

namespace WildFive;

// Through which edge another box came in.
public static partial class ExtensionMethods
{
    public static bool IsNone(this Edge edge) => edge == Edge.None;

    /// <summary>Whether the other one, which has moved by (dx, dy), came in from above.</summary>
    public static bool IsCollideTop(this ContactBox col, ContactBox other, float otherDeltaX, float otherDeltaY) =>
        CameAlong(col, other, otherDeltaX, (col.Top() - other.Bottom()) * otherDeltaX / otherDeltaY);

    public static bool IsCollideBottom(this ContactBox col, ContactBox other, float otherDeltaX, float otherDeltaY) =>
        CameAlong(col, other, otherDeltaX, (other.Top() - col.Bottom()) * otherDeltaX / otherDeltaY);

    /// <summary>Both boxes with the places they had before.</summary>
    public static Edge GetCollisionEdge(ContactBox collider, Vector3 colliderLastPos, ContactBox other, Vector3 otherLastPos)
    {
        Bounds own = collider.GetAABB(), foe = other.GetAABB();
        if (Math.Abs(foe.Bottom - own.Top) <= Measures.CollisionEps) return Edge.Top;
        Bounds ownBefore = Back(own, collider, colliderLastPos), foeBefore = Back(foe, other, otherLastPos);
        if (ownBefore.Left > foeBefore.Right) return Nearest(Edge.Left, foe.Right - own.Left);
        if (foeBefore.Left > ownBefore.Right) return Nearest(Edge.Right, own.Right - foe.Left);
        return ownBefore.Top < foeBefore.Bottom ? Edge.Top : Edge.Bottom;

        // He came from the side, and from above or below as well: what he is in less deep is where he came through.
        Edge Nearest(Edge side, float depth)
        {
            if (ownBefore.Top < foeBefore.Bottom) return depth <= own.Top - foe.Bottom ? Edge.Top : side;
            if (ownBefore.Bottom <= foeBefore.Top) return side;
            return depth <= foe.Top - own.Bottom ? Edge.Bottom : side;
        }
    }

    private static Bounds Back(Bounds box, ContactBox col, Vector3 lastPos)
    {
        var way = col.Node.Position - lastPos;
        return new(box.Left - way.X, box.Bottom - way.Y, box.Right - way.X, box.Top - way.Y);
    }

    private static bool CameAlong(ContactBox col, ContactBox other, float dx, float shift)
    {
        if (col.Left() <= other.Right() - dx && col.Right() >= other.Left() - dx) return true;
        return dx > 0 ? other.Right() + shift < col.Left() : col.Right() < other.Left() + shift;
    }
}
