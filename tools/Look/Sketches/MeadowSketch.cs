/*
 * Describes a whole stage in lines of text, which the base class turns into nodes. The hero gets
 * his own y of 3, because the ground under him has its top there and not at the usual 2. The wolf
 * and the bird are indented, which makes them part of the wave above them, so they must stay right
 * below it.
 */
namespace WildFive.Look;

/// <summary>The first meadow as it was drawn, to be laid over its picture.</summary>
public sealed class MeadowSketch : Sketch
{
    public override void Build()
    {
        Hero(PlayerType.Alex, x: 6.78f, y: 3);
        Piece("ground -1 3 12 3");
        Piece("ground 11 1 3 1");
        Piece("ground 14 4 9 4");
        Piece("block 3 6 3 1");
        Piece("plank 10 6 3");
        Piece("house 18 8 4 4");
        Piece("spikes 11 1.83 3");
        Piece("checkpoint 1.76 3");
        Piece("chest 4.44 6");
        Piece("sign 10 3");
        Piece("bush 4.98 3");
        Piece("coin 7.98 5.55");
        Piece("coin 8.64 6.23");
        Piece("coin 9.31 6.55");
        Piece("coin 10.48 6.45");
        Piece("coin 11.48 6.45");
        Piece("gem 12.47 6.46");
        Piece("star 19.56 8.41");
        Piece("wave");
        Piece("  wolf 16.67 4 idle");
        Piece("  bird 13 8");
    }
}
