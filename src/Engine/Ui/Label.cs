using System.Numerics;

namespace WildFive.Engine;

/// <summary>A text in its widget's rectangle. It may be longer than that.</summary>
public sealed class Label : WidgetView
{
    private Lettering _letters = new();
    private bool _fits;

    public Label(string text = "", float size = 34, Colour? tint = null, Colour? outline = null)
    {
        (Text, Size, Outline) = (text, size, outline);
        Tint = tint ?? Colour.White;
    }

    public string Text
    {
        get => _letters.Text;
        set
        {
            _letters.Text = value;
            if (_fits) Fit();
        }
    }

    /// <inheritdoc cref="Lettering.Size"/>
    public float Size
    {
        get => _letters.Size;
        set
        {
            _letters.Size = value;
            if (_fits) Fit();
        }
    }

    /// <inheritdoc cref="Lettering.Stroke"/>
    public float Stroke
    {
        get => _letters.Stroke;
        set => _letters.Stroke = value;
    }

    public Colour? Outline
    {
        get => _letters.Outline;
        set => _letters.Outline = value;
    }

    /// <inheritdoc cref="Lettering.Raised"/>
    public bool Raised
    {
        get => _letters.Raised;
        set => _letters.Raised = value;
    }

    /// <summary>A corner, a side or the middle of its rectangle.</summary>
    public Anchor Align
    {
        get => Anchor.At(_letters.Align.X, _letters.Align.Y);
        set => _letters.Align = value.Min;
    }

    /// <summary>Whether lines are broken between words where the rectangle ends.</summary>
    public bool Wraps { get; set; }

    /// <summary>What the text itself takes, whatever the size of its rectangle.</summary>
    public Vector2 Extent
    {
        get
        {
            _letters.Room = Wraps ? Rectangle.Width : 0;
            return _letters.Extent;
        }
    }

    internal override View Still()
    {
        var still = (Label)base.Still();
        still._letters = _letters.Copy();
        return still;
    }

    protected override void Created()
    {
        _fits = Node is Widget { HasNoSizeOfItsOwn: true };
        if (_fits) Fit();
    }

    internal override void Draw(DrawList list, float alpha)
    {
        _letters.Room = Wraps ? Rectangle.Width : 0;
        _letters.Draw(list, Node.Matrix, Rectangle, Tint with { A = Math.Min(1, Tint.A) * alpha });
    }

    private void Fit() => ((Widget)Node).Size = Extent;
}
