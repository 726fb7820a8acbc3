/*
 * Turns a JSON file of clips into Clip objects that are found by name. Read parses the file, and
 * the constructor walks through it once, down to the single keys. A name leads either to a clip
 * held here or to the name of another clip that stands in for it. This class only hands out that
 * other name; ClipSet looks it up, and also links UnderName to a clip.
 */
using System.Text.Json;

namespace WildFive.Engine;

/// <summary>The clips of one kind of body, as they are written.</summary>
internal sealed class ClipFile
{
    private readonly Dictionary<string, Clip> _clips = [];
    private readonly Dictionary<string, string> _borrowed = [];

    /// <summary>The figures it was made for, when it does not serve all of its kind.</summary>
    public string[] For { get; }

    private ClipFile(JsonElement file)
    {
        // Names lose their hyphens here, "a-b" becoming "ab", since ClipSet ignores case when it
        // compares them, but not hyphens.
        For = file.TryGetProperty("for", out var names) ? names.EnumerateArray().Select(n => n.GetString()!.Replace("-", "")).ToArray() : [];
        if (file.TryGetProperty("borrow", out var borrowed))
            foreach (var pair in borrowed.EnumerateObject()) _borrowed[pair.Name] = pair.Value.GetString()!;
        foreach (var clip in file.GetProperty("clips").EnumerateObject()) _clips[clip.Name] = ReadClip(clip.Name, clip.Value);
    }

    public IEnumerable<string> Names => _clips.Keys.Concat(_borrowed.Keys);

    public static ClipFile Read(string path)
    {
        // The document is disposed on return, so the constructor must keep no JsonElement, only
        // values taken out of it.
        using var text = JsonDocument.Parse(File.ReadAllBytes(path));
        return new(text.RootElement);
    }

    public Clip? Own(string name) => _clips.GetValueOrDefault(name);
    public string? Borrowed(string name) => _borrowed.GetValueOrDefault(name);

    private static Clip ReadClip(string name, JsonElement clip)
    {
        var length = clip.GetProperty("time").GetSingle();
        // Without "loop" the default element is of kind Undefined, which gives null as false does:
        // the clip stays at its end.
        var loop = clip.TryGetProperty("loop", out var l) ? l : default;
        var read = new Clip(name, length)
        {
            LoopsFrom = loop.ValueKind switch { JsonValueKind.True => 0, JsonValueKind.Number => loop.GetSingle(), _ => null },
            Events = clip.TryGetProperty("events", out var events) ? events.EnumerateArray().Select(ReadEvent).ToArray() : [],
            GroundSpeed = clip.TryGetProperty("speed", out var speed) ? speed.GetSingle() : 0,
            OnFloor = clip.TryGetProperty("floor", out var floor) && floor.GetBoolean(),
            UnderName = clip.TryGetProperty("over", out var over) ? over.GetString() : null,
        };
        // Only true makes tracks wrap; a loop from a given second does not.
        foreach (var key in clip.GetProperty("keys").EnumerateArray()) ReadKey(read, key, wraps: loop.ValueKind == JsonValueKind.True);
        return read;
    }

    private static ClipEvent ReadEvent(JsonElement moment) =>
        new(moment[0].GetSingle(), moment[1].GetString()!, moment.GetArrayLength() > 2 ? moment[2].GetInt32() : 0);

    // A bone has an array, a choice of drawings a number.
    private static void ReadKey(Clip clip, JsonElement key, bool wraps)
    {
        var time = key.GetProperty("t").GetSingle();
        var ease = key.TryGetProperty("ease", out var name) ? Enum.Parse<KeyEase>(name.GetString()!, ignoreCase: true) : KeyEase.Smooth;
        foreach (var entry in key.EnumerateObject())
        {
            if (entry.Value.ValueKind == JsonValueKind.Array)
            {
                var track = clip.Tracks.Find(t => t.Bone == entry.Name);
                if (track == null) clip.Tracks.Add(track = new(entry.Name, wraps, clip.Length));
                track.Add(time, ease, entry.Value.EnumerateArray().Select(v => v.GetSingle()).ToArray());
            }
            else if (entry.Value.ValueKind == JsonValueKind.Number && entry.Name != "t")
            {
                // For a group not met yet, Find returns a default tuple, whose Keys are null.
                var picks = clip.Picks.Find(p => p.Group == entry.Name).Keys;
                if (picks == null) clip.Picks.Add((entry.Name, picks = []));
                // NumberOf takes the last listed key whose time has come, so keys must be written
                // in order of time.
                picks.Add((time, entry.Value.GetInt32()));
            }
        }
    }
}
