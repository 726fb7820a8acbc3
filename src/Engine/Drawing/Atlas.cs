using System.Globalization;
using System.Numerics;

namespace WildFive.Engine;

/// <summary>A texture of the atlas, in a file of its own.</summary>
public sealed class AtlasPage(string file, int width, int height, string[] traits)
    : Texture(width, height, traits.Contains("repeat"), traits.Contains("glyphs") ? Shade.Letters : Shade.Picture)
{
    private const string Half = "half";

    public string File => file;

    /// <summary>The same at half the size, where a window of 1080 lines shows no more; null: that would be too coarse.</summary>
    public string? HalfFile { get; } = traits.Contains(Half) ? Path.ChangeExtension(file, Half + Path.GetExtension(file)) : null;

    /// <summary>One byte a pixel says all.</summary>
    public bool IsGrey => Shade == Shade.Letters;
}

/// <summary>Where a picture lies on its page. Pixels count from the upper left corner.</summary>
public sealed record AtlasPart(Atlas Atlas, string Name, int Page, int X, int Y, int Width, int Height, float PixelsPerUnit, Vector2 Pivot,
    IReadOnlyDictionary<string, string> Marks)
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

/// <summary>A figure that was drawn in parts. Its parts are called like their bones, after its own name and a slash.</summary>
public sealed record AtlasRig(string Name, IReadOnlyDictionary<string, string> Marks, IReadOnlyList<AtlasPart> Parts)
{
    public string? Mark(string name) => Marks.GetValueOrDefault(name);
}

/// <summary>The index of all pictures, as the content build writes it. Thousands of lines: each is read when it is first asked for.</summary>
public sealed class Atlas
{
    private const string RigWord = "rig ";

    private static readonly Dictionary<string, string> NoMarks = [];

    private readonly string[] _lines;
    private readonly Dictionary<string, int> _lineOf = [];
    private readonly Dictionary<string, AtlasPart> _parts = [];
    private readonly Dictionary<string, AtlasRig?> _rigs = [];
    private readonly List<AtlasPage> _pages = [];
    private readonly HashSet<AtlasPage> _expected = [];

    public static Atlas Current { get; private set; } = new([], "");

    /// <summary>Where the pages lie.</summary>
    internal string Folder { get; }

    public IReadOnlyList<AtlasPage> Pages => _pages;

    private Atlas(string[] lines, string folder)
    {
        _lines = lines;
        Folder = folder;
        for (var i = 0; i < lines.Length; i++)
            if (lines[i].StartsWith("page ", StringComparison.Ordinal)) _pages.Add(ReadPage(lines[i].Split(' ')));
            else _lineOf[NameOf(lines[i])] = i;
    }

    public static void Load(string indexFile) => Current = new(File.ReadAllLines(indexFile), Path.GetDirectoryName(indexFile) ?? "");

    /// <summary>Reads all pages of these groups together with the next picture, so that nobody waits for them in the middle of a game.</summary>
    public void Expect(params ReadOnlySpan<string> groups)
    {
        foreach (var group in groups)
            foreach (var page in _pages)
                if (page.File.StartsWith(group, StringComparison.Ordinal)) _expected.Add(page);
    }

    /// <summary>The same for the page of one picture.</summary>
    public void Expect(Sprite sprite)
    {
        if (sprite.Texture is AtlasPage page) _expected.Add(page);
    }

    /// <summary>Hands over what is expected, once.</summary>
    public void TakeExpected(Action<AtlasPage> take)
    {
        foreach (var page in _expected) take(page);
        _expected.Clear();
    }

    /// <summary>None, when there is no such figure.</summary>
    public AtlasRig? Rig(string name)
    {
        if (_rigs.TryGetValue(name, out var rig)) return rig;
        return _rigs[name] = _lineOf.TryGetValue(RigWord + name, out var line) ? ReadRig(name, line) : null;
    }

    /// <summary>Without an entry a picture is empty: a test that reads no atlas still runs.</summary>
    internal AtlasPart Part(string name)
    {
        if (_parts.TryGetValue(name, out var part)) return part;
        return _parts[name] = _lineOf.TryGetValue(name, out var line) ? ReadPart(_lines[line].Split(' '))
            : new(this, name, -1, 0, 0, 0, 0, 1, default, NoMarks);
    }

    // Up to the first blank; a rig's with the word before it.
    private static string NameOf(string line)
    {
        var end = line.IndexOf(' ', line.StartsWith(RigWord, StringComparison.Ordinal) ? RigWord.Length : 0);
        return end < 0 ? line : line[..end];
    }

    private static AtlasPage ReadPage(string[] words) => new(words[1], int.Parse(words[2]), int.Parse(words[3]), words[4..]);

    private AtlasRig ReadRig(string name, int line)
    {
        var parts = new List<AtlasPart>();
        for (var i = line + 1; i < _lines.Length && _lines[i].StartsWith(name + "/", StringComparison.Ordinal); i++) parts.Add(Part(NameOf(_lines[i])));
        return new(name, ReadMarks(_lines[line].Split(' ')[2..]), parts);
    }

    private AtlasPart ReadPart(string[] words) => new(this, words[0], int.Parse(words[1]), int.Parse(words[2]), int.Parse(words[3]), int.Parse(words[4]),
        int.Parse(words[5]), Number(words[6]), new(Number(words[7]), Number(words[8])), words.Length == 9 ? NoMarks : ReadMarks(words[9..]));

    private static Dictionary<string, string> ReadMarks(string[] marks) => marks.Select(m => m.Split('=', 2)).ToDictionary(m => m[0], m => m[1]);

    private static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);
}
