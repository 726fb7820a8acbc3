/*
 * Takes the column count from the widget's width and the rows from the number of children, then
 * gives each child the cell size and its place.
 */
using System.Numerics;

namespace WildFive.Engine;

/// <summary>Children of one size in rows, from the upper left; as many in a row as there is room for.</summary>
public sealed class Grid(Vector2 cell, Vector2 spacing = default) : Layout
{
    public Vector2 Cell { get; set; } = cell;
    public Vector2 Spacing { get; set; } = spacing;

    private protected override int Settings => HashCode.Combine(Cell, Spacing, Align, Fits);

    private protected override void Arrange(List<Widget> children)
    {
        var step = Cell + Spacing;
        // The 0.01 absorbs rounding when cells fit exactly: width 320, cell 100, spacing 10 give
        // 330.01 / 110, so 3.
        var columns = Math.Max(1, (int)((Widget.Size.X + Spacing.X + 0.01f) / step.X));
        var rows = (children.Count + columns - 1) / columns;
        var content = new Vector2(Math.Min(columns, children.Count), rows) * step - Spacing;
        if (Fits) Widget.Size = Widget.Size with { Y = Math.Max(0, content.Y) };

        var corner = Corner(content);
        for (var i = 0; i < children.Count; i++)
        {
            children[i].Size = Cell;
            // Y points up, so later rows subtract; with 3 columns, child 4 gets column 1, row 1.
            Put(children[i], corner.X + i % columns * step.X, corner.Y + content.Y - Cell.Y - i / columns * step.Y);
        }
    }
}
