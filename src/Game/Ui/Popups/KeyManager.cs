namespace WildFive;

/// <summary>Lets only the newest screen or popup have the back key and Enter.</summary>
public static class KeyManager
{
    private static readonly List<IKeyEventListener> _listeners = [];
    private static IKeyEventListener? _entered; // where Enter went down

    static KeyManager() => World.Cleared += static () => (Enabled, _entered) = (true, null);

    public static bool Enabled { get; set; } = true;
    public static bool BackPressed => Input.WentDown(KeyCode.Escape);
    public static bool EnterPressed => Input.WentDown(KeyCode.KeypadEnter) || Input.WentDown(KeyCode.Return);
    private static bool EnterReleased => Input.WentUp(KeyCode.KeypadEnter) || Input.WentUp(KeyCode.Return);

    public static void AddListener(IKeyEventListener listener) => _listeners.Add(listener);
    public static void RemoveListener(IKeyEventListener listener) => _listeners.Remove(listener);

    /// <summary>Once a frame. While the scene changes, nobody hears keys, nor the pointer: they could ask for another scene, which would not come.</summary>
    public static void Update()
    {
        if (!Enabled || TransitionManager.IsRunning || _listeners.Count == 0) return;
        var newest = _listeners[^1];
        newest.OnUpdateKey();
        if (EnterPressed) _entered = newest;
        // As the key goes up: a fight below would hear the press.
        if (EnterReleased && _entered == newest && newest.WayOn is { IsClickable: true } button) button.Fire();
    }
}
