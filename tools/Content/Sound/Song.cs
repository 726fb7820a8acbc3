/*
 * Turns the text of a song into two channels of samples. Read takes the lines in their order and
 * fills the instruments, the parts and the order of play; the first fault ends it with a
 * SoundFault. A name must therefore be declared above the line that uses it. Play then walks
 * through the ordered parts, renders each voice of a note through Synthesiser and mixes it in with
 * Mix. Times are kept in bars until Play multiplies them by the seconds of a bar.
 */
namespace WildFive.Content;

/// <summary>Music: instruments, parts that they play, and the order of the parts.</summary>
internal sealed class Song
{
    private const double Breath = 0.02;   // s that a note ends before the next one
    private const double Harder = 1.4;    // times as loud
    private const double Level = -15;     // dB

    private readonly Dictionary<string, List<Voice>> _instruments = [];
    private readonly Dictionary<string, Part> _parts = [];
    private readonly List<Part> _order = [];
    /// <summary>
    /// 0 until a tempo is read, which Read takes as a sign that it is missing; the permitted tempos
    /// give 0.6 to 8 s.
    /// </summary>
    private double _bar; // s

    private sealed class Part
    {
        public readonly List<(string Instrument, Note Note)> Notes = [];
        public int Bars;
    }

    /// <summary>From its start in bars. Without pitches an instrument is struck.</summary>
    private sealed record Note(double Start, Glide[] Pitches, double Volume)
    {
        /// <summary>
        /// Grows while ReadBars meets further "-" signs, even after the note has been put into its
        /// part; both hold the same object.
        /// </summary>
        public double Length { get; set; } // bars
    }

    public IReadOnlyCollection<string> Instruments => _instruments.Keys;

    public static Song Read(string file)
    {
        var song = new Song();
        Part? part = null;
        foreach (var line in SoundLine.ReadAll(file))
            switch (line.Keyword)
            {
                case "song": song.ReadTempo(line); break;
                case "instrument": song.ReadInstrument(line); break;
                // The new part is entered under its name and also becomes the one that receives
                // the bar lines below it, until the next "part".
                case "part": song._parts[line.Word(1, "a name")] = part = new Part(); break;
                case "play": song.ReadOrder(line); break;
                default: song.ReadBars(line, part ?? throw line.Fault($"'{line.Keyword}' belongs to no part; write 'part name' above it")); break;
            }
        if (song._bar == 0) throw new SoundFault(file, 1, "the song lacks its tempo; write: song tempo=120");
        // At least one bar also means that the channels are not empty, which Mix.Add needs because
        // it takes the start modulo their length.
        return song._order.Sum(p => p.Bars) > 0 ? song : throw new SoundFault(file, 1, "nothing is played; name the parts in their order: play walk hill walk");
    }

    /// <summary>Left and right channel, all or only one of the instruments.</summary>
    public float[][] Play(string? only = null)
    {
        // Exactly as long as the bars, so that it loops; Mix.Add carries what still rings at the
        // end over to the beginning.
        var length = Synthesiser.Samples(_order.Sum(part => part.Bars) * _bar);
        float[][] channels = [new float[length], new float[length]];
        // Lives as long as this call and is shared by all parts, so a repeated part costs only the
        // mixing.
        Dictionary<Voice, float[]> played = [];
        var first = 0;
        foreach (var part in _order)
        {
            foreach (var (instrument, note) in part.Notes)
                if (only == null || only == instrument)
                    foreach (var voice in _instruments[instrument]) Play(voice, note, (first + note.Start) * _bar, channels, played);
            first += part.Bars;
        }
        return channels;
    }

    /// <summary>As loud as all music.</summary>
    public float[][] PlayLevelled()
    {
        var channels = Play();
        Mix.Amplify(Level - Loudness.OfMusic(channels), channels);
        return channels;
    }

