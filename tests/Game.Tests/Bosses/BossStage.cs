namespace WildFive.Tests;

/// <summary>The last stage of a zone, gone on with from the post before the arena.</summary>
internal static class BossStage
{
    private const int Stage = 8, LastArea = 3;

    public static void Begin(World world, int zone)
    {
        BuiltContent.Load();
        Stages.Define();
        Manager.Instance.Init();
        world.Frame();
        GamePrefs.SetCurrentStage(zone, Stage);
        StageDataManager.SetCheckpoint(zone, Stage, LastArea, 0, 1, 1, 1, 1, 0, 0, false, -1, -1, PlayerType.Alex);
        Scenes.Load(Stages.NameOf(zone, Stage));
        world.RunUntil(static () => MainGame.Boss != null, 5);
    }

    /// <summary>Until the fight takes his controls.</summary>
    public static void WalkIn(World world)
    {
        world.Press(KeyCode.Right);
        world.RunUntil(static () => !MainGame.MainPlayer!.ControlEnabled, 5);
        world.Release(KeyCode.Right);
    }
}
