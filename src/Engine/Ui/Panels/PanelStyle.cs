using System.Numerics;

namespace WildFive.Engine;

/// <summary>How a control of a panel looks. Take one and change it: <c>PanelStyle.Label with { TextSize = 30 }</c>. Lengths in pixels.</summary>
public sealed record PanelStyle
{
    public static readonly PanelStyle Label = new();
    public static readonly PanelStyle Box = new() { Back = new(0.1f, 0.1f, 0.1f, 0.8f), Padding = new(8, 5) };
    public static readonly PanelStyle Button = new() { Back = new(0.25f, 0.27f, 0.4f, 0.95f), Align = Anchor.Centre, Padding = new(10, 5) };
    public static readonly PanelStyle Chosen = Button with { Ink = Colour.Of("#FFEB04") };

    public float TextSize { get; init; } = 18;
    public Colour Ink { get; init; } = Colour.White;
    public Colour Back { get; init; } = Colour.Clear;

    /// <summary>Of a button that can be pressed; none: the same.</summary>
    public Colour? BackUnderPointer { get; init; }
    public Anchor Align { get; init; } = Anchor.Left;

    /// <summary>Between the edge and the text.</summary>
    public Vector2 Padding { get; init; } = new(4, 3);

    /// <summary>Around the edge.</summary>
    public Vector2 Margin { get; init; } = new(2, 2);

    /// <summary>Instead of what the text needs; 0: as the text needs.</summary>
    public float Width { get; init; }
    public float Height { get; init; }
    public float MinWidth { get; init; }

    /// <summary>Takes all the width there is.</summary>
    public bool Wide { get; init; }
}
