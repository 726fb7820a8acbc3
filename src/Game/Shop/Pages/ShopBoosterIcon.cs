namespace WildFive;

/// <summary>A heap of boosters in an offer, with a glow behind it that is as wide as the heap.</summary>
public sealed class ShopBoosterIcon : Component
{
    public const string NumberFormat = "x{0}";

    private const float GlowEdge = 15; // units

    public void Construct(Sprite sprite, int count)
    {
        var (root, glow) = (Node.Child("IconRoot")!, (Widget)Node.Child("Glow")!);
        root.Get<Layout>()?.Settle();
        for (var i = 0; i < root.Children.Count; i++)
        {
            root.Children[i].Get<Image>()!.Sprite = sprite;
            root.Children[i].Active = root.Children.Count - i <= count;
        }
        var (first, last) = ((Widget)root.Children[0], (Widget)root.Children[^1]);
        var text = last.Below<Label>(inactive: true)!;
        text.Text = string.Format(null, NumberFormat, count);
        glow.Size = glow.Size with { X = Math.Abs(first.Place.X - first.Size.X / 2 - (last.Place.X + last.Size.X / 2)) + GlowEdge };
        root.Get<Layout>()?.Settle(); // without those that are hidden
        text.Node.LocalPosition = text.Node.LocalPosition with { X = -last.LocalPosition.X };
    }
}
