namespace WildFive;

/// <summary>The moments of a blow, in seconds from its beginning.</summary>
/// <param name="Bullet">It hits.</param>
/// <param name="Ready">The next action may follow.</param>
/// <param name="Attack">It is over.</param>
public sealed record BRATime(float Bullet, float Ready, float Attack)
{
    public override string ToString() => $"[{Bullet}, {Ready}, {Attack}]";
}

/// <summary>One blow of a combo.</summary>
/// <param name="Bullet">The area that it hits.</param>
public sealed record GroundAttackHit(BRATime Time, Template Bullet, int Damage, int Force, Template? AttackEffect, Sound? Sound)
{
    public override string ToString() => $"[Time:{Time} Damage:{Damage} Force:{Force}]";
}

/// <summary>One dive.</summary>
public sealed record AirAttackHit(Template Bullet, int Damage, int Force, Sound? Sound)
{
    public override string ToString() => $"[Damage:{Damage} Force:{Force}]";
}

/// <summary>A double jump that hurts.</summary>
/// <param name="BulletTime">Seconds until the first blow.</param>
/// <param name="AttackTime">Seconds from the first blow to the last.</param>
public sealed record DoubleJumpAttackData(Template BulletTemplate, int Damage, int Force, float BulletTime, float AttackTime,
    Template? AttackEffectTemplate, Sound? Sound)
{
    public override string ToString() => $"[Damage:{Damage}, Force:{Force}]";
}

/// <summary>A run, and what it leaves behind.</summary>
public sealed record RunData
{
    public float Speed { get; init; } = 7;      // units per second
    public Template? DustEffect { get; init; }
    public float DustStep { get; init; } = 0.2f; // way between two puffs
    public Template? WindEffect { get; init; }
    public float WindStep { get; init; } = 0.2f;

    /// <summary>With a loaded gun.</summary>
    public Template? GunDustEffect { get => field ?? DustEffect; init; }
}

/// <summary>How whoever was thrown slides on.</summary>
public sealed record HoldThrowData(float DistanceSlide, float SpeedSlide);

/// <summary>The stance behind a shield.</summary>
/// <param name="HoldTime">Seconds that the attack button must be held in a blow.</param>
public sealed record DefendData(float HoldTime = 0.3f, Template? ShieldEffect = null, Template? HitEffect = null);

/// <summary>How strong a blow is: a factor of the hero's damage, and its knock.</summary>
public sealed record BulletData(float DamageFactor = 1, int Force = 1)
{
    public int GetDamage(int baseDamage) => (int)(DamageFactor * baseDamage);
}
