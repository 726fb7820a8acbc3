using WildFive.Content.Art;
using WildFive.Engine;

namespace WildFive.Content.Tests;

/// <summary>A content folder with a few drawings, and what the build makes of them.</summary>
internal sealed class Gallery : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public string Output => Path.Combine(_folder, "built");

    public Gallery Draw(string file, string svg)
    {
        var path = Path.Combine(_folder, "Art", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, svg.Replace("<svg ", "<svg xmlns=\"http://www.w3.org/2000/svg\" "));
        return this;
    }

    /// <summary>As the developer sees them, but for the folder.</summary>
    public string[] Faults() => ArtBuild.Run(_folder, Output).Select(fault => $"{fault with { File = Path.GetFileName(fault.File) }}").Order().ToArray();

    public Gallery Build()
    {
        Assert.Empty(Faults());
        return this;
    }

    /// <summary>What the index says of a picture, word by word after its name.</summary>
    public string[] Entry(string name) => Index().Single(line => line.StartsWith(name + " ", StringComparison.Ordinal))[(name.Length + 1)..].Split(' ');

    public string[] Index() => File.ReadAllLines(Path.Combine(Output, "Art", "index.txt"));

    /// <summary>A pixel counted from the upper left of a picture, as RRGGBBAA; it may lie beside it.</summary>
    public string Pixel(string name, int x, int y)
    {
        var entry = Entry(name);
        var page = Index()[int.Parse(entry[0])].Split(' ');
        var pixels = Qoi.Read(File.ReadAllBytes(Path.Combine(Output, "Art", page[1])));
        var pixel = pixels[(int.Parse(entry[2]) + y) * int.Parse(page[2]) + int.Parse(entry[1]) + x];
        return $"{pixel & 255:X2}{pixel >> 8 & 255:X2}{pixel >> 16 & 255:X2}{pixel >> 24:X2}";
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
