/*
 * Converts a Direction to its opposite, to a unit vector with up as positive y or to its
 * horizontal part, and finds the Direction of a displacement. The methods keep no state and answer
 * every value, also one outside the four ways.
 */
using System.Numerics;

namespace WildFive;

public static class DirectionHelper
{
    public static bool IsNone(this Direction direction) => direction == Direction.None;
    public static bool IsLeft(this Direction direction) => direction == Direction.Left;
    public static bool IsUp(this Direction direction) => direction == Direction.Up;
    public static bool IsRight(this Direction direction) => direction == Direction.Right;
    public static bool IsDown(this Direction direction) => direction == Direction.Down;
    public static bool IsHorizontal(this Direction direction) => direction is Direction.Left or Direction.Right;
    public static bool IsVertical(this Direction direction) => direction is Direction.Up or Direction.Down;

    /// <summary>
    /// None, like any value outside the four ways, comes back unchanged.
    /// </summary>
    public static Direction Reverse(this Direction direction) => direction switch
    {
        Direction.Left => Direction.Right,
        Direction.Right => Direction.Left,
        Direction.Up => Direction.Down,
        Direction.Down => Direction.Up,
        _ => direction,
    };

    public static Vector2 Normalized(this Direction direction) => direction switch
    {
        Direction.Left => -Vector2.UnitX,
        Direction.Right => Vector2.UnitX,
        Direction.Up => Vector2.UnitY,
        Direction.Down => -Vector2.UnitY,
        _ => Vector2.Zero,
    };

    /// <summary>The way in which most of it goes; a tie is horizontal.</summary>
    public static Direction GetDirection(float x, float y)
    {
        // Has to come first, as the comparison below would turn a standstill into Right.
        if (x == 0 && y == 0) return Direction.None;
        // The larger part wins: (-3, 3) gives Left by the tie, (2, -5) gives Down.
        if (Math.Abs(x) >= Math.Abs(y)) return x < 0 ? Direction.Left : Direction.Right;
        return y > 0 ? Direction.Up : Direction.Down;
    }

    /// <summary>
    /// Up and Down have no horizontal part and become None.
    /// </summary>
    public static HDirection ToHDirection(this Direction direction) => direction switch
    {
        Direction.Left => HDirection.Left,
        Direction.Right => HDirection.Right,
        _ => HDirection.None,
    };
}
