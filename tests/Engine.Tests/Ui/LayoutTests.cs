/*
 * Checks the places and sizes that Row, Column and Grid work out. Layout happens in world.Frame,
 * so results are read only after one.
 */
using static WildFive.Engine.Tests.Screens;

namespace WildFive.Engine.Tests;

public class LayoutTests
{
    [Fact]
    public void A_row_leaves_no_room_for_the_inactive_and_lets_a_tween_move_the_rest()
    {
        using var world = new World();
        var (first, second, last) = (Box("first", width: 100), Box("second", width: 60), Box("last", width: 80));
        var row = new Widget(size: new(200, 100)) { new Row(spacing: 20), first, second, last };
        second.Active = false;
        Canvas(row);
        world.Frame();
        for (var frame = 0; frame < 5; frame++)
        {
            last.Place += new System.Numerics.Vector2(0, 8);
            world.Frame();
        }
        // The row takes 100 + 20 + 80 = 200 and starts at -100, so the centres are -50 and 60. The
        // 5 * 8 = 40 added to Y outlasts the frames.
        Assert.Equal(new(-50, 0), first.Place);
        Assert.Equal(new(60, 40), last.Place);

        second.Active = true;
        world.Frame();
        // Now 100 + 20 + 60 + 20 + 80 = 280 is centred and sticks out at both ends: 140 - 40 =
        // 100. Laying out anew also takes back the 40 in Y.
        Assert.Equal(new(100, 0), last.Place);
    }

    [Fact]
    public void A_list_grows_with_the_grids_it_holds()
    {
        using var world = new World();
        var grid = new Widget(size: new(320, 0)) { new Grid(new(100, 50), spacing: new(10, 10)) { Fits = true } };
        for (var i = 0; i < 4; i++) grid.Add(Box($"cell {i}"));
        var title = Box("title", width: 320, height: 40);
        var list = new Widget(pivot: new(0.5f, 1)) { new Column(spacing: 5) { Fits = true }, title, grid };
        Canvas(list);
        world.Frame();

        // Three cells and two gaps fill the 320, so the fourth cell opens a second row: 50 + 10 +
        // 50 = 110.
        Assert.Equal(40 + 5 + 110, list.Size.Y);
        Assert.Equal(-20, title.LocalPosition.Y);
        Assert.Equal(new(-110, 30, 0), grid.Children[0].LocalPosition);
        Assert.Equal(new(-110, -30, 0), grid.Children[3].LocalPosition);
    }
}
