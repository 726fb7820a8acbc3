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
        if (EnterReleased && _entered == newest) GreenButton(((Component)newest).Node)?.Fire(); // as it goes up: a fight below would hear the press
    }

    // In every screen green leads on. What takes gems or a video shows it, and is left to the mouse.
    private static Button? GreenButton(Node screen) => screen.Parent?.Children.Skip(screen.Index) // the card of a stage has its buttons beside it
        .SelectMany(static node => node.AllBelow<Button>()).FirstOrDefault(static button => button.IsInteractable
            && button.Node.Get<Image>()?.Sprite == Art.ButtonGreen
            && !button.Node.AllBelow<Image>().Any(static icon => icon.Sprite == Art.IconVideo || icon.Sprite == Art.IconGem));
}
