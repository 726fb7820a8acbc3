/*
 * Turns a share of time into a place on a curve by measuring distance along short straight pieces.
 * The first call of At draws them all from its start; later calls only search them, so one
 * instance serves one start.
 */
using System.Numerics;

namespace WildFive.Engine;

/// <summary>A smooth way from a start through given points (Catmull-Rom), walked at an even pace.</summary>
internal sealed class SmoothPath(Vector3[] points)
{
    private const int PiecesPerLeg = 10;

    private readonly Vector4[] _corners = new Vector4[points.Length * PiecesPerLeg + 1];
    private readonly float[] _distances = new float[points.Length * PiecesPerLeg + 1];
    private bool _drawn;

    public Vector4 At(Vector4 from, Vector4 to, float share)
    {
        if (!_drawn) Draw(from);
        if (share >= 1 || _distances[^1] == 0) return to;
        var distance = Math.Max(share, 0) * _distances[^1];
        // Stays within the array: share is below 1 here, so distance does not pass the last entry.
        var next = 1;
        while (_distances[next] < distance) next++;
        var piece = _distances[next] - _distances[next - 1];
        return Vector4.Lerp(_corners[next - 1], _corners[next], piece > 0 ? (distance - _distances[next - 1]) / piece : 0);
    }

    private void Draw(Vector4 from)
    {
        _corners[0] = from;
        for (var i = 1; i < _corners.Length; i++)
        {
            // Corner 10 is leg 0 at t = 1, the first given point; corner 11 is leg 1 at t = 0.1.
            _corners[i] = Corner((i - 1) / PiecesPerLeg, ((i - 1) % PiecesPerLeg + 1f) / PiecesPerLeg);
            _distances[i] = _distances[i - 1] + Vector4.Distance(_corners[i - 1], _corners[i]);
        }
        _drawn = true;

        Vector4 Corner(int leg, float t)
        {
            // The leg runs from b to c; a and d only shape its slopes.
            Vector4 a = Point(leg - 1), b = Point(leg), c = Point(leg + 1), d = Point(leg + 2);
            return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
        }

        // Beyond its ends the way goes straight on.
        Vector4 Point(int index) => index < 0 ? 2 * from - Point(1)
            : index > points.Length ? 2 * Point(points.Length) - Point(points.Length - 1)
            : index == 0 ? from : new(points[index - 1], 0);
    }
}
