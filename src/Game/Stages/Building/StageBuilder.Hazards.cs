/*
 * Builds rows of spikes, gears, blades, water or lasers, the door and the pillar of water. Make
 * picks the method by the piece's word, and the node comes back in stage coordinates for Add to
 * put into the map. Extra behaviours measure their boxes from the node, so it must stand in its
 * place before they are made. Hazard hands them to the spawner as Payload, while the other two
 * hang them on the node itself.
 */
namespace WildFive;

// Everything that hurts or bars the way.
public sealed partial class StageBuilder
{
    /// <param name="looks">What its option "look" chooses from, counted from 1.</param>
    private Node Hazard(StageLine piece, params ReadOnlySpan<ObstacleType> looks)
    {
        var node = At(piece);
        var points = Option(piece, "points", Direction.Up);
        // Clamping keeps the index in range: with three looks, 0 gives the first and 7 the third,
        // and a kind with one look takes that one whatever is written.
        node.Add(new ObstacleSpawner(looks[Math.Clamp(piece.Get<int>("look"), 1, looks.Length) - 1])
        {
            Direction = points,
            Length = (int)SizeAt(piece.Numbers, points is Direction.Left or Direction.Right ? 3 : 2), // upright rows are as long as they are high
            Length2 = SizeAt(piece.Numbers, 3),
            Layer = piece.Get<int>("layer"),
            Collidable = piece.Get<bool>("hurts"),
            LaserState = Option(piece, "state", LaserState.OnOff),
            Color = Colour.Of(Option(piece, "colour", "#ffffff")),
            FixWater = Option(piece, "always", false),
            Payload = [.. Behaviours(piece, node)],
        });
        return node;
    }

    // Some kinds have it.
    private static T Option<T>(StageLine piece, string name, T normal) => piece.Kind.ContainsKey(name) ? piece.Get<T>(name) : normal;

    private Node Door(StageLine piece)
    {
        var place = Place(piece.Numbers[0], piece.Numbers[1]);
        // The doorway is a node of its own in the map, not a child of the door, so it does not
        // depend on the door's node.
        if (piece.Get<bool>("doorway")) _map.Add(new Node("Doorway", at: place) { new SpriteView(Art.Doorway) { Order = 11 } });
        var picture = new SpriteView(Art.Door1) { Order = 12 };
        var node = new Node("Door", layer: Engine.Layers.Platform, at: place)
        {
            new ContactBox(W, 3 * H, 0, 1.5f * H),
            new Door(piece.Get<int>("hp"), picture) { DestroyedEffect = EffectFactory.DoorBreak },
            new Node("Picture") { picture },
        };
        return WithBehaviours(piece, node);
    }

    private Node WaterPillar(StageLine piece)
    {
        var body = new VAnimatedSprite { Sprite = Art.WaterPillar, Height = 3 * H, Pivot = Pivot.Bottom, Order = 12 };
        // The body stands on its foot and is 3 * H high, so this starts 0.4 above its end. Change
        // that height in the contact box as well.
        var top = new Node("Top", at: new(0, 0.4f + 3 * H, 0)) { new SpriteView(Art.WaterPillarTop) { Order = 13 } };
        var node = new Node("WaterPillar", layer: Engine.Layers.Platform, at: Place(piece.Numbers[0], piece.Numbers[1]))
        {
            new ContactBox(W, 3 * H, 0, 1.5f * H), new Node("Body") { body }, top, new WaterPillar(top, body),
        };
        return WithBehaviours(piece, node);
    }
}
