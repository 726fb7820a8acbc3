/*
 * Stacks children downwards from the top of their block; a fitting widget is resized first,
 * because Corner measures against its current height.
 */
namespace WildFive.Engine;

/// <summary>Children below each other, from top to bottom.</summary>
public sealed class Column(float spacing = 0) : Layout
{
    public float Spacing { get; set; } = spacing;

    private protected override int Settings => HashCode.Combine(Spacing, Align, Fits);

    private protected override void Arrange(List<Widget> children)
    {
        // Starts one gap short: heights 30 and 50 with spacing 10 give 90, not 100.
        var height = -Spacing;
        foreach (var child in children) height += child.Size.Y + Spacing;
        if (Fits) Widget.Size = Widget.Size with { Y = Math.Max(0, height) };

        var top = Corner(new(0, height)).Y + height;
        foreach (var child in children)
        {
            top -= child.Size.Y;
            Put(child, Corner(child.Size).X, top);
            top -= Spacing;
        }
    }
}
