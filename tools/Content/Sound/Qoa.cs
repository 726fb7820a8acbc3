using System.Buffers.Binary;

namespace WildFive.Content;

/// <summary>
/// Packs music to a fifth of its size, in the "quite OK" audio format. Each channel guesses its next sample from the last four;
/// only how wrong the guess was is kept, in 3 bits. Twenty samples make a slice and share a scale for these errors.
/// </summary>
internal static class Qoa
{
    private const int SliceLength = 20, SlicesInFrame = 256; // samples, per channel
    private const int HeaderSize = 8, GuesserSize = 16;      // bytes

    // What an error of 3 bits stands for, in scales.
    private static readonly double[] Steps = [0.75, -0.75, 2.5, -2.5, 4.5, -4.5, 7, -7];

    private static readonly int[] Scales = [.. Enumerable.Range(1, 16).Select(s => (int)Math.Round(Math.Pow(s, 2.75)))];
    private static readonly int[][] Errors =
        [.. Scales.Select(scale => Steps.Select(step => (int)Math.Round(step * scale, MidpointRounding.AwayFromZero)).ToArray())];

    public static byte[] Write(float[][] channels)
    {
        var samples = channels.Select(channel => channel.Select(Wav.ToShort).ToArray()).ToArray();
        var length = samples[0].Length;
        var guessers = new Guesser[samples.Length];
        Array.Fill(guessers, Guesser.AtStart);

        var file = new MemoryStream();
        file.Write("qoaf"u8);
        Write(file, (ulong)length, 4);
        for (var start = 0; start < length; start += SliceLength * SlicesInFrame)
            WriteFrame(file, samples, guessers, start, Math.Min(SliceLength * SlicesInFrame, length - start));
        return file.ToArray();
    }

    private static void WriteFrame(Stream file, short[][] channels, Guesser[] guessers, int start, int length)
    {
        var slices = (length + SliceLength - 1) / SliceLength;
        Write(file, (ulong)channels.Length, 1);
        Write(file, Synthesiser.Rate, 3);
        Write(file, (ulong)length, 2);
        Write(file, (ulong)(HeaderSize + channels.Length * (GuesserSize + slices * sizeof(ulong))), 2);
        foreach (var guesser in guessers) guesser.Write(file);
        for (var at = start; at < start + length; at += SliceLength)
            for (var channel = 0; channel < channels.Length; channel++)
                Write(file, Pack(channels[channel].AsSpan(at, Math.Min(SliceLength, start + length - at)), ref guessers[channel]), sizeof(ulong));
    }

    // Tries all scales and keeps the one that comes nearest.
    private static ulong Pack(ReadOnlySpan<short> samples, ref Guesser guesser)
    {
        var least = long.MaxValue;
        var best = 0ul;
        var before = guesser;
        for (var scale = 0; scale < Scales.Length; scale++)
        {
            var trial = before;
            var slice = (ulong)scale;
            var wrong = 0L;
            foreach (var sample in samples)
            {
                var guess = trial.Next;
                var code = Nearest(sample - guess, Scales[scale]);
                var error = Errors[scale][code];
                var heard = Math.Clamp(guess + error, short.MinValue, short.MaxValue);
                trial.Learn(heard, error);
                slice = slice << 3 | code;
                wrong += (long)(sample - heard) * (sample - heard) + trial.Strain;
                if (wrong >= least) break;
            }
            if (wrong >= least) continue;
            (least, best, guesser) = (wrong, slice << 3 * (SliceLength - samples.Length), trial);
        }
        return best;
    }

    private static byte Nearest(int error, int scale)
    {
        var size = (double)Math.Abs(error) / scale;
        var code = size < 1.625 ? 0 : size < 3.5 ? 2 : size < 5.75 ? 4 : 6; // halfway between two steps
        return (byte)(error < 0 ? code + 1 : code);
    }

    private static void Write(Stream file, ulong value, int bytes)
    {
        Span<byte> all = stackalloc byte[sizeof(ulong)];
        BinaryPrimitives.WriteUInt64BigEndian(all, value);
        file.Write(all[^bytes..]);
    }

    /// <summary>Guesses a sample from the last four and learns how much each of them says.</summary>
    private struct Guesser
    {
        public static readonly Guesser AtStart = new() { _weight2 = -(1 << 13), _weight3 = 1 << 14 };

        private int _last0, _last1, _last2, _last3, _weight0, _weight1, _weight2, _weight3; // the latest comes last

        public readonly int Next => (_last0 * _weight0 + _last1 * _weight1 + _last2 * _weight2 + _last3 * _weight3) >> 13;

        /// <summary>Grows when the weights do: they have 16 bits in the file, and great ones swing up.</summary>
        public readonly long Strain
        {
            get
            {
                var power = ((_weight0 * _weight0 + _weight1 * _weight1 + _weight2 * _weight2 + _weight3 * _weight3) >> 18) - 0x8ff;
                return power > 0 ? (long)power * power : 0;
            }
        }

        public void Learn(int heard, int error)
        {
            var step = error >> 4;
            _weight0 += _last0 < 0 ? -step : step;
            _weight1 += _last1 < 0 ? -step : step;
            _weight2 += _last2 < 0 ? -step : step;
            _weight3 += _last3 < 0 ? -step : step;
            (_last0, _last1, _last2, _last3) = (_last1, _last2, _last3, heard);
        }

        public readonly void Write(Stream file)
        {
            foreach (var value in (ReadOnlySpan<int>)[_last0, _last1, _last2, _last3, _weight0, _weight1, _weight2, _weight3])
                Qoa.Write(file, (ushort)value, sizeof(short));
        }
    }
}
