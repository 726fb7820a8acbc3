/*
 * Answers questions about jumps and horizontal directions without keeping state, leaving the arc
 * itself to Parabola2.
 */
using System.Numerics;

namespace WildFive;

public static class Utils2
{
    /// <summary>
    /// The whole flight lasts height / speedY: height 2, speedY 4 and speedX 6 give 0.5 s and a
    /// distance of 3.
    /// </summary>
    public static float GetParabolaDistance(float height, float speedX, float speedY) => height * speedX / speedY;
    public static float GetParabolaSpeedY(float distance, float height, float speedX) => height * speedX / distance;

    public static bool GetParabolaX(Vector2 position, float height, float speedX, float speedY, HDirection direction, float y, out float x) =>
        Parabola2.GetParabolaX(position, GetParabolaDistance(height, speedX, speedY), height, direction, y, out x);

    /// <summary>Where a jump, from its take-off or from its top, comes down to a height; false when it never gets there.</summary>
    public static bool GetIntersection(Vector2 startPos, Parabola2 parabola, bool isUp, HDirection direction, float y, out float x)
    {
        x = startPos.X;
        if (!isUp && startPos.Y < y) return false;
        // GetParabolaX counts from take-off, so a start at the top is moved back by half the width
        // and down by the height.
        if (!isUp) startPos -= new Vector2(direction.Convert(parabola.Distance / 2), parabola.Height);
        return Parabola2.GetParabolaX(startPos, parabola.Distance, parabola.Height, direction, y, out x);
    }

    public static HDirection RandomHDirection() => Chance.Share() < 0.5f ? HDirection.Left : HDirection.Right;

    public static HDirection GetHDirection(Node from, Node to) => (to.Position.X - from.Position.X).ToHDirection();
}
