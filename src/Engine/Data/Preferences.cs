using System.Globalization;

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

    public static int Get(string key, int fallback) => int.TryParse(Values.GetValueOrDefault(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : fallback;
    public static float Get(string key, float fallback) => float.TryParse(Values.GetValueOrDefault(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : fallback;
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
    private static void Write() => Folder.Data.Write(File, string.Concat(Values.Select(v => $"{Uri.EscapeDataString(v.Key)}={Uri.EscapeDataString(v.Value)}\n")));

    private static Dictionary<string, string> Read()
    {
        var values = new Dictionary<string, string>();
        var text = Folder.Data.ReadText(File) ?? "";
        if (text.AsSpan().ContainsAnyExceptInRange('\n', '~')) return BeginAnew(); // all else was written as %0A
        foreach (var line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.Split('=') is [var key, var value]) values[Uri.UnescapeDataString(key)] = Uri.UnescapeDataString(value);
            else return BeginAnew();
        }
        return values;
    }

    private static Dictionary<string, string> BeginAnew()
    {
        Folder.Data.Write(File + ".damaged", Folder.Data.Read(File)!);
        Log.Warning($"The preferences are damaged and begin anew; the old ones are kept in {Folder.Data.PathOf(File + ".damaged")}.");
        return [];
    }
}
