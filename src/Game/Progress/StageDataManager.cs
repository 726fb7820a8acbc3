namespace WildFive;

/// <summary>
/// How far the player has come: open stages, their stars, and the one checkpoint. Every change is saved with it. Zones and stages count from 1.
/// </summary>
public static class StageDataManager
{
    private const int ZoneBeforeLast = Configs.ZoneCount - 1;

    private static StageData[][] _stageDatas = [];
    private static CheckpointData _checkpointData = new();

    static StageDataManager() => World.Cleared += static () => (_stageDatas, _checkpointData) = ([], new());

    /// <summary>Zones that are open, counted from the first.</summary>
    public static int MaxZone => NumZoneUnlocked();

    /// <summary>The last open stage of the last of them.</summary>
    public static int MaxStage => NumStageUnlocked(MaxZone);

    private static StageData[][] Table
    {
        get
        {
            if (_stageDatas.Length == 0) Read();
            return _stageDatas;
        }
    }

    private static IEnumerable<(int Zone, int Stage)> All =>
        from zone in Enumerable.Range(1, Configs.ZoneCount)
        from stage in Enumerable.Range(1, Configs.ZoneStages[zone - 1])
        select (zone, stage);

    public static void Init()
    {
        Read();
        _checkpointData = CheckpointData.Deserialize(GamePrefs.CheckpoinJson);
        UnlockPlayingStage();
        if (GamePrefs.ComingSoonZone) FixStageData();
    }

    /// <summary>Changed, it is not saved by itself.</summary>
    public static StageData GetStageData(int zone, int stage) => Table[zone - 1][stage - 1];

    public static bool IsZoneUnlocked(int zone) => IsZoneExist(zone) && (zone == 1 || GetStageData(zone, 1).IsUnlocked);
    public static bool IsZoneExist(int zone) => zone is >= 1 and <= Configs.ZoneCount;
    public static int NumZoneUnlocked() => Math.Max(1, Enumerable.Range(1, Configs.ZoneCount).TakeWhile(IsZoneUnlocked).Count());
    public static int NumZoneLocked() => Configs.ZoneCount - NumZoneUnlocked();

    /// <summary>From the first stage to the first locked one.</summary>
    public static int NumStageUnlocked(int zoneIndex) => Table[zoneIndex - 1].TakeWhile(static stage => stage.IsUnlocked).Count();
    public static int TotalStageUnlocked() => _stageDatas.SelectMany(static zone => zone).TakeWhile(static stage => stage.IsUnlocked).Count();

    public static int StageStars() => Table.Sum(static zone => zone.Sum(static stage => stage.StarCount));

    /// <summary>Without those that the run at the last post has found: whoever goes on there finds them no more.</summary>
    public static int StarsLeft() => 3 * All.Count() - StageStars() - All.Sum(static at => StarsOfRun(at.Zone, at.Stage));

    public static bool IsStarCollected(int zone, int stage, StarFlag starState) => GetStageData(zone, stage).IsStarCollected(starState);

    /// <summary>The one with the boss.</summary>
    public static bool IsLastStageOfZone(int zone, int stage) => stage >= Configs.ZoneStages[zone - 1];
    public static bool IsLastStage(int zone, int stage) => zone >= Configs.ZoneCount && IsLastStageOfZone(zone, stage);

    /// <summary>The map shows it at its next visit.</summary>
    public static void UnlockStage(int zone, int stage)
    {
        var data = GetStageData(zone, stage);
        if (!data.IsUnlocked && (zone, stage) != (1, 1)) GamePrefs.SetNewUnlockStage(zone, stage);
        data.Unlock();
        SaveStageData(zone, stage);
    }

    public static void UnlockPlayingStage() => UnlockStage(GamePrefs.CurrentZone, GamePrefs.CurrentStage);

    /// <summary>After the very last one there is none, and the map says that more is to come.</summary>
    public static void NextStage(ref int zone, ref int stage)
    {
        if (!IsLastStageOfZone(zone, stage)) stage++;
        else if (zone < Configs.ZoneCount) (zone, stage) = (zone + 1, 1);
        else GamePrefs.ComingSoonZone = true;
    }

    public static void UnlockNextStage()
    {
        var (zone, stage) = (GamePrefs.CurrentZone, GamePrefs.CurrentStage);
        NextStage(ref zone, ref stage);
        UnlockStage(zone, stage);
    }

