/*
 * Gives a sound test a temporary folder to write sources into and build from. Sources lie in
 * Sounds and results in out/Sounds below the same root, so Dispose removes both at once.
 */
namespace WildFive.Content.Tests;

/// <summary>A content folder with nothing but sounds, for one test.</summary>
internal sealed class SoundFolder : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("sounds").FullName;

    public SoundFolder() => Directory.CreateDirectory(Path.Combine(_root, "Sounds"));

    public string Output => Path.Combine(_root, "out", "Sounds");

    public string Write(string name, string text)
    {
        var file = Path.Combine(_root, "Sounds", name);
        File.WriteAllText(file, text);
        return file;
    }

    public IReadOnlyCollection<Fault> Build() => SoundBuild.Run(_root, Path.Combine(_root, "out"));

    public void Dispose() => Directory.Delete(_root, recursive: true);
}
