using System.Globalization;

namespace WildFive.Engine;

/// <summary>The list of all sounds, as the content build writes it.</summary>
public static class SoundIndex
{
    private static readonly Dictionary<string, (bool IsSong, TimeSpan Length)> Known = [];

    /// <summary>Without it the game plays on without sounds.</summary>
    public static void Load(string file) => Read(File.Exists(file) ? File.ReadLines(file) : []);

    internal static void Read(IEnumerable<string> lines)
    {
        Known.Clear();
        foreach (var line in lines)
            if (line.Split(' ') is [var name, var kind, var length] && float.TryParse(length, CultureInfo.InvariantCulture, out var seconds))
                Known[name] = (kind == "song", TimeSpan.FromSeconds(seconds));
    }

    internal static (bool IsSong, TimeSpan Length) Find(string name) => Known.GetValueOrDefault(name);
}
