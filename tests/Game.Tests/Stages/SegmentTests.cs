/*
 * Checks how the height of a floor or ceiling line is found for a place, and how the camera uses
 * such lines and the ground to frame a stage. The list tests ask a small hand-made HSegmentList2
 * directly. The camera tests build an Arena from a text, let it run or move the camera's node,
 * then read the camera's bounds.
 */
namespace WildFive.Tests;

public sealed class SegmentTests
{
    private static HSegmentList2 List(bool ceilings)
    {
        var list = new HSegmentList2 { BaseY = -1 };
        // The numbers are height, left end and right end, not sorted by place. At x 11 the lines
        // at 5 and 2 overlap: asked from y 6, the floor is 5 and the ceiling 2. BaseY, here -1, is
        // the answer between the groups, as at x 25.
        list.Construct([new(5, 10, 20), new(2, 0, 12), new(8, 15, 18), new(3, 30, 40)], ceilings);
        return list;
    }

    [Theory]
    [InlineData(5, 3, 2, 2)]      // one line alone
    [InlineData(11, 3, 2, 2)]     // where two lie over one another: the lowest ceiling, the highest floor below
    [InlineData(11, 6, 2, 5)]
    [InlineData(16, 6, 5, 5)]
    [InlineData(16, 9, -1, 8)]    // above all ceilings
    [InlineData(16, 1, 5, -1)]    // below all floors
    [InlineData(25, 6, -1, -1)]   // between two groups
    [InlineData(35, 3, 3, 3)]
    [InlineData(99, 6, -1, -1)]
    [InlineData(-9, 6, -1, -1)]
    public void The_line_at_a_place(float x, float y, float ceiling, float floor)
    {
        Assert.Equal(ceiling, List(ceilings: true).GetY(new(x, y, 0)));
        Assert.Equal(floor, List(ceilings: false).GetY(new(x, y, 0)));
    }

    [Fact]
    public void The_view_of_a_stage_never_passes_its_lines()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 60 2\nfloorline 30 1 30\nceilingline 30 14 30", width: 60);
        var camera = CameraManager.Instance!;
        foreach (var (x, bottom, top) in new[] { (10, 0.2f, 14.4f), (40, 0.9f, 12.6f) }) // a little soil is left for shakes
        {
            camera.Node.Position = new(x, 7, 0);
            // The dead bounds limit the camera's centre, so half the picture's height is taken off
            // or added to get the edge that can be seen.
            Assert.Equal(bottom, camera.DeadBoundBottom - Camera.UsualHalfHeight, 0.001f);
            Assert.Equal(top, camera.DeadBoundTop + Camera.UsualHalfHeight, 0.001f);
        }
    }

    [Fact]
    public void High_ground_leaves_more_of_the_picture_to_the_country_than_to_the_soil()
    {
        using var arena = new Arena("hero 8 8\nground 0 8 60 8", width: 60);
        arena.World.Run(1);
        var soil = arena.Hero.Node.Position.Y - CameraManager.CameraBottom;
        Assert.Equal(4 * Configs.TileHeight, soil, 0.01f);
    }

    [Theory]
    [InlineData("")]
    [InlineData("crumble 11 8 6")]
    public void Whoever_stands_above_spikes_sees_them(string way)
    {
        using var arena = new Arena($"hero 9 8\nground 0 8 11 8\nground 11 2 49 2\nspikes 11 3 20\n{way}", width: 60);
        arena.World.Run(1);
        Assert.InRange(CameraManager.CameraBottom, 2 * Configs.TileHeight, 3 * Configs.TileHeight); // it goes no lower than the ground asks for
        Assert.True(CameraManager.CameraTop > arena.Hero.Collider.Top() + arena.Hero.Config.JumpHeight - 0.3f);
    }

    [Fact]
    public void The_answer_does_not_depend_on_where_it_was_asked_before()
    {
        var list = List(ceilings: false);
        // One list is asked forwards and backwards, so a place remembered from the last question
        // would show. The ends belong to a line: x 40 still gives 3 and x 0 gives 2.
        Assert.Equal([3, -1, 2, 3, 2], new float[] { 35, 25, 5, 40, 0 }.Select(x => list.GetY(new(x, 4, 0))));
    }
}
