using System.Numerics;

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

    /// <summary>The mouse goes down in the middle of a widget, named alone or by a path: "PausePopup/Resume".</summary>
    public void Press(string widget) => Press(PixelOf(widget));

    public void Press(Vector2 pixel)
    {
        Input.Move(Input.Mouse, pixel);
        Input.Press(Input.Mouse);
        Frame();
    }

    /// <summary>Moves the mouse, held or not, in that many frames.</summary>
    public void Drag(Vector2 toPixel, int frames = 1)
    {
        var from = Input.PositionOf(Input.Mouse);
        for (var frame = 1; frame <= frames; frame++)
        {
            Input.Move(Input.Mouse, Vector2.Lerp(from, toPixel, (float)frame / frames));
            Frame();
        }
    }

    public void Lift()
    {
        Input.Release(Input.Mouse);
        Frame();
    }

    public void Tap(string widget)
    {
        Press(widget);
        Lift();
    }

    /// <summary>Where the middle of a widget is seen in the window.</summary>
    public Vector2 PixelOf(string widget)
    {
        foreach (var root in Scenes.Roots)
            if (Find(root, widget) is { } found && Camera.Main is { } camera) return camera.ToPixel(found.ToWorld(found.Rectangle.Centre));
        throw new InvalidOperationException($"No widget '{widget}' is seen in scene '{Scenes.Current}'.");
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

    private static Widget? Find(Node node, string path)
    {
        if (!node.ActiveInTree) return null;
        if (node is Widget widget && $"/{node}".EndsWith($"/{path}")) return widget;
        foreach (var child in node.Children)
            if (Find(child, path) is { } found) return found;
        return null;
    }

    public void KeepPicture(string name) => PictureWanted?.Invoke(name);
}
