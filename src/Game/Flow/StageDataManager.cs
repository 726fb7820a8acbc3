namespace WildFive;

/// <summary>How far the player has come.</summary>
public static partial class StageDataManager
{
    private static readonly CheckpointData Checkpoint = new();

    public static void SetCheckpoint(int index, Player hero) =>
        Checkpoint.SetCheckpoint(GamePrefs.CurrentZone, GamePrefs.CurrentStage, index, (int)Star.CollectedStarFlag, hero.Hp, hero.TotalHp, 0, -1, 0, 0, false, -1, -1, GamePrefs.PlayerType);
}
