using System.Numerics;

namespace WildFive.Engine;

/// <summary>The box by which a node touches others and is found by queries. Size and offset are in the node's own units.</summary>
public sealed class ContactBox(float width, float height, float x = 0, float y = 0) : Component
{
    /// <summary>Lists with room for a crowd in one place don't grow in the middle of a fight.</summary>
    internal const int Crowd = 8;

    private static int _made;

    private Vector2 _size = new(width, height), _offset = new(x, y);
    private Bounds _bounds;
    private int _placeStamp = -1;

    internal readonly int Age = ++_made;
    internal readonly List<Contact> Contacts = new(Crowd);
    internal Cells Cells; // where the grid keeps it
    internal int Query;   // the last one that found it
    internal bool IsKept, IsMisplaced, HasMoved, WasInterrupted;

    public Vector2 Size
    {
        get => _size;
        set
        {
            _size = value;
            Changed();
        }
    }

    public Vector2 Offset
    {
        get => _offset;
        set
        {
            _offset = value;
            Changed();
        }
    }

    /// <summary>The upright rectangle around the scaled, mirrored and turned box, as it is at this moment.</summary>
    public Bounds Bounds
    {
        get
        {
            if (_placeStamp == Node.PlaceStamp) return _bounds;
            var matrix = Node.Matrix;
            _placeStamp = Node.PlaceStamp;
            var half = new Vector2(
                Math.Abs(matrix.M11) * _size.X + Math.Abs(matrix.M21) * _size.Y,
                Math.Abs(matrix.M12) * _size.X + Math.Abs(matrix.M22) * _size.Y) / 2;
            var centre = Vector2.Transform(_offset, matrix);
            return _bounds = new(centre.X - half.X, centre.Y - half.Y, centre.X + half.X, centre.Y + half.Y);
        }
    }

    protected override void SwitchedOn() => Engine.Contacts.Moved(this);
    protected override void SwitchedOff() => Engine.Contacts.Remove(this);

    private void Changed()
    {
        _placeStamp = -1;
        Engine.Contacts.Moved(this);
    }
}
