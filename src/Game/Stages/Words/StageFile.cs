/*
 * Turns the lines of a stage into a tree of StageLine and gathers what is wrong in Faults. The
 * constructor does all the work: Add hangs each piece under the stage, an area or a wave by its
 * indent, while ReadPiece and ReadOption check numbers and options against the kind. CheckNames
 * comes last, because a line may refer to an area or wave that is written further down. A file
 * with faults still gives a StageFile, so callers have to look at Faults.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace WildFive;

/// <summary>A stage as it is written, checked as far as words, numbers and names go.</summary>
public sealed partial class StageFile
{
    /// <summary>
    /// Faults of single lines come first and those of CheckNames after them, so the line numbers
    /// may go back.
    /// </summary>
    private readonly List<(int Line, string Text)> _faults = [];
    private readonly List<StageLine> _areas = [];

    private StageFile(IEnumerable<string> lines)
    {
        var number = 0;
        foreach (var line in lines)
        {
            // Counted before the test, so that blank lines and those with # do not shift the
            // numbers told in faults.
            number++;
            if (!string.IsNullOrWhiteSpace(line) && line.TrimStart()[0] != '#') Add(number, line);
        }
        // The number is now that of the last line, or 0 when there were no lines.
        if (_areas.Count == 0) Fault(number, "the stage has no area");
        CheckNames();
    }

    /// <summary>The options of the whole stage.</summary>
    public StageLine Stage { get; private set; } = new(1, PieceKinds.All["stage"], []);
    public IReadOnlyList<StageLine> Areas => _areas;

    /// <summary>What is wrong, and what would be right.</summary>
    public IReadOnlyList<(int Line, string Text)> Faults => _faults;

    public static StageFile Read(IEnumerable<string> lines) => new(lines);

    // Pieces stand two blanks below their area, four below their wave.
    private void Add(int number, string line)
    {
        var words = Words().Matches(line).Select(m => m.Value).ToArray();
        if (!PieceKinds.All.TryGetValue(words[0], out var kind))
        {
            // The piece is left out of the tree, but reading goes on, so one pass finds the faults
            // of later lines too.
            Fault(number, $"there is no piece '{words[0]}'{Nearest(words[0], PieceKinds.All.Keys)}");
            return;
        }
        var piece = ReadPiece(number, kind, words);
        var indent = line.Length - line.TrimStart(' ').Length;
        // The last wave of the current area, even when other pieces of the area follow it. Null
        // when the area has none yet, which makes an indent of 4 a fault.
        var wave = _areas.LastOrDefault()?.Inside.LastOrDefault(p => p.Kind.Name == "wave");
        if (kind.Name is "stage" or "area")
        {
            // Only noted: the area is still added, so the pieces below it find their place.
            if (indent != 0) Fault(number, $"'{kind.Name}' stands at the left edge");
            if (kind.Name == "stage") Stage = piece;
            else _areas.Add(piece);
        }
        else if (_areas.Count == 0) Fault(number, $"'{kind.Name}' stands before the first area");
        else if (indent == 2) _areas[^1].Inside.Add(piece);
        else if (indent == 4 && kind.Name != "wave" && wave != null) wave.Inside.Add(piece);
        else Fault(number, $"'{kind.Name}' stands {indent} blanks from the left; 2 belong to an area, 4 to a wave");
    }

    private StageLine ReadPiece(int number, PieceKind kind, string[] words)
    {
        // The kind's own word is kept out of the numbers and so comes first among the rest, where
        // Skip(1) drops it. "coins 4 2 level=1" gives the numbers 4 and 2 and the option level=1.
        var isNumber = words.ToLookup(w => w != words[0] && float.TryParse(w, NumberStyles.Float, CultureInfo.InvariantCulture, out _));
        var numbers = isNumber[true].Select(w => float.Parse(w, NumberStyles.Float, CultureInfo.InvariantCulture)).ToArray();
        // Sized kinds may add two more numbers to the two that other pieces need.
        var (least, most) = kind.Name switch { "stage" or "wave" => (0, 0), "area" => (1, 1), _ => (2, kind.Sized ? 4 : 2) };
        if (numbers.Length < least || numbers.Length > most)
            Fault(number, $"'{kind.Name}' takes {(least == most ? $"{least}" : $"{least} to {most}")} numbers, not {numbers.Length}");

        var piece = new StageLine(number, kind, numbers);
        foreach (var word in isNumber[false].Skip(1)) ReadOption(piece, word);
        return piece;
    }

    private void ReadOption(StageLine piece, string word)
    {
        // A bare word stands for "=true". Only the first "=" parts name from value, so a value may
        // hold another.
        var at = word.IndexOf('=');
        var name = at < 0 ? word : word[..at];
        // The default of the option decides by its type how the text is read.
        if (!piece.Kind.TryGetValue(name, out var normal))
            Fault(piece.Number, $"'{piece.Kind.Name}' has no option '{name}'{Nearest(name, piece.Kind.Keys)}");
        else if (Value(normal, at < 0 ? "true" : word[(at + 1)..].Trim('"')) is { } value) piece[name] = value;
        else Fault(piece.Number, $"{word} should be {Expected(normal)}");
    }

    // Null when the text does not suit the option.
    private static object? Value(object normal, string text) => normal switch
    {
        bool => bool.TryParse(text, out var yes) ? yes : null,
        int => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var whole) ? whole : null,
        float => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : null,
        Enum => Enum.GetNames(normal.GetType()).Contains(text) ? Enum.Parse(normal.GetType(), text) : null,
        _ => text,
    };

    /// <summary>
    /// Value takes any text for a text option, so that type does not come here and the last arm is
    /// left to enumerations.
    /// </summary>
    private static string Expected(object normal) => normal switch
    {
        bool => "a bare word for yes",
        int => "a whole number",
        float => "a number",
        _ => "one of " + string.Join(", ", Enum.GetNames(normal.GetType())),
    };

    private void CheckNames()
    {
        var waves = _areas.SelectMany(a => a.Inside).Where(p => p.Kind.Name == "wave").ToList();
        var areaNames = _areas.Select(a => a.Name).ToHashSet();
        var waveNames = waves.Select(w => w.Name).ToHashSet();
        foreach (var area in _areas) Check(area, "target", waveNames, "wave");
        foreach (var wave in waves) Check(wave, "after", waveNames, "wave");
        // Takes the pieces of areas, waves among them, and those inside waves. A kind with "on"
        // must have "on.of" and "until" as well, since both are read without a test.
        foreach (var piece in _areas.SelectMany(a => a.Inside).Concat(waves.SelectMany(w => w.Inside)).Where(p => p.Kind.ContainsKey("on")))
        {
            var on = piece.Get<string>("on");
            if (on != "" && !Enum.TryParse<MapTriggerType>(on, out _))
                Fault(piece.Number, $"on={on} should be one of {string.Join(", ", Enum.GetNames<MapTriggerType>())}");
            if (on != "" && piece.Get<string>("on.of") == "") Fault(piece.Number, $"on={on} needs on.of, the name of an area or a wave");
            if (on.StartsWith("Area")) Check(piece, "on.of", areaNames, "area");
            else Check(piece, "on.of", waveNames, "wave");
            Check(piece, "until", areaNames, "area");
        }
    }

    /// <summary>
    /// An empty option refers to nothing and passes.
    /// </summary>
    private void Check(StageLine piece, string option, HashSet<string> names, string what)
    {
        var name = piece.Get<string>(option);
        if (name != "" && !names.Contains(name)) Fault(piece.Number, $"no {what} is called '{name}'{Nearest(name, names)}");
    }

    private void Fault(int line, string text) => _faults.Add((line, text));

    /// <summary>
    /// The distance allowed grows with the word: "chst" has four letters and allows 1 + 4 / 3 = 2,
    /// so "chest", one letter away, is offered. With no names known there is no hint.
    /// </summary>
    private static string Nearest(string word, IEnumerable<string> known)
    {
        var nearest = known.Where(k => k != "").MinBy(k => Distance(word, k));
        return nearest != null && Distance(word, nearest) <= 1 + word.Length / 3 ? $"; did you mean '{nearest}'?" : "";
    }

    // How many letters must change, come or go to make one word of the other.
    private static int Distance(string a, string b)
    {
        // One row of the table is enough. Entry j is the cost of turning the letters of a taken so
        // far into the first j of b; at the start that is j letters to add.
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            // Keeps the entry up and to the left, which the row is about to overwrite. Two letters
            // that changed places cost 2: "wofl" is 2 away from "wolf".
            var corner = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
                (corner, row[j]) = (row[j], Math.Min(Math.Min(row[j], row[j - 1]) + 1, corner + (a[i - 1] == b[j - 1] ? 0 : 1)));
        }
        return row[^1];
    }

    /// <summary>
    /// Blanks part words except between quotes: name="First hall" stays one word, and ReadOption
    /// trims the quotes from its value.
    /// </summary>
    [GeneratedRegex("""(?:[^\s"]|"[^"]*")+""")]
    private static partial Regex Words();
}
