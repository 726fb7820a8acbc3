using System.Numerics;

namespace WildFive.DebugPanels;

/// <summary>Corners of a rectangle and the middles of its sides. The top is where y is largest.</summary>
public static class RectExtensions
{
    public static Vector2 BottomLeft(this Bounds rect) => new(rect.Left, rect.Bottom);
    public static Vector2 BottomRight(this Bounds rect) => new(rect.Right, rect.Bottom);
    public static Vector2 TopLeft(this Bounds rect) => new(rect.Left, rect.Top);
    public static Vector2 TopRight(this Bounds rect) => new(rect.Right, rect.Top);
    public static Vector2 TopCenter(this Bounds rect) => new(rect.Centre.X, rect.Top);
    public static Vector2 BottomCenter(this Bounds rect) => new(rect.Centre.X, rect.Bottom);
    public static Vector2 MiddleRight(this Bounds rect) => new(rect.Right, rect.Centre.Y);
    public static Vector2 MiddleLeft(this Bounds rect) => new(rect.Left, rect.Centre.Y);
}
