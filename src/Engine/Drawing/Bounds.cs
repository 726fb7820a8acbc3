namespace WildFive.Engine;

/// <summary>An upright rectangle, y up.</summary>
public readonly record struct Bounds(float Left, float Bottom, float Right, float Top)
{
    public float Width => Right - Left;
    public float Height => Top - Bottom;
}
