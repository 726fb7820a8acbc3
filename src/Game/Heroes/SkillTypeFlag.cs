namespace WildFive;

/// <summary>One bit for each skill, as the saved game keeps which notices were shown.</summary>
[Flags]
public enum SkillTypeFlag
{
    GroundAttack = 1, AirAttack = 2, SpecialSkill = 4, HoldThrow = 8, Shooting = 16, DoubleJump = 32, RunAttack = 64, HoldAction = 128,
}
