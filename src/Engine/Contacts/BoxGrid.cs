namespace WildFive.Engine;

/// <summary>A range of cells, both ends included.</summary>
internal readonly record struct Cells(int Left, int Bottom, int Right, int Top)
{
    public bool IsWithin(int columns, int rows) => Right - Left < columns && Top - Bottom < rows;
}

/// <summary>Where all boxes lie, so that only near ones are compared. The grid repeats itself over the world, so that it never grows:
/// boxes far from each other may share a cell.</summary>
internal sealed class BoxGrid
{
    private const float CellSize = 2; // world units
    private const int Columns = 128, Rows = 32; // powers of two

    private readonly List<ContactBox>[] _cells = [.. Enumerable.Range(0, Columns * Rows).Select(_ => new List<ContactBox>(ContactBox.Crowd))];
    private readonly List<ContactBox> _huge = []; // larger than the grid
    private int _query;

    public void Clear()
    {
        foreach (var boxes in _cells) boxes.Clear();
        _huge.Clear();
    }

    public void Put(ContactBox box)
    {
        var cells = CellsOf(box.Bounds);
        if (box.IsKept && cells == box.Cells) return;
        Take(box);
        (box.Cells, box.IsKept) = (cells, true);
        if (!cells.IsWithin(Columns, Rows)) _huge.Add(box);
        else
            for (var x = cells.Left; x <= cells.Right; x++)
                for (var y = cells.Bottom; y <= cells.Top; y++) CellAt(x, y).Add(box);
    }

    public void Take(ContactBox box)
    {
        if (!box.IsKept) return;
        box.IsKept = false;
        if (!box.Cells.IsWithin(Columns, Rows)) _huge.Remove(box);
        else
            for (var x = box.Cells.Left; x <= box.Cells.Right; x++)
                for (var y = box.Cells.Bottom; y <= box.Cells.Top; y++) CellAt(x, y).Remove(box);
    }

    /// <summary>Adds every box of some layers that touches an area, each once.</summary>
    public void Find(in Bounds area, float reach, int layers, List<ContactBox> into)
    {
        _query++;
        var cells = CellsOf(new(area.Left - reach, area.Bottom - reach, area.Right + reach, area.Top + reach));
        int right = Math.Min(cells.Right, cells.Left + Columns - 1), top = Math.Min(cells.Top, cells.Bottom + Rows - 1);
        Pick(_huge, area, reach, layers, into);
        for (var x = cells.Left; x <= right; x++)
            for (var y = cells.Bottom; y <= top; y++) Pick(CellAt(x, y), area, reach, layers, into);
    }

    private void Pick(List<ContactBox> boxes, in Bounds area, float reach, int layers, List<ContactBox> into)
    {
        foreach (var box in boxes)
        {
            if (box.Query == _query || !area.Touches(box.Bounds, reach) || (layers & 1 << box.Node.Layer) == 0) continue;
            box.Query = _query;
            into.Add(box);
        }
    }

    private List<ContactBox> CellAt(int x, int y) => _cells[(y & Rows - 1) * Columns + (x & Columns - 1)];

    private static Cells CellsOf(in Bounds area) => new(CellOf(area.Left), CellOf(area.Bottom), CellOf(area.Right), CellOf(area.Top));

    private static int CellOf(float place) => (int)Math.Clamp(MathF.Floor(place / CellSize), -1e8f, 1e8f);
}
