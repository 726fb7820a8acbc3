namespace WildFive.Tests;

/// <summary>The game as a player starts it, with all its scenes.</summary>
internal static class WholeGame
{
    public static World Start()
    {
        var world = new World();
        BuiltContent.Load();
        AllScenes.Define();
        Manager.Instance.Init();
        world.Frame();
        return world;
    }
}
