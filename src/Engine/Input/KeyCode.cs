namespace WildFive.Engine;

/// <summary>The keys that the game or its tools listen to.</summary>
public enum KeyCode
{
    A, D, J, P, Left, Right, Space, Return, KeypadEnter, Escape, Period, F1, F5,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
}
