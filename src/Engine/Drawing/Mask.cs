using System.Numerics;

namespace WildFive.Engine;

/// <summary>A window for the views that are <see cref="View.OnlyInMasks"/>: they are seen where its picture is, as far as that covers.</summary>
public sealed class Mask(Sprite sprite) : Component
{
    private static readonly List<Mask> Open = [];

    /// <summary>Drawn width and height, apart from the node's scale.</summary>
    public Vector2 Size { get; set; } = sprite.Size;

    public Fill Fill { get; set; }

    internal static void DrawAll(DrawList list)
    {
        foreach (var mask in Open) mask.Draw(list);
    }

    protected override void SwitchedOn() => Open.Add(this);
    protected override void SwitchedOff() => Open.Remove(this);

    private void Draw(DrawList list)
    {
        var low = -sprite.Pivot * Size;
        list.Picture(sprite, Node.Matrix, new(low.X, low.Y, low.X + Size.X, low.Y + Size.Y), Colour.White, Fill);
    }
}
