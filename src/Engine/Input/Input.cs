using System.Numerics;

namespace WildFive.Engine;

/// <summary>Keys and pointers of this frame. The window or a script tells what happens; it counts from the next frame on.</summary>
public static class Input
{
    /// <summary>The mouse; touches count from 0.</summary>
    public const int Mouse = -1;

    private static readonly Switch[] Keys = new Switch[(int)KeyCode.RightAlt + 1];
    private static readonly List<Pointer> Known = [];

    /// <summary>Where every pointer is, the mouse first once it was seen.</summary>
    public static IReadOnlyList<Pointer> Pointers => Known;

    /// <summary>Whether the mouse or the first finger went down in this frame, anywhere.</summary>
    public static bool PrimaryPressed
    {
        get
        {
            foreach (var pointer in Known)
                if (pointer is { Id: <= 0, WentDown: true }) return true;
            return false;
        }
    }

    public static bool WentDown(KeyCode key) => Keys[(int)key].WentDown;
    public static bool WentUp(KeyCode key) => Keys[(int)key].WentUp;
    public static bool IsHeld(KeyCode key) => Keys[(int)key].IsHeld;

    public static void Press(KeyCode key) => Keys[(int)key].Press();
    public static void Release(KeyCode key) => Keys[(int)key].Release();

    /// <summary>A pointer is at this place of the window, in pixels from the upper left.</summary>
    public static void Move(int pointer, Vector2 position) => PointerOf(pointer).Next = position;
    public static void Press(int pointer) => PointerOf(pointer).Button.Press();
    public static void Release(int pointer) => PointerOf(pointer).Button.Release();

    /// <summary>The wheel of the mouse, in notches, above 0 away from the player.</summary>
    public static void Turn(float notches) => PointerOf(Mouse).NextWheel += notches;

    internal static Vector2 PositionOf(int pointer) => PointerOf(pointer).Next;

    /// <summary>The window has lost the focus: nobody tells any more when a key goes up.</summary>
    public static void ReleaseAll()
    {
        for (var key = 0; key < Keys.Length; key++) Keys[key].Release();
        foreach (var pointer in Known) pointer.Lose();
    }

    /// <summary>Something covers the game: what is pressed now is not meant for it, what goes up counts as soon as it is back.
    /// Tells whether Escape was pressed.</summary>
    internal static bool Hold()
    {
        var escaped = false;
        for (var key = 0; key < Keys.Length; key++) escaped |= Keys[key].TakePress() && key == (int)KeyCode.Escape;
        foreach (var pointer in Known)
        {
            pointer.Button.TakePress();
            pointer.NextWheel = 0;
        }
        return escaped;
    }

    internal static void BeginFrame()
    {
        for (var key = 0; key < Keys.Length; key++) Keys[key].BeginFrame();
        foreach (var pointer in Known) pointer.BeginFrame();
        for (var i = 0; i < Known.Count; i++) Known[i].TellWidgets(); // whoever hears it may bring in another pointer
    }

    internal static void Reset()
    {
        Array.Clear(Keys);
        Known.Clear();
        Pointer.DragThreshold = Pointer.UsualDragThreshold;
    }

    private static Pointer PointerOf(int id)
    {
        foreach (var pointer in Known)
            if (pointer.Id == id) return pointer;
        var first = new Pointer(id);
        Known.Add(first);
        return first;
    }

    /// <summary>A key or button. A tap shorter than a frame still goes down in one frame and up in the next.</summary>
    internal struct Switch
    {
        private bool _press, _release;

        public bool IsHeld { get; private set; }
        public bool WentDown { get; private set; }
        public bool WentUp { get; private set; }

        public void Press() => (_press, _release) = (true, false);
        public void Release() => _release = true;

        public bool TakePress()
        {
            var pressed = _press;
            _press = false;
            return pressed;
        }

        public void BeginFrame()
        {
            WentDown = _press && !IsHeld;
            WentUp = _release && IsHeld;
            if (WentDown) IsHeld = true;
            else if (WentUp) IsHeld = false;
            _press = false;
            _release &= IsHeld && !WentUp;
        }
    }
}
