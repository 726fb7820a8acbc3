namespace WildFive;

/// <summary>Short games that play themselves: in a test without a window, or in one with <c>--play Name</c>.</summary>
public static class Scripts
{
    public static readonly Dictionary<string, Action<World>> All = new() { [nameof(FirstSteps)] = FirstSteps, [nameof(Tour)] = Tour };

    public static void FirstSteps(World world)
    {
        world.Run(0.5f);
        world.Hold(KeyCode.Right, 1);
        world.Hold(KeyCode.Space, 0.2f);
        world.Run(0.5f);
        world.KeepPicture("first-steps.png");
        world.Tap("_btnPause");
        world.Run(0.5f);
        world.KeepPicture("pause.png");
        world.Tap("Resume");
        world.Run(0.5f);
    }

    /// <summary>A look at each screenful of the first stages.</summary>
    public static void Tour(World world)
    {
        foreach (var stage in new[] { "Stage1_1", "Stage2_3", "Stage4_6" })
        {
            Scenes.Load(stage);
            world.Run(0.5f);
            var camera = CameraManager.Instance!;
            camera.Lock();
            var file = Stages.Read(stage);
            var (width, height) = (file.Areas.Sum(static a => a.Numbers[0]) * Configs.TileWidth, file.Stage.Get<int>("height") * Configs.TileHeight);
            var number = 0;
            for (var y = Camera.UsualHalfHeight; y <= height; y += 2 * Camera.UsualHalfHeight)
                for (var x = CameraManager.OrthographicWidth; x < width; x += 2 * CameraManager.OrthographicWidth)
                {
                    camera.Node.SetPositionXY(x, Math.Min(y, Math.Max(Camera.UsualHalfHeight, height - Camera.UsualHalfHeight)));
                    foreach (var layer in Scenes.Roots.SelectMany(static root => root.AllBelow<Parallax>())) layer.OnUpdate();
                    world.Run(0.1f);
                    world.KeepPicture($"{stage}-{++number}.png");
                }
        }
    }
}
