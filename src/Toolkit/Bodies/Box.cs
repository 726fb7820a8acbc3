using System.Numerics;

namespace WildFive;

/// <summary>A rectangle relative to some origin, as components carry it.</summary>
public record struct Box(Vector2 Offset, Vector2 Size)
{
    private const float Smallest = 0.0001f;

    public Box() : this(1, 1) { }

    public Box(float width, float height) : this(Vector2.Zero, new(width, height)) { }

    public Box(ContactBox boxCollider) : this(boxCollider.Offset, boxCollider.Size) { }

    public readonly Bounds Get(Vector3 origin) => Bounds.Around(new Vector2(origin.X, origin.Y) + Offset, Size);

    public void Set(Vector3 origin, Bounds bounds)
    {
        SetH(origin.X, bounds.Left, bounds.Right);
        SetV(origin.Y, bounds.Bottom, bounds.Top);
    }

    public void SetH(float x, float left, float right) =>
        (Size, Offset) = (Size with { X = right - left }, Offset with { X = (left + right) / 2 - x });

    public void SetV(float y, float bottom, float top) =>
        (Size, Offset) = (Size with { Y = top - bottom }, Offset with { Y = (bottom + top) / 2 - y });

    /// <summary>Shows developers the box as it lies around a node; from <see cref="Component.ShowShapes"/>.</summary>
    public readonly void DrawGizmos(Node transform, Colour? color = null, float thickness = -1) =>
        GizmosHelper.DrawBounds(Get(transform.Position), color, thickness);

    /// <summary>A box without width or height would touch nothing.</summary>
    public void Validate() => Size = Vector2.Max(Size, new(Smallest));
}
