/*
 * Numbers the skills from 0; the order must match the skill icons, which are picked by that
 * number.
 */
namespace WildFive;

public enum SkillTarget
{
    AirAttack, AirAttackDoubleHit, DoubleJumpAttack, HoldThrow, SpecialSkill, Shoot,
}
