/*
 * Gives authoring tools pictures by item, obstacle or zone, and templates of nodes to place.
 * Pictures are chosen by a switch or from arrays whose first entry stands for level or zone 1.
 * Templates come from EditorFactory, from a stage line through its Piece, or from a function here
 * that puts a node together. The static initialisers read fields of EditorFactory, so its own
 * initialisers have to succeed before anything here can be used.
 */
namespace WildFive;

/// <summary>Pictures of what a stage makes only while it is played, and empty sections and spawners to begin with. For authors.</summary>
public static class DebugFactory
{
    public static readonly Sprite WoodenBox = Art.Chest;
    public static readonly Sprite AdsChest = EditorFactory.AdsChest;
    public static readonly Sprite VideoBag = EditorFactory.VideoBag;
    /// <summary>
    /// The same picture as VideoBag: both come from Art.IconVideo.
    /// </summary>
    public static readonly Sprite InterstitialBag = EditorFactory.InterstitialBag;

    /// <summary>
    /// Made from the same stage lines as the sign, checkpoint and chest in
    /// EditorFactory.MiscTemplates, but as templates of their own.
    /// </summary>
    public static readonly Template RoadSignTemplate = EditorFactory.Piece("sign 0 0"), CheckpointTemplate = EditorFactory.Piece("checkpoint 0 0"),
        WoodenBoxTemplate = EditorFactory.Piece("chest 0 0"),
        AdsChestTemplate = EditorFactory.Piece("videochest 0 0"), AdsBagTemplate = EditorFactory.Piece("videobag 0 0");

    // of no level in particular
    private static readonly Sprite HpX = EditorFactory.HpIcon, CoinX = EditorFactory.CoinIcon, ManaX = EditorFactory.ManaIcon;
    private static readonly Sprite Nest = Art.MissionEgg, Nest2 = Art.MissionBird;

    // By level, from 1
    private static readonly Sprite[] Hps = [Art.PotionHealth],
        Coins = [Art.Coin1, Art.Coin2, Art.Coin3], Manas = [Art.PotionMana];

    // By zone, from 1
    private static readonly Sprite[] RoadSigns = [Art.Sign, Art.DesertSign, Art.HeightsSign, Art.SwampSign, Art.IceSign], Checkpoints = [Art.MissionCheckpoint];

    public static Sprite Key => Art.Key;
    /// <summary>
    /// The coin of level 1; GetItem with a level below 1 answers Art.IconCoin instead.
    /// </summary>
    public static Sprite Coin => Art.Coin1;

    public static Template Start { get; } = new(static () => new("Start") { new PlayerTrigger() });
    public static Template MinBlock { get; } = Block("Min");
    public static Template MaxBlock { get; } = Block("Max");
    /// <summary>
    /// After new only types are looked up, so the property of the same name is not in the way; the
    /// same goes for Wave.
    /// </summary>
    public static Template Area { get; } = new(static () => new("Area") { new Area(), new Node("Children") });
    public static Template Wave { get; } = new(static () => new("Wave") { new Wave(), new Node("Children") });
    public static Template PlayerTrigger { get; } = EditorFactory.Piece("trigger 0 0 3 3");
    /// <summary>
    /// Properties with an arrow hand on the very templates of EditorFactory; those with an
    /// initialiser make one of their own, once.
    /// </summary>
    public static Template Platform => EditorFactory.HardPlatformTemplate;
    public static Template OnewayPlatform => EditorFactory.OnewayPlatformTemplate;
    public static Template House => EditorFactory.HouseTemplate;
    public static Template EnemySpawner => EditorFactory.EnemySpawner;
    public static Template ObstacleSpawner => EditorFactory.ObstacleSpawner;
    public static Template ItemSpawner { get; } = EditorFactory.Piece("coin 0 0");
    public static Template ShopSpawner { get; } = EditorFactory.Piece("shop 0 0");

    /// <summary>A higher level wears more, but has the same face.</summary>
    public static Sprite GetEnemy(EnemyType type, int level) => type.Row().Portrait;

    /// <param name="level">Below 1: any.</param>
    public static Sprite? GetItem(ItemType type, int level) => type switch
    {
        ItemType.Hp => level < 1 ? HpX : Hps.Get(level - 1),
        ItemType.Mana => level < 1 ? ManaX : Manas.Get(level - 1),
        ItemType.Coin => level < 1 ? CoinX : Coins.Get(level - 1),
        ItemType.Gun => EditorFactory.BulletNumberIcon,
        ItemType.Gem => Art.Gem,
        ItemType.Necessary => Art.IconRandom,
        _ => null,
    };

    /// <param name="direction">Lasers that point to a side stand upright.</param>
    public static Sprite? GetSprite(ObstacleType type, Direction direction)
    {
        // Counts for the three lasers alone: Laser to the left or right gives Art.Laser1Diode, any
        // other direction Art.Laser1Ray1.
        var isUpright = direction is Direction.Left or Direction.Right;
        return type switch
        {
            ObstacleType.Spike => EditorFactory.Spike,
            ObstacleType.Spike2 => EditorFactory.Spike2,
            ObstacleType.Spike3 => EditorFactory.Spike3,
            ObstacleType.Gear => EditorFactory.Gear,
            ObstacleType.Blade => EditorFactory.Blade,
            ObstacleType.Water => EditorFactory.Water,
            ObstacleType.Water2 => EditorFactory.Water2,
            ObstacleType.Water3 => EditorFactory.Water3,
            ObstacleType.Laser => isUpright ? EditorFactory.Laser : Art.Laser1Ray1,
            ObstacleType.Laser2 => isUpright ? EditorFactory.Laser2 : Art.Laser2Ray1,
            ObstacleType.Laser3 => isUpright ? EditorFactory.Laser3 : Art.Laser3Ray1,
            _ => null,
        };
    }

    /// <summary>
    /// Zone 2 reads index 1, the desert sign. The ! checks nothing at run time: whatever Get
    /// answers goes on to the caller.
    /// </summary>
    public static Sprite GetRoadSign(int zone) => RoadSigns.Get(zone - 1)!;
    public static Sprite GetCheckpoint(int zone) => Checkpoints.Get(zone - 1)!;
    /// <summary>
    /// The bird for the last zone alone, the egg for any other number, even one out of range.
    /// </summary>
    public static Sprite GetNest(int zone) => zone == Configs.ZoneCount ? Nest2 : Nest;

    /// <summary>
    /// One tile wide and 30 tiles high; Min and Max differ in name alone.
    /// </summary>
    private static Template Block(string name) => new(() => new(name, Constants.Block) { new ContactBox(Configs.TileWidth, 30 * Configs.TileHeight) });
}
