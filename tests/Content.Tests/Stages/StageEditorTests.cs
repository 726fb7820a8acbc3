namespace WildFive.Content.Tests;

public class StageEditorTests
{
    /// <summary>After a change to the pieces: dotnet run --project tools/Content -- editor</summary>
    [Fact]
    public void The_stage_editor_knows_the_pieces_as_they_are()
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            StageEditorFiles.Write(folder.FullName);
            foreach (var file in folder.GetFiles())
                Assert.Equal(File.ReadAllText(file.FullName), File.ReadAllText(Repository.PathOf("tools", "StageEditor", file.Name)));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
