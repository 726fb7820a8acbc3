namespace WildFive;

/// <summary>How a stage ends, and how a new level is shown. Seconds; after the slow motion in game time.</summary>
public sealed partial record UITransitionConfig : SingletonAsset<UITransitionConfig>
{
    public float EndGameSlowMotionTimeScale { get; init; } = 0.3f;
    public float EndGameSlowMotionTime { get; init; } = 2; // real time
    public float WinGameStageClearDelay { get; init; } = 0.8f;
    [InspectorName("Win Game Delay")] public float WinGameDelay { get; init; } = 3;
    public float LoseGameDelay { get; init; } = 0.8f;
    public float WinGameUIDelay { get; init; } = 2;
    public float EndGameCollectItemTime { get; init; } = 1;
    public float DelayBeforeFlash { get; init; } = 0.5f;
    public float FlashDuration { get; init; } = 0.5f;
}

public sealed partial record UITransitionConfig : IPackaged<UITransitionConfig>
{
    public static string Folder => "Configs";
    public static UITransitionConfig Values => new();
}
