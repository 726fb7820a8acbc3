namespace WildFive;

/// <summary>Two whole numbers of a configuration.</summary>
public record struct Int2(int x, int y)
{
    public Int2(int value) : this(value, value) { }

    public override readonly string ToString() => $"({x},{y})";
}
