/*
 * Checks two things that clips decide about a figure: which drawing a part shows at a given time,
 * and how high a point of the rig hangs after a clip marked OnFloor.
 */
namespace WildFive.Engine.Tests;

public sealed class PoseTests
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.55f, 2)]
    [InlineData(0.9f, 1)]
    public void Eyes_are_open_until_the_clip_blinks(float time, int drawing)
    {
        var clip = new Clip("stand", 1) { LoopsFrom = 0 };
        // Time 0.55 falls between the picks at 0.5 and 0.6 and gives 2; time 0 comes before both
        // and gives 1.
        clip.Picks.Add(("eye", [(0.5f, 2), (0.6f, 1)]));
        Assert.Equal(drawing, clip.NumberOf("eye", time));
    }

    [Theory]
    [InlineData("stand", "stand", -4)]
    [InlineData("down", "down", 0)]
    [InlineData("down", "fall", 0)] // thrown up again
    public void What_hangs_from_a_lying_figure_lies_along_the_floor(string first, string then, float height)
    {
        using var world = new World();
        TestAtlas.Load();
        var rig = new RigView(new("Scarf"));
        var player = new ClipPlayer(new(new Clip("stand", 1), new Clip("down", 1) { OnFloor = true }, new Clip("fall", 1) { LoopsFrom = 0 })) { First = first };
        new Node { rig, player }.Attach(null);
        world.Frame();
        rig.Point("end"); // poses it
        if (then != first) player.Play(Names.Hash(then));
        world.Frame();
        Assert.Equal(height, rig.Point("end").Y, 0.01f);
    }
}
