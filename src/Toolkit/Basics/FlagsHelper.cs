/*
 * Tests and changes sides in a set of collision sides held as bits.
 */
namespace WildFive;

public static class FlagsHelper
{
    /// <summary>One shared side is enough.</summary>
    public static bool IsOn(CollisionSide flags, CollisionSide flag) => (flags & flag) != 0;

    /// <summary>
    /// Other sides stay untouched.
    /// </summary>
    public static void SetOn(ref CollisionSide flags, CollisionSide flag, bool on) => flags = on ? flags | flag : flags & ~flag;
}
