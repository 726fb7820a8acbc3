namespace WildFive;

/// <summary>Names that scenes, tags and templates go by.</summary>
public static class Constants
{
    public const string StageSelection = "StageSelection", Story = "Story", Shop = "TestShop";

    public const string Platform = Tags.Platform, Player = Tags.Player, Enemy = Tags.Enemy, Obstacle = Tags.Obstacle, Item = Tags.Item, Block = Tags.Block;

    public static int SortingLayerUIID => GetSortingLayerID(SortLayers.UI);
    public static int SortingLayerCharacterID => GetSortingLayerID(SortLayers.Character);

    /// <summary>Its place from back to front, or -1.</summary>
    public static int GetSortingLayerID(string name) => SortLayers.All.Contains(name) ? SortLayers.IndexOf(name) : -1;

    public static string GetStageName(int stage) => $"Stage{stage}";
}
