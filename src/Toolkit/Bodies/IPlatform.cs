namespace WildFive;

/// <summary>Ground to stand on.</summary>
public interface IPlatform
{
    /// <summary>Lets bodies pass from below and from the sides.</summary>
    bool IsOneway { get; }
}
