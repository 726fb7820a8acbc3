/*
 * Sets the numbers of each gun as plain data on top of the looks from GunShots. A with expression
 * copies a look and changes only the values it names, so the shared one stays as it is. What is
 * not named keeps its default, such as 0.3 s between shots. GunNormalComponent takes the
 * ammunition, pace and templates from here, and the shots read their damage and speed in flight.
 */
namespace WildFive;

/// <summary>
/// Nine guns: five that the first hero gets one after another, and one for each of the others. While there is ammunition the fists rest,
/// so a gun should fell a foe about as fast as they do.
/// </summary>
public static class Guns
{
    /// <summary>
    /// Must stand above Alex and Flex: static fields are set in the order of the text, and both
    /// would take null from one below them. At 240 degrees per second a half turn takes 0.75 s.
    /// </summary>
    private static readonly GunBulletData Rocket = GunShots.Rocket with
    {
        Damage = 75,
        DamageSize = new(1.8f, 1.8f),
        Speed = 11,
        TurnSpeed = 240,
        StartAngle = 20,
    };

    /// <summary>
    /// Entry 0 has skin 1, and the damage rises with the index: at 0.3 s per shot, 36 makes 120 per
    /// second and 55 about 183.
    /// </summary>
    public static readonly GunData[] Alex =
    [
        new()
        {
            Ammo = 10,
            NormalBullet = GunShots.Gold with { Damage = 36, ShootSound = Sounds.GunAttackLv1 },
            SkinSprites = Skin(1),
        },
        new()
        {
            Ammo = 12,
            NormalBullet = GunShots.Blue with { Damage = 42, ShootSound = Sounds.GunAttackLv2 },
            SkinSprites = Skin(2),
        },
        new()
        {
            Ammo = 15,
            Automatic = true,
            NormalBullet = GunShots.Green with { Damage = 46, ShootSound = Sounds.GunAttackLv3 },
            SkinSprites = Skin(3),
        },
        new()
        {
            Ammo = 18,
            Automatic = true,
            NormalBullet = GunShots.Orange with { Damage = 50, ShootSound = Sounds.GunAttackLv4 },
            SkinSprites = Skin(4),
        },
        new()
        {
            Ammo = 20,
            Automatic = true,
            SpecialBulletRate = new(3, 5),
            NormalBullet = GunShots.Star with { Damage = 55, PassThrough = true, ShootSound = Sounds.GunAttackLv5 },
            SpecialBullet = Rocket,
            SkinSprites = Skin(5),
        },
    ];

    /// <summary>
    /// A range of 4 at speed 8 lasts 0.5 s, longer than the 0.3 s between shots, so flames overlap.
    /// </summary>
    public static readonly GunData Clex = new()
    {
        Ammo = 24,
        Automatic = true,
        StandPos = GunShots.AtMuzzle,
        WalkPos = GunShots.AtMuzzle,
        NormalBullet = GunShots.Flame with
        {
            Damage = 30,
            Range = 4,
            Speed = 8,
            BurnTime = 1,
            PassThrough = true,
            IgnoreOneWay = true,
            ShootSound = Sounds.GunAttackFire,
        },
    };

    /// <summary>
    /// The damage is that of one pellet, since a fan hands the same data to all its shots.
    /// </summary>
    public static readonly GunData Dlex = new()
    {
        Ammo = 12,
        ShootRate = 0.5f,
        NormalBullet = GunShots.Pellets with { Damage = 30, Range = 6, ShootSound = Sounds.DlexGun },
    };

    public static readonly GunData Elex = new()
    {
        Ammo = 15,
        NormalBullet = GunShots.Ring with { Damage = 42, PassThrough = true, ShootSound = Sounds.ElexGun },
    };

    public static readonly GunData Flex = new()
    {
        Ammo = 10,
        ShootRate = 0.6f,
        NormalBullet = Rocket,
    };

    // The costume with the gun in the hand
    private static Sprite Skin(int level) => new($"{Art.Alex.Name}.Gun{level}");
}
