using System.Numerics;
using static WildFive.Engine.Tests.Screens;

namespace WildFive.Engine.Tests;

public class CanvasTests
{
    [Fact]
    public void A_canvas_moves_and_zooms_with_its_camera()
    {
        using var world = new World();
        var counter = Box("counter", x: 400, y: 300);
        Canvas(counter);
        var camera = Camera.Main!;
        Assert.Equal(new(4, 3, 0), Rounded(counter.Position));

        camera.HalfHeight *= 2;
        camera.Node.Position = new(10, 0, 0);
        Assert.Equal(new(18, 6, 0), Rounded(counter.Position));
        Assert.Equal(new(400, 300), counter.Place);
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1280, 1024)]
    [InlineData(2000, 500)]
    public void A_button_is_hit_where_it_is_seen_in_any_window(int width, int height)
    {
        using var world = new World();
        var clicks = 0;
        var button = Box("button", x: 600, y: -400);
        button.Add(new Button(() => clicks++));
        Canvas(button);
        Screen.Resize(width, height);
        world.Tap("button");
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_group_takes_its_buttons_out_of_use_but_code_can_fire_them()
    {
        using var world = new World();
        var clicks = 0;
        var button = new Button(() => clicks++);
        var (box, group) = (Box("button"), new Group { Interactable = false });
        box.Add(button);
        Canvas(new Widget("popup") { group, box });
        world.Tap("button");
        Assert.Equal(0, clicks);
        button.Fire();
        Assert.Equal(1, clicks);
        button.Interactable = false;
        button.Fire();
        Assert.Equal(1, clicks);
    }

    private static Vector3 Rounded(Vector3 place) => new(MathF.Round(place.X, 3), MathF.Round(place.Y, 3), MathF.Round(place.Z, 3));
}
