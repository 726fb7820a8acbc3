/*
 * Small calculations on floats and vectors: signs, chances, angles and distances. Distances and
 * angles between two points use x and y and ignore z, while GetCosSin divides by the length over
 * all three axes. The trigonometric functions work in radians, so Rotate multiplies its degrees by
 * Radians and GetRotation divides by it.
 */
using System.Numerics;

namespace WildFive;

// Numbers and vectors. Angles in degrees, counter-clockwise, unless a name says otherwise.
public static partial class ExtensionMethods
{
    public const int SecondsPerDay = 86400;

    private const float Radians = MathF.PI / 180;

    public static float Left(this float value) => -Math.Abs(value);
    public static float Right(this float value) => Math.Abs(value);

    /// <summary>Anything between -value and value.</summary>
    public static float Variance(this float value) => (2 * Chance.Share() - 1) * value;

    /// <summary>True with a chance of that many percent.</summary>
    public static bool Random(this float value) => value > 0 && Chance.Share() <= value * 0.01f;

    public static float RandomTo(this float min, float max) => Chance.Between(min, max);

    /// <summary>From 0 to 360, where 360 stays 360.</summary>
    public static float ToAngle(this float value)
    {
        if (value is >= 0 and <= 360) return value;
        // The remainder keeps the sign of the value: -90 stays -90 and becomes 270 below, 450
        // becomes 90.
        var rest = value % 360;
        if (rest < 0) return rest + 360;
        // Whole turns land here: 720 leaves 0 and becomes 360, while -360 leaves a negative zero
        // that Abs turns into plain 0.
        return rest == 0 && value > 0 ? 360 : Math.Abs(rest);
    }

    /// <summary>Equal but for the last digits: a relative millionth.</summary>
    public static bool IsAbout(this float a, float b) =>
        Math.Abs(b - a) < Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);

    public static float ToDays(this float seconds) => seconds / SecondsPerDay;

    /// <summary>
    /// Subtracting works because the digit keys follow one another in the enum; other keys give -1.
    /// </summary>
    public static int ToNumber(this KeyCode key) => key is >= KeyCode.Digit0 and <= KeyCode.Digit9 ? key - KeyCode.Digit0 : -1;

    public static Vector2 Left(this Vector2 v) => new(-Math.Abs(v.X), v.Y);
    public static Vector2 Right(this Vector2 v) => new(Math.Abs(v.X), v.Y);
    public static Vector3 Left(this Vector3 v) => v with { X = -Math.Abs(v.X) };
    public static Vector3 Right(this Vector3 v) => v with { X = Math.Abs(v.X) };

    public static Vector2 Rotate(this Vector2 v, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Radians);
        return new(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos);
    }

    /// <summary>
    /// Works on each axis alone. The upper limit is applied last, so it wins where min is greater
    /// than max.
    /// </summary>
    public static Vector3 Clamp(this Vector3 v, Vector3 min, Vector3 max) => Vector3.Min(Vector3.Max(v, min), max);

    public static float GetDistance(this Vector3 v, Vector3 to) => v.GetDistance(to.X, to.Y);
    public static float GetDistance(this Vector3 v, float x, float y) => Vector2.Distance(new(v.X, v.Y), new(x, y));

    /// <summary>In radians.</summary>
    public static float GetAngle(this Vector3 v, Vector3 to) => MathF.Atan2(to.Y - v.Y, to.X - v.X);
    /// <summary>
    /// Runs from -180 to 180 and is not brought into the range of ToAngle: a target straight below
    /// gives -90, not 270.
    /// </summary>
    public static float GetRotation(this Vector3 v, Vector3 to) => v.GetAngle(to) / Radians;

    /// <summary>The largest number twice for a vector without length.</summary>
    public static void GetCosSin(this Vector3 v, out float cos, out float sin)
    {
        // Includes z, so (3, 0, 4) has length 5 and gives a cosine of 0.6 and a sine of 0.
        var length = v.Length();
        (cos, sin) = length == 0 ? (float.MaxValue, float.MaxValue) : (v.X / length, v.Y / length);
    }
}