    private void Play(Voice voice, Note note, double start, float[][] channels, Dictionary<Voice, float[]> played)
    {
        // The squares of both sides add up to the square of the note's volume, so panning keeps
        // the power: in the middle each side gets 0.707, at pan 1 the left gets 0 and the right 1.
        var left = Math.Sqrt((1 - voice.Pan) / 2) * note.Volume;
        var right = Math.Sqrt((1 + voice.Pan) / 2) * note.Volume;
        if (note.Pitches.Length == 0) Add(voice);
        // A quarter of a 2 s bar sounds for 0.5 - 0.02 = 0.48 s. Very short notes still get 0.02
        // s, since Synthesiser divides by the length.
        foreach (var pitch in note.Pitches) Add(voice with { Pitch = pitch, Length = Math.Max(Breath, note.Length * _bar - Breath) });

        // The same note comes back many times.
        void Add(Voice sounding)
        {
            // A Voice is a record, so it is found by its values. The note's volume is not among
            // them but is applied while mixing: x and X share the same samples.
            if (!played.TryGetValue(sounding, out var samples)) played[sounding] = samples = Synthesiser.Play(sounding);
            Mix.Add(channels[0], samples, Synthesiser.Samples(start + voice.At), left);
            Mix.Add(channels[1], samples, Synthesiser.Samples(start + voice.At), right);
        }
    }

    private void ReadTempo(SoundLine line)
    {
        foreach (var (name, value) in line.Options(1))
            _bar = name == "tempo" ? 240 / line.Within(value, 30, 400) : throw line.UnknownOption(name, "tempo");
    }

    private void ReadInstrument(SoundLine line)
    {
        var name = line.Word(1, "a name");
        if (!_instruments.TryGetValue(name, out var voices)) _instruments[name] = voices = [];
        var voice = Voice.Read(line, 2, voices.Count);
        // ReadBars looks only at the first voice to tell drum from notes, so all voices of an
        // instrument must agree.
        if (voices.Count > 0 && voices[0].Length > 0 != voice.Length > 0)
            throw line.Fault($"'{name}' has voices with and without length; those of a drum have one, those that play notes none");
        voices.Add(voice);
    }

    private void ReadOrder(SoundLine line)
    {
        foreach (var name in line.Words.Skip(1))
            _order.Add(_parts.GetValueOrDefault(name) ?? throw line.Fault($"unknown part '{name}'; there are {string.Join(' ', _parts.Keys)}"));
    }

    /// <summary>
    /// Every line starts at the first bar of its part, so lines below each other sound together. A
    /// bar is divided evenly among its signs: in "C4 - E4 ." C4 starts at 0 and lasts 0.5 bars, E4
    /// starts at 0.5 and lasts 0.25.
    /// </summary>
    private void ReadBars(SoundLine line, Part part)
    {
        if (!_instruments.TryGetValue(line.Keyword, out var voices))
            throw line.Fault($"unknown instrument '{line.Keyword}'; there are {string.Join(' ', _instruments.Keys)}");
        var isDrum = voices[0].Length > 0;
        string[] signs = [];
        // Declared outside the loop, so that a "-" at the beginning of a bar can prolong a note
        // from the bar before.
        Note? held = null;
        var bars = string.Join(' ', line.Words.Skip(1)).Split('|');
        for (var bar = 0; bar < bars.Length; bar++)
        {
            var written = bars[bar].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // "%" leaves the signs of the previous bar in place. In the first bar there are none
            // yet, which ends in the fault below.
            if (written is not ["%"]) signs = written;
            if (signs.Length == 0) throw line.Fault($"bar {bar + 1} is empty; a bar without notes is written .");
            for (var i = 0; i < signs.Length; i++)
            {
                // A rest gives null and so ends the held note; a "-" right after it is a fault.
                if (signs[i] != "-") held = ReadNote(line, signs[i], isDrum, bar + (double)i / signs.Length);
                else if (held == null) throw line.Fault($"bar {bar + 1} holds a note, but none sounds before it; rests are written .");
                if (held == null) continue;
                held.Length += 1.0 / signs.Length;
                if (signs[i] != "-") part.Notes.Add((line.Keyword, held));
            }
        }
        // The longest line decides; shorter ones are silent for the remaining bars.
        part.Bars = Math.Max(part.Bars, bars.Length);
    }

    private static Note? ReadNote(SoundLine line, string sign, bool isDrum, double start) => sign switch
    {
        "." => null,
        "x" when isDrum => new(start, [], 1),
        "X" when isDrum => new(start, [], Harder),
        _ when isDrum => throw line.Fault($"'{sign}' is no strike; '{line.Keyword}' has a length, so it is struck with x or X"),
        _ => new(start, [.. sign.Split('+').Select(line.Pitch)], 1),
    };
}
