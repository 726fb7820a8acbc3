namespace WildFive.Tests;

public sealed class LoadingTests : IDisposable
{
    private readonly Folder _content;
    private readonly string _damaged = Directory.CreateTempSubdirectory().FullName;

    public LoadingTests()
    {
        BuiltContent.Load();
        _content = Folder.Content;
    }

    public void Dispose()
    {
        Folder.Content = _content;
        Directory.Delete(_damaged, recursive: true);
    }

    [Theory]
    [InlineData(null)]                          // gone
    [InlineData("")]                            // cut off
    [InlineData("stage\narea 26\n  gro\0\0\0")] // garbled
    public void A_game_with_a_damaged_stage_says_so_and_leaves_before_play_begins(string? text)
    {
        Directory.CreateDirectory(Path.Combine(_damaged, "Stages"));
        foreach (var name in Stages.All) File.Copy(_content.PathOf($"Stages/{name}.stage"), Path.Combine(_damaged, "Stages", $"{name}.stage"));
        var file = Path.Combine(_damaged, "Stages", "Stage3_2.stage");
        if (text == null) File.Delete(file);
        else File.WriteAllText(file, text);
        Folder.Content = new(_damaged);

        using var world = new World();
        AllScenes.Define();
        Scenes.Load(AllScenes.First);
        world.Run(1);
        Assert.Equal(1, PopupBehaviour.PopupCount);
        world.Run(5);
        Assert.True(Device.HasQuit);
        Assert.Equal(AllScenes.First, Scenes.Current);
    }
}
