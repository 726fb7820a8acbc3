/*
 * Moves a node along a quadratic Bezier curve in x and y, with Begin making relative points
 * absolute once the base class knows the start. It can also serve as a plain curve to ask for
 * points, without a node.
 */
using System.Numerics;

namespace WildFive;

public sealed class QuadBezierAction(Vector3 control, Vector3 end, bool isRelative, bool isLocal, float duration) : CurveAction(isLocal, duration)
{
    private Vector3 _control = control, _end = end;
    private bool _isRelative = isRelative;

    /// <summary>Only for <see cref="GetPosition"/>.</summary>
    public QuadBezierAction(Vector3 start, Vector3 control, Vector3 end) : this(control, end, false, false, 0) => Start = start;

    protected override Vector3 Last => _end;

    public static QuadBezierAction BezierTo(Vector3 control, Vector3 end, float duration, bool isLocal) => new(control, end, false, isLocal, duration);
    public static QuadBezierAction BezierBy(Vector3 control, Vector3 end, float duration, bool isLocal) => new(control, end, true, isLocal, duration);

    /// <summary>
    /// Needs no Play after the three-point constructor, which sets Start; a lerp of 1.5 gives the
    /// end.
    /// </summary>
    public Vector2 GetPosition(float lerp) => At(Math.Clamp(lerp, 0, 1));

    protected override void Begin()
    {
        if (!_isRelative) return;
        // Only the first Play may add the start; afterwards the points are absolute.
        _isRelative = false;
        _control += Start;
        _end += Start;
    }

    protected override Vector2 At(float share)
    {
        var rest = 1 - share;
        var point = rest * rest * Start + 2 * share * rest * _control + share * share * _end;
        return new(point.X, point.Y);
    }
}
