/*
 * Tells a plain double jump from an attacking one, or none.
 */
namespace WildFive;

public enum DoubleJumpType
{
    None, Normal, Attack,
}
