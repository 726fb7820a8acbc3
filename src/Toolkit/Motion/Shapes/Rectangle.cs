using System.Numerics;

namespace WildFive;

public enum TraverseType { Horizontal, Vertical }

/// <summary>A grid of places, whole or only its outline, told row by row from the top or column by column from the left.</summary>
public sealed record Rectangle(Float2 Step, Float2 Anchor, Int2 Size, TraverseType TraverseType = TraverseType.Horizontal, bool Fill = false) : Shape
{
    public Rectangle() : this(new(Measures.TileWidth), new(0.5f), new(1)) { }

    public override int Count => Size switch
    {
        { x: <= 0 } or { y: <= 0 } => 0,
        { x: 1 } => Size.y,
        { y: 1 } => Size.x,
        _ => Fill ? Size.x * Size.y : 2 * (Size.x + Size.y) - 4,
    };

    public override Vector3 GetCenterPosition(Vector3 origin) => Count <= 1
        ? origin
        : origin + new Vector3(Step.x * (Size.x - 1) * (0.5f - Anchor.x), Step.y * (Size.y - 1) * (0.5f - Anchor.y), 0);

    public override void TraversePositions(Vector3 origin, Callback<Vector3, int> callback)
    {
        if (Count == 0 || !Enum.IsDefined(TraverseType)) return;
        var topLeft = origin + new Vector3(-Anchor.x * Step.x * (Size.x - 1), (1 - Anchor.y) * Step.y * (Size.y - 1), 0);
        var byRow = TraverseType == TraverseType.Horizontal;
        var (lines, cells) = byRow ? (Size.y, Size.x) : (Size.x, Size.y);
        for (var line = 0; line < lines; line++)
        {
            // Of the lines in the middle, the outline has only the ends.
            var whole = Fill || line == 0 || line == lines - 1;
            for (var cell = 0; cell < cells; cell += whole ? 1 : Math.Max(1, cells - 1))
            {
                var (column, row) = byRow ? (cell, line) : (line, cell);
                callback(topLeft + new Vector3(column * Step.x, -row * Step.y, 0), cell);
            }
        }
    }
}
