/*
 * Answers where the hero is in relation to the enemy and how much room it has to walk. The walking
 * methods start from the platform's ends, drawn in by CollisionEps, and let GetNearestObstacle
 * shorten the way; FindWall serves the plain wall checks. Both searches fill the shared
 * Cache.Colliders, so its content holds only until the next search. PlatformLeft, PlatformRight,
 * GetMinX and GetMaxX need a Platform, whereas GetMaxDistance and GetDistanceToPlatformBorder have
 * an answer without one.
 */
namespace WildFive;

// Where the hero is, and how far it can walk.
public abstract partial class Enemy
{
    private const float Edge = Configs.TileWidth / 3; // of the picture

    public float PlatformLeft => Platform!.Left() + Configs.CollisionEps;
    public float PlatformRight => Platform!.Right() - Configs.CollisionEps;
    public bool IsPlayerOnSamePlatform => Platform != null && Player.Platform == Platform;
    public bool IsOutOfActiveWindow => MainGame.IsOutOfEnemyActiveWindow(Collider);

    /// <summary>More of it than a hat or its horns.</summary>
    public bool IsInSight => CameraManager.IsInCamera(Collider, Edge, Edge);

    public bool IsInNormalWindow => MainGame.IsInEnemyNormalWindow(Collider);
    public float DistanceToPlatformBorder => GetDistanceToPlatformBorder(Direction);

    public virtual bool IsPlayerInDetectRange(DetectRange range) => Player.Visible && Player.IsOverlap(Node, range);
    public bool IsPlayerInAttackRange(AttackRange range) => Player.Visible && Player.IsOverlap(Node, range);

    /// <summary>Whether somebody else reaches it.</summary>
    public bool IsOverlap(Node attacker, AttackRange range)
    {
        var (x1, y1, x2, y2) = range.GetAABB(attacker);
        return IsOverlap(x1, y1, x2, y2);
    }

    public void SetDirectionToPlayer()
    {
        var way = Player.Node.Position.X - Node.Position.X;
        // With the hero exactly above or below, it keeps the way it faces.
        if (way != 0) SetDirection(right: way > 0);
    }

    /// <summary>0 without a platform.</summary>
    public float GetDistanceToPlatformBorder(HDirection direction) => Platform is not { } platform ? 0
        : direction.IsLeft() ? Collider.Left() - platform.Left() : platform.Right() - Collider.Right();

    /// <summary>The first thing in a strip beside it that it can't walk through.</summary>
    public ContactBox? GetNearestObstacle(float x1, float x2)
    {
        var own = Collider.Edges();
        // Min and Max accept the ends in either order, and the raised bottom keeps the strip off
        // the ground at its feet.
        var area = new Bounds(Math.Min(x1, x2), own.Bottom + Configs.CollisionEps, Math.Max(x1, x2), own.Top);
        var count = Contacts.In(area, Cache.Colliders, LayerMasks.DefaultOrPlatform);
        for (var i = 0; i < count; i++)
        {
            var box = Cache.Colliders[i];
            if (box == Collider || box == Platform) continue;
            if (box.IsPlatform() ? !box.IsOnewayPlatform() : box.IsObstacle()) return box;
            // The difference keeps its sign: callers pass the near end first, so a way to the left
            // from 5 to 3 gives -2.
            if (box.IsBlock() && box.Stops(x2 - x1)) return box;
        }
        return null;
    }

    /// <summary>How far it can walk on its platform; not above 0 when it can't.</summary>
    public float GetMaxDistance(HDirection direction, float distance)
    {
        if (Platform == null) return -1;
        if (direction.IsLeft())
        {
            var left = Collider.Left();
            // Already beyond the inner limit, so it gets the same -1 as without a platform.
            if (left < PlatformLeft) return -1;
            var target = Math.Max(left - distance, PlatformLeft);
            // With left at 10, a distance of 4 and PlatformLeft at 7, the target is 7 and the
            // result 3. A wall whose right side is at 8 leaves 2 less the padding, and one nearer
            // than the padding gives a result below 0.
            return left - (GetNearestObstacle(left - Configs.CollisionEps, target) is { } wall ? wall.Right() + Configs.CollisionPadding : target);
        }
        var right = Collider.Right();
        if (right > PlatformRight) return -1;
        var end = Math.Min(right + distance, PlatformRight);
        return (GetNearestObstacle(right + Configs.CollisionEps, end) is { } barrier ? barrier.Left() - Configs.CollisionPadding : end) - right;
    }

    /// <summary>The place farthest to the left that it can reach on its platform.</summary>
    public float GetMinX()
    {
        var (left, limit) = (Collider.Left(), PlatformLeft);
        if (GetNearestObstacle(left - Configs.CollisionEps, limit) is { } wall) limit = wall.Right() + Configs.CollisionPadding;
        // Turns a limit for the box's left side into one for the node: limit 7, node at 10.5 and
        // left side at 10 give 7.5.
        return limit + Node.Position.X - left;
    }

    public float GetMaxX()
    {
        var (right, limit) = (Collider.Right(), PlatformRight);
        if (GetNearestObstacle(right + Configs.CollisionEps, limit) is { } wall) limit = wall.Left() - Configs.CollisionPadding;
        // The same for the right side: limit 20, right side at 11 and node at 10.5 give 19.5.
        return limit - (right - Node.Position.X);
    }

    /// <summary>Whether a wall stands so near before it.</summary>
    public bool IsCollidePlatform(HDirection direction, float distance)
    {
        var own = Collider.Edges();
        // The strip reaches down to the feet, so its own platform is left out, lest the ground
        // count as a wall.
        return FindWall(direction.IsLeft() ? own with { Left = own.Left - distance, Right = own.Left }
            : own with { Left = own.Right, Right = own.Right + distance }, except: Platform) != null;
    }

    /// <summary>A wall in which it is stuck.</summary>
    public ContactBox? GetOverlapPlatform()
    {
        var own = Collider.Edges();
        // No platform is excepted here; raising the bottom by CollisionEps keeps out a floor that
        // it merely stands on.
        return FindWall(own with { Bottom = own.Bottom + Configs.CollisionEps }, except: null);
    }

    private static ContactBox? FindWall(Bounds area, ContactBox? except)
    {
        var count = Contacts.In(area, Cache.Colliders, LayerMasks.DefaultOrPlatform);
        for (var i = 0; i < count; i++)
            if (Cache.Colliders[i] is var box && box != except && box.IsPlatform() && !box.IsOnewayPlatform()) return box;
        return null;
    }
}
