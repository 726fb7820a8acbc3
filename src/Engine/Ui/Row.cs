/*
 * Adds up the widths of the children, takes the sum as its own width if Fits is set, then puts
 * each child after the one before.
 */
namespace WildFive.Engine;

/// <summary>Children beside each other, from left to right.</summary>
public sealed class Row(float spacing = 0) : Layout
{
    public float Spacing { get; set; } = spacing;

    private protected override int Settings => HashCode.Combine(Spacing, Align, Fits);

    private protected override void Arrange(List<Widget> children)
    {
        // Starts one gap below zero, as each child adds one: widths 10 and 20 with spacing 5 give
        // 35.
        var width = -Spacing;
        foreach (var child in children) width += child.Size.X + Spacing;
        if (Fits) Widget.Size = Widget.Size with { X = Math.Max(0, width) };

        var left = Corner(new(width, 0)).X;
        foreach (var child in children)
        {
            Put(child, left, Corner(child.Size).Y);
            left += child.Size.X + Spacing;
        }
    }
}
