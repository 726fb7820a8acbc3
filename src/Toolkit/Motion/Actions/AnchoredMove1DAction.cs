/*
 * Gives the interpolation of its base class a single number to work on: the X or Y of a widget's
 * Place. ActionScript calls Play once and then Update each frame until that returns true. The axis
 * is checked in Update and the kind of target in Play, so Value itself has to put up with a wrong
 * target.
 */
namespace WildFive;

/// <summary>Moves one coordinate of a widget against its anchor.</summary>
public sealed class AnchoredMove1DAction(ComponentType componentType, float end, bool isRelative, float duration, Easer? easer, LerpDirection direction)
    : LerpNodeAction<float>(end, isRelative, duration, easer, direction)
{
    protected override float Value
    {
        // Anything but X is read as Y here and in the setter; Update keeps other components from
        // taking a step.
        get => Target is Widget widget ? (componentType == ComponentType.X ? widget.Place.X : widget.Place.Y) : 0;
        set
        {
            if (Target is not Widget widget) return;
            // Only one coordinate is replaced, so what moves the other one in the meantime is
            // kept.
            widget.Place = componentType == ComponentType.X ? widget.Place with { X = value } : widget.Place with { Y = value };
        }
    }

    public override void Play(Node target)
    {
        base.Play(target);
        // For a target of another kind, Value reads 0 and drops what is written, so the run is
        // given up with a warning.
        if (target is Widget) return;
        Log.Warning($"{nameof(Widget)} required!");
        GiveUp();
    }

    /// <summary>A widget has only two coordinates; for another one there is no end to reach.</summary>
    public override bool Update(float deltaTime) => componentType is ComponentType.X or ComponentType.Y ? base.Update(deltaTime) : IsFinished();

    public static AnchoredMove1DAction Create(ComponentType componentType, float end, bool isRelative, float duration, Easer? easer = null,
        LerpDirection direction = default) =>
        new(componentType, end, isRelative, duration, easer, direction);

    /// <summary>
    /// The four shortcuts fix the axis and isRelative, which is false for To and true for By.
    /// </summary>
    public static AnchoredMove1DAction MoveXTo(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.X, end, false, duration, easer, direction);
    public static AnchoredMove1DAction MoveYTo(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.Y, end, false, duration, easer, direction);
    public static AnchoredMove1DAction MoveXBy(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.X, end, true, duration, easer, direction);
    public static AnchoredMove1DAction MoveYBy(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(ComponentType.Y, end, true, duration, easer, direction);
}
