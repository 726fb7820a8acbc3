/*
 * Finds the platforms one jump away from a given one, and the places to take off from.
 * FindNeighbours gathers the solid things around and passes each possible goal to FindSpots, which
 * works out a stretch of take-off places for either side, adds a step over the edge where it fits,
 * and has Sample try the stretch. The working values are static and overwritten by each search, so
 * only one may run at a time.
 */
using System.Numerics;

namespace WildFive;

// Trying out jumps: the arc is walked in steps of half the body, and at each the body must have room.
public static partial class PathHelper
{
    private const int MaxSpot = 100, UpMaxPoint = 30, DownMaxPoint = 60;
    private const float AreaH = 5 * Configs.TileWidth, AreaV = 10 * Configs.TileHeight; // around a platform

    private static readonly FixedList<float> LeftSpots = new(MaxSpot), RightSpots = new(MaxSpot);
    private static readonly float[] UpXs = new float[UpMaxPoint], UpYs = new float[UpMaxPoint], DownXs = new float[DownMaxPoint],
        DownYs = new float[DownMaxPoint];

    private static int _colliderCount;       // of the solid things around
    private static ContactBox _platform = null!, _neighbour = null!; // from where and where to
    private static Bounds _from, _to, _body; // of the two, and of the body seen from its place
    private static Parabola2 _parabola = null!;

    private static float StepX => _body.Width / 2;
    private static float StepY => _body.Height / 2;

    private static ColliderNode[] FindNeighbours(ContactBox platform, ContactBox entity, Parabola2 parabola)
    {
        (_platform, _parabola, _from) = (platform, parabola, platform.Edges());
        _body = Bounds.Around(entity.Offset, new(entity.Width(), entity.Height()));
        var area = new Bounds(_from.Left - AreaH, _from.Bottom - AreaV, _from.Right + AreaH, _from.Top + parabola.Height + _body.Height);
        var found = Contacts.In(area, Cache.Colliders, LayerMasks.DefaultOrPlatform);
        // Colliders2 and Collidables are filled under one index, so entry i of both is the same
        // thing; the blocking tests rely on it.
        _colliderCount = 0;
        for (var i = 0; i < found && _colliderCount < Cache.MaxCapacity; i++)
            if (Cache.Colliders[i].Node.Get<ICollidable>() is { } sides)
                (Cache.Colliders2[_colliderCount], Cache.Collidables[_colliderCount++]) = (Cache.Colliders[i], sides);

        var nodes = new List<ColliderNode>();
        // Chests and things that are not static are no goal, but they stay in the arrays and can
        // still block an arc.
        for (var i = 0; i < _colliderCount; i++)
            if (Cache.Colliders2[i] is var box && box != platform && box.Node.Get<Chest>() == null && box.IsStatic() && box.IsStandable()
                && FindSpots(box) is { } node) nodes.Add(node);
        return [.. nodes];
    }

    private static ColliderNode? FindSpots(ContactBox neighbour)
    {
        (_neighbour, _to) = (neighbour, neighbour.Edges());
        // The arc must rise above the goal: from a top at 1 with height 3, a goal at 4 is already
        // out.
        if (_to.Top >= _from.Top + _parabola.Height) return null;
        FindSpots(HDirection.Left, LeftSpots);
        FindSpots(HDirection.Right, RightSpots);
        return LeftSpots.Count + RightSpots.Count == 0 ? null : new(neighbour, SpotsOf(LeftSpots), SpotsOf(RightSpots));
    }

    /// <summary>
    /// The two lists are refilled for the next neighbour, so the node gets an array, or null for a
    /// side without places.
    /// </summary>
    private static float[]? SpotsOf(FixedList<float> spots) => spots.Count == 0 ? null : spots.ToArray();

