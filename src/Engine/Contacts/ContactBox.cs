using System.Numerics;

namespace WildFive.Engine;

/// <summary>The box by which a node touches others and is found by queries.</summary>
public sealed class ContactBox(float width, float height, float x = 0, float y = 0) : Component
{
    public Vector2 Size { get; set; } = new(width, height);
    public Vector2 Offset { get; set; } = new(x, y);
}
