namespace WildFive.Engine;

public sealed class SpriteView(Sprite? sprite = null) : View
{
    public Sprite? Sprite { get; set; } = sprite;

    public override void Draw(DrawList list)
    {
        if (Sprite == null) return;
        var part = Sprite.Part;
        var unit = 1 / part.PixelsPerUnit;
        var corners = new Bounds(-part.Pivot.X * unit, (part.Pivot.Y - part.Height) * unit, (part.Width - part.Pivot.X) * unit, part.Pivot.Y * unit);
        list.Quad(part, Node.Matrix, corners, new(0, part.Height, part.Width, 0), Tint.Packed, 0);
    }
}
