/*
 * Checks how a canvas ties widget units to the camera, the window, groups and scrolling. Each test
 * makes a World first, hangs its widgets under a camera with Screens.Canvas, then taps or runs
 * frames and reads places, clicks or drawn vertices.
 */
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
        // A canvas unit is 0.01 world units at the camera's first height, so 400, 300 lies at 4,
        // 3.
        Assert.Equal(new(4, 3, 0), Rounded(counter.Position));

        camera.HalfHeight *= 2;
        camera.Node.Position = new(10, 0, 0);
        // Twice the height doubles the unit to 0.02: 400 * 0.02 + 10 = 18 and 300 * 0.02 = 6.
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
    public void A_canvas_within_another_one_fades_and_scrolls_with_it()
    {
        using var world = new World();
        var label = new Widget("label", size: new(300, 300)) { new Canvas(order: 1), new Image() };
        var list = new Widget("list", size: new(200, 200)) { new ScrollView(), new Widget("content", size: new(200, 200)) { label } };
        var page = new Widget("page") { new Group { Alpha = 0.4f }, list };
        Canvas(page);
        world.Frame();
        var picture = new DrawList();
        world.Draw(picture);
        // Only the label has an Image, so the first vertex is its own. Alpha sits in the top byte:
        // 0.4 * 255 = 102.
        Assert.Equal(102u, picture.Vertices[0].Tint >> 24);
        // The list's 200 units bound the drawing, not the label's 300: 200 * 0.01 = 2.
        Assert.Equal(2, picture.Runs[0].Clip!.Value.Width, 3);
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
        // The group's flag stops the tap but not Fire, which the button's own flag does stop.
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
