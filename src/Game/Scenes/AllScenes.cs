namespace WildFive;

/// <summary>Every scene of the game.</summary>
public static class AllScenes
{
    public const string First = "Loading";

    /// <summary>Once, when the game begins.</summary>
    public static void Define()
    {
        Scenes.Define(First, LoadingScene.Build);
        Scenes.Define(Constants.Story, StoryScene.Build);
        Scenes.Define(Constants.StageSelection, MainMenuScene.Build);
        Stages.Define();
    }
}
