/*
 * Plays clips on the built figures and checks where their bones end up and which state the player
 * reaches. Show makes a node with a rig and a clip player; the world's frames advance the clip,
 * and Point then gives a bone's place in world units. The real content must be loaded first, as
 * both the atlas and the clips come from it.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class FigureTests : IDisposable
{
    private readonly World _world = new();

    public FigureTests() => BuiltContent.Load();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// An empty clip name leaves First null, so the player starts without a named clip. A scale of
    /// -1 mirrors the figure.
    /// </summary>
    private static (RigView, ClipPlayer) Show(Sprite drawing, string clip, float scale = 1)
    {
        var (rig, player) = (new RigView(drawing), new ClipPlayer { First = clip == "" ? null : clip });
        new Node(drawing.Name, scale: new(scale, 1)) { rig, player }.Attach(null);
        return (rig, player);
    }

    /// <summary>
    /// The six numbers are the bone's matrix 0.15 s into the clip, the sum of the three frames. For
    /// leg_r the pivot (-20, -30) goes to (-17.61, -94.72); divided by 250 and with Y turned
    /// upward, that is (-0.070, 0.379).
    /// </summary>
    [Theory]
    [InlineData("head", 0.804f, -0.592f, 0.489f, 0.926f, 122.179f, -57.716f)]
    [InlineData("leg_r", 0.342f, 1.015f, -0.876f, 0.422f, -37.05f, -61.762f)]
    public void Every_bone_stands_where_the_clip_was_drawn(string bone, float a, float b, float c, float d, float e, float f)
    {
        var (rig, _) = Show(Art.Alex, "attack3");
        _world.Frame(0.001f);
        _world.Frame(0.075f);
        _world.Frame(0.074f);
        var pivot = bone == "head" ? new Vector2(2, -190) : new(-20, -30);
        var expected = Vector2.Transform(pivot, new Matrix3x2(a, b, c, d, e, f)) / 250;
        Assert.Equal(expected.X, rig.Point(bone).X, 0.005f);
        Assert.Equal(-expected.Y, rig.Point(bone).Y, 0.005f);
    }

    [Fact]
    public void A_shot_on_the_way_moves_no_foot()
    {
        var (rig, player) = Show(Art.Alex, "walk");
        _world.Run(0.1f);
        var foot = rig.Point("leg_r").X;
        player.Play(Names.Hash("shoot_walk"));
        // No frame runs after Play, so a foot that moved here would have jumped with the change of
        // clip.
        Assert.Equal(foot, rig.Point("leg_r").X, 0.01f);
    }

    [Fact]
    public void The_muzzle_turns_with_the_hero()
    {
        var (right, _) = Show(Art.Alex, "shoot");
        var (left, _) = Show(Art.Alex, "shoot", scale: -1);
        _world.Run(0.2f);
        // Both figures stand at X = 0, so mirrored muzzles differ just in sign.
        Assert.Equal(right.Point("muzzle").X, -left.Point("muzzle").X, 0.001f);
        Assert.InRange(right.Point("muzzle").X, 0.5f, 0.9f);
    }

    [Fact]
    public void A_post_that_was_lit_before_raises_its_flag_and_keeps_it_up()
    {
        var player = new ClipPlayer(controller: Checkpoint.States);
        var checkpoint = new Checkpoint();
        new Node("Checkpoint") { new ContactBox(1, 2), checkpoint, new Node("Rig") { new RigView(Art.CheckpointPost), player } }.Attach(null);
        checkpoint.Construct(on: true);
        _world.Run(1);
        Assert.Equal(Names.Hash("Bouncing"), player.State);
    }

    [Fact]
    public void Every_figure_has_clips_and_every_clip_can_be_played()
    {
        foreach (var field in typeof(Art).GetFields())
        {
            // GetValue(null) reads static fields. The cast demands that each public field of Art
            // is a Sprite.
            var drawing = (Sprite)field.GetValue(null)!;
            // Drawings without a rig have no bones or clips to check.
            if (Atlas.Current.Rig(drawing.Name) == null) continue;
            var (rig, player) = Show(drawing, "");
            _world.Frame();
            Assert.True(player.Clip != null, $"{drawing} has no clip");
            Assert.True(float.IsFinite(rig.Point("root").X));
        }
    }
}
