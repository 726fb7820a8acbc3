/*
 * Keeps the keys of one bone and works out its pose at any time of the clip. At finds the keys on
 * both sides of the time and the share of the way between them, then Value eases turn, shift and
 * scale singly. Only the smooth way needs Slope, which looks at the keys beyond through SideSlope.
 */
using System.Numerics;

namespace WildFive.Engine;

/// <summary>The poses of one bone over a clip. Between keys it moves smoothly and never beyond them.</summary>
internal sealed class ClipTrack(string bone, bool wraps, float length)
{
    private Key[] _curve = [];

    private record struct Key(float Time, KeyEase Ease, float Turn, float X, float Y, float ScaleX, float ScaleY)
    {
        public readonly float this[int i] => i switch { 0 => Turn, 1 => X, 2 => Y, 3 => ScaleX, _ => ScaleY };
    }

    public string Bone => bone;

    /// <summary>
    /// Keys must come in order of time: At searches from the front and nothing sorts them. Values
    /// left out become 0 for turn and shift, 1 for scale.
    /// </summary>
    public void Add(float time, KeyEase ease, ReadOnlySpan<float> values)
    {
        float At(ReadOnlySpan<float> v, int i, float otherwise) => v.Length > i ? v[i] : otherwise;
        _curve = [.. _curve, new(time, ease, At(values, 0, 0), At(values, 1, 0), At(values, 2, 0), At(values, 3, 1), At(values, 4, 1))];
    }

    /// <summary>
    /// Needs at least one key. Without wrapping, the first and last poses hold outside the keys.
    /// </summary>
    public BonePose At(float time)
    {
        var last = _curve.Length - 1;
        if (last == 0 || (time <= _curve[0].Time && !wraps)) return Pose(0, 0, 0, 0);
        var next = 0;
        while (next <= last && _curve[next].Time <= time) next++;
        if (!wraps && next > last) return Pose(last, last, 0, 0);

        // Around the end of a loop, the first key comes again a clip's length later.
        int from = next == 0 ? last : next - 1, to = next > last ? 0 : next;
        // With length 2 and keys at 0.5 and 1.5, time 0.2 lies between -0.5 and 0.5: a share of
        // 0.7.
        float begin = _curve[from].Time - (next == 0 ? length : 0), end = _curve[to].Time + (next > last ? length : 0);
        return Pose(from, to, end - begin, end > begin ? (time - begin) / (end - begin) : 1);
    }

    private BonePose Pose(int from, int to, float seconds, float share) => new(
        Value(from, to, seconds, share, 0), new(Value(from, to, seconds, share, 1), Value(from, to, seconds, share, 2)),
        new(Value(from, to, seconds, share, 3), Value(from, to, seconds, share, 4)));

    private float Value(int from, int to, float seconds, float t, int part)
    {
        float a = _curve[from][part], b = _curve[to][part];
        if (a == b && _curve[to].Ease != KeyEase.Smooth) return a;
        // The key being reached decides the ease, not the one left behind.
        return _curve[to].Ease switch
        {
            KeyEase.Line => a + (b - a) * t,
            KeyEase.In => a + (b - a) * t * t,
            KeyEase.Out => a + (b - a) * t * (2 - t),
            KeyEase.Back => a + (b - a) * Eases.OutBack(t),
            KeyEase.Hold => t < 1 ? a : b,
            _ => Smooth(a, b, Slope(from, part) * seconds, Slope(to, part) * seconds, t),
        };
    }

    private static float Smooth(float a, float b, float slopeA, float slopeB, float t)
    {
        // A cubic Hermite curve; its slopes are per whole stretch, hence the seconds multiplied in
        // by Value.
        float t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a + (t3 - 2 * t2 + t) * slopeA + (3 * t2 - 2 * t3) * b + (t3 - t2) * slopeB;
    }

    // Level at turning points, else the harmonic mean of both sides.
    private float Slope(int key, int part)
    {
        // Sides of 2 and 6 give 3. Staying under twice the gentler side keeps the curve from
        // overshooting.
        float before = SideSlope(key, -1, part), after = SideSlope(key, 1, part);
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    // Towards the neighbour on one side; a loop whose last key stands on its end has the one before the first there.
    private float SideSlope(int key, int side, int part)
    {
        var last = _curve.Length - 1;
        var (neighbour, shift) = (key + side, 0f);
        if (neighbour < 0 || neighbour > last)
        {
            if (!wraps) return 0;
            (neighbour, shift) = neighbour < 0 ? (last, -length) : (0, length);
            // With length 2 and keys at 0, 1 and 2, the slope before key 0 is the one from 1 to 2.
            if (_curve[neighbour].Time + shift == _curve[key].Time) return SideSlope(neighbour, side, part);
        }
        var time = _curve[neighbour].Time + shift - _curve[key].Time;
        return time == 0 ? 0 : (_curve[neighbour][part] - _curve[key][part]) / time;
    }
}
