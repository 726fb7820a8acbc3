using System.Numerics;

namespace WildFive;

/// <summary>A curve that bends towards its control point, in the plane of the picture.</summary>
public sealed class QuadBezier(Vector3 start, Vector3 control, Vector3 end)
{
    private Tween? _tween;

    public Vector3 GetPosition(float lerp)
    {
        var t = Math.Clamp(lerp, 0, 1);
        return ((1 - t) * (1 - t) * start + 2 * t * (1 - t) * control + t * t * end) with { Z = 0 };
    }

    public float GetApproximateLength(int numSegment)
    {
        var (length, last) = (0f, start);
        for (var i = 1; i <= numSegment; i++)
        {
            var next = GetPosition(i / (float)numSegment);
            length += Vector3.Distance(last, next);
            DebugHelper.DrawLine(last.X, last.Y, next.X, next.Y, MyColor.Cyan, duration: 5);
            last = next;
        }
        return length;
    }

    /// <summary>Moves a node along it. Its owner may end or chain the tween.</summary>
    /// <param name="realTime">Also while the game stands still.</param>
    public Tween Play(Node target, float duration, bool realTime = true)
    {
        _tween = Tween.Value(0, 1, duration, t => target.Position = GetPosition(t)).Eased(Eases.Linear).OwnedBy(target);
        return realTime ? _tween.InRealTime() : _tween;
    }

    public static Vector3 QuadBezierTo(float t, Vector3 start, Vector3 end, Vector3 control)
    {
        t = Math.Clamp(t, 0, 1);
        return Vector3.Lerp(Vector3.Lerp(start, control, t), Vector3.Lerp(control, end, t), t);
    }
}
