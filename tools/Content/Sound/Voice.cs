namespace WildFive.Content;

internal enum Wave { Sine, Triangle, Square, Saw, Noise }

/// <summary>One layer of a cue or an instrument, as its line describes it.</summary>
internal sealed record Voice(Wave Wave)
{
    private const string Known = "pitch tune vibrato speed at length attack release fade volume pan duty bell ratio drive low high";

    public Glide Pitch { get; init; } = 440;        // Hz
    public double Tune { get; init; }               // semitones
    public double Vibrato { get; init; }            // semitones to each side
    public double Speed { get; init; } = 6;         // Hz, of the vibrato
    public double At { get; init; }                 // s
    public double Length { get; init; }             // s; 0: as long as the note is held
    public double Attack { get; init; } = 0.003;    // s
    public double Release { get; init; } = 0.03;    // s, after its length
    public double Fade { get; init; }               // s until half as loud; 0: keeps its level
    public double Volume { get; init; } = 1;
    public double Pan { get; init; }                // -1 left, 1 right
    public double Duty { get; init; } = 0.5;        // share of a square wave that is up
    public Glide Bell { get; init; } = 0;           // radians by which a second sine moves the phase
    public double Ratio { get; init; } = 3.5;       // of the second sine's pitch to the first
    public double Drive { get; init; }
    public Glide Low { get; init; } = 20000;        // Hz; cuts above
    public double High { get; init; }               // Hz; cuts below

    /// <summary>Which row of noise it has: layers with the same one would add up to a whistle.</summary>
    public int Row { get; init; }

    /// <summary>Reads the wave at that word and the options behind it.</summary>
    public static Voice Read(SoundLine line, int from, int row)
    {
        var name = line.Word(from, "a wave");
        if (!Enum.TryParse<Wave>(name, ignoreCase: true, out var wave) || name != wave.ToString().ToLowerInvariant())
            throw line.Fault($"unknown wave '{name}'; there are sine, triangle, square, saw and noise");
        return line.Options(from + 1).Aggregate(new Voice(wave) { Row = row }, (voice, option) => voice.With(line, option.Name, option.Value));
    }

    private Voice With(SoundLine line, string name, string value) => name switch
    {
        "pitch" => this with { Pitch = line.Pitch(value) },
        "tune" => this with { Tune = line.Value(value) },
        "vibrato" => this with { Vibrato = line.AtLeast0(value) },
        "speed" => this with { Speed = line.AtLeast0(value) },
        "at" => this with { At = line.AtLeast0(value) },
        "length" => this with { Length = line.Above0(value) },
        "attack" => this with { Attack = line.AtLeast0(value) },
        "release" => this with { Release = line.AtLeast0(value) },
        "fade" => this with { Fade = line.AtLeast0(value) },
        "volume" => this with { Volume = line.AtLeast0(value) },
        "pan" => this with { Pan = line.Within(value, -1, 1) },
        "duty" => this with { Duty = line.Within(value, 0.01, 0.99) },
        "bell" => this with { Bell = line.Glide(value) },
        "ratio" => this with { Ratio = line.Above0(value) },
        "drive" => this with { Drive = line.AtLeast0(value) },
        "low" => this with { Low = line.Glide(value) },
        "high" => this with { High = line.AtLeast0(value) },
        _ => throw line.UnknownOption(name, Known),
    };
}
