namespace WildFive;

/// <summary>So many of one size.</summary>
public sealed record LevelCount(int Level = 0, int Count = 0)
{
    public override string ToString() => $"{Count} Lv{Level}";
}

/// <summary>So many items of one kind and size: what a bag, a chest, an enemy or a trigger holds.</summary>
public record ItemData2(ItemType Type = ItemType.None, int Level = 1, int Count = 1)
{
    public override string ToString() => $"{Count} {Type} Lv{Level}";
}

/// <summary>What an enemy drops.</summary>
public sealed record EnemyItem(ItemType Type = ItemType.None, int Level = 1, int Count = 1) : ItemData2(Type, Level, Count)
{
    /// <summary>For kinds that name nothing.</summary>
    public static EnemyItem Default { get; } = new();

    public override string ToString() => $"{Type} Lv{Level}: {Count}";
}

/// <summary>What an advertisement pays.</summary>
public sealed record AdsItem(ItemType Type = ItemType.None, int Level = 1, int Count = 1) : ItemData2(Type, Level, Count)
{
    public override string ToString() => base.ToString();
}

/// <summary>What a chest holds.</summary>
public sealed record ChestItem(ItemType Type = ItemType.Coin, int Level = 1, int Count = 1) : ItemData2(Type, Level, Count)
{
    public override string ToString() => base.ToString();
}

/// <summary>What a secret holds.</summary>
public sealed record SpawnItemData(ItemType Type = ItemType.Coin, int Level = 1, int Count = 1) : ItemData2(Type, Level, Count)
{
    public bool IsNone => Type == ItemType.None || Level <= 0 || Count <= 0;

    public override string ToString() => IsNone ? "None" : Type.HasLevel() ? $"{Count} {Type}Lv{Level}" : $"{Count} {Type}";
}

/// <summary>A kind and a size.</summary>
public sealed record ItemTypeLevel(ItemType Type = ItemType.Coin, int Level = 1)
{
    public override string ToString() => Type == ItemType.None || Level <= 0 ? "None" : Type.HasLevel() ? $"{Type} Lv{Level}" : $"{Type}";
}
