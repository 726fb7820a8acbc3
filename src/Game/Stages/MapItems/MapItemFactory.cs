/*
 * Holds the decoration sprites in four lists and gathers them in Groups, so that two positions
 * name a picture: Groups[1][2] is Art.DesertTree. Inserting or reordering entries changes what
 * such numbers stand for.
 */
namespace WildFive;

/// <summary>The decoration that authors choose from, by group.</summary>
public static class MapItemFactory
{
    /// <summary>
    /// These stand before Groups because static fields are initialised from top to bottom; after
    /// it, Groups would be filled with nulls.
    /// </summary>
    public static readonly Sprite[]
        Bushes =
        [
            Art.Bush1, Art.Bush2, Art.EveningBush1, Art.EveningBush2, Art.HeightsBush1, Art.HeightsBush2,
            Art.DesertBush1, Art.DesertBush2, Art.SwampBush1, Art.SwampBush2, Art.IceBush1, Art.IceBush2,
        ],
        Trees = [Art.Tree, Art.HeightsTree, Art.DesertTree, Art.SwampTree, Art.IceTree],
        Rocks = [Art.Rock, Art.HeightsRock, Art.HeightsCairn, Art.DesertRock, Art.SwampRock, Art.SwampLog, Art.IceRock],
        Things =
        [
            Art.Hay, Art.Scarecrow, Art.Cart, Art.Fence, Art.DesertColumn, Art.DesertJar, Art.DesertTent, Art.DesertWell,
            Art.HeightsBell, Art.HeightsBench, Art.HeightsSkis, Art.SwampLantern, Art.SwampBoat, Art.SwampStool,
            Art.IceSnowman, Art.IceAnchor, Art.IceBarrel, Art.IceIgloo, Art.IceThrone, Art.IceClock, Art.IceTent,
        ];

    /// <summary>In the order of <see cref="BaseMapItem.GroupType"/>.</summary>
    public static readonly Sprite[][] Groups = [Bushes, Trees, Rocks, Things];
}
