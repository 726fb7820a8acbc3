/*
 * Shows effects on a canvas in front of a dark plate while the game's clock stands at 0. Effects
 * placed with Show are laid out in rows; the trails go through Fly, which gives each its own
 * Flight component to copy and move it.
 */
using System.Numerics;

namespace WildFive.Look;

/// <summary>What menus, shops and counters show, while the game stands still.</summary>
public sealed class ScreenEffectsSketch : EffectsSketch
{
    private readonly Widget _screen = new("Screen") { new Canvas() };

    /// <summary>
    /// Puts the effects under the canvas instead of straight into the world.
    /// </summary>
    protected override Node Parent => _screen;

    public override void Build()
    {
        Add(new Node("Night") { new Plate(new(100), "#454C80") });
        Add(_screen);
        Add(new Node("Pause") { new Pause() });

        Row(2.6f);
        Show(EffectFactory.FinishProgress, 0.6f, 1.8f, 1.3f);
        Show(EffectFactory.ShopUnlockNew, 0.6f, 2, 1.3f);

        Row(2.6f);
        Show(EffectFactory.FXBuyHP, 0.7f, 2, 0.6f);
        Show(EffectFactory.FXBuyMana, 0.7f, 2, 0.6f);

        Row(3.6f);
        Show(EffectFactory.FxOpenChest, 1.2f, 4.4f, 1.5f);

        Row(3.2f);
        Show(EffectFactory.UnlockZone, 1.2f, 3.4f, 1.6f);

        Fly(EffectFactory.FXStarTrail, 3.2f);
        Fly(EffectFactory.HPTrail, 2.6f);
        Fly(EffectFactory.ManaTrail, 2);
    }

    private void Fly(Template trail, float y) => Add(new Node("Flight") { new Flight(trail, _screen, y) });

    private sealed class Pause : Component
    {
        protected override void Created() => Clock.Scale = 0;
        /// <summary>
        /// The scale is shared by the whole program, so it has to be set back when the sketch goes.
        /// </summary>
        protected override void Destroyed() => Clock.Scale = 1;
    }

    /// <summary>
    /// Only starts the movement; the copy hangs under the screen, not under this component's node.
    /// </summary>
    private sealed class Flight(Template trail, Node screen, float y) : Component
    {
        protected override void Started()
        {
            var flying = trail.Copy(screen);
            flying.Position = new Vector3(3.8f, y, 0);
            // Waits 1.9 s and flies for 0.9 s, so it arrives after 2.8 s. Without real time it
            // would never set off, as Pause has stopped the clock.
            flying.QuadBezierTo(new(9, y + 1.6f, 0), new(6.4f, y - 2, 0), 0.9f).Delayed(1.9f).InRealTime();
        }
    }
}
