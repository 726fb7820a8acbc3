namespace WildFive.Engine;

/// <summary>A text that stands in the world, centred on its node and scaled by it.</summary>
public sealed class TextView : View
{
    private Lettering _letters = new() { LeastOutline = 0 };

    /// <param name="size">Type size in world units, at scale 1.</param>
    public TextView(string text = "", float size = 1, Colour? outline = null) => (Text, Size, Outline) = (text, size, outline);

    public string Text
    {
        get => _letters.Text;
        set => _letters.Text = value;
    }

    public float Size
    {
        get => _letters.Size;
        set => _letters.Size = value;
    }

    public Colour? Outline
    {
        get => _letters.Outline;
        set => _letters.Outline = value;
    }

    public override void Draw(DrawList list)
    {
        if (Tint.A > 0) _letters.Draw(list, Node.Matrix, default, Tint);
    }

    internal override View Still()
    {
        var still = (TextView)base.Still();
        still._letters = _letters.Copy();
        return still;
    }
}
