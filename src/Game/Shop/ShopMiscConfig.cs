namespace WildFive;

/// <summary>A pack of coins, gems or stars, or something that is bought once for good.</summary>
public sealed record ShopProduct(Sprite Icon, int Value, BuyData BuyData, string Name = "Unassigned name");

/// <summary>A gift for those who come back, or who watch a video.</summary>
public sealed record DailyReward(DailyReward.RewardType Type, Sprite Icon, int Value)
{
    public enum RewardType { None = -1, Coin, BoosterDamage, BoosterShield, BoosterMana, Gem }

    public bool ShowsValue => Type is RewardType.Coin or RewardType.Gem;

    /// <summary>It flies from there to where it belongs.</summary>
    public void Pay(System.Numerics.Vector3 position)
    {
        switch (Type)
        {
            case RewardType.Coin: Manager.AddCoinPos(Value, position); break;
            case RewardType.Gem: Manager.AddGemPos(Value, position); break;
            case RewardType.BoosterDamage: Manager.AddBoosterPos(Value, Booster.Damage, position); break;
            case RewardType.BoosterShield: Manager.AddBoosterPos(Value, Booster.Shield, position); break;
            case RewardType.BoosterMana: Manager.AddBoosterPos(Value, Booster.Mana, position); break;
        }
    }
}

/// <summary>What the shop sells and gives away besides skills and clothes. Packs go from small to large.</summary>
public sealed record ShopMiscConfig
{
    public const int DailyRewardSec = 82800; // s from one daily reward to the next, and for an offer

    public required BuyData[] BoosterBuyDatas { get; init; }
    public required DailyReward[] DailyRewards { get; init; }
    public float VideoRewardSec { get; init; } = 3600; // s for one more
    public required DailyReward[] VideoRewards { get; init; }
    public int VideoRewardCapacity { get; init; } = 3;
    public required ShopProduct[] GemPacks { get; init; }
    public required ShopProduct[] CoinPacks { get; init; }
    public required ShopProduct[] StarPacks { get; init; }

    /// <summary>By <see cref="NonComsumableItem"/>.</summary>
    public required ShopProduct[] Permanents { get; init; }
    public required ShopOfferCombo[] HardOfferCombos { get; init; }
    public required ShopOfferCombo[] OfferCombos { get; init; }

    public DailyReward RandomVideoReward => VideoRewards[Chance.Whole(0, VideoRewards.Length)];

    internal static ShopMiscConfig Values => new()
    {
        BoosterBuyDatas = [new(BuyType.Coin, 80), new(BuyType.Coin, 140), new(BuyType.Coin, 140)],
        DailyRewards =
        [
            Coins(100),
            Gems(3),
            Booster(DailyReward.RewardType.BoosterDamage),
            Booster(DailyReward.RewardType.BoosterShield),
            Booster(DailyReward.RewardType.BoosterMana),
            Coins(200),
            Gems(5),
        ],
        VideoRewards = [Coins(60), Gems(1), Booster(DailyReward.RewardType.BoosterDamage), Booster(DailyReward.RewardType.BoosterShield), Coins(100)],
        GemPacks = Packs("Gems", SpriteFactory.GetGemPackIcon, BuyType.Coin, (3, 132), (15, 650), (30, 1295), (60, 2580), (120, 5110), (250, 10600),
            (500, 21000)),
        CoinPacks = Packs("Coins", SpriteFactory.GetCoinPackIcon, BuyType.Gem, (100, 5), (250, 12), (500, 24), (1000, 47), (2500, 116), (5000, 230),
            (10000, 455)),
        StarPacks = Packs("Stars", SpriteFactory.GetStarPackIcon, BuyType.Gem, (1, 8), (2, 15), (3, 22), (5, 36), (8, 56), (12, 82), (18, 120),
            (25, 163), (40, 256)),
        Permanents =
        [
            Permanent(NonComsumableItem.FreeContinueCheckpoint, new(BuyType.Gem, 60)),
            Permanent(NonComsumableItem.RemoveAdsChest, new(BuyType.Gem, 40)),
            Permanent(NonComsumableItem.DoubleCoinEndGame, new(BuyType.Gem, 300)),
            Permanent(NonComsumableItem.RemoveEnforcedAds, new(BuyType.Free)),
        ],
        HardOfferCombos =
        [
            new(new(BuyType.Gem, 11), 2, new(ShopOfferType.DamageBooster, 2), new(ShopOfferType.ShieldBooster, 2)),
            new(new(BuyType.Gem, 23), 2, new(ShopOfferType.Star, 5), new(ShopOfferType.Coin, 200)),
            new(new(BuyType.Gem, 44), 1, new(ShopOfferType.Hero, (int)PlayerType.Dlex), new(ShopOfferType.Coin, 500)),
            new(new(BuyType.Gem, 27), 2, new(ShopOfferType.Zone, 3), new(ShopOfferType.ShieldBooster, 2)),
        ],
        OfferCombos =
        [
            new(new(BuyType.Gem, 16), 2, new(ShopOfferType.DamageBooster, 3), new(ShopOfferType.ShieldBooster, 3)),
            new(new(BuyType.Gem, 15), 2, new(ShopOfferType.Gem, 5), new(ShopOfferType.Coin, 200), new(ShopOfferType.ShieldBooster, 2)),
            new(new(BuyType.Gem, 14), 2, new ShopOffer(ShopOfferType.ManaBooster, 4)),
            new(new(BuyType.Gem, 28), 2, new ShopOffer(ShopOfferType.Star, 8)),
            new(new(BuyType.Coin, 800), 2, new(ShopOfferType.CostumeCombo, 10), new(ShopOfferType.DamageBooster, 2)),
        ],
    };

    public BuyData GetBoosterBuyData(Booster booster) => BoosterBuyDatas[(int)booster];

    private static DailyReward Coins(int value) => new(DailyReward.RewardType.Coin, SpriteFactory.GetCoinPackIcon(value), value);
    private static DailyReward Gems(int value) => new(DailyReward.RewardType.Gem, SpriteFactory.GetGemPackIcon(value), value);

    private static DailyReward Booster(DailyReward.RewardType type) => new(type, SpriteFactory.IconBooster(type switch
    {
        DailyReward.RewardType.BoosterDamage => WildFive.Booster.Damage,
        DailyReward.RewardType.BoosterShield => WildFive.Booster.Shield,
        _ => WildFive.Booster.Mana,
    }), 1);

    private static ShopProduct Permanent(NonComsumableItem item, BuyData price) =>
        new(SpriteFactory.GetPermanentIcon((int)item), 0, price, NonConsumableItemHelper.GetTitle(item));

    private static ShopProduct[] Packs(string name, Func<int, Sprite> icon, BuyType currency, params (int Value, int Price)[] packs) =>
    [
        .. packs.Select(pack => new ShopProduct(icon(pack.Value), pack.Value, new(currency, pack.Price), name)),
    ];
}
