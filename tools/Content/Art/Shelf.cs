namespace WildFive.Content.Art;

/// <summary>Finds room for rectangles on a page: each goes as high up as it can.</summary>
internal sealed class Shelf(int width, int height)
{
    // The lower edge of what is placed, from left to right.
    private List<(int X, int Width, int Y)> _edge = [(0, width, 0)];

    /// <summary>How far down it is in use.</summary>
    public int Filled { get; private set; }

    /// <summary>Places all of them, or none.</summary>
    public (int X, int Y)[]? Place(IReadOnlyList<(int Width, int Height)> rectangles)
    {
        var (edge, filled) = (_edge.ToList(), Filled);
        var places = new (int, int)[rectangles.Count];
        foreach (var i in Enumerable.Range(0, rectangles.Count).OrderByDescending(i => rectangles[i].Height).ThenByDescending(i => rectangles[i].Width))
        {
            if (Place(rectangles[i].Width, rectangles[i].Height) is { } place) places[i] = place;
            else
            {
                (_edge, Filled) = (edge, filled);
                return null;
            }
        }
        return places;
    }

    private (int X, int Y)? Place(int across, int down)
    {
        var (best, bestY) = (-1, height - down + 1);
        for (var i = 0; i < _edge.Count; i++)
            if (RestAt(i, across) is { } y && y < bestY)
                (best, bestY) = (i, y);
        if (best < 0) return null;

        var x = _edge[best].X;
        Cover(best, x, across, bestY + down);
        Filled = Math.Max(Filled, bestY + down);
        return (x, bestY);
    }

    // Where a rectangle comes to rest whose left side stands at the beginning of this piece of the edge.
    private int? RestAt(int piece, int across)
    {
        var end = _edge[piece].X + across;
        if (end > width) return null;
        var y = 0;
        for (; piece < _edge.Count && _edge[piece].X < end; piece++) y = Math.Max(y, _edge[piece].Y);
        return y;
    }

    private void Cover(int piece, int x, int across, int y)
    {
        var end = x + across;
        while (piece < _edge.Count && _edge[piece].X + _edge[piece].Width <= end) _edge.RemoveAt(piece);
        if (piece < _edge.Count && _edge[piece].X < end) _edge[piece] = (end, _edge[piece].X + _edge[piece].Width - end, _edge[piece].Y);
        _edge.Insert(piece, (x, across, y));
    }
}
