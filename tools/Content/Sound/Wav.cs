/*
 * Writes one channel of samples as a WAV file with 16 bits per sample: a header of 44 bytes, then
 * the data, with the low byte first as BinaryWriter does it.
 */
using System.Text;

namespace WildFive.Content;

/// <summary>Sound as it is, for cues: packed ones hiss on pure tones.</summary>
internal static class Wav
{
    private const int HeaderSize = 44, BytesPerSample = 2;

    public static byte[] Write(float[] samples)
    {
        var size = samples.Length * BytesPerSample;
        var file = new MemoryStream(HeaderSize + size);
        using var writer = new BinaryWriter(file, Encoding.ASCII);
        writer.Write("RIFF"u8);
        // Counts what follows this field, so without its own 4 bytes and "RIFF": 100 samples give
        // 36 + 200 = 236.
        writer.Write(HeaderSize - 8 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16); // bytes that describe the format
        writer.Write((short)1); // plain samples
        writer.Write((short)1); // channel
        writer.Write(Synthesiser.Rate);
        writer.Write(Synthesiser.Rate * BytesPerSample);
        writer.Write((short)BytesPerSample);
        writer.Write((short)(8 * BytesPerSample));
        writer.Write("data"u8);
        writer.Write(size);
        foreach (var sample in samples) writer.Write(ToShort(sample));
        return file.ToArray();
    }

    /// <summary>
    /// Clamped before the cast, which could otherwise wrap a loud peak to the opposite sign: 1.2
    /// becomes 32767. Qoa converts its samples with this, too.
    /// </summary>
    public static short ToShort(float sample) => (short)Math.Clamp(MathF.Round(sample * short.MaxValue), short.MinValue, short.MaxValue);
}
