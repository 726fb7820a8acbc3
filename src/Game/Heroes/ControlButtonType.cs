/*
 * Names the stage's controls; None, the default, means nothing is held.
 */
namespace WildFive;

public enum ControlButtonType
{
    None, Left, Right, Attack, Jump, Skill, Shooting,
}
