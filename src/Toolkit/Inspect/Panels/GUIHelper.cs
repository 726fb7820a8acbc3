/*
 * Lays out controls and draws small ones, such as tabs and sections that fold, on top of Panel's
 * rows, columns and gaps. Callers hand in callbacks that draw the contents inside the layout.
 * Whether something is open, shown or chosen stays with the caller, who passes it in and gets it
 * back by ref or callback; only the time of the last tap is kept here.
 */
namespace WildFive;

/// <summary>Building blocks for a <see cref="Component.ShowPanel"/>. Lengths in pixels.</summary>
public static class GUIHelper
{
    public const float TabWidth = 200, ToggleWidth = 32, ToggleHeight = 32;

    private const float Padding = 10, Indent = 20;
    private const double DoubleTap = 0.35; // s

    private static readonly Engine.Area _hiddenSwitch = new(0, 0, 200, 200);
    private static readonly PanelStyle
        _line = PanelStyle.Box with { Height = 1, Wide = true, Padding = PanelStyle.Box.Padding with { Y = 1 }, Margin = PanelStyle.Box.Margin with { Y = 1 } },
        _boxStyle = PanelStyle.Box with { Back = new(0.1f, 0.1f, 0.1f, 0.9f) },
        _selectedTabStyle = PanelStyle.Button with { Ink = MyColor.Boundary, MinWidth = TabWidth }, _tabStyle = PanelStyle.Button with { MinWidth = TabWidth },
        _foldStyle = PanelStyle.Button with { Width = ToggleWidth, Height = ToggleHeight }, _invisible = new();

    /// <summary>
    /// Shared by the overloads without a lastTime; pass your own to keep the taps of several areas
    /// apart.
    /// </summary>
    private static double _lastTime;

    /// <summary>
    /// Forgets a first tap when the world is cleared, so that it cannot pair with one made
    /// afterwards.
    /// </summary>
    static GUIHelper() => World.Cleared += static () => _lastTime = 0;

    public static void LayoutTopLeft(Action callback) => LayoutTopLeft(Padding, Padding, callback);

    public static void LayoutTopLeft(float paddingTop, float paddingLeft, Action callback) =>
        Panel.In(new(paddingLeft, paddingTop, Screen.Size.X, Screen.Size.Y), () => LayoutHorizontal(() => Panel.Column(callback)));

    public static void LayoutTopRight(Action callback) => LayoutTopRight(Padding, Padding, callback);

    public static void LayoutTopRight(float paddingTop, float paddingRight, Action callback) => Panel.In(new(0, paddingTop, Screen.Size.X,
        Screen.Size.Y), () => Panel.Row(() =>
    {
        // Takes the free width and so pushes the column to the right edge, less paddingRight.
        Panel.Gap();
        Panel.Column(callback);
        Panel.Gap(paddingRight);
    }));

    /// <summary>Controls in a row that takes all the width.</summary>
    public static void LayoutHorizontal(Action callback) => Panel.Row(() =>
    {
        callback();
        Panel.Gap();
    });

    /// <summary>Controls below each other that take all the room.</summary>
    public static void LayoutVertical(Action callback) => LayoutHorizontal(() => Panel.Column(() =>
    {
        callback();
        Panel.Gap();
    }));

    /// <summary>Shows a panel after a double tap into the upper left corner, until somebody hides it again.</summary>
    public static void ToggleDebug(ref bool show, Action callback) => ToggleDebug(_hiddenSwitch, ref show, callback);

    public static void ToggleDebug(Engine.Area rect, ref bool show, Action callback) => ToggleDebug(rect, ref _lastTime, ref show, callback);

    /// <param name="lastTime">Of the last tap, in seconds of the day.</param>
    public static void ToggleDebug(Engine.Area rect, ref double lastTime, ref bool show, Action callback)
    {
        // The unseen button is there only while the panel is hidden, so it takes no presses from
        // an open one.
        if (!show && Panel.Button(rect, "", _invisible))
        {
            // A first tap at 100.0 s is only noted; one at 100.2 s comes 0.2 s later and shows the
            // panel. After midnight the time of day starts again at 0, so the difference to a tap
            // before it is negative and does not count.
            var time = Helper.CurrentTime().TimeOfDay.TotalSeconds;
            show = time - lastTime is >= 0 and < DoubleTap;
            lastTime = show ? 0 : time;
        }
        if (show) callback();
    }

    public static void Toggle(string label, bool value, Action<bool> changedCallback)
    {
        var isOn = Panel.Toggle(value, label);
        if (isOn != value) changedCallback(isOn);
    }

    /// <summary>Folds controls away under their label.</summary>
    public static void Toggle(string label, ref bool isShow, Action callback)
    {
        // A lambda cannot capture a ref parameter, so the state goes through a local and is
        // written back after the row.
        var isOpen = isShow;
        LayoutHorizontal(() =>
        {
            Panel.Label(label);
            if (Panel.Button(isOpen ? "^" : "v", _foldStyle)) isOpen = !isOpen;
        });
        isShow = isOpen;
        if (!isShow) return;
        LayoutHorizontal(() =>
        {
            Panel.Gap(Indent);
            Panel.Column(callback);
        });
    }

    /// <summary>A rule from side to side.</summary>
    public static void Line() => Panel.Box("", _line);

    public static void Box(Engine.Area rect) => Panel.Box(rect, _boxStyle);

    /// <summary>One of several tabs, of which <paramref name="value"/> is chosen.</summary>
    public static void Tab(string text, int tab, ref int value)
    {
        // The chosen tab is a label and cannot be pressed; only the others write their number to
        // value.
        if (tab == value) Panel.Label(text, _selectedTabStyle);
        else if (Panel.Button(text, _tabStyle)) value = tab;
    }
}
