/*
 * Moves a single coordinate of a node, in the world or relative to its parent. LerpNodeAction does
 * the timing and works through Value, which picks the coordinate out of the place and puts it back
 * with the helpers of NodePlaces. The static methods are named after what they fix: the axis, To
 * or By for isRelative, and Local for isLocal.
 */
namespace WildFive;

/// <summary>Moves one coordinate; the others follow whatever else moves them.</summary>
public sealed class Move1DAction(ComponentType componentType, float end, bool isRelative, bool isLocal, float duration, Easer? easer, LerpDirection direction)
    : LerpNodeAction<float>(end, isRelative, duration, easer, direction)
{
    protected override float Value
    {
        // Read once per Play as the start; for ComponentType.None it is 0.
        get => Target.GetPlace(isLocal).Get(componentType);
        // The place is read anew for each write, so what other actions did to the other
        // coordinates is kept: x set to 5 at (3, 8, 0) gives (5, 8, 0). With None the place is
        // written back as it was.
        set => Target.SetPlace(isLocal, Target.GetPlace(isLocal).With(componentType, value));
    }

    /// <summary>Without a coordinate there is nothing to do, and no end to reach.</summary>
    public override bool Update(float deltaTime) => componentType == ComponentType.None ? IsFinished() : base.Update(deltaTime);

    /// <summary>
    /// The only static method here that leaves axis and both flags to the caller, and so the only
    /// one that can be given None.
    /// </summary>
    public static Move1DAction Create(ComponentType componentType, float end, bool isRelative, bool isLocal, float duration, Easer? easer = null,
        LerpDirection direction = default) =>
        new(componentType, end, isRelative, isLocal, duration, easer, direction);

    /// <summary>
    /// World coordinate and absolute end: both flags are false.
    /// </summary>
    public static Move1DAction MoveXTo(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.X, end, false, false, duration, easer, direction);
    public static Move1DAction MoveYTo(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.Y, end, false, false, duration, easer, direction);
    public static Move1DAction MoveZTo(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.Z, end, false, false, duration, easer, direction);
    /// <summary>
    /// Here end is a distance from the coordinate at Play, not a place.
    /// </summary>
    public static Move1DAction MoveXBy(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.X, end, true, false, duration, easer, direction);
    public static Move1DAction MoveYBy(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.Y, end, true, false, duration, easer, direction);
    public static Move1DAction MoveZBy(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.Z, end, true, false, duration, easer, direction);
    /// <summary>
    /// Absolute end again, but measured in LocalPosition, so a moving parent carries the node
    /// along.
    /// </summary>
    public static Move1DAction LocalMoveXTo(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.X, end, false, true, duration, easer, direction);
    public static Move1DAction LocalMoveYTo(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.Y, end, false, true, duration, easer, direction);
    public static Move1DAction LocalMoveZTo(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.Z, end, false, true, duration, easer, direction);
    /// <summary>
    /// A distance from the local coordinate at Play; both flags are true.
    /// </summary>
    public static Move1DAction LocalMoveXBy(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.X, end, true, true, duration, easer, direction);
    public static Move1DAction LocalMoveYBy(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.Y, end, true, true, duration, easer, direction);
    public static Move1DAction LocalMoveZBy(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.Z, end, true, true, duration, easer, direction);
}
