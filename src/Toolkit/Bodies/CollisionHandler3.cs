using System.Numerics;

namespace WildFive;

/// <summary>Keeps pickups and birds out of what they hit. The side follows from where both were a step ago.</summary>
public sealed class CollisionHandler3 : FreeBodyHandler
{
    private const float JustMade = 0.03f; // s in which there is no last step to judge by
    private const float DeepestHit = 1;   // units; no step leads farther into something

    private Vector3 _lastPos;
    private float _lifeTime; // s

    public CollisionHandler3(ContactBox collider) : base(collider) => Reset();

    public float CollisionPadding { private get; set; }

    public void Reset() => (_lastPos, _lifeTime) = (Body.Position, 0);

    /// <summary>At the end of each update, of a frame or of a step.</summary>
    public void LateUpdate()
    {
        _lifeTime += Clock.Delta;
        _lastPos = Body.Position;
    }

    public void FixMovement(ref Vector3 delta) => Cancel(ref delta.X, ref delta.Y);

    public void OnTriggerEnter(ContactBox col)
    {
        if (!Enabled || !CanMove || col.Node.Get<ICollidable>() is not { } sides || (IgnoreOneWay && col.IsOnewayPlatform())) return;
        RideOn(col);
        var otherLastPos = col.Node.Get<IMovedBody>()?.LastPosition ?? col.Node.Position;
        var side = Collider.IsHOutside(col) ? SideTowards(col) : ColliderHelper.GetCollisionDirection(Collider, _lastPos, col, otherLastPos);
        if (side == Direction.None && _lifeTime <= JustMade) side = ShallowSide(col); // it has not moved yet
        if (!sides.CanCollideFromDirection(side)) return;
        var place = ColliderHelper.GetCollisionPosition(Collider, col, side, CollisionPadding);
        if (_lifeTime <= JustMade || Vector3.Distance(place, Body.Position) > DeepestHit) // water can catch up with what still rises
        {
            side = ShallowSide(col);
            place = ColliderHelper.GetCollisionPosition(Collider, col, side, CollisionPadding);
        }
        Body.Position = place;
        Enter(col, side);
    }

    // Who falls past an edge that he all but touches does not come to lie on it.
    private Direction SideTowards(ContactBox col) => Collider.Left() > col.Right() ? Direction.Left : Direction.Right;

    // What was dropped inside something leaves by the nearest way.
    private Direction ShallowSide(ContactBox col)
    {
        var way = new Vector2(Body.Position.X, Body.Position.Y) - col.Bounds.Centre;
        if (col.Width() - 2 * Math.Abs(way.X) < col.Height() - 2 * Math.Abs(way.Y)) return way.X > 0 ? Direction.Left : Direction.Right;
        return way.Y < 0 ? Direction.Up : Direction.Down;
    }
}
