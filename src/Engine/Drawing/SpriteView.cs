using System.Numerics;

namespace WildFive.Engine;

public sealed class SpriteView(Sprite? sprite = null) : View
{
    private Vector2? _size;

    public Sprite? Sprite { get; set; } = sprite;

    /// <summary>Drawn width and height, apart from the node's scale; the sprite's own until they are set.</summary>
    public Vector2 Size
    {
        get => _size ?? Sprite?.Size ?? default;
        set => _size = value;
    }

    public Fill Fill { get; set; }

    public override void Draw(DrawList list)
    {
        if (Sprite == null) return;
        var size = Size;
        var low = -Sprite.Pivot * size;
        list.Picture(Sprite, Node.Matrix, new(low.X, low.Y, low.X + size.X, low.Y + size.Y), Tint, Fill);
    }
}
