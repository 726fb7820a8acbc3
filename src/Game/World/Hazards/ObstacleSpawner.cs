/*
 * Replaces its own node by an obstacle of the given type as soon as it starts. Started makes the
 * new node at the same place and lets Draw choose a method for the type; that method returns the
 * picture and also fills in the contact box it was handed. Boxes and pictures are laid out from
 * the top left corner of the first tile, so they grow to the right and towards negative Y. Only
 * then are the parts joined and the spawner's node destroyed.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Builds an obstacle where it stands, and goes. What else sits on its node moves over to the obstacle: movers, triggers.</summary>
public sealed class ObstacleSpawner(ObstacleType type) : Component
{
    private const float SpikeTopPadding = 0.225f, WaterTopPadding = 0.225f, LaserWidth = 0.5f, BladeScale = 0.8f;
    private const float GearAngleOffset = 30, GearSpeed = 90; // degrees, degrees a second
    private const float W = Configs.TileWidth, H = Configs.TileHeight;

    /// <summary>Where spikes point; gears and lasers stand upright for left and right.</summary>
    public Direction Direction { get; init; } = Direction.Up;
    public int Length { get; init; } = 1;  // tiles
    public int Length2 { get; init; } = 1; // rows of water or blades
    public LaserState LaserState { get; init; }
    public int Layer { get; init; }
    public Colour Color { get; init; } = Colour.White;
    public bool Collidable { get; init; } = true; // lasers always are
    public bool FixWater { get; init; }

    /// <summary>What moves over to the obstacle.</summary>
    public Func<IEnumerable<Component>>? Payload { get; init; }

    /// <summary>
    /// For spikes this is the way they point, yet the row itself runs along the wall, so a row that
    /// points left or right also runs downwards.
    /// </summary>
    private bool IsUpright => Direction is Direction.Left or Direction.Right;
    private int Order => SortingOrders.GetSortingOrder(Layer);

    protected override void Started()
    {
        var obstacle = new Node(Node.Name, Collidable || type.IsLaser() ? Constants.Obstacle : "");
        obstacle.Attach(Node.Parent);
        (obstacle.Position, obstacle.Scale) = (Node.Position, Node.Scale);
        // Empty until Draw sets it. It is added only to a collidable obstacle or a laser;
        // otherwise the picture stands alone.
        var box = new ContactBox(0, 0);
        var drawing = Draw(obstacle, box);
        drawing.Name = "Sprite";
        if (Collidable || type.IsLaser())
        {
            // The payload is asked for only on this path, so a mere picture takes nothing over.
            foreach (var part in Payload?.Invoke() ?? []) obstacle.Add(part);
            obstacle.Add(box);
            obstacle.Add(drawing);
            var behaviour = new ObstacleBehaviour();
            behaviour.Construct(type, type.IsSpike() ? Direction : Direction.None, type.IsWater() && FixWater);
            obstacle.Add(behaviour);
            // Comes last, when the picture already hangs in the obstacle.
            if (type.IsLaser()) drawing.Get<LaserController>()!.Construct(LaserState, W * Length, !IsUpright, Order);
        }
        else obstacle.Add(drawing);
        Node.Destroy();
    }

    /// <summary>
    /// The groups are tested before the single gear, and whatever is left is drawn as blades.
    /// </summary>
    private Node Draw(Node obstacle, ContactBox box) => type switch
    {
        _ when type.IsSpike() => DrawSpikes(box),
        _ when type.IsWater() => DrawWater(box),
        _ when type.IsLaser() => DrawLaser(obstacle, box),
        ObstacleType.Gear => DrawGears(box),
        _ => DrawBlades(obstacle, box),
    };

    private Node DrawSpikes(ContactBox box)
    {
        // The padding is taken off where the tips are, so that the box begins a little inside the
        // picture. Pointing up, it reaches from -0.225 down to -H; pointing down, from 0 to -(H -
        // 0.225).
        const float p = SpikeTopPadding;
        var row = TemplateFactory.GetObstacle(type)!.Prototype.Get<HTiledBorderSprite2>()!;
        // The row is drawn from its left end and turned about it, so each direction needs another
        // starting point. Turned by 180 degrees it runs leftwards, and must start at the right
        // end, W * Length.
        var (angle, place) = Direction switch
        {
            Direction.Down => (180f, new Vector3(W * Length, -H, 0)),
            Direction.Left => (90f, new Vector3(0, -H * Length, 0)),
            Direction.Right => (-90f, new Vector3(W, 0, 0)),
            _ => (0f, Vector3.Zero),
        };
        switch (Direction)
        {
            case Direction.Down: box.Set(W * Length, H - p, W * Length / 2, -(H - p) / 2); break;
            case Direction.Left: box.Set(W - p, H * Length, (W - p) / 2 + p, -H * Length / 2); break;
            case Direction.Right: box.Set(W - p, H * Length, (W - p) / 2, -H * Length / 2); break;
            default: box.Set(W * Length, H - p, W * Length / 2, -(H - p) / 2 - p); break;
        }
        return new(at: place, angle: angle) { new HTiledBorderSprite2 { Body = row.Body, Border = row.Border, Pivot = Pivot.Left, Count = Length, Order = Order, Color = Color } };
    }

    private Node DrawWater(ContactBox box)
    {
        var (width, height) = (W * Length, H * Length2 - WaterTopPadding);
        // The surface lies 0.225 below the top of the tile while the box still ends at -H *
        // Length2. The picture gets the full height.
        box.Set(width, height, width / 2, -height / 2 - WaterTopPadding);
        var water = TemplateFactory.GetObstacle(type)!.Copy();
        water.Get<WaterController>()!.Construct(width, H * Length2, Order, Color);
        return water;
    }

    private Node DrawLaser(Node obstacle, ContactBox box)
    {
        obstacle.Layer = LayerMasks.LayerIgnoreItemAndBullet;
        // A strip half a unit wide along the middle of the tiles.
        if (IsUpright) box.Set(LaserWidth, H * Length, W / 2, -H * Length / 2);
        else box.Set(W * Length, LaserWidth, W * Length / 2, -H / 2);
        return TemplateFactory.GetObstacle(type)!.Copy();
    }

    private Node DrawGears(ContactBox box)
    {
        var (width, height) = IsUpright ? (W, H * Length) : (W * Length, H);
        // One tile thick and Length tiles long, whichever way the row runs.
        box.Set(width, height, width / 2, -height / 2);
        var gears = new GearController();
        var node = new Node { gears };
        gears.Construct(TemplateFactory.GetObstacle(type)!, Color, Length, GearAngleOffset, GearSpeed, IsUpright, Order);
        return node;
    }

    private Node DrawBlades(Node obstacle, ContactBox box)
    {
        // Only a single blade gets this layer; a larger field keeps the layer of a new node.
        if (Length == 1 && Length2 == 1) obstacle.Layer = LayerMasks.LayerIgnoreItemAndBullet;
        box.Set(W * Length, H * Length2, W * Length / 2, -H * Length2 / 2);
        var blades = new Node();
        for (var row = 0; row < Length2; row++)
            for (var column = 0; column < Length; column++)
            {
                var blade = TemplateFactory.GetObstacle(type)!.Copy(blades);
                // The middle of its tile: the first blade sits at (W / 2, -H / 2).
                blade.LocalPosition = new(W / 2 + column * W, -H / 2 - row * H, 0);
                blade.AddSortingOrder(Order);
                blade.SetRGBInChildren(Color.RGB());
                // A blade without a Spin keeps its scale and is done here.
                if (blade.Below<Spin>() is not { } spin) continue;
                // Neighbours turn against each other, as on a chessboard: column 0 of row 0 gives
                // 1, column 1 gives -1. The same sign mirrors the picture.
                var side = (column + row) % 2 == 0 ? 1 : -1;
                spin.Speed *= side;
                spin.Node.Scale = new(side * BladeScale, BladeScale);
            }
        return blades;
    }
}
