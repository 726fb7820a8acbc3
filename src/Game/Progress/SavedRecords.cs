/*
 * Packs user records into one byte array and unpacks them again. Write puts a checksum over
 * everything before it at the end; Read checks the mark and that sum before it takes the records
 * apart. The Take methods move a shared position forward and report false instead of reading past
 * the end. Both directions must keep the same order of fields.
 */
using System.Buffers.Binary;
using System.Text;

namespace WildFive;

/// <summary>
/// The file of saved records: a mark, how many there are, and the id and text of each with their lengths.
/// Whatever does not fit together to the last byte is no such file.
/// </summary>
public static class SavedRecords
{
    /// <summary>
    /// Stands in place of a length for a null text, so that null and empty stay different.
    /// </summary>
    private const int NoId = -1;

    private static ReadOnlySpan<byte> Mark => "WF5\u0001"u8;

    public static byte[] Write(IReadOnlyCollection<GameDataManager.UserData> records)
    {
        var bytes = new List<byte>();
        bytes.AddRange(Mark);
        Add(bytes, records.Count);
        foreach (var record in records)
        {
            Add(bytes, record.ID);
            Add(bytes, record.Json);
        }
        Add(bytes, Sum(bytes.ToArray()));
        return [.. bytes];
    }

    /// <summary>Null when the file is damaged.</summary>
    public static List<GameDataManager.UserData>? Read(byte[] file)
    {
        // Mark, count and sum take 12 bytes, the size of a file without records.
        if (file.Length < Mark.Length + 2 * sizeof(int) || !file.AsSpan().StartsWith(Mark)) return null;
        var rest = file.AsSpan(0, file.Length - sizeof(int));
        if (BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(rest.Length)) != Sum(rest)) return null;
        var at = Mark.Length;
        var records = new List<GameDataManager.UserData>();
        if (!TakeNumber(file, ref at, out var count)) return null;
        for (; count > 0; count--)
        {
            // The id may be null, the text of the record may not.
            if (!TakeText(file, ref at, out var id) || !TakeText(file, ref at, out var json) || json == null) return null;
            records.Add(new(id, json));
        }
        return records;
    }

    private static void Add(List<byte> bytes, int number)
    {
        Span<byte> four = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(four, number);
        bytes.AddRange(four);
    }

    private static void Add(List<byte> bytes, string? text)
    {
        var letters = text == null ? null : Encoding.UTF8.GetBytes(text);
        // The length counts UTF-8 bytes and not letters: "é" takes 2.
        Add(bytes, letters?.Length ?? NoId);
        bytes.AddRange(letters ?? []);
    }

    private static bool TakeNumber(byte[] file, ref int at, out int number)
    {
        number = 0;
        if (at > file.Length - sizeof(int)) return false;
        number = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(at));
        at += sizeof(int);
        return true;
    }

    private static bool TakeText(byte[] file, ref int at, out string? text)
    {
        text = null;
        // Compared with what is left instead of adding to the position, since a huge length could
        // overflow the sum.
        if (!TakeNumber(file, ref at, out var length) || length < NoId || length > file.Length - at) return false;
        if (length == NoId) return true;
        text = Encoding.UTF8.GetString(file, at, length);
        at += length;
        return true;
    }

    // So that a single changed letter is found, too.
    private static int Sum(ReadOnlySpan<byte> bytes)
    {
        // Each step multiplies, so order counts as well: the bytes 1, 2 give 16370, but 2, 1 give
        // 16400. Overflow just wraps, and as 31 is odd, the difference made by one byte is never
        // lost.
        var sum = 17;
        foreach (var value in bytes) sum = unchecked(sum * 31 + value);
        return sum;
    }
}
