namespace WildFive.Engine;

/// <summary>The keys that the game or its tools listen to. Letters and digits have the number of their character.</summary>
public enum KeyCode
{
    Space = 32, Period = 46,
    Digit0 = 48, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    A = 65, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Escape = 256, Return, Tab, Delete = 261, Right, Left, Down, Up,
    F1 = 290, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    KeypadEnter = 335, LeftShift = 340, LeftControl, LeftAlt, RightShift = 344, RightControl, RightAlt,
}
