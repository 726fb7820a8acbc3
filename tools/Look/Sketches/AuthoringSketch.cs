/*
 * Lays out in a grid the sprites found in the public static fields of two factory classes, whether
 * a field holds one sprite or an array. Fields of other types are passed over.
 */
using System.Numerics;
using System.Reflection;

namespace WildFive.Look;

/// <summary>All pictures that the catalogues for authors hold.</summary>
public sealed class AuthoringSketch : Sketch
{
    private const int Columns = 16;
    private const float Cell = 1.15f, Drawn = 0.95f;

    private int _count;

    public override void Build()
    {
        foreach (var field in new[]
        {
            typeof(EditorFactory),
            typeof(DebugFactory),
        }.SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.Public)))
            foreach (var sprite in field.GetValue(null) switch { Sprite one => [one], Sprite[] several => several, _ => [] }) Show(sprite);
    }

    private void Show(Sprite sprite)
    {
        // The longer side becomes 0.95, so a sprite of 2 by 1 is drawn at 0.95 by 0.475.
        var size = sprite.Size * Drawn / Math.Max(sprite.Size.X, sprite.Size.Y);
        // Sixteen columns centred on 0, from -8.625 to 8.625.
        var middle = new Vector2((_count % Columns - Columns / 2 + 0.5f) * Cell, 4.7f - _count / Columns * Cell);
        var item = new MapItem();
        Add(new("Item", at: new(middle + (sprite.Pivot - new Vector2(0.5f)) * size, 0)) { new SpriteView { Size = size }, item });
        item.SetSprite(sprite);
        _count++;
    }
}
