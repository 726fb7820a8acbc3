using System.Numerics;

namespace WildFive;

// Contacts tell what a body meets on its own way. A press that comes to it, or a foe or a lift that takes it into a wall, is found here.
public sealed partial class CollisionHelper
{
    private const int MostGround = 8; // near a body at once
    private const float Near = 2 * Measures.CollisionPadding, Deep = Measures.CollisionEps;

    // "touched" is where the contacts found him.
    private void LeaveGround(Bounds touched)
    {
        var own = _collider.Edges();
        if (IsFree(own)) return;
        var way = FindWayOut(own);
        _owner.Node.Position += new Vector3(way, 0);
        if (way.Y > 0 && GetAdjacentPlatform() is { } floor) StepOn(floor);
        if (way.X != 0) LeanOnWall(-Math.Sign(way.X), touched);
    }

    // It may have been a wall until now, and he goes on touching it.
    private void StepOn(ContactBox floor)
    {
        Store(out _bottomCollider, floor);
        if (_leftCollider == floor) _leftCollider = null;
        if (_rightCollider == floor) _rightCollider = null;
    }

    // The shortest one to where nothing solid is. Who stands is not pressed into his floor.
    private Vector2 FindWayOut(Bounds own)
    {
        var count = Math.Min(FindGround(own, -Near), MostGround);
        Span<float> xs = stackalloc float[2 * count + 1], ys = stackalloc float[2 * count + 1]; // the last is 0: no way
        for (var i = 0; i < count; i++)
        {
            const float padding = Measures.CollisionPadding;
            var ground = Cache.Colliders[i].Edges();
            (xs[2 * i], xs[2 * i + 1]) = (ground.Left - own.Right - padding, ground.Right - own.Left + padding);
            (ys[2 * i], ys[2 * i + 1]) = (ground.Top - own.Bottom, ground.Bottom - own.Top - padding);
        }
        var (way, shortest) = (Vector2.Zero, float.MaxValue);
        foreach (var x in xs)
            foreach (var y in ys)
            {
                var length = x * x + y * y;
                if (length >= shortest || (y < 0 && _bottomCollider.Exists())) continue;
                if (IsFree(Moved(own, x, y))) (way, shortest) = (new(x, y), length);
            }
        return way;
    }

    // A wall that he touched already tells of no new contact when he goes back into it.
    private void LeanOnWall(int side, Bounds touched)
    {
        if (FindGround(Moved(_collider.Edges(), side * 2 * Near, 0), Deep) == 0) return;
        var wall = Cache.Colliders[0];
        if (!wall.Edges().Touches(touched)) return;
        if (_topCollider == wall) _topCollider = null; // he is beside it now
        SetHCollider(wall, side);
    }

    private static Bounds Moved(Bounds area, float x, float y) => new(area.Left + x, area.Bottom + y, area.Right + x, area.Top + y);

    private bool IsFree(Bounds area) => FindGround(area, Deep) == 0;

    // The solid ground that reaches that deep into an area, into the shared room.
    private int FindGround(Bounds area, float depth)
    {
        var (left, bottom, right, top) = area;
        var (found, solid) = (Cache.Colliders, 0);
        var count = Contacts.In(new(left - Near, bottom - Near, right + Near, top + Near), found, LayerMasks.DefaultOrPlatform);
        for (var i = 0; i < count; i++)
            if (area.Touches(found[i].Bounds, -depth) && found[i].IsPlatform() && !found[i].IsOneway() && !_owner.FallsThrough(found[i]))
                found[solid++] = found[i];
        return solid;
    }
}
