/*
 * Builds the nodes of items and of the worth that floats up from a coin. Item keeps one template
 * per kind and level, which ItemConfig stores in its entries and ItemManager's pools are made
 * from. MakeItem puts the box and the ItemObject on the outer node and the picture on a child,
 * where ItemObject looks for its AnimationItem.
 */
namespace WildFive;

public static partial class Templates
{
    private const int ItemOrder = 20, FloatOrder = 210;

    private static readonly Dictionary<(ItemType, int), Template> Items = [];

    /// <summary>What a picked-up coin was worth.</summary>
    public static readonly Template FloatSprite =
        new(() => new Node("Worth") { new SpriteView { SortLayer = SortLayers.Character, Order = FloatOrder }, new FloatSprite() });

    /// <summary>Coins and gems turn; the others lie still.</summary>
    public static Template Item(ItemType type, int level)
    {
        // MakeItem is only handed over here, not run, so asking for a template builds no node.
        if (!Items.TryGetValue((type, level), out var template)) Items[(type, level)] = template = new(() => MakeItem(type, level));
        return template;
    }

    private static Node MakeItem(ItemType type, int level)
    {
        var size = type.HasAnimation() ? 0.45f : 0.55f;
        // The box is raised by half its size, so the node's own position is the item's foot.
        var item = new Node($"{type}{level}", Constants.Item, Layers.Item) { new ContactBox(size, size, 0, size / 2), new ItemObject(type, level) };
        var picture = new SpriteView(PictureOf(type, level)) { Order = ItemOrder };
        var node = new Node("Picture", at: new(0, size / 2, 0)) { picture };
        if (type.HasAnimation()) node.Add(new AnimationItem(type, level));
        else
        {
            // Higher levels look larger, 0.92 at level 1 and 1.28 at level 4, while the box keeps
            // its size.
            node.Scale *= 0.8f + 0.12f * level;
            var foot = type == ItemType.Gun ? 0.37f : 0.47f; // how far below its middle it stands, as a share of its height: the rest is air
            // Uses the scale set above, so it must come after it; otherwise larger pictures would
            // sink into the ground.
            node.LocalPosition = new(0, foot * picture.Size.Y * node.Scale.Y, 0);
        }
        item.Add(node);
        return item;
    }

    private static Sprite PictureOf(ItemType type, int level) => (type, level) switch
    {
        (ItemType.Hp, _) => Art.PotionHealth,
        (ItemType.Mana, _) => Art.PotionMana,
        (ItemType.Gun, _) => Art.StatAmmo,
        (ItemType.Gem, _) => Art.Gem,
        (_, 1) => Art.Coin1,
        (_, 2) => Art.Coin2,
        _ => Art.Coin3,
    };
}
