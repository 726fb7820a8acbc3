/*
 * Decodes a .qoa file into one array of samples per channel, so that a test can compare what is
 * shipped with what was rendered. Read walks from frame to frame; ReadFrame loads a channel's
 * predictor from the frame's head and then unpacks its slices, and Next turns each correction into
 * a sample while it adapts the predictor. It is written apart from the encoder, so that a mistake
 * there is not repeated here.
 */
using System.Buffers.Binary;

namespace WildFive.Content.Tests;

/// <summary>Unpacks music the way a player of such files does, channels in turn.</summary>
internal static class Shipped
{
    /// <summary>
    /// Three bits of a slice choose an entry: even places are positive, and the odd one after each
    /// is its negative.
    /// </summary>
    private static readonly double[] Steps = [0.75, -0.75, 2.5, -2.5, 4.5, -4.5, 7, -7];

    public static float[][] Read(string file)
    {
        var bytes = File.ReadAllBytes(file);
        Assert.Equal("qoaf"u8, bytes.AsSpan(0, 4));
        var length = (int)BinaryPrimitives.ReadUInt32BigEndian(bytes.AsSpan(4));
        var channels = Enumerable.Range(0, bytes[8]).Select(_ => new List<float>(length)).ToArray();
        // A frame tells its own size in bytes at offset 6, which leads to the next one.
        for (var at = 8; at < bytes.Length; at += Short(at + 6))
            for (var channel = 0; channel < channels.Length; channel++)
                ReadFrame(at, channel);
        return [.. channels.Select(channel => channel.ToArray())];

        ushort Short(int at) => BinaryPrimitives.ReadUInt16BigEndian(bytes.AsSpan(at));

        void ReadFrame(int frame, int channel)
        {
            var guesser = Enumerable.Range(0, 8).Select(i => (int)(short)Short(frame + 8 + channel * 16 + i * 2)).ToArray();
            var end = channels[channel].Count + Short(frame + 4);
            // Slices of 8 bytes take turns by channel: with two channels the first reads at 40, 56
            // and so on from the frame's start, the second at 48, 64.
            for (var at = frame + 8 + channels.Length * 16 + channel * 8; channels[channel].Count < end; at += channels.Length * 8)
            {
                var slice = BinaryPrimitives.ReadUInt64BigEndian(bytes.AsSpan(at));
                var scale = Math.Round(Math.Pow((slice >> 60) + 1, 2.75));
                // The upper 4 bits were the scale; twenty times 3 bits fill the other 60. The last
                // slice may hold fewer samples than that.
                for (var i = 0; i < 20 && channels[channel].Count < end; i++)
                {
                    // Halves must go away from zero, 2.5 to 3 and -2.5 to -3; the usual rounding
                    // to even would give 2, and the error would grow from sample to sample.
                    var error = (int)Math.Round(scale * Steps[slice >> (57 - 3 * i) & 7], MidpointRounding.AwayFromZero);
                    channels[channel].Add(Next(guesser, error) / (float)short.MaxValue);
                }
            }
        }
    }

    // Four samples, then the weights by which the next one is guessed from them.
    private static int Next(int[] guesser, int error)
    {
        var guess = 0;
        for (var i = 0; i < 4; i++) guess += guesser[i] * guesser[i + 4];
        var sample = Math.Clamp((guess >> 13) + error, short.MinValue, short.MaxValue);
        // The weights learn from the samples that made the guess, so this has to come before the
        // samples move up.
        for (var i = 0; i < 4; i++) guesser[i + 4] += guesser[i] < 0 ? -(error >> 4) : error >> 4;
        (guesser[0], guesser[1], guesser[2], guesser[3]) = (guesser[1], guesser[2], guesser[3], sample);
        return sample;
    }
}
