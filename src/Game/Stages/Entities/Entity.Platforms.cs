using System.Numerics;

namespace WildFive;

// What it stands on carries it: it hangs below it in the scene.
public abstract partial class Entity
{
    private const float SnapDistance = 10; // how far down it looks for ground
    private const float CatchHeight = 0.2f; // a lift farther from his feet takes nobody over
    private const float LyingHeight = 0.4f, HeadRoom = 0.75f; // of one who lies; from his middle

    private Node? _transformParent; // where it hangs when nothing carries it

    public ContactBox? Platform { get; private set; }

    /// <summary>How far its figure stands beside it.</summary>
    public float FigureShift { get; set; }

    public virtual bool IsGround => Platform != null;
    public virtual bool IsAir => !IsGround;

    /// <summary>The nearest ground straight below a point. A saw may just run there.</summary>
    public bool AttachPlatform(float x, float y) => GetPlatform(new(x, y), new(x, y - SnapDistance)) is { } ground && Attach(ground);

    /// <summary>The highest thing below a span.</summary>
    public bool AttachPlatform(float x1, float x2, float y)
    {
        ContactBox? highest = null;
        var count = Contacts.In(new(x1, y - SnapDistance, x2, y), Cache.Colliders);
        for (var i = 0; i < count; i++)
            if (IsGroundFor(Cache.Colliders[i]) && (highest == null || Cache.Colliders[i].Node.Position.Y > highest.Node.Position.Y))
                highest = Cache.Colliders[i];
        return highest != null && Attach(highest);
    }

    public void AttachPlatform(ContactBox platform)
    {
        if (Platform != platform)
        {
            (Platform, MovedY) = (platform, 0); // from now on it falls only if its ground goes
            Node.Attach(platform.Node);
        }
        Node.SetPositionY(platform.Top());
    }

    /// <summary>Steps over to ground of another height.</summary>
    public virtual void ChangePlatform(ContactBox platform)
    {
        Node.TranslateY(platform.Top() - Collider.Bottom());
        AttachPlatform(platform);
    }

    public void DetachPlatform()
    {
        if (Platform == null) return;
        if (Node.Parent == Platform.Node) Node.Attach(_transformParent.OrNone());
        Platform = null;
    }

    /// <param name="isWall">Nothing that one can pass from below.</param>
    public static ContactBox? GetPlatform(Vector2 start, Vector2 end, bool isWall = false)
    {
        var count = Contacts.Along(start, end, Cache.RaycastHits);
        for (var i = 0; i < count; i++)
            if (Cache.RaycastHits[i].Box is var box && box.IsPlatform() && !(isWall && box.IsOneway())) return box;
        return null;
    }

    /// <param name="direction">The way that is to be free.</param>
    public static ContactBox? GetCollidableAndBlock(float x1, float y1, float x2, float y2, HDirection direction)
    {
        var count = Contacts.In(new(x1, y1, x2, y2), Cache.Colliders);
        for (var i = 0; i < count; i++)
            if (Blocks(Cache.Colliders[i], direction)) return Cache.Colliders[i];
        return null;
    }

    /// <summary>Lets him slide on his back until his head is at a wall. One that it would lie in throws him back.</summary>
    public void SlideOnBack(float way, float speed, HDirection direction, Callback callback)
    {
        var middle = new Vector2(Node.Position.X, Node.Position.Y + LyingHeight);
        if (GetPlatform(middle, middle + new Vector2(direction.Sign() * (way + HeadRoom), 0), isWall: true) is { } wall)
            way = (direction.IsLeft() ? middle.X - wall.Right() : wall.Left() - middle.X) - HeadRoom;
        HMoveBy(Math.Abs(way), speed, way < 0 ? direction.Reverse() : direction, callback);
    }

    /// <summary>Lets it stand elsewhere, at rest: a fall that went on would carry it off a narrow place.</summary>
    protected void StandAt(Vector3 place, CollisionHelper sides)
    {
        StopMove();
        DetachPlatform();
        Node.SetPositionXY(place.X, place.Y);
        AttachPlatform(place.X, place.Y + Configs.CollisionEps);
        sides.SetBottom(Platform);
    }

    protected static bool Blocks(ContactBox box, HDirection direction) =>
        box.Node.Get<ICollidable>() is { } sides && (direction.IsLeft() ? sides.IsCollidableRight() : sides.IsCollidableLeft());

    /// <summary>From a lift that goes down onto a catcher, and from a catcher onto a lift that goes up.</summary>
    protected bool IsTakenOver(ContactBox platform) => Platform != null && Math.Abs(platform.Top() - Collider.Bottom()) < CatchHeight
        && ((platform.Node.Get<EntityCatcher>() != null && Platform.Node.Get<IMoveable>() is { DeltaY: < 0 })
            || (Platform.Node.Get<EntityCatcher>() != null && platform.Node.Get<IMoveable>() is { DeltaY: > 0 }));

    private static bool IsGroundFor(ContactBox box) => box.Node.Get<ICollidable>()?.IsCollidableTop() == true;

    private bool Attach(ContactBox platform)
    {
        AttachPlatform(platform);
        return true;
    }
}
