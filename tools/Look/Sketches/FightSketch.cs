namespace WildFive.Look;

/// <summary>Blows on two wolves and a bull, with their numbers.</summary>
public sealed class FightSketch : Sketch
{
    public override void Build()
    {
        Ground(from: 0, to: 22);
        Hero(PlayerType.Alex, x: 7.11f);
        Piece("wave");
        Piece("  wolf 9 2 idle");
        Piece("  wolf 9.8 2 idle");
        Piece("  crimsonbull 10.5 2 idle");
        for (var i = 0; i < 40; i++) Press(ControlButtonType.Attack, at: 0.5f + 0.18f * i);
    }
}
