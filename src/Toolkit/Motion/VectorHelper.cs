/*
 * Turns angles into unit vectors, counted from the X axis towards Y, and answers simple questions
 * about a vector's direction or place.
 */
using System.Numerics;

namespace WildFive;

public static class VectorHelper
{
    public static Direction GetDirection(this Vector3 v) => DirectionHelper.GetDirection(v.X, v.Y);

    /// <summary>The sides may come in any order, but y1 is the lower edge.</summary>
    public static bool IsOverlap(this Vector3 v, float x1, float y1, float x2, float y2) =>
        v.Y >= y1 && v.Y <= y2 && v.X >= Math.Min(x1, x2) && v.X <= Math.Max(x1, x2);

    public static Vector2 RadianToVector2(float radian)
    {
        // An angle of 0 gives (1, 0), and a quarter turn gives about (0, 1).
        var (sin, cos) = MathF.SinCos(radian);
        return new(cos, sin);
    }

    public static Vector2 DegreeToVector2(float degree) => RadianToVector2(float.DegreesToRadians(degree));
    public static Vector3 RadianToVector3(float radian) => new(RadianToVector2(radian), 0);
    public static Vector3 DegreeToVector3(float degree) => new(DegreeToVector2(degree), 0);
}
