namespace WildFive;

/// <summary>All prices and packs.</summary>
public sealed partial record ShopConfig : SingletonAsset<ShopConfig>
{
    public required ShopSkillConfig SkillConfig { get; init; }

    /// <summary>By <see cref="ShopInspectorStatsType"/>.</summary>
    public required ShopInspectorStatsData[] InspectorStatsDatas { get; init; }

    public ShopInspectorStatsData GetInspectorData(ShopInspectorStatsType type) => InspectorStatsDatas[(int)type];
}
