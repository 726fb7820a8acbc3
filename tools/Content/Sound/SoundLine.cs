/*
 * Splits the text of cues and songs into lines of words and reads the values in them. ReadAll
 * yields the lines that say something; their readers then ask for words, options, numbers, pitches
 * and glides. What cannot be read throws a SoundFault that carries the file and the number of the
 * line.
 */
using System.Globalization;

namespace WildFive.Content;

/// <summary>A line of a cue or a song that says something: words, then options like <c>volume=0.5</c>.</summary>
internal sealed record SoundLine(string File, int Number, string[] Words)
{
    private const double A4 = 440; // Hz
    /// <summary>
    /// A is 9 semitones above C, so A4 is 4 * 12 + 9 = 57 above C0.
    /// </summary>
    private const int SemitonesToA4 = 57;

    public string Keyword => Words[0];

    public static IEnumerable<SoundLine> ReadAll(string file)
    {
        var number = 0;
        foreach (var text in System.IO.File.ReadLines(file))
        {
            // Counted before blank lines and comments are skipped, so that faults name the line as
            // an editor shows it.
            number++;
            var words = text.Split([' ', '\t'], StringSplitOptions.RemoveEmptyEntries);
            // Only a "#" at the beginning of a line makes a comment; the one in F#4 stays. At
            // least one word is left, which Keyword relies on.
            if (words.Length > 0 && words[0][0] != '#') yield return new(file, number, words);
        }
    }

    public SoundFault Fault(string text) => new(File, Number, text);

    /// <summary>The word at that place, which the line cannot do without.</summary>
    public string Word(int index, string meaning) => index < Words.Length ? Words[index] : throw Fault($"'{Keyword}' lacks {meaning}");

    /// <summary>
    /// Read lazily: a fault in a later option is thrown only after the caller has handled the
    /// earlier ones.
    /// </summary>
    public IEnumerable<(string Name, string Value)> Options(int from)
    {
        foreach (var word in Words.Skip(from))
        {
            var parts = word.Split('=', 2);
            if (parts.Length == 1) throw Fault($"'{word}' says nothing here; options are written name=value");
            yield return (parts[0], parts[1]);
        }
    }

    public SoundFault UnknownOption(string name, string known) => Fault($"unknown option '{name}'; known here: {known}");

    /// <summary>
    /// TryParse also accepts NaN and infinity, which would spread through all samples; hence the
    /// second check.
    /// </summary>
    public double Value(string text) => double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && double.IsFinite(value)
        ? value : throw Fault($"'{text}' is no number; write it like 0.25");

    /// <summary>A number that only makes sense above 0.</summary>
    public double Above0(string text) => Value(text) is > 0 and var value ? value : throw Fault($"'{text}' must be above 0");

    public double AtLeast0(string text) => Value(text) is >= 0 and var value ? value : throw Fault($"'{text}' must not be below 0");

    public double Within(string text, double least, double most) => Value(text) is var value && value >= least && value <= most
        ? value : throw Fault($"'{text}' must lie between {least} and {most}");

    public Glide Glide(string text) => Glide(text, AtLeast0);

    /// <summary>In Hz, written as such or as a note: <c>F#4</c>.</summary>
    public Glide Pitch(string text) => Glide(text, end => Note(end) ?? (char.IsLetter(end, 0)
        ? throw Fault($"'{end}' is no note; notes go from C0 to B9, half a tone up is written F#4") : Above0(end)));

    private Glide Glide(string text, Func<string, double> read)
    {
        var ends = text.Split('>');
        if (ends.Length > 2 || ends.Contains("")) throw Fault($"'{text}' is no value; write one, or two like 200>400");
        // With a single value the first end is also the last, so "440" stays at 440 while
        // "200>400" moves. A missing end, as in ">400", was refused above.
        return new(read(ends[0]), read(ends[^1]));
    }

    /// <summary>
    /// Null means "not written as a note", upon which Pitch tries a number or reports the fault.
    /// </summary>
    private static double? Note(string text)
    {
        // The place of a letter is its distance from C in semitones; the gaps are the half tones
        // between. A blank would be found as well, so it is ruled out first.
        const string steps = "C D EF G A B";
        if (text.Length is < 2 or > 3 || text[0] == ' ' || !char.IsAsciiDigit(text[^1]) || (text.Length == 3 && text[1] != '#')) return null;
        var step = steps.IndexOf(text[0]);
        if (step < 0) return null;
        // F#4 gives 4 * 12 + 5 + 1 = 54, three below A4, which is about 370 Hz.
        var semitone = (text[^1] - '0') * 12 + step + (text.Length == 3 ? 1 : 0);
        return A4 * Math.Pow(2, (semitone - SemitonesToA4) / 12.0);
    }
}
