/*
 * Sets up ground, a hero and a block, then a wave of four chameleons around that block; the
 * indented lines follow the wave line they come under.
 */
namespace WildFive.Look;

/// <summary>One on each side of a block.</summary>
public sealed class ChameleonSketch : Sketch
{
    public override void Build()
    {
        Ground(from: 0, to: 22);
        Hero(PlayerType.Alex, x: 3);
        Piece("block 8 8 6 3");
        Piece("wave");
        Piece("  chameleon 11 8 back=2 ahead=2");
        Piece("  chameleon 11 4 back=2 ahead=2 side=Top");
        Piece("  chameleon 6.8 6.5 back=0.8 ahead=0.8 side=Right");
        Piece("  chameleon 15.2 6.5 back=0.8 ahead=0.8 side=Left aheadFirst");
    }
}
