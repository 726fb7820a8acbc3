namespace WildFive;

/// <summary>The root of a running stage.</summary>
public sealed partial class MainGame : Component
{
    /// <summary>The hero that the player controls.</summary>
    public static Player? MainPlayer { get; set; }
}
