/*
 * Runs the alpha of a node from its value at Play to an end. LerpNodeAction does the timing and
 * reads and writes Value, which here goes through the ColorAdapter that Play gets for the target.
 * The static methods differ only in the flags and ends they fill in.
 */
namespace WildFive;

/// <summary>Leads the opacity of whatever a node draws with, on request of everything below it too.</summary>
public sealed class FadeAction(float end, bool isRelative, bool isRecursive, float duration, Easer? easer, LerpDirection direction)
    : LerpNodeAction<float>(end, isRelative, duration, easer, direction)
{
    private ColorAdapter? _colorAdapter;

    protected override float Value
    {
        get => _colorAdapter!.GetAlpha();
        // Only the write is told about isRecursive; the start is read from the adapter without it.
        set => _colorAdapter!.SetAlpha(value, isRecursive);
    }

    public override void Play(Node target)
    {
        // Has to come before the base call, which reads Value at once to get the start and would
        // find no adapter.
        _colorAdapter = ColorAdapter.Get(target);
        base.Play(target);
    }

    public static FadeAction Create(float end, bool isRelative, bool isRecursive, float duration, Easer? easer = null,
        LerpDirection direction = default) => new(end, isRelative, isRecursive, duration, easer, direction);
    public static FadeAction FadeTo(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, false, false, duration, easer, direction);
    /// <summary>
    /// The delta counts from the alpha read at Play, since isRelative is true.
    /// </summary>
    public static FadeAction FadeBy(float delta, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(delta, true, false, duration, easer, direction);
    /// <summary>
    /// Starts from whatever alpha the node has at Play; it is not set to 0 first.
    /// </summary>
    public static FadeAction FadeIn(float duration, Easer? easer = null, LerpDirection direction = default) => FadeTo(1, duration, easer, direction);
    public static FadeAction FadeOut(float duration, Easer? easer = null, LerpDirection direction = default) => FadeTo(0, duration, easer, direction);
    public static FadeAction RecursiveFadeTo(float end, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(end, false, true, duration, easer, direction);
    public static FadeAction RecursiveFadeBy(float delta, float duration, Easer? easer = null, LerpDirection direction = default) =>
        new(delta, true, true, duration, easer, direction);
    public static FadeAction RecursiveFadeIn(float duration, Easer? easer = null, LerpDirection direction = default) =>
        RecursiveFadeTo(1, duration, easer, direction);
    public static FadeAction RecursiveFadeOut(float duration, Easer? easer = null, LerpDirection direction = default) =>
        RecursiveFadeTo(0, duration, easer, direction);
}
