using System.Numerics;
using Raylib_cs;
using WildFive.Engine;

namespace WildFive.Desktop;

/// <summary>Tells the engine what keyboard and mouse did since the last frame.</summary>
internal sealed class Controls
{
    private readonly List<KeyCode> _down = []; // keys that the player holds; a script may hold others

    private Vector2? _pressedAt; // where the mouse went down since it was last read
    private Vector2 _movedTo; // as the library heard it: not when the window moves or grows under a mouse that lies still
    private bool _focused, _mouseDown, _clicked; // down and up within one frame

    public event Action<KeyCode>? Pressed;

    /// <summary>The player has turned to another window. One that never had him is not left.</summary>
    public bool IsLeft { get; private set; }

    /// <summary>After each picture: the window library reads what has happened since the last one.</summary>
    public void Listen()
    {
        _pressedAt ??= MouseQueue.FirstPress;
        Raylib.PollInputEvents();
    }

    public void Read()
    {
        Screen.Resize(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());

        // The queue also holds taps that were shorter than a frame. Both sides number their keys alike.
        for (var key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
            if (Enum.IsDefined((KeyCode)key)) Press((KeyCode)key);
        for (var i = _down.Count - 1; i >= 0; i--)
            if (Raylib.IsKeyUp((KeyboardKey)_down[i])) Release(i);

        Input.Turn(Raylib.GetMouseWheelMove());
        if (_clicked) _clicked = false; // in this frame it goes up, at the same place; what came since waits
        else ReadMouse();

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

    private void ReadMouse()
    {
        var isDown = Raylib.IsMouseButtonDown(MouseButton.Left);
        var wentDown = _pressedAt != null || (isDown && !_mouseDown);
        var place = Raylib.GetMousePosition();
        if (_pressedAt is { } pressed) Input.Move(Input.Mouse, pressed);
        else if (place != _movedTo) Input.Move(Input.Mouse, _movedTo = place);
        if (wentDown) Input.Press(Input.Mouse);
        if (!isDown && (wentDown || _mouseDown)) Input.Release(Input.Mouse);
        (_clicked, _mouseDown, _pressedAt) = (wentDown && !isDown, isDown, null);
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
