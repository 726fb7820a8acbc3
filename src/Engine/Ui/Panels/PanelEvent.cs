using System.Numerics;

namespace WildFive.Engine;

public enum PanelEventKind
{
    /// <summary>The first pass: everybody says what he wants to show.</summary>
    Layout,

    /// <summary>The last pass: it is shown.</summary>
    Picture,

    PointerDown, PointerUp, PointerDrag, KeyDown, KeyUp,

    /// <summary>Somebody asks whether a command such as "Copy" is known here, or wants it done.</summary>
    ValidateCommand, DoCommand,

    /// <summary>Something is dragged over the window from outside, dropped, or taken away again.</summary>
    OutsideDrag, OutsideDrop, OutsideLeave,

    Used,
}

/// <summary>The one thing that a pass over all panels is about.</summary>
public sealed record PanelEvent(PanelEventKind Kind)
{
    public PanelEventKind Kind { get; private set; } = Kind;
    public KeyCode Key { get; init; }
    public bool Shift { get; init; }
    public bool Control { get; init; }
    public bool Alt { get; init; }

    /// <summary>0 left, 1 right, 2 middle.</summary>
    public int Button { get; init; }

    /// <summary>2 for a double click.</summary>
    public int Clicks { get; init; }

    /// <summary>In pixels, from the upper left.</summary>
    public Vector2 Pointer { get; init; }
    public string Command { get; init; } = "";

    public bool IsPointer => Kind is PanelEventKind.PointerDown or PanelEventKind.PointerUp or PanelEventKind.PointerDrag;

    internal PanelEvent As(PanelEventKind kind) => this with { Kind = kind };

    /// <summary>Nobody after this one shall answer it.</summary>
    public void Use()
    {
        if (Kind is not (PanelEventKind.Layout or PanelEventKind.Picture)) Kind = PanelEventKind.Used;
    }
}
