namespace WildFive;

/// <summary>Spreads coins whenever it is told.</summary>
/// <param name="max">Included.</param>
public sealed class TestItemSpread(int min, int max, ForceRangeType forceRange) : Component
{
    public void Test() => ItemSpread.SpreadItem(ItemType.Coin, Node.Position, Chance.Whole(min, max + 1), level: 1, forceRange);
}
