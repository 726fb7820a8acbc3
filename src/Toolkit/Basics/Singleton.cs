namespace WildFive;

/// <summary>A component that lives for the whole run, one of its kind. Made when first asked for, unless a scene brings it along.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static T? _instance;

    public static T Instance
    {
        get
        {
            if (_instance.Exists()) return _instance;
            if (Scenes.Find<T>() is { } found) found.Register();
            else new Node(typeof(T).Name) { new T() }.Attach(null);
            return _instance!;
        }
    }

    public static bool Active => _instance.Exists();

    protected override void Created()
    {
        if (_instance.Exists() && _instance != this) Node.Destroy();
        else Register();
    }

    /// <summary>Once, for the one that stays.</summary>
    protected virtual void OnAwake() { }

    protected override void Destroyed()
    {
        if (_instance == this) _instance = null;
    }

    // Whoever comes first: someone who asks for it, or its own creation.
    private void Register()
    {
        if (_instance == this) return;
        _instance = (T)this;
        Node.Keep();
        OnAwake();
    }
}

/// <summary>A component of which each scene has one at most; never made by code.</summary>
public abstract class SimpleSingleton<T> : Component where T : SimpleSingleton<T>
{
    private static T? _instance;

    public static T? Instance => _instance.Exists() ? _instance : _instance = Scenes.Find<T>();

    protected override void Created()
    {
        if (_instance.Exists() && _instance != this) Node.Destroy();
        else _instance = (T)this;
    }

    protected override void Destroyed() => _instance = null; // also a second one: the next question finds the first again
}

/// <summary>Tuned values or a catalogue, reached by its type.</summary>
public abstract record SingletonAsset<T> where T : SingletonAsset<T>, IPackaged<T>
{
    public static T Instance => Assets.Get<T>();

    /// <summary>Calls back in a later frame, also when the folder has no such asset.</summary>
    public static void Preload(string path, Callback callback) => Assets.Load<T>(path, _ => callback());
}
