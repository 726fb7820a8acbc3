/*
 * Holds the numbers for items: how they fly, what they are worth and how long they lie. Levels
 * turns a list of worths into one entry per level, with its template from Templates.Item, and
 * GetItemData reads the entries by level - 1.
 */
namespace WildFive;

public sealed partial record ItemConfig : IPackaged<ItemConfig>
{
    private const float UsualTime = 25, GemTime = 60; // s; a fight may last that long

    public static string Folder => "Configs";

    /// <summary>
    /// The place in a list sets the level: coins of 1, 5, 20 become levels 1, 2, 3, so a level 2
    /// coin is worth 5.
    /// </summary>
    public static ItemConfig Values => new()
    {
        FloatUpDuration = new(0.25f, 0.35f), FloatUpHeight = new(0.6f, 0.8f), FloatIdleDuration = 0.2f, FloatFadeHeight = 0.3f, FloatFadeDuration = 0.3f,
        SmallRange = new(new(0.5f, 1.5f), new(4, 5.5f)), NormalRange = new(new(0.8f, 2.2f), new(4.5f, 6.5f)), LargeRange = new(new(1, 3), new(5, 8)),
        GravityScale = 1.5f, BounceMagnitude = 0.5f, AirDrag = 0.5f, GroundDrag = 6,
        Coins = Levels(ItemType.Coin, UsualTime, 1, 5, 20),
        Hps = Levels(ItemType.Hp, UsualTime, 5, 10, 20, 36),
        Manas = Levels(ItemType.Mana, UsualTime, 6, 12, 24, 42),
        Ammo = Levels(ItemType.Gun, UsualTime, 1)[0], Gem = Levels(ItemType.Gem, GemTime, 1)[0],
    };

    // The value of level 1 is 1 for coins: any sum can be paid.
    private static ItemData[] Levels(ItemType type, float lifeTime, params int[] values) =>
        values.Select((value, i) => new ItemData(value, Templates.Item(type, i + 1), lifeTime)).ToArray();
}
