using System.Numerics;

namespace WildFive;

/// <summary>Lines that lie over one another, by height: ceilings from the lowest up, floors from the highest down.</summary>
public sealed class HSegmentGroup(bool isAscending)
{
    private readonly List<HSegmentElement> _segments = [];

    public float X1 { get; private set; } = float.MaxValue;
    public float X2 { get; private set; } = float.MinValue;

    public void Add(HSegmentElement segment)
    {
        (X1, X2) = (Math.Min(X1, segment.X1), Math.Max(X2, segment.X2));
        _segments.Insert(segment, (a, b) => isAscending ? a.Y.CompareTo(b.Y) : b.Y.CompareTo(a.Y));
    }

    /// <summary>The lowest ceiling there is over the place, or the highest floor at or below it.</summary>
    public float GetY(Vector3 position, float defaultY)
    {
        if (isAscending && position.Y > _segments[^1].Y) return defaultY;
        foreach (var segment in _segments)
            if (segment.Contains(position.X) && (isAscending || segment.Y <= position.Y)) return segment.Y;
        return defaultY;
    }

    public void Draw(Colour colour) => _segments.ForEach(segment => segment.Draw(colour));
}

/// <summary>The height of the lines at a place. It remembers where it was asked last, for the camera moves little in a step.</summary>
public sealed class HSegmentList2
{
    private readonly List<HSegmentGroup> _groups = []; // from left to right, never over one another
    private int _current;

    public float BaseY { get; set; }

    public void Construct(List<HSegmentElement> segments, bool ascending)
    {
        HSegmentGroup? group = null;
        foreach (var segment in segments.OrderBy(s => s.X1))
        {
            if (group == null || segment.X1 > group.X2) Add(group = new(ascending));
            group.Add(segment);
        }
    }

    public void Add(HSegmentGroup group) => _groups.Add(group);

    public float GetY(Vector3 position)
    {
        if (_groups.Count == 0) return BaseY;
        while (position.X < _groups[_current].X1)
        {
            if (_current == 0 || _groups[_current - 1].X2 < position.X) return BaseY;
            _current--;
        }
        while (position.X > _groups[_current].X2)
        {
            if (_current == _groups.Count - 1 || position.X < _groups[_current + 1].X1) return BaseY;
            _current++;
        }
        return _groups[_current].GetY(position, BaseY);
    }

    public void Traverse(Callback<HSegmentGroup> callback) => _groups.ForEach(group => callback(group));

    /// <summary>For developers: also what holds where there is no line.</summary>
    public void Draw(Colour colour)
    {
        const float far = 100;
        GizmosHelper.DrawHLine(BaseY, -far, far, colour);
        Traverse(group => group.Draw(colour));
    }
}

/// <summary>Single lines that never lie over one another, in the order they were added: from left to right.</summary>
public sealed class HSegmentList
{
    private readonly List<HSegmentElement> _segments = [];
    private int _current;

    public float BaseY { get; set; }

    public void Add(HSegmentElement segment) => _segments.Add(segment);

    public float GetY(float x)
    {
        while (_current > 0 && x < _segments[_current].X1) _current--;
        while (_current < _segments.Count - 1 && x > _segments[_current].X2) _current++;
        return _segments.Get(_current) is { } segment && segment.Contains(x) ? segment.Y : BaseY;
    }

    public void Traverse(Callback<HSegmentElement> callback) => _segments.ForEach(segment => callback(segment));
    public void Draw(Colour colour) => Traverse(segment => segment.Draw(colour));
}
