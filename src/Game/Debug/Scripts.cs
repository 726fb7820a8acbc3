namespace WildFive;

/// <summary>Short games that play themselves: in a test without a window, or in one with <c>--play Name</c>.</summary>
public static class Scripts
{
    public static readonly Dictionary<string, Action<World>> All = new() { [nameof(FirstSteps)] = FirstSteps, [nameof(Tour)] = Tour, [nameof(Fight)] = Fight };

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

    /// <summary>Alex shows what he can do.</summary>
    public static void Fight(World world)
    {
        world.Run(1.2f);
        world.KeepPicture("fight-0.png");
        world.Press(KeyCode.Right);
        world.RunUntil(static () => MainGame.GetEnemiesInScreen().Exists(static enemy => enemy.ColliderLeft - MainGame.MainPlayer!.ColliderRight < 0.4f), 5);
        world.KeepPicture("fight-run.png");
        world.Release(KeyCode.Right);
        for (var hit = 1; hit <= 4; hit++)
        {
            world.Hold(KeyCode.J, 0.05f);
            world.Run(0.1f);
            world.KeepPicture($"fight-hit{hit}.png");
            world.Run(0.15f);
        }
        world.Run(0.5f);
        world.Hold(KeyCode.Space, 0.25f);
        world.KeepPicture("fight-jump.png");
        world.Hold(KeyCode.Space, 0.1f);
        world.KeepPicture("fight-double.png");
        world.Hold(KeyCode.J, 0.1f);
        world.KeepPicture("fight-air.png");
        world.Run(0.5f);
        world.Hold(KeyCode.Return, 0.1f);
        world.Run(0.4f);
        world.KeepPicture("fight-skill.png");
        world.Run(1);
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
