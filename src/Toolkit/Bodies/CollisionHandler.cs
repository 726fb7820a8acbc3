/*
 * Judges each contact by how far the body moved between the last two calls of OnUpdate, so that
 * has to run regularly for the sides to be right. OnTriggerEnter picks a side, asks the other's
 * ICollidable whether it is solid there, moves the body against it and only then enters the
 * contact; OnTriggerExit takes it back.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The plainest keeper: a contact belongs to the nearest side that faces the way of the body.</summary>
public sealed class CollisionHandler : FreeBodyHandler
{
    private Vector3 _lastPos, _deltaPos;

    public CollisionHandler(ContactBox collider, ICollisionListener? listener) : base(collider)
    {
        CollisionListener = listener;
        _lastPos = Body.Position;
    }

    public void OnUpdate()
    {
        if (!Enabled) return;
        _deltaPos = Body.Position - _lastPos;
        _lastPos = Body.Position;
    }

    public void OnTriggerEnter(ContactBox col)
    {
        if (!Enabled || col.Node.Get<ICollidable>() is not { } sides) return;
        // Tops closer than the padding count as level. Without this case a body walking along
        // could be stopped by the side of the next piece.
        if (BottomSide.Exists() && _deltaPos.Y == 0 && Math.Abs(col.Top() - BottomSide.Top()) < Measures.CollisionPadding)
        {
            Meet(col, Direction.Down); // the next piece of the same floor
            return;
        }
        var side = ToDirection(Collider.GetClosestSide(col, SidesBehind()));
        if (!sides.CanCollideFromDirection(side)) return;
        // Sideways a gap of the padding remains; above and below the edges meet exactly.
        Body.Position = ColliderHelper.GetCollisionPosition(Collider, col, side, side.IsHorizontal() ? Measures.CollisionPadding : 0);
        Enter(col, side);
    }

    public override void OnTriggerExit(ContactBox col)
    {
        if (!Enabled) return;
        if (BottomSide == col) Collider.SnapTop(col, Measures.CollisionPadding);
        Leave(col);
    }

    /// <summary>
    /// Moving right and down gives Left and Top, the trailing sides; an axis without motion adds
    /// nothing.
    /// </summary>
    private CollisionSide SidesBehind()
    {
        var sides = CollisionSide.None;
        if (_deltaPos.X != 0) sides |= _deltaPos.X > 0 ? CollisionSide.Left : CollisionSide.Right;
        if (_deltaPos.Y != 0) sides |= _deltaPos.Y > 0 ? CollisionSide.Bottom : CollisionSide.Top;
        return sides;
    }

    private static Direction ToDirection(CollisionSide side) => side switch
    {
        CollisionSide.Left => Direction.Left,
        CollisionSide.Right => Direction.Right,
        CollisionSide.Top => Direction.Up,
        _ => Direction.Down,
    };
}
