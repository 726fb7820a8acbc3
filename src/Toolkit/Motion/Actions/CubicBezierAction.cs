/*
 * Moves a node along a cubic Bezier curve in x and y. The base class takes the start in Play and
 * calls Begin, which makes relative points absolute; its Update then asks At for the point at each
 * share of the duration.
 */
using System.Numerics;

namespace WildFive;

public sealed class CubicBezierAction(Vector3 control1, Vector3 control2, Vector3 end, bool isRelative, bool isLocal, float duration)
    : CurveAction(isLocal, duration)
{
    private Vector3 _control1 = control1, _control2 = control2, _end = end;
    private bool _isRelative = isRelative;

    protected override Vector3 Last => _end;

    public static CubicBezierAction BezierTo(Vector3 control1, Vector3 control2, Vector3 end, float duration, bool isLocal) =>
        new(control1, control2, end, false, isLocal, duration);
    public static CubicBezierAction BezierBy(Vector3 control1, Vector3 control2, Vector3 end, float duration, bool isLocal) =>
        new(control1, control2, end, true, isLocal, duration);

    protected override void Begin()
    {
        if (!_isRelative) return;
        // Cleared so that a second Play does not add a start to points that are already absolute.
        _isRelative = false;
        _control1 += Start;
        _control2 += Start;
        _end += Start;
    }

    protected override Vector2 At(float share)
    {
        var rest = 1 - share;
        // The four weights sum to 1: at share 0.5 they are 0.125, 0.375, 0.375 and 0.125.
        var point = rest * rest * rest * Start + 3 * share * rest * rest * _control1 + 3 * share * share * rest * _control2 + share * share * share * _end;
        return new(point.X, point.Y);
    }
}
