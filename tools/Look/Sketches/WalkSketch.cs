namespace WildFive.Look;

/// <summary>All that a body meets on its way: a ledge, a ceiling, a wall, a moving plank, an edge. Coins bounce and come to rest.</summary>
public sealed class WalkSketch : Sketch
{
    public override void Build()
    {
        Ground(from: 0, to: 24);
        Piece("plank 8 4 3");
        Piece("block 12 6 3 2");
        Piece("ground 18 4 2 2");
        Piece("plank 24 2 3 move=Horizontal move.ahead=5 move.speed=2");
        Ground(from: 32, to: 44);
        Piece("coin 5 7 spread");
        Hero(PlayerType.Alex, x: 4);

        Press(ControlButtonType.Right, at: 0.2f, seconds: 5);
        Press(ControlButtonType.Jump, at: 0.6f);
        Press(ControlButtonType.Jump, at: 2.2f);
        Press(ControlButtonType.Jump, at: 3.4f, seconds: 0.3f);
    }
}
