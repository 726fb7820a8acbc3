namespace WildFive;

/// <summary>Hears when the hero's special skill darkens the stage, and when it is light again.</summary>
public interface IPlayerSkillListener
{
    void OnPlayerSkillStart();
    void OnPlayerSkillFinished();
}
