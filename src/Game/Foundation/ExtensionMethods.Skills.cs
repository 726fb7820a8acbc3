/*
 * Tells the highest level a skill can reach, looked up by SkillType in Configs.
 */
namespace WildFive;

// Heroes and skills, as the player owns them.
public static partial class ExtensionMethods
{
    /// <summary>
    /// A skill without an arm of its own gets 1, so a new one with more levels needs its arm here.
    /// </summary>
    public static int GetMaxLevel(this SkillType skill) => skill switch
    {
        SkillType.GroundAttack => Configs.GroundAttackMaxLevel,
        SkillType.AirAttack => Configs.AirAttackMaxLevel,
        SkillType.SpecialSkill => Configs.SpecialSkillMaxLevel,
        SkillType.HoldThrow => Configs.HoldThrowMaxLevel,
        SkillType.Shooting => Configs.ShootingAttackMaxLevel,
        SkillType.DoubleJump => Configs.DoubleJumpMaxLevel,
        SkillType.RunAttack => Configs.RunAttackMaxLevel,
        _ => 1,
    };
}
