namespace WildFive;

/// <summary>How a hit is shown: the tint of whoever was hit, and the number that rises from him.</summary>
public sealed partial record EffectConfig : SingletonAsset<EffectConfig>
{
    public Colour DamagedColor { get; init; } = new(1, 100 / 255f, 100 / 255f);
    public float DamagedTime { get; init; } = 0.1f; // s

    [MinMaxRange(0, 3)] public RangedFloat FloatUpDuration { get; init; } // s
    [MinMaxRange(0, 4)] public RangedFloat FloatUpHeight { get; init; }
    public float FloatIdleDuration { get; init; }
    public float FloatFadeDuration { get; init; }
    public float FloatFadeHeight { get; init; }
    public float RandomRangeX { get; init; } // either way
    public float RandomRangeY { get; init; }

    /// <summary>A number this close to the last one moves aside.</summary>
    public float EvadeLastPosRange { get; init; } = 0.3f;

    public YoyoGhostConfig YoyoGhost { get; init; } = new();
}

public sealed partial record EffectConfig : IPackaged<EffectConfig>
{
    public static string Folder => "Configs";

    public static EffectConfig Values => new()
    {
        FloatUpDuration = new(0.25f, 0.35f),
        FloatUpHeight = new(0.9f, 1.3f),
        FloatIdleDuration = 0.25f,
        FloatFadeDuration = 0.3f,
        FloatFadeHeight = 0.45f,
        RandomRangeX = 0.6f,
        RandomRangeY = 0.3f,
    };
}
