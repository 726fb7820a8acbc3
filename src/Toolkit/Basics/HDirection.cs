namespace WildFive;

/// <summary>A side to face or to be hit from.</summary>
public enum HDirection
{
    None = -1, Left, Right,
}
