namespace WildFive;

/// <summary>How far the player has come.</summary>
public static partial class StageDataManager
{
    private static readonly CheckpointData Checkpoint = new();

    /// <summary>None, when the hero has touched no post in this stage.</summary>
    public static CheckpointData? GetCurrentCheckpoint() => Checkpoint.IsCheckpoint(GamePrefs.CurrentZone, GamePrefs.CurrentStage) ? Checkpoint : null;

    public static void SetCheckpoint(int index, Player hero) =>
        Checkpoint.SetCheckpoint(GamePrefs.CurrentZone, GamePrefs.CurrentStage, index, (int)Star.CollectedStarFlag, hero.Hp, hero.TotalHp, 0, -1, 0, 0, false, -1, -1, GamePrefs.PlayerType);
}
