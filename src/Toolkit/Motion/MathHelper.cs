/*
 * Implements the interpolation arithmetic for int, float, Vector2, Vector3 and Colour, with one
 * stateless shared instance for each. GetHelper tries to cast these instances to the interface of
 * the wanted type; only the matching cast succeeds, and LerpHelper keeps the result for its steps.
 */
using System.Numerics;

namespace WildFive;

public static class MathHelper
{
    /// <summary>None for a type that cannot be interpolated.</summary>
    public static IMathHelper<T>? GetHelper<T>() =>
        (IntHelper.Instance as IMathHelper<T>) ?? (FloatHelper.Instance as IMathHelper<T>) ?? (Vec2Helper.Instance as IMathHelper<T>)
        ?? (Vec3Helper.Instance as IMathHelper<T>) ?? ColorHelper.Instance as IMathHelper<T>;

    /// <summary>Leaves the array sorted.</summary>
    public static int GetMinValue(int[] values)
    {
        Array.Sort(values);
        // Needs at least one value; an empty array throws here.
        return values[0];
    }
}

/// <summary>Whole numbers lose their fraction, towards zero.</summary>
public sealed class IntHelper : IMathHelper<int>
{
    /// <summary>
    /// Declared as the interface, because its default methods, such as Lerp, cannot be called
    /// through the class.
    /// </summary>
    public static readonly IMathHelper<int> Instance = new IntHelper();
    public int Add(int a, int b) => a + b;
    public int Subtract(int a, int b) => a - b;
    /// <summary>
    /// The sum is cut, not the change: 10 with delta -5 at 0.5 is 7.5 and gives 7. It is computed
    /// as a float, so beyond 16777216 not every whole number is exact.
    /// </summary>
    public int Lerp2(int start, int delta, float t) => (int)(delta * t + start);
}

public sealed class FloatHelper : IMathHelper<float>
{
    public static readonly IMathHelper<float> Instance = new FloatHelper();
    public float Add(float a, float b) => a + b;
    public float Subtract(float a, float b) => a - b;
    /// <summary>
    /// Does not clamp t, so an easer that overshoots carries the value past its end.
    /// </summary>
    public float Lerp2(float start, float delta, float t) => delta * t + start;
}

public sealed class Vec2Helper : IMathHelper<Vector2>
{
    public static readonly IMathHelper<Vector2> Instance = new Vec2Helper();
    public Vector2 Add(Vector2 a, Vector2 b) => a + b;
    public Vector2 Subtract(Vector2 a, Vector2 b) => a - b;
    public Vector2 Lerp2(Vector2 start, Vector2 delta, float t) => delta * t + start;
}

public sealed class Vec3Helper : IMathHelper<Vector3>
{
    public static readonly IMathHelper<Vector3> Instance = new Vec3Helper();
    public Vector3 Add(Vector3 a, Vector3 b) => a + b;
    public Vector3 Subtract(Vector3 a, Vector3 b) => a - b;
    public Vector3 Lerp2(Vector3 start, Vector3 delta, float t) => delta * t + start;
}

public sealed class ColorHelper : IMathHelper<Colour>
{
    public static readonly IMathHelper<Colour> Instance = new ColorHelper();
    public Colour Add(Colour a, Colour b) => new(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A);
    public Colour Subtract(Colour a, Colour b) => new(a.R - b.R, a.G - b.G, a.B - b.B, a.A - b.A);
    /// <summary>
    /// Alpha is treated like the colour channels, and nothing is clamped here when t lies outside 0
    /// to 1.
    /// </summary>
    public Colour Lerp2(Colour start, Colour delta, float t) =>
        new(delta.R * t + start.R, delta.G * t + start.G, delta.B * t + start.B, delta.A * t + start.A);
}
