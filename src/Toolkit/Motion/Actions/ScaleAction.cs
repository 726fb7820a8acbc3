/*
 * Changes the scale of a node over time: LerpNodeAction takes the start from Value at Play and
 * writes each step back through it.
 */
using System.Numerics;

namespace WildFive;

public sealed class ScaleAction(Vector2 end, bool isRelative, float duration, Easer? easer, LerpDirection direction)
    : LerpNodeAction<Vector2>(end, isRelative, duration, easer, direction)
{
    protected override Vector2 Value
    {
        get => Target.Scale;
        set => Target.Scale = value;
    }

    public static ScaleAction Create(Vector2 end, bool isRelative, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, isRelative, duration, easer, direction);
    public static ScaleAction ScaleTo(Vector2 end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, false, duration, easer, direction);
    /// <summary>
    /// The end is relative to the scale at Play, and x and y may differ as it is a Vector2.
    /// </summary>
    public static ScaleAction ScaleBy(Vector2 end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, true, duration, easer, direction);
}
