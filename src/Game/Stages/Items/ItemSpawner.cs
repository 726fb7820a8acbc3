/*
 * Acts once on start: throws its item with normal force or puts it down to stay, then removes its
 * own node.
 */
namespace WildFive;

/// <summary>Puts or throws one item where it stands.</summary>
public sealed class ItemSpawner(ItemType itemType = ItemType.Coin, int level = -1, bool spreadOnSpawn = false) : Component
{
    protected override void Started()
    {
        if (spreadOnSpawn) ItemSpread.SpreadItem(itemType, Node.Position, 1, level, ForceRangeType.Normal);
        else ItemManager.CreateStaticItem(Node.Position, itemType, level);
        Node.Destroy();
    }
}
