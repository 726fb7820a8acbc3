/*
 * Presses jump twice above flat ground, 0.3 s after letting go the first time.
 */
namespace WildFive.Look;

public sealed class JumpSketch : Sketch
{
    public override void Build()
    {
        Ground(from: 0, to: 22);
        Hero(PlayerType.Elex, x: 8);
        Press(ControlButtonType.Jump, at: 0.4f);
        Press(ControlButtonType.Jump, at: 0.8f);
    }
}
