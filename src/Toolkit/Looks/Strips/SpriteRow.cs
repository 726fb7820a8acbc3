namespace WildFive;

/// <summary>Pictures as large as the first one, side by side, by turns.</summary>
public sealed class SpriteRow(params Sprite[] turns) : View
{
    public float Width { get; init; } // world units; the last picture may reach beyond it

    public override void Draw(DrawList list)
    {
        var size = turns[0].Size;
        var low = -turns[0].Pivot * size;
        for (var i = 0; size.X > 0 && i * size.X < Width; i++)
            list.Picture(turns[i % turns.Length], Node.Matrix, new(low.X + i * size.X, low.Y, low.X + (i + 1) * size.X, low.Y + size.Y), Tint);
    }
}
