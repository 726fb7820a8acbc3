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
        Piece("spikes 11 1 3");
        Piece("checkpoint 1.7 3");
        Piece("chest 4.3 6");
        Piece("sign 9.3 3");
        Piece("bush 4.6 3");
        Piece("coins 7.5 4.9 1");
        Piece("coins 8.2 5.5 1");
        Piece("coins 8.8 5.8 1");
        Piece("coins 10 5.7 1");
        Piece("coins 11 5.7 1");
        Piece("gem 12.2 5.7");
        Piece("star 19 8");
        Piece("wave");
        Piece("  wolf 16.67 4 idle left");
        Piece("  bird 13 8 idle left");
    }
}
