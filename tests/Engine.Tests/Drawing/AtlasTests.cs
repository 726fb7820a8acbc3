/*
 * Checks that damage to an atlas is noticed by comparing files with the sums listed beside them.
 * Tests write small files and their sums, then change or delete one file. Atlas.Load with
 * Atlas.Current.DamagedFile names a bad page, and Atlas.IsWhole judges the index itself. The pages
 * are plain text, so these checks work without decoding a picture.
 */
namespace WildFive.Engine.Tests;

public sealed class AtlasTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// The changed letter keeps the length, so only the content can give it away; the other cases
    /// are too short, too long or missing.
    /// </summary>
    [Theory]
    [InlineData("picture", null)]
    [InlineData("pictUre", "B.qoi")]
    [InlineData("pict", "B.qoi")]
    [InlineData("picture\0", "B.qoi")]
    [InlineData(null, "B.qoi")]
    public void A_page_that_is_not_as_it_was_written_is_named(string? found, string? damaged)
    {
        string index = Path.Combine(_folder, "index.txt"), page = Path.Combine(_folder, "B.qoi");
        File.WriteAllText(index, "page A.qoi 8 8\npage B.qoi 8 8\n");
        foreach (var file in new[] { "A.qoi", "B.qoi" }) File.WriteAllText(Path.Combine(_folder, file), "picture");
        // Both pages hold the same text, so the sum of one serves for both. It must be taken
        // before the page is changed below.
        File.WriteAllText(Path.Combine(_folder, "sums.txt"), $"A.qoi {FileSum.Of(page)}\nB.qoi {FileSum.Of(page)}\n");
        if (found == null) File.Delete(page);
        else File.WriteAllText(page, found);

        Atlas.Load(index);
        Assert.Equal(damaged, Atlas.Current.DamagedFile);
    }

    [Theory]
    [InlineData("page A.qoi 8 8\n", true)]
    [InlineData("page A.qoi", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void An_index_is_whole_as_it_was_written(string? found, bool isWhole)
    {
        var index = Path.Combine(_folder, "index.txt");
        File.WriteAllText(index, "page A.qoi 8 8\n");
        // Taken from the whole index, before the case's own text replaces it.
        File.WriteAllText(Path.Combine(_folder, "sums.txt"), $"index.txt {FileSum.Of(index)}\n");
        if (found == null) File.Delete(index);
        else File.WriteAllText(index, found);
        Assert.Equal(isWhole, Atlas.IsWhole(index));
    }
}
