namespace WildFive;

/// <summary>Names that scenes, tags and templates go by.</summary>
public static partial class Constants
{
    public const string StageSelection = "StageSelection", Story = "Story", Shop = "TestShop";

    public const string Platform = "Platform", Player = "Player", Enemy = "Enemy", Obstacle = "Obstacle", Item = "Item", Block = "Block";

    public static string GetStageName(int stage) => $"Stage{stage}";
}
