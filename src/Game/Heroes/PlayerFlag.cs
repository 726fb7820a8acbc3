/*
 * Marks that last one step: OnFixedUpdate clears them before he moves.
 */
namespace WildFive;

[Flags]
public enum PlayerFlag
{
    IgnoreLandingPlatform = 1,
}
