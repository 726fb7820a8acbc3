namespace WildFive;

/// <summary>The decoration that authors choose from, by group.</summary>
public static class MapItemFactory
{
    public static readonly Sprite[]
        Bushes = [Art.Bush1, Art.Bush2, Art.EveningBush1, Art.EveningBush2, Art.HeightsBush1, Art.HeightsBush2, Art.DesertBush1, Art.DesertBush2, Art.SwampBush1, Art.SwampBush2, Art.IceBush1, Art.IceBush2],
        Trees = [Art.HeightsTree, Art.DesertTree, Art.SwampTree, Art.IceTree],
        Rocks = [Art.HeightsRock, Art.HeightsCairn, Art.DesertRock, Art.SwampRock, Art.SwampLog, Art.IceRock],
        Things = [Art.HeightsBell, Art.DesertColumn, Art.DesertJar, Art.SwampLantern, Art.IceSnowman, Art.IceAnchor];

    /// <summary>In the order of <see cref="BaseMapItem.GroupType"/>.</summary>
    public static readonly Sprite[][] Groups = [Bushes, Trees, Rocks, Things];
}
