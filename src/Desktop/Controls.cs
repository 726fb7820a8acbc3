using Raylib_cs;
using WildFive.Engine;

namespace WildFive.Desktop;

/// <summary>Tells the engine what keyboard and mouse did since the last frame.</summary>
internal sealed class Controls
{
    private static readonly Dictionary<KeyboardKey, KeyCode> Keys = new()
    {
        [KeyboardKey.A] = KeyCode.A, [KeyboardKey.D] = KeyCode.D, [KeyboardKey.J] = KeyCode.J, [KeyboardKey.P] = KeyCode.P,
        [KeyboardKey.Left] = KeyCode.Left, [KeyboardKey.Right] = KeyCode.Right, [KeyboardKey.Space] = KeyCode.Space,
        [KeyboardKey.Enter] = KeyCode.Return, [KeyboardKey.KpEnter] = KeyCode.KeypadEnter, [KeyboardKey.Escape] = KeyCode.Escape,
        [KeyboardKey.Period] = KeyCode.Period, [KeyboardKey.F1] = KeyCode.F1, [KeyboardKey.F5] = KeyCode.F5,
        [KeyboardKey.Zero] = KeyCode.Digit0, [KeyboardKey.One] = KeyCode.Digit1, [KeyboardKey.Two] = KeyCode.Digit2, [KeyboardKey.Three] = KeyCode.Digit3,
        [KeyboardKey.Four] = KeyCode.Digit4, [KeyboardKey.Five] = KeyCode.Digit5, [KeyboardKey.Six] = KeyCode.Digit6, [KeyboardKey.Seven] = KeyCode.Digit7,
        [KeyboardKey.Eight] = KeyCode.Digit8, [KeyboardKey.Nine] = KeyCode.Digit9,
    };

    private bool _focused, _mouseDown;

    public void Read()
    {
        Screen.Resize(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());

        // The queue also holds taps that were shorter than a frame.
        for (var key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
            if (Keys.TryGetValue((KeyboardKey)key, out var pressed)) Input.Press(pressed);
        foreach (var (key, code) in Keys)
            if (Raylib.IsKeyUp(key)) Input.Release(code);

        Input.Move(Input.Mouse, Raylib.GetMousePosition());
        if (Raylib.IsMouseButtonDown(MouseButton.Left) != _mouseDown)
        {
            _mouseDown = !_mouseDown;
            if (_mouseDown) Input.Press(Input.Mouse);
            else Input.Release(Input.Mouse);
        }

        if (_focused && !Raylib.IsWindowFocused()) Input.ReleaseAll();
        _focused = Raylib.IsWindowFocused();
    }
}
