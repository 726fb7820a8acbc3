/*
 * Computes the samples of a single voice, without its start time and pan, which are left to the
 * caller. Play draws a wave from Oscillator, bends it if there is drive and passes it through
 * Filter; Shape then applies volume, attack, fade and release. Oscillator and Filter keep their
 * state from sample to sample, so each call makes new ones and runs them strictly in order.
 */
namespace WildFive.Content;

/// <summary>Turns voices into samples.</summary>
internal static class Synthesiser
{
    public const int Rate = 44100;   // samples a second
    private const int GlideStep = 8; // samples between two looks at what glides

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    /// <summary>
    /// The voice needs a length above 0, since the glides divide by it; at 0 the first share would
    /// be NaN.
    /// </summary>
    public static float[] Play(Voice voice)
    {
        var samples = new float[Samples(voice.Length + voice.Release)];
        var oscillator = new Oscillator(voice);
        var filter = new Filter(voice);
        var drive = 1 + voice.Drive;
        for (var i = 0; i < samples.Length; i++)
        {
            // True for the first sample, too, so both are tuned before they are used.
            if (i % GlideStep == 0)
            {
                // Glides arrive at the end of the length and stay there during the release.
                var share = Math.Min(1, i / (voice.Length * Rate));
                oscillator.Tune((double)i / Rate, share);
                filter.Tune(share);
            }
            var wave = oscillator.Next();
            // Dividing by tanh(drive) keeps a full wave at 1 while quieter parts rise: with drive
            // 2 the factor is 3, and 0.5 becomes 0.91.
            if (voice.Drive > 0) wave = Math.Tanh(wave * drive) / Math.Tanh(drive);
            samples[i] = (float)filter.Pass(wave);
        }
        Shape(samples, voice);
        return samples;
    }

    // How loud it is from its beginning to its end.
    private static void Shape(float[] samples, Voice voice)
    {
        double attack = voice.Attack * Rate, end = voice.Length * Rate, release = voice.Release * Rate;
        // Multiplied in once per sample, this halves the level after Fade seconds. It goes on
        // during attack and release.
        var fade = voice.Fade > 0 ? Math.Pow(0.5, 1 / (voice.Fade * Rate)) : 1;
        var level = voice.Volume;
        for (var i = 0; i < samples.Length; i++, level *= fade)
        {
            // With an attack of 0 the condition is never met, so nothing is divided by 0.
            var now = i < attack ? level * i / attack : level;
            if (i > end)
            {
                var gone = Math.Min(1, (i - end) / release);
                // An S-curve from 1 to 0 that starts and ends flat, so the release has no kink;
                // halfway it stands at 0.5.
                now *= 1 - gone * gone * (3 - 2 * gone);
            }
            samples[i] *= (float)now;
        }
    }

    private sealed class Oscillator(Voice voice)
    {
        /// <summary>
        /// Seeded, so the same voice gives the same noise on every run.
        /// </summary>
        private readonly Random _noise = new(voice.Row);
        private double _phase, _bellPhase, _step, _bell; // phases and step in turns

        public void Tune(double time, double share)
        {
            var semitones = voice.Tune + voice.Vibrato * Math.Sin(Math.Tau * voice.Speed * time);
            // 12 semitones double the pitch. At 441 Hz a step is 0.01 turns, so a wave takes 100
            // samples.
            _step = voice.Pitch.At(share) * Math.Pow(2, semitones / 12) / Rate;
            _bell = voice.Bell.At(share);
        }

        public double Next()
        {
            var value = voice.Wave switch
            {
                Wave.Sine => Math.Sin(Math.Tau * _phase + (_bell > 0 ? _bell * Math.Sin(Math.Tau * _bellPhase) : 0)),
                Wave.Triangle => 1 - 4 * Math.Abs(_phase - 0.5),
                Wave.Square => (_phase < voice.Duty ? 2 - 2 * voice.Duty : -2 * voice.Duty) + Round(_phase) - Round((_phase - voice.Duty + 1) % 1),
                Wave.Saw => 2 * _phase - 1 - Round(_phase),
                _ => 2 * _noise.NextDouble() - 1,
            };
            _phase = (_phase + _step) % 1;
            // Wraps on its own, since the ratio need not be a whole number.
            _bellPhase = (_bellPhase + _step * voice.Ratio) % 1;
            return value;
        }

        // What a jump upwards at phase 0 lacks one sample before and after it to be round; a hard one whistles.
        private double Round(double phase)
        {
            if (phase < _step)
            {
                // Runs from -1 at the jump to 0 one step later: with a step of 0.01, phase 0.005
                // gives -0.25 and, on the other side, 0.995 gives 0.25. Waves that jump down
                // subtract it.
                var after = phase / _step - 1;
                return -after * after;
            }
            if (phase > 1 - _step)
            {
                var before = (phase - 1) / _step + 1;
                return before * before;
            }
            return 0;
        }
    }

    private sealed class Filter(Voice voice)
    {
        /// <summary>
        /// 0 when High is 0; then _below stays 0 and nothing is cut.
        /// </summary>
        private readonly double _high = 1 - Math.Exp(-Math.Tau * voice.High / Rate);
        private double _low, _first, _second, _below;

        /// <summary>
        /// The share of the distance to its input that the filter covers per sample: about 0.13 for
        /// 1000 Hz, nearly all of it for 20000 Hz.
        /// </summary>
        public void Tune(double share) => _low = 1 - Math.Exp(-Math.Tau * voice.Low.At(share) / Rate);

        public double Pass(double value)
        {
            _first += _low * (value - _first);
            // A second pass over the first result cuts twice as steeply.
            _second += _low * (_first - _second);
            _below += _high * (_second - _below);
            // _below follows only what moves slowly; taking it away leaves what lies above High.
            return _second - _below;
        }
    }
}
