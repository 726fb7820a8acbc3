using System.Numerics;

namespace WildFive.Engine;

/// <summary>A node with a rectangle, placed by its parent's. Lengths are units of the 1920 × 1080 picture, y up.
/// Made without a size, it takes that of its <see cref="Image"/> or <see cref="Label"/>.</summary>
public class Widget : Node
{
    private Anchor _anchor;
    private Vector2 _pivot, _sizeDelta;

    public Widget(string name = "", Anchor? anchor = null, Vector2 at = default, Vector2 size = default, Vector2? pivot = null, bool active = true)
        : base(name, at: new(at, 0), active: active)
    {
        _anchor = anchor ?? Anchor.Centre;
        _pivot = pivot ?? new(0.5f);
        _sizeDelta = size;
    }

    /// <summary>Placed as a drawing measures it: from its parent's upper left corner, y down.</summary>
    public Widget(string name, float x, float y, float width, float height)
        : this(name, Anchor.TopLeft, new(x + width / 2, -y - height / 2), new(width, height)) { }

    public Anchor Anchor
    {
        get => _anchor;
        set => Change(ref _anchor, value);
    }

    /// <summary>The point that is placed, and about which it turns and grows; shares of its own size from the lower left corner.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => Change(ref _pivot, value);
    }

    /// <summary>From the anchor to the pivot.</summary>
    public Vector2 Place
    {
        get => new(base.LocalPosition.X, base.LocalPosition.Y);
        set => base.LocalPosition = new(value, base.LocalPosition.Z);
    }

    /// <summary>How much larger it is than the part of its parent that it holds on to.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Change(ref _sizeDelta, value);
    }

    /// <summary>The real size. Written, it keeps the anchor: <c>Size = Size with { Y = 90 }</c> changes the height alone.</summary>
    public Vector2 Size
    {
        get => _sizeDelta + Held;
        set => SizeDelta = value - Held;
    }

    /// <summary>From the lower left corner of the anchor to its own; the other corner stays when it is written.</summary>
    public Vector2 LowerLeft
    {
        get => Place - _sizeDelta * _pivot;
        set => Span(value, UpperRight);
    }

    /// <summary>From the upper right corner of the anchor to its own.</summary>
    public Vector2 UpperRight
    {
        get => Place + _sizeDelta * (Vector2.One - _pivot);
        set => Span(LowerLeft, value);
    }

    public override Vector3 LocalPosition
    {
        get => base.LocalPosition + AnchorPoint;
        set => base.LocalPosition = value - AnchorPoint;
    }

    /// <summary>The rectangle in its own space, where the pivot is the origin.</summary>
    public Bounds Rectangle
    {
        get
        {
            var size = Size;
            return new(-size.X * _pivot.X, -size.Y * _pivot.Y, size.X * (1 - _pivot.X), size.Y * (1 - _pivot.Y));
        }
    }

    // The size of what it is stretched over.
    private Vector2 Held => _anchor.Min != _anchor.Max && Parent is Widget parent ? parent.Size * _anchor.Share : Vector2.Zero;

    /// <summary>It takes the size of what it shows.</summary>
    internal bool HasNoSizeOfItsOwn => _sizeDelta == Vector2.Zero && _anchor.Min == _anchor.Max;

    private Vector3 AnchorPoint => Parent is Widget parent ? new(parent.Size * (_anchor.Min + _anchor.Share * _pivot - parent._pivot), 0) : Vector3.Zero;

    private void Span(Vector2 lowerLeft, Vector2 upperRight)
    {
        SizeDelta = upperRight - lowerLeft;
        Place = lowerLeft + _sizeDelta * _pivot;
    }

    private void Change<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (Gone || field.Equals(value)) return;
        field = value;
        PlaceChanged();
    }
}
