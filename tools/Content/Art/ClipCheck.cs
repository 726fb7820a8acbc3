using System.Text.Json;
using WildFive.Engine;

namespace WildFive.Content.Art;

/// <summary>Clip files are shipped as they are, but not before the game can follow them: a slip in a name would leave a limb at rest, or everybody.</summary>
internal static class ClipCheck
{
    private const int KeyDepth = 5; // clips, a clip, its keys, one of them, what it moves

    public static IEnumerable<Fault> Of(string file, IReadOnlySet<string> bones)
    {
        var faults = new List<Fault>();
        var text = File.ReadAllBytes(file);
        var reader = new Utf8JsonReader(text);
        try
        {
            while (reader.Read())
                if (reader is { TokenType: JsonTokenType.PropertyName, CurrentDepth: KeyDepth } && FaultOf(ref reader, bones) is { } fault)
                    faults.Add(new(file, text.AsSpan(0, (int)reader.TokenStartIndex).Count((byte)'\n') + 1, fault));
        }
        catch (JsonException e)
        {
            faults.Add(new(file, (int)(e.LineNumber ?? 0) + 1, e.Message));
        }
        return faults;
    }

    private static string? FaultOf(ref Utf8JsonReader reader, IReadOnlySet<string> bones)
    {
        var name = reader.GetString()!;
        if (name == "t" || bones.Contains(name)) return null;
        if (name != "ease") return $"no figure has a part '{name}'";
        reader.Read();
        var ease = reader.TokenType == JsonTokenType.String ? reader.GetString() : "";
        return Enum.TryParse<KeyEase>(ease, ignoreCase: true, out _) ? null
            : $"unknown ease '{ease}'; there are {string.Join(", ", Enum.GetNames<KeyEase>()).ToLowerInvariant()}";
    }
}
