namespace WildFive.Engine;

/// <summary>A scene change that was asked for; done once the new scene stands, or when another one was asked for instead.</summary>
public sealed class SceneLoad(string name)
{
    public string Name => name;
    public bool Done { get; internal set; }
}

/// <summary>A scene is a named builder of nodes. Loading one replaces all nodes but the lasting ones, at the end of the frame.</summary>
public static class Scenes
{
    internal static readonly List<Node> RootList = [];

    private static readonly Dictionary<string, Func<Node[]>> Builders = [];
    private static SceneLoad? _next;

    /// <summary>Tells the name of the scene that has just ended; nothing of it is left, nothing of the next one is there.</summary>
    public static event Action<string>? Unloaded;

    public static string Current { get; private set; } = "";
    public static IReadOnlyList<Node> Roots => RootList;

    public static void Define(string name, Func<Node[]> roots) => Builders[name] = roots;

    /// <summary>Null for a name that no scene has; then nothing changes.</summary>
    public static SceneLoad? Load(string name)
    {
        if (!Builders.ContainsKey(name)) return null;
        _next?.Done = true;
        return _next = new SceneLoad(name);
    }

    /// <summary>The first active component of a type in the scene, lasting nodes included.</summary>
    public static T? Find<T>() where T : class
    {
        foreach (var root in RootList)
            if (root.Below<T>() is { } found) return found;
        return null;
    }

    internal static bool Change()
    {
        if (_next is not { } load) return false;
        _next = null;
        for (var i = 0; i < RootList.Count;) // what is made while the old scene ends, ends with it
        {
            if (RootList[i].Lasting) i++;
            else RootList[i].Vanish();
        }
        Unloaded?.Invoke(Current);
        Current = load.Name;
        Node.HangAll(Builders[load.Name]());
        load.Done = true;
        return true;
    }

    internal static void Reset()
    {
        while (RootList.Count > 0) RootList[^1].Vanish();
        Builders.Clear();
        (Current, _next, Unloaded) = ("", null, null);
    }
}
