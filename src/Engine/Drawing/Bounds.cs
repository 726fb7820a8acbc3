using System.Numerics;

namespace WildFive.Engine;

/// <summary>An upright rectangle, y up.</summary>
public readonly record struct Bounds(float Left, float Bottom, float Right, float Top)
{
    public float Width => Right - Left;
    public float Height => Top - Bottom;
    public Vector2 Centre => new((Left + Right) / 2, (Bottom + Top) / 2);

    public static Bounds Around(Vector2 centre, Vector2 size) =>
        new(centre.X - size.X / 2, centre.Y - size.Y / 2, centre.X + size.X / 2, centre.Y + size.Y / 2);

    /// <summary>Of two opposite corners, in any order.</summary>
    public static Bounds Between(Vector2 one, Vector2 other) =>
        new(Math.Min(one.X, other.X), Math.Min(one.Y, other.Y), Math.Max(one.X, other.X), Math.Max(one.Y, other.Y));

    /// <summary>Where both lie; without width or height when they do not meet.</summary>
    public Bounds Shared(Bounds other)
    {
        float left = Math.Max(Left, other.Left), bottom = Math.Max(Bottom, other.Bottom);
        return new(left, bottom, Math.Max(left, Math.Min(Right, other.Right)), Math.Max(bottom, Math.Min(Top, other.Top)));
    }

    public bool Holds(Vector2 point) => point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;

    public Vector2 Nearest(Vector2 point) => new(Math.Clamp(point.X, Left, Right), Math.Clamp(point.Y, Bottom, Top));

    /// <summary>Whether the gap between both is not wider than that, on either axis.</summary>
    public bool Touches(in Bounds other, float reach = 0) =>
        Left - other.Right <= reach && other.Left - Right <= reach && Bottom - other.Top <= reach && other.Bottom - Top <= reach;

    /// <summary>Whether a line meets it, and after which share of the line; 0 when it starts inside.</summary>
    public bool IsMet(Vector2 from, Vector2 to, out float share)
    {
        share = 0;
        var last = 1f;
        return Cut(from.X, to.X, Left, Right, ref share, ref last) && Cut(from.Y, to.Y, Bottom, Top, ref share, ref last);
    }

    // Leaves of the line what lies between two parallel edges.
    private static bool Cut(float from, float to, float low, float high, ref float first, ref float last)
    {
        if (from == to) return from >= low && from <= high;
        float one = (low - from) / (to - from), other = (high - from) / (to - from);
        first = Math.Max(first, Math.Min(one, other));
        last = Math.Min(last, Math.Max(one, other));
        return first <= last;
    }
}
