using System.Globalization;
using System.Text;

namespace WildFive.Engine;

/// <summary>Small values that outlive the game, by name. On disk at once; a missing one, or one of another kind, gives the caller's default.</summary>
public static class Preferences
{
    private const string File = "preferences";

    private static Dictionary<string, string> _values = [];
    private static Folder? _folder;

    private static Dictionary<string, string> Values
    {
        get
        {
            if (_folder == Folder.Data) return _values;
            _folder = Folder.Data;
            return _values = Read();
        }
    }

    public static int Get(string key, int fallback) =>
        int.TryParse(Values.GetValueOrDefault(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : fallback;
    public static float Get(string key, float fallback) =>
        float.TryParse(Values.GetValueOrDefault(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : fallback;
    public static string Get(string key, string fallback) => Values.GetValueOrDefault(key, fallback);

    public static void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));
    public static void Set(string key, float value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Set(string key, string value)
    {
        Values[key] = value;
        Write();
    }

    public static bool Has(string key) => Values.ContainsKey(key);

    public static void Delete(string key)
    {
        if (Values.Remove(key)) Write();
    }

    public static void DeleteAll()
    {
        Values.Clear();
        Write();
    }

    // A line for each: name=value, with line breaks and the like as %0A.
    private static void Write() =>
        Folder.Data.Write(File, string.Concat(Values.Select(v => $"{Uri.EscapeDataString(v.Key)}={Uri.EscapeDataString(v.Value)}\n")));

    // Damaged ones are kept aside, and those before them count.
    private static Dictionary<string, string> Read()
    {
        if (Folder.Data.Read(File) is { } bytes)
        {
            if (Parse(bytes) is { } values) return values;
            if (Folder.Data.Write(File + ".damaged", bytes)) Folder.Data.Delete(File); // out of the way, or the next save would make them the backup
            Log.Warning($"The preferences are damaged; they are kept in {Folder.Data.PathOf(File + ".damaged")}.");
        }
        return Folder.Data.Read(File + Folder.BackupEnding) is { } backup ? Parse(backup) ?? [] : [];
    }

    private static Dictionary<string, string>? Parse(byte[] bytes)
    {
        var values = new Dictionary<string, string>();
        var text = Encoding.UTF8.GetString(bytes);
        if (text.AsSpan().ContainsAnyExceptInRange('\n', '~')) return null; // all else was written as %0A
        foreach (var line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.Split('=') is not [var key, var value]) return null;
            values[Uri.UnescapeDataString(key)] = Uri.UnescapeDataString(value);
        }
        return values;
    }
}
