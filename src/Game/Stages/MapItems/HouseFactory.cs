/*
 * Looks up the sprites of a house by index, part by part: body, side, lower edge and upper edge.
 * The four tables are parallel, so one index names the same zone in each: 0 the plain house, then
 * desert, heights, swamp and ice. A new zone therefore needs an entry at the same place in every
 * table.
 */
namespace WildFive;

/// <summary>The houses of each zone, for authors.</summary>
public static class HouseFactory
{
    private static readonly Sprite[]
        Bodies = [Art.HouseBody, Art.DesertHouseBody, Art.HeightsHouseBody, Art.SwampHouseBody, Art.IceHouseBody],
        Borders = [Art.HouseSide, Art.DesertHouseSide, Art.HeightsHouseSide, Art.SwampHouseSide, Art.IceHouseSide];

    private static readonly SpritePair[]
        Bottoms =
        [
            new(Art.HouseUnder, null), new(Art.DesertHouseUnder, null), new(Art.HeightsHouseUnder, null),
            new(Art.SwampHouseUnder, null), new(Art.IceHouseUnder, null),
        ],
        Tops =
        [
            new(Art.HouseTop, Art.HouseTopCap), new(Art.DesertHouseTop, Art.DesertHouseTopCap), new(Art.HeightsHouseTop, Art.HeightsHouseTopCap),
            new(Art.SwampHouseTop, Art.SwampHouseTopCap), new(Art.IceHouseTop, Art.IceHouseTopCap),
        ];

    public static Sprite? GetBody(int index) => Bodies.HardGet(index);
    public static Sprite? GetBorder(int index) => Borders.HardGet(index);
    /// <summary>
    /// No entry of Bottoms has a second sprite, so sprite2 comes out null for each index.
    /// </summary>
    public static void GetBottom(int index, out Sprite? sprite1, out Sprite? sprite2) =>
        (sprite1, sprite2) = (Bottoms.HardGet(index)?.Sprite1, Bottoms.HardGet(index)?.Sprite2);
    public static void GetTop(int index, out Sprite? sprite1, out Sprite? sprite2) =>
        (sprite1, sprite2) = (Tops.HardGet(index)?.Sprite1, Tops.HardGet(index)?.Sprite2);
}
