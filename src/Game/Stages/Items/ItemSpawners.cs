/*
 * Brings items into a stage from dead enemies, fixed places, bags and hidden spots. Thrown items
 * go through ItemSpread and vanish after a time; placed ones come from
 * ItemManager.CreateStaticItem and do not age. Spawners act when they start, bags and hidden spots
 * at the hero's touch, and their nodes go once the work is done. SpawnItem instead stays and
 * listens for deaths until it is destroyed.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Drops what dead enemies carried.</summary>
public sealed class SpawnItem : Component
{
    private MessengerListener? _onEnemyDied;

    protected override void Started() =>
        MessengerListener.Add<Enemy>(ref _onEnemyDied, EventID.EnemyDied, static enemy => ItemSpread.SpreadItem(enemy.Node.Position, enemy.Item));
    /// <summary>
    /// A handler left behind would drop the loot once more beside that of the next SpawnItem.
    /// </summary>
    protected override void Destroyed() => MessengerListener.Remove(ref _onEnemyDied);
}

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

/// <summary>Puts items down in a row or in a rectangle.</summary>
public sealed class ShapedItemSpawner(ItemTypeLevel item, Shape? shape) : Component
{
    public bool ChangeFrame { get; init; } = true;

    /// <summary>Otherwise it waits for somebody who finds it.</summary>
    public bool AutoSpawn { get; set; } = true;

    public Shape? GetShape() => shape;
    public Vector3 GetCenterPosition() => shape?.GetCenterPosition(Node.Position) ?? Node.Position;

    /// <summary>
    /// Puts down a full set at each call, and nothing without a shape. The node stays; only Started
    /// removes it.
    /// </summary>
    public void Spawn()
    {
        shape?.TraversePositions(Node.Position, (position, index) =>
        {
            var put = ItemManager.CreateStaticItem(position, item.Type, item.Level);
            if (ChangeFrame) put?.ShowFrame(index);
        });
    }

    protected override void Started()
    {
        // Looked at once, so AutoSpawn must be off before the start. The node then stays until
        // somebody calls Spawn.
        if (!AutoSpawn) return;
        Spawn();
        Node.Destroy();
    }
}

/// <summary>Opens at a touch of the hero.</summary>
public sealed class ItemBag(ItemData2 item) : Component
{
    private const float GoneTime = 0.5f; // s

    public ItemData2 Item { get; private set; } = item;
    public Callback? CollectCallback { get; set; }

    public void SetItemType(ItemType type) => Item = Item with { Type = type };

    protected override void Touched(ContactBox other)
    {
        if (!other.IsPlayer()) return;
        // Comes first because the node lives on for GoneTime and must not pay twice.
        Node.Get<ContactBox>()!.Enabled = false;
        Node.Below<ClipPlayer>()?.Fire(TriggerHelper.Collect);
        SoundManager.PlaySound(SoundID.GiftCollect);
        EffectFactory.CollectAdsBag.Create(Node.Position);
        ItemSpread.SpreadItem(Node.Position, Item);
        CollectCallback?.Invoke();
        Node.DelayCall(GoneTime, Node.Destroy);
    }
}

/// <summary>An invisible place that gives its items to whoever finds it.</summary>
public sealed class SecretItemTrigger(SpawnItemData item) : TriggerBehaviour
{
    protected override void Touched(ContactBox other)
    {
        if (!other.IsPlayer()) return;
        // An empty item gives false: no find is reported then, but the node goes all the same.
        if (ItemSpread.SpreadItem(Node.Position, item)) MainGame.OnHitSecretItem(Node.Position);
        Node.Destroy();
    }
}
