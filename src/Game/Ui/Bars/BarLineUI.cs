namespace WildFive;

/// <summary>Marks across a bar, one for each portion of the same size.</summary>
public static class BarLineUI
{
    /// <param name="totalSeed">Portions; the last one may be a part of one.</param>
    public static void CreateLine(Widget parent, float totalSeed, float lineWidth)
    {
        ClearLines(parent);
        if (totalSeed <= 0) return;
        var (width, whole) = (parent.Size.X, (int)totalSeed);
        for (var i = 1; i < whole; i++) Line(parent, lineWidth, -width / 2 + i * width / totalSeed);
        if (totalSeed > whole) Line(parent, lineWidth, width / 2 - (totalSeed - whole) / totalSeed * width);
    }

    /// <param name="posX">From the middle.</param>
    public static Widget Line(Widget parent, float lineWidth, float posX)
    {
        var line = new Widget("Line", Anchor.Centre, new(posX, 0), new(lineWidth, parent.Size.Y))
        {
            new Image(SpriteFactory.Pixel) { Tint = Colour.Black, TakesHits = false },
        };
        parent.Add(line);
        return line;
    }

    public static void ClearLines(Widget rect) => rect.DestroyChildren();
}
