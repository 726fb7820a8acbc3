/*
 * Edges numbered clockwise from 0, with -1 for none.
 */
namespace WildFive;

public enum Edge
{
    None = -1, Left, Top, Right, Bottom,
}
