/*
 * Watches the MeadowHero on the same node and puffs dust from two child emitters, which are
 * switched off and give out dust when Emit is called.
 */
namespace WildFive;

/// <summary>Kicked up by running feet and by a landing.</summary>
public sealed class MeadowDust : Component
{
    private const float Stride = 0.5f; // world units between two puffs

    private static readonly Spray Puff = new(Art.FxPuff)
    {
        Life = (0.3f, 0.4f), Size = (0.16f, 0.3f), Speed = (0.4f, 0.9f), Colour = Colour.Of("#FFF6E4"),
        ShapeRotation = new(150, 0, 0), Fan = 40, Brake = 4, Pull = -0.8f, Spin = 60,
        SizeOverLife = Curve.Straight((0, 0.4f), (0.2f, 1), (0.5f, 0.9f), (1, 0)),
    };

    private readonly Emitter _run = new(Puff) { Emits = false, Order = 25 };
    private readonly Emitter _landing = new(Puff with { ShapeRotation = new(90, 0, 0), Fan = 170, Area = new(0.5f, 0), Speed = (1, 2.4f), Size = (0.2f, 0.4f) }) { Emits = false, Order = 25 };
    private MeadowHero _hero = null!; // set when created
    private float _lastPuff;
    private bool _wasInAir;

    protected override void Created()
    {
        _hero = Node.Get<MeadowHero>()!;
        Node.Add(new Node("Dust") { _run });
        Node.Add(new Node("Landing") { _landing });
    }

    protected override void Frame()
    {
        // A landing shows as a change since the last frame, so compare first and remember
        // afterwards.
        if (_wasInAir && !_hero.IsInAir) _landing.Emit(8);
        _wasInAir = _hero.IsInAir;
        // Distance counts both ways from the last puff. At 0.12 units a frame the fifth frame, at
        // 0.6, is the first to pass 0.5; a long frame still gives one puff.
        if (!_hero.IsRunning || Math.Abs(Node.Position.X - _lastPuff) < Stride) return;
        _lastPuff = Node.Position.X;
        _run.Emit(1);
    }
}
