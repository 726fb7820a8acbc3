namespace WildFive;

/// <summary>Short games that play themselves: in a test without a window, or in one with <c>--play Name</c>.</summary>
public static class Scripts
{
    public static readonly Dictionary<string, Action<World>> All = new() { [nameof(FirstSteps)] = FirstSteps };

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
}
