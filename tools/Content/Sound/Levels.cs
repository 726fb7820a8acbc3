namespace WildFive.Content;

/// <summary>How loud the instruments of a song are: a mix can't be judged by reading it.</summary>
public static class Levels
{
    /// <summary>Each one's loudest seconds, in dB and against the first, which sings. False when there is no such song, or a faulty one.</summary>
    public static bool Print(string songFile, TextWriter output)
    {
        if (!File.Exists(songFile))
        {
            output.WriteLine($"There is no song {songFile}.");
            return false;
        }
        try
        {
            Print(Song.Read(songFile), output);
            return true;
        }
        catch (SoundFault found)
        {
            output.WriteLine(found.Fault);
            return false;
        }
    }

    private static void Print(Song song, TextWriter output)
    {
        var levels = song.Instruments.AsParallel().AsOrdered().Select(name => (Name: name, Level: Loudness.OfMusic(song.Play(name)))).ToList();
        foreach (var (name, level) in levels)
            output.WriteLine(double.IsFinite(level)
                ? FormattableString.Invariant($"{name,-10} {level,6:0.0} dB {level - levels[0].Level,6:+0.0;-0.0;0.0}")
                : $"{name,-10} never plays");
    }
}
