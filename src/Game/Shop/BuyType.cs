namespace WildFive;

/// <summary>How something is paid. The numbers are saved.</summary>
public enum BuyType
{
    Free = 0, Coin = 1, Gem = 2, Video = 4,
}
