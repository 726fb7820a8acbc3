using System.Globalization;

namespace WildFive;

// Everything that can be picked up, and what holds it.
public sealed partial class StageBuilder
{
    private const float ItemHeight = 0.25f; // of an item's lower edge in its tile

    private Node Prize(StageLine piece)
    {
        var (x, y) = (piece.Numbers[0], piece.Numbers[1]);
        var node = new Node(piece.Kind.Name, at: Place(x, y));
        switch (piece.Kind.Name)
        {
            case "coins" or "gems":
                var (columns, rows) = ((int)SizeAt(piece.Numbers, 2), (int)SizeAt(piece.Numbers, 3));
                var step = piece.Get<float>("step") * W;
                Shape shape = rows == 1 ? new Line(piece.Get<float>("angle"), step, 0, columns) : new Rectangle(new(step, -step), new(0), new(columns, rows), Fill: !piece.Get<bool>("outline"));
                node.LocalPosition = Place(x + 0.5f, y - 1 + ItemHeight);
                node.Add(new ShapedItemSpawner(new(piece.Kind.Name == "coins" ? ItemType.Coin : ItemType.Gem, piece.Get<int>("level")), shape) { ChangeFrame = piece.Get<bool>("turn") });
                break;
            case "star":
                node.LocalPosition = Place(x, y + 0.5f);
                node.Add(new ContactBox(W, W));
                node.Add(new Star((StarFlag)(1 << piece.Get<int>("index"))));
                node.Add(new SpriteView(Art.Star) { Order = 22 });
                break;
            case "key":
                node.LocalPosition = Place(x, y + 0.5f);
                node.Add(new ContactBox(W, W));
                node.Add(new Key());
                node.Add(new SpriteView(Art.Key) { Order = 22 });
                break;
            case "chest":
                node.Add(new ContactBox(1.1f, 0.95f, 0, 0.475f));
                node.Add(new Chest(piece.Get<int>("hp"), piece.Get<bool>("standable"), [.. ItemsOf(piece.Get<string>("items"), static (ItemType type, int level, int count) => new ChestItem(type, level, count))]) { DestroyedEffect = EffectFactory.ChestBreak });
                node.Add(new Node("Body") { new SpriteView(piece.Get<bool>("standable") ? Art.ChestStrong : Art.Chest) { Order = 15 } });
                break;
            case "videochest":
                var tv = new AdsTV();
                _map.Add(new Node("Television", at: Place(x, y)) { new ContactBox(W, W, 0, W / 2), tv, new Node("Rig") { new RigView(Art.Tv) { Order = 14 }, new ClipPlayer() } });
                node.Add(new ContactBox(1.8f, 1.35f, 0, 0.675f));
                node.Add(new AdsChest(tv));
                node.Add(new Node("Body") { new SpriteView(Art.ChestVideo) { Order = 15 } });
                break;
            case "bag":
                AddBag(node, Art.BagItem);
                node.Add(new ItemBag(ItemsOf(piece.Get<string>("item"), static (ItemType type, int level, int count) => new ItemData2(type, level, count)).FirstOrDefault(new ItemData2())));
                break;
            case "videobag":
                var isVideo = !piece.Get<bool>("short");
                AddBag(node, SpriteFactory.GetAdsBag(isVideo));
                node.Add(new AdsBag(isVideo, ItemsOf(piece.Get<string>("item"), static (ItemType type, int level, int count) => new AdsItem(type, level, count)).FirstOrDefault(new AdsItem())));
                break;
            case "secret":
                node.Add(new SecretItemTrigger(ItemsOf(piece.Get<string>("items"), static (ItemType type, int level, int count) => new SpawnItemData(type, level, count)).First()) { Box = BoxOf(piece.Numbers, node.LocalPosition) });
                break;
            default:
                node.Add(new ItemSpawner(piece.Kind.Name switch
                {
                    "gem" => ItemType.Gem,
                    "health" => ItemType.Hp,
                    "mana" => ItemType.Mana,
                    "ammo" => ItemType.Gun,
                    _ => ItemType.Coin,
                }, piece.Get<int>("level"), piece.Get<bool>("spread")));
                break;
        }
        return node;
    }

    private static void AddBag(Node node, Sprite drawing)
    {
        node.Add(new ContactBox(W, W, 0, W / 2));
        node.Add(new Node("Rig") { new RigView(drawing) { Order = 16 }, new ClipPlayer() });
    }

    // "Coin:1x5,Hp:2x1": kind, level, number
    private static IEnumerable<T> ItemsOf<TKind, T>(string text, Func<TKind, int, int, T> make) where TKind : struct, Enum => text.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(item =>
    {
        var words = item.Split(':');
        var numbers = words[1].Split('x'); // a fox has one, too
        return make(Enum.Parse<TKind>(words[0]), int.Parse(numbers[0], CultureInfo.InvariantCulture), int.Parse(numbers[1], CultureInfo.InvariantCulture));
    });
}
