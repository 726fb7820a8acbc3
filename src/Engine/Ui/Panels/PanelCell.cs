using System.Numerics;

namespace WildFive.Engine;

/// <summary>A control or a group of them, as the layout pass found it.</summary>
internal sealed class PanelCell
{
    private readonly List<PanelCell> _parts = [];
    private Vector2 _size;
    private (bool X, bool Y) _stretches;
    private int _next;

    public Area Place { get; private set; }
    public bool IsRow { get; private set; }

    public void Begin(bool isRow)
    {
        _parts.Clear();
        IsRow = isRow;
        Rewind();
    }

    public void Rewind() => _next = 0;

    public void Add(PanelCell part) => _parts.Add(part);

    /// <summary>The next one in the same order as in the layout pass; null when a panel has changed in between.</summary>
    public PanelCell? Next() => _next < _parts.Count ? _parts[_next++] : null;

    public void Set(Vector2 size, bool stretchesX, bool stretchesY)
    {
        _parts.Clear();
        (_size, _stretches) = (size, (stretchesX, stretchesY));
    }

    public void Measure()
    {
        (_size, _stretches) = (Vector2.Zero, (false, false));
        foreach (var part in _parts)
        {
            _size = IsRow ? new(_size.X + part._size.X, Math.Max(_size.Y, part._size.Y)) : new(Math.Max(_size.X, part._size.X), _size.Y + part._size.Y);
            _stretches = (_stretches.X || part._stretches.X, _stretches.Y || part._stretches.Y);
        }
    }

    // What is left over goes to the parts that stretch, in equal shares.
    public void Put(Area place)
    {
        Place = place;
        var stretching = 0;
        foreach (var part in _parts)
            if (IsRow ? part._stretches.X : part._stretches.Y) stretching++;
        var share = Math.Max(0, IsRow ? place.Width - _size.X : place.Height - _size.Y) / Math.Max(1, stretching);

        float x = place.X, y = place.Y;
        foreach (var part in _parts)
        {
            var width = part._stretches.X ? IsRow ? part._size.X + share : place.Width : part._size.X;
            var height = part._stretches.Y ? IsRow ? place.Height : part._size.Y + share : part._size.Y;
            part.Put(new(x, y, width, height));
            if (IsRow) x += width;
            else y += height;
        }
    }
}
