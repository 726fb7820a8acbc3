/*
 * Builds the templates of the soldiers, of their blows and of what the monkey throws. The fields
 * call the small factory methods below, which wrap the making of a node in a lambda. Blows and
 * shots are arrays ordered by level, with the weakest first.
 */
using System.Numerics;

namespace WildFive;

public static partial class Templates
{
    public static readonly Template Wolf = Soldier(EnemyType.Wolf), Monkey = Soldier(EnemyType.Monkey), Puss = Soldier(EnemyType.Puss),
        Fox = Soldier(EnemyType.Fox),
        CrimsonBull = Soldier(EnemyType.CrimsonBull, 1.6f, 1.9f);

    // Blows by level. Each box lies before the feet of one who looks to the right.
    public static readonly Template[] WolfBlow = Blows(new(0.9f, 0.8f), new(1.2f, 1.2f), 1, 4, 7, 10),
        PussBlow = Blows(new(0.8f, 0.8f), new(1.2f, 1.4f), 1, 8, 11),
        PussPounce = Blows(new(0.3f, 0.8f), new(1, 1.4f), Knock, 8, 11), FoxBlow = Blows(new(0.8f, 0.8f), new(1.2f, 1.4f), 1, 9, 12),
        FoxRoll = Blows(new(0.2f, 0.6f), new(1.1f, 1.1f), Knock, 9, 12),
        CrimsonBullBlow = Blows(new(1.2f, 0.9f), new(1.6f, 1.6f), Knock, 12, 16);

    /// <summary>A banana, a coconut, and a bomb.</summary>
    public static readonly Template[] MonkeyShot = [Fruit(1, 4), Fruit(2, 7), Bomb(3, 10)];

    internal const int Knock = 12; // stronger than the hero is heavy

    /// <summary>
    /// Computed at each read, so it does not depend on the order in which static fields are
    /// initialised.
    /// </summary>
    private static Vector2 ThrowingHand => new(0.87f, 0.9f); // of a monkey who looks to the right

    /// <summary>
    /// The box is centred at half its height, which puts its bottom at the feet: a height of 1.9
    /// gives a middle of 0.95.
    /// </summary>
    private static Template Soldier(EnemyType type, float width = 0.8f, float height = 1.6f) => new(() => new Node(type.ToString(), Constants.Enemy,
        Layers.Enemy)
    {
        new ContactBox(width, height, 0, height / 2), new Soldier(), new SkinController(), new SortGroup(SortLayers.Character),
        new Node("Rig") { new RigView(SkinFactory.FigureOf(type)) { SortLayer = SortLayers.Character }, new ClipPlayer(), new Footing() },
    });

    /// <summary>
    /// The first number after the two vectors is the force, the rest are damages, one template for
    /// each. The wolf's 1, 4, 7, 10 means force 1 and three levels with 4, 7 and 10.
    /// </summary>
    private static Template[] Blows(Vector2 middle, Vector2 size, int force, params int[] damages) =>
        [.. damages.Select(damage => new Template(() => new Node("Blow", at: new(middle, 0))
    {
        new ContactBox(size.X, size.Y), new EnemyStaticBullet { Damage = damage, Force = force, CollisionEffect = EnemyEffects.Collision },
    }))];

    /// <summary>
    /// Starts at the hand through the node's own position. At speed 6 a length of 7 lasts about 1.2
    /// seconds.
    /// </summary>
    private static Template Fruit(int level, int damage) => new(() => new Node("Fruit", layer: Layers.EnemyBullet, at: new(ThrowingHand, 0))
    {
        new ContactBox(0.3f, 0.3f),
        new EnemyLinearBullet
        {
            Damage = damage,
            Speed = 6,
            MaxLength = 7, // nobody is hit from outside the picture
            Destroyable = true,
            CollisionEffect = EnemyEffects.Collision,
            HitObstacleEffect = EnemyEffects.HitObstacle,
            DisappearEffect = EnemyEffects.Disappear,
        },
        new Spin(540), new SpriteView(Ammo(level)) { SortLayer = SortLayers.Character, Order = 5 },
    });

    /// <summary>
    /// The hand goes into Offset here, not into the node's position. Attack.Fire looks for
    /// BombBullet on the prototype to tell a bomb from other shots.
    /// </summary>
    private static Template Bomb(int level, int damage) => new(() => new Node("Bomb", layer: Layers.EnemyBullet)
    {
        new ContactBox(0.4f, 0.4f),
        new BombBullet
        {
            Damage = damage,
            Force = 2,
            Offset = ThrowingHand,
            ThrowConstantForce = new(6, 1.5f),
            Radius = 1.8f,
            DenoteTime = 1.5f,
            GroundDrag = 8,
            Destroyable = true,
            CollideFX = EnemyEffects.Collide,
            ExplosionFX = EnemyEffects.Explosion,
        },
        new Node("Picture") { new SpriteView(Ammo(level)) { SortLayer = SortLayers.Character, Order = 5 } },
    });

    /// <summary>
    /// The level must be one for which the monkey has a skin, as the picture is looked up under
    /// that skin's name.
    /// </summary>
    private static Sprite Ammo(int level) => new($"{SkinFactory.GetSkin(EnemyType.Monkey, level)!.Name}/ammo");
}
