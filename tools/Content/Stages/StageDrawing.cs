/*
 * Prints a stage as text, area by area, under a heading with its file, line and size. Show reads
 * the file, Draw fills a grid of characters for one area, and Letter picks the character for each
 * piece.
 */
namespace WildFive.Content;

/// <summary>Draws every area of a stage in letters, a tile each: "#" ground, "=" what can be stood on, "^" what hurts, else the piece's first letter.</summary>
public static class StageDrawing
{
    public static void Show(string path, TextWriter output)
    {
        var stage = StageFile.Read(File.ReadLines(path));
        var height = stage.Stage.Get<int>("height");
        foreach (var area in stage.Areas)
        {
            output.WriteLine($"{Path.GetFileNameWithoutExtension(path)}, line {area.Number}: {area.Numbers[0]} x {height}");
            foreach (var row in Draw(area, height)) output.WriteLine($"|{new string(row)}|");
        }
    }

    private static char[][] Draw(StageLine area, int height)
    {
        var width = (int)area.Numbers[0];
        var rows = Enumerable.Range(0, height).Select(_ => Enumerable.Repeat(' ', width).ToArray()).ToArray();
        // The pieces inside waves come after those directly in the area, and a later piece
        // overwrites an earlier one on the same tile.
        foreach (var piece in area.Inside.Concat(area.Inside.SelectMany(p => p.Inside)))
        {
            if (piece.Numbers.Count < 2) continue;
            // Stages count upwards and rows downwards. A sized piece names its upper edge, any
            // other its lower: at height 12, a y of 3 gives row 9 for the first and row 8 for the
            // second, which so stands right on top.
            var (left, top) = ((int)piece.Numbers[0], piece.Kind.Sized ? height - (int)piece.Numbers[1] : height - 1 - (int)piece.Numbers[1]);
            var (across, down) = (Size(piece, 2), Size(piece, 3));
            for (var y = Math.Max(0, top); y < Math.Min(height, top + down); y++)
                for (var x = Math.Max(0, left); x < Math.Min(width, left + across); x++) rows[y][x] = Letter(piece.Kind);
        }
        return rows;
    }

    private static int Size(StageLine piece, int index) => piece.Numbers.Count > index ? Math.Max(1, (int)piece.Numbers[index]) : 1;

    /// <summary>
    /// The named kinds must come before the test for ground, or those of them that are ground would
    /// turn into "=".
    /// </summary>
    private static char Letter(PieceKind kind) => kind.Name switch
    {
        "ground" or "block" or "house" => '#',
        "spikes" or "gears" or "blades" or "laser" => '^',
        "water" => '~',
        "start" or "trigger" or "secret" => '.',
        _ when kind.IsGround => '=',
        _ => kind.IsEnemy ? char.ToUpperInvariant(kind.Name[0]) : kind.Name[0],
    };
}
