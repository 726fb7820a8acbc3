namespace WildFive;

/// <summary>How the hero throws an enemy: the moments of his move, and the arc of the flight.</summary>
public sealed record ThrowData(Sound? Sound = null)
{
    public Parabola2 Parabola { get; init; } = new(4.67f, 1, 7);
    public float OffsetX { get; init; }
    public float BulletTime { get; init; } = 0.1f; // s until it leaves his hands
    public float ReadyTime { get; init; } = 0.5f;
    public float Time { get; init; } = 1;

    /// <summary>How far the thrown one still rises; 0 when he only falls.</summary>
    public float Top => MathF.Pow(OffsetX * 2 * Parabola.Height / Parabola.Distance, 2) / Parabola.Height;
}

/// <summary>One throw, as the thrown enemy gets it.</summary>
public sealed record ThrowDataAdapter(ThrowData Data)
{
    public float FallSlideDistance { get; init; }
    public int RollCount { get; init; } = 1;
    public int Damage { get; init; }
    public int Force { get; init; }

    // For whom the thrown one meets
    public int BulletDamage { get; init; }
    public int BulletForce { get; init; }
    public Template? AttackEffectTemplate { get; init; }
    public Template? DamageEffectTemplate { get; init; }
    public Template? BulletDamageEffectTemplate { get; init; }

    public Parabola2 Parabola => Data.Parabola;
    public float BulletTime => Data.BulletTime;
    public float ReadyTime => Data.ReadyTime;
    public float Time => Data.Time;
    public Sound? Sound => Data.Sound;
    public float Top => Data.Top;
}
