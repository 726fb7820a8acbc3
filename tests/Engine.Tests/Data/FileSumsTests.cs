/*
 * Writes sums for two small folders in a temporary place, spoils one file and checks which name
 * FindDamage gives. Each case holds the file to spoil, its new text or null to delete it, and the
 * name expected, null meaning no damage.
 */
namespace WildFive.Engine.Tests;

public sealed class FileSumsTests : IDisposable
{
    private const string Hills = "Stages/Hills.stage", List = "sums.txt";

    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData(Hills, "area 26\narea 30\n", null)]
    [InlineData(Hills, "area 26\n", Hills)] // still a stage
    [InlineData(Hills, "area 26\narea 80\n", Hills)]
    [InlineData(Hills, "area 26\narea 30\n\0", Hills)]
    [InlineData(Hills, "", Hills)]
    [InlineData(Hills, null, Hills)]
    [InlineData(List, "Art/Door.qoi 00000000\n", List)] // cut off as well
    [InlineData(List, "Art/D\0or.qoi 00000000\nend\n", "Art/D\0or.qoi")]
    [InlineData(List, null, List)]
    public void A_file_that_is_not_as_it_was_made_is_named(string file, string? found, string? damaged)
    {
        foreach (var name in new[] { "Art", "Stages" }) Directory.CreateDirectory(Path.Combine(_folder, name));
        File.WriteAllText(Path.Combine(_folder, "Art", "Door.qoi"), "picture");
        File.WriteAllText(Path.Combine(_folder, Hills), "area 26\narea 30\n");
        // Must follow the writing of both files and precede the spoiling, as the sums describe the
        // files as they are now.
        FileSums.Write(_folder, "Art", "Stages");
        if (found == null) File.Delete(Path.Combine(_folder, file));
        else File.WriteAllText(Path.Combine(_folder, file), found);

        Assert.Equal(damaged, new Folder(_folder).FindDamage());
        // A stage that is spoilt does not count when only the names under Art/ are checked.
        if (file == Hills) Assert.Null(new Folder(_folder).FindDamage("Art/"));
    }
}
