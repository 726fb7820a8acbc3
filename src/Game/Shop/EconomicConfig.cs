namespace WildFive;

/// <summary>What the game gives away.</summary>
public sealed partial record EconomicConfig : SingletonAsset<EconomicConfig>
{
    public int FreeGemMax { get; init; } = 10;
    public float FreeGemSpawnTime { get; init; } = 3600; // s for one
    public AdsItem VideoBagItem { get; init; } = new(ItemType.Coin, 3, 5);
    public AdsItem InterstitialBagItem { get; init; } = new(ItemType.Coin, 3, 2);

    /// <summary>For bags that name nothing themselves.</summary>
    public AdsItem GetAdsBagItem(bool video) => video ? VideoBagItem : InterstitialBagItem;
}

public sealed partial record EconomicConfig : IPackaged<EconomicConfig>
{
    public static string Folder => "Configs";
    public static EconomicConfig Values => new();
}
