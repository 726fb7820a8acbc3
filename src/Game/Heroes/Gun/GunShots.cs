/*
 * Builds the looks and sounds that the guns start from; the guns add damage and the rest in copies
 * of these records. Shot makes the common kind: a template for the flying node, a preview with the
 * same picture, and the effects for shooting, hitting and passing through. The templates of Shot
 * hold functions, so their nodes are made when a template is used, not when the fields are set.
 */
using System.Numerics;

namespace WildFive;

/// <summary>How the shots of the guns look and sound. What they do stands in <see cref="Guns"/>.</summary>
internal static class GunShots
{
    /// <summary>Units above the feet.</summary>
    public const float BarrelHeight = 0.72f;

    /// <summary>Where shots begin, unseen as far as the barrel: a foe may stand nearer than its muzzle.</summary>
    public static readonly BulletPosition AtChest = new(new(0, BarrelHeight, 0), 0.5f), AtMuzzle = new(new(0.9f, BarrelHeight, 0), 0);

    private const float Width = 0.44f; // units

    /// <summary>
    /// Pellets replaces only the template, so its preview stays a single pellet. Flame does not go
    /// through Shot and therefore has no hit sound or hit effect unless a gun adds one.
    /// </summary>
    public static readonly GunBulletData Gold = Shot(Art.FxBullet, "#FFD84A", Width),
        Blue = Shot(Art.FxBullet, "#6FB7FF", Width),
        Green = Shot(Art.FxBullet, "#A2E37A", Width),
        Orange = Shot(Art.FxBullet, "#FF9434", Width),
        Star = Shot(Art.FxBulletStar, "#9FE3FF", 0.5f),
        Ring = Shot(Art.FxBulletRing, "#5FE3DA", 0.4f),
        Pellets = Shot(Art.FxBulletPellet, "#CDCEDC", 0.24f) with { BulletTemplate = Templates.GunSpread },
        Flame = new() { BulletTemplate = Templates.GunFlame, BulletPreview = Templates.GunFlamePreview },
        Rocket = Shot(Art.FxBulletRocket, "#D2A8F2", 0.72f, static () => new HomingGunBullet()) with
        {
            ShootSound = Sounds.BulletMissle,
            HitSound = Sounds.Explosion,
            HitEffect = Fx.Effect(Fx.Clip(Art.FxBoom, "Explode", 0.62f)),
        };

    /// <summary>Smoke and a case, when the last one is gone.</summary>
    public static readonly Template Empty = Fx.Effect((Fx.Puff.Of(3, (0.3f, 0.7f), 0.5f, (0.2f, 0.35f), Fx.Cream) with
    {
        ShapeRotation = Fx.Towards(90),
        Fan = 50,
    }).At(0.9f, BarrelHeight), Fx.Debris.Of(Art.FxShell).Of(3, (1.5f, 2.5f), 0.6f, 0.28f).At(0.6f, BarrelHeight));

    private static GunBulletData Shot(Sprite picture, string colour, float width, Func<BaseGunBullet>? make = null)
    {
        // Only the plain bullet is dyed. Other pictures keep their own colours, and for them the
        // given colour reaches only the effects and the trail.
        var tint = picture == Art.FxBullet ? Colour.Of(colour) : Colour.White;
        return new()
        {
            BulletTemplate = new(() =>
            {
                // Runs for each node, so make must return a new component each time; without make
                // the shot is a linear one. The contact box is 0.4 by 0.2 whatever the width of
                // the picture.
                var shot = new Node("Shot", layer: Layers.PlayerBullet) { new ContactBox(0.4f, 0.2f), make?.Invoke() ?? new LinearGunBullet(), View() };
                if (picture == Art.FxBulletStar || picture == Art.FxBulletRocket)
                    shot.Add(new Emitter(Fx.Comet.Stream(40, 0, 0.25f, 0.45f, colour)) { SortLayer = SortLayers.Character, Order = 4 });
                return shot;
            }),
            BulletPreview = new(() => new Node("Shot", scale: new(Kit.WorldUnit)) { View() }),
            HitSound = Sounds.GunHit,
            ShootEffect = Fx.Effect(Fx.Flash.Of(0.1f, 0.9f, "#FFF2B8").At(0.9f, BarrelHeight),
                (Fx.Sparks.Of(4, (3, 5), 0.18f, (0.25f, 0.45f), colour) with { ShapeRotation = Fx.Towards(0), Fan = 50 }).At(0.9f, BarrelHeight)),
            HitEffect = Fx.Effect(Fx.Sparks.Of(4, (2.5f, 4), 0.25f, (0.25f, 0.45f), colour), Fx.Clip(Art.FxHit, "Hit", 0.22f, colour, 0.9f)),
            PassThroughEffect = Fx.Effect(Fx.Sparks.Of(6, (3, 5), 0.25f, (0.25f, 0.45f), colour) with { ShapeRotation = Fx.Towards(0), Fan = 80 }),
        };

        // The height follows from the picture: one of 100 by 50 at width 0.44 becomes 0.22 high.
        SpriteView View() => new(picture)
        {
            Tint = tint,
            Size = new(width, width * picture.Size.Y / picture.Size.X),
            SortLayer = SortLayers.Character,
            Order = 5,
        };
    }
}
