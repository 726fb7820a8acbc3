/*
 * Holds the recipes for the small creatures and for what belongs to them. Animal builds the common
 * body: a node with contact box, behaviour and sort group, and a "Rig" child with the drawing and
 * its clips. Its hangs flag turns the body over: the box centre goes from half the height above
 * the place to half below, and the rig is lowered by the full height. Webs, threads, the nest and
 * the blast are not built by Animal and set up their own nodes.
 */
namespace WildFive;

public static partial class Templates
{
    /// <summary>
    /// Used for both worms, for the box as well as for how far the rig is lowered.
    /// </summary>
    public const float WormHeight = 1;

    /// <summary>
    /// One instance shared by the configs that name it, so a change here reaches them all.
    /// </summary>
    private static readonly EnemyItem Coins = new(ItemType.Coin, 1, 2);

    /// <summary>
    /// The orders keep the web (-2) behind its thread (-1), and the worm's knot (+1) in front of
    /// the worm's thread (-1). That thread has its pivot at the top, so its place is the upper end.
    /// </summary>
    public static readonly Template SpiderWeb =
        new(static () => new Node("Web") { new SpriteView(Art.SpiderWeb) { SortLayer = SortLayers.Character, Order = SortingOrders.Enemy - 2 } }),
        SpiderFilament = new(static () => new Node("Thread")
        {
            new SpriteView(Art.SpiderThread) { SortLayer = SortLayers.Character, Order = SortingOrders.Enemy - 1 },
        }),
        WormFilament = new(static () => new Node("Thread")
        {
            new VTiledSprite { Body = Art.WormThread, Pivot = Pivot.Top, SortLayer = SortLayers.Character, Order = SortingOrders.Enemy - 1 },
        }),
        WormFilamentTop = new(static () => new Node("Knot")
        {
            new SpriteView(Art.WormKnot) { SortLayer = SortLayers.Character, Order = SortingOrders.Enemy + 1 },
        });

    public static readonly Template Spider = Animal(Art.Spider, 0.9f, 0.9f,
        static () => new Spider(new() { Hp = 60, Damage = 4, Item = Coins, AttackDamageEffect = EnemyEffects.SpiderBite, DieEffect = EnemyEffects.SpiderDie }));

    /// <summary>
    /// What it drops is a ChestItem given beside the config, not an Item within it as for the
    /// spider.
    /// </summary>
    public static readonly Template Snail = Animal(Art.Snail, 1.1f, 0.9f, static () => new Shield(
        new()
        {
            TotalHP = 60,
            Damage = 4,
            Speed = 0.7f,
            WalkTimeRange = new(3, 5),
            DefenseTimeRange = new(1.5f, 2.5f),
            PreDefenseTime = 0.4f,
            StunTime = 0.8f,
            AttackTime = 0.5f,
            DetectRange = new(1.8f, 1.8f, 1.8f, 0.5f),
        }, new ChestItem(ItemType.Coin, 1, 3)));

    public static readonly Template Egg = Animal(Art.Egg, 0.5f, 0.6f, static () => new Stone(new() { Damage = 4, FallSpeed = 2, Acc = 0.12f }));

    /// <summary>
    /// Built without Animal, so it has no contact box and neither the enemy tag nor the enemy
    /// layer.
    /// </summary>
    public static readonly Template Nest = new(static () => new Node("Nest")
    {
        new Nest(new() { DetectRange = new(0.9f, 0.9f, 0, 8) }),
        new Node("Rig") { new RigView(Art.Nest) { SortLayer = SortLayers.Character }, new ClipPlayer() },
    });

    /// <summary>
    /// Both hang: with a height of 1 the box reaches from the place down to -1, its centre at -0.5.
    /// The blast's box has the same centre and reaches from 0.7 above the place to 1.7 below.
    /// BombWorm sets no damage of its own; the blast carries it. WormBlast is initialised after
    /// BombWorm, which works because the recipe reads it only when it runs.
    /// </summary>
    public static readonly Template Worm = Animal(Art.Worm, 0.6f, WormHeight, hangs: true,
        make: static () => new Worm(WormTypes.Worm, new() { TotalHP = 24, Damage = 3, SpeedDown = 1.2f, SpeedUp = 0.9f, StunTime = 0.8f, Item = Coins })),
        BombWorm = Animal(Art.Bombworm, 0.6f, WormHeight, hangs: true,
            make: static () => new Worm(WormTypes.Bomb, new() { TotalHP = 24, SpeedDown = 1.2f, SpeedUp = 0.9f, BombBullet = WormBlast })),
        WormBlast = new(static () => new Node("Blast", layer: Layers.EnemyBullet)
        {
            new ContactBox(2.4f, 2.4f, 0, -0.5f),
            new EnemyBombBullet { Damage = 10, Force = 12, CollisionEffect = EnemyEffects.Explosion },
        });

    /// <summary>
    /// Chase and patrol lengths are given in tiles and grow with TileWidth; ChaseDetectRange is in
    /// plain units and has to be changed by hand.
    /// </summary>
    public static readonly Template Chicken = Animal(Art.Chicken, 0.9f, 1, static () => new Chicken(new()
    {
        Hp = 60,
        Damage = 5,
        Force = 12,
        Item = Coins,
        ChaseSpeed = 5,
        ChaseDistance = 6 * Configs.TileWidth,
        ChaseRadius = 6 * Configs.TileWidth,
        PatrolRadius = 2 * Configs.TileWidth,
        ChaseDetectRange = new(5, 2, 1.5f, 0.5f),
        ChaseDamageEffect = EnemyEffects.ChickenPeck,
        SmokeTemplate = EnemyEffects.ChickenSmoke,
        DustTemplate = EnemyEffects.ChickenDust,
    }));

    /// <summary>
    /// Stands on its place: with a height of 0.7 its box is centred 0.35 above it.
    /// </summary>
    public static readonly Template Chameleon = Animal(Art.Chameleon, 1.3f, 0.7f, static () => new Chameleon(new()
    {
        Hp = 72,
        Damage = 5,
        Item = Coins,
        MoveSpeed = 1.2f,
        AttackDamageEffect = EnemyEffects.ChameleonLick,
        DieEffect = EnemyEffects.ChameleonDie,
    }));

    /// <param name="hangs">Its place is its head, not its feet.</param>
    private static Template Animal(Sprite figure, float width, float height, Func<Animal> make, bool hangs = false) =>
        new(() => new Node(figure.Name, Constants.Enemy, Layers.Enemy)
    {
        new ContactBox(width, height, 0, hangs ? -height / 2 : height / 2), make(), new SortGroup(SortLayers.Character),
        new Node("Rig", at: new(0, hangs ? -height : 0, 0))
        {
            new RigView(figure) { SortLayer = SortLayers.Character },
            new ClipPlayer(),
            new AnimationEventHandler(),
        },
    });
}
