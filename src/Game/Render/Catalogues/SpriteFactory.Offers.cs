namespace WildFive;

// What lies behind and on an offer of the shop.
public static partial class SpriteFactory
{
    private static readonly Sprite[] OfferBGNormals = [Art.Quilt, Art.QuiltElex, Art.QuiltFlex], OfferClockBackgrounds = [Art.BadgeCount],
        OfferBGZoneSprites = [Art.MapDesert1, Art.MapHeights1, Art.MapSwamp1, Art.MapIce1], OfferBGHeroes = [Art.QuiltClex, Art.QuiltDlex, Art.QuiltElex, Art.QuiltFlex];

    /// <summary>None yet: how many times its price an offer is worth is written, not drawn.</summary>
    private static readonly Sprite[] OfferMultipleIcons = [];

    /// <param name="multipleValue">How many times its price it is worth.</param>
    public static Sprite OfferBGNormal(int multipleValue) => OfferBGNormals.Get(multipleValue - 1)!;
    public static Sprite OfferClockBG(int multipleValue) => OfferClockBackgrounds.Get(multipleValue - 1)!;
    public static Sprite? OfferMultipleIcon(int multipleValue) => OfferMultipleIcons.Get(multipleValue - 1);

    /// <summary>From the second zone on.</summary>
    public static Sprite OfferBGZones(int zoneIndex) => OfferBGZoneSprites.Get(zoneIndex - 2)!;

    /// <summary>All heroes but the first can be bought.</summary>
    public static Sprite GetOfferHero(int heroIndex) => Heroes[heroIndex];
    public static Sprite OfferHero(PlayerType type) => OfferBGHeroes[(int)type - 1];
}
