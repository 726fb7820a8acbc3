namespace WildFive;

/// <summary>A choice that unfolds into all there is. Only one is open at a time.</summary>
/// <param name="column">Items in a row of the open list; -1: all of them, or one when the list hangs below.</param>
/// <param name="isHorizontal">The list unfolds beside the button.</param>
public sealed class ComboBox(string label, string[] items, int column = -1, bool isHorizontal = false)
{
    private static readonly PanelStyle _listStyle = PanelStyle.Button with { BackUnderPointer = new(0.42f, 0.46f, 0.68f) };

    private static ComboBox? _open;

    private readonly int _column = column >= 0 ? column : isHorizontal ? items.Length : 1;

    static ComboBox() => World.Cleared += static () => _open = null;

    /// <param name="itemFormat">Gets the numbers from 1 on.</param>
    public ComboBox(string label, string itemFormat, int count, int column = -1, bool isHorizontal = false)
        : this(label, count, i => string.Format(itemFormat, i + 1), column, isHorizontal) { }

    public ComboBox(string label, int count, Func<int, string> func, int column = -1, bool isHorizontal = false)
        : this(label, Enumerable.Range(0, count).Select(func).ToArray(), column, isHorizontal) { }

    public static PanelStyle ListStyle => _listStyle;

    /// <summary>In every pass of a panel. Tells whether another item was chosen.</summary>
    public bool OnGUI(ref int selectedIndex)
    {
        var selected = selectedIndex;
        var closes = _open == this && Panel.Event.Kind == PanelEventKind.PointerUp; // wherever that is
        GUIHelper.LayoutHorizontal(() =>
        {
            Panel.Label(label);
            if (isHorizontal) ShowChoice(ref selected);
            else Panel.Column(() => ShowChoice(ref selected));
        });
        if (closes) _open = null;
        if (selected == selectedIndex) return false;
        selectedIndex = selected;
        return true;
    }

    private void ShowChoice(ref int selected)
    {
        if (Panel.Button(items[selected])) _open = this;
        if (_open != this) return;
        var chosen = selected;
        Panel.Column(() => chosen = Panel.Selection(chosen, items, _column, ListStyle));
        selected = chosen;
    }
}
