/*
 * Runs the whole sound build on a folder of small texts and looks at its files and faults. One
 * test builds twice to see what is left alone, renewed and removed; the other feeds in one mistake
 * at a time. Each test has a SoundFolder of its own, which xUnit disposes of after it by way of
 * Dispose.
 */
namespace WildFive.Content.Tests;

public sealed class SoundBuildTests : IDisposable
{
    private const string Song = "song tempo=240\ninstrument a sine\ninstrument b noise length=0.1\npart p\n  ";

    private readonly SoundFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void Only_what_changed_is_rendered_again()
    {
        _folder.Write("Same.sound", "sine length=0.1");
        _folder.Write("Changed.sound", "sine length=0.1");
        var gone = _folder.Write("Gone.sound", "sine length=0.1");
        _folder.Build();
        var same = Path.Combine(_folder.Output, "Same.wav");
        var before = File.GetLastWriteTimeUtc(same);

        // Between the builds one source goes, one changes and one stays.
        File.Delete(gone);
        _folder.Write("Changed.sound", "sine length=0.22");
        Assert.Empty(_folder.Build());
        Assert.Equal(before, File.GetLastWriteTimeUtc(same));
        // The sound whose source is gone must vanish from the output as well, or it would go on
        // being shipped.
        Assert.Equal(["Changed.wav", "Same.wav", "index.txt"], Directory.GetFiles(_folder.Output).Select(Path.GetFileName).Order(StringComparer.Ordinal));
        // A cue is listed 0.03 s longer than its voice's length: 0.22 gives 0.25 and 0.1 gives
        // 0.13.
        Assert.Equal(["Changed cue 0.25", "Same cue 0.13"], File.ReadLines(Path.Combine(_folder.Output, "index.txt")).Skip(1));
    }

    [Theory]
    [InlineData("Cue.sound", "# A bell.\nsinus length=1", 2, "sinus")]
    [InlineData("Cue.sound", "sine length=1,5", 1, "1,5")]
    [InlineData("Cue.sound", "sine length=1 voulme=2", 1, "voulme")]
    [InlineData("Cue.sound", "sine pitch=H4 length=1", 1, "H4")]
    [InlineData("Cue.sound", "sine pitch=440", 1, "length")]
    [InlineData("Cue.sound", "sound gain=3", 1, "nothing sounds")]
    [InlineData("Tune.song", Song + "c C4\nplay p", 5, "'c'")]
    [InlineData("Tune.song", Song + "a C4 x\nplay p", 5, "'x'")]
    [InlineData("Tune.song", Song + "b C4\nplay p", 5, "'C4'")]
    [InlineData("Tune.song", Song + "a C4 . -\nplay p", 5, "holds")]
    [InlineData("Tune.song", Song + "a C4\nplay q", 6, "'q'")]
    public void A_fault_names_its_line_and_word(string file, string text, int line, string word)
    {
        // One mistake must give one fault, without others that merely follow from it.
        var fault = Assert.Single(Build(file, text));
        Assert.Equal((file, line), (Path.GetFileName(fault.File), fault.Line));
        Assert.Contains(word, fault.Text);
    }

    private IReadOnlyCollection<Fault> Build(string file, string text)
    {
        _folder.Write(file, text);
        return _folder.Build();
    }
}
