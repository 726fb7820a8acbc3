using WildFive.Engine;

namespace WildFive.Benchmarks;

/// <summary>The hero stands in a stage and nothing happens: what every frame of the game costs at least, without a window.</summary>
internal static class SteadyStage
{
    private const float FrameTime = 1000f / 60; // ms
    private const int TimesRealSpeed = 200;

    // The foe does not come, so the stage is never won.
    private static readonly string[] Stage = ["stage look=Meadow skipDeploy height=16", "area 40", "  hero 8 2", "  ground 0 2 40 2", "area 10", "  ground 0 2 10 2", "  wave", "    wolf 5 2 delay=999999"];

    public static void Run()
    {
        Atlas.Load(Folder.Content.PathOf("Art/index.txt"));
        SoundIndex.Load(Folder.Content.PathOf("Sounds/index.txt"));
        using var world = new World();
        Scenes.Define("Steady", static () => StageBuilder.Build(StageFile.Read(Stage)));
        Manager.Instance.Init();
        world.Frame();
        Scenes.Load("Steady");
        world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 12);
        world.Run(5);
        var list = new DrawList();
        var cost = Cost.Of(() =>
        {
            world.Frame();
            world.Draw(list);
        });
        Report.Line("A frame of a stage at rest", cost.Milliseconds, "ms", FrameTime / TimesRealSpeed);
        Report.Line("The same, allocated", cost.Bytes, "bytes", 0);
    }
}
