/*
 * Decodes a picture held in memory into packed pixels in one forward pass. Read carries the last
 * pixel, a file position and a table of 64 earlier pixels from step to step. Each code yields the
 * next pixel through that table, Pack or Add, and Place tells its slot.
 */
using System.Buffers.Binary;

namespace WildFive.Engine;

/// <summary>Reads pictures in the "quite okay" format: each pixel is told by what came before it.</summary>
internal static class Qoi
{
    private const int HeaderSize = 14;
    private const uint Opaque = 0xFF000000;

    /// <summary>Row by row from the top; red is the lowest byte.</summary>
    public static uint[] Read(ReadOnlySpan<byte> file)
    {
        var pixels = new uint[BinaryPrimitives.ReadInt32BigEndian(file[4..]) * BinaryPrimitives.ReadInt32BigEndian(file[8..])];
        Span<uint> seen = stackalloc uint[64];
        var (pixel, at) = (Opaque, HeaderSize);
        for (var i = 0; i < pixels.Length;)
        {
            int code = file[at++], low = code & 63, times = 1;
            // 255 and 254 must be tested first: their top bits are those of a run too, so runs end
            // at 62 pixels.
            if (code == 255) pixel = Pack(file[at++], file[at++], file[at++], file[at++]);
            else if (code == 254) pixel = Pack(file[at++], file[at++], file[at++], (int)(pixel >> 24));
            else if (code >> 6 == 0) pixel = seen[low];
            else if (code >> 6 == 1) pixel = Add(pixel, (low >> 4) - 2, (low >> 2 & 3) - 2, (low & 3) - 2);
            else if (code >> 6 == 2)
            {
                // Red and blue are told relative to green: code 165 gives green 5, and a next byte
                // of 0x9A gives red 5 - 8 + 9 = 6 and blue 5 - 8 + 10 = 7.
                int green = low - 32, others = file[at++];
                pixel = Add(pixel, green - 8 + (others >> 4), green, green - 8 + (others & 15));
            }
            else times = low + 1;

            // Stored after every code, even a run, since later codes name pixels by slot only.
            seen[Place(pixel)] = pixel;
            pixels.AsSpan(i, times).Fill(pixel);
            i += times;
        }
        return pixels;
    }

    /// <summary>
    /// The masks make sums wrap within their channel, 255 + 1 to 0 and -1 to 255, instead of
    /// spilling into the next.
    /// </summary>
    private static uint Pack(int r, int g, int b, int a) => (uint)((r & 255) | (g & 255) << 8 | (b & 255) << 16 | (a & 255) << 24);

    private static uint Add(uint pixel, int r, int g, int b) =>
        Pack((int)(pixel & 255) + r, (int)(pixel >> 8 & 255) + g, (int)(pixel >> 16 & 255) + b, (int)(pixel >> 24));

    private static int Place(uint pixel) => (int)((pixel & 255) * 3 + (pixel >> 8 & 255) * 5 + (pixel >> 16 & 255) * 7 + (pixel >> 24) * 11) & 63;
}
