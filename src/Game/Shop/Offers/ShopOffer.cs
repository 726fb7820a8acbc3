namespace WildFive;

/// <summary>Numbers are the order in which the parts of an offer are handed over.</summary>
public enum ShopOfferType { None, Star, Coin, Gem, DamageBooster, ManaBooster, ShieldBooster, Permanent, CostumeCombo = 11, Hero, Zone = 21 }

/// <summary>A part of an offer.</summary>
/// <param name="Value">How many, or which one.</param>
public sealed record ShopOffer(ShopOfferType Type, int Value) : IComparable<ShopOffer>
{
    public int CompareTo(ShopOffer? other) => Type.CompareTo(other?.Type ?? ShopOfferType.None);
}

/// <summary>Several things for one price.</summary>
public sealed record ShopOfferCombo(BuyData BuyData, int MultipleValue, params ShopOffer[] ShopOffers)
{
    public int Level { get; init; }
    public BuyData BuyData { get; private set; } = BuyData;

    public void SetBuyData(BuyData newBuyData) => BuyData = newBuyData;
}
