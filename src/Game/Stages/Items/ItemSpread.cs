/*
 * Turns a kind, level and count into single items with a first speed each. The overloads narrow
 * down step by step: those with a count choose a force range, SpreadItem2 charges gems to
 * FreeGemSpawner, the loop picks a direction per item, and SpawnItem takes one from the pool and
 * starts its flight. Callers that skip SpreadItem2 get gems without touching the store.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Throws items out of something, to all sides.</summary>
public static class ItemSpread
{
    private const float SafeDistance = 0.8f, SpillWidth = 0.1f; // to each side
    private const int Patterns = 3; // left, right, and somewhere between

    private static readonly Vector3 ItemSpawnOffset = new(0, 0.1f, 0);

    public static void SpreadItem(ItemType type, Vector3 position, int numItem, int level, ForceRangeType rangeType)
    {
        var (place, range) = (position + ItemSpawnOffset, ItemConfig.Instance.GetForceRange(rangeType));
        SpreadItem(type, new Vector2(place.X, place.Y), numItem, level, range.ForceX, range.ForceY);
    }

    public static void SpreadItem(ItemType itemType, Vector2 spawnPos, int numItem, int level, RangedFloat horizontalForce, RangedFloat verticalForce)
    {
        // The start is random and the sides then take turns, so a group spreads out: from 1, three
        // items go right, between and left.
        var pattern = Chance.Whole(0, Patterns);
        for (var i = 0; i < numItem; i++, pattern = (pattern + 1) % Patterns)
        {
            var sideways = pattern switch
            {
                0 => -horizontalForce.Random,
                1 => horizontalForce.Random,
                _ => ((horizontalForce.Min + horizontalForce.Max) / 2).Variance(),
            };
            SpawnItem(new(spawnPos, 0), itemType, level, sideways, verticalForce.Random);
        }
    }

    /// <summary>Gems come out of a small store; what is missing there comes as large coins.</summary>
    public static void SpreadItem2(ItemType type, Vector3 position, int count, int level, ForceRangeType rangeType)
    {
        if (type == ItemType.Gem)
        {
            // With 5 gems asked for and 2 in store, 2 gems fly and the other 3 become coins of the
            // highest level.
            var gems = Math.Min(count, FreeGemSpawner.Count);
            // The setter also saves the new count and, if no refill is running, notes the time at
            // which one starts.
            FreeGemSpawner.Count -= gems;
            SpreadItem(type, position, gems, level, rangeType);
            (type, count, level) = (ItemType.Coin, count - gems, Configs.CoinMaxLevel);
        }
        // When the store covered all gems, count is 0 here and nothing more is thrown.
        SpreadItem(type, position, count, level, rangeType);
    }

    /// <summary>Coins in as few pieces as possible.</summary>
    public static void SpreadItem(Vector3 position, ItemType type, int level, int count)
    {
        if (type == ItemType.None || count <= 0) return;
        // Uses the count asked for, before coins are merged: 20 small coins fly with the large
        // range even if few pieces remain.
        var rangeType = ItemConfig.GetForceRangeType(count);
        // ConvertCoin gives null when no larger coin fits; the coins then go out as they were
        // asked for.
        if (type == ItemType.Coin && ItemConfig.Instance.ConvertCoin(level, count) is { } coins)
            foreach (var coin in coins) SpreadItem2(type, position, coin.Count, coin.Level, rangeType);
        else SpreadItem2(type, position, count, level, rangeType);
    }

    public static void SpreadItem(Vector3 position, ItemData2 item) => SpreadItem(position, item.Type, item.Level, item.Count);

    /// <returns>False when it holds nothing.</returns>
    public static bool SpreadItem(Vector3 position, SpawnItemData item)
    {
        if (item.IsNone) return false;
        // Does not pass through ConvertCoin, so coins keep the level and number that were set.
        SpreadItem2(item.Type, position, item.Count, item.Level, ItemConfig.GetForceRangeType(item.Count));
        return true;
    }

    /// <summary>All that somebody holds, side by side.</summary>
    public static void Spill(ChestItem[] items, Vector3 position)
    {
        // One range for the whole heap: counts of 2 and 4 make 6 and fly as Large, though neither
        // would alone. A negative count adds 0 and cannot lower the sum.
        var rangeType = ItemConfig.GetForceRangeType(items.Sum(static item => Math.Max(item.Count, 0)));
        foreach (var item in items)
            if (item.Count > 0) SpreadItem2(item.Type, position + new Vector3(SpillWidth.Variance(), 0, 0), item.Count, item.Level, rangeType);
    }

    public static void SpawnItem(Vector3 position, ItemType type, int level, float horizontalForce, float verticalForce) =>
        ItemManager.CreateItem(type, level)?.Init(position, new(horizontalForce, verticalForce, 0));

    /// <summary>Moves a place out of the wall beside it.</summary>
    public static void SafeSpawnPoint(ref Vector3 position)
    {
        var count = Contacts.Along(new(position.X - SafeDistance, position.Y), new(position.X + SafeDistance, position.Y), Cache.RaycastHits);
        for (var i = 0; i < count; i++)
        {
            var wall = Cache.RaycastHits[i].Box;
            // Boxes that are not solid in this sense are passed over; the first that is decides,
            // and later hits are not looked at.
            if (wall.Node.Get<ICollidable>()?.IsCollidableBottom() != true) continue;
            // Leaves SafeDistance to the wall's near edge. At x = 5, a wall on the left that ends
            // at 4.5 moves the place to 5.3; one on the right that begins at 5.6 moves it to 4.8.
            if (wall.Node.Position.X < position.X && position.X - SafeDistance < wall.Right()) position.X = wall.Right() + SafeDistance;
            else if (position.X + SafeDistance > wall.Left()) position.X = wall.Left() - SafeDistance;
            return;
        }
    }
}
