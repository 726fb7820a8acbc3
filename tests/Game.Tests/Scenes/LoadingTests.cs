/*
 * Starts the game on a content folder whose list of sums names a stage that is not there, and
 * expects a popup, then the end of the program, all within the first scene.
 */
namespace WildFive.Tests;

public sealed class LoadingTests : IDisposable
{
    private readonly Folder _content;

    public LoadingTests()
    {
        BuiltContent.Load();
        _content = Folder.Content;
    }

    /// <summary>
    /// Folder.Content is static, so without this later tests would look for content in the folder
    /// of a World that is gone.
    /// </summary>
    public void Dispose() => Folder.Content = _content;

    [Fact]
    public void A_game_with_a_damaged_file_says_so_and_leaves_before_play_begins()
    {
        using var world = new World();
        Folder.Data.Write("sums.txt", "Stages/Stage3_2.stage 00000000\nend\n"); // and there is none
        Folder.Content = Folder.Data;
        AllScenes.Define();
        Scenes.Load(AllScenes.First);
        world.Run(1);
        Assert.Equal(1, PopupBehaviour.PopupCount);
        world.Run(5);
        Assert.True(Device.HasQuit);
        Assert.Equal(AllScenes.First, Scenes.Current);
    }
}
