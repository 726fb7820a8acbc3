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

    /// <summary>Where both lie; without width or height when they do not meet.</summary>
    public Bounds Shared(Bounds other)
    {
        float left = Math.Max(Left, other.Left), bottom = Math.Max(Bottom, other.Bottom);
        return new(left, bottom, Math.Max(left, Math.Min(Right, other.Right)), Math.Max(bottom, Math.Min(Top, other.Top)));
    }

    public bool Holds(Vector2 point) => point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;
}
