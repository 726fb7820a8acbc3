namespace WildFive;

// Everything that hurts or bars the way.
public sealed partial class StageBuilder
{
    private Node Hazard(StageLine piece)
    {
        var place = Place(piece.Numbers[0], piece.Numbers[1]);
        if (piece.Kind.Name == "door") return MakeDoor(piece);
        if (piece.Kind.Name == "waterpillar") return MakeWaterPillar(piece);
        var node = new Node(piece.Kind.Name, at: place);
        node.Add(new ObstacleSpawner(TypeOf(piece.Kind.Name, piece.Get<int>("look")))
        {
            Direction = piece.Kind.ContainsKey("points") ? piece.Get<Direction>("points") : Direction.Up,
            Length = LengthOf(piece), Length2 = (int)SizeAt(piece.Numbers, 3), Layer = piece.Get<int>("layer"), Collidable = piece.Get<bool>("hurts"),
            LaserState = piece.Kind.ContainsKey("state") ? piece.Get<LaserState>("state") : LaserState.OnOff,
            Color = piece.Kind.ContainsKey("colour") ? Colour.Of(piece.Get<string>("colour")) : Colour.White,
            FixWater = piece.Kind.ContainsKey("always") && piece.Get<bool>("always"),
            Payload = [.. Behaviours(piece, node)],
        });
        return node;
    }

    private static ObstacleType TypeOf(string kind, int look) => (kind, look) switch
    {
        ("spikes", 2) => ObstacleType.Spike2,
        ("spikes", 3) => ObstacleType.Spike3,
        ("spikes", _) => ObstacleType.Spike,
        ("gears", _) => ObstacleType.Gear,
        ("blades", _) => ObstacleType.Blade,
        ("water", 2) => ObstacleType.Water2,
        ("water", 3) => ObstacleType.Water3,
        ("water", _) => ObstacleType.Water,
        (_, 2) => ObstacleType.Laser2,
        (_, 3) => ObstacleType.Laser3,
        _ => ObstacleType.Laser,
    };

    // Upright rows are as long as they are high.
    private static int LengthOf(StageLine piece)
    {
        var isUpright = piece.Kind.ContainsKey("points") && piece.Get<Direction>("points") is Direction.Left or Direction.Right;
        return (int)SizeAt(piece.Numbers, isUpright && piece.Kind.Name != "water" ? 3 : 2);
    }

    private Node MakeDoor(StageLine piece)
    {
        var picture = new SpriteView(Art.Door1) { Order = 12 };
        var node = new Node("Door", layer: Engine.Layers.Platform, at: Place(piece.Numbers[0], piece.Numbers[1]))
        {
            new ContactBox(W, 3 * H, 0, 1.5f * H), new Door(piece.Get<int>("hp"), picture) { DestroyedEffect = EffectFactory.DoorBreak }, new Node("Picture") { picture },
        };
        return WithBehaviours(piece, node);
    }

    private Node MakeWaterPillar(StageLine piece)
    {
        var body = new VAnimatedSprite { Sprite = Art.WaterPillar, Height = 3 * H, Pivot = Pivot.Bottom, Order = 12 };
        var top = new Node("Top", at: new(0, 0.4f + 3 * H, 0)) { new SpriteView(Art.WaterPillarTop) { Order = 13 } };
        var node = new Node("WaterPillar", layer: Engine.Layers.Platform, at: Place(piece.Numbers[0], piece.Numbers[1]))
        {
            new ContactBox(W, 3 * H, 0, 1.5f * H), new Node("Body") { body }, top, new WaterPillar(top, body),
        };
        return WithBehaviours(piece, node);
    }
}
