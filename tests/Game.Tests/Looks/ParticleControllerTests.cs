/*
 * Checks the controllers that emit, move, stop and remove particle sprays. Make joins an emitter
 * and a controller on one node; other tests attach a component that follows, stops or flies.
 * Nearly all expected times come from Dust, whose particles live 0.4 s: a node may go when its
 * emitter has stopped and the last particle has died.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class ParticleControllerTests : IDisposable
{
    private static readonly Spray Dust = new(Art.FxPuff) { Life = 0.4f, ShapePosition = new(0, 0, 0.5f), ShapeRotation = new(150, 0, 0), Speed = 1 };

    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Without arguments the spray has no bursts, and Emit then gives a single particle.
    /// </summary>
    private static (ParticleSystemController, Emitter) Make(params Burst[] bursts)
    {
        var (controller, emitter) = (new ParticleSystemController(), new Emitter(Dust with { Bursts = bursts }));
        new Node { emitter, controller }.Attach(null);
        return (controller, emitter);
    }

    [Fact]
    public void A_burst_has_one_particle_or_any_number_that_its_shape_allows()
    {
        var (single, one) = Make();
        single.Emit(default);
        Assert.Equal(1, one.Count);

        var sizes = new HashSet<int>();
        // Sizes are random, so many controllers are made to let each one turn up. The limits 2.4
        // and 5.6 are rounded to 2 and 6, both included.
        for (var i = 0; i < 200; i++)
        {
            var (controller, emitter) = Make(new Burst(2.4f, 5.6f));
            controller.Emit(default);
            sizes.Add(emitter.Count);
        }
        Assert.Equal([2, 3, 4, 5, 6], sizes.Order());
    }

    /// <summary>
    /// A way of 1 in steps of 0.3 gives bursts up to 0.9 and leaves 0.1 over; a way of 0.2 is too
    /// short for one. A step of 0 means a single burst at the goal.
    /// </summary>
    [Theory]
    [InlineData(1, 0.3f, 3, 0.9f)]
    [InlineData(-1, 0.3f, 3, -0.9f)]
    [InlineData(0.2f, 0.3f, 0, 0)]
    [InlineData(1, 0, 1, 1)]
    public void Dust_lies_in_even_steps_behind_a_runner(float way, float step, int bursts, float reached)
    {
        var (controller, dust) = Make();
        // The first argument is the place to reach, not a distance: the second call with the same
        // value finds just the rest of the way.
        controller.HEmit(new(way, 0, 0), step);
        Assert.Equal(bursts, dust.Count);
        Assert.Equal(reached, controller.Node.Position.X, 0.001f);
        if (step > 0) controller.HEmit(new(way, 0, 0), step); // what is left is less than a step
        Assert.Equal(bursts, dust.Count);
    }

    /// <summary>
    /// Left keeps the spray's own values. Right mirrors them: Z changes its sign and the angle
    /// becomes 180 - 150 = 30.
    /// </summary>
    [Theory]
    [InlineData(HDirection.Left, 0.5f, 150)]
    [InlineData(HDirection.Right, -0.5f, 30)]
    public void The_shape_is_drawn_for_a_body_that_looks_left(HDirection direction, float z, float angle)
    {
        var (controller, emitter) = Make();
        controller.Construct(default, default, direction, emitAtAwake: false);
        Assert.Equal((z, angle), (emitter.Spray.ShapePosition.Z, emitter.Spray.ShapeRotation.X));
    }

    [Fact]
    public void A_controller_goes_soon_after_its_last_particle()
    {
        var (controller, _) = Make();
        controller.Emit(default);
        // Destroy waits for the particles: the one emitted lives 0.4 s, so the controller is there
        // at 0.45 s and gone at 0.55 s.
        controller.Destroy();
        _world.Run(0.45f);
        Assert.True(controller.Exists());
        _world.Run(0.1f);
        Assert.False(controller.Exists());
    }

    [Fact]
    public void A_trail_outlives_what_it_follows_until_its_particles_are_gone()
    {
        var comet = new Node("Comet");
        comet.Attach(null);
        var trail = new Node { new Emitter(Dust with { Rate = 20 }), new AutoDestructTrailFX(comet) };
        trail.Attach(null);
        comet.Position = new(3, 2, 0);
        _world.Run(0.5f);
        Assert.Equal(comet.Position, trail.Position);
        comet.Destroy();
        _world.Run(0.2f);
        // Particles born just before the comet went are 0.2 s old now. After 0.6 s they have all
        // died, which also shows that no new ones were emitted.
        Assert.True(trail.Exists());
        _world.Run(0.4f);
        Assert.False(trail.Exists());
    }

    [Fact]
    public void What_stops_by_itself_emits_again_when_it_is_switched_on_again()
    {
        var (node, emitter) = (new Node(), new Emitter(Dust with { Rate = 20 }));
        node.Add(emitter);
        node.Add(new AutoStopParticleSystem(0.5f, 0.5f, onlyDeactive: true));
        node.Attach(null);
        // Emission ends after 0.5 s and the last particles die by 0.9 s, so none is left at 0.95
        // s. The node goes inactive at 0.5 + 0.5 = 1 s. The second round shows that switching it
        // on restarts both times.
        for (var time = 0; time < 2; time++)
        {
            node.Active = true;
            _world.Run(0.3f);
            Assert.NotEqual(0, emitter.Count);
            _world.Run(0.65f);
            Assert.Equal(0, emitter.Count);
            _world.Run(0.1f);
            Assert.False(node.Active);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // the hero is gone: it ends where he was
    public void Mana_flies_to_its_hero_and_ends(bool heroGoes)
    {
        var (foe, hero) = (new Node("Foe", at: new(4, 0, 0)), new Node("Hero"));
        foe.Attach(null);
        hero.Attach(null);
        var flight = new RegenManaEffect();
        var drops = new Node { new Emitter(Dust with { Rate = 40 }), flight };
        drops.Attach(null);
        flight.Construct(foe, hero, null);
        // Construct puts the drops at the foe at once, before a frame has run.
        Assert.Equal(foe.Position, drops.Position);
        _world.Run(0.45f); // in the middle of its way
        Assert.InRange(drops.Position.X, 0.5f, 4);
        if (heroGoes) hero.Destroy();
        _world.Run(0.2f);
        // The flight ends 0.9 above the hero's position. A hero destroyed on the way leaves his
        // last position as the goal.
        Assert.Equal(new Vector3(0, 0.9f, 0), drops.Position);
        _world.Run(1);
        // The node outlasts its arrival until the remaining drops have faded.
        Assert.False(drops.Exists());
    }
}