    /// <summary>All up to that one, which becomes the present one.</summary>
    public static void UnlockToStage(int zone, int stage)
    {
        foreach (var (z, s) in All)
            if (z < zone || (z == zone && s <= stage)) UnlockStage(z, s);
        GamePrefs.SetCurrentStage(zone, stage);
    }

    public static void SetStar(int zone, int stage, StarFlag star)
    {
        GetStageData(zone, stage).SetStar(star);
        SaveStageData(zone, stage);
    }

    public static void UnlockZone(int zone)
    {
        foreach (var (z, s) in All)
            if (z <= zone) UnlockStage(z, s);
        UnlockStage(zone, 1);
    }

    /// <summary>Without a show on the map.</summary>
    public static void UnlockAllStage()
    {
        foreach (var (zone, stage) in All)
        {
            GetStageData(zone, stage).Unlock();
            SaveStageData(zone, stage);
        }
    }

    public static void ResetStageData()
    {
        foreach (var (zone, stage) in All)
        {
            Table[zone - 1][stage - 1] = new();
            SaveStageData(zone, stage);
        }
        GamePrefs.SetCurrentStage(1, 1);
        UnlockPlayingStage();
    }

    public static void SetCheckpoint(int zone, int stage, int checkpointIndex, int checkpointStar, int currentHP, int maxHP, int currentMana, int maxMana,
        int currentAmmo, int maxAmmo, bool boosterDamage, int shieldCount, int extraMana, PlayerType playerType)
    {
        _checkpointData.SetCheckpoint(zone, stage, checkpointIndex, checkpointStar, currentHP, maxHP, currentMana, maxMana,
            currentAmmo, maxAmmo, boosterDamage, shieldCount, extraMana, playerType);
        SaveCheckpoint();
    }

    /// <summary>After the record was changed in place.</summary>
    public static void SaveCheckpoint() => GamePrefs.CheckpoinJson = _checkpointData.Serialize();

    /// <summary>None, when it belongs to another stage.</summary>
    public static CheckpointData? GetCurrentCheckpoint(int zone, int stage) => _checkpointData.IsCheckpoint(zone, stage) ? _checkpointData : null;
    public static CheckpointData? GetCurrentCheckpoint() => GetCurrentCheckpoint(GamePrefs.CurrentZone, GamePrefs.CurrentStage);
    public static CheckpointData GetCheckpoint() => _checkpointData;

    public static void ResetCheckpoint()
    {
        _checkpointData.ResetCheckpoint();
        SaveCheckpoint();
    }

    public static void ResetCheckpoint(int zone, int stage)
    {
        if (_checkpointData.IsCheckpoint(zone, stage)) ResetCheckpoint();
    }

    public static void DieCheckpoint()
    {
        if (GetCurrentCheckpoint() is not { } checkpoint) return;
        checkpoint.DieTime++;
        SaveCheckpoint();
    }

    private static void Read() =>
        _stageDatas = [.. Configs.ZoneStages.Select(static (count, zone) => ReadZone(zone + 1, count))];

    private static StageData[] ReadZone(int zone, int count) => [.. Enumerable.Range(1, count).Select(stage => new StageData(GamePrefs.GetStar(zone, stage)))];

    private static int StarsOfRun(int zone, int stage) => GetCurrentCheckpoint(zone, stage) is { } run
        ? Enum.GetValues<StarFlag>().Count(star => run.IsStarCollected(star) && !IsStarCollected(zone, stage, star)) : 0;

    private static void SaveStageData(int zone, int stage) => GamePrefs.SetStar(zone, stage, GetStageData(zone, stage).Star);

    // Who had won everything when there were fewer zones goes on in the new one.
    private static void FixStageData()
    {
        if (GetStageData(ZoneBeforeLast, Configs.ZoneStages[ZoneBeforeLast - 1]).IsUnlocked && !IsZoneUnlocked(Configs.ZoneCount))
        {
            GamePrefs.ComingSoonZone = false;
            UnlockStage(Configs.ZoneCount, 1);
        }
        else if (!GetStageData(Configs.ZoneCount, Configs.ZoneStages[^1]).IsUnlocked) GamePrefs.ComingSoonZone = false;
    }
}
