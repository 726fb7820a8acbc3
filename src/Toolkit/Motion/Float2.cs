namespace WildFive;

/// <summary>Two numbers of a configuration.</summary>
public record struct Float2(float x, float y)
{
    public Float2(float value) : this(value, value) { }

    public override readonly string ToString() => $"({x},{y})";
}
