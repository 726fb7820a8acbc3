/*
 * Writes the stage editor's generated files anew into a temporary folder and compares each with
 * the one of the same name in tools/StageEditor, so that a changed piece cannot leave the editor
 * behind unnoticed.
 */
namespace WildFive.Content.Tests;

public class StageEditorTests
{
    [Fact]
    public void The_stage_editor_knows_the_pieces_as_they_are()
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            StageEditorFiles.Write(folder.FullName);
            foreach (var file in folder.GetFiles())
                Assert.True(File.ReadAllText(file.FullName) == File.ReadAllText(Repository.PathOf("tools", "StageEditor", file.Name)),
                    $"{file.Name} is out of date: dotnet run --project tools/Content -- editor");
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
