/*
 * Holds one price, in coins, in gems or in neither, and compares it with what the player has.
 */
namespace WildFive;

/// <summary>A price.</summary>
public sealed record BuyData
{
    public BuyData(BuyType type, int amount = 0)
    {
        // The amount is dropped for Free and Video, so both currencies stay 0.
        Type = type;
        if (type == BuyType.Coin) Coin = amount;
        if (type == BuyType.Gem) Gem = amount;
    }

    public BuyType Type { get; }
    public int Coin { get; private set; }
    public int Gem { get; private set; }

    /// <summary>Whether the player has that much now.</summary>
    public bool CanBuy => Type switch
    {
        BuyType.Free => true,
        BuyType.Coin => GamePrefs.Coin >= Coin,
        BuyType.Gem => GamePrefs.Gem >= Gem,
        BuyType.Video => AdsManager.IsVideoLoaded,
        _ => false,
    };

    /// <summary>0 for what costs neither coins nor gems.</summary>
    public int CoinValue => Coin + Gem * Configs.CoinsPerGem;
    /// <summary>
    /// Whole division: coins that do not make up a full gem count for nothing.
    /// </summary>
    public int GemValue => Gem + Coin / Configs.CoinsPerGem;

    public void AddCoinValue(int coins)
    {
        if (Type == BuyType.Coin) Coin += coins;
        // Rounded towards zero, so a small rise may leave a gem price unchanged.
        if (Type == BuyType.Gem) Gem += coins / Configs.CoinsPerGem;
    }
}
