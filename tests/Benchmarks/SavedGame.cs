using WildFive.Engine;

namespace WildFive.Benchmarks;

/// <summary>What a player waits for at the start and at each checkpoint: a record with everything won is read, changed and on the disk again.</summary>
internal static class SavedGame
{
    private const double Frame = 1000.0 / 60; // ms

    public static void Run()
    {
        using var world = new World();
        Load();
        for (var zone = 1; zone <= Configs.ZoneCount; zone++)
            for (var stage = 1; stage <= Configs.MaxStage; stage++) GamePrefs.SetStar(zone, stage, 7);
        (GamePrefs.Coin, GamePrefs.OfferTime, GamePrefs.CheckpoinJson) = (int.MaxValue / 2, Device.Now, new CheckpointData().Serialize());
        GameDataManager.SaveLocal();
        var cost = Cost.Of(static () =>
        {
            Load();
            GamePrefs.Coin++;
            GameDataManager.SaveLocal();
        });
        Report.Line("Load and save of a full record", cost.Milliseconds, "ms", Frame);
    }

    private static void Load() => GameDataManager.Init(static _ => { });
}
