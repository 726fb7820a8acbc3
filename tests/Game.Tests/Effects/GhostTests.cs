/*
 * Checks the two kinds of trail, one that a turning laser leaves by angle and one that a thrown
 * thing leaves by time. The copies are roots of the scene, so Shown finds them by name there, and
 * faded ones do not count because they are inactive. The laser's trail is updated by hand, the
 * other one by the frames of the World.
 */
namespace WildFive.Tests;

public sealed class GhostTests : IDisposable
{
    private static readonly Template Ghost = new(static () => new Node("Ghost") { new SpriteView(Art.FxBeam) });

    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    private static SpriteView[] Shown(string name) =>
    [
        .. Scenes.Roots.Where(root => root.Name.StartsWith(name) && root.Active).Select(static root => root.Get<SpriteView>()!),
    ];

    [Theory]
    [InlineData(25, new[] { 20f, 10 })]
    [InlineData(-25, new[] { -20f, -10 })]
    [InlineData(9, new float[0])]
    [InlineData(60, new[] { 60f, 50, 40 })] // each dimmer than the one before, until nothing is left
    public void A_turning_laser_leaves_copies_in_the_angle_that_it_swept(float turn, float[] angles)
    {
        var laser = new Node("Laser");
        laser.Attach(null);
        var trail = new LaserGhostController();
        trail.Construct(laser, null, Ghost, length: 5, angleStep: 10, startAlpha: 0.5f, alphaStep: 0.2f, fadeSpeed: 1);
        trail.Play();
        laser.LocalAngle = turn;
        trail.Update(0.02f);
        // A turn of 25 in steps of 10 leaves copies at 20 and 10. One of 60 has room for six, but
        // their alphas run 0.5, 0.3, 0.1 and then below zero, so three remain. The remainder maps
        // an angle such as 340 back to -20.
        Assert.Equal(angles, Shown("Ghost").Select(static ghost => MathF.Round(MathF.IEEERemainder(ghost.Node.LocalAngle, 360))));
        Assert.All(Shown("Ghost"), static ghost => Assert.Equal(5, ghost.Size.X));
        // At a fade speed of 1, half a second takes 0.5 from the alpha, as much as the brightest
        // copy had.
        trail.Update(0.5f);
        Assert.Empty(Shown("Ghost"));
    }

    [Fact]
    public void What_a_laser_has_left_to_sweep_counts_the_next_time_and_faded_copies_are_used_again()
    {
        var laser = new Node("Laser");
        laser.Attach(null);
        var trail = new LaserGhostController();
        trail.Construct(laser, null, Ghost, 5, 10, 0.5f, 0.2f, fadeSpeed: 1);
        trail.Play();
        // Each update turns the laser by 5, half a step, so a copy appears only at every second
        // one. The 0.6 seconds are enough to fade the copy before.
        for (var i = 1; i <= 8; i++)
        {
            laser.LocalAngle = 5 * i;
            trail.Update(0.6f);
            Assert.Equal(i % 2 == 0 ? 1 : 0, Shown("Ghost").Length);
        }
        // Four copies have been left, but the scene holds a single node, inactive ones included,
        // so it was reused.
        Assert.Single(Scenes.Roots, static root => root.Name == "Ghost");
    }

    [Fact]
    public void A_thrown_thing_drops_copies_at_a_steady_rate_until_it_is_caught()
    {
        var boomerang = new Node("Boomerang") { new SpriteView { Order = 5 } };
        boomerang.Attach(null);
        var trail = new GhostingEffect();
        boomerang.Add(trail);
        trail.Init(new(Art.BoomerangGhost, Rate: 0.15f, NumGhostSprite: 3), boomerang);
        trail.StartGhosting();
        for (var i = 0; i < 8; i++)
        {
            boomerang.Position += System.Numerics.Vector3.UnitX;
            _world.Frame(0.075f); // two of them are exactly one interval
        }
        // One copy falls at every second frame, at 2, 4, 6 and 8, and no more than three are kept.
        Assert.Equal([4, 6, 8], Shown("GhostSprite").Select(static ghost => ghost.Node.Position.X).Order()); // the fourth one took the first one's sprite
        trail.EndGhosting();
        // The end of the throw does not switch the trail off at once: it stays enabled while its
        // last copies fade, and is off 0.9 seconds later.
        _world.Run(0.3f);
        Assert.True(trail.Enabled);
        _world.Run(0.6f);
        Assert.False(trail.Enabled);
    }
}
