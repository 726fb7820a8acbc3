namespace WildFive;

/// <summary>What it costs to go on after a death, and what the game gives away.</summary>
public sealed partial record EconomicConfig : SingletonAsset<EconomicConfig>
{
    // Factors from the second paid death on; prices of each stage in the order of play
    public required float[] ReviveCostMultiples { get; init; }
    public required int[] ReviveCostByStage { get; init; }       // gems
    public required float[] CheckpointCostMultiples { get; init; }
    public required int[] CheckpointCostByStage { get; init; }   // coins
    public int FreeGemMax { get; init; } = 10;
    public float FreeGemSpawnTime { get; init; } = 3600; // s for one
    public AdsItem VideoBagItem { get; init; } = new(ItemType.Coin, 3, 5);
    public AdsItem InterstitialBagItem { get; init; } = new(ItemType.Coin, 3, 2);

    /// <summary>For bags that name nothing themselves.</summary>
    public AdsItem GetAdsBagItem(bool video) => video ? VideoBagItem : InterstitialBagItem;

    /// <summary>In the present stage.</summary>
    /// <param name="dieTime">Deaths so far that count.</param>
    public int GetReviveCost(int dieTime) => GetCost(ReviveCostByStage, ReviveCostMultiples, GamePrefs.CurrentZone, GamePrefs.CurrentStage, dieTime);
    public int GetCheckpointCost(int zone, int stage, int dieTime) => GetCost(CheckpointCostByStage, CheckpointCostMultiples, zone, stage, dieTime);

    private static int GetCost(int[] byStage, float[] multiples, int zone, int stage, int dieTime)
    {
        var price = byStage[Configs.ZoneStages.Take(zone - 1).Sum() + stage - 1];
        return dieTime <= 1 ? price : (int)MathF.Round(price * multiples[Math.Min(dieTime - 2, multiples.Length - 1)]);
    }
}

public sealed partial record EconomicConfig : IPackaged<EconomicConfig>
{
    public static string Folder => "Configs";

    public static EconomicConfig Values => new()
    {
        ReviveCostMultiples = [1.5f, 2, 3],
        ReviveCostByStage = [.. new[] { 10, 11, 12, 14, 16 }.SelectMany(static gems => Enumerable.Repeat(gems, Configs.MaxStage))],
        CheckpointCostMultiples = [1.5f, 2, 2.5f],
        CheckpointCostByStage = [.. Enumerable.Range(0, Configs.ZoneCount * Configs.MaxStage).Select(static place => 20 + 3 * place)],
    };
}
