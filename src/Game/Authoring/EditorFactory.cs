/*
 * Holds the pictures and templates that authoring tools list or place, made once when the class is
 * initialised. Pictures are taken from Art. Piece makes a template from a line of stage text by
 * wrapping it in a function that hands the line to StageBuilder.BuildPiece. Initialisers run from
 * top to bottom, so a field that uses another, as WolfLv2 uses Wolf, has to stand below it.
 */
namespace WildFive;

/// <summary>What tools for authors show and place.</summary>
public static class EditorFactory
{
    public static readonly Sprite DamageIcon = Art.StatDamage, CriticalDamageIcon = Art.StatCritical, BulletDamageIcon = Art.StatGunDamage,
        BulletNumberIcon = Art.StatAmmo,
        HpIcon = Art.StatHealth, ArmorIcon = Art.StatShield, ManaIcon = Art.StatMana, CoinIcon = Art.IconCoin, GemIcon = Art.IconGem, KeyIcon = Art.IconKey;

    /// <summary>
    /// Decorations joins the groups of MapItemFactory into one array, group after group; it is
    /// filled once, so a later change to the groups does not reach it.
    /// </summary>
    [InspectorLine]
    public static readonly Sprite[]
        HardPlatforms = [Art.GroundTop, Art.DesertGroundTop, Art.HeightsGroundTop, Art.SwampGroundTop, Art.IceGroundTop, Art.EveningGroundTop],
        OnewayPlatforms = [Art.Oneway, Art.DesertOneway, Art.HeightsOneway, Art.SwampOneway, Art.IceOneway, Art.Beam, Art.Raft],
        Houses = [Art.HouseBody, Art.DesertHouseBody, Art.HeightsHouseBody, Art.SwampHouseBody, Art.IceHouseBody],
        Doors = [Art.Door1, Art.Door2, Art.Door3], Windows = [], // houses have theirs drawn in
        Decorations = [.. MapItemFactory.Groups.SelectMany(static group => group)];

    /// <summary>
    /// DebugFactory.GetSprite uses these diodes for lasers to the left or right and takes the rays
    /// from Art for the rest.
    /// </summary>
    public static readonly Sprite AdsChest = Art.ChestVideo, VideoBag = Art.IconVideo, InterstitialBag = Art.IconVideo,
        Spike = Art.Spikes1, Spike2 = Art.Spikes2, Spike3 = Art.Spikes3, Water = Art.Water1Front, Water2 = Art.Water2Front, Water3 = Art.Water3Front,
        Laser = Art.Laser1Diode, Laser2 = Art.Laser2Diode, Laser3 = Art.Laser3Diode, Gear = Art.Gear, Blade = Art.Blade;

    // A higher level wears more, but has the same face.
    public static readonly Sprite Wolf = Art.MissionWolf, WolfLv2 = Wolf, WolfLv3 = Wolf, Monkey = Art.MissionMonkey, MonkeyLv2 = Monkey,
        MonkeyLv3 = Monkey, Puss = Art.MissionPuss, PussLv2 = Puss,
        Bird = Art.MissionBird, BirdLv2 = Bird, BirdLv3 = Bird, Fox = Art.MissionFox, FoxLv2 = Fox, CrimsonBull = Art.MissionCrimsonBull,
        CrimsonBullLv2 = CrimsonBull,
        Snail = Art.MissionSnail, Worm = Art.MissionWorm, Egg = Art.MissionEgg, Chicken = Art.MissionChicken, Spider = Art.MissionSpider,
        Chameleon = Art.MissionChameleon,
        Rhino = Art.MissionRhino, Gorilla = Art.MissionGorilla, Cat = Art.MissionCat, RhinoKight = Art.MissionRhinoKnight, IceWizard = Art.MissionIceWizard;

    /// <summary>
    /// MapItemTemplate and EnemySpawner are put together in code instead of from a stage line; the
    /// spawner begins with EnemyType.None.
    /// </summary>
    [InspectorLine]
    public static readonly Template HardPlatformTemplate = Piece("ground 0 0 3 2"), OnewayPlatformTemplate = Piece("plank 0 0 3"),
        HouseTemplate = Piece("house 0 0 3 2"),
        ElasticPlatformTemplate = Piece("trampoline 0 0 2"), BreakPlatformTemplate = Piece("crumble 0 0 2"),
        MapItemTemplate = new(static () => new("MapItem") { new SpriteView(Art.Bush1), new MapItem() }),
        ObstacleSpawner = Piece("spikes 0 0 3"), EnemySpawner = new(static () => new("EnemySpawner") { new EnemySpawner(EnemyType.None) });

    /// <summary>
    /// Goes through EnemyType by value and keeps the animals. The ! checks nothing, so a row
    /// without a template would leave a null in the array.
    /// </summary>
    public static readonly Template[]
        AnimalTemplates = [.. Enum.GetValues<EnemyType>().Where(static type => type.IsAnimal()).Select(static type => type.Row().Template!)],
        MiscTemplates = [Piece("sign 0 0"), Piece("checkpoint 0 0"), Piece("chest 0 0"), Piece("star 0 0"), Piece("key 0 0")];

    /// <param name="line">As it is written in a stage.</param>
    internal static Template Piece(string line) => new(() => StageBuilder.BuildPiece(line));
}
