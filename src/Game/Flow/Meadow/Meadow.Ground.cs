/*
 * Makes the solid and painted pieces that Build sets out in the meadow. A piece is a node with its
 * pictures hung below it as child nodes by Cover, Sides and Strip. Solid adds the contact box and
 * the Platform component to those that carry the hero. Sizes come in as tiles and are multiplied
 * by Tile on the way into a node, while sprite sizes are world units already.
 */
using System.Numerics;

namespace WildFive;

// Ground, planks and houses out of tiles. Measures in tiles, from the upper left corner.
public static partial class Meadow
{
    /// <summary>
    /// Orders climb from 0 for the body to 6 for the top edge, and caps take one more than their
    /// strip, so the edges lie over the body.
    /// </summary>
    private static Node Ground(float x, float top, float width, float height, bool floats = false, bool caps = true)
    {
        var piece = Solid("Ground", x, top, width, height, new Platform());
        Cover(piece, Art.GroundBody, new(width * Tile, height * Tile), 0);
        if (caps) Sides(piece, Art.GroundSide, width, height, 2);
        if (floats) Strip(piece, Art.GroundUnder, Art.GroundUnderCap, width, -height, 4);
        Strip(piece, Art.GroundTop, caps ? Art.GroundTopCap : null, width, 0, 6);
        return piece;
    }

    /// <summary>
    /// Has no contact box, so the hero runs past it; its orders stay between the nearest background
    /// at -34 and the ground at 0.
    /// </summary>
    private static Node House(float x, float top, float width, float height)
    {
        var piece = new Node("House", at: Spot(x, top));
        Cover(piece, Art.HouseBody, new(width * Tile, height * Tile), -10);
        Sides(piece, Art.HouseSide, width, height, -8);
        Strip(piece, Art.HouseTop, Art.HouseTopCap, width, 0, -6);
        return piece;
    }

    private static Node Plank(float x, float top, float width)
    {
        var piece = Solid("Plank", x, top, width, 0.3f, new Platform { IsOneway = true });
        Strip(piece, Art.Oneway, Art.OnewayCap, width, 0, 10);
        return piece;
    }

    /// <summary>
    /// The node hangs one picture height above the floor. The box's centre lies 0.7 heights below
    /// that, so the box reaches from 0.2 heights under the tips to 0.2 heights under the floor.
    /// </summary>
    private static Node Spikes(float x, float floor, float width)
    {
        var height = Art.Spikes1.Size.Y;
        var piece = new Node("Spikes", Constants.Obstacle, at: Spot(x, floor) + new Vector3(0, height, 0)) { new ContactBox(width * Tile, height, width * Tile / 2, -0.7f * height) };
        Cover(piece, Art.Spikes1, new(width * Tile, height), 8);
        return piece;
    }

    private static Node Solid(string name, float x, float top, float width, float height, Platform platform) => new(name, Constants.Platform, Layers.Platform, Spot(x, top))
    {
        new ContactBox(width * Tile, height * Tile, width * Tile / 2, -height * Tile / 2), platform,
    };

    private static void Cover(Node piece, Sprite picture, Vector2 size, int order) =>
        piece.Add(new Node($"{picture}") { new SpriteView(picture) { Size = size, Fill = Engine.Fill.Tiled, Order = order } });

    /// <summary>
    /// One picture serves both sides: the right one is mirrored by a scale of -1.
    /// </summary>
    private static void Sides(Node piece, Sprite picture, float width, float height, int order)
    {
        foreach (var (x, scale) in new[] { (0f, 1f), (width * Tile, -1f) })
            piece.Add(new Node($"{picture}", at: new(x, 0, 0), scale: new(scale, 1)) { new SpriteView(picture) { Size = new(picture.Size.X, height * Tile), Fill = Engine.Fill.Tiled, Order = order } });
    }

    // Along an edge, with its ends.
    private static void Strip(Node piece, Sprite picture, Sprite? cap, float width, float y, int order)
    {
        piece.Add(new Node($"{picture}", at: new(0, y * Tile, 0)) { new SpriteView(picture) { Size = new(width * Tile, picture.Size.Y), Fill = Engine.Fill.Tiled, Order = order } });
        if (cap == null) return;
        foreach (var (x, scale) in new[] { (0f, 1f), (width * Tile, -1f) })
            piece.Add(new Node($"{cap}", at: new(x, y * Tile, 0), scale: new(scale, 1)) { new SpriteView(cap) { Order = order + 1 } });
    }
}
