/*
 * Lays pens out in rows of five, each 4 by 4 tiles, and writes the walls, floors and soldiers as
 * pieces of a stage. PlaceOf is the one source of places, for walls and soldiers alike.
 */
namespace WildFive.Look;

/// <summary>Every soldier of every level in a pen of his own, on patrol.</summary>
public sealed class PensSketch : Sketch
{
    private const int InARow = 5, Width = 4, Height = 4; // tiles
    private const int HeroPen = 2;

    private static readonly EnemyType[] Kinds = [EnemyType.Wolf, EnemyType.Monkey, EnemyType.Puss, EnemyType.Fox, EnemyType.CrimsonBull];

    public override void Build()
    {
        Ground(from: 0, to: 22);
        Hero(PlayerType.Alex, x: HeroPen * Width + 1);
        var soldiers = Kinds.SelectMany(static kind => Enumerable.Range(1, ConfigFactory.GetMaxLevel(kind))
            .Select(level => (Kind: kind, Level: level))).ToArray();
        // Runs one past the soldiers, because the hero takes up a pen too.
        for (var pen = 0; pen <= soldiers.Length; pen++)
        {
            var (x, y) = PlaceOf(pen);
            // The lowest row stands on the ground; rows above it need a floor of their own.
            if (y > 2) Piece($"block {x} {y} {Width} 1");
            Piece($"wall {x + Width - 1} {y + Height - 1} 1 {Height - 1}");
        }
        Piece("wave");
        for (var i = 0; i < soldiers.Length; i++)
        {
            // Skips the hero's pen: soldiers 0 and 1 keep their numbers, soldier 2 goes to pen 3.
            var (x, y) = PlaceOf(i < HeroPen ? i : i + 1);
            Piece($"  {soldiers[i].Kind.ToString().ToLowerInvariant()} {x + 1.5f} {y} level={soldiers[i].Level}");
        }
    }

    /// <summary>
    /// Gives the left edge and the floor of a pen: pen 7 is third in the second row, at (8, 6).
    /// </summary>
    private static (int X, int Y) PlaceOf(int pen) => (pen % InARow * Width, 2 + pen / InARow * Height);
}
