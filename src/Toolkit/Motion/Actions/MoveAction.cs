/*
 * Moves a node to a place, or by a distance, in all three coordinates. LerpNodeAction reads Value
 * at Play as the start and writes it in each step; isLocal chooses between the world position and
 * the one relative to the parent.
 */
using System.Numerics;

namespace WildFive;

public sealed class MoveAction(Vector3 end, bool isRelative, bool isLocal, float duration, Easer? easer, LerpDirection direction)
    : LerpNodeAction<Vector3>(end, isRelative, duration, easer, direction)
{
    protected override Vector3 Value
    {
        get => Target.GetPlace(isLocal);
        // Writes the whole place, so of two such actions on one node the last to write in a step
        // wins; Move1DAction leaves the other coordinates alone.
        set => Target.SetPlace(isLocal, value);
    }

    public static MoveAction Create(Vector3 end, bool isRelative, bool isLocal, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, isRelative, isLocal, duration, easer, direction);
    public static MoveAction MoveTo(Vector3 end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, false, false, duration, easer, direction);
    public static MoveAction MoveBy(Vector3 end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, true, false, duration, easer, direction);
    public static MoveAction LocalMoveTo(Vector3 end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, false, true, duration, easer, direction);
    public static MoveAction LocalMoveBy(Vector3 end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, true, true, duration, easer, direction);
}
