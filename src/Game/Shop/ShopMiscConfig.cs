namespace WildFive;

/// <summary>What the shop sells and gives away besides skills and clothes.</summary>
public static class ShopMiscConfig
{
    public const int DailyRewardSec = 82800; // s from one daily reward to the next
}
