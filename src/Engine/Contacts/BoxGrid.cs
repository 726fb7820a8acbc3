namespace WildFive.Engine;

/// <summary>A range of cells, both ends included.</summary>
internal readonly record struct Cells(int Left, int Bottom, int Right, int Top)
{
    public long Count => ((long)Right - Left + 1) * ((long)Top - Bottom + 1);
}

/// <summary>Where all boxes lie, so that only near ones are compared.</summary>
internal sealed class BoxGrid
{
    private const float CellSize = 4; // world units
    private const int MostCells = 200; // a box over more of them is compared with everybody

    private readonly Dictionary<long, List<ContactBox>> _cells = [];
    private readonly List<ContactBox> _huge = [];
    private int _query;

    public void Clear()
    {
        _cells.Clear();
        _huge.Clear();
    }

    public void Put(ContactBox box)
    {
        var cells = CellsOf(box.Bounds);
        if (box.IsKept && cells == box.Cells) return;
        Take(box);
        (box.Cells, box.IsKept) = (cells, true);
        if (cells.Count > MostCells) _huge.Add(box);
        else
            for (var x = cells.Left; x <= cells.Right; x++)
                for (var y = cells.Bottom; y <= cells.Top; y++) CellAt(x, y).Add(box);
    }

    public void Take(ContactBox box)
    {
        if (!box.IsKept) return;
        box.IsKept = false;
        if (box.Cells.Count > MostCells) _huge.Remove(box);
        else
            for (var x = box.Cells.Left; x <= box.Cells.Right; x++)
                for (var y = box.Cells.Bottom; y <= box.Cells.Top; y++) CellAt(x, y).Remove(box);
    }

    /// <summary>Adds every box that touches an area, each once.</summary>
    public void Find(in Bounds area, float reach, List<ContactBox> into)
    {
        _query++;
        var cells = CellsOf(new(area.Left - reach, area.Bottom - reach, area.Right + reach, area.Top + reach));
        Pick(_huge, area, reach, into);
        if (cells.Count > _cells.Count)
        {
            foreach (var boxes in _cells.Values) Pick(boxes, area, reach, into);
            return;
        }
        for (var x = cells.Left; x <= cells.Right; x++)
            for (var y = cells.Bottom; y <= cells.Top; y++)
                if (_cells.TryGetValue(Key(x, y), out var boxes)) Pick(boxes, area, reach, into);
    }

    private void Pick(List<ContactBox> boxes, in Bounds area, float reach, List<ContactBox> into)
    {
        foreach (var box in boxes)
        {
            if (box.Query == _query || !area.Touches(box.Bounds, reach)) continue;
            box.Query = _query;
            into.Add(box);
        }
    }

    private List<ContactBox> CellAt(int x, int y) => _cells.TryGetValue(Key(x, y), out var boxes) ? boxes : _cells[Key(x, y)] = [];

    private static long Key(int x, int y) => (long)x << 32 | (uint)y;

    private static Cells CellsOf(in Bounds area) => new(CellOf(area.Left), CellOf(area.Bottom), CellOf(area.Right), CellOf(area.Top));

    private static int CellOf(float place) => (int)Math.Clamp(MathF.Floor(place / CellSize), -1e8f, 1e8f);
}
