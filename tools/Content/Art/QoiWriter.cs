/*
 * Encodes a picture as QOI in one pass over its pixels. Write picks the first form that fits: a
 * run of the last pixel, a slot of the table of seen pixels, or, through WriteChange, a small
 * difference or the full colour. A reader rebuilds the same table and last pixel as it goes, so
 * both must be updated exactly as the format says. Size reads back the two numbers that Write puts
 * into the header.
 */
using System.Buffers.Binary;

namespace WildFive.Content.Art;

/// <summary>Writes what the game reads: pictures in the "quite okay" format, much quicker to open than PNG.</summary>
internal static class QoiWriter
{
    public const int HeaderSize = 14;
    /// <summary>
    /// A run is stored less 1, so 62 becomes 0xFD; 63 and 64 would collide with the tags Rgb and
    /// Rgba.
    /// </summary>
    private const int LongestRun = 62;
    private const byte Index = 0x00, Difference = 0x40, Luma = 0x80, Run = 0xC0, Rgb = 0xFE, Rgba = 0xFF;
    private const uint Black = 0xFF000000;

    private static ReadOnlySpan<byte> End => [0, 0, 0, 0, 0, 0, 0, 1];

    public static byte[] Write(Picture picture)
    {
        // Room for the worst case, a tag and four bytes for each pixel; the unused rest is cut off
        // at the end.
        var bytes = new byte[HeaderSize + picture.Pixels.Length * 5 + End.Length];
        "qoif"u8.CopyTo(bytes);
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(4), picture.Width);
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(8), picture.Height);
        bytes[12] = 4; // channels
        var at = HeaderSize;
        Span<uint> seen = stackalloc uint[64];
        var last = Black;
        var run = 0;
        foreach (var pixel in picture.Pixels)
        {
            if (pixel == last)
            {
                if (++run == LongestRun) EndRun(bytes, ref at, ref run);
                continue;
            }
            // A run repeats the last pixel, so it must be written before another pixel takes that
            // place.
            if (run > 0) EndRun(bytes, ref at, ref run);
            var slot = Slot(pixel);
            if (seen[slot] == pixel) bytes[at++] = (byte)(Index | slot);
            else
            {
                seen[slot] = pixel;
                WriteChange(bytes, ref at, last, pixel);
            }
            last = pixel;
        }
        if (run > 0) EndRun(bytes, ref at, ref run);
        End.CopyTo(bytes.AsSpan(at));
        return bytes[..(at + End.Length)];
    }

    public static (int Width, int Height) Size(ReadOnlySpan<byte> bytes) =>
        (BinaryPrimitives.ReadInt32BigEndian(bytes[4..]), BinaryPrimitives.ReadInt32BigEndian(bytes[8..]));

    private static void EndRun(byte[] bytes, ref int at, ref int run)
    {
        bytes[at++] = (byte)(Run | run - 1);
        run = 0;
    }

    private static void WriteChange(byte[] bytes, ref int at, uint last, uint pixel)
    {
        if ((pixel ^ last) >> 24 != 0)
        {
            bytes[at++] = Rgba;
            BinaryPrimitives.WriteUInt32LittleEndian(bytes.AsSpan(at), pixel);
            at += 4;
            return;
        }
        // Differences wrap around in a byte: from 255 to 1 is +2, not -254.
        int red = (sbyte)(pixel - last), green = (sbyte)((pixel >> 8) - (last >> 8)), blue = (sbyte)((pixel >> 16) - (last >> 16));
        int redToGreen = red - green, blueToGreen = blue - green;
        // Each difference is stored plus 2 in two bits: red +1, green 0, blue -1 gives 0x79.
        if (red is >= -2 and < 2 && green is >= -2 and < 2 && blue is >= -2 and < 2)
            bytes[at++] = (byte)(Difference | red + 2 << 4 | green + 2 << 2 | blue + 2);
        else if (green is >= -32 and < 32 && redToGreen is >= -8 and < 8 && blueToGreen is >= -8 and < 8)
        {
            bytes[at++] = (byte)(Luma | green + 32);
            bytes[at++] = (byte)(redToGreen + 8 << 4 | blueToGreen + 8);
        }
        else
        {
            bytes[at++] = Rgb;
            bytes[at++] = (byte)pixel;
            bytes[at++] = (byte)(pixel >> 8);
            bytes[at++] = (byte)(pixel >> 16);
        }
    }

    /// <summary>
    /// The format's own hash, which readers compute too: opaque black gives 255 * 11 = 2805, so
    /// slot 53.
    /// </summary>
    private static int Slot(uint pixel) => (int)((pixel & 255) * 3 + (pixel >> 8 & 255) * 5 + (pixel >> 16 & 255) * 7 + (pixel >> 24) * 11) & 63;
}
