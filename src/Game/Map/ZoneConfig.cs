namespace WildFive;

/// <summary>A zone on the map.</summary>
/// <param name="ZoneValue">What the way round a boss costs.</param>
/// <param name="PreviousStageValue">And that much more for each stage before it that is still locked.</param>
/// <param name="LockedColor">Over its page while it is locked.</param>
/// <param name="ZoneColor">Behind its page.</param>
public sealed record ZoneData(BuyData ZoneValue, BuyData PreviousStageValue, Colour LockedColor, Colour ZoneColor)
{
    /// <param name="lockedStages">Those that the player would pass by.</param>
    public BuyData GetPrice(int lockedStages)
    {
        var price = ZoneValue with { };
        price.AddCoinValue(lockedStages * PreviousStageValue.CoinValue);
        return price;
    }
}

public sealed partial record ZoneConfig : SingletonAsset<ZoneConfig>
{
    public required ZoneData[] ZoneDatas { get; init; }

    /// <summary>A zone that is yet to come looks like the last one.</summary>
    public ZoneData GetZoneData(int zoneIndex) => ZoneDatas[Math.Clamp(zoneIndex - 1, 0, ZoneDatas.Length - 1)];
}

public sealed partial record ZoneConfig : IPackaged<ZoneConfig>
{
    public static string Folder => "Configs";

    public static ZoneConfig Values => new()
    {
        ZoneDatas = [Zone(0, "#74C6EE"), Zone(30, "#F7B27A"), Zone(40, "#9CC3E6"), Zone(50, "#7C6BB0"), Zone(60, "#5FA8D8")],
    };

    private static ZoneData Zone(int gems, string colour) => new(new(BuyType.Gem, gems), new(BuyType.Coin, 200), Colour.Of("#E3B7DC"), Colour.Of(colour));
}
