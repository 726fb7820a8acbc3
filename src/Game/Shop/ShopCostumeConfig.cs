namespace WildFive;

/// <summary>What a hat or a shirt does for its wearer.</summary>
public sealed record CostumeBonusData
{
    public CostumeBonusData() { }

    /// <summary>Whole numbers on top, written out.</summary>
    public CostumeBonusData(string damage, string critical, string gunDamage, string ammo, string hp, string mana) =>
        (Damage, Critical, GunDamage, Ammo, HP, Mana) = (Flat(damage), Flat(critical), Flat(gunDamage), Flat(ammo), Flat(hp), Flat(mana));

    public BonusData Damage { get; init; } = new();
    public BonusData Critical { get; init; } = new();
    public BonusData GunDamage { get; init; } = new();
    public BonusData Ammo { get; init; } = new();
    public BonusData HP { get; init; } = new();
    public BonusData Mana { get; init; } = new();

    /// <summary>In the order in which the stats are shown.</summary>
    public BonusData[] InOrder => [HP, Mana, Damage, Critical, GunDamage, Ammo];

    private static BonusData Flat(string number) => new(int.Parse(number));
}

/// <summary>A costume: hat and shirt, with a price for each and for both.</summary>
public sealed record CostumeComboItemData
{
    public CostumeComboItemData(CostumeBonusData hatBonusData, CostumeBonusData shirtBonusData, BuyData hatBuyData, BuyData shirtBuyData,
        BuyData comboBuyData, Sprite hat, Sprite shirt, Sprite combo) =>
        UpdateData(hatBonusData, shirtBonusData, hatBuyData, shirtBuyData, comboBuyData, hat, shirt, combo);

    public Sprite HatIcon { get; private set; } = null!; // all set by UpdateData
    public Sprite ShirtIcon { get; private set; } = null!;
    public Sprite ComboIcon { get; private set; } = null!;
    public BuyData HatBuyData { get; private set; } = null!;
    public BuyData ShirtBuyData { get; private set; } = null!;
    public BuyData ComboBuyData { get; private set; } = null!;
    public CostumeBonusData HatBonusData { get; private set; } = null!;
    public CostumeBonusData ShirtBonusData { get; private set; } = null!;

    public void UpdateData(CostumeBonusData hatBonusData, CostumeBonusData shirtBonusData, BuyData hatBuyData, BuyData shirtBuyData,
        BuyData comboBuyData, Sprite hat, Sprite shirt, Sprite combo)
    {
        (HatBonusData, ShirtBonusData, HatBuyData, ShirtBuyData, ComboBuyData) = (hatBonusData, shirtBonusData, hatBuyData, shirtBuyData, comboBuyData);
        (HatIcon, ShirtIcon, ComboIcon) = (hat, shirt, combo);
    }
}

/// <summary>All costumes of the first hero, and what the other heroes cost.</summary>
public sealed record ShopCostumeConfig
{
    /// <summary>By <see cref="CostumeType"/>.</summary>
    public required CostumeComboItemData[] Combos { get; init; }

    /// <summary>By <see cref="PlayerType"/>.</summary>
    public required BuyData[] Characters { get; init; }

    public BuyData GetCharacterBuyData(PlayerType type) => Characters[(int)type];
    public HeroConfig? GetHeroConfig(PlayerType type) => HeroConfig.Of(type);
    public CostumeComboItemData GetCombo(int comboIndex) => Combos[comboIndex];

    /// <summary>Those shown later cost more and do more.</summary>
    internal static ShopCostumeConfig Values => new()
    {
        Combos = [.. Enum.GetValues<CostumeType>().Select(static type => Costume((int)type, Array.IndexOf(Configs.CostumeOrder, type)))],
        Characters = [new(BuyType.Free), new(BuyType.Coin, 1500), new(BuyType.Gem, 40), new(BuyType.Coin, 4000), new(BuyType.Gem, 60)],
    };

    private static CostumeComboItemData Costume(int index, int rank)
    {
        var (hat, shirt, half) = (120 + 60 * rank, 160 + 80 * rank, rank / 2);
        var both = (int)(0.8f * (hat + shirt)) / 10 * 10;
        var (hatBonus, shirtBonus) = rank == 0 ? (new(), new()) : (HatBonus(rank, half), ShirtBonus(rank, half));
        return new(hatBonus, shirtBonus, new(BuyType.Coin, hat), new(BuyType.Coin, shirt), new(BuyType.Coin, both), new($"CostumeHat{index}"),
            new($"CostumeShirt{index}"), new($"CostumeCombo{index}"));
    }

    private static CostumeBonusData HatBonus(int rank, int half) => ((rank - 1) % 4) switch
    {
        0 => new() { Damage = new(0, 3 + half) },
        1 => new() { Critical = new(0, 3 + half) },
        2 => new() { GunDamage = new(0, 5 + half) }, // less would round to nothing
        _ => new() { Ammo = new(2 + half) },
    };

    private static CostumeBonusData ShirtBonus(int rank, int half) => ((rank - 1) % 4) switch
    {
        0 => new() { HP = new(3 + half) },
        1 => new() { Mana = new(3 + half) },
        2 => new() { HP = new(0, 4 + half) },
        _ => new() { Damage = new(1 + half / 3) },
    };
}
