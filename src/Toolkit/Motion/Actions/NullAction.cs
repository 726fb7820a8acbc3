namespace WildFive;

/// <summary>Does nothing and is always finished.</summary>
public sealed class NullAction : BaseAction
{
    public static NullAction Instance { get; } = new();
}
