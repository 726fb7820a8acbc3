/*
 * Turns a node to an angle or by one, relative to its parent. LerpNodeAction reads LocalAngle as
 * the start at Play and writes it in each step.
 */
namespace WildFive;

/// <summary>Turns on the game's own time, whatever the speed of its runner.</summary>
public sealed class RotateAction(float end, bool isRelative, float duration, Easer? easer, LerpDirection direction)
    : LerpNodeAction<float>(end, isRelative, duration, easer, direction)
{
    protected override float Value
    {
        get => Target.LocalAngle;
        set => Target.LocalAngle = value;
    }

    /// <summary>
    /// The time passed in is dropped for Clock.Delta, so a runner that scales its steps does not
    /// change the pace.
    /// </summary>
    public override bool Update(float deltaTime) => base.Update(Clock.Delta);

    public static RotateAction Create(float end, bool isRelative, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, isRelative, duration, easer, direction);
    public static RotateAction RotateTo(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, false, duration, easer, direction);
    /// <summary>
    /// The end counts from the angle at Play.
    /// </summary>
    public static RotateAction RotateBy(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, true, duration, easer, direction);
}
