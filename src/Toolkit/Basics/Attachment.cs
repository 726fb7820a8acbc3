namespace WildFive;

/// <summary>The side of its platform that something clings to, seen from itself.</summary>
public enum Attachment
{
    Left, Top, Right, Bottom,
}
