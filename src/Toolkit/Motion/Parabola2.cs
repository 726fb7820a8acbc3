using System.Numerics;

namespace WildFive;

/// <summary>
/// A jump given by its width, its height and its horizontal speed. At x along the way it is 4h (x/d) (1 - x/d) high.
/// </summary>
public sealed partial class Parabola2(float distance = 1, float height = 1, float speedX = 1)
{
    private int _id = -1;

    public float Distance => distance;
    public float Height => height;
    public float SpeedX => speedX;

    /// <summary>The speed of the arc's parameter, which is half the height at the top.</summary>
    public float SpeedY => SpeedX * Height / Distance;

    /// <summary>Under this key the ways that such a jump can reach are remembered.</summary>
    public int Id
    {
        get
        {
            if (_id >= 0) return _id;
            int d = Whole(Distance), h = Whole(Height), s = Whole(SpeedX);
            return _id = unchecked(d + h * h + s * s * s);
        }
    }

    public void ResetId() => _id = -1;

    /// <summary>How far past the top the arc is down to a height above take-off.</summary>
    public float GetX(float y) => Distance / Height * MathF.Sqrt(Height * (Height - y)) * 0.5f;

    /// <summary>How far below the top it is at a distance from the top.</summary>
    public float GetTop(float x) => 4 * Height * x * x / (Distance * Distance);

    /// <summary>Where it comes down to a height of the world, from a take-off or, with isUp false, from its top.</summary>
    public float GetX(Vector2 startPos, HDirection direction, bool isUp, float y)
    {
        var side = direction.Sign();
        var from = isUp ? startPos : new(startPos.X - side * Distance / 2, startPos.Y - Height);
        return from.X + side * FallsTo(Distance, Height, y - from.Y);
    }

    /// <summary>The same for any arc; false when it does not get so high.</summary>
    public static bool GetParabolaX(Vector2 position, float distance, float height, HDirection direction, float y, out float x)
    {
        x = position.X;
        if (y - position.Y > height) return false;
        x += direction.Convert(FallsTo(distance, height, y - position.Y));
        return true;
    }

    /// <summary>The width of the arc through both points whose top lies so far above the higher one.</summary>
    public static float GetDistance(Vector2 startPos, Vector2 endPos, float top, float eps)
    {
        if (startPos.X == endPos.X || startPos.Y == endPos.Y) return Math.Abs(endPos.X - startPos.X);
        var (low, high) = startPos.Y < endPos.Y ? (startPos, endPos) : (endPos, startPos);
        var direction = low.X < high.X ? HDirection.Right : HDirection.Left;
        float left = Math.Min(low.X, high.X), right = Math.Max(low.X, high.X), distance = 0;
        for (var halvings = 0; halvings < 60; halvings++)
        {
            var middle = (left + right) / 2;
            distance = 2 * Math.Abs(middle - low.X);
            if (!GetParabolaX(low, distance, high.Y - low.Y + top, direction, high.Y, out var x) || Math.Abs(x - high.X) <= eps) break;
            if (x < high.X) left = middle;
            else right = middle;
        }
        return distance;
    }

    // On the falling side, from take-off.
    private static float FallsTo(float distance, float height, float y) =>
        y == 0 ? distance : distance / height * (height + MathF.Sqrt(height * (height - y))) * 0.5f;

    private static int Whole(float hundredths) => (int)(hundredths * 100);
}
