using System.Numerics;

namespace WildFive;

// Camera and background.
public sealed partial class StageBuilder
{
    private const float ShakeRoom = 0.2f; // below the picture and at the ends of the stage: whatever shakes it shows no end of the earth
    private const float LookUp = 2; // tiles above the ground he stands on: the country says more than the soil

    // Their pictures take turns, and the second is seen first: a landmark that stood in each one would be none.
    private static readonly (string[] Turns, Vector2 Follow)[] Layers4 =
    [
        (["Layer1Sky"], new(1, 1)), (["Layer2Far"], new(0.85f, 0.93f)),
        (["Layer3MiddleBare", "Layer3Middle", "Layer3MiddleBare"], new(0.65f, 0.84f)), (["Layer4Near"], new(0.4f, 0.72f)),
    ];

    private Node BuildCamera()
    {
        var half = Camera.UsualHalfHeight;
        var top = Math.Max(2 * half, _height * H);
        var (floors, ceilings) = (Lines("floorline", ShakeRoom), Lines("ceilingline", top));
        return new("Camera", at: new(half * Camera.Aspect, half, 0))
        {
            new Camera(),
            new CameraManager(floors, ceilings)
            {
                DeadBoundLeft = ShakeRoom, DeadBoundRight = Width * W - ShakeRoom, DeadBoundBottom = half + ShakeRoom, DeadBoundTop = top - half,
                Lift = LookUp * H,
                SpeedHorizontal = 0.04f, ThresholdTop = -3.2f, // he sees in time what he runs into, and jumps within the picture
            },
            new Widget("Screen") { new Canvas(), new IgnoreRaycast(), new MainGameUI() },
        };
    }

    // Edges that the view never passes.
    private HSegmentListInspector? Lines(string kind, float baseY)
    {
        var left = 0f;
        var holder = new HSegmentListInspector(baseY);
        var node = new Node(kind) { holder };
        foreach (var area in _file.Areas)
        {
            foreach (var line in area.Inside.Where(piece => piece.Kind.Name == kind))
                node.Add(new Node("Line", at: new((left + line.Numbers[0]) * W, line.Numbers[1] * H, 0)) { new HSegment(SizeAt(line.Numbers, 2) * W) });
            left += area.Numbers[0];
        }
        if (node.Children.Count == 0) return null;
        _map.Add(node);
        return holder;
    }

    // Each repeats sideways and follows the camera a part of its way: what is far off follows more.
    private Node[] BuildBackground()
    {
        var view = _file.Stage.Get<StageView>("view") == StageView.Late ? "Late" : "";
        return [.. Layers4.Select((layer, i) => Background([.. layer.Turns.Select(name => _look[view + name])], layer.Follow, i - 50))];
    }

    private Node Background(Sprite[] turns, Vector2 follow, int order)
    {
        var width = turns[0].Size.X;
        return new(turns[0].Name, at: new(-width, 2 * Camera.UsualHalfHeight, 0))
        {
            new SpriteRow(turns) { Width = Width * W + 3 * width, Order = order }, new Parallax(follow),
        };
    }
}
