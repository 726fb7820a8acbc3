/*
 * Numbers the skills from 0; 1 << number is the SkillTypeFlag bit.
 */
namespace WildFive;

public enum SkillType
{
    None = -1, GroundAttack, AirAttack, SpecialSkill, HoldThrow, Shooting, DoubleJump, RunAttack, HoldAction,
}
