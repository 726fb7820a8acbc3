using System.Numerics;

namespace WildFive.Engine;

/// <summary>A picture over its widget's rectangle; without a sprite, one plain colour.</summary>
public sealed class Image : WidgetView
{
    private const float UnitsPerWorldUnit = 100;

    public Image(Sprite? sprite = null, Fill fill = Fill.Stretched)
    {
        (Sprite, Fill) = (sprite, fill);
        TakesHits = true;
    }

    public Sprite? Sprite { get; set; }
    public Fill Fill { get; set; }

    /// <summary>How much of it is shown with <see cref="Fill.Horizontal"/>, 0 to 1.</summary>
    public float Amount { get; set; } = 1;

    /// <summary>Gives the widget the size that the picture was drawn in.</summary>
    public void FitToSprite()
    {
        if (Sprite != null && Node is Widget widget) widget.Size = NaturalSize(Sprite);
    }

    /// <summary>The size that a picture was drawn in, in units of widgets.</summary>
    public static Vector2 NaturalSize(Sprite sprite) => sprite.Size * UnitsPerWorldUnit;

    protected override void Created()
    {
        if (Node is Widget { HasNoSizeOfItsOwn: true }) FitToSprite();
    }

    internal override void Draw(DrawList list, float alpha)
    {
        var tint = Tint with { A = Math.Min(1, Tint.A) * alpha };
        if (tint.A <= 0) return;
        if (Sprite == null) list.Plain(Node.Matrix, Rectangle, tint);
        else list.Picture(Sprite, Node.Matrix, Rectangle, tint, Fill, Fill == Fill.Horizontal ? Math.Clamp(Amount, 0, 1) : 1, UnitsPerWorldUnit);
    }
}
