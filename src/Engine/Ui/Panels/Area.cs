using System.Numerics;

namespace WildFive.Engine;

/// <summary>A rectangle of the window, in pixels from its upper left corner, y down.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public bool Holds(Vector2 point) => point.X >= X && point.X < X + Width && point.Y >= Y && point.Y < Y + Height;
}
