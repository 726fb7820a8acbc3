namespace WildFive.Engine;

/// <summary>The clips that a figure can play: its own, those made for it, then those of its kind of body; what none of them has is borrowed.</summary>
public sealed class ClipSet
{
    private const string Ending = ".clips.json";

    private static readonly Dictionary<string, ClipSet> Known = [];
    private static Dictionary<string, ClipFile> _files = [];
    private static Atlas? _atlas;

    private readonly ClipFile[] _sources = [];
    private readonly Dictionary<string, Clip?> _clips = [];
    private Dictionary<int, ClipState>? _states;

    /// <summary>Clips made by code.</summary>
    public ClipSet(params Clip[] clips)
    {
        foreach (var clip in clips) _clips[clip.Name] = clip;
    }

    private ClipSet(ClipFile[] sources) => _sources = sources;

    /// <summary>Those of a drawing. Without content it has none.</summary>
    public static ClipSet Of(Sprite drawing)
    {
        if (_atlas != Atlas.Current) ReadFiles();
        if (Known.TryGetValue(drawing.Name, out var set)) return set;
        var rig = Atlas.Current.Rig(drawing.Name);
        var name = rig?.Mark("of") ?? drawing.Name;
        IEnumerable<ClipFile?> sources =
        [
            _files.GetValueOrDefault(name),
            .. _files.Values.Where(f => f.For.Contains(name, StringComparer.OrdinalIgnoreCase)),
            _files.GetValueOrDefault(rig?.Mark("skeleton") ?? ""),
        ];
        return Known[drawing.Name] = new(sources.OfType<ClipFile>().Distinct().ToArray());
    }

    public Clip? Find(string name) => _clips.TryGetValue(name, out var clip) ? clip : Search(name);

    /// <summary>What a figure does when nobody tells it anything.</summary>
    internal string? Usual => Find("stand") != null ? "stand" : Find("idle") != null ? "idle" : Find("Idle") != null ? "Idle" : AllNames.FirstOrDefault();

    /// <summary>A state for each clip, by the hash of its name.</summary>
    internal ClipState? StateOf(int name)
    {
        _states ??= AllNames.ToDictionary(Names.Hash, n => new ClipState(n));
        return _states.GetValueOrDefault(name);
    }

    internal bool IsEmpty => !AllNames.Any();
    public IEnumerable<string> AllNames => _clips.Where(c => c.Value != null).Select(c => c.Key).Concat(_sources.SelectMany(s => s.Names)).Distinct();

    private Clip? Search(string name)
    {
        var clip = _sources.Select(s => s.Own(name)).FirstOrDefault(c => c != null);
        if (clip == null && _sources.Select(s => s.Borrowed(name)).FirstOrDefault(b => b != null) is { } other) clip = Find(other);
        _clips[name] = clip;
        if (clip is { UnderName: { } under, Under: null }) clip.Under = Find(under);
        return clip;
    }

    private static void ReadFiles()
    {
        _atlas = Atlas.Current;
        Known.Clear();
        var clips = Path.Combine(_atlas.Folder, "Clips");
        _files = Directory.Exists(clips)
            ? Directory.EnumerateFiles(clips, "*" + Ending).Order().ToDictionary(f => Path.GetFileName(f)[..^Ending.Length], ClipFile.Read)
            : [];
    }
}
