namespace WildFive;

/// <summary>Orders within a sorting layer; the higher one is on top.</summary>
public static class SortingOrders
{
    public const int Platform = 0, PlatformBorder = Platform + 2, PlatformBottom = PlatformBorder + 2, PlatformTop = PlatformBottom + 2;
    public const int PlatformLayerStep = 10, MapLayerStep = 10;
    public const int Player = 1, Enemy = 0;

    /// <summary>Covers what has drowned: planks, and logs that sank.</summary>
    public const int Water = 29;

    /// <summary>The cover under a hero's special skill; what must lie under it goes one lower.</summary>
    public const int SpecialSkillOverlay = -2;

    public static int GetPlatformTopSortingOrder(int layer) => PlatformTop + layer * PlatformLayerStep;
    public static void SetPlatformTop(SpriteView renderer, int layer) => renderer.Order = GetPlatformTopSortingOrder(layer);
    public static int GetSortingOrder(int mapLayer) => mapLayer * MapLayerStep;
}
