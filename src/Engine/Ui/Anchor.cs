using System.Numerics;

namespace WildFive.Engine;

/// <summary>The part of its parent that a <see cref="Widget"/> holds on to, in shares from the lower left corner.
/// A point places the widget, a wider part stretches it as well.</summary>
public readonly record struct Anchor(Vector2 Min, Vector2 Max)
{
    public static Anchor TopLeft => At(0, 1);
    public static Anchor Top => At(0.5f, 1);
    public static Anchor TopRight => At(1, 1);
    public static Anchor Left => At(0, 0.5f);
    public static Anchor Centre => At(0.5f, 0.5f);
    public static Anchor Right => At(1, 0.5f);
    public static Anchor BottomLeft => At(0, 0);
    public static Anchor Bottom => At(0.5f, 0);
    public static Anchor BottomRight => At(1, 0);

    /// <summary>All of the parent.</summary>
    public static Anchor Fill => new(Vector2.Zero, Vector2.One);

    public static Anchor At(float x, float y) => new(new(x, y), new(x, y));

    internal Vector2 Share => Max - Min;
}
