namespace WildFive;

/// <summary>Where an origin lies on a box.</summary>
public enum Pivot { Center, TopLeft, Top, TopRight, Left, Right, BottomLeft, Bottom, BottomRight }

/// <summary>Boxes that hang on such an origin.</summary>
public static class PivotHelper
{
    // From the left edge and from the bottom, in the order of the pivots.
    private static readonly float[] AnchorXs = [0.5f, 0, 0.5f, 1, 0, 1, 0, 0.5f, 1], AnchorYs = [0.5f, 1, 1, 1, 0.5f, 0.5f, 0, 0, 0];

    public static float GetAnchorX(Pivot pivot) => AnchorXs[(int)pivot];
    public static float GetAnchorY(Pivot pivot) => AnchorYs[(int)pivot];
    public static float GetLeft(Pivot pivot, float width) => -GetAnchorX(pivot) * width;
    public static float GetTop(Pivot pivot, float height) => height - GetAnchorY(pivot) * height;

    public static void GetTopLeft(Pivot pivot, float width, float height, out float left, out float top) =>
        (left, top) = (GetLeft(pivot, width), GetTop(pivot, height));

    public static void GetVertices(Pivot pivot, float width, float height, out float left, out float top, out float right, out float bottom)
    {
        GetTopLeft(pivot, width, height, out left, out top);
        (right, bottom) = (left + width, top - height);
    }

    public static void SetOffset(Pivot pivot, ContactBox collider) =>
        collider.Offset = new(collider.Size.X * (0.5f - GetAnchorX(pivot)), collider.Size.Y * (0.5f - GetAnchorY(pivot)));

    /// <summary>The same column of the middle row.</summary>
    public static Pivot ToHorizontal(Pivot pivot) => GetAnchorX(pivot) switch { 0 => Pivot.Left, 1 => Pivot.Right, _ => Pivot.Center };

    /// <summary>The same row of the middle column.</summary>
    public static Pivot ToVertical(Pivot pivot) => GetAnchorY(pivot) switch { 0 => Pivot.Bottom, 1 => Pivot.Top, _ => Pivot.Center };
}
