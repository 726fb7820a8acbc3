/*
 * Chooses the builder for a line by the word of its kind and gives back the finished node, not yet
 * hung anywhere. Add calls Make, then picks the parent and, unless that is the map, takes the
 * area's start off the position. BuildPiece uses the same way for a single line. Builders
 * therefore have to return stage coordinates, which At supplies.
 */
namespace WildFive;

// Who builds what is written in a stage: a line for each word of PieceKinds.
public sealed partial class StageBuilder
{
    /// <summary>
    /// Null means there is nothing to place: Add skips it and BuildPiece throws. Waves, their
    /// "start" and enemies have no case here because AddArea and AddWave deal with them first. A
    /// star's index is a bit position, so index 2 gives the flag 4.
    /// </summary>
    private Node? Make(StageLine piece) => piece.Kind.Name switch
    {
        "ground" => Ground(piece, Earth),
        "plank" => Ground(piece, Plank),
        "house" => Ground(piece, House),
        "block" => Ground(piece, Block),
        "scenery" => Ground(piece, Scenery),
        "tower" => Ground(piece, Tower),
        "slab" => Ground(piece, Slab),
        "beam" => Ground(piece, Beam),
        "pole" => Ground(piece, Pole),
        "ledge" => Ground(piece, Ledge),
        "trampoline" => Ground(piece, Trampoline),
        "crumble" => Ground(piece, Crumble),
        "wood" => Ground(piece, Wood),
        "wall" => Ground(piece, Wall),

        "spikes" => Hazard(piece, ObstacleType.Spike, ObstacleType.Spike2, ObstacleType.Spike3),
        "gears" => Hazard(piece, ObstacleType.Gear),
        "blades" => Hazard(piece, ObstacleType.Blade),
        "water" => Hazard(piece, ObstacleType.Water, ObstacleType.Water2, ObstacleType.Water3),
        "laser" => Hazard(piece, ObstacleType.Laser, ObstacleType.Laser2, ObstacleType.Laser3),
        "door" => Door(piece),
        "waterpillar" => WaterPillar(piece),

        "coin" => Item(piece, ItemType.Coin),
        "gem" => Item(piece, ItemType.Gem),
        "health" => Item(piece, ItemType.Hp),
        "mana" => Item(piece, ItemType.Mana),
        "ammo" => Item(piece, ItemType.Gun),
        "coins" => Items(piece, ItemType.Coin),
        "gems" => Items(piece, ItemType.Gem),
        "star" => Trophy(piece, new Star((StarFlag)(1 << piece.Get<int>("index"))), Art.Star),
        "key" => Trophy(piece, new Key(), _look["Key"]),
        "chest" => Chest(piece),
        "videochest" => VideoChest(piece),
        "bag" => Bag(piece),
        "videobag" => VideoBag(piece),
        "secret" => Secret(piece),

        "hero" => At(piece, new PlayerSpawner()),
        "shop" => At(piece, new ShopSpawner()),
        "trigger" => Trigger(piece),
        "checkpoint" => Post(piece),
        "sign" => Sign(piece),
        "prop" => Prop(piece),
        "rope" => Rope(piece),
        "bush" => Bush(piece),
        "nest" => Nest(piece),
        "bombworm" => BombWorm(piece),

        "arena" => Arena(piece),
        "summoner" => Summoner(piece),
        "summonpoint" => SummonPoint(piece),
        "fallingstone" => FallingStone(piece),
        "floorline" or "ceilingline" => null, // the camera reads them
        var word => throw new NotSupportedException($"Line {piece.Number}: nobody builds '{word}'"),
    };

    /// <summary>
    /// Place adds _left, so this must run while the piece's own area is being built. In an area
    /// that starts at tile 30, a piece at 5 2 stands at 35 * W, 2 * H.
    /// </summary>
    private Node At(StageLine piece, params ReadOnlySpan<Component> parts)
    {
        var node = new Node(piece.Kind.Name, at: Place(piece.Numbers[0], piece.Numbers[1]));
        foreach (var part in parts) node.Add(part);
        return node;
    }
}
