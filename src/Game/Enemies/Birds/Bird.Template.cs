/*
 * Describes the node trees of the bird, of the feather it shoots and of the bomb it drops. The
 * bird is one static template, while BirdShot and BirdBomb make a template for the damage they are
 * given.
 */
namespace WildFive;

public static partial class Templates
{
    public static readonly Template Bird = new(static () =>
    {
        // Made ahead of the tree because it is used twice: as BombObject of the Bird and as the
        // picture under the rig. Both must be the same view, or the bird would hide and show a
        // bomb that nobody sees.
        var bomb = new SpriteView { SortLayer = SortLayers.Character, Order = -1 };
        return new Node("Bird", Constants.Enemy, Layers.Enemy)
        {
            new ContactBox(1, 0.9f, 0, 0.45f), new Bird { BombObject = bomb }, new SkinController(), new SortGroup(SortLayers.Character),
            new Node("Rig") { new RigView(Art.Bird) { SortLayer = SortLayers.Character }, new ClipPlayer(), new Node("Bomb", at: new(0, -0.15f, 0)) { bomb } },
        };
    });

    /// <summary>
    /// The damage is captured by the factory, so each value needs its own template.
    /// </summary>
    internal static Template BirdShot(int damage) => new(() => new Node("Feather", layer: Layers.EnemyBullet, at: new(0.6f, 0.3f, 0))
    {
        new ContactBox(0.3f, 0.3f),
        new EnemyParabolaBullet
        {
            Damage = damage,
            Height = 0.35f,
            SpeedX = 4.2f,
            SpeedY = 0.8f,
            Destroyable = true,
            CollisionEffect = EnemyEffects.Collision,
            HitObstacleEffect = EnemyEffects.HitObstacle,
            DisappearEffect = EnemyEffects.Disappear,
        },
        new Spin(720), new SpriteView(Art.FxBirdShot) { SortLayer = SortLayers.Character, Order = 5 },
    });

    internal static Template BirdBomb(int damage) => new(() => new Node("Bomb", layer: Layers.EnemyBullet)
    {
        new ContactBox(0.4f, 0.4f),
        new BombBullet
        {
            Damage = damage,
            Force = 2,
            Radius = 1.8f,
            DenoteTime = 0.4f,
            GroundDrag = 3,
            CollideFX = EnemyEffects.Collide,
            ExplosionFX = EnemyEffects.Explosion,
        },
        new Node("Picture") { new SpriteView(Art.FxBirdBomb) { SortLayer = SortLayers.Character, Order = 5 } },
    });
}
