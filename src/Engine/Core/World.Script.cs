namespace WildFive.Engine;

// The hands of a script or a test. The same script plays without a window and in one.
public sealed partial class World
{
    /// <summary>Told after every frame: a window shows it, a test may look around.</summary>
    public event Action? Framed;

    /// <summary>Told when a script wants a picture kept under this name; without a window nobody listens.</summary>
    public event Action<string>? PictureWanted;

    public void Press(KeyCode key) => Input.Press(key);

    public void Release(KeyCode key) => Input.Release(key);

    /// <summary>Holds a key for that much time, then lets it go.</summary>
    public void Hold(KeyCode key, float seconds)
    {
        Press(key);
        Run(seconds);
        Release(key);
        Frame();
    }

    /// <summary>Frames of a sixtieth of a second until that much time has passed.</summary>
    public void Run(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * 60); frames > 0; frames--) Frame();
    }

    /// <summary>Plays on until something holds; fails, with where things stand, when it does not within that much time.</summary>
    public void RunUntil(Func<bool> holds, float atMost)
    {
        for (var frames = (int)MathF.Round(atMost * 60); frames > 0 && !holds(); frames--) Frame();
        if (!holds()) throw new TimeoutException($"Not reached within {atMost} s in scene '{Scenes.Current}': {string.Join(", ", Scenes.Roots)}.");
    }

    public void KeepPicture(string name) => PictureWanted?.Invoke(name);
}
