namespace WildFive;

/// <summary>All prices and packs.</summary>
public sealed partial record ShopConfig : SingletonAsset<ShopConfig>
{
    public required ShopSkillConfig SkillConfig { get; init; }
    public required ShopCostumeConfig CostumeConfig { get; init; }
    public required ShopMiscConfig MiscConfig { get; init; }

    /// <summary>By <see cref="ShopInspectorStatsType"/>.</summary>
    public required ShopInspectorStatsData[] InspectorStatsDatas { get; init; }

    public HeroConfig? GetHeroConfig(PlayerType hero) => CostumeConfig.GetHeroConfig(hero);
    public ShopInspectorStatsData GetInspectorData(ShopInspectorStatsType type) => InspectorStatsDatas[(int)type];
}
