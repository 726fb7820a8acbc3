/*
 * Counts the player's attacks towards a mission that asks for one kind of skill.
 */
namespace WildFive;

public sealed class SkillMission(SkillTarget target) : Mission
{
    public override MissionAction Action => MissionAction.Skill;
    public override int TargetId => (int)target;
    protected override string TargetName => Nearest<SkillTarget>();

    public override string GetDescription() => $"{target.GetName()} {Total} {Times(Total)}";

    public override void OnPlayerAttack(SkillTarget attack)
    {
        // A double hit also counts as a plain air attack, but a plain one does not count for a
        // double hit mission.
        if (attack == target || (attack == SkillTarget.AirAttackDoubleHit && target == SkillTarget.AirAttack)) Count++;
    }
}
