using System.Numerics;
using System.Runtime.InteropServices;

namespace WildFive.Engine;

/// <summary>A number that is another one as soon as anything in a file has changed.</summary>
internal static class FileSum
{
    private const int PartLength = 1 << 16; // whole files would leave megabytes of garbage

    public static string Of(string path)
    {
        using var file = File.OpenRead(path);
        var (sum, part) = ((uint)file.Length, new byte[PartLength]);
        for (int length; (length = file.ReadAtLeast(part, PartLength, throwOnEndOfStream: false)) > 0;)
        {
            part.AsSpan(length).Clear();
            foreach (var piece in MemoryMarshal.Cast<byte, ulong>(part)) sum = BitOperations.Crc32C(sum, piece);
        }
        return $"{sum:x8}";
    }
}
