using System.Numerics;

namespace WildFive.Engine;

/// <summary>The one source of chance: with the same seed and the same input a run repeats itself exactly.</summary>
public static class Chance
{
    private static Dice _dice = new(1);

    public static void Seed(int seed) => _dice = new Dice(seed);

    /// <summary>From 0 to 1, both ends possible.</summary>
    public static float Share() => _dice.Share();

    public static float Between(float from, float to) => _dice.Between(from, to);

    /// <summary>From <paramref name="from"/> up to, not including, <paramref name="to"/>; <paramref name="from"/> when they are equal.</summary>
    public static int Whole(int from, int to) => _dice.Whole(from, to);

    /// <summary>Anywhere within 1 of the origin, everywhere alike.</summary>
    public static Vector2 InCircle() => _dice.InCircle();
    public static Vector3 InSphere() => _dice.InSphere();
}

/// <summary>A further source of chance with its own seed.</summary>
public sealed class Dice(int seed)
{
#pragma warning disable RS0030 // the seed makes it repeatable
    private readonly Random _random = new(seed);
#pragma warning restore RS0030

    public float Share() => _random.Next(0x1000001) / (float)0x1000000;

    public float Between(float from, float to) => from + (to - from) * Share();

    public int Whole(int from, int to) => to <= from ? from : _random.Next(from, to);

    public Vector2 InCircle()
    {
        var (sin, cos) = MathF.SinCos(Between(0, MathF.Tau));
        return new Vector2(cos, sin) * MathF.Sqrt(Share());
    }

    public Vector3 InSphere()
    {
        var height = Between(-1, 1);
        var (sin, cos) = MathF.SinCos(Between(0, MathF.Tau));
        var width = MathF.Sqrt(1 - height * height);
        return new Vector3(width * cos, width * sin, height) * MathF.Cbrt(Share());
    }
}
