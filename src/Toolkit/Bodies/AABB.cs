using System.Numerics;

namespace WildFive;

/// <summary>An upright rectangle of the world whose corners may be given in any order.</summary>
public record struct AABB(float X1, float Y1, float X2, float Y2)
{
    public void Construct(float x1, float y1, float x2, float y2) =>
        (X1, Y1, X2, Y2) = (Math.Min(x1, x2), Math.Min(y1, y2), Math.Max(x1, x2), Math.Max(y1, y2));

    public void Construct(ContactBox col) => (X1, Y1, X2, Y2) = col.GetAABB();

    public void Reset() => this = default;

    public readonly Vector3 GetIntersectionCenter(ContactBox col) => col.GetIntersectionCenter(new Bounds(X1, Y1, X2, Y2));
}
