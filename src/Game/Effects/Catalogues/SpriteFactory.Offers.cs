namespace WildFive;

// What lies behind and on an offer of the shop, and on the counts of what is new there.
public static partial class SpriteFactory
{
    private static readonly Sprite[] OfferBGNormals = [Art.OfferPlain, Art.OfferCheap], OfferClockBackgrounds = [Art.PanelDark],
        OfferBGZoneSprites = [Art.OfferDesert, Art.OfferHeights, Art.OfferSwamp, Art.OfferIce],
        OfferBGHeroes = [Art.OfferClex, Art.OfferDlex, Art.OfferElex, Art.OfferFlex];

    // An offer at its usual price boasts of nothing.
    private static readonly Sprite?[] OfferMultipleIcons = [null, Art.OfferX2, Art.OfferX3];

    public static Sprite OfferClockBackgroundZone => Art.PanelDark;
    public static Sprite IconNotificationNormal => Art.BadgeCount;
    public static Sprite IconNotificationLow => Art.BadgeCountLow;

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
