namespace WildFive.Look;

/// <summary>Flex dashes at a wolf, swings him over his head and slams him into the ground.</summary>
public sealed class SmashSketch : Sketch
{
    public override void Build()
    {
        Ground(from: 0, to: 22);
        Hero(PlayerType.Flex, x: 4);
        Piece("wave");
        Piece("  wolf 10 2 idle");
        Piece("  wolf 12.5 2 idle");
        Press(ControlButtonType.Right, at: 0.1f);
        Press(ControlButtonType.Right, at: 0.25f, seconds: 0.75f);
        Press(ControlButtonType.Attack, at: 0.62f);
    }
}
