/*
 * Checks that text measures itself: a widget without a size takes its label's width, and the
 * Extent of a Lettering ignores tags and follows Room.
 */
using static WildFive.Engine.Tests.Screens;

namespace WildFive.Engine.Tests;

public class LabelTests
{
    [Fact]
    public void A_widget_without_a_size_grows_with_its_text()
    {
        using var world = new World();
        var label = new Label("12", size: 28);
        var counter = new Widget("counter") { label };
        Canvas(counter);
        var narrow = counter.Size.X;
        label.Text = "1234";
        Assert.Equal(2 * narrow, counter.Size.X, 0.01f);
    }

    [Fact]
    public void Colour_tags_take_no_room_and_long_lines_break_between_words()
    {
        var letters = new Lettering { Size = 28, Text = "Adds <color=#00ABFFFF>25</color> mana" };
        var line = letters.Extent;
        letters.Text = "Adds 25 mana";
        Assert.Equal(line, letters.Extent);

        // Seven tenths of the line hold "Adds 25" but not "mana" as well, so the break falls at
        // that space.
        letters.Room = line.X * 0.7f;
        Assert.Equal(new Lettering { Size = 28, Text = "Adds 25\nmana" }.Extent, letters.Extent);
    }
}
