using System.Numerics;

namespace WildFive;

/// <param name="HideDistance">How far a shot flies before it is seen: it begins inside the gun.</param>
public sealed record BulletPosition(Vector3 Offset, float HideDistance);

/// <summary>A gun.</summary>
public sealed record GunData
{
    public int Ammo { get; init; } = 10;
    public float ShootRate { get; init; } = 0.3f; // s between two shots

    /// <summary>Goes on while the button is held.</summary>
    public bool Automatic { get; init; }

    /// <summary>So many shots lie between two special ones.</summary>
    public RangedInt SpecialBulletRate { get; init; }
    public Template? OutOfAmmoEffect { get; init; } = GunShots.Empty;
    [InspectorLine] public BulletPosition StandPos { get; init; } = GunShots.AtChest;
    public BulletPosition WalkPos { get; init; } = GunShots.AtChest;
    [InspectorLine] public int NumBulletPerShot { get; init; } = 1;
    public float MultiShotRate { get; init; } = 0.2f; // s between them
    public float MultiShotRangeY { get; init; } = 0.3f;
    [InspectorLine] public GunBulletData? NormalBullet { get; init; }
    public GunBulletData? SpecialBullet { get; init; }

    /// <summary>The costume with the gun in the hand.</summary>
    public Sprite? SkinSprites { get; init; }
}

/// <summary>What a gun shoots with.</summary>
public sealed record GunBulletData
{
    public required Template BulletTemplate { get; init; }

    /// <summary>Its picture alone, for the hero page. A fan shows the shots that it splits into.</summary>
    public Template? BulletPreview { get; init; }
    public int Damage { get; init; } = 5;
    public int Force { get; init; } = 1;
    public float Range { get; init; } = 10;
    public float Speed { get; init; } = 15;

    /// <summary>Explodes over such an area instead of hitting one enemy.</summary>
    public Vector2 DamageSize { get; init; }
    public Vector3 ExplodeOffset { get; init; }
    public bool ForceDamage { get; init; }
    public bool PassThrough { get; init; }
    public bool IgnoreOneWay { get; init; }
    public bool IgnorePlatform { get; init; }
    public Sound? ShootSound { get; init; }
    public Sound? HitSound { get; init; }
    public float BurnTime { get; init; } = -1; // s
    public Template? ShootEffect { get; init; }
    public Template? HitEffect { get; init; }
    public Template? PassThroughEffect { get; init; }

    // Of homing ones
    public float LifeTime { get; init; } = 5;    // s
    public float TurnSpeed { get; init; } = 60;  // degrees per second
    public float StartAngle { get; init; } = 45;
}
