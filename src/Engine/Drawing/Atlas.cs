using System.Globalization;
using System.Numerics;

namespace WildFive.Engine;

/// <summary>A texture of the atlas, in a file of its own.</summary>
public sealed class AtlasPage(string file, int width, int height, string[] traits)
    : Texture(width, height, traits.Contains("repeat"), traits.Contains("glyphs") ? Shade.Letters : Shade.Picture)
{
    public string File => file;
}

/// <summary>Where a picture lies on its page. Pixels count from the upper left corner.</summary>
public sealed record AtlasPart(Atlas Atlas, string Name, int Page, int X, int Y, int Width, int Height, float PixelsPerUnit, Vector2 Pivot, IReadOnlyDictionary<string, string> Marks)
{
    public Texture? Texture => Page < 0 ? null : Atlas.Pages[Page];

    /// <summary>What keeps its size when the picture is stretched, in pixels from each edge.</summary>
    public Bounds Border { get; } = ReadBorder(Marks.GetValueOrDefault("slice"));

    public string? Mark(string name) => Marks.GetValueOrDefault(name);

    // Written as left, top, right, bottom.
    private static Bounds ReadBorder(string? slice)
    {
        if (slice == null) return default;
        var sides = slice.Split(',').Select(side => float.Parse(side, CultureInfo.InvariantCulture)).ToArray();
        return new(sides[0], sides[3], sides[2], sides[1]);
    }
}

/// <summary>The index of all pictures, as the content build writes it.</summary>
public sealed class Atlas
{
    private static readonly Dictionary<string, string> NoMarks = [];

    private readonly Dictionary<string, AtlasPart> _parts = [];
    private readonly List<AtlasPage> _pages = [];

    public static Atlas Current { get; private set; } = new([], "");

    /// <summary>Where the pages lie.</summary>
    internal string Folder { get; }

    public IReadOnlyList<AtlasPage> Pages => _pages;

    private Atlas(IEnumerable<string> lines, string folder)
    {
        Folder = folder;
        foreach (var line in lines)
        {
            var words = line.Split(' ');
            if (words[0] == "page") _pages.Add(new(words[1], int.Parse(words[2]), int.Parse(words[3]), words[4..]));
            else if (words[0] != "rig") _parts[words[0]] = ReadPart(words);
        }
    }

    public static void Load(string indexFile) => Current = new(File.ReadLines(indexFile), Path.GetDirectoryName(indexFile) ?? "");

    /// <summary>Without an entry a picture is empty: a test that reads no atlas still runs.</summary>
    internal AtlasPart Part(string name) => _parts.GetValueOrDefault(name) ?? (_parts[name] = new(this, name, -1, 0, 0, 0, 0, 1, default, NoMarks));

    private AtlasPart ReadPart(string[] words) => new(this, words[0], int.Parse(words[1]), int.Parse(words[2]), int.Parse(words[3]), int.Parse(words[4]),
        int.Parse(words[5]), Number(words[6]), new(Number(words[7]), Number(words[8])), words.Length == 9 ? NoMarks : ReadMarks(words[9..]));

    private static Dictionary<string, string> ReadMarks(string[] marks) => marks.Select(m => m.Split('=', 2)).ToDictionary(m => m[0], m => m[1]);

    private static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);
}
