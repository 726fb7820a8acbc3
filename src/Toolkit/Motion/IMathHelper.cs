/*
 * Lets generic code interpolate a type that supplies only Add, Subtract and Lerp2; the remaining
 * methods are defaults built on these.
 */
namespace WildFive;

/// <summary>The arithmetic that an interpolation needs of its values.</summary>
public interface IMathHelper<T>
{
    T Add(T a, T b);
    T Subtract(T a, T b);
    T Lerp(T start, T end, float t) => Lerp2(start, Subtract(end, start), t);
    T Lerp2(T start, T delta, float t);
    void Add(T a, T b, out T value) => value = Add(a, b);
    void Subtract(T a, T b, out T value) => value = Subtract(a, b);
    void Lerp(T start, T end, float t, out T value) => value = Lerp(start, end, t);
    void Lerp2(T start, T delta, float t, out T value) => value = Lerp2(start, delta, t);
    /// <summary>
    /// Works as a + b * factor, with the rounding of Lerp2.
    /// </summary>
    void AddByMultiply(ref T a, T b, float factor) => a = Lerp2(a, b, factor);
}
