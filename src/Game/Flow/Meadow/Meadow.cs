/*
 * Defines the Meadow scene with Build as the maker of its nodes, and loads it. Build lays things
 * out in tiles, and Spot turns their places into world units. Ground tops and whatever stands on
 * them agree by number only, so they must be changed together. Left and Right go through
 * MeadowStage to the camera as its limits.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A first look at the world: a meadow to run about in. The walking line of its lower ground lies at y 2.7.</summary>
public static partial class Meadow
{
    /// <summary>
    /// The ends of the ground: the first stretch starts at tile -14, and the last runs from 14 for
    /// 26 tiles to 40.
    /// </summary>
    private const float Tile = Configs.TileWidth, Left = -14 * Tile, Right = 40 * Tile;

    public static void Begin()
    {
        Scenes.Define("Meadow", Build);
        Scenes.Load("Meadow");
    }

    /// <summary>
    /// The main ground has three stretches, -14 to 11, 11 to 14 and 14 to 40, whose undersides meet
    /// at -1: 3 - 4, 1 - 2 and 4 - 5. The middle one is the pit with the spikes and goes without
    /// sides, as it lies between its neighbours' walls.
    /// </summary>
    private static Node[] Build()
    {
        // Made ahead of the list because the Stage node needs its MeadowHero. The box's centre is
        // half its height up, so the node's place is at his feet, on the ground top of 3 tiles.
        var hero = new Node("Alex", Constants.Player, Layers.Player, Spot(6, 3)) { new ContactBox(0.7f, 1.5f, 0, 0.75f), new MeadowHero(), new MeadowDust(), Figure(Art.Alex) };
        return
        [
            new Node("Camera", at: new(9.6f, 5.4f, 0)) { new Camera(), new CameraManager(), new Widget("Screen") { new Canvas(), new MeadowPause() } },
            Layer(Art.Layer1Sky, 1, -40), Layer(Art.Layer2Far, 0.85f, -38), Layer(Art.Layer3Middle, 0.65f, -36), Layer(Art.Layer4Near, 0.4f, -34),
            House(18, 8, 4, 4),
            Ground(-14, 3, 25, 4), Ground(11, 1, 3, 2, caps: false), Spikes(11, 1, 3), Ground(14, 4, 26, 5), Ground(3, 6, 3, 1, floats: true), Ground(25, 7, 4, 1, floats: true),
            Plank(10, 6, 3), Plank(20, 7, 3),
            Thing(Art.Chest, 4.5f, 6), Thing(Art.Sign, 10, 3), Thing(Art.Star, 19.5f, 9.3f), Thing(Art.Gem, 12.5f, 6.4f),
            Coin(8, 5.3f), Coin(8.6f, 6), Coin(9.3f, 6.3f), Coin(10.5f, 6.2f), Coin(11.5f, 6.2f), Coin(21, 7.5f), Coin(21.7f, 7.5f), Coin(22.4f, 7.5f),
            Thing(Art.Bush2, 0.6f, 3), Thing(Art.Bush2, 14.8f, 4), Thing(Art.Bush2, 30, 4),
            new Node("Wolf", Constants.Enemy, Layers.Enemy, Spot(17, 4), new(-1, 1)) { new MeadowWolf(15 * Tile, 23 * Tile), Figure(Art.Wolf) },
            new Node("Bird", Constants.Enemy, Layers.Enemy, Spot(13, 8.2f), new(-1, 1)) { new Node("Rig") { new RigView(Art.Bird) { SortLayer = SortLayers.Character }, new ClipPlayer() } },
            new Node("Post", at: Spot(1.5f, 3)) { new RigView(Art.CheckpointPost) { Order = 14 }, new ClipPlayer { First = "Bouncing" } },
            hero,
            new Node("Stage") { new MeadowStage(hero.Get<MeadowHero>()!, Left, Right) },
            Thing(Art.Bush1, 5.3f, 3, order: 30), Thing(Art.Bush1, 24, 4, order: 30),
        ];
    }

    private static Vector3 Spot(float x, float y) => new(x * Tile, y * Tile, 0);

    private static Node Layer(Sprite picture, float follow, int order) => new($"{picture}", at: new(-picture.Size.X, Camera.UsualHalfHeight * 2, 0))
    {
        new SpriteView(picture) { Size = new(4 * picture.Size.X, picture.Size.Y), Fill = Fill.Tiled, Order = order }, new Parallax(new(follow, 1)),
    };

    private static Node Thing(Sprite picture, float x, float y, int order = 15) => new($"{picture}", at: Spot(x, y)) { new SpriteView(picture) { Order = order } };

    /// <summary>
    /// The ClipPlayer must lie below the acting node, as MeadowHero and MeadowWolf look for it with
    /// Below and change no clip without it.
    /// </summary>
    private static Node Figure(Sprite drawing) => new("Rig")
    {
        new RigView(drawing) { SortLayer = SortLayers.Character }, new ClipPlayer(),
        new Node("Shadow") { new SpriteView(Art.Shadow) { Order = 18 } },
    };

    private static Node Coin(float x, float y) => new("Coin", Constants.Item, Layers.Item, Spot(x, y))
    {
        new ContactBox(0.5f, 0.5f), new MeadowCoin(), new SpriteView(Art.Coin1) { Order = 20 },
    };
}
