/*
 * Turns the description of an obstacle into the obstacle itself. Started builds a new node under
 * the same parent, has Draw make the picture for the type, adds the collider, an ObstacleBehaviour
 * and the payload, and then destroys its own node. GetColliderSizeAndOffset and the Draw methods
 * both measure from the upper left corner, to the right and down, so a change to one layout has to
 * be made in both.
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
    public int Length { get; init; } = 1;    // tiles
    public float Length2 { get; init; } = 1; // tiles of water, or rows of blades
    public LaserState LaserState { get; init; }
    public int Layer { get; init; }
    public Colour Color { get; init; } = Colour.White;
    public bool Collidable { get; init; } = true; // lasers always are
    public bool FixWater { get; init; }

    /// <summary>What moves over to the obstacle.</summary>
    public IReadOnlyList<Component> Payload { get; init; } = [];

    private bool IsUpright => Direction is Direction.Left or Direction.Right;
    private int Order => SortingOrders.GetSortingOrder(Layer);

    /// <summary>The box with which it will hurt, seen from its node.</summary>
    public Box GetColliderSizeAndOffset()
    {
        // The padding lies on the side to which the spikes point, which leaves their tips out of
        // the box: at the top for Up, on the left for Left.
        const float p = SpikeTopPadding;
        var (width, height) = (W * Length, H * Length); // of a row that lies, or stands
        return type switch
        {
            _ when type.IsSpike() => Direction switch
            {
                Direction.Down => Hanging(width, H - p),
                Direction.Left => Hanging(W - p, height, left: p),
                Direction.Right => Hanging(W - p, height),
                _ => Hanging(width, H - p, top: p),
            },
            _ when type.IsWater() => Hanging(width, H * Length2 - WaterTopPadding, top: WaterTopPadding),
            _ when type.IsLaser() =>
                IsUpright ? Hanging(LaserWidth, height, left: (W - LaserWidth) / 2) : Hanging(width, LaserWidth, top: (H - LaserWidth) / 2),
            ObstacleType.Gear => IsUpright ? Hanging(W, height) : Hanging(width, H),
            _ => Hanging(width, H * Length2),
        };
    }

    protected override void Started()
    {
        var obstacle = new Node(Node.Name, Collidable || type.IsLaser() ? Constants.Obstacle : "");
        obstacle.Attach(Node.Parent);
        (obstacle.Position, obstacle.Scale) = (Node.Position, Node.Scale);
        var drawing = Draw(obstacle);
        drawing.Name = "Sprite";
        // Without a box there is only the picture: no behaviour and no payload.
        if (Collidable || type.IsLaser())
        {
            var (offset, size) = GetColliderSizeAndOffset();
            obstacle.Add(new ContactBox(size.X, size.Y, offset.X, offset.Y));
            obstacle.Add(drawing);
            var behaviour = new ObstacleBehaviour();
            // Only spikes have a fixed side; None lets ObstacleBehaviour work it out from how the
            // two met.
            behaviour.Construct(type, type.IsSpike() ? Direction : Direction.None, type.IsWater() && FixWater);
            obstacle.Add(behaviour);
            // What came to rest on it would hang in the air when it has moved on.
            if (!type.IsWater() && Payload.Any(static part => part is IMoveable)) obstacle.Layer = LayerMasks.LayerIgnoreItemAndBullet;
            // Has to wait until drawing and behaviour are both on the obstacle, since
            // LaserController looks upward for the ObstacleBehaviour and takes its collider.
            if (type.IsLaser()) drawing.Get<LaserController>()!.Construct(LaserState, W * Length, !IsUpright, Order);
            foreach (var part in Payload) obstacle.Add(part); // last: some hide it at once
        }
        else obstacle.Add(drawing);
        Node.Destroy();
    }

    /// <summary>
    /// Takes the box by its upper left corner and gives its centre. Width 2, height 1 and top 0.5
    /// give the offset (1, -1).
    /// </summary>
    private static Box Hanging(float width, float height, float left = 0, float top = 0) => new()
    {
        Offset = new(left + width / 2, -top - height / 2),
        Size = new(width, height),
    };

    private Node Draw(Node obstacle) => type switch
    {
        _ when type.IsSpike() => DrawSpikes(),
        _ when type.IsWater() => DrawWater(),
        _ when type.IsLaser() => DrawLaser(obstacle),
        ObstacleType.Gear => DrawGears(),
        _ => DrawBlades(obstacle),
    };

    private Node DrawSpikes()
    {
        var row = TemplateFactory.GetObstacle(type)!.Prototype.Get<HTiledBorderSprite2>()!;
        // A turned row runs another way from its start, so the start moves to keep it on the same
        // tiles: 3 tiles of Down begin at 3 W and run back to 0, and Left begins at the bottom and
        // runs up.
        var (angle, place) = Direction switch
        {
            Direction.Down => (180f, new Vector3(W * Length, -H, 0)),
            Direction.Left => (90f, new Vector3(0, -H * Length, 0)),
            Direction.Right => (-90f, new Vector3(W, 0, 0)),
            _ => (0f, Vector3.Zero),
        };
        return new(at: place, angle: angle)
        {
            new HTiledBorderSprite2 { Body = row.Body, Border = row.Border, Pivot = Pivot.Left, Count = Length, Order = Order, Color = Color },
        };
    }

    private Node DrawWater()
    {
        var water = TemplateFactory.GetObstacle(type)!.Copy();
        // Order is added to the orders that the template's views already have.
        water.Get<WaterController>()!.Construct(W * Length, H * Length2, Order, Color);
        return water;
    }

    private Node DrawLaser(Node obstacle)
    {
        obstacle.Layer = LayerMasks.LayerIgnoreItemAndBullet;
        return TemplateFactory.GetObstacle(type)!.Copy();
    }

    private Node DrawGears()
    {
        var gears = new GearController();
        var node = new Node { gears };
        gears.Construct(TemplateFactory.GetObstacle(type)!, Color, Length, GearAngleOffset, GearSpeed, IsUpright, Order);
        return node;
    }

    private Node DrawBlades(Node obstacle)
    {
        // A single blade keeps its full size and speed.
        var isAlone = Length == 1 && Length2 == 1;
        if (isAlone) obstacle.Layer = LayerMasks.LayerIgnoreItemAndBullet;
        var blades = new Node();
        for (var row = 0; row < Length2; row++)
            for (var column = 0; column < Length; column++)
            {
                var blade = TemplateFactory.GetObstacle(type)!.Copy(blades);
                // The middle of its tile: column 2 lies at 2.5 W.
                blade.LocalPosition = new(W / 2 + column * W, -H / 2 - row * H, 0);
                blade.AddSortingOrder(Order);
                blade.SetRGBInChildren(Color.RGB());
                if (isAlone || blade.Below<Spin>(inactive: true) is not { } spin) continue;
                // As on a chessboard, neighbours turn opposite ways, with the picture mirrored to
                // match. In column 1, row 0 gets -1 and row 1 gets 1.
                var side = (column + row) % 2 == 0 ? 1 : -1;
                spin.Speed *= side;
                // Scales the turning node alone, so that parts beside it, such as a hub, keep
                // their size.
                spin.Node.Scale = new(side * BladeScale, BladeScale);
            }
        return blades;
    }
}
