using System.Numerics;

namespace WildFive;

/// <summary>Nine guns: five that the first hero gets one after another, and one for each of the others.</summary>
public static class Guns
{
    private const string Gold = "#FFD84A", Blue = "#6FB7FF", Green = "#A2E37A", Orange = "#FF9434", Ice = "#9FE3FF";

    private static readonly GunBulletData Rocket = Shot(Art.FxBulletRocket, "#D2A8F2", 0.72f, static () => new HomingGunBullet()) with
    {
        Damage = 30,
        DamageSize = new(1.8f, 1.8f),
        TurnSpeed = 240,
        StartAngle = 20,
        Speed = 11,
        ShootSound = Sounds.BulletMissle,
        HitSound = Sounds.Explosion,
        HitEffect = Fx.Effect(Fx.Clip(Art.FxBoom, "Explode", 0.62f)),
    };

    public static readonly GunData[] Alex =
    [
        Gun(1, 10, Sounds.GunAttackLv1, Shot(Art.FxBullet, Gold, 0.44f) with { Damage = 12 }),
        Gun(2, 12, Sounds.GunAttackLv2, Shot(Art.FxBullet, Blue, 0.44f) with { Damage = 15 }),
        Gun(3, 15, Sounds.GunAttackLv3, Shot(Art.FxBullet, Green, 0.44f) with { Damage = 15 }) with { Automatic = true },
        Gun(4, 18, Sounds.GunAttackLv4, Shot(Art.FxBullet, Orange, 0.44f) with { Damage = 10 }) with
        {
            Automatic = true,
            NumBulletPerShot = 3,
            MultiShotRate = 0.06f,
        },
        Gun(5, 20, Sounds.GunAttackLv5, Shot(Art.FxBulletStar, Ice, 0.5f) with
        {
            Damage = 20,
            PassThrough = true,
        }) with { Automatic = true, SpecialBullet = Rocket, SpecialBulletRate = new(3, 5) },
    ];

    public static readonly GunData Clex = Gun(0, 24, Sounds.GunAttackFire,
        new GunBulletData
        {
            BulletTemplate = Templates.GunFlame,
            BulletPreview = Templates.GunFlamePreview,
            Damage = 10,
            Range = 4,
            Speed = 8,
            BurnTime = 1,
            PassThrough = true,
            IgnoreOneWay = true,
        }) with { Automatic = true },
        Dlex = Gun(0, 12, Sounds.DlexGun,
            Shot(Art.FxBulletPellet, "#CDCEDC", 0.24f) with { BulletTemplate = Templates.GunSpread, Damage = 14, Range = 6 }) with { ShootRate = 0.5f },
        Elex = Gun(0, 15, Sounds.ElexGun, Shot(Art.FxBulletRing, "#5FE3DA", 0.4f) with { Damage = 18, PassThrough = true }),
        Flex = Gun(0, 10, Sounds.BulletMissle, Rocket) with { ShootRate = 0.6f };

    /// <param name="skin">Of the costumes with a gun in the hand; 0 for none.</param>
    private static GunData Gun(int skin, int ammo, Sound sound, GunBulletData bullet) => new()
    {
        Ammo = ammo, NormalBullet = bullet with { ShootSound = sound }, SkinSprites = skin == 0 ? null : new Sprite($"{Art.Alex.Name}.Gun{skin}"),
        OutOfAmmoEffect = Fx.Effect(((FxPart)(Fx.Puff.Of(3, (0.3f, 0.7f), 0.5f, (0.2f, 0.35f), Fx.Cream) with
        {
            ShapeRotation = Fx.Towards(90),
            Fan = 50,
        })).At(0.9f, 0.95f), ((FxPart)Fx.Debris.Of(Art.FxShell).Of(3, (1.5f, 2.5f), 0.6f, 0.28f)).At(0.6f, 0.95f)),
    };

    private static GunBulletData Shot(Sprite picture, string colour, float width, Func<BaseGunBullet>? make = null)
    {
        var tint = picture == Art.FxBullet ? Colour.Of(colour) : Colour.White;
        return new()
        {
            BulletTemplate = new(() =>
            {
                var shot = new Node("Shot", layer: Layers.PlayerBullet) { new ContactBox(0.4f, 0.2f), make?.Invoke() ?? new LinearGunBullet(), View() };
                if (picture == Art.FxBulletStar || picture == Art.FxBulletRocket)
                    shot.Add(new Emitter(Fx.Comet.Stream(40, 0, 0.25f, 0.45f, colour)) { SortLayer = SortLayers.Character, Order = 4 });
                return shot;
            }),
            BulletPreview = new(() => new Node("Shot", scale: new(Kit.WorldUnit)) { View() }),
            HitSound = Sounds.GunHit,
            ShootEffect = Fx.Effect(((FxPart)Fx.Flash.Of(0.1f, 0.9f, "#FFF2B8")).At(0.9f, 0.95f),
                ((FxPart)(Fx.Sparks.Of(4, (3, 5), 0.18f, (0.25f, 0.45f), colour) with { ShapeRotation = Fx.Towards(0), Fan = 50 })).At(0.9f, 0.95f)),
            HitEffect = Fx.Effect(Fx.Sparks.Of(4, (2.5f, 4), 0.25f, (0.25f, 0.45f), colour), Fx.Clip(Art.FxHit, "Hit", 0.22f, colour, 0.9f)),
            PassThroughEffect = Fx.Effect(Fx.Sparks.Of(6, (3, 5), 0.25f, (0.25f, 0.45f), colour) with { ShapeRotation = Fx.Towards(0), Fan = 80 }),
        };

        SpriteView View() => new(picture)
        {
            Tint = tint,
            Size = new(width, width * picture.Size.Y / picture.Size.X),
            SortLayer = SortLayers.Character,
            Order = 5,
        };
    }
}
