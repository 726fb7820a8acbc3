using WildFive.Engine;

namespace WildFive.Benchmarks;

/// <summary>
/// What every frame of the game costs at least, without a window: the hero stands in a stage and nothing happens, or every piece there is moves
/// around him.
/// </summary>
internal static class SteadyStage
{
    private const float FrameTime = 1000f / 60; // ms
    private const int TimesRealSpeed = 200, GalleryTimesRealSpeed = 100;
    private const float MostThatAllocate = 2; // percent: only what appears and vanishes may

    // The foe does not come, so the stage is never won.
    private static readonly string[] Stage = ["stage look=Meadow skipDeploy height=16", "area 40", "  hero 8 2", "  ground 0 2 40 2", "area 10",
        "  ground 0 2 10 2", "  wave", "    wolf 5 2 delay=999999"];

    public static void Run()
    {
        using (var world = Begin(StageFile.Read(Stage)))
        {
            var list = new DrawList();
            var cost = Cost.Of(() =>
            {
                world.Frame();
                world.Draw(list);
            });
            Report.Line("A frame of a stage at rest", cost.Milliseconds, "ms", FrameTime / TimesRealSpeed);
            Report.Line("The same, allocated", cost.Bytes, "bytes", 0);
        }
        using (var world = Begin(Stages.Read(Stages.Gallery)))
        {
            Report.Line("A frame of the gallery, not drawn", Cost.Of(() => world.Frame()).Milliseconds, "ms", FrameTime / GalleryTimesRealSpeed);
            Report.Line("Its frames in which anything is allocated", Cost.ShareThatAllocates(() => world.Frame()), "%", MostThatAllocate);
        }
    }

    public static World Begin(StageFile stage)
    {
        Atlas.Load(Folder.Content.PathOf("Art/index.txt"));
        SoundIndex.Load(Folder.Content.PathOf("Sounds/index.txt"));
        var world = new World();
        Manager.Instance.Init();
        world.Frame();
        Scenes.Define("Steady", () => StageBuilder.Build(stage));
        Scenes.Load("Steady");
        world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 12);
        world.Run(5);
        return world;
    }
}
