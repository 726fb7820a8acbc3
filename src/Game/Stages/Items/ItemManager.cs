using System.Numerics;

namespace WildFive;

/// <summary>Keeps a pool for each kind and size of item.</summary>
public static class ItemManager
{
    private static readonly Dictionary<(ItemType Type, int Level), BasePool> Pools = [];

    /// <summary>When a stage begins. Pools are made when the first item of their kind is needed.</summary>
    public static void InitPool() => Pools.Clear();

    /// <summary>None for kinds that are no items.</summary>
    public static ItemObject? CreateItem(ItemType type, int level) => PoolOf(type, level)?.GetObject().Get<ItemObject>();

    public static ItemObject? CreateStaticItem(Vector3 position, ItemType type, int level)
    {
        var item = CreateItem(type, level);
        item?.PutItemInScene(position);
        return item;
    }

    public static void ReturnItem(ItemObject item) => PoolOf(item.ItemType, item.Level)?.ReturnObject(item.Node);

    /// <summary>Nothing to do: whoever is done with an item gives it back.</summary>
    public static void DestroyItem(ItemObject item) { }

    /// <summary>The scene takes the items along.</summary>
    public static void ClearPools() => Pools.Clear();

    private static BasePool? PoolOf(ItemType type, int level)
    {
        var key = (type, Configs.GetItemLevel(type, level));
        if (Pools.TryGetValue(key, out var pool)) return pool;
        return ItemConfig.Instance.GetItemData(type, level) is { } data ? Pools[key] = new(data.Template) : null;
    }
}
