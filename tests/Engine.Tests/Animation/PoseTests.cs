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
        clip.Picks.Add(("eye", [(0.5f, 2), (0.6f, 1)]));
        Assert.Equal(drawing, clip.NumberOf("eye", time));
    }

    [Theory]
    [InlineData(false, -4)]
    [InlineData(true, 0)]
    public void What_hangs_from_a_lying_figure_lies_along_the_floor(bool lies, float height)
    {
        using var world = new World();
        TestAtlas.Load();
        var rig = new RigView(new("Scarf"));
        new Node { rig, new ClipPlayer(new(new Clip("down", 1) { OnFloor = lies })) }.Attach(null);
        world.Frame();
        Assert.Equal(height, rig.Point("end").Y, 0.01f);
    }
}
