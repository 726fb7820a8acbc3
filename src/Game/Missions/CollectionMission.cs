/*
 * Counts collected things towards a mission. Stars arrive by an event of their own, everything
 * else as an ItemObject, so the mission listens to just one of the two events.
 */
namespace WildFive;

/// <summary>Coins count by their worth, everything else by the piece.</summary>
public sealed class CollectionMission(CollectionTarget target) : Mission
{
    private readonly bool _isTargetStar = target == CollectionTarget.Star;
    private readonly ItemType _itemType = target.ToItemType();

    public override MissionAction Action => MissionAction.Collect;
    public override int TargetId => (int)target;
    protected override string TargetName => Nearest<CollectionTarget>();

    public override string GetDescription() => $"Collect {Total} {target.GetName(Total)}";

    public override void AddEventListener()
    {
        // The removal below must name the same event, handler and permanent flag as this does.
        if (_isTargetStar) Messenger.AddListener<Node>(EventID.StarCollected, OnStarCollected, permanent: true);
        else Messenger.AddListener<ItemObject>(EventID.ItemCollected, OnItemCollected, permanent: true);
    }

    public override void RemoveEventListener()
    {
        if (_isTargetStar) Messenger.RemoveListener<Node>(EventID.StarCollected, OnStarCollected, permanent: true);
        else Messenger.RemoveListener<ItemObject>(EventID.ItemCollected, OnItemCollected, permanent: true);
    }

    private void OnStarCollected(Node star) => Count++;

    private void OnItemCollected(ItemObject item)
    {
        // A coin worth 5 moves the count by 5, a heart by 1. Overshooting is harmless, as the
        // Count setter stops at the total.
        if (item.ItemType == _itemType) Count += _itemType == ItemType.Coin ? item.Value : 1;
    }
}
