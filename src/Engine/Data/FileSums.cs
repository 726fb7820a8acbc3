using System.Numerics;
using System.Runtime.InteropServices;

namespace WildFive.Engine;

/// <summary>A list of all that the content build made, each file with a number that is another one as soon as anything in it has changed.</summary>
internal static class FileSums
{
    private const string List = "sums.txt", End = "end"; // a list that was cut off lacks it
    private const int PartLength = 1 << 16; // whole files would leave megabytes of garbage

    /// <summary>Lists what lies in some folders of this one.</summary>
    public static void Write(string folder, params string[] listed) => File.WriteAllLines(Path.Combine(folder, List),
    [
        .. listed.SelectMany(name => Directory.EnumerateFiles(Path.Combine(folder, name), "*", SearchOption.AllDirectories))
            .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/')).Order(StringComparer.Ordinal).Select(file => LineOf(folder, file)),
        End,
    ]);

    /// <summary>The first file that is missing or no more as it was made; null when all are whole.</summary>
    /// <param name="beginning">Only files whose names begin so are read.</param>
    public static string? FindDamage(string folder, string beginning)
    {
        var list = Path.Combine(folder, List);
        if (!File.Exists(list) || File.ReadAllLines(list) is not [.. var lines, End]) return List;
        var damaged = Array.Find(lines, line => line.StartsWith(beginning, StringComparison.Ordinal) && line != LineOf(folder, FileIn(line)));
        return damaged == null ? null : FileIn(damaged);
    }

    private static string FileIn(string line) => line.Split(' ')[0];

    private static string LineOf(string folder, string file)
    {
        try
        {
            return $"{file} {SumOf(Path.Combine(folder, file)):x8}";
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ArgumentException) // the name itself may be garbled
        {
            return "";
        }
    }

    private static uint SumOf(string path)
    {
        using var file = File.OpenRead(path);
        var (sum, part) = ((uint)file.Length, new byte[PartLength]);
        for (int length; (length = file.ReadAtLeast(part, PartLength, throwOnEndOfStream: false)) > 0;)
        {
            part.AsSpan(length).Clear();
            foreach (var piece in MemoryMarshal.Cast<byte, ulong>(part)) sum = BitOperations.Crc32C(sum, piece);
        }
        return sum;
    }
}
