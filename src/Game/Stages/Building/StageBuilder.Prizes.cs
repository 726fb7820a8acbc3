/*
 * Builds loose items, rows and blocks of them, stars and keys, and the chests, bags and secret
 * places that hold items. Make calls the builders, which start from At and then shift the node or
 * hang a child with the picture on it. What a holder contains is read from the line's text by
 * ItemsOf, and each caller passes the function that makes its own item type. Trigger uses
 * AddHidden from here for secret zones.
 */
using System.Globalization;
using System.Numerics;

namespace WildFive;

// Everything that can be picked up, and what holds it.
public sealed partial class StageBuilder
{
    private const float ItemHeight = 0.25f; // of an item's lower edge in its tile

    private Node Item(StageLine piece, ItemType type) => At(piece, new ItemSpawner(type, piece.Get<int>("level"), piece.Get<bool>("spread")));

    private Node Items(StageLine piece, ItemType type)
    {
        var (columns, rows) = SizeOf(piece);
        var step = piece.Get<float>("step") * W;
        // A single row can be tilted by "angle"; several rows run right and down from the first
        // tile and heed "outline" instead.
        Shape shape = rows == 1
            ? new Line(piece.Get<float>("angle"), step, 0, columns)
            : new Rectangle(new(step, -step), new(0), new(columns, rows), Fill: !piece.Get<bool>("outline"));
        return LayOut(At(piece), new(new(type, piece.Get<int>("level")), shape) { ChangeFrame = piece.Get<bool>("turn") });
    }

    // A row in the upper tiles of the zone.
    private static void AddHidden(StageLine piece, Node node)
    {
        var (type, level, count) = ItemsOf(piece, "items", static (ItemType type, int level, int count) => (type, level, count)).FirstOrDefault();
        // Only the first entry is used, and an empty list gives count 0, which also keeps the
        // division from zero. Items share the zone's width but stand at most one tile apart: width
        // 3 gives steps of 0.5 for 6 items and of 1 for 2.
        if (count > 0) LayOut(node, new(new(type, level), new Line(0, W * Math.Min(1, SizeAt(piece.Numbers, 2) / count), 0, count)));
    }

    // Counted from the node's first tile.
    private static Node LayOut(Node node, ShapedItemSpawner items)
    {
        node.Add(items);
        // The written height is the tile's upper edge, so -0.75 * H leads to a quarter above its
        // lower one. The shift is added to the position, so a second call would move the node
        // again.
        node.LocalPosition += new Vector3(0.5f * W, (ItemHeight - 1) * H, 0);
        return node;
    }

    private Node Trophy(StageLine piece, Component trophy, Sprite picture)
    {
        var node = At(piece, new ContactBox(W, W), trophy, new SpriteView(picture) { Order = 22 });
        // The box is centred on the node, so half a tile up puts its lower edge about where the
        // piece is written.
        node.LocalPosition += new Vector3(0, H / 2, 0);
        return node;
    }

    private Node Chest(StageLine piece)
    {
        var standable = piece.Get<bool>("standable");
        var items = ItemsOf(piece, "items", static (ItemType type, int level, int count) => new ChestItem(type, level, count));
        var chest = new Chest(piece.Get<int>("hp"), standable, [.. items]) { DestroyedEffect = EffectFactory.ChestBreak };
        return With(At(piece, new ContactBox(1.1f, 0.95f, 0, 0.475f), chest), "Body", new SpriteView(standable ? Art.ChestStrong : Art.Chest) { Order = 15 });
    }

    // The television stays when the chest is gone.
    private Node VideoChest(StageLine piece)
    {
        var tv = new AdsTV();
        // Goes straight into the map, whose children keep stage coordinates. The chest gets the
        // same AdsTV object, which links the two nodes.
        _map.Add(With(At(piece, new ContactBox(W, W, 0, W / 2), tv), "Rig", new RigView(Art.Tv) { Order = 14 }, new ClipPlayer()));
        return With(At(piece, new ContactBox(1.8f, 1.35f, 0, 0.675f), new AdsChest(tv)), "Body", new SpriteView(Art.ChestVideo) { Order = 15 });
    }

    private Node Bag(StageLine piece)
    {
        var item = ItemsOf(piece, "item", static (ItemType type, int level, int count) => new ItemData2(type, level, count)).FirstOrDefault(new ItemData2());
        return Hanging(piece, new ItemBag(item), Art.BagItem);
    }

    private Node VideoBag(StageLine piece)
    {
        var isVideo = !piece.Get<bool>("short");
        var item = ItemsOf(piece, "item", static (ItemType type, int level, int count) => new AdsItem(type, level, count)).FirstOrDefault(new AdsItem());
        // The same flag goes to the bag and to its picture, so the two agree.
        return Hanging(piece, new AdsBag(isVideo, item), SpriteFactory.GetAdsBag(isVideo));
    }

    private Node Hanging(StageLine piece, Component bag, Sprite drawing) =>
        With(At(piece, new ContactBox(W, W, 0, W / 2), bag), "Rig", new RigView(drawing) { Order = 16 }, new ClipPlayer());

    private Node Secret(StageLine piece)
    {
        // A secret without items throws here, while bags fall back to a default item.
        var item = ItemsOf(piece, "items", static (ItemType type, int level, int count) => new SpawnItemData(type, level, count)).First();
        var node = At(piece);
        // Has to be measured before the node moves, because its offset is the way to the middle.
        // Written 4 3 2 2, the node starts at tile 4, 3 and moves by 1 and -1 to 5, 2; the box
        // around it then needs only its size.
        var box = BoxOf(piece.Numbers, node.LocalPosition);
        node.LocalPosition += new Vector3(box.Offset, 0); // its items come out of the middle, not out of the wall beside it
        node.Add(new SecretItemTrigger(item) { Box = new() { Size = box.Size } });
        return node;
    }

    private static Node With(Node node, string child, params ReadOnlySpan<Component> parts)
    {
        var below = new Node(child);
        foreach (var part in parts) below.Add(part);
        node.Add(below);
        // Gives back the parent, not the new child, so that calls can be nested.
        return node;
    }

    // "Coin:1x5,Hp:2x1": kind, level, number
    internal static IEnumerable<T> ItemsOf<TKind, T>(StageLine piece, string option, Func<TKind, int, int, T> make) where TKind : struct, Enum =>
        piece.Get<string>(option).Split(',', StringSplitOptions.RemoveEmptyEntries).Select(item =>
        {
            // Each entry needs the colon and the x, and the kind must be spelt as in the enum.
            // Entries are parsed only when the caller asks for them, so one that takes just the
            // first never reads the rest. An empty option yields nothing.
            var words = item.Split(':');
            var numbers = words[1].Split('x'); // a fox has one, too
            return make(Enum.Parse<TKind>(words[0]), int.Parse(numbers[0], CultureInfo.InvariantCulture), int.Parse(numbers[1], CultureInfo.InvariantCulture));
        });
}
