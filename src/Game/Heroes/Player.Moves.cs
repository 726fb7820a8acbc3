/*
 * Passes the movements that the states ask for on to _moveHelper, filling in the hero's own
 * speeds, heights and direction. The rest answers questions about his surroundings from Platform
 * and from searches for contact boxes: how high he is, whether a step would drop him, and whether
 * there is room to run or slide. The searches along a line leave their hits in the shared
 * Cache.RaycastHits, so these must be read before another such search is made.
 */
using System.Numerics;

namespace WildFive;

// How his states move him, and what they ask about the ground around him.
public partial class Player
{
    private const float FarDown = 1000;

    public float JumpHeight { set => _moveHelper.JumpHeight = value; }
    public float JumpSpeed { set => _moveHelper.JumpSpeed = value; }
    public float MoveSpeed => _moveHelper.Finished ? 0 : _moveHelper.Speed;

    public HDirection MoveDirection
    {
        get => _moveHelper.HDirection;
        set => _moveHelper.HDirection = value;
    }

    /// <summary>Over the ground below him; endless over none.</summary>
    public float Height
    {
        get
        {
            if (IsGround) return 0;
            // Starts just below his collider, so that the search doesn't begin inside him.
            var (x, y) = (Collider.Bounds.Centre.X, Collider.Bounds.Bottom - Configs.CollisionEps);
            var count = Contacts.Along(new(x, y), new(x, y - FarDown), Cache.RaycastHits);
            // The first hit with a top to stand on decides, so the order of the hits matters. With
            // his node at y 5 and that top at 2 the height is 3; boxes without such a top are
            // passed over.
            for (var i = 0; i < count; i++)
                if (Cache.RaycastHits[i].Box.Node.Get<ICollidable>()?.IsCollidableTop() == true) return Node.Position.Y - Cache.RaycastHits[i].Box.Top();
            return float.MaxValue;
        }
    }

    public override void StopMove() => _moveHelper.Stop();
    public void Walk(float speed) => _moveHelper.HMove(speed, Direction);
    public override void HMoveBy(float delta, float speed, HDirection direction, Callback? callback = null) =>
        _moveHelper.HMoveBy(delta, speed, direction, callback);
    public void HMoveBy(AnimationCurveData curveData, HDirection direction, Callback? callback = null) => _moveHelper.HMoveBy(curveData, direction, callback);

    public void HMoveTo(float endX, float speed, Callback? callback)
    {
        // From x 4 to endX 1 the way is -3: he turns left and moves by 3, since the helper takes a
        // length and a direction apart.
        var way = endX - Node.Position.X;
        Direction = way.ToHDirection();
        HMoveBy(Math.Abs(way), speed, way.ToHDirection(), callback);
    }

    public void DMoveDown(float angle, float speed, float acc, HDirection direction) => _moveHelper.DMoveDown(angle, speed, acc, direction);
    public void DMoveUp(float angle, float speed, float acc, HDirection direction) => _moveHelper.DMoveUp(angle, speed, acc, direction);
    public void MoveForward(MoveData data) => DMoveDown(data.Angle, data.Speed, data.Acc, Direction);
    public void MoveBackward(MoveData data) => DMoveUp(data.Angle, data.Speed, data.Acc, OppositeDirection);

    public void JumpUp(float height) => JumpUp(height, _jumpSpeed, doubleJump: false);

    /// <summary>A double jump begins high up on the same arc.</summary>
    public void JumpUp(float height, float speed, bool doubleJump)
    {
        // The fourth value is how far up the arc he begins: for height 5 and DoubleJumpTop 2 it is
        // 3, which leaves 2 to rise.
        if (doubleJump) _moveHelper.JumpUp(height, _moveSpeed, speed, height - Config.DoubleJumpTop, ControlDirection);
        else _moveHelper.JumpUp(height, _moveSpeed, speed, ControlDirection);
    }

    public void JumpUp(float height, float speedX, float speedY, HDirection direction) => _moveHelper.JumpUp(height, speedX, speedY, direction);

    /// <param name="top">How far he rises over the higher end.</param>
    public void JumpUp(Vector3 endPos, float speedX, float top)
    {
        var start = Node.Position;
        var distance = Parabola2.GetDistance(new(start.X, start.Y), new(endPos.X, endPos.Y), top, 0.01f);
        Direction = (endPos.X - start.X).ToHDirection();
        // Measured from the lower end to the peak. From y 1 to y 3 with top 0.5 it is 2.5, and he
        // rises all of it. From y 3 to y 1 it is 2.5 too, but he rises only 0.5 and falls the
        // rest.
        var height = Math.Abs(endPos.Y - start.Y) + top;
        _moveHelper.JumpUp2(distance, height, endPos.Y > start.Y ? height : top, speedX, (endPos.X - start.X).ToHDirection());
    }