    // Written for a jump to the right; to the left everything is mirrored by the sign.
    private static void FindSpots(HDirection direction, FixedList<float> spots)
    {
        spots.Clear();
        var side = direction.Sign();
        var (fromNear, fromFar) = side > 0 ? (_from.Left, _from.Right) : (-_from.Right, -_from.Left);
        var (toNear, toFar) = side > 0 ? (_to.Left, _to.Right) : (-_to.Right, -_to.Left);
        float start, length;
        // The goal reaches farther ahead. From 0 to 10 onto 12 to 20 with a level arc of 4, the
        // far edge lands at 14, 2 past the near end, so take-offs run from 8 to 10. If the far
        // edge overshoots, start first moves back.
        if (fromFar < toFar)
        {
            if (_from.Top > _to.Top) FindDropOff(direction, spots);
            var landing = Landing(fromFar);
            // A drop-off found above stays in the list on this return and the next.
            if (landing < toNear) return;
            start = fromFar - Math.Max(landing - toFar, 0);
            if (start < fromNear) return;
            length = Math.Min(start - fromNear, Landing(start) - toNear);
            start -= length; // from here on ahead
        }
        else if (_from.Top < _to.Top)
        {
            // The goal is higher and reaches no farther. From 0 to 20 onto 8 to 12, landing 3
            // ahead, take-offs run from 5 to 9.
            var landing = Landing(fromNear);
            if (landing > toFar) return;
            start = fromNear + Math.Max(toNear - landing, 0);
            if (start > fromFar) return;
            length = Math.Min(fromFar - start, toFar - Landing(start));
        }
        else return;
        // Places must ascend, and the drop-off lies outside the edge: it goes before the stretch
        // on the left, after it on the right. NaN means none.
        var dropOff = spots.Count > 0 ? spots[0] : float.NaN;
        spots.Clear();
        if (side < 0 && !float.IsNaN(dropOff)) spots.Add(dropOff);
        Sample(side > 0 ? start : -start - length, length, direction, spots);
        if (side > 0 && !float.IsNaN(dropOff)) spots.Add(dropOff);

        float Landing(float x) => side * _parabola.GetX(new Vector2(side * x, _from.Top), direction, true, _to.Top);
    }

    // Stepping over the edge, where the other one reaches farther out and lies lower.
    private static void FindDropOff(HDirection direction, FixedList<float> spots)
    {
        var edge = direction.IsLeft() ? _from.Left : _from.Right;
        // Half a body and the padding beyond the edge, as IsBlockedFalling does not spare the
        // platform that is left.
        var start = edge + direction.Sign() * (Configs.CollisionPadding + _body.Width / 2);
        var end = _parabola.GetX(new Vector2(start, _from.Top), direction, false, _to.Top);
        if (end < _to.Left || end > _to.Right) return;
        var isClear = true;
        _parabola.TraverseDown(end - start, _to.Top - _from.Top, StepX, StepY, false,
            (x, y) => isClear = !IsBlockedFalling(start + x, _from.Top + y, throughOneway: true));
        if (isClear) spots.Add(start);
    }

    private static void Sample(float start, float length, HDirection direction, FixedList<float> spots)
    {
        if (length <= 0) return;
        // Both tops are fixed, so the arc has one shape along the stretch; its points are found
        // once, as offsets from the take-off going up and from the peak going down.
        var landing = _parabola.GetX(new Vector2(start, _from.Top), direction, true, _to.Top);
        var ups = _parabola.TraverseUp(direction, StepX, StepY, false, UpXs, UpYs);
        var downs = _parabola.TraverseDown(landing - start - direction.Sign() * _parabola.Distance / 2, _to.Top - _from.Top - _parabola.Height,
            StepX, StepY, false, DownXs, DownYs);
        // About one try per body width, both ends included: 8 to 10 with width 1 gives 8, 9 and
        // 10. Up to half a width rounds to 0, and only the middle is tried.
        var steps = (int)MathF.Round(length / _body.Width);
        if (steps == 0) Try(start + length / 2);
        for (var i = 0; steps > 0 && i <= steps; i++) Try(start + length * i / steps);

        void Try(float x)
        {
            for (var i = 0; i < ups; i++)
                if (IsBlockedRising(x + UpXs[i], _from.Top + UpYs[i])) return;
            var top = x + direction.Sign() * _parabola.Distance / 2;
            for (var i = 0; i < downs; i++)
                if (IsBlockedFalling(top + DownXs[i], _from.Top + _parabola.Height + DownYs[i])) return;
            spots.Add(x);
        }
    }

    private static bool IsBlockedRising(float x, float y)
    {
        // The platform he leaves is spared, but the goal is not: if its underside is solid, he
        // cannot rise through it.
        for (var i = 0; i < _colliderCount; i++)
            if (Cache.Colliders2[i] != _platform && Cache.Collidables[i].IsCollidableBottom() && Meets(i, x, y)) return true;
        return false;
    }

    // One falls onto a one-way platform only from above.
    private static bool IsBlockedFalling(float x, float y, bool throughOneway = false)
    {
        for (var i = 0; i < _colliderCount; i++)
        {
            var box = Cache.Colliders2[i];
            if (box == _neighbour || !Cache.Collidables[i].IsCollidableTop() || !Meets(i, x, y)) continue;
            // A one-way platform blocks only if its top is no higher than the body's upper edge:
            // with that at 2, a top at 1.5 blocks and one at 2.2 does not.
            if (!box.IsOneway() || (!throughOneway && box.Top() <= y + _body.Top)) return true;
        }
        return false;
    }

    private static bool Meets(int index, float x, float y) =>
        Cache.Colliders2[index].IsOverlap(x + _body.Left, y + _body.Bottom, x + _body.Right, y + _body.Top);
}
