namespace WildFive;

/// <summary>One coordinate of a place.</summary>
public enum ComponentType
{
    None = 0, X = 1, Y = 2, Z = 4,
}
