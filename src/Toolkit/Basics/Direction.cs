/*
 * Directions numbered clockwise from 0, with -1 for none.
 */
namespace WildFive;

public enum Direction
{
    None = -1, Left, Up, Right, Down,
}
