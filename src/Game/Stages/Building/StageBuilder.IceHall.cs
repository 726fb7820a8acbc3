using System.Numerics;

namespace WildFive;

// The hall of the ice wizard, which he floods.
public sealed partial class StageBuilder
{
    private const float HallWidth = 24 * W, WaterWidth = HallWidth + 2 * W, WaterDepth = 8 * H, WaterPadding = 0.225f; // its ends lie behind the walls
    private const float BelowFloor = 0.7f; // where the water lies while the hall is dry

    private Node? _iceHall; // of the present area
    private Node _breakPlatforms = null!, _woodenPlatforms = null!;

    // The box is the piece's own, the middle of the floor is its focus.
    private Node IceHall(StageLine piece)
    {
        var (place, water) = (new Vector3(FocusOf(piece).Point, 0), HallWater());
        (_breakPlatforms, _woodenPlatforms) = (new("BreakPlatforms"), new("WoodenPlatforms"));
        _iceHall = new("IceHall", at: place)
        {
            new IceWizardManager(IceWizardConfig.Values, _breakPlatforms, _woodenPlatforms, water)
            {
                PlayerStandPos = new(-8 * W, 6 * H, 0), FocusCameraPos = new(0, 4.7f, 0),
                PillarRange = HallWidth - 2 * W, WaterSize = new(WaterWidth, WaterDepth),
            },
            _breakPlatforms,
            _woodenPlatforms,
            water,
        };
        _iceHall.AddCollider(BoxOf(piece.Numbers, place));
        return _iceHall;
    }

    // Loot sinks in it: where the rising water met it in its flight it would hang until all is dry.
    private static Node HallWater()
    {
        var hurts = new ObstacleBehaviour();
        hurts.Construct(ObstacleType.Water, Direction.None, fixWater: false);
        return new("Water", at: new(0, -BelowFloor, 0))
        {
            new Node("Surface", Constants.Obstacle, LayerMasks.LayerIgnoreItemAndBullet, new(-WaterWidth / 2, 0, 0))
            {
                new ContactBox(WaterWidth, WaterDepth, WaterWidth / 2, -WaterDepth / 2 - WaterPadding), Templates.HallWater(), hurts,
            },
        };
    }

    // Crumbling and wooden platforms belong to the hall that was written before them.
    private bool JoinsIceHall(StageLine piece, Node node)
    {
        if (_iceHall == null || piece.Kind.Name is not ("crumble" or "wood")) return false;
        node.LocalPosition -= _iceHall.LocalPosition + Place(0, 0);
        (piece.Kind.Name == "wood" ? _woodenPlatforms : _breakPlatforms).Add(node);
        return true;
    }
}
