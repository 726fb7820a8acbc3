/*
 * Checks that effects play, end and clean up after themselves, mostly by attaching one to the
 * scene and running the World past its expected end. Some tests stop the game with Clock.Scale =
 * 0, which proves that those effects run on real time. EffectManager is static and is cleared
 * after each test, before the World goes.
 */
using System.Numerics;
using System.Reflection;

namespace WildFive.Tests;

public sealed class EffectTests : IDisposable
{
    private readonly World _world = new();

    public EffectTests() => BuiltContent.Load();

    public void Dispose()
    {
        EffectManager.Destroy();
        _world.Dispose();
    }

    /// <summary>
    /// Finds the templates by reflection, private fields included, so a new effect is tested
    /// without being listed here. A field may hold one template or an array, whose null entries are
    /// dropped; other fields give nothing.
    /// </summary>
    private static IEnumerable<(string Name, Template Template)> All() =>
        from field in typeof(EffectFactory).GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        from template in field.GetValue(null) switch { Template one => [one], Template?[] several =>
            several.OfType<Template>(), _ => Enumerable.Empty<Template>() }
        select (field.Name, template);

    [Fact]
    public void Every_effect_that_passes_plays_to_its_end_and_then_goes()
    {
        foreach (var (name, template) in All())
        {
            // Without AutoDestroy an effect does not go by itself, so there would be no end to
            // wait for.
            if (template.Prototype.Get<AutoDestroy>() == null) continue;
            var effect = template.Copy();
            var begun = Clock.Now;
            _world.Frame();
            // The clips are read after the first frame and before the wait, while the effect still
            // exists.
            var clips = effect.AllBelow<ClipPlayer>().Select(static player => player.Clip).ToArray();
            Assert.True(effect.AllBelow<Emitter>().All(static emitter => emitter.Count > 0 || emitter.Spray.Rate > 0), name);
            _world.RunUntil(() => !effect.Exists(), 3);
            // The effect must have lived at least as long as its clips, give or take 0.05 seconds.
            // A player without a clip fails as well, because a comparison with null is false.
            Assert.All(clips, clip => Assert.True(clip?.Length < Clock.Now - begun + 0.05, name));
        }
    }

    [Theory]
    [InlineData(-1, 0.62f)] // the length of its clip and a step
    [InlineData(0.3f, 0.3f)]
    public void An_effect_goes_with_its_animation_and_says_so_once(float delay, float expected)
    {
        var told = 0;
        var effect = new Node { new RigView(Art.FxStarBurst), new ClipPlayer { First = "Burst" }, new AutoDestroyAnimation(delay) { Callback = _ => told++ } };
        effect.Attach(null);
        // Looks 0.05 seconds before and after the expected end: for a delay of 0.3 it must still
        // exist at 0.25 and be gone at 0.35.
        _world.Run(expected - 0.05f);
        Assert.True(effect.Exists());
        _world.Run(0.1f);
        Assert.False(effect.Exists());
        Assert.Equal(1, told);
    }

    [Fact]
    public void Without_an_animation_it_goes_at_once()
    {
        var told = 0;
        // There is no ClipPlayer to wait for, yet the callback must still come once.
        var effect = new Node { new AutoDestroyAnimation(0.01f) { Callback = _ => told++ } };
        effect.Attach(null);
        _world.Frame();
        Assert.False(effect.Exists());
        Assert.Equal(1, told);
    }

    [Theory]
    [InlineData(9.8f, false)]
    [InlineData(10.1f, true)]
    [InlineData(null, true)] // never counted
    public void The_end_of_an_attack_cuts_short_what_has_just_begun(float? age, bool stays)
    {
        // A null age means a node without a Timer. The limit lies between 9.8 and 10.1 seconds:
        // what is younger is destroyed, what is older stays.
        var attack = age == null ? new Node() : new Node { new Timer() };
        attack.Attach(null);
        _world.Run(age ?? 0);
        var effect = attack;
        // The call sets the variable it is given to null in each case, even when the node stays,
        // so a second reference is kept to look at the node afterwards.
        EffectManager.DestroyEffect(ref effect!);
        _world.Frame();
        Assert.Null(effect);
        Assert.Equal(stays, attack.Exists());
    }

    [Fact]
    public void The_dark_over_a_stage_goes_after_its_time_while_the_game_is_paused()
    {
        var camera = new Node { new Camera() };
        camera.Attach(null);
        EffectManager.ShowMapOverlay(1);
        var dark = camera.Children[0].Get<SpriteView>()!;
        _world.Run(0.5f);
        Assert.Equal(0.6f, dark.Tint.A, 0.01f);
        foreach (var halfHeight in new[] { Camera.UsualHalfHeight, 8 })
        {
            camera.Get<Camera>()!.HalfHeight = halfHeight;
            _world.Frame();
            // The overlay has to follow the camera: whatever half the height of the picture is,
            // its own height in the world must be twice that.
            Assert.Equal(2 * halfHeight, dark.Size.Y * dark.Node.WorldScale.Y, 0.01f);
        }

        // With the game stopped, another 0.7 seconds carry the overlay past its one second. If it
        // ran on game time, it would stay.
        Clock.Scale = 0;
        _world.Run(0.7f);
        Assert.False(dark.Node.Active);
    }

    [Fact]
    public void A_second_flash_is_as_white_as_the_first()
    {
        var camera = new Node { new Camera() };
        camera.Attach(null);
        // The second round would fail if the flash kept the faded tint of the first. It lasts 0.8
        // + 0.5 = 1.3 seconds, so it is still fully white at 0.7 and hidden at 1.4.
        for (var time = 0; time < 2; time++)
        {
            EffectManager.ShowMapOverlayFlash(0.8f, 0.5f);
            var flash = camera.Children[0].Get<SpriteView>()!;
            _world.Run(0.7f);
            Assert.Equal(Colour.White, flash.Tint);
            _world.Run(0.7f);
            Assert.False(flash.Node.Active);
        }
    }

    [Fact]
    public void Effects_of_a_shop_are_as_large_as_in_a_stage_and_fly_while_the_game_stands_still()
    {
        var shop = new Widget("Shop") { new Canvas() };
        shop.Attach(null);
        Clock.Scale = 0;
        var hearts = EffectFactory.FXBuyHP.Create(shop, Vector3.Zero).AllBelow<Emitter>().Last();
        // The canvas must not shrink or enlarge what is created below it, so the scale in the
        // world stays 1.
        Assert.Equal(1, hearts.Node.WorldScale.X, 0.001f);
        _world.Run(0.2f);
        Assert.True(hearts.AnyAlive);
        _world.Run(0.7f);
        Assert.False(hearts.AnyAlive);
    }

    [Fact]
    public void A_trail_points_where_it_flies()
    {
        var screen = new Widget("Screen") { new Canvas() };
        screen.Attach(null);
        var trail = EffectFactory.HPTrail.Create(screen, Vector3.Zero);
        _world.Frame();
        // The way leads equally far to the left and up, which is an angle of 135 degrees.
        trail.MoveTo(new(-3, 3, 0), 0.5f);
        _world.Run(0.3f);
        Assert.Equal(135, trail.Angle, 0.1f);
    }
}
