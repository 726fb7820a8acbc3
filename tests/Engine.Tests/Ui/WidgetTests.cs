/*
 * Checks widget geometry without a World or a frame: sizes and places follow a change of the
 * parent as soon as they are read.
 */
using System.Numerics;

namespace WildFive.Engine.Tests;

public class WidgetTests
{
    [Fact]
    public void A_stretched_widget_keeps_its_distance_to_its_parents_edges()
    {
        var bar = new Widget(anchor: new(new(0, 0), new(1, 0)), size: new(-60, 90), pivot: new(0.5f, 0));
        var parent = new Widget(size: new(800, 500)) { bar };
        // The anchor spans the parent's width, so X is added to it: 800 - 60 = 740. In Y the
        // anchor has no extent, and 90 is the height itself.
        Assert.Equal(new(740, 90), bar.Size);
        Assert.Equal(new(30, 0), bar.LowerLeft);
        Assert.Equal(new(-30, 90), bar.UpperRight);

        parent.Size = new(600, 500);
        Assert.Equal(new(540, 90), bar.Size);
    }

    [Fact]
    public void What_hangs_on_a_corner_moves_when_its_parent_grows()
    {
        var close = new Widget(anchor: Anchor.TopRight, at: new(-10, -10));
        var panel = new Widget(size: new(100, 100)) { close };
        // The corner is at 50, 50 from the parent's middle, less 10 each way. At 300 by 200 it is
        // at 150, 100.
        Assert.Equal(new(40, 40, 0), close.Position);
        panel.Size = new(300, 200);
        Assert.Equal(new(140, 90, 0), close.Position);

        close.Position = default;
        Assert.Equal(new(-150, -100), close.Place);
    }

    [Fact]
    public void Writing_one_corner_leaves_the_other_where_it_is()
    {
        var widget = new Widget(size: new(100, 50), pivot: new(0, 1));
        var above = widget.UpperRight;
        widget.LowerLeft -= new Vector2(20, 5);
        Assert.Equal(above, widget.UpperRight);
        Assert.Equal(new(120, 55), widget.Size);

        var place = widget.Place;
        // Place stays with the pivot, so it is the rectangle that shifts.
        widget.Pivot = new(0.5f);
        Assert.Equal(place, widget.Place);
    }
}
