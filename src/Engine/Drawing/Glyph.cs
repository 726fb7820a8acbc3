using System.Globalization;

namespace WildFive.Engine;

/// <summary>A character of the game's own letters. Lengths are units of their drawing: capitals are 16 high, 28 are the type size.</summary>
internal sealed class Glyph
{
    private const float Unknown = 17.2f; // as wide as a digit

    private static readonly Dictionary<char, Glyph> Known = [];
    private static Atlas? _atlas;

    private readonly List<(string Next, float Back)> _kerns = [];

    public readonly AtlasPart Part;
    public readonly float Advance;

    private Glyph(AtlasPart part)
    {
        Part = part;
        Advance = part.Mark("advance") is { } advance ? Number(advance) : Unknown;
        if (part.Mark("kern") is not { } kerns) return;
        foreach (var kern in kerns.Split(',')) // "VYfvy-2": before one of these it moves back by 2
        {
            var minus = kern.LastIndexOf('-');
            _kerns.Add((kern[..minus], Number(kern[(minus + 1)..])));
        }
    }

    public static Glyph Of(char character)
    {
        if (_atlas != Atlas.Current)
        {
            Known.Clear();
            _atlas = Atlas.Current;
        }
        if (!Known.TryGetValue(character, out var glyph)) Known[character] = glyph = new(_atlas.Part($"Letters/u{(int)character:x4}"));
        return glyph;
    }

    public float AdvanceBefore(char next)
    {
        foreach (var (characters, back) in _kerns)
            if (characters.Contains(next)) return Advance - back;
        return Advance;
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
