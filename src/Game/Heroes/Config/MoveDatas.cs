using System.Numerics;

namespace WildFive;

/// <summary>A move whose strength grows with the hero who makes it.</summary>
public abstract record ScaledMove(float DamageFactor = 1, int Force = 0)
{
    /// <summary>0 until the move belongs to a hero.</summary>
    public int Damage { get; init; }

    protected static int Scale(float factor, int baseDamage) => (int)(factor * baseDamage);
}

/// <summary>A dash through enemies.</summary>
public sealed record RunAttackData() : ScaledMove(Force: 12)
{
    public AnimationCurveData MoveCurve { get; init; } = new(3 * Configs.TileWidth);
    public Sound? AttackSound { get; init; }
    public required Template Bullet { get; init; }
    public float BulletStartTime { get; init; } // s, from when to when it hits
    public float BulletEndTime { get; init; } = 1;
    public Sound? BulletSound { get; init; }

    /// <summary>When he looks for somebody to smash into the ground; less than 0 for never.</summary>
    public float SmashDownTime { get; init; } = -1;
    public SmashDownData? SmashDownData { get; init; }

    public RunAttackData Of(int baseDamage) => this with { Damage = Scale(DamageFactor, baseDamage), SmashDownData = SmashDownData?.Of(baseDamage) };
}

/// <summary>A dash as a hero makes it.</summary>
public sealed record RunAttackDataAdapter(RunAttackData Data, Template? AttackEffect, Template? DamageEffect);

/// <summary>Carries an enemy along and slams him into the ground. The others get the shock.</summary>
public sealed record SmashDownData : ScaledMove
{
    public AnimationCurveData MoveCurve { get; init; } = new(3 * Configs.TileWidth);

    /// <summary>Where he looks for the enemy.</summary>
    public required Template Collider { get; init; }
    public required BRATime Time { get; init; }
    public required Template Bullet { get; init; }
    public float BulletDamageFactor { get; init; } = 1;
    public int BulletForce { get; init; }
    public int BulletDamage { get; init; }
    public Template? GrabEffect { get; init; }
    public Template? AttackEffect { get; init; }
    public Template? DamageEffect { get; init; }
    public Sound? GrabSound { get; init; }
    public Sound? DamageSound { get; init; }

    public SmashDownData Of(int baseDamage) => this with { Damage = Scale(DamageFactor, baseDamage), BulletDamage = Scale(BulletDamageFactor, baseDamage) };

    public override string ToString() => $"[Time:{Time} Damage:{Damage} Force:{Force}]";
}

/// <summary>How an enemy is seized. The band in which he is felt for lies before the hero's front edge and over his feet.</summary>
public sealed record GrabData
{
    public float OffsetX { get; init; } = -0.2f;
    public float OffsetY { get; init; } = 0.9f;
    public float Width { get; init; } = 0.3f;
    public float Height { get; init; } = 0.4f;
    public float HitTime { get; init; }             // s that he must stay in it
    public float GrabTime { get; init; } = 0.8f;    // s that the hero holds him
    public float ReGrabTime { get; init; } = 0.5f;  // s in which the same one is seized again at once
    public float Space { get; init; } = 0.1f;       // between the two
    public float EnemyDeltaY { get; init; }
}

/// <summary>A blow at the enemy in his hands, which gives him mana.</summary>
public sealed record HoldAttackData : ScaledMove
{
    public required BRATime Time { get; init; }
    public int Mana { get; init; } = 1;
    public Template? AttackEffect { get; init; }
    public Template? DamageEffect { get; init; }

    /// <summary>The mana on its way.</summary>
    public Template? RegenEffect { get; init; }
    public Sound? Sound { get; init; }

    public HoldAttackData Of(int baseDamage) => this with { Damage = Scale(DamageFactor, baseDamage) };

    public override string ToString() => $"[Time:{Time} Damage:{Damage} Force:{Force}]";
}

/// <summary>A jump with the enemy overhead, who is rammed into the ground.</summary>
public sealed record HoldJumpData : ScaledMove
{
    public float JumpHeight { get; init; } = 3 * Configs.TileHeight + 0.1f;
    public Vector3 EnemyOffset { get; init; } = new(Configs.TileWidth / 2, 0, 0);

    /// <summary>Hits on the way down.</summary>
    public required Template EnemyBullet { get; init; }
    public float BulletDamageFactor { get; init; } = 1;
    public int BulletForce { get; init; } = 99;
    public int BulletDamage { get; init; }
    public Sound? EndAttackSound { get; init; }
    public Template? EndAttackEffect { get; init; }

    /// <summary>Hits around the landing.</summary>
    public required Template EndBullet { get; init; }
    public float EndDuration { get; init; } = 0.85f; // s
    public Template? DamageEffect { get; init; }

    public HoldJumpData Of(int baseDamage) => this with { Damage = Scale(DamageFactor, baseDamage), BulletDamage = Scale(BulletDamageFactor, baseDamage) };
}

/// <summary>A throw that is a blow.</summary>
public sealed record ClexThrowData() : ScaledMove(DamageFactor: 3, Force: 99)
{
    public required Template Bullet { get; init; }
    public float BulletTime { get; init; } = 0.1f; // s
    public float ReadyTime { get; init; } = 0.5f;
    public float Time { get; init; } = 1;
    public Sound? Sound { get; init; }
    public Template? DamageEffect { get; init; }

    public ClexThrowData Of(int baseDamage) => this with { Damage = Scale(DamageFactor, baseDamage) };
}
