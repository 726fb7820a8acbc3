/*
 * Checks particle emitters by counting what is alive and by averaging the corners of what they
 * draw. An emitter is hung on a node of its own in the test's world, and time then passes through
 * world frames or by advancing the emitter directly. The atlas has to be loaded before anything is
 * drawn, which the constructor sees to; the world is disposed after every test.
 */
using System.Numerics;

namespace WildFive.Engine.Tests;

public sealed class EmitterTests : IDisposable
{
    /// <summary>
    /// Times below are measured against this life of half a second. The tests vary the spray by
    /// copies, so the shared one stays as it is.
    /// </summary>
    private static readonly Spray Puff = new(new("Panel")) { Life = 0.5f };

    private readonly World _world = new();

    public EmitterTests() => TestAtlas.Load();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_burst_of_two_counts_gives_every_count_between_them()
    {
        var emitter = Show(new(Puff with { Bursts = [new(3, 5)] }));
        var counts = new SortedSet<int>();
        for (var i = 0; i < 200; i++)
        {
            // Cleared first, so that the count holds the new burst alone. If the three counts are
            // equally likely, 200 rounds miss a given one with a chance of (2/3)^200.
            emitter.Clear();
            emitter.Stop();
            emitter.Play();
            _world.Frame();
            counts.Add(emitter.Count);
        }
        Assert.Equal([3, 4, 5], counts);
    }

    [Fact]
    public void After_a_stop_what_flies_lives_out_its_life()
    {
        var emitter = Show(new(Puff with { Rate = 20, Most = 6 }));
        var parent = new Node { new Emitter(Puff) };
        parent.Attach(null);
        emitter.Node.Attach(parent);
        // At 20 a second, 0.4 seconds would give 8, but no more than 6 may be alive.
        _world.Run(0.4f);
        Assert.Equal(6, emitter.Count);

        // Stopping the parent's emitter also stops the one on the node below it, and AnyAlive
        // looks down there too. After 0.25 seconds some have died; after 0.55 all are past their
        // life of 0.5.
        parent.Get<Emitter>()!.Stop();
        Assert.True(parent.Get<Emitter>()!.AnyAlive);
        _world.Run(0.25f);
        Assert.InRange(emitter.Count, 1, 5);
        _world.Run(0.3f);
        Assert.False(parent.Get<Emitter>()!.AnyAlive);
    }

    [Fact]
    public void It_begins_anew_whenever_its_node_is_switched_on_but_not_when_it_only_emits_on_demand()
    {
        var emitter = Show(new(Puff with { Bursts = [new(2)] }));
        _world.Run(1);
        Assert.Equal(0, emitter.Count);
        emitter.Node.Active = false;
        emitter.Node.Active = true;
        _world.Frame();
        Assert.Equal(2, emitter.Count);

        // With Emits off the burst is left out, and only the explicit call gives particles.
        var dust = Show(new(Puff with { Bursts = [new(2)] }) { Emits = false });
        _world.Frame();
        Assert.Equal(0, dust.Count);
        dust.Emit(3);
        Assert.Equal(3, dust.Count);
    }

    [Fact]
    public void In_a_pause_it_stands_and_can_still_be_advanced()
    {
        var emitter = Show(new(Puff));
        emitter.Emit(1);
        Clock.Scale = 0;
        _world.Run(1);
        Assert.Equal(1, emitter.Count);
        // Advancing by hand ignores the stopped clock, and 0.6 is more than the life of 0.5.
        emitter.Advance(0.6f);
        Assert.Equal(0, emitter.Count);
    }

    [Fact]
    public void The_other_sign_of_z_and_the_turned_angle_give_the_mirror_picture_and_so_does_a_mirrored_node()
    {
        var left = Puff with { Speed = 2, ShapePosition = new(0, 1, -3), ShapeRotation = new(150, 0, 0) };
        // An angle of 30 is 180 - 150, the same direction seen in a mirror.
        var right = left with { ShapePosition = new(0, 1, 3), ShapeRotation = new(30, 0, 0) };
        var there = MiddleOf(left);
        // Makes sure the picture is off centre: a middle at X = 0 would equal its own mirror image
        // and prove nothing below.
        Assert.True(there.X < -3 && there.Y > 1);
        Near(there * new Vector2(-1, 1), MiddleOf(right));
        Near(there * new Vector2(-1, 1), MiddleOf(left, mirrored: true));
        Near(there * new Vector2(-1, 1), MiddleOf(left with { Follows = true }, mirrored: true));

        static void Near(Vector2 expected, Vector2 actual) => Assert.InRange(Vector2.Distance(expected, actual), 0, 0.001f);
    }

    [Fact]
    public void What_was_given_off_stays_behind_unless_it_follows()
    {
        var (stays, follows) = (Show(new(Puff)), Show(new(Puff with { Follows = true })));
        foreach (var emitter in new[] { stays, follows })
        {
            emitter.Emit(1);
            emitter.Node.Position = new(5, 0, 0);
        }
        Assert.Equal(0, Middle(stays).X, 3);
        Assert.Equal(5, Middle(follows).X, 3);
    }

    private Vector2 MiddleOf(Spray spray, bool mirrored = false)
    {
        var emitter = Show(new(spray));
        // Mirrored before the emission, because what does not follow its node stays as it was
        // given off.
        if (mirrored) emitter.Node.Scale = new(-1, 1);
        emitter.Emit(1);
        _world.Run(0.3f);
        return Middle(emitter);
    }

    /// <summary>
    /// Draws this emitter alone, so others in the world do not count. The mean of a picture's
    /// corners is its centre; with nothing alive the division by zero gives NaN.
    /// </summary>
    private static Vector2 Middle(Emitter emitter)
    {
        var list = new DrawList();
        list.Begin(null);
        emitter.Draw(list);
        var sum = Vector2.Zero;
        foreach (var corner in list.Vertices) sum += new Vector2(corner.X, corner.Y);
        return sum / list.Vertices.Length;
    }

    private static Emitter Show(Emitter emitter)
    {
        new Node { emitter }.Attach(null);
        return emitter;
    }
}
