/*
 * Drives a pointer across widgets and compares what they heard, and in which order, with an
 * expected list. A test makes a world, gives its boxes hearers that write into the shared log,
 * puts the boxes on a canvas and only then presses, drags, lifts or taps. Which hearers a box has
 * decides what can show up in the log, so an empty log only speaks for the kinds that were added.
 */
using static WildFive.Engine.Tests.Screens;

namespace WildFive.Engine.Tests;

public class PointerTests
{
    /// <summary>
    /// The test framework makes a new instance for every test, so the log starts empty.
    /// </summary>
    private readonly List<string> _log = [];

    [Fact]
    public void Sliding_onto_another_button_clicks_neither()
    {
        using var world = new World();
        var (left, right) = (Box("left", x: -100), Box("right", x: 100));
        foreach (var button in (Widget[])[left, right])
        {
            button.Add(new PressHearer(_log));
            button.Add(new ClickHearer(_log));
        }
        Canvas(left, right);
        world.Drag(Pixel(-100, 0)); // hovering says nothing
        world.Press("left");
        world.Drag(Pixel(100, 0));
        world.Lift();
        // The release goes to the button that was pressed, though the pointer is over the other
        // one by then, and neither hears a click.
        Assert.Equal(["left entered", "left pressed", "left exited", "right entered", "left released", "right exited"], _log);
    }

    [Fact]
    public void What_is_dragged_itself_is_still_clicked()
    {
        using var world = new World();
        var map = Box("map");
        map.Add(new DragHearer(_log));
        map.Add(new PressHearer(_log));
        map.Add(new ClickHearer(_log));
        Canvas(map);
        world.Press("map");
        world.Drag(Pixel(30, 0));
        world.Lift();
        // Here the pressed widget is also the one that drags, so it keeps its press: release and
        // click both come, and before the drag ends.
        Assert.Equal(["map entered", "map pressed", "map drag begun", "map dragged", "map released", "map clicked", "map drag ended", "map exited"], _log);
    }

    [Fact]
    public void A_button_in_a_list_does_not_fire_when_the_list_is_dragged()
    {
        using var world = new World();
        var (list, button) = (Box("list", width: 500, height: 500), Box("button"));
        list.Add(new DragHearer(_log));
        list.Add(button);
        button.Add(new PressHearer(_log));
        button.Add(new ClickHearer(_log));
        Canvas(list);
        world.Press("button");
        world.Drag(Pixel(8, 0)); // a shaky finger
        // At 8 the press still belongs to the button. At 30 the list takes the drag over, which
        // releases the button before the finger lifts and costs it the click.
        world.Drag(Pixel(30, 0));
        world.Lift();
        Assert.Equal(["button entered", "button pressed", "button released", "list drag begun", "list dragged", "list drag ended", "button exited"], _log);
    }

    [Fact]
    public void A_canceled_press_is_no_click()
    {
        using var world = new World();
        var button = Box("button");
        button.Add(new PressHearer(_log));
        button.Add(new ClickHearer(_log));
        Canvas(button);
        world.Press("button");
        // The lift that follows must not count as a click, yet the button still hears a release
        // after the cancel.
        Engine.Input.Pointers[0].Cancel();
        world.Lift();
        Assert.Equal(["button entered", "button pressed", "button canceled", "button released", "button exited"], _log);
    }

    [Fact]
    public void A_press_that_the_window_loses_is_no_click()
    {
        using var world = new World();
        var button = Box("button");
        button.Add(new ClickHearer(_log));
        Canvas(button);
        world.Press("button");
        // No lift follows, so the pointer has to come up through this call alone.
        Engine.Input.ReleaseAll();
        world.Frame();
        Assert.Empty(_log);
        Assert.False(Engine.Input.Pointers[0].IsDown);
    }

    [Fact]
    public void The_widget_on_top_is_hit_and_nothing_behind_it()
    {
        using var world = new World();
        var (left, wide, right) = (Box("left", x: -100), Box("wide", width: 300), Box("right", x: 100));
        foreach (var box in (Widget[])[left, wide, right]) box.Add(new ClickHearer(_log));
        right.Add(new Canvas(order: -1)); // sorted by itself, behind all others
        Canvas(left, wide, right);
        // The wide box spans -150 to 150 and so covers both others. It comes after the left one
        // and lies above it; the right one comes later still, but its own canvas puts it behind.
        // Both taps therefore reach the wide box, until index 1 lifts the left one above it.
        world.Tap("left");
        world.Tap("right");
        left.Index = 1;
        world.Tap("left");
        Assert.Equal(["wide clicked", "wide clicked", "left clicked"], _log);
    }

    [Fact]
    public void A_hit_filter_covers_only_its_own_tree()
    {
        using var world = new World();
        var (behind, popup, button) = (Box("behind", width: 400), new Widget("popups") { new Filter() }, Box("button"));
        behind.Add(new ClickHearer(_log));
        button.Add(new ClickHearer(_log));
        popup.Add(button);
        Canvas(behind, popup);
        // The filter sits on the parent of the button and still shuts the button off, so the tap
        // falls through to the box behind, which is outside that tree.
        world.Tap("button");
        popup.Get<Filter>()!.Enabled = false;
        world.Tap("button");
        Assert.Equal(["behind clicked", "button clicked"], _log);
    }

    [Fact]
    public void Bars_beside_the_picture_hear_nothing_but_a_drag_from_inside_goes_on_there()
    {
        using var world = new World();
        var map = Box("map", width: 4000);
        map.Add(new DragHearer(_log));
        map.Add(new ClickHearer(_log));
        Canvas(map);
        // That leaves a picture 1920 pixels wide, from 320 to 2240. The map is wider than that, so
        // only the edge of the picture keeps the press at 310 from it.
        Engine.Screen.Resize(2560, 1080); // 320 pixels at each side
        world.Press(new System.Numerics.Vector2(310, 540));
        Assert.Null(Engine.Input.Pointers[0].Over); // nor does the wheel turn anything
        world.Drag(new(100, 540));
        world.Lift();
        Assert.Empty(_log);

        // This press is 10 pixels inside the edge, so both moves into the bar still count as
        // drags; the lift out there brings no click.
        world.Press(new System.Numerics.Vector2(330, 540));
        world.Drag(new(200, 540));
        world.Drag(new(100, 540));
        world.Lift();
        Assert.Equal(["map drag begun", "map dragged", "map dragged", "map drag ended"], _log);
    }

    private sealed class Filter : Component, IHitFilter
    {
        public bool LetsThrough(Pointer pointer) => false;
    }
}
