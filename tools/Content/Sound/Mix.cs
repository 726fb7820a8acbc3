namespace WildFive.Content;

/// <summary>What cues and songs have in common once their voices sound.</summary>
internal static class Mix
{
    private const double Bends = 0.7, Room = 0.25; // nothing gets louder than both together

    /// <summary>Adds a voice at that sample. What rings past the end of a loop is heard at its beginning.</summary>
    public static void Add(float[] into, float[] voice, int start, double volume)
    {
        var factor = (float)volume;
        start %= into.Length;
        foreach (var sample in voice)
        {
            into[start] += sample * factor;
            if (++start == into.Length) start = 0;
        }
    }

    /// <summary>Makes it louder or softer; peaks bend instead of being cut off.</summary>
    public static void Amplify(double decibels, params float[][] channels)
    {
        var factor = Loudness.ToFactor(decibels);
        foreach (var channel in channels)
            for (var i = 0; i < channel.Length; i++) channel[i] = (float)Bend(channel[i] * factor);
    }

    private static double Bend(double sample)
    {
        var over = Math.Abs(sample) - Bends;
        return over <= 0 ? sample : Math.Sign(sample) * (Bends + Room * Math.Tanh(over / Room));
    }
}