    public void JumpDown() => JumpDown(_jumpHeight, _moveSpeed, _jumpSpeed, ControlDirection);
    public void JumpDown(float height, float speedX, float speedY, HDirection direction) => _moveHelper.JumpDown(height, speedX, speedY, direction);

    /// <summary>Whether a step forward would carry him off the ground.</summary>
    public bool WillFall(float distance)
    {
        // Without a platform under him there is no edge to step over.
        if (Platform is not { } platform) return false;
        var (x, y, half) = (Node.Position.X, Node.Position.Y, Collider.Width() / 2);
        var isLeft = Direction.IsLeft();
        var edge = isLeft ? platform.Left() : platform.Right();
        // He falls only when his whole width is past the edge. Facing right with the edge at 10
        // and half a width of 0.5, his middle may come up to 10.5.
        if (isLeft ? x - distance > edge - half : x + distance < edge + half) return false;
        var beside = edge + (isLeft ? -Configs.CollisionEps : Configs.CollisionEps);
        // Another platform that begins right beside the edge, from just under his feet up to his
        // height, would catch or stop him, so that is no fall.
        return GetPlatform(new(beside, y - 0.1f), new(beside, y + Collider.Height())) == null;
    }

    public bool IsOverlap(Node owner, DetectRange range)
    {
        var (x1, y1, x2, y2) = range.GetAABB(owner);
        return IsOverlap(x1, y1, x2, y2);
    }

    public bool IsOverlap(Node owner, AttackRange range)
    {
        var (x1, y1, x2, y2) = range.GetAABB(owner);
        return IsOverlap(x1, y1, x2, y2);
    }

    /// <summary>Not against a wall.</summary>
    public bool CanRun()
    {
        if (!RunEnabled) return false;
        var (left, bottom, right, top) = Collider.Edges();
        // The space searched is as wide as he is and begins just beside him. Its bottom is raised
        // a little so that the ground he stands on doesn't count as a wall.
        var (eps, width) = (Configs.CollisionEps, right - left);
        return Direction.IsLeft()
            ? GetCollidableAndBlock(left - eps - width, bottom + eps, left - eps, top, HDirection.Left) == null
            : GetCollidableAndBlock(right + eps, bottom + eps, right + eps + width, top, HDirection.Right) == null;
    }

    /// <summary>Shortens a way that would end in a wall or over the edge, so that a margin is left. False, when it is short enough.</summary>
    public bool FixDeltaX(ref float deltaX, HDirection direction, float margin)
    {
        // Without a platform there is no edge to measure, and deltaX stays as it was.
        if (Platform is not { } platform) return false;
        var (left, bottom, right, top) = Collider.Edges();
        var (isLeft, reach) = (direction.IsLeft(), deltaX + margin);
        var room = isLeft ? left - platform.Left() : platform.Right() - right;
        // The search ends at the platform's edge or at the full reach, whichever is nearer, as
        // walls beyond don't matter.
        var (from, to) = isLeft ? (left - Configs.CollisionEps, left - Math.Min(reach, room)) : (right + Configs.CollisionEps, right + Math.Min(reach, room));
        var count = Contacts.Along(new(from, bottom + Configs.CollisionEps), new(to, top), Cache.RaycastHits);
        // NaN stands for nothing in the way. With his right edge at 5, the platform's at 8, deltaX
        // 4 and margin 0.5, the reach is 4.5 and the room 3, so the edge limits him.
        var gap = room <= reach ? room : float.NaN;
        for (var i = 0; i < count; i++)
        {
            var wall = Cache.RaycastHits[i].Box;
            if (!Blocks(wall, direction)) continue;
            // A wall is found within the searched way, so it replaces the edge. With a wall at 7
            // in that example the gap is 2 and deltaX becomes 1.5, less the small epsilon.
            gap = isLeft ? left - wall.Right() : wall.Left() - right;
            break;
        }
        if (float.IsNaN(gap)) return false;
        deltaX = gap - margin - Configs.CollisionEps;
        return true;
    }

    /// <summary>A wall at the end of his platform that stops him alone. The caller takes it away.</summary>
    public Node? AddBlocker()
    {
        // Null in the air: there is nothing to put a blocker on, and the caller has nothing to
        // take away.
        if (Platform is not { } platform) return null;
        var blocker = Templates.PlayerBlocker.Create(platform.Node, platform.Node.Position);
        blocker.Get<PlayerBlocker>()!.Construct(platform, OppositeDirection);
        return blocker;
    }
}
