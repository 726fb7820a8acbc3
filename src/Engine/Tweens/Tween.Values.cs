using System.Numerics;

namespace WildFive.Engine;

// Values that are handed to a setter at every update; the last one is exactly the end.
public partial class Tween
{
    /// <summary>Only lets time pass.</summary>
    public static Tween Wait(float seconds) => new(seconds);

    public static Tween Value(float from, float to, float seconds, Action<float> set) =>
        new Change(null, () => new(from, 0, 0, 0), v => set(v.X), new(to, 0, 0, 0), seconds);

    public static Tween Value(Vector2 from, Vector2 to, float seconds, Action<Vector2> set) =>
        new Change(null, () => new(from, 0, 0), v => set(new(v.X, v.Y)), new(to, 0, 0), seconds);

    public static Tween Value(Vector3 from, Vector3 to, float seconds, Action<Vector3> set) =>
        new Change(null, () => new(from, 0), v => set(new(v.X, v.Y, v.Z)), new(to, 0), seconds);

    public static Tween Value(Colour from, Colour to, float seconds, Action<Colour> set) =>
        new Change(null, () => new(from.R, from.G, from.B, from.A), v => set(new(v.X, v.Y, v.Z, v.W)), new(to.R, to.G, to.B, to.A), seconds);

    /// <summary>Whole numbers, halves to the even one.</summary>
    public static Tween Count(int from, int to, float seconds, Action<int> set) =>
        Value(0, 1, seconds, share => set((int)Math.Round(from + ((double)to - from) * share)));
}
