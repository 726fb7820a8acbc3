namespace WildFive;

/// <summary>What kind of thing a node is, for whoever touches it.</summary>
public static class Tags
{
    public const string Platform = "Platform", Player = "Player", Enemy = "Enemy", Obstacle = "Obstacle", Item = "Item", Block = "Block";
}
