/*
 * Scatters its item when the hero touches it, tells whoever set the callback, and removes its node
 * half a second later.
 */
namespace WildFive;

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
        // Off before anything is handed out: the node stays for GoneTime, and another touch in
        // that time would pay again.
        Node.Get<ContactBox>()!.Enabled = false;
        Node.Below<ClipPlayer>()?.Fire(TriggerHelper.Collect);
        SoundManager.PlaySound(SoundID.GiftCollect);
        EffectFactory.CollectAdsBag.Create(Node.Position);
        ItemSpread.SpreadItem(Node.Position, Item);
        CollectCallback?.Invoke();
        Node.DelayCall(GoneTime, Node.Destroy);
    }
}
