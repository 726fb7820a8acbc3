/*
 * Lets callers place things without knowing the shape; subclasses supply the count, middle and
 * traversal.
 */
using System.Numerics;

namespace WildFive;

public enum ShapeType { Line, Rectangle }

/// <summary>Places for repeated things around an origin.</summary>
public abstract record Shape
{
    public abstract int Count { get; }

    public abstract Vector3 GetCenterPosition(Vector3 origin);

    public abstract void TraversePositions(Vector3 origin, Callback<Vector3, int> callback);

    /// <summary>
    /// Drops the number and runs the other overload, so the order is the same.
    /// </summary>
    public virtual void TraversePositions(Vector3 origin, Callback<Vector3> callback) => TraversePositions(origin, (position, _) => callback(position));
}
