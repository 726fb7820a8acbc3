/*
 * Checks a ScrollView by its Position, 1 at the top and 0 at the bottom, and by its content's
 * Place.Y, which grows on the way down. Fields and constructor build a list 400 high with content
 * of 1000, so the whole way is 1000 - 400 = 600. Each test moves it by code, pointer or wheel, and
 * disposes of the world itself.
 */
using static WildFive.Engine.Tests.Screens;

namespace WildFive.Engine.Tests;

public class ScrollViewTests
{
    /// <summary>
    /// xUnit makes a new instance for each test, so no place or velocity carries over.
    /// </summary>
    private readonly World _world = new();
    private readonly ScrollView _list = new();
    private readonly Widget _content = new("content", Anchor.Top, size: new(300, 1000), pivot: new(0.5f, 1)) { new Image() };

    public ScrollViewTests()
    {
        var view = new Widget("list", size: new(300, 400)) { _list, _content };
        Canvas(view);
    }

    [Fact]
    public void Its_position_runs_from_top_to_bottom_of_the_content()
    {
        using var world = _world;
        Assert.Equal(1, _list.Position);
        var changes = 0;
        _list.Changed += () => changes++;
        _list.Position = 0;
        Assert.Equal(600, _content.Place.Y);
        _list.Position = 0.25f;
        // A quarter from the bottom is three quarters of the way: 0.75 * 600 = 450.
        Assert.Equal(450, _content.Place.Y);
        Assert.Equal(2, changes);
    }

    [Fact]
    public void A_flung_list_glides_on_and_comes_back_from_beyond_its_end()
    {
        using var world = _world;
        world.Press(Pixel(0, -100));
        world.Drag(Pixel(0, 0), frames: 4);
        // The drag goes in four steps of 25; the one that starts it moves nothing, which leaves 3
        // * 25 = 75.
        Assert.Equal(75, _content.Place.Y, 0.01f); // does not jump when the drag begins
        world.Lift();
        world.Run(0.2f);
        Assert.InRange(_content.Place.Y, 150, 600);

        // Positive velocity runs toward the bottom. Unbraked, 0.15 s would cover 750 units, more
        // than the whole way.
        _list.Velocity = 5000;
        world.Run(0.15f);
        Assert.True(_list.Position < 0);
        world.Run(2);
        Assert.Equal(0, _list.Position, 0.001f);
    }

    [Theory]
    [InlineData(2000, 0)] // nobody has aimed at what rushed by
    [InlineData(100, 1)]
    public void A_press_catches_a_gliding_list(float speed, int expectedClicks)
    {
        using var world = _world;
        var clicks = 0;
        _content.Add(new Widget("button", Anchor.Fill) { new Image(), new Button(() => clicks++) });
        _list.Velocity = speed;
        world.Run(0.05f);
        var place = _content.Place.Y;
        world.Press(Pixel(0, 0));
        world.Run(0.2f);
        // The press stops the list at either speed; only the click on release depends on how fast
        // it went.
        Assert.Equal(place, _content.Place.Y, 0.01f);
        world.Lift();
        world.Run(0.1f);
        Assert.Equal(expectedClicks, clicks);
    }

    [Fact]
    public void The_wheel_moves_the_list_under_the_mouse_and_never_past_its_end()
    {
        using var world = _world;
        Input.Move(Input.Mouse, Pixel(0, 0));
        Input.Turn(-1);
        world.Frame();
        Assert.InRange(_content.Place.Y, 50, 300);
        Input.Turn(-100);
        world.Run(0.1f);
        Assert.Equal(0, _list.Position);

        Input.Turn(1);
        // The list reaches 150 to each side, so at 400 the mouse is off it by the time the frame
        // handles the turn.
        Input.Move(Input.Mouse, Pixel(400, 0));
        world.Frame();
        Assert.Equal(0, _list.Position);
    }

    [Fact]
    public void What_is_scrolled_out_of_sight_cannot_be_hit()
    {
        using var world = _world;
        var clicks = 0;
        // It starts 500 - 150 = 350 below the top of the view, inside its 400. At Position 0 it is
        // 600 higher, 250 above the view.
        var button = Box("button", y: 150);
        button.Add(new Button(() => clicks++));
        _content.Add(button);
        world.Tap("button");
        _list.Position = 0;
        world.Tap("button");
        Assert.Equal(1, clicks);
    }
}
