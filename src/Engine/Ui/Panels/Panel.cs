using System.Numerics;

namespace WildFive.Engine;

/// <summary>
/// Quick panels for developers, described anew in every pass by <see cref="Component.ShowPanel"/>: first a pass for the layout,
/// then one for each thing that keyboard or pointer did, last one for the picture. A button answers true in the pass that clicked it.
/// </summary>
public static partial class Panel
{
    /// <summary>What the present pass is about.</summary>
    public static PanelEvent Event { get; private set; } = new(PanelEventKind.Layout);

    /// <summary>Whether the controls that follow can be used; true again in the next pass.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>A part of the window with controls below each other.</summary>
    public static void In(Area area, Action controls)
    {
        var cell = Group(isRow: false, controls);
        if (Event.Kind == PanelEventKind.Layout) cell?.Put(area);
    }

    public static void Row(Action controls) => Group(isRow: true, controls);
    public static void Column(Action controls) => Group(isRow: false, controls);

    /// <summary>A gap of that many pixels.</summary>
    public static void Gap(float length) => Take(new(length), false, false);

    /// <summary>Takes all the room there is and pushes what follows to the far end.</summary>
    public static void Gap() => Take(Vector2.Zero, _group!.IsRow, !_group.IsRow);

    public static void Label(string text, PanelStyle? style = null) => Paint(Take(text, style ??= PanelStyle.Label), text, style);
    public static void Box(string text = "", PanelStyle? style = null) => Paint(Take(text, style ??= PanelStyle.Box), text, style);
    public static void Box(Area area, PanelStyle? style = null) => Paint(area, "", style ?? PanelStyle.Box);

    public static bool Button(string text, PanelStyle? style = null) => Button(Take(text, style ??= PanelStyle.Button), text, style);

    public static bool Button(Area area, string text, PanelStyle style)
    {
        var control = NewControl();
        var isOver = area.Holds(Event.Pointer);
        switch (KindFor(control))
        {
            case PanelEventKind.PointerDown when Enabled && isOver && Event.Button == 0:
                _held = control;
                Event.Use();
                break;
            case PanelEventKind.PointerUp when _held == control:
                _held = 0;
                Event.Use();
                return isOver;
            case PanelEventKind.Picture:
                if (!Enabled || _held == control) style = style with { Ink = style.Ink with { A = 0.5f } };
                else if (isOver && style.BackUnderPointer is { } back) style = style with { Back = back };
                Paint(area, text, style);
                break;
        }
        return false;
    }

    /// <summary>Answers the new state.</summary>
    public static bool Toggle(bool value, string text, PanelStyle? style = null) => Button((value ? "[x] " : "[  ] ") + text, style) != value;

    /// <summary>Buttons in rows, of which one is chosen; answers its number.</summary>
    public static int Selection(int chosen, IReadOnlyList<string> texts, int perRow, PanelStyle? style = null)
    {
        style ??= PanelStyle.Button;
        for (var first = 0; first < texts.Count; first += perRow)
        {
            var start = first;
            Row(() =>
            {
                for (var i = start; i < Math.Min(start + perRow, texts.Count); i++)
                    if (Button(texts[i], i == chosen ? style with { Ink = PanelStyle.Chosen.Ink } : style)) chosen = i;
            });
        }
        return chosen;
    }

    /// <summary>A number for a control of one's own; the same one in each pass, as long as the controls before it stay the same.</summary>
    public static int NewControl() => ++_controls;

    /// <summary>What the pass is about for this control: nothing, while the pointer is held on another one.</summary>
    public static PanelEventKind KindFor(int control) => Event.IsPointer && _held != 0 && _held != control ? PanelEventKind.Used : Event.Kind;
}
