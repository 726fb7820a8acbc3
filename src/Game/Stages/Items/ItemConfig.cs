namespace WildFive;

/// <summary>Speeds with which dropped items fly off.</summary>
public sealed record ForceRange(RangedFloat ForceX, RangedFloat ForceY);

public enum ForceRangeType { Small, Normal, Large }

/// <summary>An item of one kind and size.</summary>
/// <param name="Value">Health, mana, coins or gems.</param>
/// <param name="LifeTime">Seconds that it lies when dropped.</param>
public sealed record ItemData(int Value, Template Template, float LifeTime);

/// <summary>What items are worth, how they fly and how long they lie.</summary>
public sealed partial record ItemConfig : SingletonAsset<ItemConfig>
{
    private const int SmallMax = 3, NormalMax = 5;

    // Numbers that rise from a picked-up coin
    [MinMaxRange(0, 3)] public RangedFloat FloatUpDuration { get; init; } // s
    [MinMaxRange(0, 4)] public RangedFloat FloatUpHeight { get; init; }
    public float FloatIdleDuration { get; init; }
    public float FloatFadeHeight { get; init; }
    public float FloatFadeDuration { get; init; }

    // Drops
    public required ForceRange SmallRange { get; init; } // for up to 3 at once
    public required ForceRange NormalRange { get; init; }
    public required ForceRange LargeRange { get; init; } // from 6 on
    public float AirDrag { get; init; }                  // units/s², sideways
    public float GroundDrag { get; init; }
    public float BounceMagnitude { get; init; }          // share of the speed that a bounce leaves
    public float GravityScale { get; init; } = 1;
    public float ReadyTime { get; init; } = 1;           // s until it can be picked up

    // By level, from 1
    public required ItemData[] Manas { get; init; }
    public required ItemData[] Coins { get; init; }
    public required ItemData[] Hps { get; init; }
    public required ItemData Ammo { get; init; }
    public required ItemData Gem { get; init; }

    /// <summary>None for kinds that are no items.</summary>
    public ItemData? GetItemData(ItemType type, int level)
    {
        var index = Configs.GetItemLevel(type, level) - 1;
        return type switch
        {
            ItemType.Gem => Gem,
            ItemType.Gun => Ammo,
            ItemType.Hp => Hps[index],
            ItemType.Mana => Manas[index],
            ItemType.Coin => Coins[index],
            _ => null,
        };
    }

    public ForceRange GetForceRange(ForceRangeType type) => type switch
    {
        ForceRangeType.Small => SmallRange,
        ForceRangeType.Large => LargeRange,
        _ => NormalRange,
    };

    public static ForceRangeType GetForceRangeType(int numItem) =>
        numItem <= SmallMax ? ForceRangeType.Small : numItem > NormalMax ? ForceRangeType.Large : ForceRangeType.Normal;

    public int GetCoinValue(int level) => Coins[level - 1].Value;

    /// <summary>The same sum in as few coins as possible; none when nothing gets better.</summary>
    public List<LevelCount>? ConvertCoin(int level, int count)
    {
        level = Math.Max(level, 1);
        if (level >= Configs.CoinMaxLevel) return null;
        var total = count * GetCoinValue(level);
        if (total < GetCoinValue(level + 1)) return null;
        var coins = new List<LevelCount>();
        for (var larger = Configs.CoinMaxLevel; larger >= 1 && total > 0; larger--)
        {
            if (total >= GetCoinValue(larger)) coins.Add(new(larger, total / GetCoinValue(larger)));
            total %= GetCoinValue(larger);
        }
        return coins;
    }
}
