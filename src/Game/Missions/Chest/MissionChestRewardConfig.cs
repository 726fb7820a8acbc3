/*
 * Holds the table of chest rewards and draws one row from it by weight. A row is a bundle:
 * everything in its Items comes out together.
 */
namespace Mission2.Chest.Reward;

public enum RewardItemType { Coin, Gem, Star, DamageBooster, ShieldBooster, ManaBooster }

public sealed record RewardItemData(RewardItemType Type, int Count);

/// <summary>What comes out together.</summary>
/// <param name="Weight">How often, against the others.</param>
public sealed record RewardData(int Weight, params RewardItemData[] Items);

public sealed record MissionChestRewardConfig(params RewardData[] Rewards)
{
    /// <summary>
    /// The weights add up to 100, so each reads as a percentage: 30 for 200 coins alone, 5 for the
    /// richest bundle.
    /// </summary>
    public static readonly MissionChestRewardConfig Values = new(
        new(30, new RewardItemData(RewardItemType.Coin, 200)), new(25, new(RewardItemType.Coin, 150), new(RewardItemType.DamageBooster, 1)), new(20,
            new(RewardItemType.Gem, 5), new(RewardItemType.ShieldBooster, 1)),
        new(12, new(RewardItemType.Coin, 250), new(RewardItemType.Gem, 3)), new(8, new(RewardItemType.Coin, 300), new(RewardItemType.Gem, 5),
            new(RewardItemType.Star, 1)),
        new(5, new(RewardItemType.Coin, 500), new(RewardItemType.Gem, 10), new(RewardItemType.DamageBooster, 2)));

    /// <summary>
    /// Null when the draw gives a negative index. Otherwise it is the table's own array, so callers
    /// must not change it.
    /// </summary>
    public RewardItemData[]? GetRandomItems() =>
        WildFive.WeightedRandomHelper.RandomChoice([.. Rewards.Select(static reward => reward.Weight)]) is >= 0 and var index ? Rewards[index].Items : null;
}

public static class RewardExtensions
{
    /// <summary>
    /// Rests on the order of the enum: currencies stand before DamageBooster, boosters from there
    /// on.
    /// </summary>
    public static bool IsBooster(this RewardItemType type) => type >= RewardItemType.DamageBooster;
}
