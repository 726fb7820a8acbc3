namespace WildFive;

/// <summary>The line along which a piece of a stage goes to and fro.</summary>
public enum MoveType
{
    None, Horizontal, Vertical, Diagonal,
}
