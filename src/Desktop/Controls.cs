using Raylib_cs;
using WildFive.Engine;

namespace WildFive.Desktop;

/// <summary>Tells the engine what keyboard and mouse did since the last frame.</summary>
internal sealed class Controls
{
    private readonly List<KeyCode> _down = []; // keys that the player holds; a script may hold others

    private bool _focused, _mouseDown;

    public event Action<KeyCode>? Pressed;

    /// <summary>The player has turned to another window. One that never had him is not left.</summary>
    public bool IsLeft { get; private set; }

    public void Read()
    {
        Screen.Resize(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());

        // The queue also holds taps that were shorter than a frame. Both sides number their keys alike.
        for (var key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
            if (Enum.IsDefined((KeyCode)key)) Press((KeyCode)key);
        for (var i = _down.Count - 1; i >= 0; i--)
            if (Raylib.IsKeyUp((KeyboardKey)_down[i])) Release(i);

        Input.Move(Input.Mouse, Raylib.GetMousePosition());
        Input.Turn(Raylib.GetMouseWheelMove());
        if (Raylib.IsMouseButtonDown(MouseButton.Left) != _mouseDown)
        {
            _mouseDown = !_mouseDown;
            if (_mouseDown) Input.Press(Input.Mouse);
            else Input.Release(Input.Mouse);
        }

        // Only panels for developers know the other buttons.
        for (var button = MouseButton.Right; button <= MouseButton.Middle; button++)
        {
            if (Raylib.IsMouseButtonPressed(button)) Tell(PanelEventKind.PointerDown, button);
            else if (Raylib.IsMouseButtonDown(button) && Raylib.GetMouseDelta() != default) Tell(PanelEventKind.PointerDrag, button);
            if (Raylib.IsMouseButtonReleased(button)) Tell(PanelEventKind.PointerUp, button);
        }

        var wasFocused = _focused;
        _focused = Raylib.IsWindowFocused();
        IsLeft = !_focused && (IsLeft || wasFocused);
        if (IsLeft && wasFocused) Input.ReleaseAll();
    }

    private static void Tell(PanelEventKind kind, MouseButton button) => Panel.Send(new(kind) { Button = (int)button, Pointer = Raylib.GetMousePosition() });

    private void Press(KeyCode key)
    {
        Input.Press(key);
        _down.Add(key);
        Pressed?.Invoke(key);
    }

    private void Release(int index)
    {
        Input.Release(_down[index]);
        _down.RemoveAt(index);
    }
}
