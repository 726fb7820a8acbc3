/*
 * Measures how loud samples are by filtering each channel, adding up the squares and finding the
 * window with the most power. Power passes each sample through Head, which raises the heights,
 * then through Ear, which takes away the depths. OfLoudest slides the window over the result and
 * turns its mean into dB. Silence gives negative infinity, which callers must expect.
 */
namespace WildFive.Content;

/// <summary>Loudness in dB as the ear hears it: the K-weighting of broadcasting (BS.1770), all channels added, without its constant offset.</summary>
internal static class Loudness
{
    private static readonly Biquad Head = Shelf(1681.974450955533, 3.999843853973347, 0.7071752369554196);
    private static readonly Biquad Ear = HighPass(38.13547087602444, 0.5003270373238773);

    /// <summary>Of its loudest tenth of a second, out of both speakers.</summary>
    public static double OfCue(float[] samples) => OfLoudest(0.1, samples, samples);

    /// <summary>Of its loudest three seconds.</summary>
    public static double OfMusic(float[][] channels) => OfLoudest(3, channels);

    /// <summary>
    /// For amplitudes, hence 20 where Decibels has 10 for power: 20 dB is a factor of 10.
    /// </summary>
    public static double ToFactor(double decibels) => Math.Pow(10, decibels / 20);

    private static double OfLoudest(double seconds, params float[][] channels)
    {
        var power = Power(channels);
        var window = Synthesiser.Samples(seconds);
        double sum = 0, most = 0;
        for (var i = 0; i < power.Length; i++)
        {
            sum += power[i];
            // Drops the sample that leaves the window, so each step costs the same however long
            // the window is.
            if (i >= window) sum -= power[i - window];
            most = Math.Max(most, sum);
        }
        // Divided by the whole window even if the sound is shorter: a steady sound filling half of
        // it measures about 3 dB less.
        return Decibels(most / window);
    }

    private static double Decibels(double power) => 10 * Math.Log10(power);

    private static double[] Power(float[][] channels)
    {
        var power = new double[channels[0].Length];
        foreach (var channel in channels)
        {
            // Copies of the structs, so that each channel starts with empty memory and the shared
            // filters stay unused.
            Biquad head = Head, ear = Ear;
            for (var i = 0; i < channel.Length; i++)
            {
                var heard = ear.Pass(head.Pass(channel[i]));
                power[i] += heard * heard;
            }
        }
        return power;
    }

    private static Biquad Shelf(double frequency, double gain, double q)
    {
        var k = Math.Tan(Math.PI * frequency / Synthesiser.Rate);
        double high = ToFactor(gain), band = Math.Pow(high, 0.4996667741545416), whole = 1 + k / q + k * k;
        // Leaves the lowest frequencies as they are and raises the highest by the gain, here about
        // 4 dB or a factor of 1.58.
        return new((high + band * k / q + k * k) / whole, 2 * (k * k - high) / whole, (high - band * k / q + k * k) / whole,
            2 * (k * k - 1) / whole, (1 - k / q + k * k) / whole);
    }

    private static Biquad HighPass(double frequency, double q)
    {
        var k = Math.Tan(Math.PI * frequency / Synthesiser.Rate);
        var whole = 1 + k / q + k * k;
        return new(1, -2, 1, 2 * (k * k - 1) / whole, (1 - k / q + k * k) / whole);
    }

    private struct Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        private double _first, _second;

        public double Pass(double value)
        {
            // The result uses what earlier samples left behind, so samples must pass in order, and
            // _first must be renewed before _second.
            var result = b0 * value + _first;
            _first = b1 * value - a1 * result + _second;
            _second = b2 * value - a2 * result;
            return result;
        }
    }
}
