/*
 * Measures time, garbage and draw calls of a frame with a crowded view. Run loads the art and the
 * sounds, defines a scene from Build and lets it settle; only then does it time Frame and Draw
 * together. One DrawList serves all the frames, so its buffers can be used again. Build joins a
 * stage read from text lines with loose nodes for things, characters and effects.
 */
using System.Numerics;
using WildFive.Engine;

namespace WildFive.Benchmarks;

/// <summary>A view of a stage with all that ever fits into one, without a window: its triangles are made and its draw calls counted, not sent.</summary>
internal static class FullView
{
    private const int Blocks = 75, Sprites = 150, Effects = 12, Characters = 20; // a block has four strips
    private const int Columns = 15;

    private static readonly Sprite[] Figures = [Art.Alex, Art.Wolf, Art.Monkey, Art.Fox, Art.Bird];
    private static readonly Sprite[] Things = [Art.Coin1, Art.Shadow, Art.Gem, Art.Chest, Art.Star];
    /// <summary>
    /// Goes with Things entry by entry: one index picks from both, so a new thing needs its order
    /// here too.
    /// </summary>
    private static readonly int[] Orders = [20, 18, 20, 15, 22]; // as the stage sorts them
    private static readonly Spray[] Sprays =
    [
        Fx.Puff.Stream(24, 1, 0.4f, 0.3f),
        Fx.Flames.Stream(30, 1, 0.35f, 0.3f),
        Fx.Stars.Stream(30, 3, 0.5f, 0.3f),
        Fx.Comet.Stream(40, 0, 0.3f, 0.6f),
    ];

    public static void Run()
    {
        Atlas.Load(Folder.Content.PathOf("Art/index.txt"));
        SoundIndex.Load(Folder.Content.PathOf("Sounds/index.txt"));
        using var world = new World();
        Scenes.Define("Full", Build);
        Manager.Instance.Init();
        world.Frame();
        Scenes.Load("Full");
        world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 12);
        // Five more seconds, so that what the start of the stage sets going is not timed with the
        // rest.
        world.Run(5);
        var list = new DrawList();
        var cost = Cost.Of(() =>
        {
            world.Frame();
            world.Draw(list);
        });
        Report.Line("A frame of a full view", cost.Milliseconds, "ms", 2);
        Report.Line("The same, allocated", cost.Bytes, "bytes", 0);
        // The list still holds the last frame drawn, so this counts the runs of that one frame.
        Report.Line("The same, sent to the graphics card", list.Runs.Length, "calls", 60);
    }

    private static Node[] Build()
    {
        // Blocks stand in rows of 15: number 16 is in column 1 of row 1, at 1 + 1.3 = 2.3 and 4 +
        // 1.5 = 5.5. The wolf in the second area is so late that the stage does not end.
        string[] lines = ["stage look=Meadow skipDeploy height=16", "area 22", "  hero 8 2", "  ground 0 2 22 2",
            .. Enumerable.Range(0, Blocks).Select(static i => $"  ground {1 + i % Columns * 1.3f} {4 + i / Columns * 1.5f} 1 1"),
            "area 10", "  ground 0 2 10 2", "  wave", "    wolf 5 2 delay=999999"];
        return [.. StageBuilder.Build(StageFile.Read(lines)), .. Nodes(Sprites, Thing), .. Nodes(Characters, Character), .. Nodes(Effects, Effect)];
    }

    // Spread over the view.
    private static IEnumerable<Node> Nodes(int count, Func<int, Node> make) => Enumerable.Range(0, count).Select(i =>
    {
        // Left to right evenly, with heights in mixed order: 7 and 11 share no divisor, so eleven
        // nodes in a row get eleven heights from 2 to 9. Number 1 stands at 6.9, number 2 at 4.1.
        var node = make(i);
        node.LocalPosition = new Vector3(0.5f + 18.2f * i / count, 2 + i * 7 % 11 * 0.7f, 0);
        return node;
    });

    private static Node Thing(int i) => new() { new SpriteView(Things[i % Things.Length]) { Order = Orders[i % Things.Length] } };

    private static Node Effect(int i) => new() { new Emitter(Sprays[i % Sprays.Length]) { SortLayer = SortLayers.Character, Order = 100 } };

    private static Node Character(int i) => new()
    {
        new SortGroup(SortLayers.Character),
        new Node("Rig") { new RigView(Figures[i % Figures.Length]) { SortLayer = SortLayers.Character }, new ClipPlayer() },
    };
}
