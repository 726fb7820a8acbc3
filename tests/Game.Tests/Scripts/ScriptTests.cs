namespace WildFive.Tests;

public sealed class ScriptTests
{
    // Those of the bosses run in the bosses' own tests.
    public static TheoryData<string> Names => [.. Scripts.All.Keys.Where(static name => !name.StartsWith("Boss"))];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_game_that_plays_itself_comes_to_its_end(string name)
    {
        BuiltContent.Load();
        using var world = new World();
        AllScenes.Define();
        Scenes.Load(AllScenes.First);
        Scripts.All[name](world);
    }
}
