/*
 * Sides as bits that can be combined; All is 1+2+4+8.
 */
namespace WildFive;

[Flags]
public enum CollisionSide
{
    None = 0, Left = 1, Right = 2, Bottom = 4, Top = 8, All = 15,
}
