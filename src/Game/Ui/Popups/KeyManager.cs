namespace WildFive;

/// <summary>Lets only the newest screen or popup have the back key and Enter.</summary>
public static class KeyManager
{
    private static readonly List<IKeyEventListener> _listeners = [];

    static KeyManager() => World.Cleared += static () => Enabled = true;

    public static bool Enabled { get; set; } = true;
    public static bool BackPressed => Input.WentDown(KeyCode.Escape);
    public static bool EnterPressed => Input.WentDown(KeyCode.KeypadEnter) || Input.WentDown(KeyCode.Return);

    public static void AddListener(IKeyEventListener listener) => _listeners.Add(listener);
    public static void RemoveListener(IKeyEventListener listener) => _listeners.Remove(listener);

    /// <summary>Once a frame. While the scene changes, nobody hears keys, nor the pointer: they could ask for another scene, which would not come.</summary>
    public static void Update()
    {
        if (Enabled && !TransitionManager.IsRunning && _listeners.Count > 0) _listeners[^1].OnUpdateKey();
    }
}
